/*
 * Checks the script and word tools through their routes, in one shared world: how reads are
 * counted and which words are reported. The counts build up within the first test, so its reads
 * must stay in order.
 */
import { DEFAULT_API } from '@/core/api';
import type { ScriptDetail, ScriptRow, TextCheck } from '@/services/videoToolRecords';
import { answersOf } from '../answersOf';
import type { Account } from '../world/people';
import { World } from '../world/world';
import { videoToolsArea } from './videoTools';

const world = new World();
const answer = answersOf(world, videoToolsArea);
const [user, colleague] = ['luyuan', 'qiansiyu'].map((name) => world.account(name) as Account);

const check = (text: string) => answer<TextCheck>(DEFAULT_API.GET_VALIDATE_TEXT, { user, body: { text } });
/**
 * A large page, so that lists can be compared by their length.
 */
const listOf = (scriptTypeId: string) =>
  answer<{ data: ScriptRow[] }>(DEFAULT_API.POST_SCRIPT_PAGE, { user, body: { scriptTypeId, size: 99 } }).data;
/**
 * Only a read with isMark 1 counts; without it the script is just fetched.
 */
const read = (scriptId: string, reader = user, isMark?: 1) =>
  answer<ScriptDetail>(DEFAULT_API.POST_SCRIPT_DATEIL, { user: reader, body: { scriptId, isMark } });

test('a script counts each reader once a day, for everybody', () => {
  const [{ scriptId, viewNumber }] = listOf('');
  expect(listOf('1').length).toBeLessThan(listOf('').length);
  read(scriptId);
  expect([read(scriptId, user, 1), read(scriptId, user, 1)].map((script) => script.viewNumber)).toEqual([
    viewNumber + 1,
    viewNumber + 1,
  ]);
  // A second reader adds one more, and the first sees it in the list.
  read(scriptId, colleague, 1);
  expect(listOf('')[0].viewNumber).toBe(viewNumber + 2);
});

test('forbidden words are found in large and small letters, and none in the scripts', () => {
  // Words that overlap are both reported, here 升值 inside 升值空间.
  expect(check('全城TOP1户型，升值空间大')).toEqual({ flg: true, filterList: ['TOP1', '升值', '升值空间'] });
  expect(check('满五唯一，近地铁')).toEqual({ flg: false, filterList: [] });
  const found = listOf('').flatMap(
    ({ scriptId, scriptTitle }) => check(scriptTitle + read(scriptId).barrage).filterList,
  );
  expect(found).toEqual([]);
});
