/*
 * Shows the store owner what the calls are paid from, sells quotas and takes payments into the
 * balance. Amounts are held and added up in cents and turned into yuan only for the answer. Paying
 * in takes two steps: the request only creates a payment page and returns its address, and the
 * balance grows when that page's action runs. The record list works out the balance after each
 * movement by adding them up from the first.
 */
import { DEFAULT_API } from '@/core/api';
import type { CallCenterStoreDetail, WalletOperationRecord } from '@/services/callCenterWalletService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { fileAt } from '../fileAddress';
import { type Movement, PAID_BY } from '../world/callAccounts';
import { centsOf, yuan } from '../world/money';
import { ownAccount, termOf } from './callCenterQuotas';

/**
 * In yuan, so it is multiplied by 100 before it is compared with cents.
 */
const MOST_AT_ONCE = 10_000;
const MOST_QUOTAS = 999;

const payNames = { [PAID_BY.alipay]: '支付宝', [PAID_BY.balance]: '门店余额', [PAID_BY.gift]: '平台赠送' };

/** 元 of an amount in cents. */
const kindOf = ({ seconds, purchase }: Movement) => {
  // Compared with undefined and not just tested, because a call of 0 seconds is still a call. What
  // is neither a call nor a purchase is money paid in.
  if (seconds !== undefined) return { type: 1, operationTypeDesc: '呼叫中心通话扣费' };
  if (purchase) return { type: 2, operationTypeDesc: '呼叫中心配额扣费' };
  return { type: 3, operationTypeDesc: '门店充值' };
};

/** What a store pays its calls from. */
export const callWalletArea: Area = ({ get, post, world }) => {
  get(DEFAULT_API.GET_CALL_CENTER_STORE_DETAIL, ({ user }): CallCenterStoreDetail => {
    const account = ownAccount(world, user);
    return {
      storeId: account.store.id,
      storeName: account.store.name,
      callCenterBalance: yuan(account.balance),
      callCenterAllRecharge: yuan(account.paidIn),
      callCenterAllCustom: yuan(account.paidIn - account.balance),
      quotaCapita: yuan(account.quotaPrice),
      allQuotaNum: account.total,
      useQuotaNum: account.inUse,
    };
  });

  post<{ quotaBuyNum: number | string }>(DEFAULT_API.VALUE_ADDED_SERVICES_PURCHASE_QUOTA, ({ body, user }) => {
    const count = Number(body.quotaBuyNum);
    // Empty text becomes 0 and other words NaN, so both are refused, as are fractions; 1 to 999
    // pass.
    if (!Number.isInteger(count) || count < 1 || count > MOST_QUOTAS) fail('请输入正确的数量');
    ownAccount(world, user).buyQuotas(count, user);
  });

  /** The order is the address of a page that takes the payment. */
  const order = ({ body: { price }, user, origin }: Call<{ price?: number | string }>) => {
    const account = ownAccount(world, user);
    const cents = centsOf(price);
    // The pattern looks at the text as sent, since a converted number would hide its form: "12.5"
    // passes, while "1e3", "-5" and "1.234" do not. Zero fits the pattern and is caught by the
    // second test.
    if (!/^\d+(\.\d{0,2})?$/.test(String(price)) || cents <= 0) fail('请输入正确的充值金额');
    if (cents > MOST_AT_ONCE * 100) fail(`每次最多充值${MOST_AT_ONCE}元`);
    const page = world.links.create({
      title: '呼叫中心门店充值',
      lines: [`门店：${account.store.name}`, `金额：¥${yuan(cents)}`],
      button: '确认支付',
      done: '支付成功',
      // Account, amount and user are those of the order, whatever is requested later. Until this
      // runs the balance stays as it is.
      act: () => account.payIn(cents, user),
    });
    return `${origin}${page}`;
  };
  post(DEFAULT_API.VALUE_ADDED_SERVICES_STORE_PAY, order);
  post(DEFAULT_API.VALUE_ADDED_SERVICES_STORE_PAY_IOS, order);

  post<Paged>(DEFAULT_API.GET_VALUE_ADDED_SERVICES_STORE_RECHARGERECORD_LIST, (call) => {
    // The running balance needs the movements oldest first, so the rows are reversed only
    // afterwards. Amounts carry their sign: 5000 and then -1200 give balances of 5000 and 3800.
    let balance = 0;
    const rows = ownAccount(world, call.user).movements.map((movement): WalletOperationRecord => {
      const { id, by, amount, payType, seconds, purchase } = movement;
      balance += amount;
      const term = purchase && termOf(purchase);
      return {
        id,
        ...kindOf(movement),
        [seconds === undefined ? 'storerName' : 'agentName']: by.name,
        amount: yuan(amount),
        currentAmount: yuan(balance),
        payType,
        payTypeDesc: payNames[payType],
        quotaNum: purchase?.count,
        quotaTimeStart: term?.startTime,
        quotaTimeEnd: term?.endTime,
        mp3Url: seconds ? fileAt(call, `recording-${seconds}`) : undefined,
      };
    });
    return pageOf(rows.reverse(), call.body);
  });
};
