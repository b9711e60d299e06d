/*
 * Tests which half-typed texts a price field accepts, apart from the stricter question whether a
 * text is a price.
 */
import { isPrice, isPriceText } from './priceInput';

test('a field takes amounts with two decimals below the limit', () => {
  const taken = ['', '-', '0', '12', '12.', '12.5', '0.05', '-3', '99999.99'];
  // '100000' fits the pattern and fails because the limit itself is excluded.
  const refused = ['012', '12.345', '.5', '1a', '--', '100000'];
  expect([...taken, ...refused].filter((text) => isPriceText(text, 100_000))).toEqual(taken);
});

test('only what is above nothing is a price', () => {
  expect(['', '-', '0', '0.00', '-3', '12.', '0.05'].filter(isPrice)).toEqual(['12.', '0.05']);
});
