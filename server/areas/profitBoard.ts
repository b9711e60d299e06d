/*
 * Answers the profit board for one user, region and period. It adds up what the visible deals have
 * brought in and what is still owed, lets feesOf split each sum into named shares, and returns
 * three figures for a share: total, received and open. Sums stay in hundredths until the reply
 * divides them by 100.
 */
import { DEFAULT_API } from '@/core/api';
import type { BoardScope } from '@/services/dataBoardService';
import type { ProfitFigures } from '@/services/profitBoardService';
import type { Area } from '../area';
import { need } from '../rights';
import { feesOf } from '../world/agencyFees';
import { feeOf, receivedOf } from '../world/contracts';
import { spanOf } from '../world/figurePeriods';
import { worksSeenBy } from '../world/figureRights';
import { dealsIn } from '../world/figures';

/** What fees sales and rentals bring. */
export const profitBoardArea: Area = ({ post }) => {
  post<BoardScope>(DEFAULT_API.PROFIT_BOARD, ({ world, user, region, body }): ProfitFigures => {
    need(user, 'homeModulesfunctionButtonListBIDashBoardProfitBoard');
    const isSeen = worksSeenBy(user, region);
    let [received, unpaid] = [0, 0];
    for (const deal of dealsIn(world, spanOf(body))) {
      if (deal.kind === 'newHome' || !isSeen({ ...deal, person: deal.agent })) continue;
      const paid = receivedOf(deal.contract);
      received += paid;
      // An overpaid contract adds 0, so it can't hide what others owe: a fee of 1000 with 1200
      // paid is not -200.
      unpaid += Math.max(feeOf(deal.contract) - paid, 0);
    }
    const outstanding = new Map(feesOf(unpaid));
    return Object.fromEntries(
      feesOf(received).flatMap(([name, cents]) => {
        const open = outstanding.get(name) ?? 0;
        return [
          [`total${name}`, (cents + open) / 100],
          [`receive${name}`, cents / 100],
          [`unrevised${name}`, open / 100],
        ];
      }),
    );
  });
};
