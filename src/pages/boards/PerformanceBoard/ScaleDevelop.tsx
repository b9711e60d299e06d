/*
 * Loads one report for the chosen period and shows it as a store card, a staff card and a table of
 * areas. The query travels through the load together with its report, so the labels and the table
 * fit the figures on screen, not a period whose answer is still to come. A failed load puts a
 * retry in place of all three.
 */
import { type ReactNode, useState } from 'react';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import { Page } from '@/component/shared/page/Page';
import { thisMonth } from '@/component/shared/pickers/period';
import { useLoad } from '@/core/hooks/useLoad';
import { whileLoading } from '@/core/whileLoading';
import { performanceBoardApi, type ScaleReport } from '@/services/performanceBoardService';
import { CardScroll } from '../parts/CardScroll';
import { ReportPeriod } from '../parts/ReportPeriod';
import { queryOf } from '../parts/scope';
import { AreaTable } from './AreaTable';
import { StaffCard } from './StaffCard';
import { StoresCard } from './StoresCard';

/**
 * Stands in for a missing report. The '-' rates and flags are the marks that StoresCard draws as
 * '--', in grey and without an arrow.
 */
const nothing: ScaleReport = {
  allCountStore: 0,
  allCountAddStore: 0,
  offCountStore: 0,
  ratePeriodT: '-',
  ratePeriodTUp: '-',
  ratePeriodH: '-',
  ratePeriodHUp: '-',
  allCountUser: 0,
  allCountAddUser: 0,
  allCountLeaveUser: 0,
  allCountGrownUser: 0,
};

/** How the network's stores and staff have grown. */
export function ScaleDevelop({ tabs }: { tabs: ReactNode }) {
  const [period, setPeriod] = useState(thisMonth);
  const { data, status, reload } = useLoad(async () => {
    const query = queryOf(period, 15);
    return { query, report: (await whileLoading(performanceBoardApi.getStoreAndUserReport(query))) ?? nothing };
  }, [period]);
  // Before the first answer the pair is made here from the current period, so the cards get a
  // query and a report at every render.
  const { query, report } = data ?? { query: queryOf(period, 15), report: nothing };

  return (
    <Page title="规模发展" footer={tabs}>
      <ReportPeriod period={period} setPeriod={setPeriod} keepsPreset>
        {status === 'failed' ? (
          <LoadFailed onRetry={reload} />
        ) : (
          <CardScroll hasFooter>
            <StoresCard report={report} timeType={query.timeType} />
            <StaffCard report={report} />
            <AreaTable query={query} areas={report.storeAndUserDetailedResponseVOS?.records ?? []} />
          </CardScroll>
        )}
      </ReportPeriod>
    </Page>
  );
}
