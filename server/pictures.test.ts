/*
 * Checks that ids held by the world's records lead to pictures that can be read, and that an
 * unknown kind gives none.
 */
import sharp from 'sharp';
import { drawPicture } from './pictures/index';
import { stillOf } from './pictures/videos';
import { World } from './world/world';

test('every picture that a record names can be drawn', async () => {
  const world = new World();
  // Takes the records at 0, 97, 194 and so on, to keep the run short.
  const some = <T>(records: Iterable<T>) => [...records].filter((_, index) => index % 97 === 0);
  const ids = [
    ...some(world.houses.values()).flatMap(({ pictureIds, films }) => [
      ...pictureIds,
      ...films.map(({ film }) => film.coverId),
    ]),
    ...some(world.projects.values()).flatMap(({ pictureIds, videoIds }) => [...pictureIds, ...videoIds]),
    ...some(world.communities.values()).map(({ pictureId }) => pictureId),
    ...some(world.people).map(({ photoId }) => photoId),
  ];
  const widths = ids.map((id) =>
    sharp(stillOf(id) ?? drawPicture(id), { density: 9 })
      .metadata()
      .then(({ width }) => width),
  );
  // A drawing 1280 wide, read at density 9 instead of 72, is 160 wide.
  expect(new Set(await Promise.all(widths))).toEqual(new Set([160, 540]));
});

test('an id of no kind has no picture', () => {
  expect(drawPicture('nothing-1')).toBeUndefined();
});
