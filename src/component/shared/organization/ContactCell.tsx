import { ContactButton } from '@/component/shared/contact/ContactButton';
import type { Contact } from '@/services/contactsService';
import { PersonCell } from './PersonCell';
import { SignInBadge } from './SignInBadge';
import { useContact } from './useContact';

interface Props {
  contact: Contact;
  /** Blue in the name. */
  keyword?: string;
}

/** A colleague, whose card opens, who can be called and written to, and as whom support signs in. */
export function ContactCell({ contact, keyword }: Props) {
  const { openCard, chat, call, signIn } = useContact(contact);
  const { name, userCode, onePhotoId, photoId } = contact;
  return (
    <PersonCell
      person={{ name, userCode, avatar: onePhotoId || photoId }}
      keyword={keyword}
      onPress={openCard}
      badge={signIn && <SignInBadge name={name} onPress={signIn} />}
    >
      {chat && <ContactButton way="chat" name={name} onPress={chat} />}
      {call && <ContactButton way="call" name={name} onPress={call} />}
    </PersonCell>
  );
}
