/*
 * Shows how far the user has proved who he is, with a button that leads on from there. The status
 * picks the icon, its tone and the text from `states`, and the button hands the same status to
 * `openRealName`. The banner keeps no status itself: `onChange` goes along as the callback, so
 * that the owner of the status can load it anew.
 */
import ShieldAlert from 'lucide-react-native/icons/shield-alert';
import ShieldCheck from 'lucide-react-native/icons/shield-check';
import ShieldEllipsis from 'lucide-react-native/icons/shield-ellipsis';
import ShieldX from 'lucide-react-native/icons/shield-x';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { SoftIcon, type Tone } from '@/component/shared/details/SoftIcon';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { openRealName } from '../parts/useRealName';

/**
 * The `undefined` in the type makes the compiler insist on a check after each lookup, since any
 * number can be asked for and only these have an entry.
 */
const states: Record<number, { text: string; icon: PictureSource; tone: Tone } | undefined> = {
  0: { text: '未认证', icon: ShieldAlert, tone: 'orange' },
  1: { text: '认证中', icon: ShieldEllipsis, tone: 'amber' },
  2: { text: '认证成功', icon: ShieldCheck, tone: 'green' },
  3: { text: '认证失败', icon: ShieldX, tone: 'pink' },
};

interface Props {
  status: number;
  /** The user comes back from proving who he is. */
  onChange: () => void;
}

/**
 * Status 3 gives the pink icon, '认证失败' and the button '查看详情'. A status without an entry, say 7,
 * gives no icon, the text '-' and the same button, since only 0 is offered '立即认证'.
 */
export function RealNameBanner({ status, onChange }: Props) {
  const state = states[status];
  return (
    <View style={styles.banner}>
      {state && <SoftIcon icon={state.icon} tone={state.tone} />}
      <Text style={styles.text}>{state?.text ?? '-'}</Text>
      <Button
        type="warning"
        size="small"
        line
        text={status === 0 ? '立即认证' : '查看详情'}
        onPress={() => openRealName(status, { callBack: onChange })}
        style={styles.button}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    marginBottom: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  button: { width: scaleSize(160) },
  text: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
