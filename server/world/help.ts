import { existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { filmTitles, handbook, updates } from './helpTexts';
import { knowledgeTexts } from './knowledgeTexts';
import { seeded } from './random';
import { recordsOf } from './recordsOf';

const pages = [...handbook, ...updates.flatMap(({ texts }) => texts)];

export const helpTextOf = (wanted: string) => pages.find(({ id }) => id === wanted);

interface Film {
  id: string;
  title: string;
  /** Of the film and of a picture out of it; without them it is still being made. */
  fileId?: string;
  coverId?: string;
}

/** The films that show how the app works, by the name of their file. */
export const helpFilms = recordsOf(({ uploads }) => {
  const keep = (name: string, type: string) => {
    const file = join(__dirname, '../pictures/help', name);
    if (!existsSync(file)) return;
    const id = `help-${name.replace('.', '-')}`;
    uploads.set(id, { name, type, bytes: readFileSync(file) });
    return id;
  };
  return Object.entries(filmTitles).map(
    ([id, title]): Film => ({
      id,
      title,
      fileId: keep(`${id}.mp4`, 'video/mp4'),
      coverId: keep(`${id}.jpg`, 'image/jpeg'),
    }),
  );
});

/** 1: the answer has helped; 2: it has not. */
type Mark = 1 | 2;

/** Questions of the trade with their answers, and what everybody thinks of them. */
export const knowledge = recordsOf(({ staff }) =>
  Object.entries(knowledgeTexts).flatMap(([tag, texts], place) =>
    texts.map((text, index) => {
      const random = seeded(place * 31 + index + 7);
      const readers = staff.filter(() => random.chance(0.12));
      const marks = new Map<string, Mark>(readers.map(({ id }) => [id, random.chance(0.9) ? 1 : 2]));
      return { ...text, id: String(place * 100 + index + 101), tag, marks };
    }),
  ),
);

/** Everybody has one mark for an answer: another takes its place, the same again takes it back. */
export function markAnswer({ marks }: { marks: Map<string, Mark> }, userId: string, mark: Mark) {
  if (marks.get(userId) === mark) marks.delete(userId);
  else marks.set(userId, mark);
}
