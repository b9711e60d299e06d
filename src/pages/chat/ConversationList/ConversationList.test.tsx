/*
 * Checks the list against the real app store: that a new message redraws only its own chat, and
 * that taps are ignored while the list is disabled. Each test fills the store first and renders
 * afterwards, then drives everything by dispatched actions.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { actionTypes } from '@/core/actionTypes';
import { imActions } from '@/im/imActions';
import type { ImAction } from '@/im/imReducer';
import type { ConversationRecord } from '@/im/imTables';
import { appStore } from '@/store/appStore';
import { ConversationList } from './ConversationList';

/**
 * Records the avatar of every cell drawn. Jest lifts mock factories above the imports and lets
 * them refer to outer variables only if their names begin with 'mock'.
 */
const mockDrawn = jest.fn();
jest.mock('../contacts/MemberAvatar', () => ({ MemberAvatar: ({ avatar }: { avatar: string }) => mockDrawn(avatar) }));

jest.mock(
  'react-native-gesture-handler/ReanimatedSwipeable',
  () =>
    ({ children }: { children: ReactNode }) =>
      children,
);

const report = (action: ImAction) => act(async () => void appStore.dispatch(action));
const show = (names: ConversationRecord[]) =>
  report({
    type: actionTypes.UPDATE_SESSIONLIST_BY_DATA,
    sessionTopList: [],
    sessionUnTopList: names,
    sessionIdList: names,
  });
/**
 * One string serves as id, name and avatar, so a recorded draw tells which chat it was.
 */
const chats = ['周敏', '韩雪', '孙悦'].map(
  (name) => ({ conversationId: name, name, avatar: name, account: name, top: 0 }) as ConversationRecord,
);

beforeEach(async () => {
  await show(chats);
  render(
    <Provider store={appStore}>
      <ConversationList />
    </Provider>,
  );
  // Forgets the draws of the first render, so that the tests count only later ones.
  mockDrawn.mockClear();
});

test('a message that arrives draws its own chat anew and no other', async () => {
  const latest = { content: '在吗', preString: '', draft: '', timestamp: 0 as const };
  await report({ type: actionTypes.UPDATE_IM_LASTESTMESSAGE, lastestMessage: { 孙悦: latest } });
  // The same record objects come back in another order; fresh copies would defeat memo and redraw
  // every cell.
  await show([chats[2], chats[0], chats[1]]);
  expect(screen.getByText('在吗')).toBeTruthy();
  expect(mockDrawn.mock.calls).toEqual([['孙悦']]);
});

test('a tap just after a chat was left opens nothing', async () => {
  const open = jest.spyOn(imActions, 'createImSession').mockReturnValue(async () => {});
  await report({ type: actionTypes.UPDATE_LIST_ENABLE, listEnable: false });
  fireEvent.press(screen.getByText('韩雪'));
  expect(open).not.toHaveBeenCalled();
  // The store outlives the test, so the flag must be on again at the end, and the second tap shows
  // that it was the flag that held back the first.
  await report({ type: actionTypes.UPDATE_LIST_ENABLE, listEnable: true });
  fireEvent.press(screen.getByText('韩雪'));
  expect(open).toHaveBeenCalledWith(expect.objectContaining({ userId: '韩雪' }), chats[1]);
});
