/*
 * Draws the steps of an approval from top to bottom, each with a picture, a coloured line down to
 * the next one, and text. The wording, colours and choice of person come from `progressRow`; the
 * components here only lay out what it returns. A step told of one person shows that person's
 * avatar, any other an icon and small pictures of its people. When these are too many to stand
 * beside the text, they wait below it behind a button, whose state lives in the step.
 */
import Bell from 'lucide-react-native/icons/bell';
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import UsersRound from 'lucide-react-native/icons/users-round';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { deviceScreenWidth, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ApprovalProgressStep, ApprovalStepUser } from '@/services/approvalService';
import { Avatar } from '../contact/Avatar';
import { OutcomeBadge } from './OutcomeBadge';
import { type ProgressRow, progressRow } from './progressRows';

/** How many small pictures fit beside the text, and into a line of their own. */
const INLINE = Math.floor((deviceScreenWidth - scaleSize(334)) / scaleSize(116)) + 1;
/**
 * One person takes 90 and the plus after him 26, hence 116; the 1 is added because the last in a
 * line needs no plus. With a width of 750 and plain proportional scaling, (750 - 234) / 116 is
 * 4.4, so 5 go into a line, while `INLINE` gets (750 - 334) / 116, or 3.6, and so 4. The widths in
 * the `person` and `plus` styles must change together with these numbers.
 */
const IN_LINE = Math.floor((deviceScreenWidth - scaleSize(234)) / scaleSize(116)) + 1;

interface Props {
  progressList?: ApprovalProgressStep[];
  isHideTitle?: boolean;
}

/** How an approval has gone so far: who applied, who decided, who is asked, who gets a copy. */
export function ApprovalProgressFlow({ progressList = [], isHideTitle = false }: Props) {
  // Without steps the title goes too, so no empty white block is left on the screen.
  if (!progressList.length) return null;
  return (
    <View style={styles.flow}>
      {!isHideTitle && <Text style={styles.title}>审核流</Text>}
      {progressList.map((step, index) => (
        <Step key={index} step={step} isLast={index === progressList.length - 1} />
      ))}
    </View>
  );
}

/**
 * Lays out one step: the picture and line on the left, the text on the right, and the people
 * either beside the text or below it, never in both places.
 */
function Step({ step, isLast }: { step: ApprovalProgressStep; isLast: boolean }) {
  // Each step keeps its own state, so unfolding one leaves the others as they are. The steps are
  // keyed by index, so the state belongs to the position in the list.
  const [isOpen, setOpen] = useState(false);
  const row = progressRow(step);
  // `several` is missing when the step is told of one person; the empty list then draws no small
  // pictures and is never folded.
  const people = row.several ?? [];
  // With an `INLINE` of 4, four people stand beside the text at once, while five bring the button
  // and stay hidden until it is pressed.
  const isFolded = people.length > INLINE;
  // The same condition gives the whole step its success badge in `progressRow`; the two should
  // stay in step, or the large picture and the small ones would disagree.
  const isCopied = row.isCopy && step.status === 2;

  return (
    <View style={styles.step}>
      <View style={styles.side}>
        <StepPicture row={row} />
        {!isLast && <View style={[styles.line, { backgroundColor: row.lineColor }]} />}
      </View>
      <View style={styles.body}>
        <View style={styles.head}>
          <View style={styles.texts}>
            <View style={styles.firstLine}>
              <Text style={styles.name}>{row.title}</Text>
              {row.time && <Text style={styles.time}>{row.time}</Text>}
            </View>
            <Text style={styles.text} numberOfLines={1}>
              {row.person?.userName}
              <Text style={row.note.color && { color: row.note.color }}>{row.note.text}</Text>
            </Text>
          </View>
          {isFolded && <Unfold isOpen={isOpen} onPress={() => setOpen(!isOpen)} />}
          {!isFolded && <People people={people} isCopied={isCopied} />}
        </View>
        {isFolded && isOpen && (
          <View style={styles.unfolded}>
            <People people={people} isCopied={isCopied} />
          </View>
        )}
      </View>
    </View>
  );
}

/**
 * The badge places itself absolutely, so the plain `View` around it and the picture is what fixes
 * its corner. `progressRow` gives a copy step no person, so the bell shows on every such step, and
 * the group icon stands for several approvers.
 */
const StepPicture = ({ row: { person, isCopy, badge } }: { row: ProgressRow }) => {
  const Icon = isCopy ? Bell : UsersRound;
  return (
    <View>
      {person ? (
        <Avatar imgId={person.avatar} style={styles.picture} />
      ) : (
        <View style={[styles.picture, styles.icon]}>
          <Icon size={scaleSize(44)} color="#FFFFFF" />
        </View>
      )}
      <OutcomeBadge outcome={badge} />
    </View>
  );
};

/**
 * Holds no state of its own: `Step` passes in `isOpen` and flips it on a press. The same chevron
 * serves both states, turned by 180 degrees when open.
 */
const Unfold = ({ isOpen, onPress }: { isOpen: boolean; onPress: () => void }) => (
  <Pressable style={styles.unfold} onPress={onPress} hitSlop={10} accessibilityRole="button">
    <Text style={styles.unfoldText}>{isOpen ? '收起' : '展开'}</Text>
    <View style={isOpen && styles.upsideDown}>
      <ChevronDown size={scaleSize(28)} color={TEXT_COLOR.THEME} />
    </View>
  </Pressable>
);

/**
 * A numeric `approval` decides the badge first: 0 gives the cross, another number the tick.
 * Somebody without a decision gets a tick only if the copies have gone out, and otherwise no
 * badge. The plus is left out after the last person and at the end of a full line: with an
 * `IN_LINE` of 5 and seven people, it is missing after the fifth and the seventh.
 */
const People = ({ people, isCopied }: { people: ApprovalStepUser[]; isCopied: boolean }) => (
  <View style={styles.people}>
    {people.map(({ userName, avatar, approval }, index) => (
      <View key={index} style={styles.place}>
        <View style={styles.person}>
          <View>
            <Avatar imgId={avatar} style={styles.small} />
            {typeof approval === 'number' && <OutcomeBadge outcome={approval ? 'success' : 'fail'} />}
            {typeof approval !== 'number' && isCopied && <OutcomeBadge outcome="success" />}
          </View>
          <Text style={styles.smallName} numberOfLines={1}>
            {userName}
          </Text>
        </View>
        {index < people.length - 1 && (index + 1) % IN_LINE > 0 && <Text style={styles.plus}>+</Text>}
      </View>
    ))}
  </View>
);

/**
 * Also the least height of `head`, which centres short text on the picture beside it.
 */
const PICTURE = scaleSize(80);
/**
 * Also the line height of the plus, which puts it level with the middle of the pictures and not of
 * picture and name together.
 */
const SMALL = scaleSize(64);

/**
 * The space between steps is the bottom padding of `body`, not a margin on `step`: `side`
 * stretches to the full height of the row, so `line` can grow through that space to the next
 * picture. A margin would leave a break in the line.
 */
const styles = StyleSheet.create({
  flow: { padding: scaleSize(32), backgroundColor: '#FFFFFF' },
  title: {
    marginBottom: scaleSize(28),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: '600',
    color: TEXT_COLOR.TITLE,
  },
  step: { flexDirection: 'row', gap: scaleSize(24) },
  side: { alignItems: 'center' },
  line: { flex: 1, width: scaleSize(4), minHeight: scaleSize(36) },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  icon: { alignItems: 'center', justifyContent: 'center', backgroundColor: TEXT_COLOR.THEME },
  body: { flex: 1, minWidth: 0, paddingBottom: scaleSize(32) },
  head: { flexDirection: 'row', alignItems: 'center', minHeight: PICTURE, gap: scaleSize(16) },
  texts: { flex: 1, minWidth: 0, gap: scaleSize(8) },
  firstLine: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  unfold: { flexDirection: 'row', alignItems: 'center' },
  unfoldText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
  upsideDown: { transform: [{ rotate: '180deg' }] },
  unfolded: { paddingTop: scaleSize(20) },
  people: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSize(16) },
  place: { flexDirection: 'row' },
  person: { width: scaleSize(90), alignItems: 'center', gap: scaleSize(6) },
  small: { width: SMALL, height: SMALL, borderRadius: SMALL / 2 },
  smallName: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
  plus: { width: scaleSize(26), lineHeight: SMALL, textAlign: 'center', color: TEXT_COLOR.T_999 },
});
