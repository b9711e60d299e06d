import { recordsOf } from './recordsOf';
import { regionOf } from './regions';
import type { Store } from './stores';
import type { World } from './world';

const pages = recordsOf(() => new Map<Store, string>());

/** The path of the page by which a customer makes sure that a store belongs to the network. */
export function storePageOf(world: World, store: Store) {
  const known = pages(world).get(store);
  if (known) return known;
  const { name, code, companyName, region, districtName, address } = store;
  const page = world.links.create({
    title: name,
    lines: [`门店编号：${code}`, `所属公司：${companyName}`, `${regionOf(region).cityName}${districtName}${address}`],
    done: '门店信息已认证',
    act() {},
  });
  pages(world).set(store, page);
  return page;
}
