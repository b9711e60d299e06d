/*
 * Draws one invitation: the customer with his wishes, grade and demands, the partner's share, and
 * the person on the other side. Whether `onAnswer` is given decides the point of view. With it the
 * card names the inviter and offers buttons while the invitation waits; without it the card names
 * the partner and shows the status as text. The card keeps no state, so a new status appears only
 * when a new `invitation` is passed in.
 */
import Mars from 'lucide-react-native/icons/mars';
import Star from 'lucide-react-native/icons/star';
import Venus from 'lucide-react-native/icons/venus';
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { Avatar } from '@/component/shared/contact/Avatar';
import { demandKinds } from '@/component/shared/customers/customerKinds';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { HouseTypeLabel } from '@/component/shared/houseCards/HouseTypeLabel';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import { returnCustomGrade, returnCustomGradeColor } from '@/core/utils/statusDictionaries';
import type { CustomerInvitation } from '@/services/customerRecords';

interface Props {
  /**
   * Its `status` picks between buttons and text, and its `id` is what goes back through
   * `onAnswer`.
   */
  invitation: CustomerInvitation;
  /** For the one who was invited: 1 accepts, 2 rejects. */
  onAnswer?: (id: string, status: 1 | 2) => void;
}

/** A customer, the share in his deals, and the colleague on the other side. */
export function InvitationCard({ invitation, onAnswer }: Props) {
  // `customerWishes` becomes a number of stars, rounded down and never below zero: 3.7 gives
  // three, while null or -1 gives none.
  const { id, customerName, customSex, customerWishes, customGrade, status } = invitation;
  // Icon, colour and spoken label all hang on this one comparison, so they cannot contradict each
  // other.
  const isMan = customSex === '男';
  // The capital letter is needed, because JSX takes a lower-case name for a built-in element.
  const Sex = isMan ? Mars : Venus;
  return (
    <View style={styles.card}>
      <View style={styles.line}>
        <Text style={styles.name} numberOfLines={1}>
          {customerName}
        </Text>
        <Sex size={scaleSize(30)} color={isMan ? TEXT_COLOR.THEME : '#F06292'} aria-label={isMan ? '男' : '女'} />
        <Text style={styles.time}>{invitation.inviteTime}</Text>
      </View>
      <Fact label="客户意愿:">
        {Array.from({ length: Math.max(0, Math.floor(customerWishes || 0)) }, (_, star) => (
          <Star key={star} size={scaleSize(26)} color={GOLD} fill={GOLD} />
        ))}
      </Fact>
      <Fact label="客户等级:">
        <Text style={[styles.value, { color: returnCustomGradeColor(customGrade) }]}>
          {returnCustomGrade(customGrade)}
        </Text>
      </Fact>
      <Fact label="客户需求:">
        <HouseTypeLabel type={1} labelList={demandKinds(invitation.requirementType)} />
      </Fact>
      <Fact label="分成比例:">
        <Text style={styles.value}>{invitation.partnerRate}% </Text>
      </Fact>
      <DividerLine />
      <View style={styles.line}>
        {onAnswer ? <Inviter {...invitation} /> : <Partner {...invitation} />}
        {onAnswer && isCode(status, WAITS) ? (
          <>
            <Button size="small" type="default" line text="拒绝" onPress={() => onAnswer(id, 2)} />
            <Button size="small" type="primary" text="同意" onPress={() => onAnswer(id, 1)} />
          </>
        ) : (
          <Text style={[styles.value, { color: states[status]?.color }]}>{states[status]?.text}</Text>
        )}
      </View>
    </View>
  );
}

/**
 * The buttons need this status as well as `onAnswer`. The sender of a waiting invitation therefore
 * sees '处理中' from `states`, where the invited user sees the two buttons.
 */
const WAITS = 0;
const GOLD = '#F5A623';

/**
 * The type admits undefined, so lookups have to use `?.`. A status that is not listed, such as 4,
 * gives an empty text instead of an error.
 */
const states: Record<number, { text: string; color: string } | undefined> = {
  0: { text: '处理中', color: '#FF6010' },
  1: { text: '已同意', color: '#3CB298' },
  2: { text: '已拒绝', color: '#E64340' },
  3: { text: '已过期', color: '#CCCCCC' },
};

/**
 * One labelled line of the card. Its minimum height keeps the line in place even when the children
 * are empty, as with a customer who has no stars.
 */
const Fact = ({ label, children }: { label: string; children: ReactNode }) => (
  <View style={styles.fact}>
    <Text style={styles.label}>{label}</Text>
    {children}
  </View>
);

/**
 * Receives the whole invitation spread into props and picks the inviter's half of it. The first
 * photo is preferred, and an empty one falls back to the second.
 */
const Inviter = (row: CustomerInvitation) => (
  <Person
    badge="邀请人"
    photo={row.inviteOnePhotoUrl || row.invitePhotoUrl}
    name={row.inviteName}
    store={row.inviteStoreName}
  />
);

/**
 * The counterpart of Inviter for the user's own invitations, with the same order of photos.
 */
const Partner = (row: CustomerInvitation) => (
  <Person
    badge="合作人"
    photo={row.partnerOnePhotoUrl || row.partnerPhotoUrl}
    name={row.partnerName}
    store={row.partnerStoreName}
  />
);

/**
 * Both sides share this layout, so they differ only in their badge and data. The store's name is
 * cut to one line.
 */
const Person = ({ badge, photo, name, store }: Record<'badge' | 'photo' | 'name' | 'store', string>) => (
  <View style={styles.person}>
    <Avatar imgId={photo} style={styles.photo} />
    <View style={styles.texts}>
      <View style={styles.line}>
        <Text style={styles.value}>{name}</Text>
        <Text style={styles.badge}>{badge}</Text>
      </View>
      <Text style={styles.store} numberOfLines={1}>
        {store}
      </Text>
    </View>
  </View>
);

/**
 * Used for width, height and, halved, for the radius, which makes the photo round. It has to stand
 * above `styles`, whose object reads it as soon as the module loads.
 */
const PHOTO = scaleSize(72);

/**
 * `line` serves the heading, the bottom row and the person's name alike, so a change to it shows
 * in all three. In the heading `name` may shrink and `time` takes the remaining width, which keeps
 * the time at the right edge. `overflow: 'hidden'` on the badge lets its rounded corners clip the
 * background on iOS.
 */
const styles = StyleSheet.create({
  card: {
    gap: scaleSize(16),
    marginTop: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  time: { flex: 1, textAlign: 'right', fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  fact: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8), minHeight: scaleSize(36) },
  label: { marginRight: scaleSize(8), fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  value: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_333 },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(4) },
  badge: {
    paddingHorizontal: scaleSize(10),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    lineHeight: scaleSize(32),
    color: TEXT_COLOR.THEME,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_E4F1FF,
  },
  store: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
