/*
 * Shows earnings and trips as two pages under header tabs, switched by tap or swipe through one
 * shared index. The user's role levels are loaded once and given to both pages, and also to the
 * table that the header's button opens.
 */
import { useState } from 'react';
import { LoadedRecord } from '@/component/shared/page/LoadedRecord';
import { Page } from '@/component/shared/page/Page';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { listOf, useLoad } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import { homeApi } from '@/services/homeService';
import { TripSummaryPage } from '../parts/TripSummaryPage';
import { PerformanceSummaryPage } from './PerformanceSummaryPage';

/**
 * The order must match the pages of the SwipePager below, as one index serves both; details is the
 * route behind each.
 */
const pages = [
  { title: '业绩', details: 'PersonYeji' },
  { title: '行程', details: 'HouseYeji' },
] as const;

/** What was earned and done by the user's organisation; "详情" opens the table behind the page shown. */
export default function AchievementReportForm() {
  const [index, setIndex] = useState(0);
  // Before this arrives, the button passes an empty list to the table page.
  const load = useLoad(() => homeApi.getRoleLevel(), []);
  // Follows the index, so the button opens the table of the page in view.
  const { title, details } = pages[index];

  return (
    <Page
      midView={<HeaderTabs tabs={pages} index={index} onChange={setIndex} />}
      rightTitle="详情"
      rightClick={() => NavigationService.goPage({ roleLevel: load.data ?? [], title }, details)}
    >
      <LoadedRecord load={{ ...load, data: listOf(load) }} skeleton="renderDataBoard">
        {(roleLevel) => (
          <SwipePager
            index={index}
            onChange={setIndex}
            pages={[
              { key: '业绩', content: <PerformanceSummaryPage roleLevel={roleLevel} /> },
              { key: '行程', content: <TripSummaryPage roleLevel={roleLevel} /> },
            ]}
          />
        )}
      </LoadedRecord>
    </Page>
  );
}
