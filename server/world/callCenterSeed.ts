/*
 * Fills a call centre with records for every store: an account with money and quotas, then clues
 * of both types with their logs of calls and follow-ups. The account comes first, because the
 * people who get a quota there are the ones who make the calls. Talk time is charged last, once
 * all clues of the store have theirs. Each clue draws from a generator seeded with its own number,
 * so its draws do not depend on other clues.
 */
import type { ClueType } from '@/services/callCenterRecords';
import { type CallAccount, PAID_BY } from './callAccounts';
import { outcomeOf } from './callOutcome';
import { CallCenter, type ClueEvent, type ClueRecord, type HouseClueRecord } from './clues';
import type { Community } from './communities';
import { doorAt } from './doors';
import { groupsBy } from './groupsBy';
import { DAY, type House } from './houses';
import { isFemale, personNamed } from './names';
import type { Account } from './people';
import { type Random, seeded } from './random';
import { regionOf } from './regions';
import { type Store, stores } from './stores';
import type { World } from './world';

/** Of each kind in every store: more than two pages. */
const CLUES = 24;
const HOUR = 3_600_000;

/**
 * Picked by index modulo 8, for both types alike: clue 10 takes entry 2 and counts as turned into
 * a house.
 */
const became: ClueType[][] = [[], [], ['house'], ['customer'], [], [], [], ['house', 'customer']];
/**
 * The most calls that a clue gets, by index modulo 6; `workOn` cuts it to the clue's age in days
 * and to the number of callers.
 */
const calls = [0, 1, 2, 0, 1, 3];

const followUps = [
  '业主考虑置换，年后再联系',
  '业主出差，周末方便看房',
  '价格还可以谈，想先看看市场',
  '暂时不急，先登记',
];
const remarks = {
  house: ['', '业主本人接听', '有租客，需提前预约', '', '满五唯一'],
  customer: ['', '首套，预算三百万左右', '想住得离地铁近一些', '', '孩子明年上学'],
};

type Person = Pick<ClueRecord, 'ownerName' | 'ownerSex' | 'ownerPhone'>;
type Place = Pick<House, 'community' | 'building' | 'unitId' | 'floor' | 'door'>;

/**
 * The first run of digits, so "3-12" gives "3"; missing text or text without digits gives an empty
 * string.
 */
const numberIn = (text = '') => /\d+/.exec(text)?.[0] ?? '';

function placeIn(community: Community, random: Random): Place {
  const building = random.pick(community.buildings);
  const unit = random.pick(building.units);
  return { community, ...doorAt(building, unit.id, random.int(1, building.floors), random.int(1, building.doors)) };
}

/** Of a house that is on offer already, or of one that somebody has heard of. */
function factsOf(place: Place, random: Random, house?: House): HouseClueRecord['facts'] {
  const { community, building, unitId, floor, door } = place;
  const rooms = house?.rooms ?? random.int(2, 4);
  const area = house?.area ?? rooms * 28 + random.int(5, 25);
  // An average of 50,000 and an area of 94 give 470, a price in ten thousands. The rent below
  // rounds before it multiplies by 100, to end in whole hundreds: 470 * 0.145 is 68.15, which
  // makes 6800.
  const price = house?.price ?? Math.round((community.tradeAveragePrice * area) / 10_000);
  return {
    name: community.name,
    building: numberIn(building.index),
    cell: numberIn(building.units.find(({ id }) => id === unitId)?.unit),
    doorPlate: door,
    floor: String(floor),
    totalFloor: String(building.floors),
    usage: community.style === 'office' ? '4' : '1',
    decoration: String(house?.decoration ?? random.int(0, 2)),
    toward: (house?.orientation ?? [1]).join(),
    area: String(area),
    roomNumber: String(rooms),
    parlorNumber: String(house?.parlors ?? (rooms > 2 ? 2 : 1)),
    bathroomNumber: String(house?.bathrooms ?? (rooms > 3 ? 2 : 1)),
    kitchenNumber: '1',
    salePrice: String(price),
    rentPrice: random.chance(0.5) ? String(Math.round(price * 0.145) * 100) : '',
  };
}

const personOf = (name: string, phone: string, sex = isFemale(name) ? ('女' as const) : ('男' as const)): Person => ({
  ownerName: name,
  ownerSex: sex,
  ownerPhone: phone,
});

/** The store has paid in and handed out quotas, some of which have run out since. */
function openAccount(account: CallAccount, owner: Account, today: number) {
  const at = (days: number, hour = 10) => today - days * DAY + hour * HOUR;
  // Payments must come before the purchases they cover, since `buyQuotas` fails when the price
  // exceeds the balance. In cents, 110,000 less 39,980 leaves 70,020; 200,000 more, less 79,960
  // and 39,980, leaves 150,080 for calls.
  account.payIn(10_000, owner, { at: at(401), payType: PAID_BY.gift });
  account.payIn(100_000, owner, { at: at(400) });
  account.buyQuotas(2, owner, at(400, 11));
  account.payIn(200_000, owner, { at: at(61) });
  const quotas = account.buyQuotas(4, owner, at(60));
  const agents = account.agents.filter(
    ({ posts: [{ role, storeId }] }) => role === 'A' && storeId === account.store.id,
  );
  // At most three, so at least one of these four quotas stays free.
  const callers = agents.slice(0, quotas.count - 1);
  for (const caller of callers) account.openQuota(quotas, caller, owner, at(59));
  account.buyQuotas(2, owner, at(40));
  return callers;
}

/** What has been done about a clue since it came. */
function workOn(clue: ClueRecord, index: number, callers: Account[], today: number) {
  const { log, importedAt, ownerPhone } = clue;
  // The import lies 9 to 10 hours into its day, so rounding gives whole days: for index 5 about
  // 5.6 becomes 6.
  const days = Math.round((today - importedAt) / DAY);
  const add = (by: Account, daysLater: number, hours: number, event: Pick<ClueEvent, 'kind' | 'text' | 'call'>) =>
    log.push({ ...event, by, at: today - (days - daysLater) * DAY + hours * HOUR + index * 97_000 });
  // One call a day, beginning on the day of the import. Staying below `days` keeps the last one
  // before `today`; without callers the loop does not run, so the modulo by `callers.length` never
  // meets 0.
  for (let call = 0; call < Math.min(calls[index % calls.length], days, callers.length); call += 1) {
    const by = callers[(index + call) % callers.length];
    add(by, call, 10 + (index % 8), { kind: 'call', call: outcomeOf(ownerPhone, call) });
    if (call) add(by, call, 19, { kind: 'followUp', text: followUps[(index + call) % followUps.length] });
  }
}

/** Clues of all stores, and the weeks in which people have worked on them. */
export function seedCallCenter(world: World): CallCenter {
  const { today } = world;
  const centre = new CallCenter(world.people);
  const homes = [...world.communities.values()].filter(({ style }) => style === 'walkUp' || style === 'tower');
  const communities = groupsBy(homes, ({ storeId }) => storeId);
  const houses = groupsBy([...world.houses.values()].filter(isOffered), ({ storeId }) => storeId);
  const customers = groupsBy([...world.customers.values()], ({ storeId = '' }) => storeId);

  stores.forEach((store: Store, place) => {
    const account = centre.accountOf(store.id);
    const owner = account.agents.find(({ posts: [{ role }] }) => role === 'S') ?? account.agents[0];
    const callers = openAccount(account, owner, today);
    // Copies, since `shift` below takes entries out; that way no two clues of a store share a
    // house or a buyer.
    const known = [...(houses.get(store.id) ?? [])];
    const buyers = [...(customers.get(store.id) ?? [])];
    const around = communities.get(store.id) ?? homes;
    const tradeAreas = regionOf(store.region).areas.flatMap((area) => area.tradeAreas);

    const clueOf = (type: ClueType, index: number): ClueRecord => {
      // Unique across stores, types and indexes as long as the index stays below `CLUES`: place 1,
      // customer, index 5 gives (2 + 1) * 24 + 5 = 77. Seed, code, id and invented name all follow
      // from it.
      const number = (2 * place + Number(type === 'customer')) * CLUES + index;
      const random = seeded(70_000 + number);
      const importedAt = today - (index + 1) * DAY + 9 * HOUR + random.int(0, 59) * 60_000;
      const phone = `137${random.int(1_000_000, 9_999_999)}${index % 10}`;
      const code = `${type === 'house' ? 'QZ' : 'QK'}${2_000_000 + number}`;
      const turned = new Set(became[index % became.length]);
      const house = turned.has('house') ? known.shift() : undefined;
      // A clue that has led to both goes by the owner of the house; it takes a buyer only when no
      // house is left.
      const buyer = turned.has('customer') && !house ? buyers.shift() : undefined;
      const clue = {
        code,
        ...personOf(personNamed(number * 3 + 800).split(' ')[0], phone),
        // Whom a clue has led to, the store knows.
        ...(house && personOf(house.ownerName, house.ownerPhone)),
        ...(buyer && personOf(buyer.name, buyer.phones[0], buyer.sex)),
        id: String(510_000 + number),
        storeId: store.id,
        importedAt,
        remark: remarks[type][index % remarks[type].length],
        log: [{ kind: 'import' as const, at: importedAt, by: owner, text: code }],
        became: turned,
      };
      if (type === 'customer') {
        const tradeAreaIds = [...new Set([random.pick(tradeAreas).id, random.pick(tradeAreas).id])];
        return {
          ...clue,
          type,
          demandTypes: [[1], [2], [1, 3]][index % 3],
          tradeAreaIds,
        };
      }
      const spot = house ?? placeIn(random.pick(around), random);
      const facts = factsOf(spot, random, house);
      return { ...clue, type, community: spot.community, facts };
    };

    const clues = (['house', 'customer'] as const).flatMap((type) =>
      Array.from({ length: CLUES }, (_, index) => {
        const clue = clueOf(type, index);
        centre.clues.set(clue.id, clue);
        workOn(clue, index, callers, today);
        return clue;
      }),
    );
    const paid = clues.flatMap(({ log }) => log.filter(({ call }) => call?.seconds));
    // Oldest first, the order in which the account keeps its movements. The calls are at most 24
    // days old, so they also follow the purchase of 40 days ago. A call of 61 seconds costs two
    // minutes, 30 cents.
    for (const { at, by, call } of paid.sort((one, other) => one.at - other.at))
      account.chargeCall(call?.seconds ?? 0, by, at);
  });
  return centre;
}

/**
 * This constant can stand below its use because it is read when `seedCallCenter` runs, not when
 * that function is defined.
 */
const isOffered = ({ kind, bank, status }: House) => kind === 'trade' && !bank && status === 0;
