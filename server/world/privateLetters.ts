/*
 * Writes the letters that a new world starts with, up to three from each member of staff who has
 * colleagues in his store. Nothing is drawn by chance: house, receivers, readers and time all
 * follow from the sender's place in `staff` and the number of the text, so reordering staff or
 * houses changes the letters.
 */
import dayjs from 'dayjs';
import { DAY, HOUSE_STATUS, type House } from './houses';
import type { Account } from './people';
import type { World } from './world';

/** A note to chosen colleagues about a house and a customer. */
export interface StoredLetter {
  id: string;
  title: string;
  content: string;
  sender: Account;
  receivers: Account[];
  /** Ids of those who have opened it. */
  readBy: Set<string>;
  createTime: string;
  house: House;
  customer: string;
  pictureIds: string[];
}

type Text = [title: string, content: (house: House) => string, customer: string];

/**
 * The order counts: the number of a text also sets how many receivers and pictures its letter
 * gets.
 */
const texts: Text[] = [
  [
    '周末带看，帮忙留意钥匙',
    ({ community }) =>
      `周六下午两点带客户看${community.name}，钥匙如果被借走，麻烦当天中午前还到店里。客户对采光要求高，看房前请先把窗帘拉开。`,
    '王女士，三口之家，预算充足，希望年底前入住',
  ],
  [
    '业主愿意再谈，有客户可以推',
    ({ community }) =>
      `${community.name}的业主昨天来电，诚意出售，价格可以面谈。手上有匹配客户的同事请直接联系我，一起促成。`,
    '陈先生，首套，看重地铁和学区',
  ],
  [
    '这位客户请一起跟进',
    ({ community }) =>
      `客户上周看过${community.name}，比较满意但还在犹豫楼层。大家如果有同小区更高楼层的房源，请发给我。\n照片是客户喜欢的装修风格，供参考。`,
    '李先生和家人，置换，现有住房已挂牌',
  ],
];

/** In every store each person has written to the colleague beside him, to the next two and to the next four. */
export function createPrivateLetters({ staff, houses, today }: World): StoredLetter[] {
  const onMarket = [...houses.values()].filter(({ status }) => status === HOUSE_STATUS.onMarket);
  return staff.flatMap((sender, place) => {
    const team = staff.filter(({ posts: [{ storeId }] }) => storeId && storeId === sender.posts[0].storeId);
    const after = team.indexOf(sender) + 1;
    // Starts behind the sender and wraps round: in a team of five the fourth gets the fifth,
    // first, second and third.
    const others = [...team.slice(after), ...team.slice(0, Math.max(after - 1, 0))];
    if (!others.length) return [];
    return texts.map(([title, content, customer], index): StoredLetter => {
      // Steps of 11 keep the three houses of one sender apart from those of the next; the list
      // must be long enough for the last sender.
      const house = onMarket[place * 11 + index];
      const receivers = others.slice(0, 2 ** index);
      // For place 4 and index 2 that is 6 days back, at hour 10.
      const [days, hour] = [index * 2 + (place % 3) + 1, 9 + ((place + index * 3) % 9)];
      return {
        id: `letter-${place + 1}-${index + 1}`,
        title,
        content: `${content(house)}\n${sender.name}`,
        sender,
        receivers,
        readBy: new Set(receivers.slice(0, (place + index) % (receivers.length + 1)).map(({ id }) => id)),
        createTime: dayjs(today - days * DAY + (hour * 60 + ((place * 13) % 60)) * 60_000).format('YYYY-MM-DD HH:mm'),
        house,
        customer,
        pictureIds: house.pictureIds.slice(0, index * 3),
      };
    });
  });
}
