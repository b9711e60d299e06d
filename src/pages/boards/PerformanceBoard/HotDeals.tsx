/*
 * Puts two hot cards on one page, one for second-hand houses and one for new ones. Both follow a
 * single period, which ReportPeriod shows and changes, so one choice loads both again. The cards
 * differ only in what they ask and where a press leads. The tabs come from outside and sit in the
 * footer.
 */
import { type ReactNode, useState } from 'react';
import { Page } from '@/component/shared/page/Page';
import { thisMonth } from '@/component/shared/pickers/period';
import { NavigationService } from '@/core/NavigationService';
import { performanceBoardApi } from '@/services/performanceBoardService';
import { CardScroll } from '../parts/CardScroll';
import { ReportPeriod } from '../parts/ReportPeriod';
import { HotCard } from './HotCard';

/** The communities and projects with the most deals of a period. */
export function HotDeals({ tabs }: { tabs: ReactNode }) {
  // Held here, above both cards, so they cannot show different periods.
  const [period, setPeriod] = useState(thisMonth);

  // The two target pages name their parameter differently: a community's id goes as estateId, a
  // project's as id.
  return (
    <Page title="热门成交" footer={tabs}>
      <ReportPeriod period={period} setPeriod={setPeriod} keepsPreset>
        <CardScroll hasFooter isInset>
          <HotCard
            title="二手热门成交"
            period={period}
            ask={performanceBoardApi.getTradeHotHouseTop}
            onOpen={({ id }) => NavigationService.goPage({ estateId: id }, 'ExpertVillageDetail')}
          />
          <HotCard
            title="新房热门成交"
            period={period}
            ask={performanceBoardApi.getNewHotHouseTop}
            photoKind={2}
            onOpen={({ id }) => NavigationService.goPage({ id }, 'NewHouseDetail')}
          />
        </CardScroll>
      </ReportPeriod>
    </Page>
  );
}
