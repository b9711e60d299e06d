/*
 * Shows the outcome of a text check: a verdict, the checked text with the found words marked, and
 * a button that copies. Two texts come in and must not be mixed up. The marks are laid over the
 * content that was checked, while the button copies the text as it is now, so a user who has
 * corrected his wording copies the corrected one.
 */
import Copy from 'lucide-react-native/icons/copy';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Toast } from '@/component/PQComponent/Toast';
import { copyText } from '@/component/shared/contact/copyText';
import { HighlightedText } from '@/component/shared/details/HighlightedText';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { TextCheck } from '@/services/videoToolRecords';

interface Props {
  /**
   * The content is kept beside the answer because filterList belongs to exactly that text; marking
   * a text edited since could miss words or show none. A missing filterList counts as an empty
   * list, so nothing is marked.
   */
  result: TextCheck & { content: string };
  /** As it stands in the box by now. */
  text: string;
}

/** What the check has found, marked in the text. */
export const CheckResult = ({ result: { flg, filterList, content }, text }: Props) => (
  <View style={styles.result}>
    <View style={styles.head}>
      <Text style={styles.title} accessibilityRole="header">
        检测结果
      </Text>
      <Text style={[styles.verdict, flg && styles.bad]}>{flg ? '有违禁词' : '无违禁词'}</Text>
    </View>
    <ScrollView style={styles.box} contentContainerStyle={styles.inBox} nestedScrollEnabled>
      <HighlightedText
        text={content}
        keyword={filterList ?? []}
        numberOfLines={0}
        style={styles.text}
        foundStyle={styles.found}
      />
    </ScrollView>
    <Button
      type="primary"
      line
      isWide
      icon={Copy}
      text="复制文案"
      iconStyle={styles.icon}
      onPress={() => void (text ? copyText(text) : Toast.show('内容为空'))}
    />
  </View>
);

/**
 * The box keeps a fixed height, so a long text scrolls inside it and the copy button stays close
 * by; nestedScrollEnabled lets Android do this within a scrolling page.
 */
const styles = StyleSheet.create({
  result: { gap: scaleSize(24), paddingTop: scaleSize(16), paddingHorizontal: scaleSize(24) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  verdict: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_3CB298 },
  bad: { color: TEXT_COLOR.TEXT_E64340_COLOR },
  box: { height: scaleSize(320), borderRadius: scaleSize(20), backgroundColor: '#FFFFFF' },
  inBox: { padding: scaleSize(24) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, lineHeight: TEXT_FONTSIZE.TEXT_15_SIZE * 1.6, color: TEXT_COLOR.TITLE },
  icon: { width: scaleSize(36), height: scaleSize(36), marginRight: scaleSize(8) },
  found: { backgroundColor: '#F5A623' },
});
