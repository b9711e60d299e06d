import { NativeModules } from 'react-native';

/** An order that the server has prepared and signed. */
export interface WeChatOrder {
  appId: string;
  partnerId: string;
  prepayId: string;
  package: string;
  nonceStr: string;
  /** In seconds. */
  timeStamp: string;
  sign: string;
}

interface PaymentModule {
  pay(order: WeChatOrder): Promise<void>;
}

/** Builds without WeChat's SDK lack it. */
const payments = NativeModules.WeChatPay as PaymentModule | undefined;

/** Hands an order to WeChat; rejects when it was not paid. */
export async function weChatPay(order?: WeChatOrder) {
  if (!order) throw new Error('未设置测试支付订单');
  if (!payments) throw new Error('当前设备不支持微信支付');
  await payments.pay(order);
}
