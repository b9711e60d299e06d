/**
 * Builds a complete page as one string, with the given HTML placed in its body unchanged. The
 * policy in the head starts from nothing allowed and then admits pictures, media and inline
 * styles, so scripts stay blocked. Links open in a new window through the base target.
 */
export interface HtmlFrameProps {
  html: string;
  /** Style rules beside the usual ones. */
  look?: string;
}

/**
 * The caller's look follows these rules in the same style element, so it wins at equal
 * specificity.
 */
const style = `
  body { margin: 0; display: flow-root; font: 16px/1.75 -apple-system, "PingFang SC", "Noto Sans SC", sans-serif; color: #333; overflow-wrap: anywhere; }
  p, ul, ol, h1, h2, h3 { margin: 0 0 12px; }
  h1, h2, h3 { margin-top: 20px; font-size: 17px; font-weight: 600; color: #222; }
  ul, ol { padding-left: 20px; }
  li { margin-bottom: 4px; }
  img, video { display: block; max-width: 100%; height: auto; margin: 0 0 14px; border-radius: 8px; background: #f1f2f4; }
  table { border-collapse: collapse; max-width: 100%; }
  td, th { padding: 6px 8px; border: 1px solid #eef0f2; }
  a { color: #337de0; }`;

/** A page around somebody's HTML that shows texts and pictures and runs nothing. */
export const htmlPage = (html: string, look = '') =>
  `<!doctype html><html lang="zh-CN"><head><meta charset="utf-8"><meta http-equiv="Content-Security-Policy" content="default-src 'none'; img-src http: https: data:; media-src http: https:; style-src 'unsafe-inline'"><meta name="viewport" content="width=device-width, initial-scale=1"><base target="_blank"><style>${style}${look}</style></head><body>${html}</body></html>`;
