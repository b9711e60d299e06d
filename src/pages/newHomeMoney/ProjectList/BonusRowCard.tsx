import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { TakeLookBonusItem } from '@/services/takeLookBonusService';
import { cardStyles } from '../parts/cards';
import { NO_VALUE } from '../parts/moneyFormat';

interface Props {
  row: TakeLookBonusItem;
  /** Left and right of the project's name. */
  before?: ReactNode;
  after?: ReactNode;
  /** Between the time of the take-look and the project's address. */
  amount?: ReactNode;
  /** Further lines. */
  times?: [label: string, value?: string][];
  foot?: ReactNode;
  holdsButton?: boolean;
  onPress: () => void;
}

/** A take-look in the lists of the bonus. */
export const BonusRowCard = ({ row, before, after, amount, times = [], foot, holdsButton, onPress }: Props) => (
  <PressableCard
    holdsButton={holdsButton}
    style={({ pressed }) => [cardStyles.card, styles.card, pressed && cardStyles.pressed]}
    onPress={onPress}
  >
    <View style={styles.title}>
      {before}
      <Text style={styles.name} numberOfLines={1}>
        {row.newHouseName}
      </Text>
      {after}
    </View>
    <DividerLine type={1} style={styles.rule} />
    <BonusLine label="报备单号">{row.reportNum}</BonusLine>
    <BonusLine label="带看时间">{row.takeLookTime}</BonusLine>
    {amount}
    <BonusLine label="楼盘地址">{row.newHouseAddress}</BonusLine>
    <BonusLine label="报备门店">{[row.storeName, row.agentName].filter(Boolean).join('-')}</BonusLine>
    {times.map(([label, value]) => (
      <BonusLine key={label} label={label}>
        {value}
      </BonusLine>
    ))}
    {foot && (
      <>
        <DividerLine type={1} style={styles.rule} />
        {foot}
      </>
    )}
  </PressableCard>
);

export const BonusLine = ({ label, children }: { label: string; children?: ReactNode }) => (
  <Text style={styles.line} numberOfLines={1}>
    <Text style={styles.label}>{label}：</Text>
    {children || NO_VALUE}
  </Text>
);

const styles = StyleSheet.create({
  card: { paddingVertical: scaleSize(20) },
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    height: scaleSize(60),
    marginHorizontal: scaleSize(24),
  },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  rule: { marginVertical: scaleSize(12) },
  line: {
    marginHorizontal: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(52),
    color: TEXT_COLOR.T_333,
  },
  label: { color: TEXT_COLOR.T_999 },
});
