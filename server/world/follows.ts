import type { House } from './houses';
import type { World } from './world';

/** What one person follows and has looked at. */
export interface Follows {
  communities: Set<string>;
  houses: Set<string>;
  projects: Set<string>;
  visitedHouses: Set<string>;
}

/** People who have worked here for a while follow a few things already. */
export function createFollows(world: World, userId: string): Follows {
  const own = (house: House) => house.roles.maintainer === userId && !house.bank;
  const houses = [...world.houses.values()].filter(own).filter((_, index) => index % 9 === 0);
  const start = Number.parseInt(userId.slice(-4), 16) % 7;
  return {
    communities: new Set(houses.slice(0, 4).map((house) => house.community.id)),
    houses: new Set(houses.slice(0, 12).map((house) => house.id)),
    projects: new Set([...world.projects.keys()].filter((_, index) => index % 29 === start)),
    visitedHouses: new Set(),
  };
}
