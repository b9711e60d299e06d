/*
 * Lets somebody tap reasons from a loaded list, or 其他 with words of his own, and hands them to
 * `onSend` when he saves. The tapped ids and the written text are kept here in state;
 * `useFormLeaving` watches both and supplies the way back as well as the question that
 * `ConfirmModal` shows. What becomes of the reasons is up to the caller.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { TextArea } from '@/component/PQComponent/TextArea';
import { Toast } from '@/component/PQComponent/Toast';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { certificateAuditApi } from '@/services/certificateAuditService';
import { ReasonChips } from '../forms/ReasonChips';
import { useFormLeaving } from '../forms/useFormLeaving';
import { ConfirmModal } from '../overlays/ConfirmModal';
import { LoadedRecord } from '../page/LoadedRecord';
import { Page } from '../page/Page';

/** The entry that lets somebody write a reason of his own. */
const OTHER = '-1';

/**
 * The two lists need not match by position. From a list of 1 A and 2 B, tapping 2, then 其他, then 1
 * gives the ids "2", "1" and the names A, B; 其他 has no id here and shows in `other` alone.
 */
interface RejectReasons {
  /** In the order in which they were tapped. */
  ids: string[];
  /** In the order of the list. */
  names: string[];
  /** What was written beside them. */
  other: string;
}

interface Props {
  /** Further taps are ignored until its promise has settled. */
  onSend: (reasons: RejectReasons) => unknown;
}

/** A page on which somebody chooses why he refuses a paper. */
export function RejectReasonsForm({ onSend }: Props) {
  // A reply without a list becomes an empty object, so that the chips are then made of 其他 alone.
  const reasons = useLoad(async () => (await certificateAuditApi.getRejectReasonList()) ?? {}, []);
  const [chosen, setChosen] = useState<string[]>([]);
  const [other, setOther] = useState('');
  const { leave, question } = useFormLeaving({ chosen, other }, { alwaysAsks: true, takesBackKey: false });

  const choose = (next: string[], tapped: string) => {
    setChosen(next);
    // Selecting or dropping 其他 empties the text. Without this, words written before it was dropped
    // would still be sent, since `send` passes `other` on in any case.
    if (tapped === OTHER) setOther('');
  };
  const send = () => {
    // Spaces alone count as no reason, yet the text is later sent untrimmed. `void` makes a
    // refused attempt return undefined, as opposed to the promise of a real one.
    if (chosen.includes(OTHER) && !other.trim()) return void Toast.show('请输入驳回原因');
    // Also stops a tap on 保存 before the list has come, as that button stands outside
    // `LoadedRecord`.
    if (!chosen.length) return void Toast.show('请选择驳回原因');
    const names = Object.entries(reasons.data ?? {}).flatMap(([id, name]) => (chosen.includes(id) ? [name] : []));
    // Returned, not just called, so that whoever runs `send` can wait for the promise.
    return onSend({ ids: chosen.filter((id) => id !== OTHER), names, other });
  };

  return (
    <Page title="驳回原因" rightTitle="保存" rightClick={send} backClick={leave} style={styles.page}>
      <LoadedRecord load={reasons} skeleton="singleLine">
        {(names) => (
          <>
            <Text style={styles.heading}>请选择您的驳回原因</Text>
            <View style={styles.chips}>
              <ReasonChips
                reasons={[...Object.entries(names), [OTHER, '其他(可填写)']].map(([id, name]) => ({ id, name }))}
                chosen={chosen}
                onChange={choose}
              />
            </View>
            {chosen.includes(OTHER) && (
              <TextArea
                value={other}
                onChangeText={setOther}
                placeholder="请输入驳回理由，100字以内"
                maxLength={100}
                accessibilityLabel="驳回理由"
              />
            )}
          </>
        )}
      </LoadedRecord>
      <ConfirmModal {...question} />
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { padding: scaleSize(32), backgroundColor: '#FFFFFF' },
  heading: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  chips: { marginVertical: scaleSize(28) },
});
