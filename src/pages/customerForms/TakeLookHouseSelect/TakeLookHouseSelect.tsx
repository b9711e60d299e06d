/*
 * Lets a user tick houses in a searched and filtered list and hands them to the caller on confirm.
 * Keyword, place and bands are both the query's input and the list's dependencies, so a change in
 * one of them loads the list anew. Ticked houses are held apart from the list as whole records and
 * so outlast a new search. While a filter is open, the confirm button is taken away.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { TakeLookHouseCard } from '@/component/shared/customers/TakeLookHouseCard';
import { FilterBar } from '@/component/shared/filters/FilterBar';
import { PendingPanel } from '@/component/shared/filters/PendingPanel';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { useScreen } from '@/core/hooks/useScreen';
import { pixelRatio, scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, LINE_COLOR } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import type { TakeLookHouse } from '@/services/customerRecords';
import { customerApi } from '@/services/customerService';
import { type Bands, bandTables, boundsOf, NO_LIMIT } from './bands';
import { PlacePanel } from './PlacePanel';

interface Params {
  /** 0 for sale, else for rent. */
  businessType: number;
  /** The houses that are ticked at first. */
  seeHoush: TakeLookHouse[];
  /** Each take-look is proven on the spot, so it has one house. */
  isOpenCustomerLocation: boolean;
  /**
   * Gets the ticked houses on confirm, just before the screen closes. The array is empty when
   * nothing is ticked, so the caller has to cope with that.
   */
  seeHouseCallBack: (houses: TakeLookHouse[]) => void;
}

const SIZE = 20;

/** Finds the houses that an agent has shown to a customer. */
export default function TakeLookHouseSelect({ params }: ScreenProps<Params>) {
  const { businessType, seeHoush, isOpenCustomerLocation, seeHouseCallBack } = params;
  const { closeScreen } = useScreen();
  const [keyword, setKeyword] = useState('');
  const [place, setPlace] = useState({ id: '', name: '' });
  const [bands, setBands] = useState<Bands>(NO_LIMIT);
  // Starts as the caller's own array. Taps replace it with a new array and never change it in
  // place, so the caller sees nothing of them until confirm.
  const [ticked, setTicked] = useState(seeHoush);
  const [openFilter, setOpenFilter] = useState<string>();
  // Only the place's id goes into the query; its name serves the filter bar. The spread of
  // boundsOf adds businessType besides the price, area and room bounds.
  const list = usePagedList(
    (page) =>
      customerApi.searchLookHouse({
        page,
        size: SIZE,
        tradeId: place.id,
        houseInfo: keyword,
        ...boundsOf(bands, businessType),
      }),
    [keyword, place, bands],
  );

  // Houses are matched by houseId because a record from seeHoush and the one found by a search are
  // different objects for the same house.
  const isTicked = ({ houseId }: TakeLookHouse) => ticked.some((house) => isSameId(house.houseId, houseId));
  // Toggles a house. With A ticked, a tap on B gives [A, B] in the usual mode, but [B] when
  // isOpenCustomerLocation allows just one house. A second tap on B takes it out in both modes.
  const tick = (house: TakeLookHouse) => {
    if (isTicked(house)) setTicked(ticked.filter(({ houseId }) => !isSameId(houseId, house.houseId)));
    else setTicked(isOpenCustomerLocation ? [house] : [...ticked, house]);
  };
  const confirm = () => {
    seeHouseCallBack(ticked);
    closeScreen();
  };
  const hasBands = Object.values(boundsOf({ ...NO_LIMIT, ...bands }, businessType)).some(Number);

  // Two ticked houses give 确定(2). With none the count is dropped, yet the button can still be
  // pressed and confirms an empty choice.
  const confirmButton = { text: ticked.length ? `确定(${ticked.length})` : '确定', onPress: confirm };

  return (
    <Page title="选择房源" mainButton={openFilter ? undefined : confirmButton}>
      <View style={styles.search}>
        <SearchInput value={keyword} onChangeText={setKeyword} placeholder="请输入小区名称或房源编号" />
      </View>
      <FilterBar
        open={openFilter}
        onOpen={setOpenFilter}
        filters={[
          {
            label: '区域',
            text: place.name,
            panel: (panel) => <PlacePanel {...panel} value={place} onPick={setPlace} />,
          },
          {
            label: '筛选',
            text: hasBands ? '筛选' : '',
            // Unlike the place, which applies at the tap, bands change the query only when the
            // panel calls onConfirm.
            panel: (panel) => <BandsPanel {...panel} businessType={businessType} value={bands} onConfirm={setBands} />,
          },
        ]}
      >
        <PagedList
          list={list}
          skeleton="singleImgeLine"
          keyExtractor={({ houseId }) => houseId}
          empty={<NothingFound keyword={keyword} />}
          renderItem={(house) => (
            <PressableCard style={styles.row} onPress={() => tick(house)} aria-checked={isTicked(house)}>
              <ChosenMark isChosen={isTicked(house)} />
              <TakeLookHouseCard house={house} isForSale={businessType === 0} />
            </PressableCard>
          )}
        />
      </FilterBar>
    </Page>
  );
}

/**
 * Takes its props from PendingPanel's own signature, so the two stay in step; children and empty
 * are left out because BandsPanel supplies them.
 */
type BandsPanelProps = Omit<Parameters<typeof PendingPanel<Bands>>[0], 'children' | 'empty'> & { businessType: number };

/**
 * Draws one CheckBox for each table of bandTables and stores the picked position under the table's
 * field. boundsOf looks the position up in the same tables, so their order must agree. For a sale,
 * price position 8 goes out as 1000 and above.
 */
const BandsPanel = ({ businessType, ...panel }: BandsPanelProps) => (
  <PendingPanel<Bands> {...panel} empty={NO_LIMIT}>
    {(pending, change) => (
      <ScrollView contentContainerStyle={styles.bands}>
        {bandTables(businessType).map(({ field, nameCN, value }) => (
          <CheckBox<{ name: string }, number>
            key={field}
            title={nameCN}
            listData={value}
            fieldNames={{ text: 'name', valueName: 'name' }}
            keyValue={pending[field] ?? null}
            hasControlled
            handleChange={(position) => change({ ...pending, [field]: position })}
            style={styles.band}
          />
        ))}
      </ScrollView>
    )}
  </PendingPanel>
);

const styles = StyleSheet.create({
  search: {
    flexDirection: 'row',
    paddingHorizontal: scaleSize(24),
    paddingTop: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    padding: scaleSize(24),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  bands: { paddingBottom: scaleSize(32) },
  band: { paddingHorizontal: scaleSize(32), paddingTop: scaleSize(32) },
});
