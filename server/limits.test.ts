/*
 * Checks what the platform refuses: guessing passwords, using a code for another purpose, judging
 * one's own company, sharing an identity number and claiming more learning than time allows.
 * Requests go straight to the answering function, without HTTP, and a signed-in person is simply
 * passed as the user. All tests share one world and change it, so passwords, phones and identity
 * numbers set in one are still there in the next. Codes are read from the list of messages the
 * world has sent.
 */
import { BFF_API, DEFAULT_API, MID_API } from '@/core/api';
import { signInformation } from '@/pages/session/FindPassword/signInformation';
import { desEcb } from '@/pages/session/Login/desEcb';
import settings from '../settings.json';
import { answersOf } from './answersOf';
import { certificationArea } from './areas/certification';
import { collegeArea } from './areas/college';
import { companyConfirmationArea } from './areas/companyConfirmation';
import { earningsArea } from './areas/earnings';
import { personalCenterArea } from './areas/personalCenter';
import { registerArea } from './areas/register';
import { sessionArea } from './areas/session';
import { createSessions } from './sessions';
import { companies } from './world/companyApplications';
import { courses } from './world/courses';
import { follow } from './world/links';
import { World } from './world/world';

const world = new World();
const areas = [certificationArea, collegeArea, companyConfirmationArea, earningsArea, personalCenterArea, registerArea];
const answer = answersOf(world, sessionArea(createSessions('key')), ...areas);
const [agent, colleague, specialist] = ['luyuan', 'guchen', 'chengyifan'].map((name) => world.account(name)!);
const MINUTE = 60_000;

// Some tests stop the clock; without this it would stay stopped for those that follow.
afterEach(() => jest.useRealTimers());

/**
 * The same moment goes into the body and, behind the password, into the encrypted text. Under fake
 * timers it follows the test's clock.
 */
function signIn(password: string, account = agent.loginName) {
  const s = Date.now();
  return answer(MID_API.LOGIN_V2, { body: { account, s, password: desEcb(`${password}-${s}`, settings.LOGIN_KEY) } });
}
const replace = (oldPassWord: string, newPassWord = 'Other2026') =>
  answer(MID_API.CHANGE_PASSWORD, {
    user: agent,
    body: { oldPassWord, newPassWord, newPassWordConfirm: newPassWord },
  });

test.each<[string, (password: string) => unknown]>([
  ['at the sign-in', signIn],
  ['at the sign-in with the phone', (password) => signIn(password, agent.phone)],
  ['as the old one', replace],
])('a password guessed %s locks the account for ten minutes, or until it has a new one', async (_where, enter) => {
  jest.useFakeTimers();
  const guess = () => {
    // The pattern ends with the message, so the longer text about too many wrong passwords does
    // not match it: a lock before the sixth attempt would fail here.
    for (let tries = 0; tries < 5; tries += 1) expect(() => enter('Wrong2026')).toThrow(/密码错误$/);
    // By now even the right password is refused, both at the sign-in and as the old one, wherever
    // the wrong ones were entered.
    for (const ask of [signIn, replace]) expect(() => ask(agent.password)).toThrow('密码错误次数过多');
  };
  guess();
  jest.advanceTimersByTime(10 * MINUTE);
  // Five more plain refusals show that the lock has ended and the count has begun anew. The second
  // lock is then lifted by a new password, with no time passing.
  guess();
  findPassword(await codeFor(agent.phone), 'Found2026');
  expect(signIn('Found2026')).toMatchObject({ userId: agent.publicId });
});

/** As somebody gets it who has forgotten his password. */
async function codeFor(phone: string) {
  answer(MID_API.FP_SEND_VERCODE, { body: { phone }, headers: { ...(await signInformation({ phone })) } });
  return world.sms.sent.at(-1)?.code;
}
const findPassword = (code: unknown, freshPassword: string) =>
  answer(MID_API.FIND_PASSWORD, { body: { phone: agent.phone, code, freshPassword } });

test('a code that was sent for something else sets no password', () => {
  answer(MID_API.SEND_OAUTH_SMS_CODE, { body: { phone: agent.phone } });
  // Read before the next request, which puts its own message at the end of the list.
  const signInCode = world.sms.sent.at(-1)?.code;
  answer(DEFAULT_API.SEND_ENABLING_REGISTER_PHONE_VERIFY_CODE, { body: { phone: agent.phone } });
  for (const code of [signInCode, world.sms.sent.at(-1)?.code]) {
    expect(() => findPassword(code, 'Other2026')).toThrow('验证码错误或已过期');
  }
});

/** Applies with the papers of somebody who was refused before. */
function apply(certificateNumber: string) {
  const cellPhone = '13905120002';
  world.applications.sendCode(cellPhone);
  const code = world.sms.sent.at(-1)!.code!;
  world.applications.provePhone(cellPhone, code);
  // The stored application comes first, so that the phone, code and identity number given here
  // replace whatever it holds under those names.
  const body = { ...world.applications.ofPhone.get(cellPhone), cellPhone, code, certificateNumber };
  return answer(DEFAULT_API.POST_REGISTER_VOCATIONAL_WORK_ROLE, { body });
}
const saveNumber = (certificateNumber: string) =>
  answer(DEFAULT_API.SAVE_PERSONAL_INFO, { user: agent, body: { certificateNumber } });
const payeeCode = () => answer(DEFAULT_API.GET_AGENT_ALI_AUTH_INFO, { user: agent });

test.each<[string, () => unknown, string]>([
  [
    'confirms a company that he has handed in',
    () => {
      const company = companies(world).find(({ isConfirmed, reviews }) => !isConfirmed && reviews.length)!;
      // With his phone on it, the company counts as handed in by him, which is what the refusal
      // depends on.
      company.phone = specialist.phone;
      return answer(DEFAULT_API.COMPANY_INFOS_AUDIT, { user: specialist, body: { id: company.id } });
    },
    '暂无权限',
  ],
  ["takes a colleague's identity number", () => saveNumber(colleague.certificateNumber.toLowerCase()), '已被其他账号'],
  ["applies with a colleague's identity number", () => apply(colleague.certificateNumber), '已被其他账号'],
  [
    'confirms a company that he has judged',
    () => {
      // Looks for a first review whose first step was ended by somebody, for that person is the
      // one to be refused below.
      const company = companies(world).find(({ reviews: [review] }) => review?.steps[0].end?.by)!;
      const judge = company.reviews[0].steps[0].end!.by!;
      company.phone = judge.phone;
      return answer(DEFAULT_API.COMPANY_INFOS_AUDIT, { user: judge, body: { id: company.id } });
    },
    '暂无权限',
  ],
  [
    'stays certified with another identity number',
    () => {
      saveNumber(agent.certificateNumber);
      payeeCode();
      // Another number takes the place of the one he was certified with, so the same request for
      // the payee code must now be turned down.
      saveNumber('32050619930817241X');
      return payeeCode();
    },
    '请先进行实名认证',
  ],
])('nobody %s', (_what, ask, refusal) => expect(ask).toThrow(refusal));

test('a page for face recognition certifies nobody whose identity number has changed since', () => {
  colleague.realNameStatus = 0;
  // The answer is a full address, while links are looked up by path: what follows the host name is
  // kept.
  const path = answer<string>(BFF_API.POST_PERSONVERIDIED_URL, { user: colleague, body: {} }).split('platform')[1];
  // Set on the account directly, past the check for numbers in use, and after the page was made,
  // so that the page belongs to the former number.
  colleague.certificateNumber = '32050619930817241X';
  const page = world.links.at(path)!;
  follow(page);
  expect([colleague.realNameStatus, page.isWithdrawn]).toEqual([0, true]);
});

test('nobody learns for longer than time has passed since he began', () => {
  jest.useFakeTimers();
  const { all, hoursOf } = courses(world);
  // He may have hours already, so only the increase is compared.
  const before = hoursOf(agent);
  const report = () => {
    for (const { id: courseId } of all.slice(0, 10)) {
      // Each report claims 86,400 seconds, a full day, for each of up to ten courses.
      answer(DEFAULT_API.POST_BROWSE_ADD, { user: agent, body: { courseId, learnDuration: 86_400 } });
    }
    return hoursOf(agent) - before;
  };
  expect(report()).toBe(0);
  jest.advanceTimersByTime(3 * 60 * MINUTE);
  // Three hours have passed, so three are credited for the courses together, not three for each of
  // them. The comparison allows for rounding.
  expect(report()).toBeCloseTo(3);
});
