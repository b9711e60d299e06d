import { fail } from '../area';
import { need } from '../rights';
import type { ApprovalKind, Asked } from './approvals';
import type { Film } from './cloudFilms';
import { HOUSE_STATUS, HOUSE_TAG, type House } from './houses';
import type { User } from './people';
import type { World } from './world';

/** A film that advertises a house. */
export interface HouseFilm {
  id: string;
  film: Film;
  uploaderId: string;
  at: number;
  state: 'waiting' | 'passed' | 'refused';
}

/** Of a house; one that was refused leaves its place to another. */
export const MOST_FILMS = 3;

/** In milliseconds. */
const PROCESSING = 5000;

export const isBeingProcessed = ({ at, state }: HouseFilm) => state === 'waiting' && Date.now() - at < PROCESSING;

/** What everybody sees of a house. */
export const shownFilms = ({ films }: Pick<House, 'films'>) => films.filter(({ state }) => state === 'passed');

/** What customers may watch: the films of houses that are on the market, each with its house. */
export const filmsOnMarket = (world: World, region?: string) =>
  (['trade', 'rent'] as const)
    .flatMap((kind) => world.housesOf(kind, region))
    .filter(({ status }) => status === HOUSE_STATUS.onMarket)
    .flatMap((house) => shownFilms(house).map((film) => ({ house, film })));

const countedFilms = ({ films }: House) => films.filter(({ state }) => state !== 'refused');

/** What its own people see: those that were refused only as long as no other needs the place. */
export function listedFilms(house: House) {
  const room = MOST_FILMS - countedFilms(house).length;
  const refused = house.films.filter(({ state }) => state === 'refused').slice(0, Math.max(room, 0));
  return house.films.filter((film) => film.state !== 'refused' || refused.includes(film));
}

/** The first to bring a film that counts has the role, as soon as it has passed. */
function settleRole(house: House) {
  const first = countedFilms(house).at(-1);
  if (first?.state === 'passed') house.roles.video = first.uploaderId;
}

export const houseVideos: ApprovalKind<{ house: House; film: HouseFilm }> = {
  ended({ house, film }, { passed }) {
    film.state = passed ? 'passed' : 'refused';
    if (passed) house.tags = [...new Set([HOUSE_TAG.video, ...house.tags])];
    settleRole(house);
  },
};

/** It shows once it has been approved. */
export function handInFilm(world: World, house: House, film: Film, asked: Asked) {
  const { applicant, at = Date.now() } = asked;
  const id = `house-film-${house.id}-${house.films.length + 1}`;
  const handedIn: HouseFilm = { id, film, uploaderId: applicant.id, at, state: 'waiting' };
  house.films = [handedIn, ...house.films].sort((one, other) => other.at - one.at);
  return world.approvals.open(houseVideos, {
    ...asked,
    type: 24,
    about: { house, film: handedIn },
    content: `${house.community.name}（${house.code}）视频讲解上架`,
  });
}

/** Refuses who may not add a film to this house, or one too many. */
export function checkRoomForFilm(world: World, house: House, user: User) {
  need(user, 'uploadHousePopularizeVideo');
  const refusal = world.housePapers.closedTo(house, user);
  if (refusal) fail(refusal);
  if (countedFilms(house).length >= MOST_FILMS) fail('视频数量已达到上限');
}
