/*
 * Draws one roster member as a row that opens his record, with buttons to chat and to call. Chat
 * goes straight through useContact when the roster knows his account. Otherwise the account is
 * first looked up in the address book by name and matched by id, and only then does the chat open.
 */
import { StyleSheet } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { ContactButton } from '@/component/shared/contact/ContactButton';
import { callNumber } from '@/component/shared/contact/callNumber';
import { useChatWith } from '@/component/shared/contact/useChatWith';
import { PersonCell } from '@/component/shared/organization/PersonCell';
import { useContact } from '@/component/shared/organization/useContact';
import { Loading } from '@/component/shared/overlays/Loading';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { isSameId } from '@/core/utils/isSameId';
import { photoAddress } from '@/core/watermark';
import { contactsApi } from '@/services/contactsService';
import type { RosterMember } from '@/services/rosterService';
import { StaffTags } from './StaffTags';

/**
 * RosterSearch gives this to its list as the row height, so it must stay the height of the style
 * below.
 */
export const ROSTER_ROW = scaleSize(145);

interface Props {
  item: RosterMember;
  /** Blue in the name. */
  keyword?: string;
}

/** Somebody on the books of a store; his record opens. */
export function RosterMemberItem({ item, keyword }: Props) {
  const { id, publicId, name, userCode, photoUrl, cellPhone } = item;
  // chat decides only whether the button shows; publicId decides whether a tap uses it or
  // findChat.
  const { chat, call } = useContact({ userId: id, publicId, name, onePhotoId: photoUrl });
  const chatWith = useChatWith();
  const [, run] = useBusy();

  /** The roster need not know by which account somebody chats; the address book does. */
  const findChat = async () => {
    // A failed request becomes undefined, which keeps it apart from an answer without a match.
    const found = await Loading.during(contactsApi.postUserContactList({ page: 1, size: 50, name })).catch(
      () => undefined,
    );
    // After a failure nothing more is said here; the toast below is for an answer that holds no
    // account, null included.
    if (found === undefined) return;
    // Namesakes come back together, so the id picks the right one. Only the first 50 are looked
    // at.
    const account = found?.data?.find(({ userId }) => isSameId(userId, id))?.publicId;
    if (account) await chatWith({ userId: account, avatar: photoUrl && photoAddress(photoUrl), name: name ?? '' });
    else Toast.show('暂无该同事的聊天账号');
  };
  return (
    <PersonCell
      person={{ name, userCode, avatar: photoUrl }}
      keyword={keyword}
      labels={<StaffTags {...item} />}
      onPress={() => NavigationService.goPage({ userId: id }, 'RosterMemberDetail')}
      style={styles.row}
    >
      {chat && <ContactButton way="chat" name={name} onPress={publicId ? chat : () => run(findChat)} />}
      {call && <ContactButton way="call" name={name} onPress={() => callNumber(cellPhone)} />}
    </PersonCell>
  );
}

const styles = StyleSheet.create({ row: { height: ROSTER_ROW } });
