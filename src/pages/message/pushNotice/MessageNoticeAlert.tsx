/*
 * Shows a dialog over the whole screen that asks the user to turn on notifications, with three
 * examples of the messages concerned. The outer component only places the dialog in a portal,
 * while the inner one holds its behaviour. The close icon, the Back key and the main button all
 * end in `onClose`, and the owner then has to stop rendering the dialog, as it keeps no open state
 * of its own.
 */
import BadgeJapaneseYen from 'lucide-react-native/icons/badge-japanese-yen';
import CircleX from 'lucide-react-native/icons/circle-x';
import Megaphone from 'lucide-react-native/icons/megaphone';
import Users from 'lucide-react-native/icons/users';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent';
import { IconButton } from '@/component/PQComponent/IconButton';
import { OverlayPortal } from '@/component/PQComponent/overlay/OverlayPortal';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { useBackKey } from '@/device/useBackKey';

/**
 * `as const` keeps each `tone` a literal such as 'blue' instead of a plain string. The captions
 * serve as React keys, so they must differ.
 */
const kinds = [
  { caption: '客源消息', icon: Users, tone: 'blue' },
  { caption: '房源价格变动', icon: BadgeJapaneseYen, tone: 'orange' },
  { caption: '平台政策', icon: Megaphone, tone: 'green' },
] as const;

interface Props {
  /**
   * Optional: without it the main button merely closes the dialog.
   */
  pushToOpen?: () => void;
  onClose: () => void;
}

/** Tells what the user misses without notifications, and leads to the phone's settings. */
export const MessageNoticeAlert = (props: Props) => (
  <OverlayPortal>
    <Notice {...props} />
  </OverlayPortal>
);

/**
 * Separate from `MessageNoticeAlert` so that the Back key handler belongs to the portal's content
 * and lives as long as the dialog does.
 */
function Notice({ pushToOpen, onClose }: Props) {
  // Returning true marks the key press as handled, in the manner of React Native's `BackHandler`,
  // so that Back closes the dialog and does not also leave the page beneath.
  useBackKey(() => {
    onClose();
    return true;
  });
  // The owner's action runs first and the dialog closes right after, without waiting for anything
  // that action has started.
  const open = () => {
    pushToOpen?.();
    onClose();
  };

  return (
    <View style={styles.veil} role="dialog" aria-modal accessibilityLabel="开启消息通知">
      <View style={styles.card}>
        <Text style={styles.title}>开启消息通知</Text>
        <Text style={styles.line}>以下重要消息不要再错过啦</Text>
        <View style={styles.kinds}>
          {kinds.map(({ caption, icon, tone }) => (
            <View key={caption} style={styles.kind}>
              <SoftIcon icon={icon} tone={tone} size={112} style={styles.round} />
              <Text style={styles.caption}>{caption}</Text>
            </View>
          ))}
        </View>
        <Button type="primary" text="去开启" onPress={open} style={styles.button} textStyle={styles.buttonText} />
      </View>
      <IconButton icon={CircleX} label="关闭" size={72} color="#FFFFFF" strokeWidth={1.25} onPress={onClose} />
    </View>
  );
}

/**
 * The veil has no handler for presses, so a tap beside the card does not close the dialog. The
 * card hangs 300 units from the top rather than being centred. The three kinds share its width
 * equally, and a radius of 56 on an icon of size 112 makes a circle.
 */
const styles = StyleSheet.create({
  veil: { ...StyleSheet.absoluteFillObject, alignItems: 'center', backgroundColor: 'rgba(0,0,0,0.5)' },
  card: {
    width: scaleSize(582),
    marginTop: scaleSize(300),
    marginBottom: scaleSize(48),
    paddingTop: scaleSize(72),
    paddingBottom: scaleSize(56),
    alignItems: 'center',
    borderRadius: scaleSize(24),
    backgroundColor: '#FFFFFF',
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: '500', color: TEXT_COLOR.T_333 },
  line: { marginTop: scaleSize(32), fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  kinds: { flexDirection: 'row', alignSelf: 'stretch', marginTop: scaleSize(72), marginBottom: scaleSize(88) },
  kind: { flex: 1, alignItems: 'center', gap: scaleSize(32) },
  round: { borderRadius: scaleSize(56) },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_333 },
  button: { width: scaleSize(518), height: scaleSize(84), borderRadius: scaleSize(8) },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE },
});
