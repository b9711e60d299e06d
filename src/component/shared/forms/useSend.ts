import { Toast } from '@/component/PQComponent/Toast';
import { useBusy } from '@/core/hooks/useBusy';
import { useScreen } from '@/core/hooks/useScreen';

interface Sending {
  /** What the user reads once it is stored. */
  doneText?: string;
  /** Tells others what has changed. */
  tell?: () => unknown;
  /** Runs after a failure, which leaves the form as it is. */
  failed?: (error: unknown) => unknown;
  leave: () => unknown;
}

interface FormSending extends Partial<Sending> {
  /** Milliseconds for which the page stays to be read. */
  readingTime?: number;
}

/** While the page slides away, no further tap sends it again. */
const GONE_AFTER = 1000;

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Sends something, says so, tells others and leaves the page; for whoever ignores further taps until then by himself. */
export async function sendAndLeave(ask: () => Promise<unknown>, { doneText, tell, failed, leave }: Sending) {
  try {
    await ask();
  } catch (error) {
    await failed?.(error);
    return;
  }
  tell?.();
  if (doneText) Toast.show(doneText);
  await leave();
  await pause(GONE_AFTER);
}

/**
 * Sends a form: one tap counts at a time, a failure leaves everything as it is, and what is stored closes the page.
 *
 * `const [isSending, send] = useSend();`
 * `const save = () => send(() => customerApi.addMemo(form), { doneText: '添加成功', tell: () => events.emit('…') });`
 */
export function useSend() {
  const { closeScreen, leaveAfter } = useScreen();
  const [isSending, run] = useBusy();

  const send = (ask: () => Promise<unknown>, options: FormSending = {}) => {
    const { readingTime = 0, leave = closeScreen, ...sending } = options;
    const leaveOnceRead = () =>
      new Promise<void>((left) =>
        leaveAfter(readingTime, () => {
          leave();
          left();
        }),
      );
    return run(() => sendAndLeave(ask, { ...sending, leave: leaveOnceRead }));
  };
  return [isSending, send] as const;
}
