import { Dialog } from '@/component/PQComponent';
import type { DialogOptions } from '@/component/PQComponent/Dialog';
import { usePageDialog } from './usePageDialog';

/** Asks before something is done: `ask({ content: '确认退单吗？', onConfirm })`. The question goes with the page. */
export function usePageQuestion() {
  const showDialog = usePageDialog();
  return (question: DialogOptions) =>
    showDialog(() => Dialog.show({ type: 'confirm', rightText: '确认', confirmAfterClose: true, ...question }));
}
