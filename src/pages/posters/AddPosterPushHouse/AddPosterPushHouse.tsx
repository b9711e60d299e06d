/*
 * Lets the user search houses, choose several and carry them to the next poster screen. The search
 * text drives the paged list, while the choice is kept apart in details, so a house stays chosen
 * when a new search no longer lists it. Rows and sheet both change the choice through toggle, and
 * the counts, marks and main button are derived from details.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { ChosenCount } from '@/component/shared/lists/ChosenCount';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { isAmong, withRow } from '@/component/shared/lists/rowChoice';
import { SearchBar } from '@/component/shared/lists/SearchBar';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { BURIED_API } from '@/core/BURIED_API';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { HouseListItem } from '@/services/houseRows';
import { houseApi } from '@/services/houseService';
import { ChosenHousesSheet } from './ChosenHousesSheet';
import { PushHouseRow, ROW_HEIGHT } from './PushHouseRow';

/**
 * Serves as the limit given to withRow and as the figure on the button, which reads '添加3/5，下一步'
 * with three chosen.
 */
const MOST = 5;

/** What customers can see, the best first. */
const query = {
  size: 10,
  cityAreaId: '',
  tradeAreaId: '',
  roleType: '',
  priceStart: '',
  priceEnd: '',
  areaStart: '',
  areaEnd: '',
  roomStart: '',
  roomEnd: '',
  sourceStatus: 0,
  decorationState: null,
  hasSurveyClaim: null,
  tags: null,
  viewOutSide: true,
  followEstate: false,
  followHouse: false,
  orderBy: { order: 'desc', type: 'score' },
  estateId: '',
  isStoreGroup: false,
};

/** Picks the houses of a poster that recommends several. */
export default function AddPosterPushHouse() {
  const [searchText, setSearchText] = useState('');
  const [details, setDetails] = useState<HouseListItem[]>([]);
  const [isOverview, setOverview] = useState(false);
  // The request closes over searchText, so the text must also stand in the dependency list for a
  // new search to reach the list.
  const list = usePagedList(
    (page) => houseApi.getESHouseList({ ...query, page, searchText }, 'preOwnedRes'),
    [searchText],
  );

  const toggle = (house: HouseListItem) => setDetails(withRow(details, house, MOST, '套房源'));
  // houseSelect repeats the ids of details in the same order. The button is disabled at zero, so
  // at least one house goes along.
  const goOn = () =>
    NavigationService.goPage(
      { details, houseSelect: details.map(({ id }) => id) },
      'SharePosterPush',
      BURIED_API.PER_HBTF_ADD,
    );

  // The overview opens with at least one house chosen, but emptying it there does not close it.
  // rowHeight must agree with the height the row gives itself, hence the shared ROW_HEIGHT.
  return (
    <Page
      title="海报推房"
      footer={
        <ChosenCount
          count={details.length}
          text={`已选择${details.length}套房`}
          onPress={() => (details.length ? setOverview(true) : Toast.show('请添加房源'))}
        />
      }
      mainButton={{ text: `添加${details.length}/${MOST}，下一步`, disabled: !details.length, onPress: goOn }}
    >
      <SearchBar
        placeholder="楼盘名称、房源编号"
        value={searchText}
        onChangeText={setSearchText}
        onCancel={() => setSearchText('')}
      />
      <PagedList
        list={list}
        skeleton="list"
        rowHeight={() => ROW_HEIGHT}
        contentStyle={styles.rows}
        onEndReachedThreshold={0.2}
        empty={<NothingFound keyword={searchText} most={Infinity} />}
        renderItem={(house) => (
          <PushHouseRow house={house} isChosen={isAmong(details, house)} onPress={() => toggle(house)} />
        )}
      />
      <ChosenHousesSheet
        isOpen={isOverview}
        houses={details}
        onToggle={toggle}
        onReset={() => setDetails([])}
        onClose={() => setOverview(false)}
      />
    </Page>
  );
}

const styles = StyleSheet.create({ rows: { paddingTop: scaleSize(16) } });
