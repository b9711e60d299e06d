import { fail } from '../area';
import { idsEntered } from '../entered';
import type { Approval, ApprovalKind } from './approvals';
import { DAY, HOUSE_STATUS, type House, type HouseKind, isOffMarket } from './houses';
import { type Account, worksHere } from './people';
import { stores } from './stores';
import type { World } from './world';

/** What somebody has taken a key for, from then until its return was confirmed or somebody else took it over. */
export interface KeyLoan {
  borrower: Account;
  takenAt: number;
  endedAt?: number;
  /** The key has been handed back, and this waits for a decision. */
  handover?: Approval<KeyReturn>;
}

/** The key of a house: in its store, with somebody, or handed back and not yet confirmed. */
export interface HouseKey {
  id: string;
  house: House;
  /** Of the store that keeps it. */
  storeId: string;
  /** The newest first. */
  loans: KeyLoan[];
}

interface KeyReturn {
  key: HouseKey;
  loan: KeyLoan;
}

export const keyReturns: ApprovalKind<KeyReturn> = {
  staysInStore: true,
  ended({ loan }, { passed }, { log: [{ at }] }) {
    loan.handover = undefined;
    if (passed) loan.endedAt = at;
  },
};

/** The loan that runs at present. */
export const loanOf = ({ loans: [newest] }: HouseKey) => (newest?.endedAt === undefined ? newest : undefined);

/** Nobody needs the key of a house any more that is off the market; whoever has it still hands it back. */
export const isWanted = (key: HouseKey) => loanOf(key) !== undefined || !isOffMarket(key.house);

export const isWith = (key: HouseKey, user: Account) => {
  const loan = loanOf(key);
  return loan?.borrower === user && !loan.handover;
};

export const keyName = ({ house }: HouseKey) => `${house.community.name}（${house.code}）`;

/** A house has a key here for as long as somebody holds its key voucher. */
export class Keys {
  private readonly records = new Map<string, HouseKey>();

  constructor(private readonly world: World) {}

  of(house: House) {
    if (!house.roles.key) return undefined;
    const storeId = this.world.housePapers.of(house, 'key')?.content.storeId || house.community.storeId;
    const key = this.records.get(house.id) ?? { id: `key-${house.id}`, house, storeId, loans: [] };
    key.storeId = storeId;
    this.records.set(house.id, key);
    return key;
  }

  ofKind(kind: HouseKind) {
    return [...this.world.houses.values()].flatMap((house) => (house.kind === kind && this.of(house)) || []);
  }

  /** What somebody has taken and not handed back. */
  heldBy(person: Account) {
    return [...this.ofKind('trade'), ...this.ofKind('rent')].filter((key) => isWith(key, person));
  }

  /** By their ids, each once. */
  named(ids: unknown) {
    const wanted = idsEntered(ids);
    if (!wanted.length) fail('请选择房源钥匙');
    return wanted.map((id) => {
      const house = this.world.houses.get(id.replace(/^key-/, ''));
      return (house && this.of(house)) ?? fail('钥匙不存在');
    });
  }

  take(key: HouseKey, borrower: Account, at = Date.now()) {
    const before = loanOf(key);
    if (before) before.endedAt = at;
    key.loans.unshift({ borrower, takenAt: at });
  }

  /** What somebody had taken is back when he leaves, also where nobody has confirmed it yet. */
  takeBackFrom(borrower: Account) {
    for (const key of this.records.values()) {
      const loan = loanOf(key);
      if (loan?.borrower !== borrower) continue;
      if (loan.handover) this.world.approvals.finishStep(loan.handover as Approval, { passed: true });
      else loan.endedAt = Date.now();
    }
  }

  /** Whoever filed the voucher confirms it while he works where the key is, but for a key of his own; else that store does. */
  handBack(key: HouseKey, borrower: Account, at = Date.now()) {
    const loan = loanOf(key);
    if (!loan || !isWith(key, borrower)) return fail(`${keyName(key)}的钥匙不在您名下`);
    const { storeId } = key;
    const holder = this.world.accountById(key.house.roles.key ?? '');
    const isThere = holder && worksHere(holder) && holder.posts.some((post) => post.storeId === storeId);
    loan.handover = this.world.approvals.open(keyReturns, {
      type: 20,
      applicant: borrower,
      storeId,
      about: { key, loan },
      content: `${keyName(key)}归还钥匙`,
      steps: isThere && holder !== borrower ? [[holder]] : undefined,
      at,
    });
  }
}

const HOUR = 3_600_000;

/** Whoever keeps a key himself returns it to his manager: one return waits, one has passed, one was rejected. */
function returnOwnKeys({ approvals, keys, staff, today }: World, ownKeys: HouseKey[], agents: Account[]) {
  const kept = ownKeys.flatMap((key) => {
    const holder = agents.find(({ id }) => id === key.house.roles.key);
    return holder && !key.loans.length ? [{ key, holder }] : [];
  });
  kept.slice(0, 3).forEach(({ key, holder }, turn) => {
    const at = today - (9 + turn) * DAY + 14 * HOUR;
    keys.take(key, holder, at - 4 * HOUR);
    keys.handBack(key, holder, at);
    const task = loanOf(key)?.handover;
    if (!turn || !task) return;
    const decision = turn === 1 ? { passed: true } : { passed: false, reason: '钥匙尚未放回门店钥匙柜' };
    const manager = staff.find(({ posts: [{ storeId, role }] }) => storeId === holder.posts[0].storeId && role === 'M');
    approvals.finishStep(task as Approval, decision, manager, at + HOUR);
  });
}

/** What the agents of each store did with its keys lately: some are out, some were brought back, a few returns wait. */
export function seedKeys(world: World) {
  const { keys, staff, today } = world;
  const offered = (['trade', 'rent'] as const).flatMap((kind) =>
    keys.ofKind(kind).filter(({ house }) => house.status === HOUSE_STATUS.onMarket),
  );
  for (const { id, isYoung } of stores) {
    const agents = staff.filter(({ posts: [{ storeId, role }] }) => storeId === id && role === 'A');
    const ownKeys = offered.filter(({ storeId }) => storeId === id);
    const waiting = new Set<Account>();
    ownKeys
      .filter((_, index) => index % 2)
      .slice(0, isYoung ? 10 : 60)
      .forEach((key, index) => {
        const agent = agents[index % agents.length];
        const takenAt = today - (1 + (index % 9)) * DAY + (9 + (index % 8)) * HOUR + index * 130_000;
        keys.take(key, agent, takenAt);
        const mayConfirm = agents.some((other) => other !== agent && other.id === key.house.roles.key);
        if (mayConfirm && !waiting.has(agent)) {
          waiting.add(agent);
          keys.handBack(key, agent, takenAt + 2 * HOUR);
        } else if (index % 3) key.loans[0].endedAt = takenAt + 3 * HOUR;
      });
    // the first one waits for a single return
    if (!isYoung) returnOwnKeys(world, ownKeys, agents.slice(1));
  }
}
