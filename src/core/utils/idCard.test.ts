/*
 * Checks which identity-card numbers pass, in both the 18-character and the 15-digit form.
 */
import { verifyIDCard } from './idCard';

// For the first card the weighted digits add up to 167; 167 % 11 is 2, and position 2 of the check
// characters is X.
test.each([
  ['11010519491231002X', true, 'a check character'],
  ['11010519491231002x', true, 'a small check character'],
  ['110105194912310021', false, 'a wrong check character'],
  ['320503670401001', true, 'an old card'],
  ['32050367040100X', false, 'an old card with a letter'],
  ['3205036704010012', false, '16 characters'],
  ['990105194912310025', false, 'no such province'],
  ['110105194913310026', false, 'no such month'],
  ['', false, 'nothing'],
])('%s is valid: %p (%s)', (card, isValid) => expect(verifyIDCard(card)).toBe(isValid));
