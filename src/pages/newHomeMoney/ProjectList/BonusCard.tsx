/*
 * Fills the slots of `BonusRowCard` for a take-look in the list of claimable ones. Whether
 * `chosen` is given decides the form: with it the card has a tick and a plain amount, without it
 * the amount is a button that opens the bonus rules of the project.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, Text } from 'react-native';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import type { TakeLookBonusItem } from '@/services/takeLookBonusService';
import { bonusText } from '../parts/moneyFormat';
import { BonusLine, BonusRowCard } from './BonusRowCard';
import { isAmong } from './selection';

interface Props {
  row: TakeLookBonusItem;
  /** While several are being chosen. */
  chosen?: readonly TakeLookBonusItem[];
  /**
   * Serves the card and its tick alike, so while choosing both toggle the row.
   */
  onPress: () => void;
  onClaim: () => void;
}

/** A take-look whose bonus can be claimed, or could have been. */
export function BonusCard({ row, chosen, onPress, onClaim }: Props) {
  const { newHouseName, newHouseId, lookPrize } = row;
  // A missing or zero bonus passes an empty text, for which `BonusLine` puts `NO_VALUE`.
  const amount = (
    <BonusLine label="带看奖金额">
      {lookPrize ? <Text style={styles.price}>{bonusText(lookPrize)}</Text> : ''}
    </BonusLine>
  );
  const showRules = () => NavigationService.goPage({ houseId: newHouseId }, 'TakeLookBonusRules');
  // `holdsButton` is set even if nothing can be claimed, since the tick or the amount is pressable
  // too. An empty `chosen` is still truthy, so the ticks show before the first choice.
  return (
    <BonusRowCard
      row={row}
      holdsButton
      onPress={onPress}
      onClaim={onClaim}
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
    />
  );
}

/**
 * The mark has no text of its own, so the project's name labels the checkbox.
 */
const Tick = ({ name, isChosen, onPress }: { name: string; isChosen: boolean; onPress: () => void }) => (
  <Pressable onPress={onPress} role="checkbox" aria-checked={isChosen} aria-label={name}>
    <ChosenMark isChosen={isChosen} />
  </Pressable>
);

const styles = StyleSheet.create({
  amount: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start' },
  price: { color: TEXT_COLOR.TEXT_PRICE_COLOR },
  /** Beside the amount, whose line keeps its distance from the card's edge. */
  chevron: { marginLeft: -scaleSize(16) },
});
