/*
 * Lists the private letters a user has sent or received, and opens one of them. A letter is stored
 * once for everybody, with the set of those who have read it, and its state is worked out anew for
 * whoever is asking. Opening a letter as a receiver adds to that set, which in turn changes what
 * the sender sees in his list.
 */
import { DEFAULT_API } from '@/core/api';
import type { LetterBox, PrivateLetter, PrivateLetterDetail } from '@/services/privateLetterService';
import { type Area, fail, type Paged, pageOf } from '../area';
import type { User } from '../world/people';
import type { StoredLetter } from '../world/privateLetters';

/** A letter's state by who has read it: its sender looks at all receivers, a receiver at himself. */
function stateOf(
  { sender, receivers, readBy }: StoredLetter,
  user: User,
): Pick<PrivateLetter, 'status' | 'statusText'> {
  // Being the sender decides first. He gets the number of readers, a receiver just 0 or 1 for
  // himself.
  const isSender = sender === user;
  const read = isSender ? readBy.size : Number(readBy.has(user.id));
  if (!read) return { status: 2, statusText: '未读' };
  if (!isSender) return { status: 3, statusText: '已读' };
  // With three receivers, two readers give state 1 and three give state 3.
  return read < receivers.length ? { status: 1, statusText: '部分已读' } : { status: 3, statusText: '全部已读' };
}

/** The filter counts the states in another order than the letters do. */
const filterOf = { 1: 3, 2: 2, 3: 1 } as const;

/**
 * The states depend on the user, but hasRead is shown for every receiver whoever is asking.
 */
const letterOf = (letter: StoredLetter, user: User, origin: string): PrivateLetter => ({
  id: letter.id,
  title: letter.title,
  createTime: letter.createTime,
  ...stateOf(letter, user),
  receivers: letter.receivers.map(({ id, name, photoId }) => ({
    id,
    name,
    avatar: `${origin}/img/${photoId}`,
    hasRead: letter.readBy.has(id),
  })),
});

/** The notes that colleagues write to each other. */
export const messagesArea: Area = ({ get, post, world }) => {
  post<Paged & { box?: LetterBox; status?: number }>(
    DEFAULT_API.PRIVATE_LETTER_LIST,
    ({ user, body: { box, status, ...page }, origin }) => {
      // Any box other than "received", or none, means the sent letters. The status filter has to
      // follow letterOf, which works the state out; asking for 3 finds letters in state 1, partly
      // read. The newest come first by comparing the times as text.
      const letters = world.privateLetters
        .filter(({ sender, receivers }) => (box === 'received' ? receivers.includes(user) : sender === user))
        .map((letter) => letterOf(letter, user, origin))
        .filter((letter) => !status || filterOf[letter.status] === status)
        .sort((one, other) => other.createTime.localeCompare(one.createTime));
      return pageOf(letters, page);
    },
  );

  get(DEFAULT_API.PRIVATE_LETTER_DETAIL, ({ user, id, origin }): PrivateLetterDetail => {
    // A letter between other people gives the same error as one that does not exist.
    const letter =
      world.privateLetters.find((one) => one.id === id && [one.sender, ...one.receivers].includes(user)) ??
      fail('私信不存在');
    // Done before the reply is built, so the receiver already sees the letter as read. The
    // sender's own visits do not count, and opening it twice changes nothing.
    if (letter.receivers.includes(user)) letter.readBy.add(user.id);
    const { house } = letter;
    return {
      ...letterOf(letter, user, origin),
      houseInfo: `${house.code} ${house.community.name} ${house.rooms}室${house.parlors}厅 ${house.area}㎡`,
      customerInfo: letter.customer,
      content: letter.content,
      images: letter.pictureIds.map((picture) => `${origin}/img/${picture}`),
    };
  });
};
