/*
 * Confirms an amount and pays it through Alipay. `payOrder` gets an order from the service, hands
 * it to Alipay and tells `send` the outcome by returning or throwing. An order whose outcome is
 * unclear is kept in a ref, and the next press uses it again in place of a new one. Success is
 * announced by an event before the page closes.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { AlipayMark } from '@/component/shared/details/AlipayMark';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { useSend } from '@/component/shared/forms/useSend';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize, setSpText } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { alipay } from '@/device/alipay';
import { callCenterWalletService } from '@/services/callCenterWalletService';

/**
 * `RechargeCard` opens the page with these, the amount as a number from a preset or as typed text.
 */
interface Params {
  title?: string;
  /** What is paid. */
  desc?: string;
  /** In 元. */
  paymentAmount: number | string;
  storeId: string;
}

/**
 * `key` is sent as `payType` when an order is made, and the first way is chosen from the start.
 * Another entry would be shown and sent as well, but `payOrder` goes to Alipay whatever is chosen.
 */
const ways = [{ key: 1, name: '支付宝', Mark: AlipayMark }];
const PAID = '9000';
/** Failed or cancelled; after any other answer nobody knows whether the order was paid. */
const NOT_PAID = ['4000', '6001'];

/** Pays in for a store. */
export default function ValueAddedServicesPayConfirm({ params }: ScreenProps<Params>) {
  const { title, desc, paymentAmount, storeId } = params;
  const { closeScreen } = useScreen();
  const [payType, setPayType] = useState(ways[0].key);
  const [isPaying, send] = useSend();

  /** Goes to Alipay again, which takes the money for an order once. */
  const unsureOrder = useRef<string>(undefined);

  // Store, way and amount are fixed in the order at this point; paying a kept order again does not
  // send them anew.
  const newOrder = () =>
    callCenterWalletService.valueAddedServicesPay({ storeId, payType, price: paymentAmount }, true);

  async function payOrder() {
    // After an unclear outcome the service is not asked again, as a second order could be paid
    // beside the first.
    const order = unsureOrder.current ?? (await newOrder());
    if (!order) throw new Error('nothing to pay');
    // A call that fails becomes an answer with an empty status. That is neither paid nor in
    // `NOT_PAID`, so the order is kept.
    const { resultStatus, memo } = await alipay.pay(order).catch(() => ({ resultStatus: '', memo: '支付失败' }));
    if (resultStatus === PAID) return;
    // '6001' clears the ref, and the next press makes a new order. With an unlisted status the
    // same order goes to Alipay again.
    unsureOrder.current = NOT_PAID.includes(resultStatus) ? undefined : order;
    if (memo) Toast.fail(memo);
    // Returning here would look like a payment to `send`, as a plain return is how `payOrder`
    // reports one.
    throw new Error('not paid');
  }
  /** One order at a time, until Alipay has answered: nobody pays twice. */
  const pay = () =>
    send(payOrder, {
      leave() {
        Toast.success('支付成功');
        // Makes `StoreCallWallet` reload, so that its balance takes in the payment.
        events.emit('refreshCallCenterStoreDetail');
        closeScreen();
      },
    });

  return (
    <Page title={title} mainButton={{ text: '立即支付', onPress: pay, disabled: isPaying }}>
      <View style={styles.amount}>
        <Text style={styles.what}>{desc}</Text>
        <Text style={styles.price}>
          <Text style={styles.sign}>¥</Text>
          {paymentAmount}
        </Text>
      </View>
      <TitledCard title="请选择支付方式">
        {ways.map(({ key, name, Mark }) => (
          <Pressable
            key={key}
            style={styles.way}
            onPress={() => setPayType(key)}
            accessibilityRole="radio"
            aria-checked={key === payType}
          >
            <Mark size={scaleSize(52)} />
            <Text style={styles.name}>{name}</Text>
            <ChosenMark isChosen={key === payType} />
          </Pressable>
        ))}
      </TitledCard>
    </Page>
  );
}

/**
 * `name` fills the row between the logo and the mark, which puts the mark at the right edge.
 */
const styles = StyleSheet.create({
  amount: { alignItems: 'center', gap: scaleSize(16), paddingVertical: scaleSize(72) },
  what: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  price: { fontSize: setSpText(76), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  sign: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE },
  way: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20), minHeight: scaleSize(88) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});
