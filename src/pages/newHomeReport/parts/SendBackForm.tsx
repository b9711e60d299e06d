import { Toast } from '@/component/PQComponent/Toast';
import { TextForm } from '@/component/shared/forms/TextForm';
import { Loading } from '@/component/shared/overlays/Loading';
import { events } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';

interface Props {
  send: (checkRemark: string) => Promise<void>;
  /** Loads the lists again that show what became of the record. */
  lists: ('refreshReportList' | 'refreshNewTakeList' | 'refreshSubscribeList')[];
  doneText?: string;
}

/** Why the staff of a project sends something back. */
export function SendBackForm({ send, lists, doneText }: Props) {
  const save = async (reason: string) => {
    try {
      await Loading.during(send(reason));
    } catch {
      return;
    }
    if (doneText) Toast.show(doneText);
    for (const list of lists) events.emit(list);
    NavigationService.goPage({}, 'RootPage');
  };
  return <TextForm sendText="保存" leaving={{ alwaysAsks: true, takesBackKey: false }} onSend={save} />;
}
