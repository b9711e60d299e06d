/*
 * Draws the money side of a split: contract number and price on the left, the user's profit on the
 * right. The number is a link that leads to the contract by way of `openContract`. The split's
 * status only colours the profit, green for `CREDITED` and amber otherwise; its caption comes from
 * the caller. A missing price shows as 0, a missing profit as 0.00.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SplitRecord } from '@/services/partnerService';
import { CREDITED } from './splitStates';

/**
 * Decides the unit of the price and the word that the contract's page is given. Type 2 with a
 * price of 3500 reads 3500元/月; any other type counts as a sale, so type 1 with 320 reads 320万.
 */
const RENTAL = 2;

function openContract({ contractIsValid, contractId, contractType, houseId, houseName }: SplitRecord) {
  // A missing flag counts as invalid too. `void` drops whatever the toast returns, so the function
  // has no result on either way out.
  if (!contractIsValid) return void Toast.show('合同已无效，暂不支持查看');
  NavigationService.goPage(
    { id: contractId, contractType: contractType === RENTAL ? '租赁' : '二手', HouseId: houseId, HouseName: houseName },
    'LContractDetail',
  );
}

/** What was paid for the house, by contract, and what the user earns on it. */
export const SplitFacts = ({ split, profitTitle }: { split: SplitRecord; profitTitle: string }) => (
  <View style={styles.facts}>
    <View style={styles.deal}>
      <Pressable onPress={() => openContract(split)} hitSlop={8} accessibilityRole="link">
        <Text style={styles.text} numberOfLines={1}>
          合同编号：<Text style={styles.link}>{split.contractCode ?? '-'}</Text>
        </Text>
      </Pressable>
      <Text style={styles.price}>
        {split.price ?? 0}
        <Text style={styles.unit}>{split.contractType === RENTAL ? '元/月' : '万'}</Text>
      </Text>
    </View>
    <View style={[styles.profit, split.status === CREDITED && styles.credited]}>
      <Text style={styles.name}>{profitTitle}</Text>
      <Text style={[styles.amount, split.status === CREDITED && styles.creditedText]}>{split.profit ?? '0.00'}</Text>
    </View>
  </View>
);

/**
 * `unit` is nested in `price` and inherits its style: the colour is kept, while size and weight
 * have to be set back here.
 */
const styles = StyleSheet.create({
  facts: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  deal: { flex: 1, gap: scaleSize(8) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  link: { color: TEXT_COLOR.THEME },
  price: { fontSize: setSpText(34), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, fontWeight: '400' },
  profit: {
    alignItems: 'flex-end',
    gap: scaleSize(4),
    paddingHorizontal: scaleSize(16),
    paddingVertical: scaleSize(10),
    borderRadius: scaleSize(10),
    backgroundColor: '#FFF6E3',
  },
  credited: { backgroundColor: '#E6F5F0' },
  name: { fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_666 },
  amount: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: '#C97B06' },
  creditedText: { color: '#1F9A80' },
});
