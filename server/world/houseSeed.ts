import type { Community } from './communities';
import { Doors } from './doors';
import { createHouses } from './houses';
import type { Account } from './people';
import { storeOf } from './stores';

interface Surroundings {
  communities: Community[];
  staff: Account[];
  today: number;
}

/** All houses the network has: those offered, and those in the data bank. */
export function createHouseStock({ communities, ...others }: Surroundings) {
  const doors = new Doors();
  const around = (isOurs: (community: Community) => boolean) => ({
    ...others,
    doors,
    communities: communities.filter(isOurs),
  });
  const isYoung = ({ storeId }: Community) => Boolean(storeOf(storeId)?.isYoung);
  const first = around((community) => community.area.region === 'sz' && !isYoung(community));
  const young = around(isYoung);
  const wuxi = around((community) => community.area.region === 'wx');

  return {
    houses: [
      ...createHouses('trade', 3200, 200_000, first),
      ...createHouses('trade', 620, 210_000, young),
      ...createHouses('trade', 180, 220_000, wuxi),
      ...createHouses('rent', 1600, 600_000, first),
      ...createHouses('rent', 310, 610_000, young),
      ...createHouses('rent', 90, 620_000, wuxi),
    ],
    banked: [...createHouses('trade', 420, 300_000, first), ...createHouses('rent', 260, 700_000, first)],
  };
}
