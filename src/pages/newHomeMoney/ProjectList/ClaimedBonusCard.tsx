/*
 * Fills `BonusRowCard` for a claim already made: the coloured status goes after the name, the time
 * of the claim below, and a tap opens the detail page by the take-look's id.
 */
import { StyleSheet, Text } from 'react-native';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { returnTakeLookBonusColor } from '@/core/utils/statusDictionaries';
import type { TakeLookBonusItem } from '@/services/takeLookBonusService';
import { BonusRowCard } from './BonusRowCard';

/**
 * The status code from which the card also shows when the money was paid.
 */
const PAID = 50;

interface Props {
  row: TakeLookBonusItem;
  /** Again, after a refusal. */
  onClaim: () => void;
}

/** A claimed bonus; a tap tells more. */
export const ClaimedBonusCard = ({ row, onClaim }: Props) => (
  <BonusRowCard
    row={row}
    after={<Text style={[styles.status, { color: returnTakeLookBonusColor(row.status) }]}>{row.statusDec}</Text>}
    times={[
      ['申请时间', row.applyTime],
      ...(row.status === PAID ? [['打款时间', row.paymentTime] as [string, string]] : []),
    ]}
    onPress={() => NavigationService.goPage({ takeLookId: row.takeLookId }, 'ProjectDetail')}
    onClaim={onClaim}
  />
);

const styles = StyleSheet.create({ status: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE } });
