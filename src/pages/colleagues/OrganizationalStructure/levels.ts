import type { OrgLevelNode } from '@/services/personalCenterService';

const names = ['区域', '商圈', '店组', '店组'];
const STORES = 2;

/** What is listed once these parts of the organisation were chosen. Who comes back to the stores finds them under another title. */
export function levelAfter(chosen: Pick<OrgLevelNode, 'isLeaf'>[], isBack: boolean) {
  const hasPeople = Boolean(chosen.at(-1)?.isLeaf) || chosen.length >= names.length;
  const name = hasPeople ? '' : names[chosen.length];
  return { hasPeople, name, title: chosen.length === STORES && !hasPeople && !isBack ? '门店' : name };
}
