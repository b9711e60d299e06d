/*
 * Shows the second-hand or rental list with its applied filters, header and paged rows, all chosen
 * by tabIndex. The rows come from the list source, while the estate, label and search text are
 * read from the store under names built from the tab. Events from elsewhere scroll the list or
 * reload it, and a press on a card marks its row in the store, from where the list is drawn again.
 * When the list is narrowed to an estate, the estate's card takes the place of the labels and
 * shortcuts.
 */
import { memo, useCallback, useRef, useState } from 'react';
import type { VirtualListHandle } from '@/component/PQComponent/PQBigList/virtualListProps';
import { PreOwnedHouseCell, RentHouseCell } from '@/component/shared/houseCards/HouseCell';
import { computeHouseItemHeight } from '@/component/shared/houseCards/houseItems';
import { FeatureLabels } from '@/component/shared/houseFilters/FeatureLabels';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { setPointParams } from '@/core/analytics';
import type { Authenticate } from '@/core/api/Authenticate';
import { BURIED_API } from '@/core/BURIED_API';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { paraAt, resAt } from '@/core/houseKinds';
import { scaleSize } from '@/core/metrics';
import { isSameId } from '@/core/utils/isSameId';
import type { HouseListItem } from '@/services/houseRows';
import { type FeatureLabel, houseApi } from '@/services/houseService';
import { houseListActions } from '@/store/actions/houseListActions';
import { appStore, useAppDispatch, useAppSelector } from '@/store/appStore';
import { AppliedFilters } from './AppliedFilters';
import { BackToTop } from './BackToTop';
import { EstateHeader } from './EstateHeader';
import { HouseButtonGrid } from './HouseButtonGrid';
import { PreciseBuildingSearch } from './PreciseBuildingSearch';
import { useHouseListSource } from './useHouseListSource';

/**
 * Indexes start at 0, so 6 is the seventh row; the button back to the top appears once that row
 * has come into view.
 */
const SEVENTH_ROW = 6;

interface Props {
  /** 0 second-hand, 1 rental. */
  tabIndex: 0 | 1;
  rights: Authenticate;
  showHouseAddress: boolean;
}

/** The second-hand or the rental list of the house tab. */
export const HouseList = memo(function HouseList({ tabIndex, rights, showHouseAddress }: Props) {
  const dispatch = useAppDispatch();
  const source = useHouseListSource<HouseListItem>(tabIndex);
  const list = useRef<VirtualListHandle>(null);
  const [isFarDown, setFarDown] = useState(false);
  // Loaded anew when the tab changes, and also when the list is pulled down.
  const labels = useLoad(() => houseApi.getFeatureLabelList(tabIndex), [tabIndex]);
  const appTheme = useAppSelector((state) => state.app.appTheme);
  const label = useAppSelector(({ houseList }) => houseList[`${paraAt(tabIndex)}FeatureLabel`]);
  const estateId = useAppSelector(({ houseList }) => houseList[`${paraAt(tabIndex)}EstateID`]);
  const keyword = useAppSelector(({ houseList }) => houseList[`${paraAt(tabIndex)}SearchTextUsed`]);

  const scrollToTop = () => list.current?.scrollToTop();
  // Does nothing while no estate is chosen. A failed request is ignored, as the list does not
  // depend on it.
  const loadEstate = () => {
    if (estateId) dispatch(houseListActions.getEstateAveragePrice(tabIndex, estateId)).catch(() => {});
  };
  useEvent(tabIndex === 0 ? 'scrollPreOwnedListToTop' : 'scrollRentListToTop', scrollToTop);
  useEvent('refreshHasFollowEstate', loadEstate);
  // An added house brings the list back to its top and starts it afresh. Other changes only renew
  // the source, without scrolling from here.
  useEvent('refreshHouseListListen', (change) => {
    loadEstate();
    if (change !== 'added') return void source.renew();
    scrollToTop();
    source.refresh();
  });

  // Pressing the chosen label again clears it. The press is counted only when a label is put on,
  // and the list reloads through the callback handed to the action.
  const chooseFeatureLabel = (next: FeatureLabel) => {
    const isOff = isSameId(next.id, label?.id);
    if (!isOff) setPointParams({ action: tabIndex === 0 ? BURIED_API.PERLIST_LABEL : BURIED_API.RENTLIST_LABEL });
    dispatch(houseListActions.houseListChangePara('FeatureLabel', isOff ? null : next, tabIndex, source.refresh));
  };

  // Kept stable across renders, because it is passed to each cell.
  const onPressItem = useCallback(
    ({ id }: HouseListItem) => {
      // The row is marked without waiting for this report, and a failed report is ignored.
      houseApi.setHouseListVisited({ houseId: id }).catch(() => {});
      const field = `${resAt(tabIndex)}ListData` as const;
      // Reading the rows at the time of the press keeps them out of the dependencies; otherwise
      // the callback would change with each loaded page.
      const rows = appStore.getState().houseList[field] as HouseListItem[];
      // Only the matching row becomes a new object; the others keep their identity, so they need
      // not count as changed.
      const marked = rows.map((house) => (isSameId(house.id, id) ? { ...house, visited: true } : house));
      dispatch(houseListActions.houseSearchChangePara(field, marked));
    },
    [dispatch, tabIndex],
  );

  // The list and the cell both take their height from here, so they cannot disagree. Theme and
  // address switch are dependencies because both alter the height.
  const rowHeight = useCallback(
    (house: HouseListItem) => scaleSize(computeHouseItemHeight(house, appTheme, showHouseAddress)),
    [appTheme, showHouseAddress],
  );
  const Cell = tabIndex === 0 ? PreOwnedHouseCell : RentHouseCell;

  return (
    <WatermarkContainer>
      <AppliedFilters tabIndex={tabIndex} />
      <PreciseBuildingSearch tabIndex={tabIndex} showHouseAddress={showHouseAddress}>
        <PagedList
          ref={list}
          list={{
            ...source,
            // Stands after the spread so that it replaces the source's own refresh. The price and
            // labels are started alongside, but the returned result is that of the rows alone.
            refresh: () => {
              loadEstate();
              labels.reload();
              return source.refresh();
            },
          }}
          rowHeight={rowHeight}
          onLastVisible={(last) => setFarDown(last >= SEVENTH_ROW)}
          onEndReachedThreshold={0.5}
          skeleton="list"
          header={
            estateId ? (
              <EstateHeader tabIndex={tabIndex} />
            ) : (
              <>
                <FeatureLabels labels={labels.data?.data ?? []} chosen={label} onChoose={chooseFeatureLabel} />
                <HouseButtonGrid houseType={tabIndex} Authenticate={rights} appTheme={appTheme} />
              </>
            )
          }
          empty={<NothingFound keyword={keyword} />}
          renderItem={(house) => (
            <Cell
              item={house}
              cellHeight={rowHeight(house)}
              showHouseAddress={showHouseAddress}
              appTheme={appTheme}
              onPressItem={onPressItem}
            />
          )}
        />
        {isFarDown && <BackToTop onPress={scrollToTop} />}
      </PreciseBuildingSearch>
    </WatermarkContainer>
  );
});
