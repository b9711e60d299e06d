import { convertCurrency } from '@/core/utils/chineseNumerals';
import type { ContractValue, RentDraft } from '../parts/rentDraft';

const cents = (amount: unknown) => Math.round(Number(amount ?? 0) * 100);

/** Both fees together have to be half a month's rent at least. */
export const isFeeEnough = ({ c4_1, c6_1, c6_4 }: ContractValue) => (cents(c6_1) + cents(c6_4)) * 2 >= cents(c4_1);

const text = (value: unknown) => String(value ?? '');

/** One that was never entered reads as nothing owed, one that was erased is left open. */
const inCapitals = (amount: unknown) => convertCurrency(amount === undefined || amount === null ? 0 : text(amount));

const amountKeys = ['c1_2', 'c4_1', 'c4_7', 'c6_1', 'c6_4'];

/** A point that no decimals follow was left behind while typing. */
const withoutOpenPoints = (value: ContractValue): ContractValue => ({
  ...value,
  ...Object.fromEntries(
    amountKeys.filter((key) => text(value[key]).endsWith('.')).map((key) => [key, text(value[key]).slice(0, -1)]),
  ),
});

/** The contract with everything that follows from its terms. */
export function withAmounts(draft: RentDraft): RentDraft {
  const value = withoutOpenPoints(draft.value);
  const { c1_1_1, c1_1_2, c4_1, c4_7, c6_1, c6_4 } = value;
  return {
    ...draft,
    value: {
      ...value,
      c4_2: inCapitals(c4_1),
      c4_8: inCapitals(c4_7),
      c6_2: inCapitals(c6_1),
      c6_5: inCapitals(c6_4),
    },
    contractBase: {
      ...draft.contractBase,
      expandInfo: {
        contractPrice: text(c4_1),
        ownerPrice: text(c6_1),
        customerPrice: text(c6_4),
        contractAddress: text(c1_1_1) + text(c1_1_2),
      },
    },
  };
}
