/*
 * Turns raw figures and codes of a project into the texts of its fact rows.
 */
import { namedBy } from '@/core/utils/labels';
import type { NewHouseDetailRecord } from '@/services/newHomeRecords';

/** 0 stands for nothing too. */
export const measured = (value: number | null | undefined, unit: string) => (value ? `${value}${unit}` : '暂无数据');

/** A month for each square metre. */
export function housekeeperFee({ housekeeperPriceStart: start, housekeeperPriceEnd: end }: NewHouseDetailRecord) {
  // A start of 2 with an end of 3 gives 2-3元/月/m², with an end of 2 just 2元/月/m².
  if (!start) return '暂无数据';
  return `${start}${end && end !== start ? `-${end}` : ''}元/月/m²`;
}

export const heating = namedBy({ 1: '自采暖', 2: '集中供暖' });
