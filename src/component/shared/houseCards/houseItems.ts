import type { HouseListItem, NewHouseListItem } from '@/services/houseRows';

export const LABEL = { vr: 10, video: 14 } as const;

export const hasLabel = ({ tags }: Pick<HouseListItem, 'tags'>, label: number) =>
  (tags ?? []).some((tag) => Number(tag) === label);

/** The server's clock decides, and the last moment already counts as over. */
export const isProofRunning = ({
  houseExpirationTime,
  currentTime,
}: Pick<HouseListItem, 'houseExpirationTime' | 'currentTime'>) =>
  Boolean(houseExpirationTime) && Boolean(currentTime) && String(currentTime) < String(houseExpirationTime);

const isKnown = (part?: number | string) => part !== undefined && part !== '';

/** "12/18"; nothing without the house's own floor. */
export const floorText = ({ floor, locationTotalFloor }: Pick<HouseListItem, 'floor' | 'locationTotalFloor'>) =>
  isKnown(floor) ? [floor, locationTotalFloor].filter(Boolean).join('/') : '';

/** Building, unit, floor and door; nothing of a house that is protected from the user. */
export function doorText(...parts: (number | string | undefined)[]) {
  if (!parts.some(isKnown)) return '';
  const [building, unit, floor, door] = parts.map((part) => part || 0);
  return `${building}/${unit}/${floor}层/${door}`;
}

/** -1 fell, 1 rose, 0 as before or unknown. */
export function priceTrend(now: number | undefined, before: number | undefined): number {
  if (now === undefined || before === undefined || before === null) return 0;
  return Math.sign(now - before);
}

/** Design heights of the house tab's rows: lists place their rows by them and never measure one. */
export function computeHouseItemHeight(house: HouseListItem, appTheme: string, showHouseAddress: boolean) {
  const proof = isProofRunning(house);
  const address = showHouseAddress ? 56 : 0;
  if (appTheme !== 'default') return 538 + (proof ? 68 : 0) + address;
  const hasMore = Boolean(house.houseVideoList?.length) || Boolean(house.houseCharacteristicCore);
  return 237 + (hasMore ? 75 : 0) + (proof ? 41 : 0) + address;
}

export function computeNewHouseItemHeight({ houseVideoList }: NewHouseListItem, appTheme: string) {
  if (appTheme !== 'default') return 538;
  return houseVideoList?.length ? 312 : 237;
}
