/*
 * Holds the values of a maintenance form and carries them from opening to saving. The first fault
 * found stops the saving with a toast; otherwise the form is sent, and tell announces the success
 * and notifies the detail page and the house list.
 */
import { useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { useFormLeaving } from '@/component/shared/forms/useFormLeaving';
import { useSend } from '@/component/shared/forms/useSend';
import { events } from '@/core/events';
import { type Check, faultIn } from '../parts/homeForm';

interface Options<Form> {
  id: string;
  opened: () => Form;
  checks: (form: Form) => Check[];
  send: (form: Form) => Promise<void>;
}

/** What the maintenance forms have in common: they hold codes and numbers as typed, and tell the house once saved. */
export function useMaintainForm<Form extends object>({ id, opened, checks, send }: Options<Form>) {
  const [, sendForm] = useSend();
  // Passed as a function, so React takes the values at the first render only and later renders
  // keep what was typed.
  const [form, setForm] = useState(opened);
  const { leave, question } = useFormLeaving(form);

  const save = () => {
    const fault = faultIn(checks(form));
    if (fault) return Toast.show(fault);
    return sendForm(() => send(form), {
      tell() {
        Toast.success('修改成功');
        events.emit('refreshWeihuDetailEdit', { id });
        events.emit('refreshHouseListListen');
      },
    });
  };
  // Merges into the latest state, so two changes made in a row both last.
  const change = (changed: Partial<Form>) => setForm((held) => ({ ...held, ...changed }));
  return { form, change, leave, question, save };
}
