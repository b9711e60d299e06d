/*
 * Builds the announcements that the world starts with out of fixed texts, giving each a time,
 * files, comments and the sets of people who read, liked or kept it. Attachments are generated on
 * the way and put into the shared `uploads`, where their ids lead to the bytes. Ids and random
 * seeds come from the place in the source texts, before the list is sorted by time.
 */
import dayjs from 'dayjs';
import type { UploadedFile } from '../area';
import { announcementFile } from './announcementFiles';
import { type AnnouncementText, announcementTexts } from './announcementTexts';
import type { Account } from './people';
import { seeded } from './random';

interface Comment {
  id: string;
  author: Account;
  content: string;
  createTime: string;
}

export interface Announcement extends Pick<AnnouncementText, 'category' | 'title' | 'publisher' | 'lines'> {
  id: string;
  createTime: string;
  /** Takes likes and comments and can be kept. */
  isOpen: boolean;
  /** Each is shown under its `id`. */
  files: { id: string; name: string; size: number }[];
  /** The newest first. */
  comments: Comment[];
  /** Ids of those who have opened it. */
  readBy: Set<string>;
  likedBy: Set<string>;
  keptBy: Set<string>;
}

interface Surroundings {
  today: number;
  staff: Account[];
  uploads: Map<string, UploadedFile>;
}

/**
 * Fixed width with the largest unit first, so comparing two of these as strings also puts them in
 * order of time.
 */
const TIME = 'YYYY-MM-DD HH:mm:ss';
/** Older ones have been read by everybody. */
const FRESH = 12;

/**
 * Pictures share one id and a set size, and add nothing to `uploads`.
 */
const pictureOf = (name: string) => ({ id: 'banner-2', name, size: 286_000 });

/** The newest first. */
export function createAnnouncements({ today, staff, uploads }: Surroundings): Announcement[] {
  // Starts a generator of its own, so that drawing likes or keeps does not shift the times and
  // comment authors drawn below.
  const some = (seed: number, share: number) => {
    const random = seeded(seed);
    return new Set(staff.filter(() => random.chance(share)).map(({ id }) => id));
  };

  return announcementTexts
    .map(({ category, age, title, publisher, lines, isClosed, files = [], comments = [] }, index) => {
      const random = seeded(index + 501);
      const id = `announcement-${index + 1}`;
      // Hour and minute are drawn before the comment authors from the same generator; another
      // order would change them all. Comments follow in steps of 17 minutes: for 10:05 they come
      // at 10:22 and 10:39, and are then reversed.
      const time = dayjs(today).subtract(age, 'day').hour(random.int(9, 17)).minute(random.int(0, 59));
      return {
        id,
        category,
        title,
        publisher,
        lines,
        createTime: time.format(TIME),
        isOpen: !isClosed,
        files: files.map((name, position) => {
          if (name.endsWith('.jpg')) return pictureOf(name);
          const file = announcementFile(name, lines);
          const fileId = `${id}-file-${position + 1}`;
          // The file has to be stored under the same id that is returned, or the announcement
          // would point to nothing.
          uploads.set(fileId, file);
          return { id: fileId, name, size: file.bytes.length };
        }),
        comments: comments
          .map((content, position) => ({
            id: `${id}-comment-${position + 1}`,
            author: random.pick(staff),
            content,
            createTime: time.add(17 * (position + 1), 'minute').format(TIME),
          }))
          .reverse(),
        readBy: new Set(age < FRESH ? [] : staff.map((person) => person.id)),
        likedBy: isClosed ? new Set<string>() : some(index + 11, 0.3),
        keptBy: isClosed ? new Set<string>() : some(index + 71, 0.12),
      };
    })
    .sort((one, other) => other.createTime.localeCompare(one.createTime));
}
