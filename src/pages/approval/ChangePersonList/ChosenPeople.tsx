/*
 * Shows the number of chosen approvers as a bar in the footer and lists them in a bottom sheet.
 * The people belong to the caller: a deletion goes up through `onDelete`, and the bar, the badge
 * and the sheet follow from the new `people`. Only whether the sheet is open is kept here.
 */
import UsersRound from 'lucide-react-native/icons/users-round';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { UnreadBadge } from '@/component/shared/details/UnreadBadge';
import { PersonCell } from '@/component/shared/organization/PersonCell';
import { BottomSheet } from '@/component/shared/overlays/BottomSheet';
import { deviceHeight, pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ApprovalPerson } from '@/services/approvalService';

/**
 * `people` is expected without duplicates, since each id is used as a key in the sheet. `onDelete`
 * must lead to a new `people`, as nothing is removed here.
 */
interface Props {
  people: ApprovalPerson[];
  onDelete: (person: ApprovalPerson) => void;
}

/** How many are chosen; a tap shows who, in a sheet. */
export function ChosenPeople({ people, onDelete }: Props) {
  // Deleting somebody does not touch this, so several people can be removed in one go, and the
  // sheet remains even after the last one.
  const [isOpen, setOpen] = useState(false);
  const { bottom } = useSafeAreaInsets();
  // Used for both the bar and the head of the sheet, so the two counts cannot differ.
  const title = `已选择${people.length}个审批人`;

  // With nobody chosen the badge is left out, yet the bar still opens the sheet, which is then
  // empty. The bottom inset is added inside the scrolling content, so that the last person can be
  // scrolled clear of the screen's edge.
  return (
    <>
      <Pressable style={styles.bar} onPress={() => setOpen(true)} accessibilityRole="button">
        <View>
          <UsersRound size={scaleSize(44)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
          {people.length > 0 && <UnreadBadge value={people.length} containerStyle={styles.badge} />}
        </View>
        <Text style={styles.text}>{title}</Text>
      </Pressable>
      <BottomSheet isOpen={isOpen} onClosed={() => setOpen(false)} style={styles.sheet}>
        <View style={styles.top}>
          <Text style={[styles.answer, styles.balance]}>确定</Text>
          <Text style={styles.title}>{title}</Text>
          <Text style={styles.answer} onPress={() => setOpen(false)} accessibilityRole="button">
            取消
          </Text>
        </View>
        <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
          {people.map((person) => (
            <PersonCell key={person.id} person={person} onDelete={() => onDelete(person)} />
          ))}
        </ScrollView>
      </BottomSheet>
    </>
  );
}

/**
 * The sheet grows with its list up to 65 per cent of the device height; on a height of 800 that is
 * 520, and the rest scrolls.
 */
const styles = StyleSheet.create({
  bar: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  badge: { position: 'absolute', left: '60%', top: -scaleSize(12) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  sheet: { maxHeight: deviceHeight * 0.65 },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: scaleSize(96),
    paddingHorizontal: scaleSize(32),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  answer: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.T_999 },
  /** Keeps the title in the middle. */
  balance: { color: '#FFFFFF' },
});
