/*
 * Lists a project's contacts under the names of their roles, one row a person with picture, name,
 * store and the buttons that apply. The section decides on the buttons and hands them to the row
 * as children, so the row itself knows nothing of roles or chats. Chatting needs a handler, a
 * public id and a contact who has not left, whereas calling depends on the role alone.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Avatar } from '@/component/shared/contact/Avatar';
import { ContactButton } from '@/component/shared/contact/ContactButton';
import { callNumber } from '@/component/shared/contact/callNumber';
import { QualificationBadge } from '@/component/shared/contact/QualificationBadge';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ProjectContact } from '@/services/newHomeRecords';
import { type ContactGroup, DIRECTORS, hasLeft } from './rules';

interface Props {
  /**
   * Role names serve as keys and so must differ between groups; within a group the user ids must
   * differ. The order of both lists is kept on screen.
   */
  contactFieldsData: ContactGroup[];
  /** Left out where the user comes from a chat. */
  jumpToIM?: (contact: ProjectContact) => void;
}

/** Who works for the project; directors are not to be called. */
export const ContactsSection = ({ contactFieldsData, jumpToIM }: Props) => (
  <TitledCard title="角色信息">
    {contactFieldsData.map(({ roleName, list }) => (
      <View key={roleName} style={styles.group}>
        <Text style={styles.role}>{roleName}</Text>
        {list.map((contact) => (
          <Contact key={contact.userId} contact={contact}>
            {jumpToIM && contact.publicId && !hasLeft(contact) && (
              <ContactButton way="chat" name={contact.contactName} onPress={() => jumpToIM(contact)} />
            )}
            {roleName !== DIRECTORS && (
              <ContactButton
                way="call"
                name={contact.contactName}
                onPress={() => callNumber(contact.contactPhone, { confirmText: '确认' })}
              />
            )}
          </Contact>
        ))}
      </View>
    ))}
  </TitledCard>
);

/**
 * One person's row; the children land at its right end because the texts take up all the width
 * between. The badge appears only with a qualification, and its photo is the first of `onePhotoId`
 * and `contactImgId` that is not empty. Missing and empty names or stores both read "暂无数据", as ||
 * is used and not ??.
 */
const Contact = ({ contact, children }: { contact: ProjectContact; children: ReactNode }) => (
  <View style={styles.contact}>
    <Avatar onePhotoId={contact.headPortrait} imgId={contact.imgId} style={styles.photo} />
    <View style={styles.texts}>
      <View style={styles.nameRow}>
        <Text style={styles.name} numberOfLines={1}>
          {contact.contactName || '暂无数据'}
        </Text>
        {contact.qualification && (
          <QualificationBadge
            photoId={contact.onePhotoId || contact.contactImgId || ''}
            userId={contact.userId}
            name={contact.contactName}
          />
        )}
        {hasLeft(contact) && <Text style={styles.left}>离职</Text>}
      </View>
      <Text style={styles.store} numberOfLines={1}>
        {contact.storeName || '暂无数据'}
      </Text>
    </View>
    {children}
  </View>
);

/**
 * Width and height share this value and the radius is half of it, which makes the picture round.
 */
const PHOTO = scaleSize(80);

/**
 * The name may shrink, so a long one is shortened and the badge and "离职" beside it stay in view.
 * That tag also needs its overflow hidden, since iOS would otherwise not round the ground of a
 * Text.
 */
const styles = StyleSheet.create({
  group: {
    gap: scaleSize(24),
    paddingTop: scaleSize(20),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  role: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  contact: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(6) },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  left: {
    paddingHorizontal: scaleSize(8),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.T_999,
    backgroundColor: '#F1F2F4',
  },
  store: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
