import { readFileSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { join } from 'node:path';
import type { Film } from '../world/cloudFilms';

/** Films of homes, and the last one of a new project; each begins with the picture named here. */
const firstPictures = ['room-1', 'room-21', 'room-23', 'room-7', 'room-12', 'project-2'];

const HOMES = firstPictures.length - 1;

/** In seconds. */
const lengths = [12, 9, 12, 9, 9, 9];

export const clipFilm = (clip: number): Film => ({
  fileId: `video-${clip}`,
  coverId: `video-${clip}`,
  duration: lengths[clip],
});

/** Names so many films, no film twice: those of homes first, or that of a project. */
export const videoIdsOf = (seed: number, count: number, of: 'home' | 'project' = 'home') => {
  const homes = Array.from({ length: Math.min(count, HOMES) }, (_, index) => `video-${(seed + index) % HOMES}`);
  return of === 'home' ? homes : [`video-${HOMES}`, ...homes].slice(0, count);
};

export const stillOf = (id: string): string | undefined =>
  id.startsWith('video-') ? firstPictures[Number(id.slice('video-'.length))] : undefined;

export const serveVideo = (id: string, response: ServerResponse) =>
  sendPiece(readFileSync(join(__dirname, 'clips', `${Number(id.split('-')[1])}.mp4`)), 'video/mp4', response);

/** Players ask for films and sound in pieces. */
export function sendPiece(file: Buffer, type: string, response: ServerResponse) {
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(response.req.headers.range ?? '') ?? [];
  const headers = { 'Content-Type': type, 'Accept-Ranges': 'bytes', 'Cache-Control': 'max-age=86400' };
  if (from === undefined) {
    response.writeHead(200, { ...headers, 'Content-Length': file.length }).end(file);
    return;
  }
  const start = Number(from);
  const end = Math.min(to ? Number(to) : file.length - 1, file.length - 1);
  if (start > end) return void response.writeHead(416, { 'Content-Range': `bytes */${file.length}` }).end();
  response
    .writeHead(206, {
      ...headers,
      'Content-Range': `bytes ${start}-${end}/${file.length}`,
      'Content-Length': end - start + 1,
    })
    .end(file.subarray(start, end + 1));
}
