/*
 * Draws the popular keywords as a ranked card and reports the one that is tapped. It neither loads
 * nor sorts: the order of the list is the ranking, so the first entry gets place 1. With an empty
 * list the card still stands with its heading.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Flame from 'lucide-react-native/icons/flame';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { RankMark } from '@/component/shared/figures/RankMark';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { KeywordItem } from '@/services/consumerVideoService';

interface Props {
  /**
   * An entry may lack its `content`; the row is then blank and hands on an empty text. Rows are
   * therefore keyed by their index, as the content can't be relied on to tell them apart.
   */
  hotKeyWords: KeywordItem[];
  onChoose: (keyword?: string) => void;
}

/** What the city looks for most. */
export const HotKeywords = ({ hotKeyWords, onChoose }: Props) => (
  <LinearGradient colors={['#FFF1E8', '#FFFBF8']} style={styles.card}>
    <View style={styles.head}>
      <Flame size={scaleSize(36)} color={TEXT_COLOR.TEXT_ORANGE_COLOR} />
      <Text style={styles.title}>热门搜索</Text>
    </View>
    {hotKeyWords.map(({ content = '' }, index) => (
      <Pressable key={index} style={styles.row} onPress={() => onChoose(content)} accessibilityRole="button">
        <RankMark place={index + 1} />
        <Text style={styles.text} numberOfLines={1}>
          {content}
        </Text>
      </Pressable>
    ))}
  </LinearGradient>
);

/**
 * `text` takes the width beside the rank mark, so a long keyword is cut to one line instead of
 * widening its row.
 */
const styles = StyleSheet.create({
  card: { marginTop: scaleSize(24), padding: scaleSize(28), borderRadius: scaleSize(20) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8), paddingBottom: scaleSize(12) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), height: scaleSize(84) },
  text: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});
