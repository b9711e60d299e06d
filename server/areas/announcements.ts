/*
 * Answers the calls about announcements from the announcements held in `world`: a filtered list,
 * one in full, unread counts, marking all as read, and the reactions of readers. Who has read,
 * liked or kept an announcement is a set of user ids on the announcement itself, so the handlers
 * that write and those that answer share that state. `rowOf` and `detailOf` turn it into flags and
 * counts for the user who asks.
 */
import dayjs from 'dayjs';
import { ANNOUNCEMENT_ACTION } from '@/core/announcementActions';
import { DEFAULT_API } from '@/core/api';
import type {
  AnnouncementDetail,
  AnnouncementQuery,
  Announcement as AnnouncementRow,
} from '@/services/announcementService';
import { type Area, fail, pageOf } from '../area';
import { contentOf } from '../contentOf';
import { textRequired } from '../entered';
import type { Announcement } from '../world/announcements';
import type { Account, User } from '../world/people';

/**
 * Counted by `length`, so a comment of exactly 200 passes and one of 201 is refused.
 */
const LONGEST_COMMENT = 200;

const flag = (value: boolean) => (value ? 1 : 0);

/**
 * Depends on the user: the same announcement gives `isRead` 1 to somebody in `readBy` and 0 to
 * others.
 */
const rowOf = ({ id, title, category, createTime, isOpen, readBy }: Announcement, user: User): AnnouncementRow => ({
  id,
  title,
  category,
  createTime,
  isRead: flag(readBy.has(user.id)),
  likeCommentCollectButton: flag(isOpen),
});

const detailOf = (announcement: Announcement, user: User, origin: string): AnnouncementDetail => ({
  ...rowOf(announcement, user),
  publisher: announcement.publisher,
  content: contentOf(announcement.lines, origin),
  files: announcement.files.map(({ id, name, size }) => ({ name, size, url: `${origin}/img/${id}` })),
  comments: announcement.comments.map(({ id, author, content, createTime }) => ({
    id,
    userName: author.name,
    avatar: `${origin}/img/${author.photoId}?x-oss-process=style/xsmall`,
    content,
    createTime,
  })),
  isLike: flag(announcement.likedBy.has(user.id)),
  likeCount: announcement.likedBy.size,
  isCollect: flag(announcement.keptBy.has(user.id)),
  collectCount: announcement.keptBy.size,
});

function comment(announcement: Announcement, author: Account, text: unknown) {
  const content = textRequired(text, '请输入评论内容');
  if (content.length > LONGEST_COMMENT) fail(`评论不能超过${LONGEST_COMMENT}字`);
  // The template is worked out before `unshift` grows the list, so with two comments present the
  // new one ends in `-comment-3`. Ids stay distinct as long as comments are only added. The newest
  // stands first.
  announcement.comments.unshift({
    id: `${announcement.id}-comment-${announcement.comments.length + 1}`,
    author,
    content,
    createTime: dayjs().format('YYYY-MM-DD HH:mm:ss'),
  });
}

export const announcementsArea: Area = ({ get, post, world }) => {
  const find = (wanted: unknown) => world.announcements.find(({ id }) => id === wanted) ?? fail('公告不存在或已删除');

  post<AnnouncementQuery>(DEFAULT_API.ANNOUNCEMENT_LIST, ({ user, body: { category, isCollect, title, ...page } }) => {
    // A filter that is left out lets everything through; a missing title becomes '', which each
    // title includes.
    const found = world.announcements.filter(
      (one) =>
        (!category || one.category === category) &&
        (!isCollect || one.keptBy.has(user.id)) &&
        one.title.includes(title ?? ''),
    );
    return pageOf(
      found.map((one) => rowOf(one, user)),
      page,
    );
  });

  get(DEFAULT_API.ANNOUNCEMENT_DETAIL, ({ user, id, origin }) => {
    const announcement = find(id);
    const detail = detailOf(announcement, user, origin);
    // Comes after `detailOf`, so the first opening still answers `isRead` 0 and the next one 1.
    announcement.readBy.add(user.id);
    return detail;
  });

  /** For the page that a shared card leads to. */
  get(
    '/notice/shared',
    ({ id, origin }) => {
      // Works without a user, as the call is open, and therefore leaves `readBy` as it is.
      const { title, createTime, publisher, lines } = find(id);
      return { title, createTime, publisher, content: contentOf(lines, origin) };
    },
    { open: true },
  );

  post(DEFAULT_API.ANNOUNCEMENT_UNREAD_COUNT, ({ user }) => {
    // Keeps one category per unread announcement, repeats included, for counting below: unread in
    // A, B, A gives A 2 and B 1. A category with nothing unread is absent, not 0.
    const unread = world.announcements.filter(({ readBy }) => !readBy.has(user.id)).map(({ category }) => category);
    return [...new Set(unread)].map((category) => ({
      category,
      count: unread.filter((one) => one === category).length,
    }));
  });

  post(DEFAULT_API.ANNOUNCEMENT_READ_ALL, ({ user }) => {
    for (const { readBy } of world.announcements) readBy.add(user.id);
  });

  post<{ action?: number; noticeId?: string; comment?: string }>(
    DEFAULT_API.ANNOUNCEMENT_ACTION,
    ({ user, body: { action, noticeId, comment: text } }) => {
      const announcement = find(noticeId);
      if (!announcement.isOpen) fail('该公告未开放互动');
      const { like, unlike, collect, uncollect } = ANNOUNCEMENT_ACTION;
      // Adding to a set makes a repeated like harmless: `likeCount` stays the same. Removing a
      // like that was never given changes nothing either.
      if (action === like) announcement.likedBy.add(user.id);
      else if (action === unlike) announcement.likedBy.delete(user.id);
      else if (action === collect) announcement.keptBy.add(user.id);
      else if (action === uncollect) announcement.keptBy.delete(user.id);
      else if (action === ANNOUNCEMENT_ACTION.comment) comment(announcement, user, text);
      else fail('不支持的操作');
    },
  );
};
