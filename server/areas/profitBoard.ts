import { DEFAULT_API } from '@/core/api';
import type { BoardScope } from '@/services/dataBoardService';
import type { ProfitFigures } from '@/services/profitBoardService';
import type { Area } from '../area';
import { need } from '../rights';
import { feeOf, receivedOf } from '../world/contracts';
import { spanOf } from '../world/figurePeriods';
import { peopleSeenBy } from '../world/figureRights';
import { dealsIn } from '../world/figures';

/** Which part of the agency fee goes to whom, in per cent; the commission is what is left. */
const parts = {
  PlatformUesFee: 6,
  CompanyManagementFee: 8,
  ServiceFee: 4,
  ExplorationServiceFee: 2,
  ChannelFee: 1,
} as const;

/** The whole amount, in cents, as the six fees that it consists of. */
function split(cents: number) {
  const fees = Object.entries(parts).map(([name, rate]) => [name, Math.round((cents * rate) / 100)] as const);
  const rest = fees.reduce((left, [, fee]) => left - fee, cents);
  return [...fees, ['Commission', rest] as const];
}

/** What fees sales and rentals bring. */
export const profitBoardArea: Area = ({ post }) => {
  post<BoardScope>(DEFAULT_API.PROFIT_BOARD, ({ world, user, region, body }): ProfitFigures => {
    need(user, 'homeModulesfunctionButtonListBIDashBoardProfitBoard');
    const seen = new Set(peopleSeenBy(world, user, region));
    let [received, unpaid] = [0, 0];
    for (const deal of dealsIn(world, spanOf(body))) {
      if (deal.kind === 'newHome' || !seen.has(deal.agent)) continue;
      const paid = receivedOf(deal.contract);
      received += paid;
      unpaid += Math.max(feeOf(deal.contract) - paid, 0);
    }
    const outstanding = new Map(split(unpaid));
    return Object.fromEntries(
      split(received).flatMap(([name, cents]) => {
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
