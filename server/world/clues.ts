import type { ClueType, HouseClueFacts } from '@/services/callCenterRecords';
import { fail } from '../area';
import { CallAccount } from './callAccounts';
import { CONTACT, type OwnerCallOutcome } from './callOutcome';
import type { Community } from './communities';
import type { Account } from './people';
import { stores } from './stores';

export interface ClueEvent {
  kind: 'import' | 'facts' | 'owner' | 'look' | 'followUp' | 'call' | 'convert' | 'answerNumber';
  at: number;
  by: Account;
  text?: string;
  call?: OwnerCallOutcome;
}

interface AnyClue {
  id: string;
  /** What people quote. */
  code: string;
  storeId: string;
  importedAt: number;
  ownerName: string;
  ownerSex: '男' | '女';
  ownerPhone: string;
  remark: string;
  /** The oldest first. */
  log: ClueEvent[];
  /** What has been made of it. */
  became: Set<ClueType>;
}

export interface HouseClueRecord extends AnyClue {
  type: 'house';
  community: Community;
  facts: Omit<HouseClueFacts, 'remark'>;
}

export interface CustomerClueRecord extends AnyClue {
  type: 'customer';
  demandTypes: number[];
  tradeAreaIds: string[];
}

export type ClueRecord = HouseClueRecord | CustomerClueRecord;

export class CallCenter {
  readonly clues = new Map<string, ClueRecord>();
  /** Where the platform rings somebody who calls, once he has changed it. */
  readonly answerNumbers = new Map<Account, string>();
  private readonly accounts: Map<string, CallAccount>;

  constructor(people: Account[]) {
    this.accounts = new Map(stores.map((store) => [store.id, new CallAccount(store, people)]));
  }

  accountOf(storeId: string) {
    return this.accounts.get(storeId) ?? fail('暂无权限');
  }

  answerNumberOf(person: Account) {
    return this.answerNumbers.get(person) ?? person.phone;
  }

  /** Of an owner, whatever the clue. */
  callsTo(phone: string) {
    return [...this.clues.values()]
      .filter(({ ownerPhone }) => ownerPhone === phone)
      .flatMap(({ log }) => log.filter(({ kind }) => kind === 'call'));
  }
}

/** The code of its state: nothing has come of it, a house, a customer, or both. */
export const clueStateOf = ({ became }: ClueRecord) =>
  1 + Number(became.has('house')) + 2 * Number(became.has('customer'));

/** After everybody's calls, or those of one person. */
export const contactOf = ({ log }: ClueRecord, caller?: Account): number =>
  log.findLast(({ call, by }) => call && (!caller || by === caller))?.call?.result ?? CONTACT.never;
