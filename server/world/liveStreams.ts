// Who is on air when. The customers whom a stream has brought are `pushedCustomers`; what their agents say about them, and the
// anchor against it, is in `customerFeedback`; `liveFiguresBy` of `figures` counts what each anchor has done and brought.

import dayjs from 'dayjs';
import type { Account } from './people';
import { recordsOf } from './recordsOf';
import { tell } from './tell';
import type { World } from './world';

/** What somebody is in a live stream. */
const STREAM_ROLE = { anchor: 1, second: 2, operator: 3 } as const;
type StreamRole = (typeof STREAM_ROLE)[keyof typeof STREAM_ROLE];

export interface LiveStream {
  id: string;
  /** One of three. */
  channel: number;
  title: string;
  startsAt: number;
  endsAt: number;
  /** Who is on air and behind it, the anchor first. */
  crew: { person: Account; role: StreamRole }[];
}

export const anchorOf = ({ crew }: LiveStream) => crew[0].person;

/** Those of a day, by their time; one that begins just before midnight is of that day alone. */
export const streamsOn = (world: World, day: string, channel: number) =>
  liveStreams(world).filter((stream) => stream.channel === channel && dayjs(stream.startsAt).isSame(day, 'day'));

const ANCHOR = '310';

const isAnchor = ({ posts }: Account, region?: string) =>
  posts.some((post) => post.roleNum === ANCHOR && (!region || post.region === region));

/** Everybody who may go on air in a city, agents among them. */
export const anchorsIn = ({ staff }: World, region: string) => staff.filter((person) => isAnchor(person, region));

/** An anchor leaves or is sealed: others who are free then go on air in his place, by turns. */
export function passStreamsOn(world: World, leaver: Account) {
  const streams = liveStreams(world);
  const colleagues = world.staff.filter((person) => isAnchor(person));
  for (const stream of streams.filter(({ startsAt }) => startsAt > Date.now())) {
    const place = stream.crew.find(({ person, role }) => person === leaver && role !== STREAM_ROLE.operator);
    if (!place) continue;
    const atThatTime = streams.filter(({ startsAt, endsAt }) => startsAt < stream.endsAt && endsAt > stream.startsAt);
    const busy = new Set(atThatTime.flatMap(({ crew }) => crew.map(({ person }) => person)));
    const next = colleagues.find((person) => !busy.has(person));
    if (!next) continue;
    place.person = next;
    colleagues.push(...colleagues.splice(colleagues.indexOf(next), 1));
    const time = dayjs(stream.startsAt).format('M月D日 HH:mm');
    const content = `${leaver.name}在${time}的直播“${stream.title}”改由您参加，入口：排班。`;
    tell(world, [next], '系统消息', { title: '直播改派', content });
  }
}

const HOUR = 3_600_000;
const LASTS = 2 * HOUR;
const EVENING = 20;
const DAYS_BACK = 62;
const DAYS_AHEAD = 14;

/** When each channel is on air, in hours since midnight. */
const plans = [
  { channel: 1, usual: [10, 14, EVENING], busy: [10, 12, 14, 16, EVENING] },
  { channel: 2, usual: [9.5, 15, 19], busy: [9.5, 13, 15, 19] },
  { channel: 3, usual: [11, 16.5, 19.5], busy: [9, 11, 14, 16.5, 19.5] },
];
/** The first channel goes on air around the clock once in a while, and today. */
const AROUND_THE_CLOCK = Array.from({ length: 12 }, (_, turn) => turn * 2);

const titles: Record<number, string[]> = {
  1: ['湖东三房现场看', '地铁口小户型专场', '学区好房直播间', '老城改善房源一小时'],
  2: ['湖景新盘开放日', '新房首付怎么算', '样板间走一圈', '本周开盘项目抢先看'],
  3: ['跟着主播逛小区', '老小区里的好户型', '菜场学校地铁口', '夜访小区看停车'],
};

const slotsOf = (day: number) =>
  plans
    .flatMap(({ channel, usual, busy }) => {
      const hours = day === 0 && channel === 1 ? AROUND_THE_CLOCK : day % 3 ? usual : busy;
      return hours.map((hour) => ({ channel, hour }));
    })
    .sort((one, other) => one.hour - other.hour);

/** The evenings of the first channel belong to the first two anchors by turns, today's to the first; the others share the rest. */
function seedLiveStreams({ staff, today }: World): LiveStream[] {
  const [first, second, ...colleagues] = staff.filter(({ posts: [{ role }] }) => role === 'ZB');
  const others = [...colleagues, ...staff.filter((person) => person.posts[0].role !== 'ZB' && isAnchor(person))];
  const operator = staff.find(({ posts: [{ role }] }) => role === 'XF');

  /** Those who have been off air for longest. They change places next time, which an odd number does by itself. */
  const nextPair = () => {
    const pair = others.splice(0, 2);
    others.push(...(others.length % 2 ? pair : [...pair].reverse()));
    return pair;
  };

  return Array.from({ length: DAYS_BACK + DAYS_AHEAD + 1 }, (_, index) => index - DAYS_BACK).flatMap((day) =>
    slotsOf(day).map(({ channel, hour }, place): LiveStream => {
      const startsAt = dayjs(today).add(day, 'day').valueOf() + hour * HOUR;
      const ofFirstTwo = day % 2 ? [second, first] : [first, second];
      const [anchor, companion] = channel === 1 && hour === EVENING ? ofFirstTwo : nextPair();
      return {
        id: `stream-${day + DAYS_BACK}-${place}`,
        channel,
        title: titles[channel][(day + DAYS_BACK + place) % titles[channel].length],
        startsAt,
        endsAt: startsAt + LASTS,
        crew: [
          { person: anchor, role: STREAM_ROLE.anchor },
          { person: companion, role: STREAM_ROLE.second },
          ...(operator ? [{ person: operator, role: STREAM_ROLE.operator }] : []),
        ],
      };
    }),
  );
}

export const liveStreams = recordsOf(seedLiveStreams);
