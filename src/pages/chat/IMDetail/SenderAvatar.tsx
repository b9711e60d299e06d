import UserRound from 'lucide-react-native/icons/user-round';
import { memo, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { ChatUser } from '@/im/chatItem';
import type { GroupMembers } from '@/im/GroupConversationInstance';

interface Props {
  sender: ChatUser;
  /** The signed-in user. */
  own: Required<ChatUser>;
  /** The other side of a chat between two. */
  partnerAvatar?: string;
  /** The members of a group, once they are known. */
  members?: GroupMembers;
}

/** Stands beside every message, so it draws no more than it has to. */
export const SenderAvatar = memo(function SenderAvatar({ sender, own, partnerAvatar, members }: Props) {
  const { _id: account, avatar = '', name = '' } = sender;
  const isOwn = account === own._id;

  useEffect(() => {
    if (!isOwn) members?.addItemToGroupInfo(account, avatar, name);
  }, [members, isOwn, account, avatar, name]);

  const address = isOwn ? own.avatar : (partnerAvatar ?? members?.getGroupInfoByAccount(account)?.avatar ?? avatar);
  if (address.includes('http')) return <NetworkPicture uri={address} style={styles.avatar} />;
  return (
    <View style={[styles.avatar, styles.unknown]}>
      <UserRound size={scaleSize(48)} color={TEXT_COLOR.T_FFF} fill={TEXT_COLOR.T_FFF} />
    </View>
  );
});

const styles = StyleSheet.create({
  avatar: {
    width: scaleSize(76),
    height: scaleSize(76),
    borderRadius: scaleSize(14),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_II_COLOR,
    overflow: 'hidden',
  },
  unknown: { alignItems: 'center', justifyContent: 'center' },
});
