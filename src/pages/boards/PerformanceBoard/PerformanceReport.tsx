/*
 * Holds the chosen period and the page index, and feeds three loads from them to two swiped pages.
 * The commission load serves both pages, while the GMV and column loads are each marked as waiting
 * unless their own page is the current one. The header tabs and the swiping write the same index,
 * so they stay in step.
 */
import { type ReactNode, useState } from 'react';
import { Page } from '@/component/shared/page/Page';
import { thisMonth } from '@/component/shared/pickers/period';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { useLoad } from '@/core/hooks/useLoad';
import { performanceBoardApi } from '@/services/performanceBoardService';
import { ReportPeriod } from '../parts/ReportPeriod';
import { queryOf } from '../parts/scope';
import { AmountsPage } from './AmountsPage';
import { drawnAtOnce } from './drawnAtOnce';
import { RankingPage } from './RankingPage';

/** What the period has earned, by business and by area. Each page loads anew when it is turned to. */
export function PerformanceReport({ tabs }: { tabs: ReactNode }) {
  const [page, setPage] = useState(0);
  const [period, setPeriod] = useState(thisMonth);
  const query = queryOf(period, 5);
  // Both the period and the page are dependencies, so turning the page asks for the commission
  // again too.
  const commission = useLoad(() => performanceBoardApi.getCommissionAreaChart(query), [period, page]);
  const gmv = useLoad(() => performanceBoardApi.getGmvCommissionAreaChart(query), [period, page], {
    isWaiting: page !== 0,
  });
  const ranking = useLoad(() => performanceBoardApi.getCommissionColumnChart(query), [period, page], {
    isWaiting: page !== 1,
  });
  const total = drawnAtOnce(commission, { trade: {}, newHouse: {}, rent: {} });

  return (
    <Page
      midView={<HeaderTabs tabs={[{ title: '业绩' }, { title: '排名' }]} index={page} onChange={setPage} />}
      footer={tabs}
    >
      <ReportPeriod page={page} period={period} setPeriod={setPeriod}>
        <SwipePager
          index={page}
          onChange={setPage}
          pages={[
            { key: 'amounts', content: <AmountsPage gmv={gmv} commission={total} /> },
            { key: 'ranking', content: <RankingPage commission={total} ranking={drawnAtOnce(ranking, {})} /> },
          ]}
        />
      </ReportPeriod>
    </Page>
  );
}
