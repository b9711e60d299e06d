import { ORIGIN } from '@/core/customerOrigins';
import type { AnyDemand, Customer, Range } from './customers';
import { HOUSE_STATUS, type House } from './houses';
import { type Project, SOLD_OUT } from './projects';
import { placeOf } from './regions';
import type { World } from './world';

const MOST = 6;

const isWithin = (value: number | undefined, [from, to]: Range) => value !== undefined && value >= from && value <= to;

const meets = (home: { price?: number; area: number; rooms: number }, { price, area, rooms }: AnyDemand) =>
  isWithin(home.price, price) && isWithin(home.area, area) && isWithin(home.rooms, rooms);

/** Houses on the market that meet what he wants to buy (1) or to rent (2), the newest first. */
export function housesFor(world: World, { demands, region }: Customer, demandKind: 1 | 2): House[] {
  const demand = demands[demandKind];
  if (!demand) return [];
  return world
    .housesOf(demandKind === 1 ? 'trade' : 'rent', region)
    .filter(
      (house) =>
        house.status === HOUSE_STATUS.onMarket &&
        demand.tradeAreaIds.includes(house.community.tradeArea.id) &&
        meets(house, demand),
    )
    .sort((one, other) => other.createdAt - one.createdAt)
    .slice(0, MOST);
}

/** Projects in the districts he has named, with a home that he can pay. */
export function projectsFor(world: World, { demands: { 3: demand } }: Customer): Project[] {
  if (!demand) return [];
  const districts = demand.tradeAreaIds.map((id) => placeOf(id)?.area.id);
  return [...world.projects.values()]
    .filter(
      ({ isWithdrawn, status, area, models }) =>
        !isWithdrawn &&
        status !== SOLD_OUT &&
        districts.includes(area.id) &&
        models.some((model) => meets(model, demand)),
    )
    .slice(0, MOST);
}

/** What a recommended lead has looked at before he came: homes of the kinds he wants. */
export function wantedHomes(world: World, customer: Customer) {
  if (customer.refId !== ORIGIN.recommended) return [];
  const homes = ([1, 2] as const).flatMap((type) =>
    housesFor(world, customer, type).map(({ id, code, community }) => ({
      id,
      type,
      name: community.name,
      houseCode: code,
    })),
  );
  const projects = projectsFor(world, customer).map(({ id, name }) => ({ id, type: 3, name, houseCode: '' }));
  return [...homes, ...projects];
}
