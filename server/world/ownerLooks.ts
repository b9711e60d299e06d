import dayjs from 'dayjs';
import type { House } from './houses';
import type { Account } from './people';

type Sight = 'address' | 'phone';

/** How often each person has looked at owners' addresses and numbers, day by day. */
export class OwnerLooks {
  private readonly counts = new Map<string, number>();
  readonly calls: { caller: Account; house: House; at: number }[] = [];

  today(user: Account, sight: Sight) {
    return this.counts.get(this.keyOf(user, sight)) ?? 0;
  }

  add(user: Account, sight: Sight) {
    this.counts.set(this.keyOf(user, sight), this.today(user, sight) + 1);
  }

  /** An owner is called, over a number that keeps his own private. */
  call(caller: Account, house: House) {
    this.add(caller, 'phone');
    this.calls.push({ caller, house, at: Date.now() });
  }

  private keyOf({ id }: Account, sight: Sight) {
    return `${id} ${sight} ${dayjs().format('YYYY-MM-DD')}`;
  }
}
