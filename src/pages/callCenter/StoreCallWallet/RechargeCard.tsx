/*
 * Takes an amount, from a preset or typed, checks it with `rechargeFault` and opens the
 * confirmation page, where the payment itself happens. Presets and field share one state: pressing
 * 50 writes 50 into the field, and typing 50 marks the preset.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Toast } from '@/component/PQComponent/Toast';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { NumberRow } from '@/component/shared/forms/entryRows';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type Entered, rechargeFault } from './walletRules';

/**
 * Shown in this order. The amounts serve as React keys too, so none may occur twice.
 */
const presets = [30, 50, 100, 200];

/** Pays in for the store. */
export function RechargeCard({ storeId }: { storeId: string }) {
  // A number from a preset, a string from the field; empty means that nothing is chosen yet.
  const [amount, setAmount] = useState<Entered>('');

  const recharge = () => {
    const fault = rechargeFault(amount);
    // An empty amount and one of 10001 end here with their message, while 10000 still passes.
    if (fault) return void Toast.show(fault);
    NavigationService.goPage(
      { title: '充值', desc: '充值金额', paymentAmount: amount, storeId },
      'ValueAddedServicesPayConfirm',
    );
  };

  return (
    <TitledCard title="充值">
      <SideScroller contentContainerStyle={styles.presets}>
        {presets.map((preset) => {
          // `Number` lets a typed '50' match the preset 50. An empty field has to be ruled out
          // first, as `Number('')` is 0 and would mark a preset of 0.
          const isChosen = amount !== '' && Number(amount) === preset;
          return (
            <Pressable
              key={preset}
              style={[styles.preset, isChosen && styles.chosen]}
              onPress={() => setAmount(preset)}
              accessibilityRole="radio"
              aria-checked={isChosen}
            >
              <Text style={[styles.amount, isChosen && styles.chosenAmount]}>
                <Text style={styles.sign}>¥</Text>
                {preset}
              </Text>
            </Pressable>
          );
        })}
      </SideScroller>
      <NumberRow
        title="自定义金额"
        placeholder="请输入，0-10000元数字"
        maxLength={5}
        value={String(amount)}
        onChangeText={setAmount}
      />
      <Button type="primary" line isWide text={`门店充值 ${amount === '' ? '' : `¥ ${amount}`}`} onPress={recharge} />
    </TitledCard>
  );
}

/**
 * Presets grow to fill the row, but do not shrink below `minWidth`. `chosen` comes later in the
 * style array and so replaces the border colour.
 */
const styles = StyleSheet.create({
  presets: { flexGrow: 1, gap: scaleSize(20) },
  preset: {
    minWidth: scaleSize(152),
    flexGrow: 1,
    height: scaleSize(104),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(12),
    borderWidth: pixelRatio(2),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  chosen: { borderColor: TEXT_COLOR.THEME, backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR },
  amount: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  chosenAmount: { color: TEXT_COLOR.THEME },
  sign: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
});
