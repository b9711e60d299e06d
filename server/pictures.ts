import type { ServerResponse } from 'node:http';
import sharp from 'sharp';
import type { UploadedFile } from './area';
import { lessonFilmOf } from './pictures/courses';
import { drawPicture } from './pictures/index';
import { recordingOf, secondsOf } from './pictures/recordings';
import { WIDTH } from './pictures/shapes';
import { filmOf, sendPiece, stillOf } from './pictures/videos';
import type { World } from './world/world';

const widths: Record<string, number> = { xsmall: 120, small: 320, medium: 750, common: 750, large: WIDTH };

/** `style/` with names such as `asmall`, and `web_small_pqzf`, which also marks the picture as that brand's; or a turn. */
function readStyle(text: string): { width: number; brand?: string; turn?: number } | undefined {
  const [, degrees] = /^image\/rotate,(90|180|270)$/.exec(text) ?? [];
  if (degrees) return { width: WIDTH, turn: Number(degrees) };
  const [, size, brand] =
    /^(?:a|web_)?(xsmall|small|medium|common|large)(?:_(ruze|serafo|olmu|pqzf))?$/.exec(text.replace('style/', '')) ??
    [];
  return size ? { width: widths[size], brand } : undefined;
}

const watermark = (brand: string, width: number) => {
  const height = Math.round(width / 16);
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${height * 5}" height="${height}" viewBox="0 0 200 40"><g fill="#fff" opacity="0.6"><path d="M8 20L24 6L40 20V34H28V24H20V34H8Z"/><text x="50" y="31" font-family="sans-serif" font-weight="bold" font-size="28" letter-spacing="2">${brand.toUpperCase()}</text></g></svg>`,
  );
};

async function make(id: string, upload: UploadedFile | undefined, width: number, brand?: string, turn = 0) {
  const source = upload?.bytes ?? stillOf(id) ?? drawPicture(id);
  if (!source) return undefined;
  // a drawing is made in the size that is asked for, not made large and shrunk
  const density = upload ? undefined : Math.max(1, (72 * width) / WIDTH);
  const { data, info } = await sharp(source, { density })
    .rotate()
    .resize({ width, withoutEnlargement: true })
    .flatten({ background: '#fff' })
    .toBuffer({ resolveWithObject: true });
  const mark = brand ? [{ input: watermark(brand, info.width), gravity: 'southeast' }] : [];
  return sharp(data).rotate(turn).composite(mark).jpeg({ quality: 84 }).toBuffer();
}

const KEPT = 3000;
const made = new Map<string, ReturnType<typeof make>>();

function once(key: string, create: () => ReturnType<typeof make>) {
  const known = made.get(key);
  if (known) return known;
  const picture = create();
  made.set(key, picture);
  if (made.size > KEPT) made.delete(made.keys().next().value as string);
  return picture;
}

const isPicture = ({ name, type }: UploadedFile) => type.startsWith('image/') || /\.(jpe?g|png|webp|heic)$/i.test(name);

const isPlayed = ({ type }: UploadedFile) => /^(audio|video)\/[\w.+-]+$/.test(type);

/** A browser shows a PDF without running it; everything else, whatever type its sender gave it, is only saved. */
function headersOf({ name, type }: UploadedFile) {
  if (type === 'application/pdf') return { 'Content-Type': type };
  const saved = `attachment; filename*=UTF-8''${encodeURIComponent(name)}`;
  return { 'Content-Type': 'application/octet-stream', 'Content-Disposition': saved };
}

/**
 * A picture of the world or an upload: /img/ID as it is, /watermark/ID/KIND with the network's mark,
 * in the size that the style in the query names. A film with a style gives its first picture.
 * `recording-SECONDS` is the sound of a call.
 * An upload that is no picture is sent as it came, to be saved unless it is sound, a film or a PDF.
 */
export async function servePicture(world: World, url: URL, response: ServerResponse) {
  const [, host, id = ''] = url.pathname.split('/').map(decodeURIComponent);
  const styleName = url.searchParams.get('x-oss-process');
  const film = styleName ? undefined : (filmOf(id) ?? lessonFilmOf(id));
  if (film) return void sendPiece(film, 'video/mp4', response);
  const seconds = secondsOf(id);
  if (seconds) return void sendPiece(recordingOf(seconds), 'audio/wav', response);
  const style = readStyle(styleName ?? 'large');
  if (!style) return void response.writeHead(400).end('unknown style');

  const upload = world.uploads.get(id);
  const headers = { 'Cache-Control': 'max-age=86400', 'X-Content-Type-Options': 'nosniff' };
  if (upload && !isPicture(upload)) {
    response.setHeader('X-Content-Type-Options', 'nosniff');
    if (isPlayed(upload)) return void sendPiece(upload.bytes, upload.type, response);
    return void response.writeHead(200, { ...headers, ...headersOf(upload) }).end(upload.bytes);
  }

  const brand = style.brand ?? (host === 'watermark' ? 'pqzf' : undefined);
  const key = `${id} ${style.width} ${brand} ${style.turn}`;
  const picture = await once(key, () => make(id, upload, style.width, brand, style.turn)).catch(() => undefined);
  if (picture) response.writeHead(200, { ...headers, 'Content-Type': 'image/jpeg' }).end(picture);
  else response.writeHead(404).end();
}
