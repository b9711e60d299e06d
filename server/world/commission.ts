import type { Contract } from './contracts';
import type { HouseRole } from './houses';
import type { LinkagePartner } from './linkagePartners';
import type { Account } from './people';
import type { World } from './world';

/** Somebody's part of the commission, in per cent. */
export interface CommissionPart {
  role: HouseRole | 'agent' | 'partner' | 'sharer';
  person: Account | LinkagePartner;
  rate: number;
}

/** What the parts people play for a house earn of its deal; the rest is for its agent and who shares with him. */
const houseRates: [HouseRole, number][] = [
  ['discoverer', 10],
  ['maintainer', 15],
  ['entrust', 5],
  ['vip', 5],
  ['key', 5],
  ['survey', 5],
  ['certificate', 5],
  ['video', 5],
];
const PARTNER_RATE = 20;

/** Who gets which share of a deal, as it was handed in or, before that, as it stands. */
export function commissionPartsOf(contract: Contract, world: Pick<World, 'accountById'>): CommissionPart[] {
  const { split, agent, customer, house, houseRoles = house.roles, sharer } = contract;
  if (split) return split.about.parts;
  const others = houseRates.flatMap(([role, rate]): CommissionPart[] => {
    const person = world.accountById(houseRoles[role] ?? '');
    // The house passes on when its maintainer leaves; any other part ends when what it was earned with is refused.
    const isEarned = role === 'maintainer' || house.roles[role] === houseRoles[role];
    return person && isEarned ? [{ role, person, rate }] : [];
  });
  const { linkagePartner } = customer;
  if (linkagePartner) others.unshift({ role: 'partner', person: linkagePartner, rate: PARTNER_RATE });
  const rest = others.reduce((left, { rate }) => left - rate, 100);
  const colleague = sharer && world.accountById(sharer.id);
  if (!colleague) return [{ role: 'agent', person: agent, rate: rest }, ...others];
  const rate = Math.min(Math.max(1, Math.round((rest * sharer.rate) / 100)), rest - 1);
  return [{ role: 'agent', person: agent, rate: rest - rate }, { role: 'sharer', person: colleague, rate }, ...others];
}
