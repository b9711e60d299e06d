/*
 * Lists the time slots of the day that is shown, under tabs for today and tomorrow. It keeps no
 * state: day and chosen slot come from the parent, and presses go back through `onDay` and
 * `onChoose`. A slot is recognised by its start time, which is both the key of its row and the
 * test for the mark.
 */
import dayjs from 'dayjs';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SurveySlot, SurveySlots } from '@/services/surveyService';
import { hoursText } from '../parts/OrderCard';
import type { SlotTime } from './useSlots';

interface Props {
  /**
   * Either day may be missing; it then shows no rows.
   */
  slots: SurveySlots;
  /** 0 today, 1 tomorrow */
  day: number;
  onDay: (day: number) => void;
  /**
   * Need not be in the list shown: a slot chosen for tomorrow marks nothing under today, as the
   * start times differ.
   */
  chosen?: SlotTime;
  onChoose: (slot: SlotTime) => void;
}

/** When a photographer can come, today or tomorrow. */
export const SlotList = ({ slots: { today, tomorrow }, day, onDay, chosen, onChoose }: Props) => (
  <>
    <CaptionTabs
      captions={['今日', '明日'].map((name, ahead) => `${name} ${dayjs().add(ahead, 'day').format('MM-DD')}`)}
      index={day}
      onChange={onDay}
    />
    {([today, tomorrow][day] ?? []).map((slot) => (
      <SlotRow
        key={slot.orderTimeStart}
        slot={slot}
        isChosen={slot.orderTimeStart === chosen?.orderTimeStart}
        onPress={() => onChoose(slot)}
      />
    ))}
  </>
);

/**
 * One slot as a radio button. A slot that is booked or not valid is greyed, cannot be pressed and
 * has no mark, even if it is the chosen one; a booked one also names its house.
 */
function SlotRow({ slot, isChosen, onPress }: { slot: SurveySlot; isChosen: boolean; onPress: () => void }) {
  const isFree = slot.isValid && !slot.isBooked;
  return (
    <Pressable
      style={styles.row}
      disabled={!isFree}
      onPress={onPress}
      accessibilityRole="radio"
      aria-checked={isChosen}
      aria-disabled={!isFree}
    >
      <Text style={[styles.time, !isFree && styles.taken]}>{hoursText(slot)}</Text>
      {slot.isBooked && (
        <Text style={[styles.place, styles.taken]} numberOfLines={1}>
          {`已预约${slot.houseName ?? ''}楼盘`}
        </Text>
      )}
      <View style={styles.mark}>{isFree && <ChosenMark isChosen={isChosen} />}</View>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: scaleSize(88),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  time: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE, fontVariant: ['tabular-nums'] },
  place: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
  taken: { color: TEXT_COLOR.T_CCC },
  mark: { flexGrow: 1, alignItems: 'flex-end' },
});
