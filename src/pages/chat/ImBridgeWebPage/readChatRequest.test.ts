/*
 * Checks which messages of a page open a chat and what is kept of them.
 */
import { readChatRequest } from './readChatRequest';

/**
 * The token is no field of a house, so it must not turn up in what is read.
 */
const house = { houseId: '7', houseName: '湖滨花园', housePrice: '535万', houseIsVR: true, token: 'x' };

// The rows name just the fields that matter to them, as toMatchObject ignores others. Arrays must
// still agree in length, so the 7 among the accounts has to be gone.
test.each([
  [
    'a colleague',
    { chat: { userId: 'a', name: '周敏', isService: 5 } },
    { kind: 'chat', peer: { userId: 'a', name: '周敏', avatar: '', isService: 0 } },
  ],
  [
    'a house to talk about',
    { chat: { userId: 'a' }, house },
    { house: { houseId: '7', houseName: '湖滨花园', housePrice: '535万', houseNo: '', houseIsVR: true } },
  ],
  [
    'a group there is',
    { group: { conversationId: 'g', name: 'x' } },
    { kind: 'group', group: { conversationId: 'g' } },
  ],
  ['a new group', { group: { name: '看房', memberAccounts: ['a', 7] } }, { group: { memberAccounts: ['a'] } }],
])('a page asks for %s', (_, request, read) => {
  const asked = readChatRequest(JSON.stringify(request));
  expect(asked).toMatchObject(read);
  expect(JSON.stringify(asked)).not.toContain('token');
});

// 'null' and '[]' are valid JSON but not records; the last two are records without an account.
test.each(['hello', 'null', '[]', '{"chat":{}}', '{"group":{"memberAccounts":[]}}'])('%p opens nothing', (data) =>
  expect(readChatRequest(data)).toBeUndefined(),
);
