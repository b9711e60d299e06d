/*
 * Puts the trip summary on a page of its own, with a link to the detailed table in HouseYeji. Both
 * get the same roleLevel, which is an empty list when the route brings none.
 */
import { Page } from '@/component/shared/page/Page';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import type { RoleLevelEntry } from '@/services/performanceRecords';
import { TripSummaryPage } from '../parts/TripSummaryPage';

/** The trips of whoever has no board. */
export default function MyTripData({ params: { roleLevel = [] } }: ScreenProps<{ roleLevel?: RoleLevelEntry[] }>) {
  return (
    <Page
      title="行程"
      rightTitle="行程详情"
      rightClick={() => NavigationService.goPage({ title: '行程', roleLevel }, 'HouseYeji')}
    >
      <TripSummaryPage roleLevel={roleLevel} standsAlone />
    </Page>
  );
}
