import type { ServerResponse } from 'node:http';
import sharp from 'sharp';
import type { World } from './world/world';

const WIDTHS: Record<string, number> = { xsmall: 120, small: 320, common: 750, large: 1280 };

const cache = new Map<string, Buffer>();

function draw(id: string) {
  const hue = [...id].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) % 360;
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="1280" height="960"><rect width="1280" height="960" fill="hsl(${hue},40%,80%)"/></svg>`,
  );
}

/** A picture of the world or an upload, in the size its style names. */
export async function servePicture(world: World, url: URL, response: ServerResponse) {
  const id = decodeURIComponent(url.pathname.split('/')[2] ?? '');
  const style = url.searchParams.get('x-oss-process')?.replace('style/', '') ?? 'large';
  const key = `${id} ${style}`;
  try {
    const known = cache.get(key);
    const picture =
      known ??
      (await sharp(world.uploads.get(id)?.bytes ?? draw(id))
        .rotate()
        .resize({ width: WIDTHS[style] ?? WIDTHS.common, withoutEnlargement: true })
        .jpeg({ quality: 82 })
        .toBuffer());
    cache.set(key, picture);
    response.writeHead(200, { 'Content-Type': 'image/jpeg', 'Cache-Control': 'max-age=86400' }).end(picture);
  } catch {
    response.writeHead(404).end();
  }
}
