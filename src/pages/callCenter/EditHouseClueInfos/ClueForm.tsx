import type { ReactNode } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { useSend } from '@/component/shared/forms/useSend';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { events } from '@/core/events';
import { useScreen } from '@/core/hooks/useScreen';
import { TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  title: string;
  /** All that can be changed. */
  form: object;
  /** What is missing, in the words the user reads. */
  fault?: string | false;
  onSave: () => Promise<unknown>;
  children: ReactNode;
}

/** A page that changes a clue; it can be saved once something has changed. */
export function ClueForm({ title, form, fault, onSave, children }: Props) {
  const { closeScreen } = useScreen();
  const { leave, question, isChanged } = useFormLeaving(form);
  const [, send] = useSend();

  const save = () => {
    if (!isChanged) return;
    if (fault) return void Toast.show(fault);
    return send(onSave, {
      leave() {
        Toast.success();
        closeScreen();
        events.emit('CallCenterDetails');
      },
    });
  };

  return (
    <Page
      title={title}
      backClick={leave}
      rightTitle="保存"
      rightTitleStyle={{ color: isChanged ? TEXT_COLOR.THEME : TEXT_COLOR.T_CCC }}
      rightClick={save}
      scroll
    >
      {children}
      <ConfirmModal {...question} />
    </Page>
  );
}
