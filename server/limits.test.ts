import { DEFAULT_API, MID_API } from '@/core/api';
import { desEcb } from '@/pages/session/Login/desEcb';
import settings from '../settings.json';
import { answersOf } from './answersOf';
import { collegeArea } from './areas/college';
import { companyConfirmationArea } from './areas/companyConfirmation';
import { earningsArea } from './areas/earnings';
import { personalCenterArea } from './areas/personalCenter';
import { registerArea } from './areas/register';
import { sessionArea } from './areas/session';
import { createSessions } from './sessions';
import { companies } from './world/companyApplications';
import { courses } from './world/courses';
import { World } from './world/world';

const world = new World();
const areas = [collegeArea, companyConfirmationArea, earningsArea, personalCenterArea, registerArea];
const answer = answersOf(world, sessionArea(createSessions('key')), ...areas);
const [agent, colleague, specialist] = ['luyuan', 'guchen', 'chengyifan'].map((name) => world.account(name)!);
const MINUTE = 60_000;

afterEach(() => jest.useRealTimers());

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
])('a password guessed %s locks the account for ten minutes, or until it has a new one', (_where, enter) => {
  jest.useFakeTimers();
  const guess = () => {
    for (let tries = 0; tries < 5; tries += 1) expect(() => enter('Wrong2026')).toThrow(/密码错误$/);
    for (const ask of [signIn, replace]) expect(() => ask(agent.password)).toThrow('密码错误次数过多');
  };
  guess();
  jest.advanceTimersByTime(10 * MINUTE);
  guess();
  world.sms.send(agent.phone);
  const code = world.sms.sent.at(-1)?.code;
  answer(MID_API.FIND_PASSWORD, { body: { phone: agent.phone, code, freshPassword: 'Found2026' } });
  expect(signIn('Found2026')).toMatchObject({ userId: agent.publicId });
});

/** Applies with the papers of somebody who was refused before. */
function apply(certificateNumber: string) {
  const cellPhone = '13905120002';
  world.sms.send(cellPhone);
  const code = world.sms.sent.at(-1)!.code!;
  world.applications.provePhone(cellPhone, code);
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
      company.phone = specialist.phone;
      return answer(DEFAULT_API.COMPANY_INFOS_AUDIT, { user: specialist, body: { id: company.id } });
    },
    '暂无权限',
  ],
  ["takes a colleague's identity number", () => saveNumber(colleague.certificateNumber.toLowerCase()), '已被其他账号'],
  ["applies with a colleague's identity number", () => apply(colleague.certificateNumber), '已被其他账号'],
  [
    'stays certified with another identity number',
    () => {
      saveNumber(agent.certificateNumber);
      payeeCode();
      saveNumber('32050619930817241X');
      return payeeCode();
    },
    '请先进行实名认证',
  ],
])('nobody %s', (_what, ask, refusal) => expect(ask).toThrow(refusal));

test('nobody learns for longer than time has passed', () => {
  const { all, hoursOf } = courses(world);
  const before = hoursOf(agent);
  for (const { id: courseId } of all.slice(0, 10)) {
    answer(DEFAULT_API.POST_BROWSE_ADD, { user: agent, body: { courseId, learnDuration: 86_400 } });
  }
  expect(hoursOf(agent) - before).toBeCloseTo(24, 1);
});
