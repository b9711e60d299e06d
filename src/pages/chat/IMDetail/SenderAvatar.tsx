import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { Avatar } from '@/component/shared/Avatar';
import { scaleSize } from '@/core/metrics';
import type { ChatUser } from '@/im/chatItem';
import type { GroupMembers } from '@/im/GroupConversationInstance';
import { ownUser } from '@/im/ownUser';

interface Props {
  sender: ChatUser;
  /** The other side of a chat between two. */
  partnerAvatar?: string;
  /** The members of a group, once they are known. */
  members?: GroupMembers;
}

export function SenderAvatar({ sender, partnerAvatar, members }: Props) {
  const { _id: account, avatar = '', name = '' } = sender;
  const own = ownUser();
  const isOwn = account === own._id;

  useEffect(() => {
    if (!isOwn) members?.addItemToGroupInfo(account, avatar, name);
  }, [members, isOwn, account, avatar, name]);

  const address = isOwn ? own.avatar : (partnerAvatar ?? members?.getGroupInfoByAccount(account)?.avatar ?? avatar);
  return <Avatar onePhotoId={address.includes('http') ? { uri: address } : ''} style={styles.avatar} />;
}

const styles = StyleSheet.create({
  avatar: { width: scaleSize(76), height: scaleSize(76), borderRadius: scaleSize(14) },
});
