/*
 * Serves the drawing behind the maps, and the stores with the communities they look after. Both
 * maintenance routes rest on maintainedBy: the first uses it to drop stores that have nothing to
 * show, the second to list one store's communities with their distances. The drawing depends on no
 * request and is made once, when the area is set up.
 */
import { DEFAULT_API } from '@/core/api';
import { type Area, type Paged, pageOf, RawReply } from '../area';
import { cityMap } from '../map/cityMap';
import { need } from '../rights';
import { distance } from '../world/city';
import type { HouseKind } from '../world/houses';
import { placeOf } from '../world/regions';
import { type Store, stores } from '../world/stores';
import type { World } from '../world/world';

const MAINTENANCE = 'houseModulesfunctionButtonListMaintenanceDisk';

interface StoreQuery extends Paged {
  storeId?: string;
  /** 0 for sale, 1 for rent. */
  type: number;
}

/**
 * Converted first, so the text "1" also means rent; everything else falls to sale.
 */
const kindOf = ({ type }: StoreQuery): HouseKind => (Number(type) === 1 ? 'rent' : 'trade');
/**
 * 850 gives "850m", 1000 gives "1.0km" and 2340 gives "2.3km".
 */
const distanceText = (metres: number) => (metres < 1000 ? `${metres}m` : `${(metres / 1000).toFixed(1)}km`);

/** The communities a store looks after that have houses of the kind, the nearest first. */
function maintainedBy(world: World, store: Store, kind: HouseKind) {
  const counts = world.houseCounts(kind);
  // Distances are measured from the store's trade area. A store without one gets an empty list,
  // and so never reaches the lines below that rely on its place.
  const from = placeOf(store.tradeAreaId)?.tradeArea;
  if (!from) return [];
  return [...world.communities.values()]
    .filter(({ id, storeId }) => storeId === store.id && counts.has(id))
    .map((community) => ({ community, metres: distance(from, community) }))
    .sort((one, other) => one.metres - other.metres);
}

/** The drawing under every map, and the communities that stores maintain. */
export const mapArea: Area = ({ get, post, world }) => {
  // Every request gets this same reply, so communities added later would not be drawn.
  const style = new RawReply(cityMap([...world.communities.values()]));
  get('/map/style', () => style, { open: true });

  post<StoreQuery>(DEFAULT_API.GET_MAINTAIN_ESTATELIST, ({ body, user, region }) => {
    need(user, MAINTENANCE);
    // Subtracting the two answers as 0 and 1 puts the user's own store first, and the others keep
    // their order. The filter has already made a new array, so sorting leaves the shared list of
    // stores alone.
    const isOwn = ({ id }: Store) => id === user.storeId;
    return stores
      .filter((store) => store.region === region && maintainedBy(world, store, kindOf(body)).length > 0)
      .sort((one, other) => Number(isOwn(other)) - Number(isOwn(one)))
      .map((store) => {
        // The place is sure to exist: maintainedBy returns nothing without it, and such stores
        // were filtered out.
        const { latitude, longitude } = placeOf(store.tradeAreaId)!.tradeArea;
        return { storeId: store.id, storeName: store.name, latitude: String(latitude), longitude: String(longitude) };
      });
  });

  post<StoreQuery>(DEFAULT_API.POST_MAINTENANCE_MAPLIST, ({ body, user }) => {
    need(user, MAINTENANCE);
    // Without a storeId the user's own store is meant; an unknown one gives an empty page, not an
    // error.
    const store = stores.find(({ id }) => id === (body.storeId || user.storeId));
    return pageOf(store ? maintainedBy(world, store, kindOf(body)) : [], body, ({ community, metres }) => ({
      estateId: community.id,
      estateName: community.name,
      latitude: community.latitude,
      longitude: community.longitude,
      distanceStr: distanceText(metres),
      storeId: community.storeId,
    }));
  });
};
