/*
 * Gathers what one person was paid from three sources, viewing bonuses, credited splits and video
 * rewards, into bills of one shape. Each source builds its own list; `billsOf` joins them, drops
 * what is dated in the future and sorts the rest.
 */
import dayjs from 'dayjs';
import { splitsOf } from './partnerSplits';
import type { Account } from './people';
import { seeded } from './random';
import { recordsOf } from './recordsOf';
import { shortVideos, withoutTopics } from './shortVideos';
import type { World } from './world';

/** For what the network pays, as bills are sorted. */
export const BILL = { linkage: 101, newMedia: 106, takeLook: 999 } as const;

/** An amount that somebody was paid. */
export interface Bill {
  id: string;
  code: (typeof BILL)[keyof typeof BILL];
  name: string;
  /**
   * This may lie ahead: a video of 3 May, 14:00, is paid at 00:00 on 4 May, and `billsOf` leaves
   * the bill out until then.
   */
  at: number;
  /** In cents. */
  amount: number;
  pictureId?: string;
}

/** What short videos have earned is paid in the night after they came out. */
const rewardsOf = (world: World, author: Account) =>
  shortVideos(world)
    .by(author, false)
    .map(
      ({ id, title, at, film }, index): Bill => ({
        id: `reward-${id}`,
        code: BILL.newMedia,
        name: `短视频奖励·${withoutTopics(title)}`,
        at: dayjs(at).add(1, 'day').startOf('day').valueOf(),
        amount: seeded(Number(author.userCode) + index).int(800, 8800),
        pictureId: film?.coverId,
      }),
    );

/**
 * The map covers those in `staff` when it is built; for anybody else `billsOf` falls back to an
 * empty list.
 */
const videoRewards = recordsOf((world) => new Map(world.staff.map((author) => [author, rewardsOf(world, author)])));

const takeLookBonuses = ({ newHomeOrders }: World, agent: Account) =>
  newHomeOrders
    .filter((order) => order.agent === agent)
    .flatMap(({ project, takeLooks }) =>
      takeLooks.flatMap(({ id, bonus }): Bill[] => {
        if (bonus?.paidAt === undefined) return [];
        // The bonus is multiplied by 100 to get cents, so 200 becomes 20000, while the profit of a
        // split is taken over as it is.
        const { paidAt: at, amount } = bonus;
        return [{ id: `bonus-${id}`, code: BILL.takeLook, name: `带看奖·${project.name}`, at, amount: amount * 100 }];
      }),
    );

const creditedSplits = (world: World, agent: Account) =>
  splitsOf(world, agent).flatMap(({ contract, profit: amount, creditedAt: at }): Bill[] => {
    // A split not yet credited gives no bill, as `flatMap` drops the empty array.
    if (at === undefined) return [];
    const { id, house, number } = contract;
    return [{ id: `split-${id}`, code: BILL.linkage, name: `联动分成·${house.community.name} ${number}`, at, amount }];
  });

/** Everything that somebody was paid, the newest first. */
export const billsOf = (world: World, person: Account) =>
  [...takeLookBonuses(world, person), ...creditedSplits(world, person), ...(videoRewards(world).get(person) ?? [])]
    .filter(({ at }) => at <= Date.now())
    .sort((one, other) => other.at - one.at);
