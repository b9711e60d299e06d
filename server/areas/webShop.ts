import { DEFAULT_API } from '@/core/api';
import type { OnlineShop } from '@/services/onlineShopService';
import { type Area, type Call, fail } from '../area';
import { need } from '../rights';
import type { HouseKind } from '../world/houses';
import { worksHere } from '../world/people';

interface Binding {
  houseIds: string[];
}

/** The agents' shops on the web, which the pages of houses and of projects fill. */
export const webShopArea: Area = ({ get, post, world }) => {
  get(DEFAULT_API.ONLINE_SHOP_DETAILS, ({ user }): OnlineShop => {
    if (!user.authenticate.onlineShop) return { shop: null };
    const { id, name, info, tags } = world.webShop(user);
    return { shop: { shopId: id, name, shopInfo: info, tags } };
  });

  get(DEFAULT_API.ONLINE_SHOP_STATUS, ({ user }) => world.webShop(user).isOpen);

  get(DEFAULT_API.ONLINE_SHOP_ALLSTATUS, ({ id }): { status: number; shopId?: string } => {
    const agent = world.accountById(id) ?? fail('该人员不存在');
    const shop = worksHere(agent) && agent.authenticate.onlineShop ? world.webShop(agent) : undefined;
    return shop?.isOpen ? { status: 1, shopId: shop.id } : { status: 2 };
  });

  get(DEFAULT_API.ONLINE_SHOP_STATUS_CHANGE, ({ user, query }) => {
    need(user, 'onlineShop');
    world.webShop(user).isOpen = query.status === '1';
  });

  const bindHouses =
    (kind: HouseKind) =>
    ({ user, body }: Call<Binding>) => {
      need(user, 'onlineShop');
      for (const id of body.houseIds.map(String)) {
        const house = world.houses.get(id);
        if (house?.kind !== kind) fail('房源不存在');
        if (!house.shownOutside) fail('该房源未外网呈现，不支持加入店铺~');
        world.webShop(user).houses.add(id);
      }
    };
  post<Binding>(DEFAULT_API.SHOP_TRADE_BIND, bindHouses('trade'));
  post<Binding>(DEFAULT_API.SHOP_RENT_BIND, bindHouses('rent'));

  post<Binding>(DEFAULT_API.SHOP_NEW_BIND, ({ user, body }) => {
    need(user, 'onlineShop');
    for (const id of body.houseIds.map(String)) {
      if (!world.projects.has(id)) fail('楼盘不存在');
      world.webShop(user).projects.add(id);
    }
  });
};
