/*
 * Sets an icon beside a text that may run over several lines, both in the same orange on a tinted
 * ground.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';

/** What the user must know about the screen below, in orange. */
export const NoticeBar = ({ text }: { text: string }) => (
  <View style={styles.bar}>
    <CircleAlert size={scaleSize(28)} color={TEXT_COLOR.TEXT_ORANGE_COLOR} strokeWidth={2} style={styles.icon} />
    <Text style={styles.text}>{text}</Text>
  </View>
);

/**
 * In design units the first line is 36 high and the icon 28, so a margin of (36 - 28) / 2 = 4
 * centres it on that line; `flex: 1` makes a long text wrap beside it.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: scaleSize(12),
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_ORANGE_V_COLOR,
  },
  icon: { marginTop: scaleSize(4) },
  text: { flex: 1, fontSize: setSpText(24), lineHeight: setSpText(36), color: TEXT_COLOR.TEXT_ORANGE_COLOR },
});
