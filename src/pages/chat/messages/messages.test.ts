/*
 * Tests the pure helpers behind the chat rows and the opening of approvals. Time stamps run
 * against a fixed clock, the text and notice helpers are called directly, and openOaDetail is
 * checked by what it hands to a spied NavigationService.
 */
import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { noticeParts, textParts, timeStampOf } from './chatMessageHelper';
import { openOaDetail } from './openOaDetail';

/**
 * Gives the createdAt in milliseconds that timeStampOf expects.
 */
const at = (text: string) => ({ createdAt: new Date(text).getTime() });

// The second and third rows mark the limit: four minutes run on, exactly five count as a pause.
// Past midnight two minutes are enough, as the day has changed.
test.each([
  ['the first message', '2024-02-28 10:24', undefined, '今天 10:24'],
  ['a talk that runs on', '2024-02-28 10:24', '2024-02-28 10:20', undefined],
  ['after a pause', '2024-02-28 10:24', '2024-02-28 10:19', '今天 10:24'],
  ['past midnight', '2024-02-28 00:01', '2024-02-27 23:59', '今天 00:01'],
  ['yesterday', '2024-02-27 08:05', undefined, '昨天 08:05'],
  ['last year', '2023-12-03 08:05', undefined, '2023年12月3日 08:05'],
])('%s has its time', (_, time, older, stamp) => {
  // Words such as 今天 and 昨天 depend on the current day, so the clock has to stand still.
  jest.useFakeTimers({ now: new Date('2024-02-28 12:00') });
  expect(timeStampOf(at(time), older ? at(older) : undefined)).toBe(stamp);
});

// The second row guards against finding a mobile number inside a longer run of digits or after a
// dot. The third shows that the full stop 。 and the comma end an address without becoming part of
// it.
test.each([
  ['打13812345678，或0512-65001234', ['打', 'phone 13812345678', '，或', 'phone 0512-65001234']],
  ['合同号 2024138123456789 的房子，428.13812345678', ['合同号 2024138123456789 的房子，428.13812345678']],
  [
    '看https://a.cn/b?c=1。或www.d.com, e@f.cn',
    ['看', 'web https://a.cn/b?c=1', '。或', 'web www.d.com', ', ', 'mail e@f.cn'],
  ],
  ['138 1234 5678', ['phone 138 1234 5678']],
])('%s has its numbers and addresses marked', (text, parts) => {
  // Flattens a marked piece to its kind, a space and its words, and leaves the others as they are.
  expect(textParts(text).map(({ text: words, kind }) => (kind ? `${kind} ${words}` : words))).toEqual(parts);
});

test('a notice marks people, also one who is called like another word of it', () => {
  // The member is called 群聊, a word that the sentence also ends with. A search for names in the
  // finished text would mark both.
  const notice = { members: [{ name: '群聊' }, { name: '李四' }], status: '3', extraInform: { name: '周敏' } };
  const names = noticeParts(notice).filter(({ isName }) => isName);
  expect(names.map(({ text }) => text)).toEqual(['周敏', '群聊', '李四']);
  expect(noticeParts(notice).at(-1)).toEqual({ text: '加入了群聊', isName: false });
});

test.each([
  [1, true, 'pages/workOvertime/details/index?applyId=7&overTimeId=7&supplyId=7&flowKeyId=own'],
  [4, false, 'pages/reimbursement/details/index?applyId=7&overTimeId=7&supplyId=7&flowKeyId=theirs'],
  [5, false, undefined],
])('an approval of type %p opens its page', (type, isOwn, path) => {
  AppStorage.save('publicId', 'me');
  // Wipes the calls of the row before, since the spy stays on the shared service.
  const open = jest.spyOn(NavigationService, 'openUniApp').mockReset();
  openOaDetail({ type, targetId: '7', flowKeyId: 'theirs', fromFlowKeyId: 'own' }, isOwn);
  // Type 5 has no page, so the expected list of calls is empty.
  expect(open.mock.calls).toEqual(path ? [['oa-mini', { params: { path }, extraPros: { userId: 'me' } }]] : []);
});
