import { isSameId } from '@/core/utils/isSameId';
import type { KeyMaintenanceRecord } from '@/services/houseEntryRecords';

/** What the user and the house are to each other, as the house's page knows it. */
export interface Relation {
  /** "preOwned" is for sale, any other is to let. */
  type: string;
  personDic?: { discovererId?: string; maintainerId?: string };
  /** 1 is sold: nobody changes it any more. */
  houseResourceStatus?: number;
  isMaintainer?: boolean;
  /** Without a maintainer, and open to the user. */
  isFree?: boolean;
}

const SOLD = 1;

/** The platform decides the same. */
export function mayEdit(relation: Relation, { sharePoolType }: KeyMaintenanceRecord, userId: string) {
  if (relation.type !== 'preOwned') return Boolean(relation.isMaintainer);
  const { discovererId, maintainerId } = relation.personDic ?? {};
  const isInCharge = relation.isFree || [discovererId, maintainerId].some((id) => isSameId(id, userId));
  return isInCharge && relation.houseResourceStatus !== SOLD && !sharePoolType;
}
