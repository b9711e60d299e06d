import { Toast } from '@/component/PQComponent';

/** A short plain message, for form checks and results. */
export const _showToast = (text: string, _seconds?: number) => {
  Toast.show(text);
};
