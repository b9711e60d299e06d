import { randomUUID } from 'node:crypto';
import { phoneNumberAnonymous } from '@/core/utils/text';
import { fail } from '../area';
import type { Account } from './people';
import { recordsOf } from './recordsOf';

/** Where somebody's earnings go. */
interface PayeeAccount {
  id: string;
  /** By which Alipay shows it. */
  nickname: string;
}

const CERTIFIED = 2;

const needProof = ({ realNameStatus }: Account) => realNameStatus === CERTIFIED || fail('请先进行实名认证！');

/** One for each person, and only for somebody who has proved who he is. */
class PayeeAccounts {
  private readonly accounts = new Map<Account, PayeeAccount>();
  /** Who has asked for the codes that were not used yet. */
  private readonly askedFor = new Map<string, Account>();

  of = (holder: Account) => this.accounts.get(holder);

  /** Binds the holder's account once. */
  giveCode(holder: Account) {
    needProof(holder);
    const code = randomUUID();
    this.askedFor.set(code, holder);
    return code;
  }

  bind(holder: Account, code: string) {
    needProof(holder);
    if (this.of(holder)) fail('您已绑定收款账户，请先解绑');
    if (this.askedFor.get(code) !== holder) fail('授权已失效，请重新授权');
    this.askedFor.delete(code);
    this.accounts.set(holder, { id: `payee-${randomUUID()}`, nickname: phoneNumberAnonymous(holder.phone) });
  }

  unbind(holder: Account, id: unknown) {
    if (this.of(holder)?.id !== id) fail('该收款账户已解绑');
    this.accounts.delete(holder);
  }
}

export const payeeAccounts = recordsOf(() => new PayeeAccounts());
