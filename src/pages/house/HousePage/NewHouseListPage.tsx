/*
 * Shows the new-home projects with their applied filters, shortcuts and a button back to the top.
 * Rows and paging come from the shared list source for tab 2, and events from elsewhere can scroll
 * the list or renew it. The text for an empty list depends on the applied chips, which a small
 * component of its own reads from the store.
 */
import { memo, useCallback, useRef, useState } from 'react';
import type { VirtualListHandle } from '@/component/PQComponent/PQBigList/virtualListProps';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { computeNewHouseItemHeight } from '@/component/shared/houseCards/houseItems';
import { NewHouseCell } from '@/component/shared/houseCards/NewHouseCell';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import type { Authenticate } from '@/core/api/Authenticate';
import { useEvent } from '@/core/events';
import { scaleSize, windowSize } from '@/core/metrics';
import type { NewHouseListItem } from '@/services/houseRows';
import { useAppSelector } from '@/store/appStore';
import { AppliedFilters, useAppliedFilters } from './AppliedFilters';
import { BackToTop } from './BackToTop';
import { HouseButtonGrid } from './HouseButtonGrid';
import { useHouseListSource } from './useHouseListSource';

/** The new-home projects of the house tab. */
export const NewHouseListPage = memo(function NewHouseListPage({ rights }: { rights: Authenticate }) {
  const source = useHouseListSource<NewHouseListItem>(2);
  const list = useRef<VirtualListHandle>(null);
  // Decided by scroll offset: in a window 800 high the button appears from 400 on. Setting the
  // same value again causes no new render of the list, so this can run on each scroll event.
  const [isFarDown, setFarDown] = useState(false);
  const appTheme = useAppSelector((state) => state.app.appTheme);
  const scrollToTop = () => list.current?.scrollToTop();
  useEvent('scrollNewListToTop', scrollToTop);
  // Renews the rows without scrolling to the top.
  useEvent('refreshNewHouseList', source.renew);

  // Serves both the list and the cell, so the space reserved for a row and the height drawn are
  // the same. It changes with the theme, on which the height depends.
  const rowHeight = useCallback(
    (project: NewHouseListItem) => scaleSize(computeNewHouseItemHeight(project, appTheme)),
    [appTheme],
  );

  return (
    <WatermarkContainer>
      <AppliedFilters tabIndex={2} />
      <DividerLine />
      <PagedList
        ref={list}
        list={source}
        rowHeight={rowHeight}
        onScroll={(offset) => setFarDown(offset >= windowSize().height / 2)}
        onEndReachedThreshold={0.5}
        skeleton="list"
        header={<HouseButtonGrid houseType={2} Authenticate={rights} appTheme={appTheme} />}
        empty={<NoProjects />}
        renderItem={(project) => <NewHouseCell item={project} cellHeight={rowHeight(project)} appTheme={appTheme} />}
      />
      {isFarDown && <BackToTop onPress={scrollToTop} />}
    </WatermarkContainer>
  );
});

/** Names the search text only where nothing else narrows the list. */
function NoProjects() {
  // With the search text as the single chip, that text is named. With a second chip beside it the
  // keyword is empty, since the text alone may not be why nothing was found.
  const { chips } = useAppliedFilters(2);
  return <NothingFound keyword={chips.length === 1 && chips[0].key === 'SearchTextUsed' ? chips[0].value : ''} />;
}
