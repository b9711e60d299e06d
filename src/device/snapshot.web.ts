import type { takeSnapshot as take } from './snapshot';

/** A JPEG knows no transparency: what is left open becomes white. */
const looks = { png: { type: 'image/png' }, jpg: { type: 'image/jpeg', quality: 1, backgroundColor: '#FFFFFF' } };

export const takeSnapshot: typeof take = async ({ current }, format = 'png') => {
  if (!current) throw new Error('The view is gone');
  const { domToDataUrl } = await import('modern-screenshot');
  // A pager shows the page it was turned to.
  const features = { restoreScrollPosition: true };
  return domToDataUrl(current as unknown as HTMLElement, { ...looks[format], scale: devicePixelRatio, features });
};
