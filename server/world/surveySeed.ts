import { GIVE_UP, type GiveUpType, SURVEY_STATUS, type SurveyStatus } from '@/core/surveyStatus';
import { DAY, HOUSE_TAG, type House } from './houses';
import type { Account } from './people';
import { type Random, seeded } from './random';
import { type Slot, type SurveyOrder, slotsOf } from './surveys';
import type { World } from './world';

const DAYS_BACK = 90;
const ORDERS_A_DAY = 5;
const HOUR = 3_600_000;

const { booked, shooting, shot, awaitingVr, vrInReview, vrRejected, done, cancelled, withdrawn } = SURVEY_STATUS;
const { byAdministrator, notUploaded, reported, invalid, inDataBank, notShotAfterChange } = GIVE_UP;

const notes = ['', '', '', '钥匙在门店，请先领用', '业主下午在家', '客厅飘窗请多拍一张', '小区北门可停车'];
const feedback = ['照片清晰，构图到位', '客厅光线偏暗，建议上午补拍', '户型图已核对无误', '次卧漏拍，已联系摄影师补传'];

/** Some of a day's slots, in their order. */
function someSlots(random: Random, day: number, count: number) {
  const slots = slotsOf(day);
  while (slots.length > count) slots.splice(random.int(0, slots.length - 1), 1);
  return slots;
}

/** Its midnight: people book in working hours. */
const dayBefore = ({ startsAt }: Slot) => new Date(startsAt).setHours(0, 0, 0, 0) - DAY;

/** Why a past order came to nothing. */
function dropOf(random: Random): Partial<SurveyOrder> {
  const byPlatform = random.chance(0.35);
  const giveUpType: GiveUpType = byPlatform
    ? random.pick([notUploaded, notUploaded, notShotAfterChange, reported, invalid, inDataBank])
    : random.pick([0, 0, 1, 2, 3, byAdministrator]);
  const isMoved = giveUpType === notShotAfterChange || random.chance(0.15);
  return { status: byPlatform ? withdrawn : cancelled, giveUpType, isMoved };
}

/**
 * Three months of work, today and half of tomorrow. Whoever is named as the photographer of a house has an order for
 * it, from the day after it was listed on.
 */
export function seedSurveys({ surveys, houses, people, staff, today }: World) {
  const random = seeded(25);
  const now = Date.now();
  const byId = new Map(people.map((person) => [person.id, person]));
  const photographers = staff.filter(({ posts: [{ role }] }) => role === 'SK');
  const administrator = staff.find(({ posts: [{ role }] }) => role === 'SKM');
  const isHere = ({ community }: House) => community.area.region === photographers[0].posts[0].region;
  const listed = [...houses.values()].filter(isHere).sort((one, other) => one.createdAt - other.createdAt);
  const isOld = (house: House) => house.createdAt < today - DAYS_BACK * DAY;

  const houseOf = new Map(
    photographers.map((person) => [person, listed.filter(({ roles }) => roles.survey === person.id)]),
  );
  /** Not surveyed yet on the day that is being made, and those that were. */
  const fresh = new Map(photographers.map((person) => [person, houseOf.get(person)!.filter((house) => !isOld(house))]));
  const known = new Map(photographers.map((person) => [person, houseOf.get(person)!.filter(isOld)]));

  const add = (photographer: Account, house: House, slot: Slot, type: 0 | 1, state: Partial<SurveyOrder>) => {
    const booker = byId.get(house.roles.maintainer ?? house.roles.discoverer ?? '') ?? photographer;
    const createdAt = Math.min(Math.max(dayBefore(slot) + random.int(9, 18) * HOUR, house.createdAt), now);
    return surveys.add(
      {
        photographer,
        house,
        booker,
        type,
        note: random.pick(notes),
        createdAt,
        ...slot,
      },
      state,
    );
  };

  /** The next house that waits for its first pictures, or one that gets new ones or a tour. */
  const shoot = (photographer: Account, slot: Slot, day: number) => {
    const waiting = fresh.get(photographer)!;
    const before = known.get(photographer)!;
    const isFirst = waiting.length > 0 && waiting[0].createdAt < day;
    const house = isFirst ? waiting.shift()! : random.pick(before);
    if (isFirst) before.push(house);
    const type = !isFirst && house.tags.includes(HOUSE_TAG.vr) ? 1 : 0;
    const order = add(photographer, house, slot, type, { status: done, isMoved: random.chance(0.08) });
    if (administrator && random.chance(0.05)) {
      surveys.addFeedback(house, { at: order.endsAt + 5 * HOUR, by: administrator, text: random.pick(feedback) });
    }
  };

  let listedBefore = 0;
  for (let day = today - DAYS_BACK * DAY; day < today; day += DAY) {
    while (listed[listedBefore]?.createdAt < day) listedBefore += 1;
    photographers.forEach((photographer, place) => {
      const isDayOff = (day / DAY + place) % 7 < 1;
      if (isDayOff) return;
      for (const slot of someSlots(random, day, random.int(ORDERS_A_DAY - 1, ORDERS_A_DAY))) {
        if (random.chance(0.86)) shoot(photographer, slot, day);
        else
          add(photographer, listed[random.int(0, listedBefore - 1)], slot, random.chance(0.4) ? 1 : 0, dropOf(random));
      }
    });
  }

  const offered = listed.filter((house) => surveys.isBookable(house));
  /** The first photographer is at those of the everyday account. */
  const everyday = offered.filter(({ roles }) => roles.maintainer === people[0].id);
  /** A house for an open order: mostly one that has no pictures yet. */
  const openHouse = (photographer: Account, type: 0 | 1, { startsAt }: Slot) => {
    for (;;) {
      const house = random.pick(photographer === photographers[0] ? everyday : offered);
      const isWanted =
        type === 1 ? !house.tags.includes(HOUSE_TAG.vr) : !house.pictureIds.length || random.chance(0.05);
      if (isWanted && house.createdAt < startsAt && surveys.isBookable(house)) return house;
    }
  };
  const open = (photographer: Account, slot: Slot, status: SurveyStatus, type: 0 | 1 = random.chance(0.4) ? 1 : 0) =>
    add(photographer, openHouse(photographer, type, slot), slot, type, { status });

  const lately = surveys.all.filter(({ startsAt }) => startsAt >= today - DAY);
  photographers.forEach((photographer, place) => {
    const taken = lately.filter((order) => order.photographer === photographer).map(({ startsAt }) => startsAt);
    const [yesterday, ...later] = slotsOf(today - DAY).filter(({ startsAt }) => !taken.includes(startsAt));
    const tour = open(photographer, yesterday, [awaitingVr, vrInReview, vrRejected][place % 3], 1);
    if (tour.status === vrRejected) {
      tour.vrRejections.push({ by: tour.booker, at: today - 5 * HOUR, reason: '客厅拼接错位，请重新生成' });
    }
    // some hand in their pictures on the next day
    if (place % 7 === 1) open(photographer, later[later.length - 1], shot);

    const slots = someSlots(random, today, ORDERS_A_DAY);
    // the last house that was begun; some stay longer than they have booked
    const present = Math.max(slots.filter(({ startsAt }) => startsAt <= now).length - 1, place ? -1 : 0);
    slots.forEach((slot, index) => {
      if (index > present) open(photographer, slot, booked);
      else if (index === present) open(photographer, slot, slot.endsAt < now && place % 2 ? shot : shooting);
      else shoot(photographer, slot, today);
    });
    for (const slot of someSlots(random, today + DAY, 2 + (place % 2))) open(photographer, slot, booked);
  });

  // where no photographer has been, the agent has taken the pictures himself
  const elsewhere = [...houses.values()].filter((house) => house.roles.survey && !isHere(house));
  for (const { roles } of [...[...fresh.values()].flat(), ...elsewhere]) {
    roles.survey = roles.maintainer ?? roles.discoverer;
  }
}
