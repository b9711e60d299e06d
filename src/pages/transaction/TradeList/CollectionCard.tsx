/*
 * Sets three fee figures side by side: due, received and outstanding. The amounts come ready from
 * the order's `payInfo`; nothing is added up or subtracted here, so the three need not agree by
 * themselves. When `fee` is missing the card is still drawn, with `feeText` deciding what stands
 * for an undefined amount.
 */
import { StyleSheet, Text, View } from 'react-native';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { config } from '@/core/config';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { WarrantDetail } from '@/services/warrantRecords';
import { feeText } from '../parts/amounts';

/**
 * The sign appears only for an amount that is a number other than zero. For 500 the result is "+"
 * followed by `feeText(500)`; for 0 or undefined, where `Number` gives 0 or NaN, it is the bare
 * `feeText`.
 */
const signed = (sign: string, amount?: number) => (Number(amount) ? sign : '') + feeText(amount);

/** What the agency fee is, and what of it has come. */
export const CollectionCard = ({ fee }: { fee: WarrantDetail['payInfo'] }) => (
  <TitledCard title="收款信息" beside={<Company />}>
    <View style={styles.figures}>
      <Figure text={feeText(fee?.receivablePrice)} label="应收" />
      <View style={styles.dots} />
      <Figure text={signed('+', fee?.receivedPrice)} label="已收" />
      <Figure text={signed('-', fee?.unReceivedPrice)} label="未收" isDue={Number(fee?.unReceivedPrice) > 0} />
    </View>
  </TitledCard>
);

const Company = () => (
  <Text style={styles.company} numberOfLines={1}>
    {config.feeCompany}
  </Text>
);

/**
 * `isDue` only changes the colour. An undefined amount becomes NaN, which is not above 0, so it is
 * never highlighted.
 */
const Figure = ({ text, label, isDue }: { text: string; label: string; isDue?: boolean }) => (
  <View style={styles.figure}>
    <Text style={[styles.amount, isDue && styles.due]} numberOfLines={1}>
      {text}
    </Text>
    <Text style={styles.label}>{label}</Text>
  </View>
);

const styles = StyleSheet.create({
  company: { flexShrink: 1, marginLeft: scaleSize(20), fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  figures: { flexDirection: 'row', alignItems: 'center' },
  figure: { flex: 1, alignItems: 'center', gap: scaleSize(8) },
  amount: { fontSize: setSpText(38), fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  due: { color: TEXT_COLOR.TEXT_FF6010_COLOR },
  label: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  dots: {
    width: scaleSize(48),
    borderTopWidth: pixelRatio(2),
    borderStyle: 'dashed',
    borderColor: LINE_COLOR.LINE_DDDDDD,
  },
});
