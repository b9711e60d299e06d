import dayjs from 'dayjs';
import type { Decision } from './approvals';
import { HOUSE_STATUS, type House, type HouseKind } from './houses';
import type { Project } from './projects';
import type { Message, messageKinds, StoredMessage } from './tell';
import type { World } from './world';

const nameOf = ({ community, rooms, parlors }: House) => `${community.name}${rooms}室${parlors}厅`;
const priceOf = ({ kind, price }: House) => (kind === 'trade' ? `${price}万` : `${price}元/月`);

const namedHouse = (house: House) => `${house.code}（${nameOf(house)}）`;

export const surveyDone = (house: House): Message => ({
  title: '实勘完成',
  content: `房源${namedHouse(house)}的实勘已完成，照片已上传，现在就可以分享给客户。`,
  house,
  pictureId: house.pictureIds[0],
});

function aboutHouse(house: House, index: number): Message {
  const named = namedHouse(house);
  const notices: Message[] = [
    {
      title: '房源调价提醒',
      house,
      content: `您维护的房源${named}已调价，现价${priceOf(house)}，请及时告知意向客户。`,
    },
    surveyDone(house),
    { title: '房源被关注', house, content: `本周有${5 + index}位同事关注了您的房源${named}，保持跟进有助于更快成交。` },
    {
      title: '钥匙借出提醒',
      house,
      content: `房源${house.code}的钥匙已借出超过24小时。\n如已归还，请在房源${house.code}的钥匙记录里登记。`,
    },
  ];
  return notices[index % notices.length];
}

const aboutProject = (project: Project): Message => ({
  title: '新房价格更新',
  content: `${project.name}更新了在售户型的价格，点击${project.name}查看最新户型与优惠。`,
  project,
});

/** The person's own houses first. */
function housesFor(world: World, userId: string, kind: HouseKind, count: number) {
  const onMarket = world.housesOf(kind).filter(({ status }) => status === HOUSE_STATUS.onMarket);
  const own = onMarket.filter(({ roles }) => roles.maintainer === userId);
  return [...new Set([...own, ...onMarket])].slice(0, count);
}

/** The categories with what they hold, the newest first. */
function noticesFor(world: World, userId: string): [type: keyof typeof messageKinds, notices: Message[]][] {
  const houses = [...housesFor(world, userId, 'trade', 10), ...housesFor(world, userId, 'rent', 4)];
  const [banked] = world.dataBank;
  const [project, otherProject] = world.projects.values();
  const [community, otherCommunity] = world.communities.values();
  const [first, second, third] = houses;

  return [
    [
      '系统消息',
      [
        { title: '版本更新', content: '新版本已发布：地图找房更快，聊天可以查看已读状态。' },
        {
          title: '流程审批提醒',
          content: '您提交的请假申请已通过审批。',
          link: { pageName: 'PQOA', para: { routerKey: 'pages/approval/detail', taskId: 'leave-1' } },
        },
        { title: '账号安全提醒', content: '您的账号在一台新设备上登录。如非本人操作，请立即修改密码。' },
        {
          title: '直播预告',
          content: '今晚八点，金牌主播带您云看湖景三房。',
          link: { pageName: 'DAVIR', para: { routerKey: 'liveRoom', roomId: 'room-1' } },
        },
      ],
    ],
    [
      '房源',
      [
        ...houses.slice(0, 3).map(aboutHouse),
        aboutProject(project),
        {
          title: '房源掉落资料盘',
          content: `房源${banked.code}因超期未举证已掉落资料盘，可在资料盘中重新申请。`,
          house: banked,
        },
        ...houses.slice(3).map((house, index) => aboutHouse(house, index + 3)),
        aboutProject(otherProject),
      ],
    ],
    [
      '客源',
      [
        { title: '客户回访提醒', content: '有2位客户超过7天未跟进，请及时联系。' },
        { title: '带看反馈提醒', content: `昨天带看的房源${first.code}还没有填写客户反馈。`, house: first },
        {
          title: '新房报备成功',
          content: `您为客户王女士提交的${project.name}报备已通过，请在报备保护期内带客户到访。`,
          project,
        },
        { title: '客户即将掉公', content: '客户陈先生将在3天后进入公客池，写一条跟进即可保留。' },
      ],
    ],
    [
      '楼盘字典',
      [
        { title: '楼栋信息更新', content: `${community.name}补充了楼栋与单元信息，录入房源时可直接选择。` },
        { title: '纠错已采纳', content: `您对${otherCommunity.name}的物业费纠错已被采纳，感谢您的反馈。` },
      ],
    ],
    [
      '签约',
      [
        { title: '合同签字提醒', content: `房源${second.code}的买卖合同正在等待客户签字。`, house: second },
        { title: '佣金到账', content: `房源${third.code}的佣金已结算，请在业绩中查看明细。`, house: third },
        { title: '贷款进度更新', content: '客户李先生的公积金贷款已批准，可以预约过户。' },
      ],
    ],
    ['报表导出', [{ title: '报表已生成', content: '您导出的上月带看报表已生成，请在电脑端下载。' }]],
  ];
}

/** How many of each category are still unread when the day begins. */
const unread: Record<string, number> = { 系统消息: 2, 房源: 6, 客源: 2, 签约: 1 };

/** The system messages somebody finds at the start of the day, the newest first. */
export const createMessages = (world: World, userId: string): StoredMessage[] =>
  noticesFor(world, userId)
    .flatMap(([type, notices], category) =>
      notices.map((notice, index) => ({
        ...notice,
        id: `${userId.slice(-4)}-${category + 1}-${index + 1}`,
        typeId: String(category + 1),
        type,
        createTime: dayjs(world.today)
          .subtract(1 + Math.floor((category + index) / 2), 'day')
          .hour(17 - ((category * 3 + index * 5) % 9))
          .minute((category * 17 + index * 23) % 60)
          .format('YYYY-MM-DD HH:mm'),
        isRead: index >= (unread[type] ?? 0),
      })),
    )
    .sort((one, other) => other.createTime.localeCompare(one.createTime));

interface Application {
  content: string;
  about: unknown;
}

/** What an application is about has its house with it, or is a part of what a house has. */
function houseOf(about: unknown) {
  const { house, paper, key, contract } = about as Partial<
    { house: House } & Record<'paper' | 'key' | 'contract', { house: House }>
  >;
  return house ?? (paper ?? key ?? contract)?.house;
}

/** Tells who has applied for something how it was decided. */
export function messageOfEnd({ about, content: name }: Application, { passed, reason }: Decision): Message {
  const title = passed ? '审批通过提醒' : '审批驳回提醒';
  const content = `您提交的“${name}”${passed ? '已通过审批' : `被驳回${reason ? `，原因：${reason}` : ''}`}。`;
  const house = houseOf(about);
  if (!house) return { title, content };
  return { title: house.bank ? `资料盘${title}` : title, content, house };
}

/** The house of a message as its text names it; `houseType` is 0 for a house for sale. */
function subjectOf({ house, project }: Message) {
  if (house) return { houseCode: house.code, houseId: house.id, houseType: house.kind === 'trade' ? 0 : 1 };
  return project && { houseNo: project.name, houseId: project.id };
}

export const shownMessage = (message: StoredMessage, origin: string) => {
  const { id, typeId, type, title, content, createTime, isRead, pictureId, link } = message;
  const subject = subjectOf(message);
  return {
    ...{ id, typeId, type, title, content, createTime, isRead },
    image: pictureId && `${origin}/img/${pictureId}?x-oss-process=style/acommon`,
    params: subject && JSON.stringify(subject),
    path: link && JSON.stringify(link),
  };
};

/** With `isExact` the whole title or the number of the house, else any message that holds all the words. */
export function findMessages(messages: StoredMessage[], keyword: string, isExact: boolean) {
  const text = keyword.trim().toUpperCase();
  if (!text) return [];
  if (isExact) return messages.filter(({ title, house }) => title.toUpperCase() === text || house?.code === text);
  const words = text.split(/\s+/);
  return messages.filter(({ title, content }) => {
    const whole = `${title} ${content}`.toUpperCase();
    return words.every((word) => whole.includes(word));
  });
}
