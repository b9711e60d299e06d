import { NativeModules, Platform } from 'react-native';
import { surroundings } from '@/core/surroundings';

export interface AlipayResult {
  /** "9000" is success, "6001" the user's own cancelling, "6002" no network, "4000" any other failure, "" unknown. */
  resultStatus: string;
  /** Pairs of key=value, joined by "&". */
  result: string;
  /** What the user can be told. */
  memo: string;
}

/** An iPhone answers with a list that holds the record. */
type Answer = AlipayResult | AlipayResult[];
interface AuthorizationModule {
  auth(request: string): Promise<Answer>;
}
interface PaymentModule {
  pay(order: string): Promise<Answer>;
}

const { alipayBridge, alipayBridgeIos } = NativeModules;
const authorization: AuthorizationModule | undefined = Platform.OS === 'ios' ? alipayBridgeIos : alipayBridge;
const payments: PaymentModule | undefined = alipayBridge;

const ended = (resultStatus: string, memo: string): AlipayResult => ({ resultStatus, result: '', memo });
const CANCELLED = ended('6001', '您已取消操作');
const NO_ANSWER = ended('', '支付宝没有应答，请稍后再试');

const recordIn = (answer: Answer) => (Array.isArray(answer) ? (answer.at(0) ?? NO_ANSWER) : answer);

/** Where the phone lacks Alipay's module, the platform's request already carries the code. */
async function askForAuthorization(request: string): Promise<AlipayResult> {
  if (!/^auth_code=./.test(request)) return ended('4000', '授权失败');
  if ((await surroundings.choose('允许使用您的支付宝账号？', ['同意授权', '暂不授权'])) !== 0) return CANCELLED;
  return { resultStatus: '9000', result: `result_code=200&${request}`, memo: '' };
}

/** There an order is the address of a page, which takes the payment once, however often it is sent. */
async function askForPayment(order: string): Promise<AlipayResult> {
  if (!/^https?:\/\/[^/]+\/h5\/link\/[\w-]+$/.test(order)) return ended('4000', '支付失败');
  if ((await surroundings.choose('使用支付宝支付？', ['确认支付', '取消支付'])) !== 0) return CANCELLED;
  const send = () => fetch(order, { method: 'POST' });
  try {
    const { ok } = await send().catch(send);
    return ok ? ended('9000', '') : ended('4000', '订单已失效，请重新支付');
  } catch {
    return ended('6002', '网络连接出错，请稍后再试');
  }
}

export const alipay = {
  /** Asks for a code that binds the account once; it stands in `result` as "auth_code". */
  auth: async (request: string) =>
    authorization ? recordIn(await authorization.auth(request)) : askForAuthorization(request),
  /** `order` is what the platform has answered to a purchase. */
  pay: async (order: string) => (payments ? recordIn(await payments.pay(order)) : askForPayment(order)),
};
