import dayjs from 'dayjs';
import { outcomeOf } from './callOutcome';
import { groupsBy } from './groupsBy';
import { DAY, type House } from './houses';
import type { Account, User } from './people';
import { seeded } from './random';
import type { World } from './world';

type Sight = 'address' | 'phone';

/** A call to the owner of a house. */
export interface OwnerCall {
  id: string;
  caller: Account;
  /** For which he has called. */
  storeId: string;
  house: House;
  at: number;
  /** The length of its recording; 0 when nobody answered. */
  seconds: number;
}

/** How often each person has looked at owners' addresses and numbers, day by day, and whom he has called. */
export class OwnerLooks {
  private readonly counts = new Map<string, number>();
  readonly calls: OwnerCall[] = [];

  today(user: Account, sight: Sight) {
    return this.counts.get(this.keyOf(user, sight)) ?? 0;
  }

  add(user: Account, sight: Sight) {
    this.counts.set(this.keyOf(user, sight), this.today(user, sight) + 1);
  }

  /** Somebody gets a number that keeps the owner's own private. Whether he calls, and who answers, is not known here. */
  call(caller: User, house: House) {
    this.add(caller, 'phone');
    this.keep({ caller, storeId: caller.storeId, house, at: Date.now(), seconds: 0 });
  }

  /** It was made, however it came about. */
  keep(call: Omit<OwnerCall, 'id'>) {
    this.calls.push({ id: String(this.calls.length + 1), ...call });
  }

  private keyOf({ id }: Account, sight: Sight) {
    return `${id} ${sight} ${dayjs().format('YYYY-MM-DD')}`;
  }
}

/** Before that, nobody has kept the calls. */
export const DAYS_ON_RECORD = 7;
const HOUR = 3_600_000;

/** How many owners an agent has called on each of the days before today, the last one first. */
export function* callsByDay({ userCode }: Account, days: number) {
  const random = seeded(Number(userCode));
  for (let day = 1; day <= days; day += 1) yield { day, trade: random.int(0, 3), rent: random.int(0, 2) };
}

/** The calls of the last week, to owners whom their agents look after. */
export function seedOwnerCalls({ staff, houses, ownerLooks, today }: World) {
  const offered = groupsBy(
    [...houses.values()].filter(({ bank }) => !bank),
    ({ kind, storeId }) => `${kind} ${storeId}`,
  );
  for (const caller of staff) {
    if (caller.posts[0].role !== 'A') continue;
    const number = Number(caller.userCode);
    for (const { day, ...counts } of callsByDay(caller, DAYS_ON_RECORD)) {
      for (const kind of ['trade', 'rent'] as const) {
        const around = offered.get(`${kind} ${caller.posts[0].storeId}`) ?? [];
        for (let call = 0; call < Math.min(counts[kind], around.length); call += 1) {
          const house = around[(number * 7 + day * 3 + call) % around.length];
          const at = today - day * DAY + (9 + ((number + call * 3) % 10)) * HOUR + ((number * 97) % 3600) * 1000;
          ownerLooks.keep({
            caller,
            storeId: caller.posts[0].storeId,
            house,
            at,
            seconds: outcomeOf(house.ownerPhone, day + call).seconds,
          });
        }
      }
    }
  }
}
