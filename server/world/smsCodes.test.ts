/*
 * Tests the limits on codes sent by SMS: the pause between two codes, the separate purposes, and
 * the lock after wrong guesses. Fake timers move the clock by hand, and each test starts with a
 * new `SmsCodes`, so no count or code is carried over.
 */
import { Applications } from './applications';
import { SmsCodes } from './smsCodes';

const PHONE = '13905120002';
const SIGNING_IN = 'signing in';
const MINUTE = 60_000;
const LOCKED = '验证码错误次数过多';

let sms: SmsCodes;
/**
 * Waits a minute first, since a second code for the same purpose is refused before that. Each call
 * therefore also brings a lock nearer to its end.
 */
const newCode = (purpose = SIGNING_IN) => {
  jest.advanceTimersByTime(MINUTE);
  sms.send(PHONE, purpose);
  return sms.sent.at(-1)?.code as string;
};
/**
 * Codes have six digits, so '1' is wrong each time.
 */
const guess = (times: number) => Array.from({ length: times }, () => sms.take(PHONE, '1', SIGNING_IN));

beforeEach(() => {
  jest.useFakeTimers();
  sms = new SmsCodes();
});
afterEach(() => jest.useRealTimers());

test('after five wrong codes no code of that phone counts for ten minutes, whatever it was sent for', () => {
  const code = newCode();
  expect(guess(5)).not.toContain(true);
  expect(() => sms.take(PHONE, code, SIGNING_IN)).toThrow(LOCKED);
  const proof = newCode('proof');
  expect(() => sms.take(PHONE, newCode(), SIGNING_IN)).toThrow(LOCKED);
  expect(() => sms.take(PHONE, proof, 'proof')).toThrow(LOCKED);
  sms.send('13905120003', SIGNING_IN);
  expect(sms.take('13905120003', sms.sent.at(-1)?.code, SIGNING_IN)).toBe(true);

  jest.advanceTimersByTime(10 * MINUTE);
  expect(sms.take(PHONE, newCode(), SIGNING_IN)).toBe(true);
});

test('a phone gets one code a minute for each purpose, and another one once it was used', () => {
  const code = newCode();
  expect(() => sms.send(PHONE, SIGNING_IN)).toThrow('请一分钟后再获取');
  expect(() => sms.send(Number(PHONE) as never, SIGNING_IN)).toThrow('请一分钟后再获取');
  expect(() => sms.send([PHONE] as never, SIGNING_IN)).toThrow('填写的内容无效');
  sms.send(PHONE, 'proof');
  sms.take(PHONE, code, SIGNING_IN);
  sms.send(PHONE, SIGNING_IN);
  jest.advanceTimersByTime(MINUTE);
  sms.send(PHONE, SIGNING_IN);
  // One at first, one as proof, one after the first was used, one after the minute; the refused
  // calls leave no message.
  expect(sms.sent).toHaveLength(4);
});

// Eight wrong guesses in all would lock the phone if the right one in between did not clear the
// count.
test('a right code ends the count', () => {
  newCode();
  guess(4);
  expect(sms.take(PHONE, newCode(), SIGNING_IN)).toBe(true);
  expect(guess(4)).not.toContain(true);
  expect(sms.take(PHONE, newCode(), SIGNING_IN)).toBe(true);
});

test('the code that an applicant has proven his phone with cannot be guessed either', () => {
  const applications = new Applications(sms, []);
  expect(applications.provePhone(PHONE, newCode())).toBe(false);
  // Can be sent at once, as the code before it was for another purpose.
  applications.sendCode(PHONE);
  const code = sms.sent.at(-1)?.code as string;
  expect(applications.provePhone(PHONE, code)).toBe(true);
  expect(applications.provePhone(PHONE, code)).toBe(true);
  for (let tries = 0; tries < 5; tries += 1) expect(applications.isProven(PHONE, '1')).toBe(false);
  expect(() => applications.isProven(PHONE, code)).toThrow(LOCKED);
  expect(() => applications.provePhone(PHONE, code)).toThrow(LOCKED);
});
