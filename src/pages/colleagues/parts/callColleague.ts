import { callNumber } from '@/component/shared/contact/callNumber';

/** For the pages of the organisation, which know the number already. */
export const callColleague = (number?: string) => callNumber(number, { confirmText: '确认', needsDialler: true });
