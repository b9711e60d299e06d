import type { PosterBackground, PosterBackgroundRequest } from '@/services/postersService';

export interface Ground {
  /** Of the picture; `bottom` goes on below it. */
  top: string;
  bottom: string;
  text: string;
}

const onDark = '#FFFFFF';

/** Of the posters of houses, and of the materials. */
export const grounds: Ground[] = [
  { top: '#FF9A5C', bottom: '#D9520B', text: onDark },
  { top: '#5C9BF5', bottom: '#1D5BBD', text: onDark },
  { top: '#45BFA1', bottom: '#12705B', text: onDark },
  { top: '#9D82F0', bottom: '#553AAE', text: onDark },
];

/** Of the posters that announce a deal. */
export const festiveGrounds: Ground[] = [
  { top: '#E5372C', bottom: '#A3130C', text: '#FFE9B8' },
  { top: '#2B4C8C', bottom: '#12264F', text: '#FBE3B0' },
  { top: '#FFF6E3', bottom: '#FBE1B9', text: '#A8201A' },
];

const HOUSE = 0;
const DEAL = 1;
const RECOMMENDATION = 2;

type Drawn = Omit<PosterBackground, 'imageUrl'> & { pictureId: string };

/** Each is drawn after its kind and its place among the grounds. */
export function backgroundsFor({ type, houseType }: PosterBackgroundRequest): Drawn[] {
  const houseGrounds = (kind: string) =>
    grounds.map(({ bottom }, index) => ({ pictureId: `${kind}-${index}`, posterBgColor: bottom }));
  if (type === HOUSE) return [1, 2, 3].includes(Number(houseType)) ? houseGrounds(`posterHead-${houseType}`) : [];
  if (type === RECOMMENDATION) return houseGrounds('recommendation-1');
  if (type !== DEAL) return [];
  return festiveGrounds.map(({ text }, index) => ({
    pictureId: `goodNews-1-${index}`,
    dateColor: text,
    textColor: text,
  }));
}
