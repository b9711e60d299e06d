/*
 * Shows the notes on filling in the licence number, with two ways to the page where it can be
 * looked up: copying the address or opening it in the browser. Both handlers use the archive
 * address from the record, and the card looks the same whether there is one or not.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import Copy from 'lucide-react-native/icons/copy';
import { StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { copyText } from '@/component/shared/contact/copyText';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { openInBrowser } from '@/device/webBrowser';

/** What to mind, and the page where the user finds his number. */
export function Notes({ archive }: { archive?: string }) {
  // With no address, or an empty one, a press does nothing.
  const copy = () => archive && copyText(archive);
  // Opening is asynchronous and may be refused; the catch turns that into a toast instead of an
  // unhandled rejection.
  const open = () => archive && openInBrowser(archive).catch(() => Toast.show('跳转失败'));
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <CircleAlert size={scaleSize(32)} color={TEXT_COLOR.TEXT_FF6010_COLOR} strokeWidth={1.75} />
        <Text style={styles.title}>注意事项</Text>
      </View>
      <Text style={styles.text}>请填写真实有效的【从业编号】</Text>
      <View style={styles.line}>
        <Text style={styles.text}>从业档案查询网址：</Text>
        <Copy size={scaleSize(28)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
        <Text style={[styles.text, styles.link]} onPress={copy} accessibilityRole="button">
          复制网址
        </Text>
      </View>
      <Text style={styles.text}>
        在浏览器中打开
        <Text style={styles.link} onPress={open} accessibilityRole="link">
          {' 点击跳转'}
        </Text>
      </Text>
    </View>
  );
}

/**
 * link sets the colour alone: inside another Text it inherits size and line height, while the copy
 * link, which stands by itself in a row, has to be combined with text.
 */
const styles = StyleSheet.create({
  card: {
    gap: scaleSize(12),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    backgroundColor: '#FFFFFF',
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(42), color: TEXT_COLOR.T_666 },
  link: { color: TEXT_COLOR.THEME },
});
