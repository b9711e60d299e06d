/*
 * Checks how typed text is cut to a number's length, and which results can be called.
 */
import { answerNumberIn, isAnswerNumber } from './callCenterDictionary';

// In the second row twelve digits starting with 1 lose the last one.
test.each([
  ['13812345678', '13812345678', true],
  ['138123456789', '13812345678', true],
  ['12812345678', '12812345678', false],
  ['051265881234', '051265881234', true],
  ['0512-65881234', '0512-65881234', true],
  ['0512', '0512', false],
  ['', '', false],
])('of "%s" the field takes "%s", where somebody can be called: %p', (typed, number, isOne) => {
  expect(answerNumberIn(typed)).toBe(number);
  expect(isAnswerNumber(number)).toBe(isOne);
});
