/*
 * Shows the rows that one kind of search finds for a text, ten to a page. The outer component
 * holds the text back while its kind is hidden, so a kind that has not been shown yet mounts no
 * list. Once there is a text, the inner component builds the paged list and lays out each row
 * according to the kind. A pressed row goes back to the caller through onChoose.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { HighlightedText } from '@/component/shared/details/HighlightedText';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import type { Found, KindOfSearch, SearchKind } from './searchKinds';

interface Props extends KindOfSearch {
  searchText: string;
  houseType: 'trade' | 'rent';
  isShown: boolean;
  onChoose: (row: Found) => void;
}

/**
 * Must stay equal to the height in styles.row, since the list places rows by this number and not
 * by measuring them here.
 */
const rowHeight = () => scaleSize(128);

/** What one kind of search has found; asked for when the kind is shown with a new text. */
export function SearchResults({ searchText, isShown, ...props }: Props) {
  // The text last seen while shown. If it is "a" and the text becomes "ab" while hidden, it stays
  // "a" until the kind is shown again.
  const [asked, setAsked] = useState('');
  // Setting state during render makes React run this component again before its children; the
  // inequality ends that after one extra pass. An emptied text is taken too, and then the list
  // unmounts.
  if (isShown && asked !== searchText) setAsked(searchText);
  return asked ? <Results {...props} searchText={asked} /> : null;
}

function Results({ kind, caption, search, searchText, houseType, onChoose }: Omit<Props, 'isShown'>) {
  // The dependencies name each outside value that the request reads; only the page number comes
  // from the list itself.
  const list = usePagedList(
    (page) => search({ searchText, houseType, page, size: 10 }),
    [search, searchText, houseType],
  );
  return (
    <PagedList
      list={list}
      rowHeight={rowHeight}
      keyExtractor={(row, index) => String(row.id ?? row.houseCode ?? index)}
      skeleton="singleLine"
      onEndReachedThreshold={0.5}
      empty={<NothingFound keyword={searchText} />}
      renderItem={(row) => (
        <Pressable style={styles.row} onPress={() => onChoose(row)} accessibilityRole="button">
          <View style={styles.texts}>
            <HighlightedText text={row.schoolName ?? row.name ?? ''} keyword={searchText} style={styles.name} />
            {kind === 'school' ? (
              <SchoolLine school={row} />
            ) : (
              <FoundLine caption={caption} text={detailOf(kind, row)} />
            )}
          </View>
          {kind !== 'school' && (
            <Text style={[styles.description, kind === 'house' && styles.price]}>{row.description ?? '-'}</Text>
          )}
        </Pressable>
      )}
    />
  );
}

/**
 * Missing parts of an estate are dropped before joining, so a county without a trade name gives no
 * stray dash. Schools do not come here, as they have a line of their own; the last branch
 * therefore serves agents and houses.
 */
function detailOf(kind: SearchKind, row: Found) {
  if (kind === 'estate') return [row.countyName, row.tradeName].filter(Boolean).join(' - ');
  return (kind === 'agent' ? row.storeName : row.houseCode) ?? '';
}

const FoundLine = ({ caption, text }: { caption: string; text: string }) => (
  <View style={styles.line}>
    <Text style={styles.tag}>{caption}</Text>
    <Text style={styles.detail} numberOfLines={1}>
      {text}
    </Text>
  </View>
);

/**
 * Periods are keyed by position because their texts may repeat or be empty; an empty one still
 * shows as a dash.
 */
const SchoolLine = ({ school }: { school: Found }) => (
  <View style={styles.line}>
    {(school.schoolPeriodTextList ?? []).map((period, position) => (
      <Text key={position} style={styles.tag}>
        {period || '-'}
      </Text>
    ))}
    <Text style={styles.detail} numberOfLines={1}>
      {school.districtName}-{school.tradeName}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: scaleSize(128),
    marginHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(2),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
  },
  texts: { flex: 1, gap: scaleSize(10) },
  name: { fontSize: setSpText(30), color: TEXT_COLOR.TITLE },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10) },
  tag: {
    paddingHorizontal: scaleSize(8),
    borderRadius: scaleSize(4),
    overflow: 'hidden',
    fontSize: setSpText(20),
    lineHeight: scaleSize(32),
    color: TEXT_COLOR.THEME,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR,
  },
  detail: { flexShrink: 1, fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
  description: { fontSize: setSpText(26), color: TEXT_COLOR.T_666 },
  price: { color: TEXT_COLOR.T_FF3B30 },
});
