/*
 * Draws one statement as a card that is pressable as a whole: its number, the total, the way of
 * payment and the steps it has gone through. It holds no state and leaves to the caller what a
 * press does. Card, title and sum come from the parts that the detail page uses too, but here the
 * steps have rings above them.
 */
import { StyleSheet, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { InfoRow } from '@/component/shared/details/InfoRow';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR } from '@/core/ThemeTokens';
import type { ShopSettlement } from '@/services/shopSettlementService';
import { CardTitle, cardStyles, SumRow } from '../parts/cards';
import { moneyFormat, NO_VALUE } from '../parts/moneyFormat';
import { SettlementSteps } from '../parts/SettlementSteps';

interface Props {
  settlement: ShopSettlement;
  onPress: () => void;
}

/** A statement in its list. */
export const SettlementCard = ({ settlement, onPress }: Props) => (
  <PressableCard style={({ pressed }) => [cardStyles.card, pressed && cardStyles.pressed]} onPress={onPress}>
    <CardTitle text={settlement.settlementNo ?? ''} />
    <SumRow title="本次总计可结" text={moneyFormat(settlement.totalAmount)} />
    <InfoRow title={['结佣方式']} content={[settlement.commissionTypeDesc || NO_VALUE]} />
    <View style={styles.rule} />
    <View style={styles.steps}>
      <SettlementSteps status={settlement.auditStatus} hasMarks />
    </View>
  </PressableCard>
);

/**
 * `rule` is an empty view of which only the dotted top border is seen.
 */
const styles = StyleSheet.create({
  steps: { marginHorizontal: scaleSize(16) },
  rule: {
    marginVertical: scaleSize(24),
    marginHorizontal: scaleSize(24),
    borderTopWidth: pixelRatio(1),
    borderStyle: 'dotted',
    borderColor: LINE_COLOR.LINE_DDDDDD,
  },
});
