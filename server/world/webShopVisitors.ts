import { type Customer, worksFor } from './customers';
import { HOUSE_STATUS, type House } from './houses';
import { portraitOf } from './names';
import type { Account } from './people';
import type { Project } from './projects';
import { seeded } from './random';
import type { World } from './world';

/** A visitor has looked at a house or a project. */
interface Look {
  one: House | Project;
  at: number;
  seconds: number;
}

/** Somebody who has come to an agent's web shop by one of its codes. */
export interface ShopVisitor {
  id: string;
  nickname: string;
  photoId: string;
  /** Empty as long as he has not given it. */
  phone: string;
  weChatNo: string;
  /** How often the agent has called him. */
  callCount: number;
  scanCount: number;
  /** The newest first. */
  looks: Look[];
}

const nicknames = '小雨 阿杰 晴天 一颗柚子 老陈 木子 橙子 江南雨 向日葵 大鹏 Mia 山川 七月'.split(' ');

/** Of each sort: newcomers, and customers of the agent. */
const MOST = 14;
/** By their places among the newcomers. */
const WITHOUT_PHONE = 3;
const WITHOUT_PICTURE = 5;
const MOST_CURIOUS = 1;

/** As an agent finds them who has had his shop for some months. */
export function seedVisitors(world: World, user: Account): ShopVisitor[] {
  const random = seeded(Number(user.userCode) * 13);
  const published = [...world.houses.values()].filter(
    ({ shownOutside, bank, community }) => shownOutside && !bank && community.area.region === user.posts[0].region,
  );
  const sold = published.filter(({ status }) => status === HOUSE_STATUS.dealt);
  const projects = [...world.projects.values()].filter(
    ({ shownOutside, isWithdrawn, area }) => shownOutside && !isWithdrawn && area.region === user.posts[0].region,
  );

  const looks = (count: number) => {
    const seen = new Set<House | Project>();
    while (seen.size < count)
      seen.add(random.pick<House | Project>(random.pick([published, published, sold, projects])));
    return [...seen]
      .map((one) => ({ one, at: world.today - random.int(1, 40 * 24 * 60) * 60_000, seconds: random.int(8, 400) }))
      .sort((first, second) => second.at - first.at);
  };
  const visitor = (number: number, known: Pick<ShopVisitor, 'nickname' | 'phone' | 'weChatNo'>): ShopVisitor => ({
    ...known,
    id: `${user.userCode}${100 + number}`,
    photoId: number === WITHOUT_PICTURE ? '' : portraitOf(known.nickname, number + Number(user.userCode)),
    callCount: known.phone ? random.int(0, 6) : 0,
    scanCount: random.int(1, 9),
    looks: looks(number === MOST_CURIOUS ? 36 : random.int(1, 7)),
  });

  const newcomers = nicknames.map((nickname, number) => {
    const digits = String((Number(user.userCode) * 7919 + number * 104_729) % 100_000_000).padStart(8, '0');
    return visitor(number, {
      nickname,
      phone: number === WITHOUT_PHONE ? '' : `191${digits}`,
      weChatNo: number % 3 ? '' : `wx_${digits}`,
    });
  });
  const isOwn = (customer: Customer) => !customer.isInvalid && worksFor(customer, user.id);
  const known = world.customers
    .filter(isOwn)
    .slice(0, MOST)
    .map(({ name, phones: [phone = ''], weChatNo }, index) =>
      visitor(MOST + index, { nickname: name, phone, weChatNo }),
    );
  return [...newcomers, ...known];
}
