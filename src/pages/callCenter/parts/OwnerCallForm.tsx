/*
 * Shows the owner's name and number, lets the user change the number he answers on, and starts the
 * call. The parent owns the saved number and this form only the draft, so a successful save goes
 * up through onChange and returns as a prop. A call sends just the clue's id, which is why the new
 * number must be saved before dialling. A successful call is announced as an event, for pages that
 * want to renew what they show.
 */
import Pencil from 'lucide-react-native/icons/pencil';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { FieldInput, keepFocus } from '@/component/PQComponent/FieldInput';
import { IconButton } from '@/component/PQComponent/IconButton';
import { Toast } from '@/component/PQComponent/Toast';
import { FactList, FactRow } from '@/component/shared/details/FactRow';
import { answerNumberIn, isAnswerNumber } from '@/core/callCenterDictionary';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ClueAnswerNumber, ClueType } from '@/services/callCenterRecords';
import { clueKinds } from '@/services/clueKinds';

interface Props {
  type: ClueType;
  number: ClueAnswerNumber;
  onChange: (number: ClueAnswerNumber) => void;
}

/** Whom the platform will ring: first the user, on the number that he answers, then the owner. */
export function OwnerCallForm({ type, number, onChange }: Props) {
  // The empty default matters to the pencil button: it copies this value into the draft, and an
  // undefined draft would leave the editor closed for a clue without a number.
  const { id, ownerName, ownerPhone, answerPhone = '' } = number;
  /** What is being typed. The old number rings until it is submitted. */
  const [typed, setTyped] = useState<string>();
  const [isCalling, run] = useBusy();
  // An emptied field is still being edited; only undefined means that the saved number is on show.
  const isEditing = typed !== undefined;

  // A draft that is empty or no valid number stops before the request with a toast. If the request
  // fails, the draft and the editor stay as they are, so the user can submit again.
  const submit = () =>
    run(async () => {
      if (!typed || !isAnswerNumber(typed)) return void Toast.show('请输入正确的电话');
      try {
        await clueKinds[type].setAnswerNumber(id, typed);
      } catch {
        return;
      }
      onChange({ ...number, answerPhone: typed });
      setTyped(undefined);
      Toast.show('设置成功');
    });

  // The event goes out only after the request has succeeded; a failure ends here without the toast
  // or the event.
  const call = () =>
    run(async () => {
      try {
        await clueKinds[type].call(id);
      } catch {
        return;
      }
      Toast.show('拨打成功，请注意接听');
      events.emit('OwnerCalled');
    });

  // Leaving the field drops the draft and takes the submit button away with it, so that button
  // sits in a view with the keepFocus props. Dialling is disabled while a draft is open, since the
  // saved number would ring and not the typed one.
  return (
    <View style={styles.form}>
      <FactList>
        <FactRow label="业主姓名:" value={ownerName || '-'} />
        <FactRow label="业主电话:" value={ownerPhone || '-'} />
      </FactList>
      <View style={styles.answer}>
        <Text style={styles.label}>接听号:</Text>
        {isEditing ? (
          <>
            <FieldInput
              autoFocus
              value={typed}
              onChangeText={(text) => setTyped(answerNumberIn(text))}
              blur={() => setTyped(undefined)}
              placeholder="请选择"
              keyboardType="phone-pad"
              accessibilityLabel="接听号"
              inputStyle={styles.typed}
            />
            <View {...keepFocus}>
              <Button type="primary" size="small" text="提交" onPress={submit} />
            </View>
          </>
        ) : (
          <>
            <Text style={[styles.number, !answerPhone && styles.hint]}>{answerPhone || '请选择'}</Text>
            <IconButton
              icon={Pencil}
              label="修改接听号"
              color={TEXT_COLOR.THEME}
              size={34}
              onPress={() => setTyped(answerPhone)}
            />
          </>
        )}
      </View>
      <Button type="primary" isWide text="打电话" disabled={!answerPhone || isEditing || isCalling} onPress={call} />
    </View>
  );
}

const styles = StyleSheet.create({
  form: { padding: scaleSize(40), gap: scaleSize(20) },
  answer: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    height: scaleSize(96),
    marginBottom: scaleSize(12),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  label: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  typed: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE },
  number: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TITLE },
  hint: { color: TEXT_COLOR.T_999 },
});
