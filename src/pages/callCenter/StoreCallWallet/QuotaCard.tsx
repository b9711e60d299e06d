/*
 * Sells quotas to a store: a quantity is stepped or typed, its total is shown, and the purchase
 * goes to the service. The rules for steps, totals and valid quantities come from `walletRules`,
 * which accept both numbers and typed text. After a purchase an event makes `StoreCallWallet` load
 * the detail again, and the new counts come back through `detail`.
 */
import Minus from 'lucide-react-native/icons/minus';
import Plus from 'lucide-react-native/icons/plus';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { FieldInput } from '@/component/PQComponent/FieldInput';
import { IconButton } from '@/component/PQComponent/IconButton';
import { Toast } from '@/component/PQComponent/Toast';
import { FactRow } from '@/component/shared/details/FactRow';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { NUMBERS } from '@/component/shared/forms/entryRows';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type CallCenterStoreDetail, callCenterWalletService } from '@/services/callCenterWalletService';
import { type Entered, isQuantity, stepped, totalOf } from './walletRules';

/** Buys quotas, each of which lets one person of the store call for a year. */
export function QuotaCard({ detail }: { detail: CallCenterStoreDetail }) {
  // Missing counts show as 0. The price has no default, so that a missing one shows as '-', while
  // the total then reads 0.
  const { storeId, quotaCapita, allQuotaNum = 0, useQuotaNum = 0 } = detail;
  // A number after a step, a string after typing. It may be empty while somebody retypes it;
  // `isQuantity('')` is false, which disables the button until there is a quantity again.
  const [quantity, setQuantity] = useState<Entered>(1);
  const [isBuying, run] = useBusy();

  const buy = () =>
    run(async () => {
      try {
        // The price per quota is sent along with the quantity, and not the total.
        await callCenterWalletService.purchaseQuota({ quotaBuyNum: quantity, quotaCapita, storeId });
      } catch {
        // Leaves before the success message and the reset, so the chosen quantity is still there
        // for another try.
        return;
      }
      Toast.success('购买成功');
      // `StoreCallWallet` listens to this and reloads; without it the balance and the quota counts
      // would stay as they were before the purchase.
      events.emit('refreshCallCenterStoreDetail');
      setQuantity(1);
    });

  // At a price of 19.9 and a typed '3', the total is 1990 cents times 3, shown as 59.7. Text that
  // fails the pattern is not stored, so the field goes on showing the last quantity. Stepping down
  // from 1 or from an empty field leads to 1. A typed '0' can stand in the field, but the button
  // is disabled for it.
  return (
    <TitledCard title="开通服务">
      <View style={styles.service}>
        <Text style={styles.name}>呼叫中心 门店配额</Text>
        <Text style={styles.price}>
          <Text style={styles.unit}>¥ </Text>
          {quotaCapita ?? '-'}
          <Text style={styles.unit}>元/人/年</Text>
        </Text>
        <FactRow label="已有总配额：" value={`${allQuotaNum}个`} />
        <FactRow label="已使用配额：" value={`${useQuotaNum}个`} />
      </View>
      <View style={styles.row}>
        <Text style={styles.label}>数量</Text>
        <IconButton
          icon={Minus}
          label="减少数量"
          color={TEXT_COLOR.THEME}
          onPress={() => setQuantity(stepped(quantity, -1))}
        />
        <FieldInput
          value={String(quantity)}
          onChangeText={(text) => NUMBERS.whole.test(text) && setQuantity(text)}
          keyboardType="number-pad"
          maxLength={3}
          accessibilityLabel="数量"
          isClear={false}
          height={scaleSize(64)}
          inputViewStyle={styles.quantity}
          inputStyle={styles.count}
        />
        <IconButton
          icon={Plus}
          label="增加数量"
          color={TEXT_COLOR.THEME}
          onPress={() => setQuantity(stepped(quantity, 1))}
        />
      </View>
      <View style={styles.row}>
        <Text style={styles.label}>合计：</Text>
        <Text style={styles.price}>
          <Text style={styles.unit}>¥</Text>
          {totalOf(quotaCapita, quantity)}
        </Text>
      </View>
      <Button
        type="primary"
        isWide
        text={`购买(${quantity})`}
        disabled={!isQuantity(quantity) || isBuying}
        onPress={buy}
      />
    </TitledCard>
  );
}

/**
 * `unit` sets just a size, because a text nested in another inherits its weight and colour.
 * `label` takes the free width of a row, while `quantity` keeps its fixed one.
 */
const styles = StyleSheet.create({
  service: {
    gap: scaleSize(8),
    padding: scaleSize(28),
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR,
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  price: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20), minHeight: scaleSize(64) },
  label: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  quantity: {
    flexGrow: 0,
    flexBasis: scaleSize(120),
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
  },
  count: { textAlign: 'center' },
});
