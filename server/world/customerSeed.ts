/*
 * Makes the sample customers and what belongs to them: leads, pool entries, invitations and
 * take-looks. Nearly all choices are drawn from generators seeded with a number, so they repeat
 * from run to run, while the times move with today or the clock. createCustomers has to come
 * first, as the other exported functions work on its list. createPool also adds its own customers
 * to that list, so whatever runs later sees them too.
 */
import dayjs from 'dayjs';
import { ORIGIN } from '@/core/customerOrigins';
import { maintenance } from '@/core/utils/houseTables';
import type { CityArea, TradeArea } from './city';
import {
  type Customer,
  type DemandKind,
  type Demands,
  type Invitation,
  type Lead,
  type Note,
  POOL_STATUS,
  type PoolEntry,
  type Range,
  type TakeLook,
} from './customers';
import { customerTexts, leadTexts, noteTexts, poolRemarks } from './customerTexts';
import { DAY, type House } from './houses';
import { busyPartnersOf } from './linkagePartners';
import type { Account } from './people';
import { type Random, seeded } from './random';
import { placeOf, regionOf } from './regions';
import { storeOf } from './stores';
import type { World } from './world';

type Surroundings = Pick<World, 'staff' | 'today' | 'houses'>;

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;

/**
 * With the linked ones below, the first agent gets 150 customers, which has to stay within the 200
 * numbers set aside for each agent.
 */
const OWN_OF_EVERYDAY = 126;
const LINKED_OF_EVERYDAY = 24;

/** Second-hand, rental and new home, alone or together, as often as they are wanted. */
const wanted: DemandKind[][] = [[1], [1], [1], [1], [2], [2], [2], [3], [1, 3], [1, 2]];

/**
 * The share is the chance of each code by itself, so the result may be empty; the list filters
 * read that as having no preference.
 */
const someOf = (random: Random, codes: number[], share: number) => codes.filter(() => random.chance(share));

/**
 * Widens a middle value to a range and rounds both ends to the step: 300 with 0.12 and 10 gives
 * 264 and 336, hence [260, 340]. The lower end is at least one step, so a small middle does not
 * start at 0.
 */
const around = (middle: number, spread: number, step: number): Range => [
  Math.max(step, Math.round((middle * (1 - spread)) / step) * step),
  Math.round((middle * (1 + spread)) / step) * step,
];

function tradeAreasNear(random: Random, { tradeAreas }: CityArea, home: TradeArea) {
  // The length is tested before the draw so that nothing is picked from an empty list when the
  // area has only the one trade area.
  const others = tradeAreas.filter(({ id }) => id !== home.id);
  return [home, ...(others.length && random.chance(0.5) ? [random.pick(others)] : [])];
}

function createDemands(random: Random, kinds: DemandKind[], area: CityArea, home: TradeArea): Demands {
  const places = tradeAreasNear(random, area, home);
  const rooms = random.pick([1, 2, 2, 3, 3, 3, 4]);
  // Three rooms give an area of 90 to 115.
  const size = rooms * 30 + random.int(0, 25);
  // A function and not a value, so that a customer who wants two kinds gets separate decorations,
  // floors and faces for each, though both start from the same size, rooms and places.
  const wishes = () => ({
    area: around(size, 0.15, 5),
    rooms: [rooms, Math.min(6, rooms + random.int(0, 1))] as Range,
    tradeAreaIds: places.map(({ id }) => id),
    decorations: someOf(random, [0, 1, 2], 0.4),
    floors: someOf(random, [1, 2, 3], 0.4),
    faces: someOf(random, [1, 4, 5], 0.4),
  });
  // In units of 10,000: a cell price of 40,000 and a size of 100 give 400. The rent is derived
  // from it as 14 times that number, 5,600, which becomes the range [4800, 6400].
  const worth = (home.cellPrice * size) / 10_000;
  const payment = random.int(1, 5);
  // Spreading false adds no key, so demands holds just the wanted kinds; fitsKind depends on that
  // when it tests for a key.
  return {
    ...(kinds.includes(1) && {
      1: {
        ...wishes(),
        price: around(worth, 0.12, 10),
        purpose: random.pick([1, 1, 2, 2, 3, 4, 5]),
        purchaseCycle: random.int(1, 5),
        usage: '普通住宅',
        paymentMode: ['全款', '公积金贷款', '商业贷款', '组合贷款', '不限'][payment - 1],
      },
    }),
    ...(kinds.includes(2) && {
      2: {
        ...wishes(),
        price: around(worth * 14, 0.15, 100),
        rentMode: random.int(1, 3),
        paymentMode: random.int(0, maintenance.payment.length - 1),
        rentTime: random.pick(['半年', '1年', '2年']),
        checkInDate: dayjs().add(random.int(3, 40), 'day').format('YYYY-MM-DD'),
      },
    }),
    ...(kinds.includes(3) && {
      3: {
        ...wishes(),
        price: around(worth * 1.15, 0.12, 10),
        purpose: random.pick([1, 2, 2, 5]),
        checkoutType: random.int(2, 3),
        paymentMode: payment,
      },
    }),
  };
}

/** What the agent wrote down in working hours, the newest first; some customers have long been forgotten. */
function createNotes(random: Random, { createdAt, authorId }: { createdAt: number; authorId: string }, today: number) {
  const notes: Note[] = [];
  // Works backwards from a last contact of up to 60 days ago, in gaps of 2 to 15 days, which keeps
  // the notes newest first.
  let day = today - random.pick([0, 0, 1, 1, 2, 3, 5, 8, 12, 20, 34, 60]) * DAY;
  while (notes.length < 6) {
    // Held to some minutes before the present, or a note for today could lie in the future.
    const at = Math.min(day + random.int(9 * 60, 20 * 60) * MINUTE, Date.now() - random.int(5, 50) * MINUTE);
    // Nothing is noted before the customer existed, so a new one may have fewer than six notes or
    // none.
    if (at <= createdAt) break;
    notes.push({ at, authorId, text: random.pick(noteTexts) });
    day -= random.int(2, 15) * DAY;
  }
  return notes;
}

/** Customers with the numbers from `first` on; each number always gives the same person. */
function createCustomer(number: number, maintainer: Account, today: number, more: Partial<Customer> = {}): Customer {
  // All draws below come from this one generator in a fixed order. Adding, removing or moving one
  // changes everything drawn after it, for every customer.
  const random = seeded(number);
  const store = storeOf(maintainer.posts[0].storeId);
  const near = placeOf(store?.tradeAreaId ?? '');
  const far = regionOf(store?.region).areas;
  const area = near && random.chance(0.6) ? near.area : random.pick(far);
  const home = near && random.chance(0.35) ? near.tradeArea : random.pick(area.tradeAreas);
  // Area and home are drawn separately, so the home can be the store's trade area while the area
  // is another one. The area is set right here, since the second trade area is chosen from it.
  const homeArea = home === near?.tradeArea ? near.area : area;
  const sex = random.chance(0.5) ? '男' : '女';
  const phone = `13${random.int(5, 9)}${random.int(10_000_000, 99_999_999)}`;
  // The power pulls draws towards 0, so recent customers are more frequent: a draw of 0.5 becomes
  // 0.379 and gives 113 days instead of 150.
  const createdAt = today - Math.floor(random.next() ** 1.4 * 300) * DAY - random.int(4, 14) * HOUR;
  const kinds = random.pick(wanted);
  const notes = { createdAt, authorId: maintainer.id };
  // What is in more comes last and replaces the drawn values, even with undefined, but those draws
  // are made all the same, so the rest of the person stays as it was. In no, 7919 has no factor in
  // common with 9,000,000, so different numbers below that give different results: 800,000 gives
  // KY9200000.
  return {
    id: String(number),
    no: `KY${1_000_000 + ((number * 7919) % 9_000_000)}`,
    region: store?.region ?? 'sz',
    refId: ORIGIN.own,
    name: random.pick(customerTexts.surnames) + random.pick(customerTexts.givenNames[sex]),
    sex,
    phones: random.chance(0.15) ? [phone, `139${random.int(10_000_000, 99_999_999)}`] : [phone],
    weChatNo: random.chance(0.5) ? `wx_${phone.slice(3)}` : '',
    wishes: random.pick([1, 2, 2, 3, 3]),
    grade: random.pick([1, 1, 2, 2, 2, 3, 3, 4]),
    source: random.int(1, 7),
    property: random.pick([1, 1, 1, 1, 2, 3, 4, 5]),
    decides: random.chance(0.75),
    remark: random.pick(customerTexts.remarks),
    demands: createDemands(random, kinds, homeArea, home),
    createdAt,
    maintainerId: maintainer.id,
    storeId: maintainer.posts[0].storeId,
    followUps: createNotes(random, notes, today),
    isInvalid: false,
    ...more,
  };
}

/** The customers of every agent; the first of them is the one whose day the app is tried with. */
export function createCustomers(world: World): Customer[] {
  const { staff, today } = world;
  const agents = staff.filter(({ posts: [{ role, storeId }] }) => role === 'A' && storeId);
  return agents.flatMap((agent, place) => {
    const isEveryday = place === 0;
    // Each agent has a block of 200 numbers: the first starts at 800,000, the second at 800,200.
    // The numbers become the ids, so blocks must not overlap.
    const first = 800_000 + place * 200;
    const colleagues = staff.filter(
      ({ id, posts: [{ storeId }] }) => id !== agent.id && storeId === agent.posts[0].storeId,
    );
    const partners = busyPartnersOf(world, agent);

    const own = Array.from({ length: isEveryday ? OWN_OF_EVERYDAY : 4 }, (_, index) => {
      // Every ninth customer from the third on is shared: 14 of the first agent's 126, and one of
      // the four that others have. Without colleagues nobody is shared, and the partner below,
      // whose id is then undefined, goes unused.
      const isShared = index % 9 === 2 && colleagues.length > 0;
      const partner = { id: colleagues[index % colleagues.length]?.id, rate: 30 };
      return createCustomer(first + index, agent, today, isShared ? { partner } : {});
    });
    // The numbers carry on where the agent's own customers end.
    const linked = Array.from({ length: isEveryday ? LINKED_OF_EVERYDAY : 1 }, (_, index) =>
      createCustomer(first + own.length + index, agent, today, {
        refId: ORIGIN.linkage,
        linkagePartner: partners[index % partners.length],
      }),
    );
    return [...own, ...linked];
  });
}

/** What the linkage partners have sent their agents, in every state. */
export function createLeads(world: World, customers: Customer[]): Lead[] {
  const { staff, today } = world;
  // Leads in state 2 are tied to one of these, so that the lead and the customer name the same
  // source and partner.
  const proven = customers.filter(({ refId }) => refId === ORIGIN.linkage);
  return staff
    .filter(({ posts: [{ role, storeId }] }) => role === 'A' && storeId)
    .flatMap((agent, place) => {
      const ofAgent = proven.filter(({ maintainerId }) => maintainerId === agent.id);
      const partners = busyPartnersOf(world, agent);
      return Array.from({ length: place ? 2 : 16 }, (_, index): Lead => {
        const random = seeded(40_000 + place * 20 + index);
        // The states repeat after eight leads. Agents other than the first have two leads, which
        // both get state 0.
        const state = ([0, 0, 1, 2, 0, 3, 2, 1] as const)[index % 8];
        const customer = state === 2 ? ofAgent[index % ofAgent.length] : undefined;
        // Leads in state 0 are counted back from nine hours ago, or from today if that is later,
        // 20 minutes apart; the others lie on earlier days, one day further back with each index.
        const pushedAt =
          state === 0
            ? Math.max(today, Date.now() - 9 * HOUR) - index * 20 * MINUTE
            : today - index * DAY - random.int(3, 14) * HOUR;
        // In state 0 the time allowed grows with the index: 24 hours for the first lead, 72 for
        // index 8. Index 4 has no deadline at all.
        return {
          id: `lead-${place}-${index}`,
          agentId: agent.id,
          sourceId: customer?.id ?? `${40_000 + place * 20 + index}`,
          partner: customer?.linkagePartner ?? partners[index % partners.length],
          text: random.pick(leadTexts),
          pushedAt,
          deadline: index === 4 ? undefined : pushedAt + (state === 0 ? 24 + index * 6 : 24) * HOUR,
          state,
          memos:
            state === 1 || state === 2
              ? [{ at: pushedAt + 2 * HOUR, authorId: agent.id, text: random.pick(noteTexts) }]
              : [],
        };
      }).sort((one, other) => other.pushedAt - one.pushedAt);
    });
}

/** The pool of every store; its waiting customers are new records that nobody works for yet. */
export function createPool({ staff, today }: Surroundings, customers: Customer[]): PoolEntry[] {
  const managers = staff.filter(({ posts: [{ role, storeId }] }) => role === 'M' && storeId);
  return managers.flatMap((manager, place) => {
    const agents = staff.filter(
      ({ posts: [{ role, storeId }] }) => role === 'A' && storeId === manager.posts[0].storeId,
    );
    // Without agents there is nobody to allocate to, and the turn below would be a remainder by
    // zero.
    if (!agents.length) return [];
    return Array.from({ length: place ? 4 : 30 }, (_, index): PoolEntry => {
      // Blocks of 40 numbers for each manager, of which at most 30 are used, all below those of
      // createCustomers.
      const number = 700_000 + place * 40 + index;
      const random = seeded(number);
      // Odd entries are allocated; of the even ones 6, 16 and 26 are too late and the rest wait.
      const status = index % 2 ? POOL_STATUS.allocated : index % 10 === 6 ? POOL_STATUS.tooLate : POOL_STATUS.waiting;
      const channel = [1, 2, 3, undefined, 1061][index % 5];
      // The turn moves on with every ten, or the same agents would always get the same channels.
      const turn = (index + Math.floor(index / 10)) % agents.length;
      const agent = status === POOL_STATUS.allocated ? agents[turn] : undefined;
      // Indexes 5, 17 and 29 are odd and so have an agent; the entry is bound to the first
      // customer in the list whom he maintains.
      const bound =
        agent && index % 12 === 5 ? customers.find(({ maintainerId }) => maintainerId === agent.id) : undefined;
      const remark = random.pick(poolRemarks);
      const createdAt = today - Math.floor(index / 2) * DAY - random.int(2, 12) * HOUR;
      // The manager only supplies the store and its surroundings. For an entry without an agent,
      // maintainerId is overwritten with undefined, which leaves the customer to nobody.
      const customer = createCustomer(number, manager, today, {
        refId: channel === undefined || channel === 1061 ? ORIGIN.newMedia : ORIGIN.recommended,
        createdAt,
        remark,
        maintainerId: agent?.id,
        followUps: [],
      });
      // Changes the caller's list, so that customerId in the entry can be found there.
      customers.push(customer);
      return {
        id: `pool-${number}`,
        customerId: customer.id,
        storeId: manager.posts[0].storeId,
        status,
        channel,
        remark,
        pushedBy: index % 3 ? random.pick(['苏小满', '季安然']) : undefined,
        allocation: agent && { agentId: agent.id, assignerId: manager.id, at: createdAt + 2 * HOUR },
        boundCustomerId: bound?.id,
      };
    });
  });
}

/** Every partner was invited once, and each agent has asked the next one of his store for another customer. */
export function createInvitations({ staff, today }: Surroundings, customers: Customer[]): Invitation[] {
  // The id comes from the customer, so he can have one invitation only. That holds because
  // accepted ones need a partner and waiting ones need a customer without one.
  const invitation = ({ id, maintainerId = '' }: Customer, inviteeId: string, rate: number): Invitation => ({
    id: `invitation-${id}`,
    customerId: id,
    inviterId: maintainerId,
    inviteeId,
    rate,
    sentAt: today - seeded(Number(id)).int(1, 60) * HOUR,
    status: 0,
    isSeen: false,
  });
  const accepted = customers.flatMap((customer) =>
    customer.partner
      ? [{ ...invitation(customer, customer.partner.id, customer.partner.rate), status: 1 as const, isSeen: true }]
      : [],
  );
  const waiting = staff
    .filter(({ posts: [{ role, storeId }] }) => role === 'A' && storeId)
    .flatMap((agent, place, agents) => {
      const next = agents.filter(({ posts: [{ storeId }] }) => storeId === agent.posts[0].storeId);
      // The next agent of the same store, with the last followed by the first. An agent alone in
      // his store would get himself and therefore sends nothing.
      const invitee = next[(next.indexOf(agent) + 1) % next.length];
      const customer = customers.find(({ maintainerId, partner }) => maintainerId === agent.id && !partner);
      // The rate goes round through 20, 30, 40 and 50.
      return customer && invitee !== agent ? [invitation(customer, invitee.id, 20 + (place % 4) * 10)] : [];
    });
  return [...waiting, ...accepted];
}

const conclusions = [
  '客户对户型比较满意，回去和家人商量',
  '价格偏高，想再比较两套',
  '采光和楼层都喜欢，约周末复看',
  '嫌小区偏老',
];

/** Houses that fit, shown in the weeks after the customer came. */
export function createTakeLooks({ houses, today }: Surroundings, customers: Customer[]): TakeLook[] {
  // Houses by kind and trade area together, filled once for all customers. The key must be built
  // just as in the lookup below, "trade" or "rent" followed by the id.
  const inTradeArea = new Map<string, House[]>();
  for (const house of houses.values()) {
    const key = `${house.kind}${house.community.tradeArea.id}`;
    const known = inTradeArea.get(key);
    if (known) known.push(house);
    else inTradeArea.set(key, [house]);
  }
  return customers.flatMap((customer) => {
    // Moved by 7 so that the draws do not repeat the ones that made this customer.
    const random = seeded(Number(customer.id) + 7);
    const { demands, maintainerId: agentId } = customer;
    // Buying goes before renting when he wants both; who wants only a new home has no candidates
    // and is shown nothing.
    const demand = demands[1] ?? demands[2];
    const candidates = demand?.tradeAreaIds.flatMap(
      (id) => inTradeArea.get(`${demands[1] ? 'trade' : 'rent'}${id}`) ?? [],
    );
    // Customers whom nobody maintains have no agent to show them round, and four in ten of the
    // others are left without a viewing.
    if (!candidates?.length || !agentId || random.chance(0.4)) return [];
    const days = Math.floor((today - customer.createdAt) / DAY);
    return Array.from({ length: random.pick([1, 1, 2, 3]) }, (_, index): TakeLook => {
      const from = today - random.int(0, Math.max(0, days)) * DAY - random.int(5, 14) * HOUR;
      // The same house may be drawn twice and is kept once, so three draws can end in a single
      // house.
      const shown = new Set(Array.from({ length: random.int(1, 3) }, () => random.pick(candidates).id));
      return {
        id: `look-${customer.id}-${index}`,
        customerId: customer.id,
        agentId,
        from,
        to: from + HOUR,
        conclusion: random.pick(conclusions),
        houses: [...shown].map((id) => ({ id, feedback: random.int(0, 2) })),
      };
    }).sort((one, other) => other.from - one.from);
  });
}
