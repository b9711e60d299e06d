import { Toast } from '@/component/PQComponent/Toast';
import { TextForm } from '@/component/shared/forms/TextForm';
import { Loading } from '@/component/shared/overlays/Loading';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { isRefusal } from '@/core/http/request';
import { NavigationService } from '@/core/NavigationService';

interface Props {
  send: (checkRemark: string) => Promise<void>;
  /** Loads the record; it waits for a decision while its status is 0. */
  getRecord: () => Promise<{ status: number }>;
  /** Loads the lists again that show what became of the record. */
  lists: ('refreshReportList' | 'refreshNewTakeList' | 'refreshSubscribeList')[];
  doneText?: string;
}

/** Why the staff of a project sends something back; once somebody else has decided, there is nothing to send. */
export function SendBackForm({ send, getRecord, lists, doneText }: Props) {
  const { closeScreen } = useScreen();
  const isWaiting = () =>
    getRecord().then(
      (record) => record?.status === 0,
      () => true,
    );

  const save = async (reason: string) => {
    try {
      await Loading.during(send(reason));
    } catch (error) {
      if (isRefusal(error) && !(await isWaiting())) closeScreen();
      return;
    }
    if (doneText) Toast.show(doneText);
    for (const list of lists) events.emit(list);
    NavigationService.goPage({}, 'RootPage');
  };
  return <TextForm sendText="保存" leaving={{ alwaysAsks: true, takesBackKey: false }} onSend={save} />;
}
