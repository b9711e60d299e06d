/*
 * Serves an agent's wallet and the account he is paid to. Wallet totals and monthly lists start
 * from the same bills of the caller, fetched after a check of his rights, so they agree with each
 * other. Codes and bound accounts are left to payeeAccounts, and the handlers just shape its
 * answers.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import type { BillList, BillQuery, WalletStatistics } from '@/services/earningsService';
import type { BoundAccount } from '@/services/personalCenterService';
import { type Area, type Call, type Paged, pageOf } from '../area';
import { need } from '../rights';
import { payeeAccounts } from '../world/payeeAccounts';
import { BILL, billsOf } from '../world/wallet';
import { amountText, billRow } from './earningsRows';

const ALIPAY = 1;

/** What agents are paid, and the account that it goes to. */
export const earningsArea: Area = ({ get, post, world }) => {
  // Both wallet handlers get their bills here, so neither can skip the check.
  const ownBills = ({ user }: Pick<Call, 'user'>) => {
    need(user, 'mineModulesAgentwallet');
    return billsOf(world, user);
  };
  const sumOf = (bills: { amount: number }[]) => amountText(bills.reduce((sum, { amount }) => sum + amount, 0));

  get(DEFAULT_API.GET_AGENT_WALLET_STATISICS, (call): WalletStatistics => {
    const bills = ownBills(call);
    // Bills split on this one code, and the rest count as bonus; commission and bonus therefore
    // add up to the total.
    const isCommission = ({ code }: (typeof bills)[number]) => code === BILL.linkage;
    return {
      total: sumOf(bills),
      commission: sumOf(bills.filter(isCommission)),
      bonus: sumOf(bills.filter((bill) => !isCommission(bill))),
    };
  });

  post<Partial<BillQuery>>(DEFAULT_API.GET_AGENT_WALLET_RECORDS_LIST, (call): BillList => {
    const { billDateStr, operateCode } = call.body;
    // The month is compared as text such as "202403", so a request without one finds nothing. An
    // empty or missing code leaves all kinds in.
    const bills = ownBills(call).filter(
      ({ at, code }) => dayjs(at).format('YYYYMM') === billDateStr && (!operateCode || code === Number(operateCode)),
    );
    return { details: bills.map((bill) => billRow(bill, call)), totalLedgerAmount: sumOf(bills) };
  });

  get(DEFAULT_API.GET_AGENT_ALI_AUTH_INFO, ({ user }) => {
    need(user, 'bindingReceivingAccount');
    return `auth_code=${payeeAccounts(world).giveCode(user)}`;
  });
  post<{ authCode?: unknown }>(DEFAULT_API.BIND_AGENT_ALI_ID, ({ user, body }) => {
    need(user, 'bindingReceivingAccount');
    payeeAccounts(world).bind(user, String(body.authCode));
  });
  post<Paged>(DEFAULT_API.GET_BIND_ACCOUNT_LIST, ({ user, body }) => {
    // A user has at most one account, wrapped in a list because the client expects pages.
    const account = payeeAccounts(world).of(user);
    return pageOf(
      account ? [account] : [],
      body,
      ({ id, nickname }): BoundAccount => ({
        id,
        type: ALIPAY,
        nickName: nickname,
      }),
    );
  });
  post(DEFAULT_API.UNBIND_ACCOUNT, ({ user, body }) => payeeAccounts(world).unbind(user, body.id));
};
