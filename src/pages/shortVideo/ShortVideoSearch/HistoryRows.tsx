/*
 * Lists the earlier keywords, each with a button that deletes it, and closes with a divider. A
 * long list is cut short until the user asks for all of it. The keywords belong to the parent:
 * choosing and deleting only call back, and the rows change when a new list comes in.
 */
import Clock from 'lucide-react-native/icons/clock';
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /**
   * Each keyword may occur only once, since it is also the key of its row; setHistoryItemToFirst
   * keeps to that. The order is drawn as given.
   */
  historyKeyWords: string[];
  deleteKeyWords: (keyword: string) => void;
  onChoose: (keyword: string) => void;
}

/**
 * So many rows show before the user asks for the others.
 */
const FIRST = 3;

/** What the user has looked for before. */
export function HistoryRows({ historyKeyWords, deleteKeyWords, onChoose }: Props) {
  // Nothing sets this back, so the list stays unfolded as long as the component is mounted.
  const [isShowAllHistory, setShowAllHistory] = useState(false);
  // Must stay below the hook: React needs the same hooks on each render, also when the last
  // keyword has just been deleted.
  if (!historyKeyWords.length) return null;
  // With 3 keywords all show and there is no button; with 5 the first 3 show, and the button below
  // unfolds the other 2.
  const isWhole = isShowAllHistory || historyKeyWords.length <= FIRST;
  return (
    <View>
      {(isWhole ? historyKeyWords : historyKeyWords.slice(0, FIRST)).map((keyword) => (
        <View key={keyword} style={styles.row}>
          <Pressable style={styles.keyword} onPress={() => onChoose(keyword)} accessibilityRole="button">
            <Clock size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
            <Text style={styles.text} numberOfLines={1}>
              {keyword}
            </Text>
          </Pressable>
          <IconButton icon={X} label={`删除${keyword}`} size={32} onPress={() => deleteKeyWords(keyword)} />
        </View>
      ))}
      {!isWhole && (
        <Pressable style={styles.all} onPress={() => setShowAllHistory(true)} accessibilityRole="button">
          <Text style={styles.allText}>全部搜索记录</Text>
        </Pressable>
      )}
      <DividerLine />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  keyword: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), height: scaleSize(84) },
  text: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  all: { alignItems: 'center', height: scaleSize(84), justifyContent: 'center' },
  allText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
