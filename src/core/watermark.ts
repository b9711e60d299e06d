import { config } from './config';

const style = (name: string) => `?x-oss-process=style/${name}`;

const brandStyles = (brand: string) => ({
  s: style(`web_small_${brand}`),
  m: style(`web_medium_${brand}`),
  l: style(`web_large_${brand}`),
});

/** Appended to a picture's address, a style asks the image host for a size, with a brand's mark or without one. */
export const watermark = {
  default: { x: style('axsmall'), s: style('asmall'), m: style('acommon'), l: style('alarge') },
  ruze: brandStyles('ruze'),
  qz: brandStyles('serafo'),
  olmu: brandStyles('olmu'),
  pqzf: brandStyles('pqzf'),
};

/** A house's picture with the mark: kind 1 for second-hand and rental houses, 2 for new-home projects. */
export function getHouseImgWatermark(
  photoId: string | null | undefined,
  kind = 1,
  size: keyof typeof watermark.default = 's',
) {
  if (!photoId) return '';
  return `${config.getDomain()?.IMG_WATERMARK ?? ''}/${photoId}/${kind}${watermark.default[size]}`;
}

/** The address of a picture that a record names by its id, or by its whole address. */
export function photoAddress(photo: string | null | undefined, size: string = config.IMAGE_SMALL) {
  if (!photo) return '';
  return (photo.includes('http') ? photo : `${config.getDomain()?.IMG ?? ''}${photo}`) + size;
}
