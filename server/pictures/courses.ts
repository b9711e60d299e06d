/*
 * Draws the cover, banner and poster of a course from its topic and kind, and reads the film of a
 * topic from disk. The three drawings take their words and colours from one lookup and paint them
 * over a shared background, each with its own height. They return bare SVG elements, so the sheet
 * around them has to be given the same height.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { courseKinds, courseTopics } from '../world/courseTopics';
import { grounds } from '../world/posterBackgrounds';
import { paper, skyline } from './posters';
import { circle, faded, HEIGHT, rect, text, WIDTH } from './shapes';

/** All of the width that pictures are drawn in. */
export const courseHeights = { course: 720, courseBanner: 510, coursePoster: 1560 };

const bold = (drawn: string) => `<g font-weight="bold">${drawn}</g>`;

/**
 * Titles are split at the full-width colon into a head and a tail; without a colon the tail is
 * empty. An unknown topic falls back to the first. The background goes by the sum of topic and
 * kind, so neighbouring kinds of a topic take successive backgrounds.
 */
function partsOf(topic: number, kind: number) {
  const { word, titles } = courseTopics[topic] ?? courseTopics[0];
  const [head, tail = ''] = titles[kind]?.split('：') ?? [];
  return { word, head, tail, kindName: courseKinds[kind], ground: grounds[(topic + kind + 1) % grounds.length] };
}

const stage = (height: number, topic: number, { ground }: ReturnType<typeof partsOf>) =>
  paper(ground, height) +
  faded(0.13, circle(1090, height * 0.2, height * 0.42, '#FFFFFF'), circle(930, height, height * 0.2, '#FFFFFF')) +
  faded(0.12, skyline(height, topic + 3, '#FFFFFF'));

/** The topic in large letters: the title stands beside it. */
export function drawCourse(topic: number, kind: number) {
  const parts = partsOf(topic, kind);
  return (
    stage(courseHeights.course, topic, parts) +
    bold(text(86, 400, 160, parts.ground.text, parts.word, 'start')) +
    rect(94, 452, 110, 12, parts.ground.text, 6)
  );
}

/**
 * A title without a tail gets a fixed call to start learning, so that the third line is not left
 * empty.
 */
export function drawCourseBanner(topic: number, kind: number) {
  const parts = partsOf(topic, kind);
  return (
    stage(courseHeights.courseBanner, topic, parts) +
    text(80, 140, 46, parts.ground.text, `Pelqo学院 · ${parts.kindName}`, 'start') +
    bold(text(76, 270, 104, parts.ground.text, parts.head, 'start')) +
    text(80, 360, 52, parts.ground.text, parts.tail || '立即学习', 'start')
  );
}

/** The agent who shares it stands below. */
export function drawCoursePoster(topic: number, kind: number) {
  const parts = partsOf(topic, kind);
  const { points } = courseTopics[topic] ?? courseTopics[0];
  // The white panel has to come before the points, or it would cover them. Points are 124 apart:
  // the third has its circle at 1022.
  return (
    stage(courseHeights.coursePoster, topic, parts) +
    text(100, 190, 54, parts.ground.text, `Pelqo学院 · ${parts.kindName}`, 'start') +
    bold(text(96, 350, 112, parts.ground.text, parts.head, 'start')) +
    text(100, 450, 62, parts.ground.text, parts.tail, 'start') +
    rect(100, 540, WIDTH - 200, HEIGHT - 190, 'rgba(255,255,255,0.94)', 28) +
    bold(text(160, 660, 56, parts.ground.bottom, '您将学到', 'start')) +
    points
      .map(
        ([title], index) =>
          circle(186, 774 + index * 124, 30, parts.ground.bottom) +
          bold(text(186, 789 + index * 124, 40, '#FFFFFF', String(index + 1))) +
          text(246, 792 + index * 124, 50, '#333333', title, 'start'),
      )
      .join('')
  );
}

/** The slides of a topic, as a film of three minutes. */
export function lessonFilmOf(id: string) {
  // An id of another form becomes NaN, which finds no topic, so the result is undefined; a topic
  // without a film gives a falsy value as well. The file is read anew, and synchronously, on each
  // call that finds a film.
  const topic = Number(/^lesson-(\d+)$/.exec(id)?.[1]);
  return courseTopics[topic]?.hasFilm && readFileSync(join(__dirname, 'lessons', `${topic}.mp4`));
}
