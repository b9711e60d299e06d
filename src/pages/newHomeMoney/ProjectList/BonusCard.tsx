import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { TakeLookBonusItem } from '@/services/takeLookBonusService';
import { bonusText } from '../parts/moneyFormat';
import { BonusLine, BonusRowCard } from './BonusRowCard';
import { isAmong } from './selection';

interface Props {
  row: TakeLookBonusItem;
  /** While several are being chosen. */
  chosen?: readonly TakeLookBonusItem[];
  onPress: () => void;
  onClaim: () => void;
}

/** A take-look whose bonus can be claimed, or could have been. */
export function BonusCard({ row, chosen, onPress, onClaim }: Props) {
  const { isApply, newHouseName, newHouseId, lookPrize } = row;
  const expiry = expiryText(row.surplusDay);
  const amount = (
    <BonusLine label="带看奖金额">
      {lookPrize ? <Text style={styles.price}>{bonusText(lookPrize)}</Text> : ''}
    </BonusLine>
  );
  const showRules = () => NavigationService.goPage({ houseId: newHouseId }, 'TakeLookBonusRules');
  return (
    <BonusRowCard
      row={row}
      holdsButton
      onPress={onPress}
      before={chosen && <Tick name={newHouseName} isChosen={isAmong(chosen, row)} onPress={onPress} />}
      amount={
        chosen ? (
          amount
        ) : (
          <Pressable
            style={styles.amount}
            onPress={showRules}
            accessibilityRole="button"
            accessibilityHint="带看奖规则"
          >
            {amount}
            <ChevronRight size={scaleSize(28)} color={TEXT_COLOR.T_999} strokeWidth={1.75} style={styles.chevron} />
          </Pressable>
        )
      }
      foot={
        (expiry !== '' || isApply) && (
          <View style={styles.foot}>
            <Text style={styles.expiry}>{expiry}</Text>
            {isApply && <Button type="primary" line size="small" text="申请" style={styles.claim} onPress={onClaim} />}
          </View>
        )
      }
    />
  );
}

const Tick = ({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) => (
  <Pressable onPress={onPress} role="checkbox" aria-checked={isChosen} aria-label={name}>
    <ChosenMark isChosen={isChosen} />
  </Pressable>
);

function expiryText(surplusDay?: number | null) {
  if (surplusDay === undefined || surplusDay === null) return '';
  if (surplusDay === 0) return '当天过期';
  return surplusDay > 0 ? `${surplusDay}天过期` : '已过期';
}

const styles = StyleSheet.create({
  amount: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  price: { color: TEXT_COLOR.TEXT_PRICE_COLOR },
  /** Beside the amount, whose line keeps its distance from the card's edge. */
  chevron: { marginLeft: -scaleSize(16) },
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
