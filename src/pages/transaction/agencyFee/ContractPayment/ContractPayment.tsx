/*
 * Shows the payment code for an amount, lets the user change that amount, and finds out on leaving
 * by the arrow whether money has come. usePaymentCode owns the picture and its price;
 * useLeavingCode is given that price on every render, so it learns of each amount a code was shown
 * for. If a payment is found, the success screen takes the place of this one. The dialog keeps its
 * text here, apart from the price in force, until the user confirms.
 */
import ScanLine from 'lucide-react-native/icons/scan-line';
import SquarePen from 'lucide-react-native/icons/square-pen';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Dialog, type DialogHandle } from '@/component/PQComponent/Dialog';
import { Toast } from '@/component/PQComponent/Toast';
import { CodePage } from '@/component/shared/codes/CodePage';
import { NO_AMOUNT } from '@/core/feeRules';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { Validators } from '@/core/Validators';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { CollectionRequest } from '@/services/collectionService';
import { BrandLine } from '../BrandLine';
import { AmountEntry } from './AmountEntry';
import { useLeavingCode } from './useLeavingCode';
import { usePaymentCode } from './usePaymentCode';

/**
 * Carries the payment request itself, from which the code is made, together with the sums from
 * before it, against which receipts are judged on leaving.
 */
interface Params extends CollectionRequest {
  /** What had come before this payment, in 元, if that is known. */
  rentel?: number;
  /** What was still owed then, in 元. */
  restPrice: number;
  /** A rental. */
  type: boolean;
  ContractNo?: string;
  HouseAddress?: string;
  HouseId?: string;
}

/** The code that the payer scans. */
export default function ContractPayment({ params }: ScreenProps<Params>) {
  const { contractId, payRole, rentel, restPrice, type: isRental, ContractNo, HouseAddress, HouseId } = params;
  // The price in params is just the starting one. After a change, code.price is the amount in
  // force, so the page and the leaving check read that.
  const code = usePaymentCode(params, isRental);
  const leave = useLeavingCode({
    contractId,
    payRole,
    price: code.price,
    receivedBefore: rentel,
    restPrice,
    // Replaces the code instead of stacking on it, so that closing the success screen leads to the
    // collection screen and not to a code already paid.
    onPaid: (amount, isAllPaid) =>
      NavigationService.replacePage({ amount, isAllPaid, contractId, type: isRental, HouseId }, 'ContractPaySuccess'),
  });

  const dialog = useRef<DialogHandle>(null);
  const [priceText, setPriceText] = useState('');
  const edit = () => {
    // Starts from the amount in force each time, so text from an abandoned or refused edit does
    // not come back.
    setPriceText(String(code.price));
    dialog.current?.open();
  };
  // Two checks follow each other: the text must pass as a number here, then changeAmount compares
  // the amount with freshly loaded debts. If either refuses, the code and price shown stay as they
  // were.
  const rightClick = () => {
    if (Validators.NumberRegular(priceText)) code.changeAmount(Number(priceText));
    else Toast.show(NO_AMOUNT);
  };

  // The code area has three states: a picture, a retry link when there is neither a picture nor a
  // request running, and blank while the first code is being made. A picture that fails to load is
  // withdrawn, which keeps the price and brings up the retry link. During a change of amount the
  // old picture stays until the new one arrives, and editing is disabled meanwhile.
  return (
    <>
      <CodePage title="收款码" backClick={leave}>
        <BrandLine name="VUva" />
        <View style={styles.facts}>
          <Fact label="合同编号" text={ContractNo} />
          <Fact label="物业地址" text={HouseAddress} />
        </View>
        <View style={styles.code}>
          {code.picture ? (
            <View role="img" aria-label="收款码">
              <NetworkPicture uri={code.picture} style={styles.code} isWhole onError={code.withdraw} />
            </View>
          ) : (
            !code.isMaking && (
              <Pressable onPress={code.makeAgain} accessibilityRole="button">
                <Text style={styles.failed}>加载失败，点击重新加载</Text>
              </Pressable>
            )
          )}
        </View>
        <Text style={styles.price}>¥{code.price}</Text>
        <Pressable style={styles.line} onPress={edit} disabled={code.isMaking} accessibilityRole="button">
          <Text style={styles.link}>修改金额</Text>
          <SquarePen size={scaleSize(28)} color={TEXT_COLOR.THEME} />
        </Pressable>
        <View style={styles.line}>
          <ScanLine size={scaleSize(32)} color={TEXT_COLOR.T_999} />
          <Text style={styles.hint}>扫一扫收取代理费</Text>
        </View>
      </CodePage>
      <Dialog
        ref={dialog}
        type="confirm"
        contentComponent={<AmountEntry value={priceText} onChangeText={setPriceText} />}
        onConfirm={rightClick}
      />
    </>
  );
}

/**
 * Missing and empty text both become 暂无数据, since the number and address are optional params.
 */
const Fact = ({ label, text }: { label: string; text?: string }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.text}>{text || '暂无数据'}</Text>
  </View>
);

/**
 * The code style sizes both the frame and the picture, so the page does not jump when the picture
 * gives way to the retry link.
 */
const styles = StyleSheet.create({
  facts: {
    alignSelf: 'stretch',
    gap: scaleSize(12),
    marginHorizontal: scaleSize(40),
    padding: scaleSize(24),
    borderRadius: scaleSize(12),
    backgroundColor: '#F5F6F8',
  },
  fact: { flexDirection: 'row', gap: scaleSize(24) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: scaleSize(40), color: TEXT_COLOR.T_999 },
  text: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: scaleSize(40), color: TEXT_COLOR.TITLE },
  code: { width: scaleSize(400), height: scaleSize(400), alignItems: 'center', justifyContent: 'center' },
  failed: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  price: { fontSize: TEXT_FONTSIZE.TEXT_24_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_E64340_COLOR },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  link: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
  hint: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
});
