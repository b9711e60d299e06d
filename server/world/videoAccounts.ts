import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import { fail } from '../area';
import type { Account, User } from './people';
import { seeded } from './random';
import { recordsOf } from './recordsOf';
import type { World } from './world';

export const DOUYIN = 1;
export const KUAISHOU = 2;
type AccountPlatform = typeof DOUYIN | typeof KUAISHOU;

/** Who came on a day; what its videos have brought, `accountFigures` counts from them. */
interface AccountDay {
  /** As YYYY-MM-DD. */
  date: string;
  /** New ones, less those who have left. */
  fans: number;
  /** Of its own page. */
  visit: number;
}

/** An account at Douyin or Kuaishou. */
export interface VideoAccount {
  id: string;
  platform: AccountPlatform;
  openId: string;
  name: string;
  /** By which others find it there. */
  number: string;
  photoId: string;
  /** Whoever it is bound to; nobody else has anything to do with it. */
  holder?: Account;
  /** It stays his own while it is bound to nobody. */
  owner?: Account;
  /** Fans that it had before the first of its days. */
  fansBefore: number;
  /** How many others it follows. */
  follow: number;
  /** Two months back, the latest day last. */
  days: AccountDay[];
}

export const fansOf = ({ fansBefore, days }: VideoAccount) => days.reduce((sum, { fans }) => sum + fans, fansBefore);

class VideoAccounts {
  /** By the codes that their owners have just given out. */
  private readonly given = new Map<string, VideoAccount>();

  constructor(readonly all: VideoAccount[]) {}

  of = (holder: Account) => this.all.filter((account) => account.holder === holder);

  /** One that the person has bound, and that is of this platform where one is named. */
  own(holder: Account, id: unknown, platform?: AccountPlatform) {
    const own = this.of(holder).find((one) => one.id === id && (!platform || one.platform === platform));
    return own ?? fail('账号未绑定');
  }

  /** In the name of somebody who has an account there and agrees: a code that binds it once. */
  giveCode(user: User, platform: AccountPlatform) {
    const promised = new Set(this.given.values());
    const unbound = this.all.filter((account) => account.platform === platform && !account.holder);
    const free = unbound.filter(({ owner }) => !owner);
    const own = unbound.find(({ owner }) => owner === user);
    const account = own ?? free.find((one) => !promised.has(one)) ?? free[0] ?? fail('没有可授权的账号');
    const code = randomUUID();
    this.given.set(code, account);
    return code;
  }

  bind(holder: Account, platform: AccountPlatform, code: string) {
    const account = this.given.get(code);
    this.given.delete(code);
    const isOthers = account?.owner && account.owner !== holder;
    if (!account || account.platform !== platform || account.holder || isOthers) {
      return fail('授权已失效，请重新授权');
    }
    account.holder = holder;
    account.owner = holder;
    // The newest stands last among those of its holder.
    this.all.push(...this.all.splice(this.all.indexOf(account), 1));
  }
}

const DAYS = 60;

function daysOf(world: World, seed: number, size: number): AccountDay[] {
  const random = seeded(seed);
  const upTo = (most: number) => random.int(0, Math.round(most * size));
  return Array.from({ length: DAYS }, (_, index) => ({
    date: dayjs(world.today)
      .subtract(DAYS - index, 'day')
      .format('YYYY-MM-DD'),
    fans: upTo(12) - upTo(2),
    visit: upTo(70),
  }));
}

interface Seed {
  platform: AccountPlatform;
  name: string;
  holder?: Account;
}

const names = [
  '园区看房日记',
  '苏城买房小课堂',
  '姑苏老宅漫步',
  '湖边的家',
  '地铁口好房',
  '新房样板间探访',
  '一室一厅生活',
  '学区房那些事',
];

/** Some of the agents have one, every fifth has both. */
function ownersAmong(world: World): Seed[] {
  const agents = world.staff.filter(({ posts: [{ role }] }) => role === 'A');
  return agents.flatMap((holder, index) => {
    const douyin: Seed = { platform: DOUYIN, name: `${holder.name}带你看房`, holder };
    const kuaishou: Seed = { platform: KUAISHOU, name: `${holder.name}聊房子`, holder };
    if (index % 5 === 0) return [douyin, kuaishou];
    return index % 5 === 2 ? [douyin] : index % 5 === 3 ? [kuaishou] : [];
  });
}

function seedAccounts(world: World) {
  const free = names.flatMap((name): Seed[] => [
    { platform: DOUYIN, name },
    { platform: KUAISHOU, name: `${name}·快手` },
  ]);
  const accounts = [...ownersAmong(world), ...free].map((seed, index): VideoAccount => {
    const random = seeded(index + 640);
    // A few have only just begun.
    const size = index % 7 === 4 ? 0.05 : random.int(4, 20) / 10;
    return {
      ...seed,
      owner: seed.holder,
      id: `binding-${index + 1}`,
      openId: `open-${index + 1}`,
      number: `${seed.platform === DOUYIN ? 'dy' : 'ks'}${58_200_146 + index * 7919}`,
      photoId: seed.holder?.photoId ?? `portrait-${700 + index}`,
      fansBefore: Math.round(random.int(80, 900) * size),
      follow: random.int(12, 180),
      days: daysOf(world, index + 33, size),
    };
  });
  return new VideoAccounts(accounts);
}

export const videoAccounts = recordsOf(seedAccounts);
