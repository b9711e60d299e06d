import type { HouseTypeItem } from '@/services/newHomeRecords';

/** "3室2厅1卫1厨" */
export const roomLayout = ({ rooms, parlor, bathroom, kitchen }: HouseTypeItem) =>
  `${rooms || 0}室${parlor || 0}厅${bathroom || 0}卫${kitchen || 0}厨`;

/** "180-220万"; the end may be missing, then the start stands alone. Nothing without a price. */
export function priceRange({ modelSalePriceStart: start, modelSalePriceEnd: end }: HouseTypeItem) {
  if (!start) return '';
  const isRange = Boolean(end) && end !== start;
  return `${Math.round(start)}${isRange ? `-${Math.round(end as number)}` : ''}万`;
}

const saleStatusColors = ['#FF6010', '#3CB298', '#999999'];

export const saleStatusColor = (saleStatus = -1, unknown = saleStatusColors[0]) =>
  saleStatusColors[saleStatus] ?? unknown;

/** The picture that stands for the VR tour: the last title cell. */
export const titlePicture = ({ cells = [] }: HouseTypeItem) =>
  cells.filter(({ isTitle }) => Number(isTitle) === 1).at(-1)?.cellImgUrl;

export const hasVrTour = ({ cells, surveys }: HouseTypeItem) => Boolean(cells?.length && surveys?.length);
