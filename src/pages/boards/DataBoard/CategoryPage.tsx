/*
 * Shows the cards of one category for a chosen period, with pull to refresh. The page holds the
 * period and turns it into a scope for the load function it is given; the outcome goes to Cards,
 * which picks between skeleton, failure, empty state and the cards.
 */
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { SkeletonScreen } from '@/component/PQComponent/skeleton/SkeletonScreen';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { NormalHeader } from '@/component/shared/lists/NormalHeader';
import { type SpringScrollHandle, SpringScrollView } from '@/component/shared/lists/SpringScrollView';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { thisDay } from '@/component/shared/pickers/period';
import { useIsShown } from '@/core/hooks/useIsShown';
import { type Load, useLoad } from '@/core/hooks/useLoad';
import { useReturn } from '@/core/hooks/useReturn';
import { scaleSize } from '@/core/metrics';
import type { DataCard } from '@/services/dataBoardCards';
import type { BoardScope } from '@/services/dataBoardService';
import { BoardPeriod } from '../parts/BoardPeriod';
import { scopeOf } from '../parts/scope';
import { DataBoardCard } from './DataBoardCard';

interface Props {
  /**
   * It is a dependency of the load below, so pass a function that stays the same between renders;
   * one created inline would be new each time.
   */
  load: (scope: BoardScope, isShowLoading: boolean) => Promise<DataCard[]>;
}

/** One category with its period; it loads when it is shown, and again as long as it has no cards. */
export function CategoryPage({ load }: Props) {
  const isShown = useIsShown();
  const scroller = useRef<SpringScrollHandle>(null);
  const [period, setPeriod] = useState(thisDay);
  // Nothing is asked for while the page has not been shown, so pages that sit unseen in the pager
  // cost no request.
  const cards = useLoad(() => load(scopeOf(period), true), [load, period], { isWaiting: !isShown });
  // The check on the status keeps a return from starting a second request while one is running.
  useReturn(isShown, () => cards.status !== 'loading' && !cards.data?.length && cards.reload());

  const paddingBottom = useRoomBelow({}, true);

  // The header is released only after the reload has finished. By then the list may be gone, hence
  // the optional call.
  const refresh = async () => {
    await cards.reload();
    scroller.current?.endRefresh();
  };

  return (
    <BoardPeriod period={period} setPeriod={setPeriod}>
      <SpringScrollView
        ref={scroller}
        refreshHeader={NormalHeader}
        onRefresh={refresh}
        contentContainerStyle={[styles.cards, { paddingBottom }]}
        showsVerticalScrollIndicator={false}
      >
        <Cards cards={cards} />
      </SpringScrollView>
    </BoardPeriod>
  );
}

/**
 * The order of the checks matters: while loading or after a failure data may be empty too, and
 * must not read as having no cards.
 */
function Cards({ cards: { data = [], status, reload } }: { cards: Load<DataCard[]> }) {
  if (status === 'loading') return <SkeletonScreen _Type="renderDataBoard" nums={3} />;
  if (status === 'failed') return <LoadFailed onRetry={reload} />;
  if (!data.length) return <EmptyStates Type="emptyData" _Flex />;
  // The key reads the first cell, so each card needs at least one; first cell and title together
  // must be unique.
  return data.map(({ title, isQuestionMark, data: cells, moreDataLink }) => (
    <DataBoardCard
      key={cells[0].name + title}
      title={title}
      isQuestionMark={isQuestionMark}
      dataList={cells}
      moreDataLink={moreDataLink}
    />
  ));
}

const styles = StyleSheet.create({
  cards: { flexGrow: 1, gap: scaleSize(20), paddingTop: scaleSize(20) },
});
