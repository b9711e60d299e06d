/*
 * Takes an account through its closing: a code is sent, checked and then spent on the closing
 * itself. The register area is asked as well, to show that the freed number leads to no former
 * colleague. Both tests work on one world, so what the first one closes stays closed for the
 * second.
 */
import { DEFAULT_API } from '@/core/api';
import { answersOf } from '../answersOf';
import { createSessions } from '../sessions';
import { shortVideos } from '../world/shortVideos';
import { storeOf } from '../world/stores';
import { World } from '../world/world';
import { accountClosingArea } from './accountClosing';
import { registerArea } from './register';

const world = new World();
const answer = answersOf(world, accountClosingArea, registerArea);
const person = (name: string) => world.account(name)!;
const newestCode = () => world.sms.sent.at(-1);

const close = (user = person('luyuan')) => answer(DEFAULT_API.USER_ACCOUNT_LOG_OFF_APPLY, { user });
const check = (code = '', user = person('luyuan')) =>
  answer(DEFAULT_API.USER_ACCOUNT_LOG_OFF_CHECK, { user, body: { phone: user.phone, code } });

test('only the code sent to its own number for this closes an account, and nothing leads back to it', () => {
  const user = person('luyuan');
  // Read before the closing, which empties the phone on the account itself.
  const { phone, name } = user;
  const sessions = createSessions('key');
  const token = sessions.open(user);
  const ownVideos = () => shortVideos(world).by(user, false).length;
  expect(ownVideos()).toBeGreaterThan(0);
  expect(() => close()).toThrow('验证已过期，请重新获取验证码');

  // Right number but another purpose, so this code must not count as proof.
  world.sms.send(phone, '房源验真');
  expect(() => check(newestCode()?.code)).toThrow('验证码错误或已过期');
  // The body names a colleague's phone, yet the code has to reach the user's own.
  answer(DEFAULT_API.USER_ACCOUNT_LOG_OFF_SEND, { user, body: { phone: person('chenjingyi').phone } });
  expect(newestCode()?.phone).toBe(phone);
  check(newestCode()?.code);
  // The first check used the code up; this one passes because the proof is remembered.
  check(newestCode()?.code);
  // A proof belongs to one account, so a colleague cannot close his with it.
  expect(() => close(person('chenjingyi'))).toThrow('验证已过期');
  close();

  expect(user).toMatchObject({ name, employment: 'gone', phone: '' });
  expect(sessions.isOpen(token, world)).toBe(false);
  expect(ownVideos()).toBe(0);
  const ownerElsewhere = world.staff.find(({ posts: [{ storeId, role }] }) => storeId === 'store-9' && role === 'S')!;
  // The message names the store of the leader's own first post, so the leader of store-9 reads of
  // that store.
  for (const leader of [...['shenguoping', 'zhoumin', 'caominghui'].map(person), ownerElsewhere]) {
    const { name: storeName } = storeOf(leader.posts[0].storeId)!;
    expect(world.messages(leader.id)[0].content).toBe(`陆远已注销账号，并从${storeName}离职`);
  }
  expect([world.account('luyuan'), world.account(phone)]).toEqual([undefined, undefined]);
  answer(DEFAULT_API.SEND_AGENT_REGISTER_PHONE_VERIFY_CODE, { body: { phone } });
  const found = answer(DEFAULT_API.CHECK_AGENT_REGISTER_PHONE_VERIFY_CODE, {
    body: { phone, code: newestCode()?.code },
  });
  expect(found).toBeNull();
});

test('the only administrator stays, since the office has to decide what nobody else can', () => {
  const user = person('yezhiqiu');
  const send = () => answer(DEFAULT_API.USER_ACCOUNT_LOG_OFF_SEND, { user, body: {} });
  expect(send).toThrow('您是唯一的管理员，暂不能注销账号');
  // A second holder of the administrator's post lifts the refusal.
  person('penglixin').posts.push(user.posts[0]);
  expect(send()).toBe('验证码已发送');
});
