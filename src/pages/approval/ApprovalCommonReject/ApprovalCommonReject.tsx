import { TextForm } from '@/component/shared/forms/TextForm';
import { useScreen } from '@/core/hooks/useScreen';
import type { ScreenProps } from '@/core/routes';

const CONTRACT = 2;
const PHOTOS = 5;

interface Params {
  taskId: string;
  /** Only contracts are refused with photos. */
  taskType?: number;
  /** Sends the reason. `close` leaves this screen and no other, once the server has taken it. */
  callbackFn: (reason: string, images: string[], close: () => void) => unknown;
}

export default function ApprovalCommonReject({ params: { taskType, callbackFn } }: ScreenProps<Params>) {
  const { closeScreen } = useScreen();
  return (
    <TextForm
      photoLimit={taskType === CONTRACT ? PHOTOS : 0}
      leaving={{ confirmText: '确定' }}
      onSend={(reason, images) => callbackFn(reason, images, closeScreen)}
    />
  );
}
