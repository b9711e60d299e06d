/*
 * Turns a picture's id into an SVG buffer. Ids with a form of their own are tried first; the rest
 * are split at the hyphens, and the kind selects a drawing function from a table. Most of the
 * functions return bare elements, which are wrapped here in a sheet of the right height.
 */
import { entryOf } from '../entryOf';
import { dayOfCard, materialText } from '../world/materials';
import { drawAerial, drawBanner, drawMap, drawProject, drawStore } from './buildings';
import { drawCode } from './code';
import { courseHeights, drawCourse, drawCourseBanner, drawCoursePoster } from './courses';
import { drawOwnerGuide } from './ownerGuide';
import { drawDocument, drawFloorPlan, drawLicence, drawPortal, drawPortrait } from './papers';
import {
  drawDayCard,
  drawGoodNews,
  drawLogo,
  drawMaterial,
  drawPosterHead,
  drawRecommendation,
  heights,
} from './posters';
import { drawRoom } from './rooms';
import { HEIGHT, WIDTH } from './shapes';

/**
 * The keys are the first part of an id, so renaming one breaks the ids already held by records. A
 * function may ignore the number, as the banner does.
 */
const drawings: Record<string, ((seed: number, number: number) => string) | undefined> = {
  room: drawRoom,
  plan: drawFloorPlan,
  project: drawProject,
  aerial: drawAerial,
  store: drawStore,
  map: drawMap,
  portrait: drawPortrait,
  document: drawDocument,
  licence: drawLicence,
  banner: drawBanner,
  portal: drawPortal,
  posterHead: drawPosterHead,
  recommendation: drawRecommendation,
  goodNews: drawGoodNews,
  logo: drawLogo,
  course: drawCourse,
  courseBanner: drawCourseBanner,
  coursePoster: drawCoursePoster,
};

/** Of those that are not cut to the usual shape. */
const ownHeights: Record<string, number | undefined> = { ...heights, ...courseHeights };

/**
 * The default also applies when undefined is passed, so a kind without a height of its own gets
 * the usual one.
 */
const sheet = (drawing: string, height = HEIGHT) =>
  Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${height}" viewBox="0 0 ${WIDTH} ${height}">${drawing}</svg>`,
  );

/** Draws the picture that an id names by its kind, its seed and, where there are several, its number: `room-204-1`. */
export function drawPicture(id: string): Buffer | undefined {
  // This has to come before the split, since the text of a code may itself contain hyphens.
  if (id.startsWith('code-')) return drawCode(id.slice('code-'.length));
  if (id === 'ownerGuide') return drawOwnerGuide();
  const [kind, seed, number = '0'] = id.split('-');
  const material = materialText(id);
  if (material) return sheet(drawMaterial(Number(number), material.title, material.words), heights.material);
  const day = dayOfCard(id);
  if (day) return sheet(drawDayCard(day));
  const drawing = entryOf(drawings, kind)?.(Number(seed), Number(number));
  // Compared with undefined, so that an empty drawing would still give a sheet.
  return drawing === undefined ? undefined : sheet(drawing, entryOf(ownHeights, kind));
}
