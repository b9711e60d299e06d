import { DEFAULT_API } from '@/core/api';
import type { ApprovalProgressStep, ApprovalTask } from '@/services/approvalService';
import type { LetterBox, PrivateLetter, PrivateLetterDetail } from '@/services/privateLetterService';
import { type Area, fail, pageOf } from '../area';
import type { Approval } from '../world/approvals';
import type { Account } from '../world/people';
import type { StoredLetter } from '../world/privateLetters';

interface Paged {
  page?: number;
  size?: number;
}

const PENDING = 1;

const taskOf = ({ id, applicant, createTime, isDecided, ...task }: Approval): ApprovalTask => ({
  taskId: id,
  type: task.type,
  typeName: task.typeName,
  content: task.content,
  statusValue: isDecided ? '审核通过' : '待审核',
  statusColor: isDecided ? '#3CB298' : '#FF6010',
  processUser: applicant.name,
  processTime: createTime,
  canExamine: !isDecided,
});

function stepsOf({ applicant, approver, createTime, isDecided }: Approval, origin: string): ApprovalProgressStep[] {
  const userOf = ({ name, photoId }: Account, approval: 1 | null) => ({
    userName: name,
    avatar: `${origin}/img/${photoId}`,
    approval,
  });
  const decision = isDecided ? 1 : null;
  return [
    {
      taskType: 'BEGIN_USER',
      status: 2,
      approval: null,
      approvalTime: createTime,
      userList: [userOf(applicant, null)],
    },
    { taskType: 'APPROVAL', status: isDecided ? 2 : 3, approval: decision, userList: [userOf(approver, decision)] },
  ];
}

/** A letter's state by who has read it: its sender looks at all receivers, a receiver at himself. */
function stateOf(
  { sender, receivers, readBy }: StoredLetter,
  user: Account,
): Pick<PrivateLetter, 'status' | 'statusText'> {
  const isSender = sender === user;
  const read = isSender ? readBy.size : Number(readBy.has(user.id));
  if (!read) return { status: 2, statusText: '未读' };
  if (!isSender) return { status: 3, statusText: '已读' };
  return read < receivers.length ? { status: 1, statusText: '部分已读' } : { status: 3, statusText: '全部已读' };
}

/** The filter counts the states in another order than the letters do. */
const filterOf = { 1: 3, 2: 2, 3: 1 } as const;

const letterOf = (letter: StoredLetter, user: Account, origin: string): PrivateLetter => ({
  id: letter.id,
  title: letter.title,
  createTime: letter.createTime,
  ...stateOf(letter, user),
  receivers: letter.receivers.map(({ id, name, photoId }) => ({
    id,
    name,
    avatar: `${origin}/img/${photoId}`,
    hasRead: letter.readBy.has(id),
  })),
});

/** What waits for the user's decision, and the notes that colleagues write to each other. */
export const messagesArea: Area = ({ get, post, world }) => {
  post<Paged & { taskStatus?: number; keyword?: string }>(DEFAULT_API.POST_APPROVAL_CENTER_LIST, ({ user, body }) => {
    const keyword = body.keyword?.trim() ?? '';
    const tasks = world.approvals
      .filter(({ approver, isDecided }) => approver === user && (body.taskStatus !== PENDING || !isDecided))
      .map(taskOf)
      .filter(({ content, typeName, processUser }) => `${content} ${typeName} ${processUser}`.includes(keyword));
    return pageOf(tasks, body);
  });

  post(DEFAULT_API.POST_APPROVAL_PROGRESS_LIST, ({ user, id, origin }) => {
    const approval = world.approvals.find((one) => one.id === id && [one.applicant, one.approver].includes(user));
    return stepsOf(approval ?? fail('审批不存在'), origin);
  });

  post<Paged & { box?: LetterBox; status?: number }>(
    DEFAULT_API.PRIVATE_LETTER_LIST,
    ({ user, body: { box, status, ...page }, origin }) => {
      const letters = world.privateLetters
        .filter(({ sender, receivers }) => (box === 'received' ? receivers.includes(user) : sender === user))
        .map((letter) => letterOf(letter, user, origin))
        .filter((letter) => !status || filterOf[letter.status] === status)
        .sort((one, other) => other.createTime.localeCompare(one.createTime));
      return pageOf(letters, page);
    },
  );

  get(DEFAULT_API.PRIVATE_LETTER_DETAIL, ({ user, id, origin }): PrivateLetterDetail => {
    const letter =
      world.privateLetters.find((one) => one.id === id && [one.sender, ...one.receivers].includes(user)) ??
      fail('私信不存在');
    if (letter.receivers.includes(user)) letter.readBy.add(user.id);
    const { house } = letter;
    return {
      ...letterOf(letter, user, origin),
      houseInfo: `${house.code} ${house.community.name} ${house.rooms}室${house.parlors}厅 ${house.area}㎡`,
      customerInfo: letter.customer,
      content: letter.content,
      images: letter.pictureIds.map((picture) => `${origin}/img/${picture}`),
    };
  });
};
