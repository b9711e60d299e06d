// People outside the network, each bound to one agent, to whom he brings houses and customers: those name him as their
// `linkagePartner`. What the agent earns on them stands in `partnerSplits.ts`.

import { ORIGIN } from '@/core/customerOrigins';
import { dealsIn } from './figures';
import { DAY, HOUSE_TAG } from './houses';
import { personNamed, portraitOf } from './names';
import type { Account } from './people';
import { seeded } from './random';
import { recordsOf } from './recordsOf';
import type { World } from './world';

export interface LinkagePartner {
  id: string;
  name: string;
  /** For nobody but his agent. */
  phone: string;
  photoId?: string;
  agentId: string;
  boundAt: number;
  /** 1 by the agent's own invitation, 2 by a recommendation of the system. */
  boundBy: 1 | 2;
}

/** No house and no customer on record is older. */
const FIRST_BROUGHT = 305 * DAY;

/** The agent whose day the app is tried with has more of them; the last ones have only just been bound. */
const countsAt = (place: number) => (place ? { busy: 1, idle: place % 2 } : { busy: 4, idle: 3 });

function createPartners(agent: Account, place: number, today: number): LinkagePartner[] {
  const { busy, idle } = countsAt(place);
  return Array.from({ length: busy + idle }, (_, index) => {
    const number = place * 10 + index;
    const random = seeded(60_000 + number);
    const name = personNamed(number * 7 + 400).split(' ')[0];
    const daysAgo = index < busy ? random.int(310, 600) : random.int(1, 40);
    return {
      id: String(60_000 + number),
      name,
      phone: `137${random.int(10_000_000, 99_999_999)}`,
      photoId: number % 5 === 2 ? undefined : portraitOf(name, 900 + number),
      agentId: agent.id,
      boundAt: today - daysAgo * DAY + random.int(9 * 60, 20 * 60) * 60_000,
      boundBy: index % 3 === 1 ? 2 : 1,
    };
  });
}

/** Whoever sells for a store has partners, and so has everybody who looks after a house of the programme. */
function seedPartners({ staff, houses, today }: World) {
  const brought = [...houses.values()].filter(({ tags }) => tags.includes(HOUSE_TAG.linkage));
  const maintainers = new Set(brought.map(({ roles }) => roles.maintainer));
  const agents = staff.filter(({ id, posts: [{ role, storeId }] }) => (role === 'A' && storeId) || maintainers.has(id));
  const ofAgent = new Map(agents.map((agent, place) => [agent.id, createPartners(agent, place, today)]));
  for (const [turn, house] of brought.entries()) {
    const partners = busyAmong(ofAgent.get(house.roles.maintainer ?? '') ?? [], today);
    house.linkagePartner = partners[turn % partners.length];
  }
  return ofAgent;
}

const busyAmong = (partners: LinkagePartner[], today: number) =>
  partners.filter(({ boundAt }) => boundAt < today - FIRST_BROUGHT);

const partnersByAgent = recordsOf(seedPartners);

export const partnersOf = (world: World, agent: Account) => partnersByAgent(world).get(agent.id) ?? [];

/** Those who have been bound for long enough to have brought what is on record. */
export const busyPartnersOf = (world: World, agent: Account) => busyAmong(partnersOf(world, agent), world.today);

/** Some deals of the agent whose day the app is tried with have come through his partners, of each kind and state. */
export function joinProgramme(world: World) {
  const [everyday] = world.people;
  const partners = busyPartnersOf(world, everyday);
  const turns = new Map<string, number>();
  for (const deal of dealsIn(world, { from: 0, to: Number.POSITIVE_INFINITY })) {
    if (deal.kind === 'newHome' || deal.agent !== everyday) continue;
    const { house, customer, steps } = deal.contract;
    if (house.linkagePartner) continue;
    const group = `${deal.kind} ${steps.at(-1)?.step === 'completed'}`;
    const turn = turns.get(group) ?? 0;
    turns.set(group, turn + 1);
    const linkagePartner = partners[turn % partners.length];
    if (turn % 3 === 0) Object.assign(house, { linkagePartner, tags: [...house.tags, HOUSE_TAG.linkage] });
    if (turn % 3 === 1) Object.assign(customer, { linkagePartner, refId: ORIGIN.linkage });
  }
}
