import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import type { House } from './houses';
import type { HouseTitle, ProjectTitle } from './messageTitles';
import { type Account, worksHere } from './people';
import type { Project } from './projects';
import type { World } from './world';

/** The categories of the message centre, by the ids that it asks for them with. */
export const messageKinds = { 系统消息: '1', 房源: '2', 客源: '3', 楼盘字典: '4', 签约: '5', 报表导出: '6' } as const;
export type MessageKind = keyof typeof messageKinds;

/** A tap on the number of the house, or on the name of the project, opens its page. */
type Subject =
  | { title: HouseTitle; house: House; project?: undefined }
  | { title: ProjectTitle; project: Project; house?: undefined }
  | { title: string; house?: undefined; project?: undefined };

export type Message = Subject & {
  content: string;
  /** A page beside houses and projects. */
  link?: { pageName: 'DAVIR' | 'PQOA'; para: object };
  pictureId?: string;
  /** The city in whose lists the matter stands, where it is neither a house's nor a project's. */
  region?: string;
};

export type StoredMessage = Message & {
  id: string;
  typeId: string;
  type: string;
  createTime: string;
  isRead: boolean;
};

/** The link stands where the text names the house or project. */
function textOf({ content, house, project }: Message) {
  const name = house?.code ?? project?.name;
  if (!name || content.includes(name)) return content;
  return `${content}${house ? '房源编号' : '楼盘'}：${name}`;
}

/** A message as somebody finds it. */
export const createMessage = (type: MessageKind, message: Message, at = Date.now()): StoredMessage => ({
  ...message,
  id: randomUUID(),
  content: textOf(message),
  type,
  typeId: messageKinds[type],
  createTime: dayjs(at).format('YYYY-MM-DD HH:mm'),
  isRead: false,
});

/**
 * Everybody named hears once what he has to do or what has changed for him, but for who did it himself. What was before
 * today is read from the records instead.
 */
export function tell(
  world: Pick<World, 'accountById' | 'messages' | 'hasBegun'>,
  people: (Account | string | undefined)[],
  type: MessageKind,
  message: Message,
  by?: Account,
) {
  if (!world.hasBegun) return;
  const accounts = people.map((one) => (typeof one === 'string' ? world.accountById(one) : one));
  for (const account of new Set(accounts)) {
    if (!account || account === by || !worksHere(account)) continue;
    world.messages(account.id).unshift(createMessage(type, message));
  }
}
