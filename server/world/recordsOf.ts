import type { World } from './world';

const all: ((world: World) => unknown)[] = [];

/**
 * Records that their own file lays down: `export const courses = recordsOf(seedCourses)`, read as `courses(world)`. A seed
 * that needs other records asks for them in the same way.
 */
export function recordsOf<Records>(seed: (world: World) => Records) {
  const held = new WeakMap<World, { records: Records }>();
  const read = (world: World) => {
    const known = held.get(world) ?? { records: seed(world) };
    held.set(world, known);
    return known.records;
  };
  all.push(read);
  return read;
}

/** Everything that the world begins with, before anybody changes it. A seed that fails stops only who asks for its records. */
export function layDownRecords(world: World) {
  for (const read of all) {
    try {
      read(world);
    } catch (error) {
      console.error(error);
    }
  }
}
