/*
 * Draws one colleague as a row of fixed height with portrait, name, role and state. A tap on the
 * row opens his page, and the buttons at its end chat or call where useContact offers it. Members
 * puts these rows into a paged list and takes their height from here.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Avatar } from '@/component/shared/contact/Avatar';
import { ContactButton } from '@/component/shared/contact/ContactButton';
import { QualificationBadge } from '@/component/shared/contact/QualificationBadge';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { useContact } from '@/component/shared/organization/useContact';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { OrgMember } from '@/services/personalCenterService';
import { callColleague } from './callColleague';

/**
 * A status without an entry gives undefined, which the type admits so that the reader of this
 * table must have a fallback.
 */
const states: Record<number, [text: string, tone: 'orange' | 'green'] | undefined> = {
  0: ['待审核', 'orange'],
  1: ['在职', 'green'],
};

/**
 * The row's style and the rowHeight of the list in Members both use this. A height set in one
 * place only would put the list's reckoning out of step with what is drawn.
 */
export const MEMBER_ROW = scaleSize(144);

/** A colleague in his part of the organisation, whose page opens. */
export function MemberRow({ member }: { member: OrgMember }) {
  const { id, userName, publicId, phone, roleName, structureRole, qualificationVo, status } = member;
  // Addresses for the portrait; an empty onePhotoUrl falls through to photoUrl as well. The badge
  // takes the photo ids instead.
  const photo = member.onePhotoUrl || member.photoUrl;
  // The member's own id serves as the user id here, unlike in ManagerCard, where the record is a
  // unit.
  const { openCard, chat, call } = useContact({ userId: id, publicId, name: userName, onePhotoId: photo });
  // Status 1 gives the green label; one without an entry, such as 7, counts as having left and
  // turns grey.
  const [state, tone] = states[status] ?? (['离职', 'grey'] as const);
  return (
    <PressableCard style={styles.row} onPress={openCard} holdsButton>
      <Avatar onePhotoId={photo} style={styles.photo} />
      <View style={styles.texts}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {userName}
          </Text>
          {qualificationVo?.certification && (
            <QualificationBadge photoId={member.onePhotoId || member.photoId} userId={id} name={userName} />
          )}
        </View>
        <View style={styles.line}>
          {Boolean(roleName) && <ColorLabel text={structureRole || (roleName ?? '')} tone="blue" />}
          <ColorLabel text={state} tone={tone} />
        </View>
      </View>
      {chat && <ContactButton way="chat" name={userName} onPress={chat} />}
      {call && <ContactButton way="call" name={userName} onPress={() => callColleague(phone)} />}
    </PressableCard>
  );
}

const PHOTO = scaleSize(96);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: MEMBER_ROW,
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(10) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10) },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});
