/*
 * Shows one house kind's result list under its bar and keeps it in step with the filters. Rows and
 * loading state come from the store, under keys made from the kind, and the store actions do the
 * fetching. The list is refreshed when the page mounts or its kind changes, and again through
 * showNewResults when the bar or the feature labels report a change. For kinds 1 and 2 the labels
 * stand above the list and the chosen estate, once known, becomes its header.
 */
import { memo, useEffect, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { VirtualListHandle } from '@/component/PQComponent/PQBigList/virtualListProps';
import { foundCardHeight } from '@/component/shared/houseCards/FoundHouseCard';
import {
  PreciseSearchNewHouseCell,
  PreciseSearchPreOwnedCell,
  PreciseSearchRentCell,
} from '@/component/shared/houseCards/PreciseSearchCells';
import { EstateCard } from '@/component/shared/houseFilters/EstateCard';
import { FeatureLabels } from '@/component/shared/houseFilters/FeatureLabels';
import { PagedList } from '@/component/shared/lists/PagedList';
import { useLoad } from '@/core/hooks/useLoad';
import { resAt } from '@/core/houseKinds';
import { isSameId } from '@/core/utils/isSameId';
import type { HouseListItem, NewHouseListItem } from '@/services/houseRows';
import { type FeatureLabel, houseApi } from '@/services/houseService';
import { searchHouseActions } from '@/store/actions/searchHouseActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import type { CityArea } from '@/store/regions';
import type { HouseKindNumber } from '../HomeSearchHouse/suggestions';
import { ResultBar } from './ResultBar';
import type { ChosenEstate } from './useChosenEstate';

/**
 * estate is undefined when none was chosen or its details have not come, and the list then has no
 * header.
 */
interface Props {
  kind: HouseKindNumber;
  estate: ChosenEstate | undefined;
  districts: CityArea[];
  /** Asks again for the panels' words that did not come. */
  loadMissing: () => void;
  isInGroup: boolean;
}

/** The results of one house kind. */
export const ResultPage = memo(function ResultPage({ kind, estate, districts, loadMissing, isInGroup }: Props) {
  const dispatch = useAppDispatch();
  const res = resAt(kind - 1);
  // The store key is built at run time, so the row type is asserted here. For kind 3 the rows are
  // really new homes, and Row casts them once more.
  const rows = useAppSelector(({ searchHouse }) => searchHouse[`${res}ListData`]) as HouseListItem[];
  const refreshState = useAppSelector(({ searchHouse }) => searchHouse[`${res}ListLoading`]);
  // The memo keeps the same object while the kind stays the same. The effect below depends on it:
  // a new object on each render would start a refresh each time, and the store change from that
  // would render again.
  const loads = useMemo(
    () => ({
      refresh: () => dispatch(searchHouseActions.refreshSearchHouseList(kind)),
      loadNext: () => dispatch(searchHouseActions.loadSearchHouseList(kind)),
      catchUp: () => dispatch(searchHouseActions.catchUpSearchHouseList(kind)),
    }),
    [dispatch, kind],
  );
  // Covers the first load as well as a change of kind.
  useEffect(() => {
    loads.refresh();
  }, [loads]);
  const list = useRef<VirtualListHandle>(null);
  // Used after a change of filter, label or sort. The old scroll position means nothing in the new
  // results, so the list goes back to its top; the ref may still be empty, hence the optional
  // call.
  const showNewResults = () => {
    loads.refresh();
    list.current?.scrollToTop();
  };

  return (
    <View style={styles.page}>
      <ResultBar kind={kind} districts={districts} onOpen={loadMissing} isInGroup={isInGroup} onChange={showNewResults}>
        {kind !== 3 && <Labels kind={kind} onChange={showNewResults} />}
        <PagedList
          ref={list}
          list={{ rows, refreshState, ...loads }}
          rowHeight={foundCardHeight}
          skeleton="list"
          onEndReachedThreshold={0.5}
          header={kind !== 3 && estate && <ResultEstate kind={kind} {...estate} />}
          renderItem={(row) => <Row kind={kind} row={row} />}
        />
      </ResultBar>
    </View>
  );
});

/**
 * Kind 3 is what remains after the two tests. The cast goes through unknown because the list is
 * typed with HouseListItem for all kinds.
 */
function Row({ kind, row }: { kind: HouseKindNumber; row: HouseListItem }) {
  if (kind === 1) return <PreciseSearchPreOwnedCell houseData={row} />;
  if (kind === 2) return <PreciseSearchRentCell houseData={row} />;
  return <PreciseSearchNewHouseCell houseData={row as unknown as NewHouseListItem} />;
}

/**
 * Kind 1 shows the average sale price per square metre, kind 2 the average monthly rent. Its type
 * leaves out kind 3, which the caller has already ruled out.
 */
const ResultEstate = ({ kind, details, follow }: ChosenEstate & { kind: 1 | 2 }) => (
  <EstateCard
    estateId={details.id}
    name={details.name}
    county={details.county}
    tradeName={details.tradeName}
    price={kind === 1 ? details.tradeAveragePrice : details.rentAveragePrice}
    unit={kind === 1 ? '元/m²' : '元/月'}
    isFollowed={details.hasFollowEstate}
    onFollow={follow}
  />
);

/**
 * A row of labels of which at most one is chosen. Until the labels have loaded, an empty list is
 * drawn.
 */
function Labels({ kind, onChange }: { kind: 1 | 2; onChange: () => void }) {
  const dispatch = useAppDispatch();
  // The service counts kinds from 0, so kind 2 asks with 1. A change of kind loads again.
  const { data } = useLoad(() => houseApi.getFeatureLabelList(kind - 1), [kind]);
  const chosen = useAppSelector(
    ({ searchHouse }) => searchHouse[`${kind === 1 ? 'preOwnedPara' : 'rentPara'}FeatureLabel`],
  );

  // A second press takes the choice off: with label 7 chosen, pressing 7 stores null and pressing
  // 9 stores label 9. onChange is handed to the action and not called here, so the refresh is not
  // started ahead of the stored choice.
  const choose = (label: FeatureLabel) =>
    dispatch(
      searchHouseActions.searchHouseChangePara(
        'FeatureLabel',
        isSameId(label.id, chosen?.id) ? null : label,
        kind,
        onChange,
      ),
    );
  return <FeatureLabels labels={data?.data ?? []} chosen={chosen} onChoose={choose} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
