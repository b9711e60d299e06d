/*
 * Searches orders by one of six kinds of keyword, chosen in a strip of tabs that scrolls sideways.
 * What is typed goes through `useSettled`, and the settled `value` is what loads the list;
 * submitting or clearing the field sets it at once. Without a value nothing is loaded and an empty
 * area stands in for the list. A tapped result opens `TradeList` with the order and the
 * `typeIndex` this screen was given.
 */
import { useRef, useState } from 'react';
import { Keyboard, Pressable, type ScrollView, StyleSheet, Text } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { useFocus } from '@/component/shared/lists/useFocus';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { useSettled } from '@/core/hooks/useSettled';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { WARRANT_LIST } from '@/core/warrantSteps';
import { warrantApi } from '@/services/warrantService';
import { FoundOrder } from './FoundOrder';

/** What orders are found by; a type's number is its place, from 1. */
const types = [
  { label: '交易编号', placeholder: '请输入交易编号' },
  { label: '合同编号', placeholder: '请输入合同编号' },
  { label: '买方', placeholder: '请输入买方姓名' },
  { label: '卖方', placeholder: '请输入卖方姓名' },
  { label: '物业地址', placeholder: '请输入物业地址' },
  { label: '经纪人', placeholder: '请输入经纪人姓名' },
];
/**
 * The `queryType` of '物业地址', which is fifth in `types` and so has index 4. It must follow if the
 * types are put in another order.
 */
const ADDRESS = 5;
/**
 * How long the typed text must rest before it is searched for, so that not every key starts a
 * request.
 */
const PAUSE = 300;

/** Finds orders among those in progress, or with `typeIndex` 1 among the final ones. */
export default function SearchAccurate({ params: { typeIndex = 0 } }: ScreenProps<{ typeIndex?: number }>) {
  // Counts from 0, as the tabs and `types` do; the request wants the same place counted from 1.
  const [place, setPlace] = useState(0);
  const [typed, setTyped] = useState('');
  // `typed` follows each key and fills the field, `value` lags behind and drives the list.
  // Trimming comes first, so spaces alone never become a keyword.
  const [value, search] = useSettled(typed.trim(), PAUSE);
  const strip = useRef<ScrollView>(null);
  const homeBar = useRoomBelow({}, false);
  const queryType = place + 1;
  // Any `typeIndex` other than 1 searches the orders in progress. The two kinds also differ in the
  // extra fields they send.
  const isFinal = typeIndex === 1;

  const list = usePagedList(
    (page) =>
      warrantApi.warrantList({
        queryType,
        value,
        size: 20,
        page,
        startTime: '',
        endTime: '',
        ...(isFinal
          ? { warrantStatus: WARRANT_LIST.final, finishStartTime: '', finishEndTime: '' }
          : { warrantStatus: WARRANT_LIST.inProgress, contractPayType: 0, contractPayStatus: 0 }),
      }),
    [queryType, value, isFinal],
    { isWaiting: !value },
  );

  // Clearing the field skips the pause; otherwise the old results would stay for a moment under an
  // empty field.
  const type = (text: string) => {
    setTyped(text);
    if (!text) search('');
  };
  // The keyword is dropped with the old type, as a buyer's name would be of no use as a contract
  // number. The strip then scrolls by whole tabs: for place 2 it moves two widths, which brings
  // that tab to the left edge as far as the strip can scroll.
  const choose = (next: number) => {
    setPlace(next);
    type('');
    strip.current?.scrollTo({ x: next * TYPE, animated: true });
  };
  // Searches without waiting for the pause. With nothing but spaces it shows a hint and returns
  // false, so the search bar can tell that no search was made.
  const submit = () => {
    if (typed.trim()) return search(typed.trim());
    Toast.show('请输入搜索关键字');
    return false;
  };

  return (
    <WatermarkContainer style={[styles.page, { paddingBottom: homeBar }]}>
      <StatusBarSpacer />
      <SideScroller ref={strip} style={styles.strip}>
        <CaptionTabs captions={types.map(({ label }) => label)} index={place} onChange={choose} style={styles.types} />
      </SideScroller>
      <DividerLine />
      <SearchBar
        ref={useFocus()}
        value={typed}
        onChangeText={type}
        onSubmit={submit}
        placeholder={types[place].placeholder}
      />
      {value ? (
        <PagedList
          list={list}
          skeleton="singleLine"
          keyExtractor={({ warrantId }) => warrantId}
          empty={<NoOrder keyword={value} />}
          onEndReachedThreshold={0.5}
          renderItem={(order) => (
            <FoundOrder
              order={order}
              address={queryType === ADDRESS ? { keyword: value } : undefined}
              onPress={() =>
                NavigationService.goPage({ warrantId: order.warrantId, WarrantInfo: order, typeIndex }, 'TradeList')
              }
            />
          )}
        />
      ) : (
        <Pressable style={styles.empty} onPress={Keyboard.dismiss} accessible={false}>
          {!typed && <EmptyStates Type="emptyData" StatesText="暂无内容" _Flex />}
        </Pressable>
      )}
    </WatermarkContainer>
  );
}

/**
 * Repeats the settled keyword in the theme colour, so the message names what was searched for,
 * even while the user types on.
 */
const NoOrder = ({ keyword }: { keyword: string }) => (
  <EmptyStates
    Type="searchEmptyData"
    _Flex
    StatesText={
      <Text>
        没有找到“<Text style={{ color: TEXT_COLOR.THEME }}>{keyword}</Text>”相关内容
      </Text>
    }
  />
);

/**
 * The width of one tab. It sets both the width of the strip and how far `choose` scrolls, so the
 * two can't drift apart.
 */
const TYPE = scaleSize(168);

/**
 * The strip must not grow, or it would take height from the results. Its content is as wide as all
 * tabs together, 6 × 168 = 1008 design units, and follows the length of `types`.
 */
const styles = StyleSheet.create({
  page: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  strip: { flexGrow: 0, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  types: { width: types.length * TYPE },
  empty: { flex: 1 },
});
