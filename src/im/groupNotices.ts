import type { ImGroupFunBody } from './messageTypes';

/** What a group notice announces, by its status. */
export const GROUP_FUN_TEXT_TYPE = {
  setGroupName: '1',
  setGroupAvatar: '2',
  inviteMembersToGroup: '3',
  createGroup: '4',
  withdrawFromGroup: '5',
  kickMemberFromGroup: '6',
} as const;

export const groupFunMsgTextFlag = '';
/** Marks the prefix of a preview as the sender's name. */
export const groupNickFlag = '$nicknName$';

/** The sentence that a notice becomes; nothing for an unknown status. */
export function dealGroupFunTextcontent(
  members: ImGroupFunBody['members'],
  status: string,
  groupName = '',
  operator = '',
) {
  const names = groupFunMsgTextFlag + members.map(({ name }) => name ?? '').join(',');
  switch (status) {
    case GROUP_FUN_TEXT_TYPE.createGroup:
      return `${operator}创建了群聊`;
    case GROUP_FUN_TEXT_TYPE.inviteMembersToGroup:
      return `${operator}邀请了${names}加入了群聊`;
    case GROUP_FUN_TEXT_TYPE.kickMemberFromGroup:
      return `${names}被群主踢出了群聊`;
    case GROUP_FUN_TEXT_TYPE.withdrawFromGroup:
      return `${names}退出了群聊`;
    case GROUP_FUN_TEXT_TYPE.setGroupAvatar:
      return `${operator}设置了【群头像】`;
    case GROUP_FUN_TEXT_TYPE.setGroupName:
      return `${operator}设置了【群名：${groupName}】`;
  }
}

export const noticeText = ({ members, status, extraInform }: ImGroupFunBody) =>
  dealGroupFunTextcontent(members, status, extraInform?.groupName, extraInform?.name);
