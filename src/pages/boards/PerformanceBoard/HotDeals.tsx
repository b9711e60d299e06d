import { type ReactNode, useState } from 'react';
import { LoadFailed } from '@/component/shared/page/LoadFailed';
import { Page } from '@/component/shared/page/Page';
import { thisMonth } from '@/component/shared/pickers/period';
import { useLoad } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import { whileLoading } from '@/core/whileLoading';
import { type HotPlace, performanceBoardApi } from '@/services/performanceBoardService';
import { CardScroll } from '../parts/CardScroll';
import { ReportPeriod } from '../parts/ReportPeriod';
import { queryOf } from '../parts/scope';
import { HotCard } from './HotCard';

/** The communities and projects with the most deals of a period. */
export function HotDeals({ tabs }: { tabs: ReactNode }) {
  const [period, setPeriod] = useState(thisMonth);
  const { data, status, reload } = useLoad(() => {
    const query = queryOf(period, 10);
    return whileLoading(
      Promise.all([performanceBoardApi.getTradeHotHouseTop(query), performanceBoardApi.getNewHotHouseTop(query)]),
    );
  }, [period]);

  return (
    <Page title="热门成交" footer={tabs}>
      <ReportPeriod period={period} setPeriod={setPeriod} keepsPreset>
        {status === 'failed' && <LoadFailed onRetry={reload} />}
        {data && (
          <CardScroll hasFooter isInset>
            <HotCard
              title="二手热门成交"
              places={listed(data[0])}
              onOpen={({ id }) => NavigationService.goPage({ estateId: id }, 'ExpertVillageDetail')}
            />
            <HotCard
              title="新房热门成交"
              places={listed(data[1])}
              photoKind={2}
              onOpen={({ id }) => NavigationService.goPage({ id }, 'NewHouseDetail')}
            />
          </CardScroll>
        )}
      </ReportPeriod>
    </Page>
  );
}

const listed = (reply: HotPlace[] | null) => (Array.isArray(reply) ? reply : []);
