/*
 * Shows the price and time of a course beside one button, and puts a dialog between a tap and its
 * effect. enrolmentOf turns the record into the button text, the question and the action that a
 * yes stands for. A tap just opens the dialog; enrolling and cancelling are left to the parent's
 * callbacks, so the bar looks different only once the parent passes a changed course.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { CourseDetailRecord } from '@/services/collegeRecords';
import { enrolmentTimeText, priceText } from '../parts/courseTexts';
import { enrolmentOf } from './enrolment';

interface Props {
  course: CourseDetailRecord;
  onEnrol: () => void;
  onCancel: () => void;
}

/** At the foot of a course that people enrol in: when it begins, what it costs, and the button. */
export function EnrolBar({ course, onEnrol, onCancel }: Props) {
  const [isAsking, setAsking] = useState(false);
  // Without does the dialog is a plain alert: enrollStatus 2 with expenseType 2 gives the notice
  // that a paid course can't be cancelled here. When isOver is true the question is empty, and the
  // disabled button keeps the dialog from opening.
  const { text, isOver, question, does } = enrolmentOf(course);
  // Affects the looks alone. The button stays pressable at status 2, because that tap is the way
  // to cancel.
  const isEnrolled = course.enrollStatus === 2;

  return (
    <>
      <View style={styles.texts}>
        {priceText(course) !== '' && <Text style={styles.price}>{priceText(course)}</Text>}
        <Text style={[styles.time, isOver && styles.over]}>{enrolmentTimeText(course, course.courseCategoryName)}</Text>
      </View>
      <Button
        type="primary"
        text={text}
        disabled={isOver}
        onPress={() => setAsking(true)}
        style={[styles.button, isEnrolled && styles.enrolled]}
        textStyle={[styles.buttonText, isEnrolled && styles.enrolledText]}
      />
      <ConfirmModal
        modalVisible={isAsking}
        type={does ? 'confirm' : 'alert'}
        content={question}
        onClose={() => setAsking(false)}
        rightBtnClick={does === 'enrol' ? onEnrol : onCancel}
      />
    </>
  );
}

const styles = StyleSheet.create({
  texts: { flex: 1, gap: scaleSize(4) },
  price: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_PRICE_COLOR },
  time: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  over: { textDecorationLine: 'line-through' },
  button: { width: scaleSize(340) },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE },
  enrolled: { backgroundColor: '#F1F2F4' },
  enrolledText: { color: TEXT_COLOR.THEME },
});
