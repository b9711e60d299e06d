/*
 * Pins the text helpers and the query pair to exact results: which values count as empty, which
 * characters stay readable in a masked number, what survives the filter, and whether a query comes
 * back as it was written.
 */
import { urlDecode, urlEncode } from './query';
import { checkIsEmptyString, filterSpecialAndEmoji, isEmptyObject, numberChange, phoneNumberAnonymous } from './text';

test('0, false and blanks are something, a missing value and an empty text are nothing', () => {
  expect([0, false, ' ', []].map(checkIsEmptyString)).toEqual([false, false, false, false]);
  expect([undefined, null, ''].map(checkIsEmptyString)).toEqual([true, true, true]);
  // The keys are counted, not their values: `{ a: undefined }` has one and so is not empty.
  expect([undefined, null, '', {}, []].every(isEmptyObject)).toBe(true);
  expect([{ a: undefined }, [0], 'a'].some(isEmptyObject)).toBe(false);
});

// Seven digits leave no tail: the end starts at max(7, 7 - 4) = 7.
test.each([
  ['13812345678', '138****5678'],
  ['6555123', '655****'],
  [null, ''],
])('the phone number %p is shown as %p', (phone, shown) => expect(phoneNumberAnonymous(phone)).toBe(shown));

test('hides the middle of an identity-card number', () => {
  expect(numberChange('11010519491231002X')).toBe('1101**********002X');
});

test('takes emoji and signs out of a text', () => {
  expect(filterSpecialAndEmoji('满五唯一👍，采光好★ 89m')).toBe('满五唯一，采光好 89m');
});

test('query text keeps every value', () => {
  const pairs = { fromPage: 'H5', name: '张 三&李=四', empty: '' };
  expect(urlDecode(urlEncode(pairs))).toEqual(pairs);
  expect(urlEncode({ applyId: 7, flowKeyId: undefined })).toBe('applyId=7&flowKeyId=');
  // A lone `%` must not make decoding throw, and just the first `=` parts name from value.
  expect(urlDecode('?toPage=DAVIR&rate=100%&token=a==')).toEqual({ toPage: 'DAVIR', rate: '100%', token: 'a==' });
});
