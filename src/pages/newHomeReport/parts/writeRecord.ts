import { Toast } from '@/component/PQComponent/Toast';
import { sendAndLeave } from '@/component/shared/forms/useSend';
import { Loading } from '@/component/shared/overlays/Loading';
import { events } from '@/core/events';
import type { ReplyEnvelope } from '@/core/http/RequestOptions';
import { surroundings } from '@/core/surroundings';

interface Write {
  request: Promise<void>;
  /** Shown while it is sent, in place of the plain busy mark. */
  busyText?: string;
  doneText: string;
  /** For a failure that has no words of its own. */
  failedText?: string;
  /** The lists to load again, in this order. */
  lists: ('refreshReportList' | 'refreshNewTakeList' | 'refreshSubscribeList')[];
  /** Leaves the page. */
  leave: () => void;
}

/** Of a subscription; each step of it shows in all three lists. */
export const allLists: Write['lists'] = ['refreshSubscribeList', 'refreshReportList', 'refreshNewTakeList'];

/** Changes a report or what followed it. */
export function writeRecord({ request, busyText, doneText, failedText, lists, leave }: Write) {
  const tell = () => {
    for (const list of lists) events.emit(list);
  };
  return sendAndLeave(
    () => (busyText ? request.finally(surroundings.showLoading(busyText)) : Loading.during(request)),
    {
      doneText,
      tell,
      failed(error) {
        if (failedText && !(error as ReplyEnvelope).errorMsg) Toast.fail(failedText);
        // The answer may have been lost, or somebody else may have decided meanwhile.
        tell();
      },
      leave,
    },
  );
}
