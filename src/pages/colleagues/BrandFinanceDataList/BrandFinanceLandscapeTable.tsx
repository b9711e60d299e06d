/*
 * Lays out the brand fees across the wide side of the screen, with period choice and search on
 * top, then the totals, then the table. The list, totals, range and applied search belong to the
 * parent and changes go back through the callbacks; only the typed text and the role panel are
 * kept here. Contracts are split into brand rows on their way to the table. A tap on a store's fee
 * runs `openRoles`, which loads the roles first and opens the panel once they are there.
 */
import Smartphone from 'lucide-react-native/icons/smartphone';
import X from 'lucide-react-native/icons/x';
import { type ComponentProps, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { SlidingPanel } from '@/component/PQComponent/overlay/SlidingPanel';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import type { PagedListSource } from '@/component/shared/lists/usePagedList';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { WideFace } from '@/component/shared/page/WideFace';
import { PeriodBar } from '@/component/shared/pickers/PeriodBar';
import { presetUnits } from '@/component/shared/pickers/period';
import { FigureTable } from '@/component/shared/tables/FigureTable';
import { latestOnly } from '@/core/latestOnly';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { type BrandFinanceContract, brandFinanceApi, type StoreDealRole } from '@/services/brandFinanceService';
import { DealRoleTable } from '../finance/DealRoleTable';
import { customText, type DateRangeChoice, placeOf, rangeUntilToday } from '../finance/dateRange';
import type { FinanceTile } from '../finance/useFinanceTotals';
import { brandRowsOf } from './brandRows';
import { columnsOf, rowHeightOf } from './financeColumns';
import { TotalsStrip } from './TotalsStrip';

interface Props {
  list: PagedListSource<BrandFinanceContract>;
  tiles: FinanceTile[];
  range: DateRangeChoice;
  /** What the list is searched for. */
  search: string;
  onRange: (range: DateRangeChoice) => void;
  /**
   * Gets the trimmed text on submit, and an empty string when the field is cleared.
   */
  onSearch: (text: string) => void;
  /**
   * Both buttons in the head end here, as does the turn back of the surrounding face.
   */
  onTurnBack: () => void;
}

/** The fees along the phone's long side, a row for each brand; a store's own fee opens who had a part in it. */
export function BrandFinanceLandscapeTable({ list, tiles, range, search, onRange, onSearch, onTurnBack }: Props) {
  // Takes the applied search as its first value only; a later change of `search` does not reach
  // the field, and typing starts no search before it is submitted.
  const [typed, setTyped] = useState(search);
  // Undefined until a first load succeeds. Closing the panel leaves it filled, so the roles do not
  // vanish from a panel that is going away.
  const [roles, setRoles] = useState<StoreDealRole[]>();
  const [isOpen, setOpen] = useState(false);
  // The function itself is handed to useState, so React makes one guard at mount and all renders
  // share it. A guard made anew in each render could not tell an old request from a newer one.
  const [latest] = useState(latestOnly);
  // Typing or opening the panel renders again without splitting the contracts anew, as long as
  // `list.rows` is the same array.
  const rows = useMemo(() => brandRowsOf(list.rows), [list.rows]);

  const openRoles = async (contractId: string, storeId: string) => {
    // Must be taken before the request starts. If store A is tapped and then store B, an answer
    // for A that comes in last is dropped and the roles of B stay.
    const isNewest = latest.begin();
    // A failed request turns into undefined and ends on the next line, so the panel stays as it
    // was.
    const found = await brandFinanceApi.getBrandFinanceDetail({ contractId, storeId }, true).catch(() => undefined);
    if (found === undefined || !isNewest()) return;
    // Set before the panel opens, so that it does not come up with the roles of the store tapped
    // earlier.
    setRoles(found);
    setOpen(true);
  };

  return (
    <WideFace onTurnBack={onTurnBack}>
      <StatusBarSpacer direction="transverse" />
      <View style={styles.head}>
        <IconButton icon={X} label="关闭" size={44} color={TEXT_COLOR.TITLE} onPress={onTurnBack} />
        <View style={styles.bar}>
          <PeriodBar
            selected={placeOf(range)}
            customText={customText(range)}
            hasCalendar={false}
            onSelect={(preset) => onRange(rangeUntilToday(presetUnits[preset]))}
            onClear={() => onRange(rangeUntilToday('week'))}
            right={
              <SearchInput
                value={typed}
                onChangeText={setTyped}
                onSubmit={() => onSearch(typed.trim())}
                onClear={() => onSearch('')}
                placeholder="搜索"
                style={styles.search}
              />
            }
          />
        </View>
        <IconButton icon={Smartphone} label="竖屏查看" size={40} color={TEXT_COLOR.THEME} onPress={onTurnBack} />
      </View>
      <TotalsStrip tiles={tiles} isWide />
      <FigureTable
        list={{ ...list, rows }}
        columns={columnsOf(openRoles)}
        rowHeight={rowHeightOf}
        keyExtractor={({ contractId, brandName }, index) => `${contractId} ${brandName} ${index}`}
        empty={<Notice Type="searchEmptyData" />}
        failed={<Notice Type="loadingFailed" StatesText="加载失败，点击重新加载" />}
      />
      <SlidingPanel
        isOpen={isOpen}
        onClosed={() => setOpen(false)}
        position="center"
        entry="bottom"
        style={styles.panel}
      >
        <ScrollView>
          <DealRoleTable roles={roles} />
        </ScrollView>
      </SlidingPanel>
    </WideFace>
  );
}

/** No higher than the room below the titles. */
const Notice = (state: Pick<ComponentProps<typeof EmptyStates>, 'Type' | 'StatesText'>) => (
  <View style={styles.notice}>
    <EmptyStates {...state} _Flex style={styles.state} />
  </View>
);

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), paddingHorizontal: scaleSize(32) },
  bar: { flex: 1 },
  search: { marginLeft: scaleSize(24) },
  notice: { alignSelf: 'center', width: scaleSize(500), height: scaleSize(400) },
  state: { paddingBottom: 0 },
  panel: {
    alignSelf: 'center',
    width: scaleSize(1025),
    minHeight: scaleSize(400),
    borderRadius: scaleSize(16),
    overflow: 'hidden',
  },
});
