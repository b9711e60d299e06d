/**
 * Writes numbers in Chinese, in everyday characters or in those of contracts. Both ways share
 * `read`, which handles whole numbers only; each caller splits off the decimals and deals with
 * zero itself, because `read` gives an empty text for it.
 */
interface Numerals {
  digits: string;
  /** Of the places within a group of four. */
  places: readonly string[];
  groups: readonly string[];
}

const EVERYDAY: Numerals = {
  digits: '零一二三四五六七八九',
  places: ['', '十', '百', '千'],
  groups: ['', '万', '亿', '兆'],
};
const FINANCIAL: Numerals = {
  digits: '零壹贰叁肆伍陆柒捌玖',
  places: ['', '拾', '佰', '仟'],
  groups: ['', '万', '亿', '兆'],
};
const DECIMAL_UNITS = ['角', '分', '毫', '厘'];

/** Reads a whole number aloud: one 零 for zeros before another digit, none for those at the end. */
function read(integer: string, { digits, places, groups }: Numerals) {
  let text = '';
  let zeros = 0;
  for (let i = 0; i < integer.length; i++) {
    const place = integer.length - 1 - i;
    if (integer[i] === '0') zeros += 1;
    else {
      // A run of zeros is written only once a digit follows: 1001 gives 一千, then 零一.
      text += (zeros ? digits[0] : '') + digits[Number(integer[i])] + places[place % 4];
      zeros = 0;
    }
    // Ends a group of four with its unit unless all four digits were zeros: 100000000 gets 亿 but
    // no 万.
    if (place % 4 === 0 && zeros < 4) text += groups[place / 4] ?? '';
  }
  return text;
}

export function numberToChinese<T extends number | string>(value: T): T | string {
  // The number 0 comes back as a number; the text "0" goes on and reads 零.
  if (!value) return value;
  const [integer, fraction = ''] = String(value).split('.');
  const { digits } = EVERYDAY;
  return (read(integer, EVERYDAY) || digits[0]) + [...fraction].map((digit) => digits[Number(digit)]).join('');
}

/** An amount in the capital characters of contracts. */
export function convertCurrency(amount?: number | string | null) {
  if (amount === '' || amount === undefined || amount === null) return '';
  const value = Number(amount);
  if (value >= 1e15) return '';
  // Negated so that `NaN`, which fails every comparison, ends here too.
  if (!(value >= 0.0001)) return '零元整';

  // Between these limits `String` writes no exponent, so splitting at the point is enough.
  const [integer, decimals = ''] = String(value).split('.');
  // Further decimals are cut off, not rounded.
  const fraction = decimals.slice(0, 4).replace(/0+$/, '');
  const yuan = integer === '0' ? '' : `${read(integer, FINANCIAL)}元`;
  if (!fraction) return `${yuan}整`;
  // The unit follows the position, so a skipped zero shifts nothing: 0.05 has 5 at place 1 and
  // gives 伍分.
  return [...fraction].reduce(
    (text, digit, place) => (digit === '0' ? text : text + FINANCIAL.digits[Number(digit)] + DECIMAL_UNITS[place]),
    yuan,
  );
}
