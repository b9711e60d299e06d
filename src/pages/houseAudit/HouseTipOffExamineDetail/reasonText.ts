/*
 * Turns reason ids and free text into one line, falling back to the missing marker when both come
 * to nothing.
 */
import { MISSING } from '@/component/shared/houseCards/reviewedHouse';
import { tipOffReasonList } from '@/core/tipOffReasons';
import { isSameId } from '@/core/utils/isSameId';
import type { TipOffRecord } from '@/services/tipOffExamineService';

/** What is said to be wrong: the chosen reasons, then what was written. */
export function reasonText({ causeList, caseText }: Partial<TipOffRecord>, isForSale: boolean) {
  const reasons = tipOffReasonList(isForSale);
  // Keeps the order of causeList, not that of the reason list; an id that isn't found becomes
  // undefined and is dropped next.
  const names = (causeList ?? []).map((cause) => reasons.find(({ id }) => isSameId(id, cause))?.name);
  const chosen = names.flatMap((name) => (name ? `${name};` : []));
  return [...chosen, ...(caseText ? [`其他：${caseText}`] : [])].join('') || MISSING;
}
