import { readFileSync } from 'node:fs';
import type { ServerResponse } from 'node:http';
import { join } from 'node:path';
import type { Film } from '../world/cloudFilms';

/** Films of homes, and the last one of a new project, by their lengths in seconds. */
const lengths = [12, 9, 12, 9, 9, 9];

const HOMES = lengths.length - 1;

export const clipFilm = (clip: number): Film => ({
  fileId: `video-${clip}`,
  coverId: `still-${clip}`,
  duration: lengths[clip],
});

/** So many films of homes, none twice. */
export const homeFilms = (seed: number, count: number) =>
  Array.from({ length: Math.min(count, HOMES) }, (_, index) => clipFilm((seed + index) % HOMES));

/** Names so many films, no film twice: those of homes first, or that of a project. */
export const videoIdsOf = (seed: number, count: number, of: 'home' | 'project' = 'home') => {
  const homes = Array.from({ length: Math.min(count, HOMES) }, (_, index) => `video-${(seed + index) % HOMES}`);
  return of === 'home' ? homes : [`video-${HOMES}`, ...homes].slice(0, count);
};

const fileOf = (clip: string | undefined, ending: 'mp4' | 'jpg') =>
  clip && lengths[Number(clip)] ? readFileSync(join(__dirname, 'clips', `${Number(clip)}.${ending}`)) : undefined;

export const filmOf = (id: string) => fileOf(/^video-(\d)$/.exec(id)?.[1], 'mp4');
/** The picture that a film begins with, by an id of its own or by that of the film. */
export const stillOf = (id: string) => fileOf(/^(?:still|video)-(\d)$/.exec(id)?.[1], 'jpg');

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
