import { AppStorage } from '@/core/AppStorage';
import type { ImGroupMember } from '@/im/messageTypes';
import { ownUser } from '@/im/ownUser';
import type { ContactUser } from '@/services/imService';

/** The most people that a group holds, its owner included. */
export const LARGEST_GROUP = 50;

export const ownMember = (): ImGroupMember => {
  const { _id: account, name, avatar } = ownUser();
  return { account, name, avatar, extras: AppStorage.get('GroupName') ?? '', groupOwner: true };
};

/** A colleague of the address book, as the groups know him. */
export const memberOf = ({ publicId, name, groupName, onePhotoUrl, fourPhotoUrl }: ContactUser): ImGroupMember => ({
  account: publicId,
  name,
  avatar: onePhotoUrl || fourPhotoUrl || '',
  extras: groupName,
});
