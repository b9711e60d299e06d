import { readFileSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { join } from 'node:path';

/** Films of homes, and the last one of a new project; each begins with the picture named here. */
const firstPictures = ['room-1', 'room-21', 'room-23', 'room-7', 'room-12', 'project-2'];

const HOMES = firstPictures.length - 1;

/** Names so many films, no film twice: those of homes first, or that of a project. */
export const videoIdsOf = (seed: number, count: number, of: 'home' | 'project' = 'home') => {
  const homes = Array.from({ length: Math.min(count, HOMES) }, (_, index) => `video-${(seed + index) % HOMES}`);
  return of === 'home' ? homes : [`video-${HOMES}`, ...homes].slice(0, count);
};

export const stillOf = (id: string): string | undefined =>
  id.startsWith('video-') ? firstPictures[Number(id.slice('video-'.length))] : undefined;

/** Players ask for a film in pieces. */
export function serveVideo(id: string, response: ServerResponse) {
  const film = readFileSync(join(__dirname, 'clips', `${Number(id.split('-')[1])}.mp4`));
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(response.req.headers.range ?? '') ?? [];
  const headers = { 'Content-Type': 'video/mp4', 'Accept-Ranges': 'bytes', 'Cache-Control': 'max-age=86400' };
  if (from === undefined) {
    response.writeHead(200, { ...headers, 'Content-Length': film.length }).end(film);
    return;
  }
  const start = Number(from);
  const end = Math.min(to ? Number(to) : film.length - 1, film.length - 1);
  if (start > end) return void response.writeHead(416, { 'Content-Range': `bytes */${film.length}` }).end();
  response
    .writeHead(206, {
      ...headers,
      'Content-Range': `bytes ${start}-${end}/${film.length}`,
      'Content-Length': end - start + 1,
    })
    .end(film.subarray(start, end + 1));
}
