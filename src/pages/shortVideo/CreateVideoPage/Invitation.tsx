/*
 * Presents three advantages of binding an account in equal columns, above a button that calls
 * onAuthorize. It has no state; the page decides what authorizing opens.
 */
import BadgeCheck from 'lucide-react-native/icons/badge-check';
import BellRing from 'lucide-react-native/icons/bell-ring';
import Share from 'lucide-react-native/icons/share-2';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, PublicStyles, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * Titles double as React keys, so they must differ. The order is the order of the columns, and
 * each column after the first draws a separator on its left.
 */
const advantages = [
  { icon: BadgeCheck, tone: 'blue', title: '平台官方授权', text: '安全可靠的数据获取' },
  { icon: BellRing, tone: 'orange', title: '数据变化提醒', text: '实时更新您的个人数据' },
  { icon: Share, tone: 'green', title: '跨平台视频发布', text: '一键发布多平台视频' },
] as const;

/** For who has bound no account yet. */
export const Invitation = ({ onAuthorize }: { onAuthorize: () => void }) => (
  <>
    <Text style={styles.heading}>— 授权专享特权 —</Text>
    <View style={styles.advantages}>
      {advantages.map(({ icon, tone, title, text }, place) => (
        <View key={title} style={styles.column}>
          {place > 0 && <View style={PublicStyles.columnSeparator} />}
          <View style={styles.advantage}>
            <SoftIcon icon={icon} tone={tone} />
            <Text style={styles.title}>{title}</Text>
            <Text style={styles.text}>{text}</Text>
          </View>
        </View>
      ))}
    </View>
    <Button type="primary" isWide text="一键授权" onPress={onAuthorize} />
  </>
);

/**
 * The width of 5.5 letters fits texts of nine or ten characters: at a font size of 12 it is 66,
 * where five full-width letters take 60 and a sixth would need 72. Nine letters thus break into
 * five and four, ten into five and five. A text of eleven would leave one alone on a third line.
 */
const styles = StyleSheet.create({
  heading: {
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  advantages: { flexDirection: 'row', marginVertical: scaleSize(28) },
  column: { flex: 1, flexDirection: 'row' },
  advantage: { flex: 1, alignItems: 'center', gap: scaleSize(10) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TITLE },
  /** Five letters to a line: a last one would stand alone. */
  text: {
    maxWidth: 5.5 * TEXT_FONTSIZE.TEXT_12_SIZE,
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.T_999,
  },
});
