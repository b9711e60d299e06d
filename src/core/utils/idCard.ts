const PROVINCES = /^(1[1-5]|2[1-3]|3[1-7]|4[1-6]|5[0-4]|6[1-5]|71|81|82|91)/;
const DAY = '(0[1-9]|1[0-2])(0[1-9]|[12]\\d|3[01])';
const OLD_CARD = new RegExp(`^\\d{8}${DAY}\\d{3}$`);
const CARD = new RegExp(`^\\d{6}(18|19|20)\\d{2}${DAY}\\d{3}[\\dXx]$`);

const WEIGHTS = [7, 9, 10, 5, 8, 4, 2, 1, 6, 3, 7, 9, 10, 5, 8, 4, 2];

/** GB 11643: the last character follows from the 17 digits before it. */
function hasCheckCharacter(card: string) {
  const sum = WEIGHTS.reduce((total, weight, i) => total + weight * Number(card[i]), 0);
  return '10X98765432'[sum % 11] === card[17].toUpperCase();
}

/** A mainland identity-card number: 18 characters, or the 15 digits of the old cards. */
export function verifyIDCard(card?: string | null) {
  if (!card || !PROVINCES.test(card)) return false;
  return OLD_CARD.test(card) || (CARD.test(card) && hasCheckCharacter(card));
}

/** Its owner's day of birth, as YYYY-MM-DD. Cards of 15 digits leave the century out. */
export function birthdayOn(card = '') {
  if (!CARD.test(card) && !OLD_CARD.test(card)) return undefined;
  const digits = card.length === 15 ? `19${card.slice(6, 12)}` : card.slice(6, 14);
  return `${digits.slice(0, 4)}-${digits.slice(4, 6)}-${digits.slice(6)}`;
}
