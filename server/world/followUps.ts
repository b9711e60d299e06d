/*
 * Keeps the notes about houses in memory, and makes up a few from before today when a house is
 * first asked for. Reading and adding both go through `stored`, which fills the shared map from
 * `before` once for a house and then hands out that same array. `followUpTemplates` stands apart:
 * the class does not measure a note against its sizes.
 */
import type { FollowUpTemplate } from '@/services/houseRecords';
import { firstStaff } from './firstStaff';
import { DAY, HOUSE_TAG, type House, type HouseKind } from './houses';
import { type Account, worksHere } from './people';
import { seeded } from './random';
import type { World } from './world';

/** What an agent has noted about a house. */
export interface FollowUp {
  id: string;
  author: Account;
  writtenAt: number;
  content: string;
  isTop: boolean;
  isValid: boolean;
}

/** So many notes of a house stand above the others. */
const PINNED = 3;

const notes: Record<HouseKind, string[]> = {
  trade: [
    '业主可谈价，周末全天方便看房，提前一天联系即可。',
    '客户二看满意，希望再谈5万，已转达业主，等回复。',
    '已与业主确认：产证{年限}，无抵押，可配合贷款。',
    '陪同客户实地看房，采光和楼层都认可，还在比较同小区另一套。',
    '业主近期出差，看房请先联系维护人拿钥匙。',
    '电话回访业主，心理价位没有变化，诚心出售。',
  ],
  rent: [
    '房屋保持整洁，家电齐全，随时可以入住。',
    '业主希望租期一年以上，押一付三，可以养猫。',
    '客户看房后表示满意，正在商量入住时间。',
    '现租客月底搬走，下月初可以看空房。',
    '电话回访业主，价格可小议，不接受合租。',
  ],
};

/** For how long its owner has had a house for sale. */
function yearsOf({ tags }: House) {
  // Being the only home counts together with five years alone: a house tagged `twoYears` and
  // `unique` still gives 满两年.
  if (!tags.includes(HOUSE_TAG.fiveYears)) return tags.includes(HOUSE_TAG.twoYears) ? '满两年' : '未满两年';
  return tags.includes(HOUSE_TAG.unique) ? '满五唯一' : '满五年';
}

const fields = (...names: string[]) => JSON.stringify(names.map((name) => ({ name, text: '' })));

export const followUpTemplates: Record<HouseKind, FollowUpTemplate[]> = {
  trade: [
    { id: '11', name: '业主沟通', content: fields('业主心态', '底价与付款要求'), minSize: 10, maxSize: 400 },
    { id: '12', name: '带看反馈', content: fields('客户反馈', '下一步计划'), minSize: 10, maxSize: 400 },
    { id: '13', name: '房屋现状', content: fields('现状与看房方式'), minSize: 10, maxSize: 200 },
    { id: '14', name: '证件情况', content: fields('产证与抵押'), minSize: 5, maxSize: 200 },
    { id: '15', name: '空看记录', content: '', minSize: 15, maxSize: 200 },
  ],
  rent: [
    { id: '21', name: '业主沟通', content: fields('租金与付款要求', '对租客的要求'), minSize: 10, maxSize: 400 },
    { id: '22', name: '带看反馈', content: fields('客户反馈'), minSize: 10, maxSize: 200 },
    { id: '23', name: '空看记录', content: '', minSize: 15, maxSize: 200 },
  ],
};

/** The notes of every house. */
export class FollowUps {
  private readonly notesOfHouse = new Map<string, FollowUp[]>();

  constructor(private readonly world: World) {}

  /** The pinned ones first, then the newest. */
  of(house: House) {
    // Sorted in a copy, because `sort` works in place and `stored` gives the very array that is
    // kept.
    return [...this.stored(house)].sort(
      (one, other) => Number(other.isTop) - Number(one.isTop) || other.writtenAt - one.writtenAt,
    );
  }

  /** Gives whether it was pinned, if that was asked for. */
  add(house: House, author: Account, content: string, wantsTop: boolean) {
    const stored = this.stored(house);
    const isTop = wantsTop && stored.filter((note) => note.isTop).length < PINNED;
    // The id counts on from the notes already there: after four, the next ends in -5. Taking a
    // note out of the array would let an id come twice.
    stored.push({
      id: `${house.id}-${stored.length + 1}`,
      author,
      writtenAt: Date.now(),
      content,
      isTop,
      isValid: true,
    });
    // False only when a pin was asked for and three were there already; the note itself is kept
    // either way.
    return isTop === wantsTop;
  }

  /** All that somebody has written. Of the time before today, the notes of a store are on the houses around it. */
  by(author: Account) {
    const storeId = firstStaff(this.world).find(({ person }) => person === author)?.post.storeId;
    // Called for what it leaves in `notesOfHouse`: without it, the made-up notes of houses that
    // nobody has opened yet would be missing from the search below.
    for (const house of this.world.houses.values()) if (house.community.storeId === storeId) this.stored(house);
    return [...this.notesOfHouse.values()].flat().filter((note) => note.author.id === author.id);
  }

  private stored(house: House) {
    // An empty array passes `??`, so a house without earlier notes is not worked out again.
    const stored = this.notesOfHouse.get(house.id) ?? this.before(house);
    this.notesOfHouse.set(house.id, stored);
    return stored;
  }

  /** What was written before today. */
  private before(house: House): FollowUp[] {
    const { today } = this.world;
    const random = seeded(Number(house.id) + 17);
    const store = firstStaff(this.world).filter(
      ({ post }) => post.storeId === house.community.storeId && post.role === 'A',
    );
    const present = store.filter(worksHere);
    // Notes older than 20 days are drawn from this list, so somebody no longer at work can be
    // their author, but nobody who is still joining.
    const past = store.filter(({ employment }) => employment !== 'joining');
    const days = Math.floor((today - house.createdAt) / DAY);
    if (days < 0 || !present.length) return [];
    return Array.from({ length: random.int(0, 5) }, (_, index) => {
      // The upper end is the age of the house, from 1 to 40 days: 3 days give 3, 100 give 40, a
      // house of today gives 1. Since that 1 can reach back before the house, `writtenAt` is held
      // at `createdAt` or later.
      const age = random.int(0, Math.min(Math.max(1, days), 40));
      return {
        id: `${house.id}-${index + 1}`,
        author: random.pick(age > 20 ? past : present).person,
        writtenAt: Math.max(house.createdAt, today - age * DAY - random.int(180, 900) * 60_000),
        content: notes[house.kind][(Number(house.id) + index) % notes[house.kind].length].replace(
          '{年限}',
          yearsOf(house),
        ),
        isTop: false,
        isValid: !random.chance(0.08),
      };
    });
  }
}
