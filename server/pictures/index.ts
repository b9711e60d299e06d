import { drawAerial, drawBanner, drawMap, drawProject, drawStore } from './buildings';
import { drawCode } from './code';
import { drawOwnerGuide } from './ownerGuide';
import { drawDocument, drawFloorPlan, drawPortal, drawPortrait } from './papers';
import { drawRoom } from './rooms';
import { HEIGHT, WIDTH } from './shapes';

const drawings: Record<string, ((seed: number, number: number) => string) | undefined> = {
  room: drawRoom,
  plan: drawFloorPlan,
  project: drawProject,
  aerial: drawAerial,
  store: drawStore,
  map: drawMap,
  portrait: drawPortrait,
  document: drawDocument,
  banner: drawBanner,
  portal: drawPortal,
};

/** Draws the picture that an id names by its kind, its seed and, where there are several, its number: `room-204-1`. */
export function drawPicture(id: string): Buffer | undefined {
  if (id.startsWith('code-')) return drawCode(id.slice('code-'.length));
  if (id === 'ownerGuide') return drawOwnerGuide();
  const [kind, seed, number = '0'] = id.split('-');
  const drawing = drawings[kind]?.(Number(seed), Number(number));
  if (drawing === undefined) return undefined;
  return Buffer.from(
    `<svg xmlns="http://www.w3.org/2000/svg" width="${WIDTH}" height="${HEIGHT}" viewBox="0 0 ${WIDTH} ${HEIGHT}">${drawing}</svg>`,
  );
}
