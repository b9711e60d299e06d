import { memo, useCallback, useRef, useState } from 'react';
import type { VirtualListHandle } from '@/component/PQComponent/PQBigList/virtualListProps';
import { DividerLine } from '@/component/shared/DividerLine';
import { computeNewHouseItemHeight, type NewHouseListItem } from '@/component/shared/houseCards/houseItems';
import { NewHouseCell } from '@/component/shared/houseCards/NewHouseCell';
import { PagedList } from '@/component/shared/list/PagedList';
import { NothingFound } from '@/component/shared/NothingFound';
import { WatermarkContainer } from '@/component/shared/WatermarkContainer';
import type { Authenticate } from '@/core/api/Authenticate';
import { useEvent } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { useAppSelector } from '@/store/appStore';
import { AppliedFilters } from './AppliedFilters';
import { BackToTop } from './BackToTop';
import { HouseButtonGrid } from './HouseButtonGrid';
import { useHouseListSource } from './useHouseListSource';

/** About half a screen of projects. */
const FAR_DOWN = 5;

/** The new-home projects of the house tab. */
export const NewHouseListPage = memo(function NewHouseListPage({ rights }: { rights: Authenticate }) {
  const source = useHouseListSource<NewHouseListItem>(2);
  const list = useRef<VirtualListHandle>(null);
  const [isFarDown, setFarDown] = useState(false);
  const appTheme = useAppSelector((state) => state.app.appTheme);
  const keyword = useAppSelector(({ houseList }) => houseList.newParaSearchTextUsed);
  const scrollToTop = () => list.current?.scrollToTop();
  useEvent('scrollNewListToTop', scrollToTop);
  useEvent('refreshNewHouseList', source.refresh);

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
        onLastVisible={(last) => setFarDown(last >= FAR_DOWN)}
        onEndReachedThreshold={0.5}
        skeleton="list"
        header={<HouseButtonGrid houseType={2} Authenticate={rights} appTheme={appTheme} />}
        empty={<NothingFound keyword={keyword} />}
        renderItem={(project) => <NewHouseCell item={project} cellHeight={rowHeight(project)} appTheme={appTheme} />}
      />
      {isFarDown && <BackToTop onPress={scrollToTop} />}
    </WatermarkContainer>
  );
});
