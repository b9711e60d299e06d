/*
 * Shows the state of a review as an icon with a line of text, and hints below it where there are
 * any. The caller decides whether to show it at all: `IdentityForm` leaves it out when there is no
 * status.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import Hourglass from 'lucide-react-native/icons/hourglass';
import { StyleSheet, Text, View } from 'react-native';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { FormCard } from '@/component/shared/forms/FormCard';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * The first text is the state and the others are hints, so the order matters. `waiting` has no
 * hints, `refused` has two.
 */
const states = {
  waiting: { icon: Hourglass, tone: 'amber', texts: ['认证中'] },
  refused: { icon: CircleX, tone: 'pink', texts: ['认证失败', '可提交申请重新认证', '注：每天最多可认证5次'] },
} as const;

/** How the last review stands. */
export function ReviewState({ isWaiting }: { isWaiting: boolean }) {
  // There are only two cases: whatever isn't waiting counts as refused. Certified users don't get
  // here, as `Certification` sends them to another page.
  const { icon, tone, texts } = states[isWaiting ? 'waiting' : 'refused'];
  const [state, ...hints] = texts;
  return (
    <FormCard title="认证进度">
      <View style={styles.state}>
        <SoftIcon icon={icon} tone={tone} size={104} />
        <Text style={styles.name}>{state}</Text>
        {hints.map((hint) => (
          <Text key={hint} style={styles.hint}>
            {hint}
          </Text>
        ))}
      </View>
    </FormCard>
  );
}

const styles = StyleSheet.create({
  state: { alignItems: 'center', gap: scaleSize(10), paddingTop: scaleSize(8), paddingBottom: scaleSize(32) },
  name: { marginTop: scaleSize(10), fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  hint: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
