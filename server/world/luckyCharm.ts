/*
 * Keeps a list of visits for each agent's id, filled at first with made-up ones drawn from a
 * generator seeded with the agent's code. Reading, adding and turning a visit into a row for a
 * reply all rely on these lists standing newest first.
 */
import { dateTime } from '../dateTime';
import type { Account } from './people';
import { seeded } from './random';
import { recordsOf } from './recordsOf';
import type { World } from './world';

/** Somebody who came through an agent's lucky charm, and the house that he looked at. */
export interface Visit {
  at: number;
  nickname?: string;
  photoId?: string;
  mobile?: string;
  houseName?: string;
}

const names = ['小雨', '安家的猫', '阿杰', '晴天', 'Lily', '老王', '江南客', '一路向东'];
const HOUR = 3_600_000;

function seedVisits(world: World) {
  const houses = [...world.houses.values()];
  const visits = new Map<string, Visit[]>();
  for (const agent of world.staff.filter(
    ({ posts: [{ role, authenticate }] }) => role === 'A' && authenticate.luckyCharmActivity,
  )) {
    const random = seeded(Number(agent.userCode) + 7);
    const found = Array.from(
      { length: random.int(0, 24) },
      (_, index): Visit => ({
        at: world.today - index * random.int(5, 30) * HOUR - random.int(0, HOUR),
        nickname: random.chance(0.8) ? random.pick(names) : undefined,
        photoId: random.chance(0.6) ? `portrait-${random.int(1, 900)}` : undefined,
        mobile: random.chance(0.7) ? `139${random.int(10_000_000, 99_999_999)}` : undefined,
        houseName: random.chance(0.8) ? random.pick(houses).community.name : undefined,
      }),
    );
    // The hours are drawn anew for each index, so a higher index can be more recent: index 2 with
    // 30 lies 60 hours back, index 3 with 5 only 15. Hence the sort.
    visits.set(
      agent.id,
      found.sort((one, other) => other.at - one.at),
    );
  }
  return visits;
}

const visits = recordsOf(seedVisits);

/** The newest first. */
export const visitsOf = (world: World, { id }: Account) => visits(world).get(id) ?? [];

/**
 * The visit goes in front without sorting, so an `at` from the caller, which overrides the current
 * time, must not be older than the first entry.
 */
export function addVisit(world: World, agent: Account, visit: Partial<Visit>) {
  visits(world).set(agent.id, [{ at: Date.now(), ...visit }, ...visitsOf(world, agent)]);
}

export const visitRow = ({ at, nickname, photoId, mobile, houseName }: Visit, origin: string) => ({
  avatar: photoId && `${origin}/img/${photoId}`,
  nickname,
  mobile,
  houseName,
  viewDate: dateTime(at),
});
