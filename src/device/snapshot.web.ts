import type { takeSnapshot as take } from './snapshot';

/** A JPEG knows no transparency: what is left open becomes white. */
const looks = { png: { type: 'image/png' }, jpg: { type: 'image/jpeg', quality: 1, backgroundColor: '#FFFFFF' } };

/** So large that a phone reads the codes on the picture, on an ordinary screen too. */
const LEAST_SCALE = 3;

/** The page's rules for fonts of this device. They name no file, and are not taken into a picture by themselves. */
const ownFonts = () =>
  Array.from(document.styleSheets)
    .filter(({ href }) => !href)
    .flatMap(({ cssRules }) => Array.from(cssRules))
    .filter((rule) => rule instanceof CSSFontFaceRule)
    .map(({ cssText }) => cssText)
    .join('\n');

export const takeSnapshot: typeof take = async ({ current }, format = 'png') => {
  if (!current) throw new Error('The view is gone');
  const { domToDataUrl } = await import('modern-screenshot');
  const view = current as unknown as HTMLElement;
  return domToDataUrl(view, {
    ...looks[format],
    // That white would else take the place of the view's own colour.
    style: { backgroundColor: getComputedStyle(view).backgroundColor },
    scale: Math.max(LEAST_SCALE, devicePixelRatio),
    font: { cssText: ownFonts() },
    // A pager shows the page it was turned to.
    features: { restoreScrollPosition: true },
  });
};
