/** Of a film that advertises a house. */
export const LIMITS = '上传6s-3min视频，文件大小不超过100M';

const [SHORTEST, LONGEST] = [6000, 180_000];

/** `duration` in seconds; both ends are allowed. */
export function hasFittingLength(duration: number) {
  const length = Math.round(duration * 1000);
  return length >= SHORTEST && length <= LONGEST;
}

/** As the platform numbers houses; a house type belongs to a new project. */
export function houseTypeCode(houseType: string): 0 | 1 | 2 {
  if (houseType === 'preOwned') return 0;
  return houseType === 'rent' ? 1 : 2;
}
