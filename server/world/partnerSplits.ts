import { commissionPartsOf } from './commission';
import { type Contract, timeOfStep } from './contracts';
import { dealsIn } from './figures';
import type { LinkagePartner } from './linkagePartners';
import type { Account } from './people';
import type { World } from './world';

/** What an agent earns on a deal that one of his partners has made possible. */
export interface PartnerSplit {
  contract: Contract;
  partner: LinkagePartner;
  /** A sale or rental of a house that he has brought, or a deal with his customer, whatever house it was. */
  kind: 'trade' | 'rent' | 'guest';
  /** All shares of the agent, in cents. */
  profit: number;
  signedAt: number;
  /** When the deal was completed; until then the amount is being settled. */
  creditedAt?: number;
}

const ALL_TIME = { from: 0, to: Number.POSITIVE_INFINITY };

/** The newest first. */
export function splitsOf(world: World, agent: Account): PartnerSplit[] {
  const own = (partner?: LinkagePartner) => (partner?.agentId === agent.id ? partner : undefined);
  return dealsIn(world, ALL_TIME)
    .flatMap((deal): PartnerSplit[] => {
      if (deal.kind === 'newHome') return [];
      const { contract, commission, at: signedAt } = deal;
      const guest = own(contract.customer.linkagePartner);
      const partner = guest ?? own(contract.house.linkagePartner);
      if (!partner) return [];
      const rate = commissionPartsOf(contract, world)
        .filter(({ role, person }) => role !== 'partner' && person.id === agent.id)
        .reduce((sum, part) => sum + part.rate, 0);
      const profit = Math.round((commission * rate) / 100);
      const kind = guest ? 'guest' : deal.kind;
      return profit
        ? [{ contract, partner, kind, profit, signedAt, creditedAt: timeOfStep(contract, 'completed') }]
        : [];
    })
    .sort((one, other) => other.signedAt - one.signedAt);
}
