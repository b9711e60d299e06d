/*
 * Checks the earnings and partner areas together against one generated world, by asking their
 * handlers as a client would. The tests compare figures that reach the client by different paths:
 * totals with lists, the wallet with its bills, and a partner's summary with his lists. The world
 * is shared by all tests, and those on rentals and on binding an account change it, so they
 * measure before and after or undo what they did. Amounts arrive as text in yuan and are compared
 * in whole cents.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { BillList, WalletStatistics } from '@/services/earningsService';
import type { PartnerAgent, PartnerStockSummary, SplitRecord, SplitSummary } from '@/services/partnerService';
import type { BoundAccount } from '@/services/personalCenterService';
import { answersOf } from '../answersOf';
import { isAllPaid, takeStep, unpaidOf } from '../world/contracts';
import { showPaymentCode } from '../world/feeCollection';
import { follow } from '../world/links';
import { type PartnerSplit, splitsOf } from '../world/partnerSplits';
import type { Account } from '../world/people';
import { World } from '../world/world';
import { earningsArea } from './earnings';
import { partnersArea } from './partners';

const world = new World();
const answer = answersOf(world, earningsArea, partnersArea);
/**
 * Picks the first two people whose first post has the role "A": one to ask, the other to be
 * refused.
 */
const [user, colleague] = world.staff.filter(({ posts: [{ role }] }) => role === 'A');

/**
 * A page this large is meant to hold a whole list; the sums below would fall short if a list were
 * cut.
 */
const ALL = { page: 1, size: 1000 };
/**
 * Rounds each amount before adding, because 0.29 * 100 gives 28.999999999999996. A missing amount
 * becomes NaN and so cannot pass for 0.
 */
const cents = (amounts: (string | undefined)[]) =>
  amounts.reduce((sum, amount) => sum + Math.round(Number(amount) * 100), 0);

const partnersOf = (asker: Account) =>
  answer<{ storeCustomerHouseResult: PagedListReply<PartnerAgent> }>(DEFAULT_API.AGENT_LIST, {
    user: asker,
    body: ALL,
  }).storeCustomerHouseResult.data ?? [];

test('every total is the sum of the deals behind it, and each deal counts once', () => {
  const kinds = ['trade', 'rent', 'guest'] as const;
  const splits = (path: string, body: object = {}) =>
    kinds.map((profitType) => {
      const query = { ...ALL, ...body, profitType };
      return answer<PagedListReply<SplitRecord>>(path, { user, body: query }).data ?? [];
    });
  const all = splits(DEFAULT_API.QY_SPLIT_ACCOUNT_LIST);
  const summary = answer<SplitSummary>(DEFAULT_API.QY_SPLIT_ACCOUNT_STATISTICS, { user });
  // The lists were fetched in the order of kinds, so the index of a kind finds its list.
  for (const [place, kind] of kinds.entries()) {
    const profits = (status: number) =>
      cents(all[place].filter((row) => row.status === status).map((row) => row.profit));
    // Without this, the comparison that follows could pass with 0 on both sides.
    expect(profits(3)).toBeGreaterThan(0);
    expect(profits(3)).toBe(cents([summary.receivedProfitDetail?.[`${kind}Profit`]]));
    expect(profits(2)).toBe(cents([summary.settleProfitDetail?.[`${kind}Profit`]]));
  }
  const rows = all.flat();
  // A contract listed twice, be it within one kind or under two, would make the set smaller than
  // the rows.
  expect(new Set(rows.map(({ contractId }) => contractId)).size).toBe(rows.length);
  expect(cents(rows.map(({ profit }) => profit))).toBe(cents([summary.totalProfit]));

  const ofPartners = partnersOf(user).map(({ customerId }) => {
    const body = { customerId, houseType: 1 };
    const own = answer<SplitSummary>(DEFAULT_API.AGENT_DIVIDE_DETAILS, { user, body });
    const listed = splits(DEFAULT_API.AGENT_DIVIDE_LIST, body).flat();
    expect(cents(listed.map(({ profit }) => profit))).toBe(cents([own.totalProfit]));
    return own.totalProfit;
  });
  // Adds up over the partners: a deal credited to two of them, or to none, would break the match
  // with the agent's own total.
  expect(cents(ofPartners)).toBe(cents([summary.totalProfit]));
});

test('the wallet holds what the bills of all months add up to', () => {
  const wallet = answer<WalletStatistics>(DEFAULT_API.GET_AGENT_WALLET_STATISICS, { user });
  // The current month comes first, then the 23 before it. A bill older than that would be in the
  // wallet but not in this sum.
  const months = Array.from({ length: 24 }, (_, back) => dayjs().subtract(back, 'month').format('YYYYMM'));
  const billed = (operateCode: number | '') =>
    months.map((billDateStr) => {
      const body = { billDateStr, operateCode };
      const { details, totalLedgerAmount } = answer<BillList>(DEFAULT_API.GET_AGENT_WALLET_RECORDS_LIST, {
        user,
        body,
      });
      // Also checks each month on its own, so two wrong months cannot cancel each other out
      // unseen.
      expect(cents((details ?? []).map(({ ledgerAmount }) => ledgerAmount))).toBe(cents([totalLedgerAmount ?? '']));
      return totalLedgerAmount ?? '';
    });
  expect(cents(billed(''))).toBe(cents([wallet.total]));
  expect(cents(billed(101))).toBe(cents([wallet.commission]));
  // The wallet counts as bonus whatever is not commission, so these two codes must cover all the
  // other bills.
  expect(cents([...billed(106), ...billed(999)])).toBe(cents([wallet.bonus]));
  const { receivedProfit } = answer<SplitSummary>(DEFAULT_API.QY_SPLIT_ACCOUNT_STATISTICS, { user });
  // Compares the texts themselves, so the format has to agree as well as the amount.
  expect(wallet.commission).toBe(receivedProfit);
  expect(Number(billed(106)[0])).toBeGreaterThan(0);
});

test('a rental pays its agent once its papers have passed and its fee has come in', () => {
  // Asks again on each call, so that it shows the effect of the steps taken in between.
  const commission = () =>
    cents([answer<WalletStatistics>(DEFAULT_API.GET_AGENT_WALLET_STATISICS, { user }).commission]);
  const before = commission();
  const isWaiting = ({ contract, creditedAt }: PartnerSplit) => contract.kind === 'rent' && creditedAt === undefined;
  // Needs a rental that is not yet credited and still has something to pay; if it were paid
  // already, passing the papers could credit it at once.
  const { contract, profit } = splitsOf(world, user).find((split) => isWaiting(split) && !isAllPaid(split.contract))!;
  takeStep(world, contract, 'papersPassed');
  // The papers alone must not move the wallet; the fee is still open.
  expect(commission()).toBe(before);
  // Pays exactly what is open, so that this single payment completes the fee.
  const payment = { payer: 'customer', amount: unpaidOf(contract), type: 1, remark: '' } as const;
  // Opening the link behind the code stands for the customer's payment.
  follow(world.links.at(showPaymentCode(world, contract, payment))!);
  expect(commission()).toBe(before + profit);
});

test('a partner has brought what his lists hold, and is nobody else’s business', () => {
  const [partner] = partnersOf(user);
  const body = { ...ALL, customerId: partner.customerId };
  // Reads the total number of records instead of counting the rows of a page.
  const count = (path: string, more = {}) =>
    answer<PagedListReply<unknown>>(path, { user, body: { ...body, ...more } }).totalRecords;
  expect(answer<PartnerStockSummary>(DEFAULT_API.AGENT_HOUSE_AND_CUSTOMER_DETAILS, { user, body })).toMatchObject({
    tradeHouseNum: count(DEFAULT_API.AGENT_HOUSE_LIST, { houseType: 1 }),
    rentHouseNum: count(DEFAULT_API.AGENT_HOUSE_LIST, { houseType: 2 }),
    totalCustomerNum: count(DEFAULT_API.AGENT_CUSTOMER_LIST),
  });
  // Names the true owner as broker while signed in as somebody else, which must not open his
  // partners.
  const asColleague = { user: colleague, body: { ...body, brokerId: user.id } };
  expect(() => answer(DEFAULT_API.GET_AGENT_DETAILS, asColleague)).toThrow('合伙人不存在');
  expect(() => answer(DEFAULT_API.AGENT_CUSTOMER_LIST, asColleague)).toThrow('合伙人不存在');
});

test('a code binds one account of a certified person once, for whoever has asked for it', () => {
  const codeFor = (holder: Account) => {
    const info = answer<string>(DEFAULT_API.GET_AGENT_ALI_AUTH_INFO, { user: holder });
    return info.replace('auth_code=', '');
  };
  const bind = (holder: Account, authCode: string) =>
    answer(DEFAULT_API.BIND_AGENT_ALI_ID, { user: holder, body: { authCode } });
  const bound = () =>
    answer<PagedListReply<BoundAccount>>(DEFAULT_API.GET_BIND_ACCOUNT_LIST, { user, body: ALL }).data ?? [];

  const code = codeFor(user);
  // The failed attempt must not use up the code, since its owner binds with the same one next.
  expect(() => bind(colleague, code)).toThrow('授权已失效，请重新授权');
  bind(user, code);
  // This code is fresh, so the refusal comes from the account already bound.
  const another = codeFor(user);
  expect(() => bind(user, another)).toThrow('您已绑定收款账户，请先解绑');
  const [{ id }] = bound();
  expect(() => answer(DEFAULT_API.UNBIND_ACCOUNT, { user: colleague, body: { status: 2, id } })).toThrow();
  answer(DEFAULT_API.UNBIND_ACCOUNT, { user, body: { status: 2, id } });
  expect(bound()).toEqual([]);
  // Nothing is bound any more at this point, so it is the spent code that is refused.
  expect(() => bind(user, code)).toThrow('授权已失效，请重新授权');

  // Changes a copy, which leaves the colleague in the world as he was.
  expect(() => codeFor({ ...colleague, realNameStatus: 1 })).toThrow('请先进行实名认证！');
});
