/*
 * Draws a one-row hint with a close button, a single line of text and a pressable that leads on to
 * the settings. It holds no state: both presses go straight to the parent's callbacks, and the
 * parent decides whether the bar stays mounted.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import X from 'lucide-react-native/icons/x';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  pushToOpen: () => void;
  onClose: () => void;
}

/**
 * The text takes flex 1 and one line, so a narrow screen cuts the sentence short while the close
 * button and the link keep their width.
 */
export const PushHintBar = ({ pushToOpen, onClose }: Props) => (
  <View style={styles.bar}>
    <IconButton
      icon={X}
      label="关闭"
      size={32}
      color={TEXT_COLOR.TEXT_ORANGE_COLOR}
      style={styles.close}
      onPress={onClose}
    />
    <Text style={styles.text} numberOfLines={1}>
      {' 打开推送通知，不再错过重要消息'}
    </Text>
    <Pressable onPress={pushToOpen} hitSlop={8} style={styles.open} accessibilityRole="button">
      <Text style={styles.openText}>去开启</Text>
      <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.TEXT_RED_VI_COLOR} strokeWidth={1.75} />
    </Pressable>
  </View>
);

/**
 * `open` fills the height of the bar, so the link can be pressed above and below its words too.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(80),
    paddingHorizontal: scaleSize(24),
    backgroundColor: '#FFF9ED',
  },
  close: { width: scaleSize(48), height: scaleSize(48), alignItems: 'center', justifyContent: 'center' },
  text: { flex: 1, fontSize: setSpText(28), color: TEXT_COLOR.TEXT_ORANGE_COLOR },
  open: { flexDirection: 'row', alignItems: 'center', height: '100%' },
  openText: { fontSize: setSpText(28), color: TEXT_COLOR.TEXT_RED_VI_COLOR },
});
