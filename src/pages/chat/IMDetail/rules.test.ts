/*
 * Holds the text rules of the chat to tables of input and expected result.
 */
import { priceParts, typedText, withoutLastCharacter } from './rules';

// 120.50 shortens to 120.5, five characters, so the unit starts at the sixth and keeps the 0.
test.each([
  ['120万', '120', '万'],
  ['120.50万', '120.5', '0万'],
  ['15000 元/m²', '15000', ' 元/m²'],
  ['价格待定', '价格待定', ''],
  ['', '价格待定', ''],
  ['元/月', '价格待定', ''],
  ['面议', '面议', ''],
])('the price %p reads %p and %p', (text, price, unit) => expect(priceParts(text)).toEqual({ price, unit }));

test.each([
  ['好的', '好'],
  ['好😀', '好'],
  ['😀☺️', '😀'],
  ['👍👍🏽', '👍'],
  ['家👨‍👩‍👧', '家'],
  ['🇨🇳🇨🇳', '🇨🇳'],
  ['', ''],
])('one character less than %p is %p', (text, rest) => expect(withoutLastCharacter(text)).toBe(rest));

// The second case shows that "[null]" must be all that was added.
test('an emoji that a keyboard cannot write is named', () => {
  expect(typedText('好[null]', '好')).toBe('好[表情]');
  expect(typedText('好的[null]', '好')).toBe('好的[null]');
});
