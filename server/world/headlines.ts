import dayjs from 'dayjs';
import { type ArticleText, articleTexts, type FilmText, filmTexts } from './headlineTexts';
import { seeded } from './random';
import { recordsOf } from './recordsOf';

interface Told {
  /** Articles and films are numbered apart, so a number names one of each. */
  id: string;
  createTime: string;
}

export type Article = ArticleText & Told;
export type Film = FilmText & Told;

/** The platform's news for its agents, the newest first. */
export const headlines = recordsOf(({ today }) => {
  const publish = <Text extends { age: number }>(texts: Text[]) =>
    texts.map((text, index): Text & Told => {
      const random = seeded(index + 901);
      const time = dayjs(today).subtract(text.age, 'day').hour(random.int(8, 18)).minute(random.int(0, 59));
      return { ...text, id: String(101 + index), createTime: time.format('YYYY-MM-DD HH:mm:ss') };
    });
  const [articles, films] = [publish(articleTexts), publish(filmTexts)];
  const all = [...articles, ...films].sort((one, other) => other.createTime.localeCompare(one.createTime));
  return { articles, films, all };
});

/** What people of this city read. */
export const isReadIn =
  (city: string) =>
  ({ region }: Article | Film) =>
    !region || region === city;
