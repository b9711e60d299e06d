import { type Approval, canDecide, judges, waitingStep } from '../world/approvals';
import type { House } from '../world/houses';

/** 0 waits, 1 has passed, 2 was rejected. */
export function auditStatus(task: Approval) {
  if (waitingStep(task)) return 0;
  return task.steps.every(({ end }) => end?.passed) ? 1 : 2;
}

/** The task stands in the user's audits. What he has handed on waits with somebody else. */
export const isAuditOf = (task: Approval, user: Parameters<typeof judges>[1]) =>
  waitingStep(task) ? canDecide(task, user) : judges(task, user);

export const refusalOf = ({ log }: Approval) => log.find(({ action }) => action === '审核驳回')?.reason ?? '';

/** The house of an audit. */
export const auditedHouse = ({ community, code, rooms, parlors, bathrooms, kitchens, area, price }: House) => ({
  estateName: community.name,
  houseCode: code,
  rooms,
  parlor: parlors,
  bathroom: bathrooms,
  kitchen: kitchens,
  area,
  salePrice: price,
});

/** What a list is searched for; nobody types the letters of a house's number in capitals. */
export const codeAskedFor = ({ houseCode }: { houseCode: string | null }) => (houseCode ?? '').toUpperCase();
