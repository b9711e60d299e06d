/*
 * Lays out the card that both bonus lists share: the project's name, the facts of the take-look,
 * and at the foot the expiry with the claim button. The lists differ only in what they pass into
 * the slots and in the handlers. `BonusLine` is exported so that a line put into a slot looks like
 * the card's own.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { TakeLookBonusItem } from '@/services/takeLookBonusService';
import { cardStyles } from '../parts/cards';
import { NO_VALUE } from '../parts/moneyFormat';

/**
 * The labels in `times` also serve as React keys, so they must differ within a card.
 */
interface Props {
  row: TakeLookBonusItem;
  /** Left and right of the project's name. */
  before?: ReactNode;
  after?: ReactNode;
  /** Between the time of the take-look and the project's address. */
  amount?: ReactNode;
  /** Further lines. */
  times?: [label: string, value?: string][];
  /**
   * Tells of buttons inside the slots. The claim button needs no mention, as `row.isApply` is
   * counted in as well.
   */
  holdsButton?: boolean;
  onPress: () => void;
  onClaim: () => void;
}

/** A take-look in the lists of the bonus, which is claimed here for as long as that is possible. */
export const BonusRowCard = ({ row, before, after, amount, times = [], holdsButton, onPress, onClaim }: Props) => (
  <PressableCard
    holdsButton={holdsButton || row.isApply}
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
    <ClaimLine row={row} onClaim={onClaim} />
  </PressableCard>
);

/**
 * The foot of the card. The expiry text is rendered even when empty, because `space-between` needs
 * a first child to keep the button at the right edge.
 */
function ClaimLine({ row: { surplusDay, isApply }, onClaim }: Pick<Props, 'row' | 'onClaim'>) {
  const expiry = expiryText(surplusDay);
  // With neither an expiry nor a claim the divider goes too. An expired row that can't be claimed
  // still gets its foot, reading 已过期.
  if (!expiry && !isApply) return null;
  return (
    <>
      <DividerLine type={1} style={styles.rule} />
      <View style={styles.foot}>
        <Text style={styles.expiry}>{expiry}</Text>
        {isApply && <Button type="primary" line size="small" text="申请" style={styles.claim} onPress={onClaim} />}
      </View>
    </>
  );
}

/**
 * Words the days left: 3 gives "3天过期", 0 gives "当天过期" and -1 gives "已过期".
 */
function expiryText(surplusDay?: number | null) {
  // Compares with undefined and null by name, since a plain falsy test would also swallow 0, the
  // last day.
  if (surplusDay === undefined || surplusDay === null) return '';
  if (surplusDay === 0) return '当天过期';
  return surplusDay > 0 ? `${surplusDay}天过期` : '已过期';
}

/**
 * Anything falsy becomes `NO_VALUE`. The line for the store relies on this: with store and agent
 * both missing, its joined text is empty.
 */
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
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(60),
    marginHorizontal: scaleSize(24),
  },
  expiry: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  claim: { width: scaleSize(136), height: scaleSize(56) },
});
