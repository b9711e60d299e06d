import { fail } from '../area';
import { textRequired } from '../entered';
import type { Account } from './people';
import { recordsOf } from './recordsOf';
import { DOUYIN, type VideoAccount, videoAccounts } from './videoAccounts';

/** The Douyin account that each person has named by its number; an account answers to one person. */
class DouyinNumbers {
  constructor(
    private readonly all: VideoAccount[],
    private readonly named: Map<Account, VideoAccount>,
  ) {}

  /** Lost to whoever proves at Douyin that the account is his. */
  of(person: Account) {
    const account = this.named.get(person);
    return account && (!account.owner || account.owner === person) ? account : undefined;
  }

  bind(person: Account, sent: unknown) {
    const number = textRequired(sent, '请输入抖音号');
    const account =
      this.all.find((one) => one.platform === DOUYIN && one.number === number) ??
      fail('抖音号不存在，请核对后重新输入');
    const isTaken = [...this.named].some(([other]) => other !== person && this.of(other) === account);
    if (isTaken || (account.owner && account.owner !== person)) fail('该抖音号已被他人绑定');
    this.named.set(person, account);
  }
}

export const douyinNumbers = recordsOf((world) => {
  const { all } = videoAccounts(world);
  const known = all.flatMap((account): [Account, VideoAccount][] =>
    account.platform === DOUYIN && account.holder ? [[account.holder, account]] : [],
  );
  return new DouyinNumbers(all, new Map(known));
});
