/*
 * Builds the buttons for a clue from its numeric state, with the conversions first and the call
 * last; the call is offered in every state.
 */
import type { ClueType } from '@/services/callCenterRecords';
import type { CardAction } from './ClueCard';
import { mayAddHouses } from './useClueConversion';

/**
 * States in which a conversion is no longer offered: 2 drops the house, 3 the customer, and 4
 * both.
 */
const BECAME = { house: [2, 4], customer: [3, 4] };

interface Doing {
  convert: (into: ClueType) => void;
  call: () => void;
}

/** What can be made of a clue in that state. */
export const conversionsOf = (state: number, convert: Doing['convert']): CardAction[] => [
  ...(mayAddHouses() && !BECAME.house.includes(state)
    ? [{ text: '转房源', line: true, onPress: () => convert('house') }]
    : []),
  ...(BECAME.customer.includes(state)
    ? []
    : [{ text: '转客源', type: 'primary' as const, line: true, onPress: () => convert('customer') }]),
];

export const clueActions = (state: number, { convert, call }: Doing): CardAction[] => [
  ...conversionsOf(state, convert),
  { text: '打电话', type: 'primary', onPress: call },
];
