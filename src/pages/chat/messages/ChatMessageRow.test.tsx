/*
 * Checks how a message row reacts to taps and which read mark it shows. `draw` builds an item with
 * the real generator, renders the row and returns the item for comparison. Navigation is spied on
 * and the preview event is listened to, so each tap is judged by what it asks for.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { type ChatItem, generateIMMsg, READ_STATUS } from '@/im/chatItem';
import { type ChatContent, HOUSE_CARD_TYPE, IMAGE_TYPE, TEXT_TYPE } from '@/im/messageTypes';
import { ChatMessageRow } from './ChatMessageRow';

/**
 * Lacks `houseType`, which each case adds.
 */
const house = {
  houseNo: 'A1',
  houseId: '7',
  name: '湖滨',
  desc: '3-2 | 118m²',
  price: '428万',
  image: 'http://a/1',
  vr: false,
};
const picture = { url: 'http://a/2', thumb: 'http://a/3', width: 0, height: 0 };

/**
 * `isGroup` is taken out for the row; the remaining changes override the generated message, which
 * by default is the user's own and unread.
 */
const draw = (
  content: ChatContent,
  { isGroup = false, ...changes }: Partial<ChatItem> & { isGroup?: boolean } = {},
) => {
  // Makes 'me' the signed-in user before the message is built and drawn.
  AppStorage.save('publicId', 'me');
  const message = { ...generateIMMsg(content, { user: { _id: 'me' }, hasRead: READ_STATUS.hasNotRead }), ...changes };
  render(<ChatMessageRow item={message as ChatItem} isGroup={isGroup} renderAvatar={() => null} onPhone={() => {}} />);
  return message;
};

test.each([
  ['PreOwnedList', 'HouseDetail', { id: '7', kind: 'PreOwnedList', isEnterFromIM: true }],
  ['NewHouseList', 'NewHouseDetail', { id: '7', isEnterFromIM: true }],
])('a house card of the kind %s is no picture: a tap opens the house', (houseType, route, params) => {
  // The reset drops the calls of the previous case, since the expectation compares the whole list
  // and allows exactly one.
  const open = jest.spyOn(NavigationService, 'pushPage').mockReset();
  draw({ msgType: HOUSE_CARD_TYPE, msg: { ...house, houseType } });
  fireEvent.press(screen.getByText('湖滨'));
  expect(open.mock.calls).toEqual([[params, route]]);
});

test('a tap on a picture asks for its preview', () => {
  const asked = jest.fn();
  // The returned function takes the listener off again at the end of the test.
  const stop = events.on('imPreViewPhoto', asked);
  const message = draw({ msgType: IMAGE_TYPE, msg: picture });
  fireEvent.press(screen.getByLabelText('图片'));
  expect(asked).toHaveBeenCalledWith(message);
  stop();
});

// Read comes in two forms, `true` and `READ_STATUS.hasRead`, and both must give the same mark. In
// a group or on another's message there is none, so the query finds null and the optional chain
// yields the expected undefined.
test.each([
  ['unread', {}, '未读'],
  ['read while the chat is open', { hasRead: true as const }, '已读'],
  ['read before', { hasRead: READ_STATUS.hasRead }, '已读'],
  ['in a group', { isGroup: true }, undefined],
  ["the other side's", { user: { _id: 'she' } }, undefined],
])('the mark of a message: %s', (_, changes, mark) => {
  draw({ msgType: TEXT_TYPE, msg: '好' }, changes);
  expect(screen.queryByText(/^[已未]读$/)?.props.children).toBe(mark);
});
