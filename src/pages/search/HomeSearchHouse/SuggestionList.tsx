/*
 * Lists the communities or projects that fit the typed words, page by page. The words pass through
 * useDeferredValue and go from there to the request, the highlighting and the message for an empty
 * list, so these three agree even while the user types on. What a row shows is worked out by
 * detailsOf, and a tap hands the whole row to the caller.
 */
import { useDeferredValue } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { HighlightedText } from '@/component/shared/details/HighlightedText';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { cut, detailsOf, type HouseKindNumber, nameOf, type Suggestion, suggest } from './suggestions';

interface Props {
  kind: HouseKindNumber;
  keywords: string;
  isShown: boolean;
  onChoose: (row: Suggestion) => void;
}

/**
 * In characters, both for the name in a row and for the words quoted in the message for an empty
 * list.
 */
const NAME_LENGTH = 13;
/**
 * Must match the height in styles.row, which includes the bottom border; change both together.
 */
const rowHeight = () => scaleSize(90);

/** Communities or projects whose names fit what is being typed. */
export function SuggestionList({ kind, keywords, isShown, onChoose }: Props) {
  // React may render with the old words first and catch up in the background, which keeps typing
  // smooth. There is no fixed delay in this, so it sets no limit on the number of requests.
  const text = useDeferredValue(keywords);
  // A new kind or new words mean another list. One that is not shown is marked as waiting, so that
  // hidden tabs need not ask for each change of the text.
  const list = usePagedList((page) => suggest(kind, text, page), [kind, text], { isWaiting: !isShown });
  return (
    <PagedList
      list={list}
      rowHeight={rowHeight}
      skeleton="singleLine"
      onEndReachedThreshold={0.5}
      empty={
        <EmptyStates
          Type="searchEmptyData"
          _Flex
          StatesText={`没有名称含“${cut(text, NAME_LENGTH)}”的${kind === 3 ? '楼盘' : '小区'}`}
        />
      }
      renderItem={(row) => <SuggestionRow row={row} kind={kind} keywords={text} onPress={() => onChoose(row)} />}
    />
  );
}

interface RowProps {
  row: Suggestion;
  kind: HouseKindNumber;
  keywords: string;
  onPress: () => void;
}

function SuggestionRow({ row, kind, keywords, onPress }: RowProps) {
  // `count` is '' for new homes, and the line is then left out; '0套' is not empty and is shown.
  const { place, price, count } = detailsOf(row, kind);
  // The name is cut before it is highlighted, so a match behind the thirteenth character is not
  // marked.
  return (
    <Pressable style={styles.row} onPress={onPress} accessibilityRole="button">
      <View style={styles.texts}>
        <HighlightedText text={cut(nameOf(row), NAME_LENGTH)} keyword={keywords} style={styles.name} />
        <Text style={styles.place} numberOfLines={1}>
          {place}
        </Text>
      </View>
      <View style={styles.figures}>
        <Text style={styles.price}>{price}</Text>
        {count !== '' && <Text style={styles.place}>{count}</Text>}
      </View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    height: scaleSize(90),
    marginHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(2),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  texts: { flex: 1 },
  name: { fontSize: setSpText(28), lineHeight: scaleSize(40), color: TEXT_COLOR.TITLE },
  place: { fontSize: setSpText(22), lineHeight: scaleSize(32), color: TEXT_COLOR.T_999 },
  figures: { alignItems: 'flex-end' },
  price: { fontSize: setSpText(26), lineHeight: scaleSize(38), color: TEXT_COLOR.TEXT_PRICE_COLOR },
});
