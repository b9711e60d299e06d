/*
 * Searches communities as the user types and returns the chosen one to the caller. The typed text
 * drives a paged list, a press passes the whole estate to `buildingNameCallBack`, and the screen
 * then closes.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type EstateSummary, estateApi } from '@/services/estateService';

interface Params {
  /**
   * Optional: without it a choice merely closes the screen.
   */
  buildingNameCallBack?: (estate: EstateSummary) => void;
}

/**
 * The page size. Unlike the search for recorded houses, this one passes the page number on, so
 * further results can follow the first 30.
 */
const SIZE = 30;

/** Finds the community that a house lies in, and hands it to the form that asked. */
export default function SearchHouse({ params: { buildingNameCallBack } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  const [content, setContent] = useState('');
  // The request gets the trimmed text while the dependency is the raw one, so a trailing space
  // counts as a change but asks for the same name. There is no waiting condition: an empty field
  // also sends a request, with an empty name.
  const list = usePagedList((page) => estateApi.searchEstate({ page, size: SIZE, name: content.trim() }), [content]);

  const choose = (estate: EstateSummary) => {
    // The callback runs while this screen is still open, so the form has its estate before the
    // user is back on it.
    buildingNameCallBack?.(estate);
    closeScreen();
  };

  // The rows have no set height here, so none is told to the list. The threshold of 0.2 asks for
  // more when the end is within a fifth of the visible length.
  return (
    <Page title="楼盘名称">
      <SearchBar value={content} onChangeText={setContent} placeholder="请输入楼盘、区、商圈进行搜索" />
      <PagedList
        list={list}
        skeleton="rejectReasonList"
        empty={<NothingFound keyword={content} most={Infinity} />}
        onEndReachedThreshold={0.2}
        renderItem={(estate) => (
          <PressableCard style={styles.row} onPress={() => choose(estate)}>
            <View style={styles.estate}>
              <Text style={styles.name}>{estate.name}</Text>
              <Text style={styles.place}>
                {estate.county}
                <Text style={styles.between}> | </Text>
                {estate.tradeName}
              </Text>
            </View>
          </PressableCard>
        )}
      />
    </Page>
  );
}

/**
 * The line between rows belongs to the inner `estate` box and not to `row`, so it starts and ends
 * with the text instead of running to the screen edges.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: scaleSize(32), backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  estate: {
    gap: scaleSize(12),
    paddingVertical: scaleSize(26),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  place: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  between: { color: TEXT_COLOR.T_CCC },
});
