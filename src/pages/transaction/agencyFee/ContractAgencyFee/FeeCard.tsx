/*
 * Shows the state of an agency fee as a card: the unpaid total, the split between customer and
 * owner, what has been received, and the contract it belongs to. The amounts are drawn inside
 * LoadedPart, which is handed the caller's load, while the contract lines stand outside it and do
 * not depend on that load. Amounts are printed as they come, without rounding.
 */
import { StyleSheet, Text, View } from 'react-native';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { FeeAmounts } from '../feeAmounts';

interface Props {
  load: Load<FeeAmounts>;
  /**
   * Number and address come from the caller and not from the load; a missing or empty one is shown
   * as 暂无数据.
   */
  contractNo?: string;
  address?: string;
}

/** What is still owed of the fee, by whom, and for which contract. */
export const FeeCard = ({ load, contractNo, address }: Props) => (
  <View style={styles.card}>
    <LoadedPart load={load}>
      {({ unpaid, received, customerNoPayPrice, ownerNoPayPrice }) => (
        <>
          <View style={styles.total}>
            <Text style={styles.label}>未收代理费</Text>
            <Text style={styles.unpaid}>¥{unpaid}</Text>
          </View>
          <View style={styles.figures}>
            <Figure label="客户未付" amount={customerNoPayPrice} />
            <Figure label="业主未付" amount={ownerNoPayPrice} />
            <Figure label="已收" amount={received} />
          </View>
        </>
      )}
    </LoadedPart>
    <View style={styles.contract}>
      <Text style={styles.label}>合同编号 {contractNo || '暂无数据'}</Text>
      <Text style={styles.label}>物业地址 {address || '暂无数据'}</Text>
    </View>
  </View>
);

/**
 * An unknown amount must not look like a settled one: undefined gives "-", while 0 gives "¥0". The
 * split and the received sum can be undefined when their requests fail, although the unpaid total
 * is known.
 */
const Figure = ({ label, amount }: { label: string; amount?: number }) => (
  <View style={styles.figure}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.amount} numberOfLines={1}>
      {amount === undefined ? '-' : `¥${amount}`}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  card: {
    gap: scaleSize(32),
    marginTop: scaleSize(20),
    marginHorizontal: scaleSize(24),
    padding: scaleSize(32),
    borderRadius: scaleSize(20),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  total: { alignItems: 'center', gap: scaleSize(8) },
  unpaid: { fontSize: TEXT_FONTSIZE.TEXT_24_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_FF6010_COLOR },
  figures: { flexDirection: 'row' },
  figure: { flex: 1, alignItems: 'center', gap: scaleSize(8) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: scaleSize(40), color: TEXT_COLOR.T_999 },
  amount: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  contract: { paddingTop: scaleSize(24), borderTopWidth: 1, borderColor: LINE_COLOR.LINE_EEEEEE },
});
