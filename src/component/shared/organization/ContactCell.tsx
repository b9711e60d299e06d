import { Pressable, StyleSheet, Text } from 'react-native';
import { ContactButton } from '@/component/shared/contact/ContactButton';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { Contact } from '@/services/contactsService';
import { PersonCell } from './PersonCell';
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
      badge={
        signIn && (
          <Pressable
            style={({ pressed }) => [styles.signIn, pressed && styles.pressed]}
            hitSlop={8}
            onPress={signIn}
            accessibilityRole="button"
            accessibilityLabel={`登录${name ?? ''}`}
          >
            <Text style={styles.signInText}>登录</Text>
          </Pressable>
        )
      }
    >
      {chat && <ContactButton way="chat" name={name} onPress={chat} />}
      {call && <ContactButton way="call" name={name} onPress={call} />}
    </PersonCell>
  );
}

const styles = StyleSheet.create({
  signIn: {
    paddingHorizontal: scaleSize(12),
    borderWidth: pixelRatio(2),
    borderColor: TEXT_COLOR.THEME,
    borderRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.6 },
  signInText: { fontSize: TEXT_FONTSIZE.TEXT_10_SIZE, lineHeight: scaleSize(28), color: TEXT_COLOR.THEME },
});
