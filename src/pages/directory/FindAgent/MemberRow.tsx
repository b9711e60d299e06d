/*
 * Draws one person of the directory as a pressable card of fixed height, laid out for the tab it
 * stands under. The tab decides where a press leads, whether channel badges or tags fill the label
 * line, and which fields of the member become figures. The handlers for writing, calling and the
 * sign-in badge come from useContact, and each control is drawn only where its handler exists.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Avatar } from '@/component/shared/contact/Avatar';
import { ContactButton } from '@/component/shared/contact/ContactButton';
import { callNumber } from '@/component/shared/contact/callNumber';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import type { Tone } from '@/component/shared/details/SoftIcon';
import { FigureRow } from '@/component/shared/figures/FigureRow';
import { SignInBadge } from '@/component/shared/organization/SignInBadge';
import { useContact } from '@/component/shared/organization/useContact';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { DirectoryMember } from '@/services/directoryService';
import { ChannelBadges } from '../parts/ChannelBadges';
import { mainAreaOf, TALENTS, type tabEnum } from './directoryTabs';

interface Props {
  /**
   * An entry of tabEnum. Its key selects the layout, and its figures name the fields that are read
   * from the member.
   */
  tab: (typeof tabEnum)[number];
  member: DirectoryMember;
}

/**
 * The whole height of a row, including the 16 of space under the card, which leaves 396 for the
 * card itself before scaling. styles.place takes the same constant, so a list that reserves this
 * height per row stays in step with what is drawn.
 */
export const MEMBER_ROW = scaleSize(412);

/**
 * Chosen by the place of a tag: the first three become green, orange and blue, while the fourth
 * finds nothing at index 3 and falls back to PLAIN.
 */
const tones: Tone[] = ['green', 'orange', 'blue'];
/** Further labels have no ground of their own. */
const PLAIN = ['transparent', TEXT_COLOR.TITLE] as const;

/** Somebody with what he is good at, who can be written to and called at once. */
export function MemberRow({ tab, member }: Props) {
  const { id, name, onePhotoId, photoId } = member;
  const isTalent = tab.key === TALENTS;
  const { openCard, chat, call, signIn } = useContact(member);
  // Talents open their own page by id, and other members get whatever openCard useContact returns,
  // which may be none. The card is disabled when there is no handler or no id, so goPage is never
  // called from here without a userId.
  const open = isTalent ? () => NavigationService.goPage({ userId: id }, 'TalentCard') : openCard;

  // The figures are looked up with ||, so a count of 0 reads '- -' just as a missing one does.
  // Tags serve as React keys, so the tags of one member have to differ from each other.
  return (
    <View style={styles.place}>
      <PressableCard
        holdsButton
        style={({ pressed }) => [styles.card, pressed && styles.pressed]}
        onPress={open}
        disabled={!id || !open}
      >
        <View style={styles.head}>
          <View>
            <Avatar onePhotoId={onePhotoId || photoId} style={styles.photo} />
            {signIn && (
              <View style={styles.signIn}>
                <SignInBadge name={name} onPress={signIn} />
              </View>
            )}
          </View>
          <View style={styles.texts}>
            <View style={styles.line}>
              <Text style={styles.name} numberOfLines={1}>
                {name}
              </Text>
              {!isTalent && (
                <Text style={styles.department} numberOfLines={1}>
                  {member.superiorDepartment}
                </Text>
              )}
            </View>
            <Text style={styles.code}>{`系统号: ${member.userCode || '-'}`}</Text>
          </View>
          {chat && <ContactButton way="chat" name={name} onPress={chat} />}
          {call && <ContactButton way="call" name={name} onPress={() => callNumber(member.cellPhone)} />}
        </View>
        <View style={styles.labels}>
          {isTalent ? (
            <ChannelBadges names={member.channelNames} />
          ) : (
            member.tags?.map((tag, place) => <ColorLabel key={tag} text={tag} tone={tones[place] ?? PLAIN} />)
          )}
        </View>
        <FigureRow
          isParted
          style={styles.figures}
          figures={tab.figures.map(({ title, figure }) => ({ name: title, value: String(member[figure] || '- -') }))}
        />
        <View style={styles.line}>
          <CircleAlert size={scaleSize(28)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
          <Text style={styles.area} numberOfLines={1}>{`主营商圈：${mainAreaOf(member)}`}</Text>
        </View>
      </PressableCard>
    </View>
  );
}

const PHOTO = scaleSize(88);

/**
 * The label line may wrap but is held at a height of 40 with its overflow hidden, so labels that
 * reach a second line are cut off instead of stretching the card past MEMBER_ROW. In the name line
 * only the department shrinks, so a long department gives way before the name does.
 */
const styles = StyleSheet.create({
  place: { height: MEMBER_ROW, paddingBottom: scaleSize(16) },
  card: {
    flex: 1,
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
  pressed: { backgroundColor: '#FAFBFC' },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  signIn: { position: 'absolute', left: 0, right: 0, bottom: -scaleSize(12), alignItems: 'center' },
  texts: { flex: 1, gap: scaleSize(8) },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: { flexShrink: 0, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  department: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
  code: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  labels: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(12), height: scaleSize(40), overflow: 'hidden' },
  figures: { marginVertical: -scaleSize(10) },
  area: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
});
