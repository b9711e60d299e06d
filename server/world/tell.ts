import { randomUUID } from 'node:crypto';
import dayjs from 'dayjs';
import type { House } from './houses';
import type { HouseTitle, ProjectTitle } from './messageTitles';
import type { Account } from './people';
import type { Project } from './projects';
import type { World } from './world';

/** The categories of the message centre, by the ids that it asks for them with. */
export const messageKinds = { 系统消息: '1', 房源: '2', 客源: '3', 楼盘字典: '4', 签约: '5', 报表导出: '6' } as const;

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
};

export type StoredMessage = Message & {
  id: string;
  typeId: string;
  type: string;
  createTime: string;
  isRead: boolean;
};

/** The link stands where the text names house or project. */
export function namingSubject({ content, house, project }: Message) {
  const name = house?.code ?? project?.name;
  if (!name || content.includes(name)) return content;
  return `${content}${house ? '房源编号' : '楼盘'}：${name}`;
}

/** Tells people, each once, what they have to do or what has changed for them; who is named by nobody is passed over. */
export function tell(
  world: Pick<World, 'accountById' | 'messages'>,
  people: (Account | string | undefined)[],
  type: keyof typeof messageKinds,
  message: Message,
) {
  const accounts = people.map((one) => (typeof one === 'string' ? world.accountById(one) : one));
  for (const account of new Set(accounts)) {
    if (account?.employment !== 'working') continue;
    world.messages(account.id).unshift({
      ...message,
      content: namingSubject(message),
      id: randomUUID(),
      type,
      typeId: messageKinds[type],
      createTime: dayjs().format('YYYY-MM-DD HH:mm'),
      isRead: false,
    });
  }
}
