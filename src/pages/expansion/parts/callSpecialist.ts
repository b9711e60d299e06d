import { Toast } from '@/component/PQComponent/Toast';
import { dialNumber } from '@/component/shared/contact/callNumber';

/** Calls at once whoever has handed a company or store in. */
export const callSpecialist = (phone?: string | null) => (phone ? dialNumber(phone) : Toast.show('电话为空不能拨打'));
