/*
 * Fills a world's chat with its first conversations, once for each world however often it is
 * called. The messages go through one local helper that turns a login name into an account, dates
 * the message back from the present moment, marks what others wrote before it as read and derives
 * its id from its place in the conversation. The order of the calls therefore matters: within a
 * conversation they run from the oldest to the newest, and a message put in between would shift
 * the ids of those behind it.
 */
import dayjs from 'dayjs';
import { GROUP_FUN_TEXT_TYPE } from '@/im/groupNotices';
import {
  type ChatContent,
  GROUP_FUN_TYPE,
  HOUSE_CARD_TYPE,
  type ImOaCard,
  OA_CARD_TYPE,
  TEXT_TYPE,
} from '@/im/messageTypes';
import { isOfStore } from '../world/organization';
import { storeOf } from '../world/stores';
import type { World } from '../world/world';
import type { Conversation } from './chat';
import { customers } from './contacts';

const MINUTE = 60_000;

/** Where the message server asks for the present status of an approval. */
export const APPROVAL_SYSTEM = '/approval/status';

const text = (msg: string): ChatContent => ({ msgType: TEXT_TYPE, msg });

/**
 * Held weakly, so that remembering a world does not keep it in memory once nothing else uses it.
 */
const written = new WeakSet<World>();

/** What colleagues wrote to each other before the day began: there for whoever connects or asks first. */
export function writeMorningMessages(world: World, origin: string) {
  if (written.has(world)) return;
  written.add(world);
  const { chat } = world;
  // A name without an account in the world stays as it is. The customer's message at the end
  // relies on this: its sender is given as an account already and passes through unchanged.
  const accountOf = (loginName: string) => world.account(loginName)?.publicId ?? loginName;
  const write = (conversation: Conversation, from: string, minutesAgo: number, content: ChatContent) => {
    // 130 minutes ago is 7,800,000 ms before now: the ages count from the moment of the first
    // call, not from a fixed hour of the day.
    const time = Date.now() - minutesAgo * MINUTE;
    const account = accountOf(from);
    // Whoever answers has read what he answers to.
    for (const message of conversation.messages) message.isRead ||= message.from !== account;
    // The same after every start: phones keep what they have read, and know it by that.
    const msgId = `${conversation.conversationId}-${conversation.messages.length + 1}`;
    chat.post(conversation, account, content, msgId, { time, msgId });
  };
  const between = (one: string, other: string) => chat.privateConversation(accountOf(one), accountOf(other));

  const store = world.staff
    .filter((person) => isOfStore(person, { region: 'sz', storeId: 'store-1' }))
    .map(({ publicId }) => publicId);
  const owner = accountOf('zhoumin');
  // The owner comes first and only once, whether or not the staff of the store include him.
  const members = [owner, ...store.filter((account) => account !== owner)];
  const group = chat.createGroup(members, `${storeOf('store-1')?.name}工作群`, '', 'group-store-1');
  write(group, 'zhoumin', 900, {
    msgType: GROUP_FUN_TYPE,
    msg: { members: [], status: GROUP_FUN_TEXT_TYPE.createGroup, extraInform: { name: '周敏', id: owner } },
  });
  write(group, 'zhoumin', 130, text('今天九点半早会，请带上本周带看记录。'));
  write(group, 'xujianing', 125, text('收到'));

  const withManager = between('luyuan', 'zhoumin');
  write(withManager, 'zhoumin', 190, text('早，昨天那位客户复看约好了吗？'));
  write(withManager, 'luyuan', 185, text('约在周六上午十点，先看湖滨那套三房。'));
  write(withManager, 'zhoumin', 96, text('好，钥匙我让前台提前备好。'));

  // Only a house with a picture will do, since its card takes the first picture without checking.
  const house = world.housesOf('trade').find(({ pictureIds }) => pictureIds.length > 0);
  const withColleague = between('luyuan', 'qiansiyu');
  const project = [...world.projects.values()].find(({ isWithdrawn }) => isWithdrawn);
  // Without a withdrawn project its card is left out, and the next message takes the number it
  // would have had.
  if (project) {
    write(withColleague, 'luyuan', 300, {
      msgType: HOUSE_CARD_TYPE,
      msg: {
        houseNo: project.id,
        houseId: project.id,
        houseType: 'NewHouseList',
        name: project.name,
        desc: `${project.models[0].area} m²`,
        price: project.cellPrice ? `${project.cellPrice} 元/m²` : '',
        image: project.pictureIds.length ? `${origin}/img/${project.pictureIds[0]}` : '',
        vr: project.hasVr,
      },
    });
  }
  write(withColleague, 'qiansiyu', 70, text('这套刚降价，你的客户可以看看'));
  if (house) {
    write(withColleague, 'qiansiyu', 69, {
      msgType: HOUSE_CARD_TYPE,
      msg: {
        houseNo: house.code,
        houseId: house.id,
        houseType: 'PreOwnedList',
        name: house.community.name,
        desc: `${house.rooms}-${house.parlors}-${house.bathrooms}-${house.kitchens} | ${house.area}m²`,
        price: `${house.price}万`,
        image: `${origin}/img/${house.pictureIds[0]}`,
        vr: false,
      },
    });
  }

  const approval: ImOaCard = {
    targetId: 'approval-1',
    userId: accountOf('zhoumin'),
    userName: '周敏',
    iconUrl: '',
    title: '加班审批',
    subTitle: '周敏提交的加班申请',
    status: '待审核',
    type: 1,
    typeRemark: '加班审批',
    callbackUrl: APPROVAL_SYSTEM,
    userIds: [accountOf('shenguoping')],
    startTime: dayjs(world.today).format('YYYY-MM-DD 18:00'),
    endTime: dayjs(world.today).format('YYYY-MM-DD 21:00'),
    leaveType: '',
    overtimeUserName: '周敏',
    refundPrice: '',
    refundType: '',
    reissueApplyReason: '',
    flowKeyId: 'overtime',
    statusType: 1,
    fromFlowKeyId: 'overtime',
  };
  // Kept under the card's own target id and with the status it shows, so that the chat's record
  // and the card start out in agreement.
  chat.approvals.set(approval.targetId, { status: 1, statusName: '待审核' });
  write(between('shenguoping', 'zhoumin'), 'zhoumin', 45, { msgType: OA_CARD_TYPE, msg: approval });

  const [customer] = customers;
  const withCustomer = chat.privateConversation(accountOf('luyuan'), customer.account);
  write(withCustomer, customer.account, 30, text('陆经理，周六看房需要带什么材料吗？'));
}
