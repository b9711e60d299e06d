/*
 * Shows a text form and saves its text as a follow-up on a clue, through the entry of clueKinds
 * that fits the clueType. sendAndLeave gets the request together with what belongs to its success:
 * the notice, the event and the leaving.
 */
import { TextForm } from '@/component/shared/forms/TextForm';
import { sendAndLeave } from '@/component/shared/forms/useSend';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';
import type { ClueType } from '@/services/callCenterRecords';
import { clueKinds } from '@/services/clueKinds';

interface Params {
  clueType?: ClueType;
  detailsData?: { id?: string };
}

const READING_TIME = 200;

/** Notes what somebody has heard from the owner of a clue. */
export default function CallCenterAddFollowLog({ params }: ScreenProps<Params>) {
  const { clueType = 'house', detailsData } = params;
  const { leaveAfter } = useScreen();
  return (
    <TextForm
      title="填写跟进信息"
      sendText="保存"
      placeholder="请输入详细跟进"
      emptyText="请输入跟进内容"
      takesBlanks
      maxLength={200}
      onSend={(text) =>
        sendAndLeave(() => clueKinds[clueType].addFollowUp(detailsData?.id ?? '', text), {
          doneText: '添加成功',
          // An event, because this screen is handed only the clue and has no callback to whoever
          // shows its follow-ups.
          tell: () => events.emit('refreshCallCenterFollowUp'),
          leave: () => leaveAfter(READING_TIME),
        })
      }
    />
  );
}
