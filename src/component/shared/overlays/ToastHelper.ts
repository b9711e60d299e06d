import { Toast } from '@/component/PQComponent';

/** The older name of `Toast.show`. */
export const _showToast = (text: string, _seconds?: number) => {
  Toast.show(text);
};
