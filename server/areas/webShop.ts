/*
 * Serves an agent's web shop: its look, whether it is open, the houses in it and the visitors who
 * came. Most calls go through ownShop, which checks the right and fetches the caller's own shop,
 * so that such a call reaches no other. The shop keeps an ordered list of house ids for each kind;
 * binding, removing and sorting change these lists, while shown and candidates read the offers
 * inside and outside them. Visitors are divided into newcomers and customers afresh at each
 * request.
 */
import { DEFAULT_API } from '@/core/api';
import { faultInDecoration, MOST_TAGS } from '@/core/shopDecoration';
import { withRowMoved } from '@/core/utils/movedRow';
import type { HouseMove, OnlineShop, ShopDecoration } from '@/services/onlineShopService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { textEntered } from '../entered';
import { need } from '../rights';
import type { House } from '../world/houses';
import { worksHere } from '../world/people';
import type { Project } from '../world/projects';
import { isOffered, offersOf, putIntoShop, SHOP_KINDS, type ShopKind, shopTags, shownIn } from '../world/webShops';
import { browsedRow, customerOf, looksOf, shopRow, visitorRecord, visitorRow } from './webShopRows';

interface Chosen {
  houseIds: unknown[];
}

interface Search extends Paged {
  searchText?: string;
}

type Asker = Pick<Call, 'world' | 'user'>;

/**
 * The right is checked before the shop is fetched, so a user without it gets a refusal and no
 * shop.
 */
function ownShop({ world, user }: Asker) {
  need(user, 'onlineShop');
  return world.webShop(user);
}

/**
 * The search stays within the caller's shop, so the id of somebody else's visitor fails just like
 * an unknown one.
 */
const visitorIn = (asker: Asker, id: unknown) =>
  ownShop(asker).visitors.find((visitor) => visitor.id === String(id)) ?? fail('访客不存在');

/**
 * Ids become text because the order lists hold text and are compared strictly. An empty list
 * passes and changes nothing.
 */
const idsIn = ({ houseIds }: Chosen) => (Array.isArray(houseIds) ? houseIds.map(String) : fail('请选择房源'));

const nameOf = (one: House | Project) => ('kind' in one ? one.community.name : one.name);

/**
 * Each name contains the empty text, so a blank search keeps all offers.
 */
const found = (offers: (House | Project)[], { searchText }: Search) =>
  offers.filter((one) => nameOf(one).includes(textEntered(searchText).trim()));

function decorationEntered({ name, shopInfo, tags }: Partial<ShopDecoration>) {
  // Walking through shopTags and not through the request drops unknown marks and repeats, and
  // gives the tags the order of shopTags. The cut to MOST_TAGS thus keeps those that stand first
  // there.
  const known = shopTags.map(({ tagMark }) => tagMark).filter((mark) => tags?.includes(mark));
  const entered = { name: textEntered(name), shopInfo: textEntered(shopInfo), tags: known.slice(0, MOST_TAGS) };
  // The check sees the cleaned values, which are also the ones stored.
  const fault = faultInDecoration(entered);
  return fault ? fail(fault) : entered;
}

/** The agents' shops on the web, and who has come to them. */
export const webShopArea: Area = ({ get, post, world }) => {
  get(DEFAULT_API.ONLINE_SHOP_DETAILS, ({ user }): OnlineShop => {
    // Without the right the answer is an empty object, where ownShop would refuse.
    if (!user.authenticate.onlineShop) return {};
    const { id, name, info, tags } = world.webShop(user);
    return { shop: { shopId: id, name, shopInfo: info, tags } };
  });
  get(DEFAULT_API.ONLINE_SHOP_TAGS_LIST, () => shopTags);
  post<Partial<ShopDecoration>>(DEFAULT_API.ONLINE_SHOP_EDIT, (call) => {
    const { name, shopInfo, tags } = decorationEntered(call.body);
    // A refused decoration has already thrown, so the shop keeps its old one whole. What the
    // request calls shopInfo is stored as info.
    Object.assign(ownShop(call), { name, info: shopInfo, tags });
  });

  get(DEFAULT_API.ONLINE_SHOP_STATUS, ({ user }) => world.webShop(user).isOpen);
  get(DEFAULT_API.ONLINE_SHOP_ALLSTATUS, ({ id }): { status: number; shopId?: string } => {
    const agent = world.accountById(id) ?? fail('该人员不存在');
    // This asks about any agent by id, so one post with the right is enough. Status 2 covers an
    // agent who fails worksHere, one without the right and one whose shop is closed.
    const shop =
      worksHere(agent) && agent.posts.some(({ authenticate }) => authenticate.onlineShop)
        ? world.webShop(agent)
        : undefined;
    return shop?.isOpen ? { status: 1, shopId: shop.id } : { status: 2 };
  });
  get(DEFAULT_API.ONLINE_SHOP_STATUS_CHANGE, (call) => {
    // Query values are text: '1' opens the shop, and anything else, a missing status included,
    // closes it.
    ownShop(call).isOpen = call.query.status === '1';
  });
  get(DEFAULT_API.ONLINE_SHOP_RECOMMEND_HOUSE_STATUS, (call) => ownShop(call).recommendsOwn);
  get(DEFAULT_API.SWITCH_ONLINE_SHOP_RECOMMEND_HOUSE_STATUS, (call) => {
    ownShop(call).recommendsOwn = call.query.status === '1';
  });

  const shown = (kind: ShopKind) => (call: Call<Search>) =>
    pageOf(found(shownIn(world, ownShop(call), kind), call.body), call.body, (one) => shopRow(one, call));
  post<Search>(DEFAULT_API.POST_TRADE_SELECTED_LIST, shown('trade'));
  post<Search>(DEFAULT_API.POST_RENT_SELECTED_LIST, shown('rent'));
  post<Search>(DEFAULT_API.POST_NEW_SELECTED_LIST, shown('project'));

  post<HouseMove>(DEFAULT_API.SHOP_HOUSE_SORT, (call) => {
    const { houseId, prevHouseId, nextHouseId, houseType } = call.body;
    // houseType counts from 1 and SHOP_KINDS from 0, so type 1 picks the first kind; a missing or
    // unknown type finds none and fails.
    const kind = SHOP_KINDS[houseType - 1] ?? fail('房源类型不存在');
    const { order } = ownShop(call);
    if (!order[kind].includes(String(houseId))) fail('该房源已不在网店中');
    // The rows are the ids themselves, so String serves as the function that gives a row's key.
    order[kind] = withRowMoved(order[kind], String(houseId), { above: prevHouseId, below: nextHouseId }, String);
  });

  const remove = (kind: ShopKind) => (call: Call<Chosen>) => {
    const ids = idsIn(call.body);
    const { order } = ownShop(call);
    // Ids that are not in the shop are passed over without an error.
    order[kind] = order[kind].filter((id) => !ids.includes(id));
  };
  post<Chosen>(DEFAULT_API.POST_REMOVE_TRADE_HOUSE, remove('trade'));
  post<Chosen>(DEFAULT_API.POST_REMOVE_RENT_HOUSE, remove('rent'));
  post<Chosen>(DEFAULT_API.POST_REMOVE_NEW_HOUSE, remove('project'));

  const candidates = (kind: ShopKind) => (call: Call<Search>) => {
    // The set compares the objects and not their ids, so shownIn and offersOf must hand out the
    // same stored houses and projects.
    const inside = new Set(shownIn(world, ownShop(call), kind));
    const others = offersOf(world, kind, call.region).filter((one) => !inside.has(one));
    return pageOf(found(others, call.body), call.body, (one) => shopRow(one, call));
  };
  post<Search>(DEFAULT_API.SHOP_TRADE_LIST, candidates('trade'));
  post<Search>(DEFAULT_API.SHOP_RENT_LIST, candidates('rent'));
  post<Search>(DEFAULT_API.SHOP_NEW_LIST, candidates('project'));

  const bindHouses = (kind: 'trade' | 'rent') => (call: Call<Chosen>) => {
    const ids = idsIn(call.body);
    // All ids are checked before putIntoShop runs: if the second of three is off the market, none
    // of the three joins.
    for (const id of ids) {
      const house = world.houses.get(id);
      // An unknown id gives an undefined kind, so it fails here together with a house of the other
      // kind.
      if (house?.kind !== kind) fail('房源不存在');
      if (!house.shownOutside) fail('该房源未外网呈现，不支持加入店铺~');
      if (!isOffered(house)) fail('该房源已下架，不支持加入店铺~');
    }
    putIntoShop(world, ownShop(call), kind, ids);
  };
  post<Chosen>(DEFAULT_API.SHOP_TRADE_BIND, bindHouses('trade'));
  post<Chosen>(DEFAULT_API.SHOP_RENT_BIND, bindHouses('rent'));
  post<Chosen>(DEFAULT_API.SHOP_NEW_BIND, (call) => {
    const ids = idsIn(call.body);
    // As with houses, one refused project keeps the whole choice out.
    for (const id of ids) {
      const project = world.projects.get(id) ?? fail('楼盘不存在');
      if (!isOffered(project)) fail('该楼盘未外网呈现或已售罄，不支持加入店铺~');
    }
    putIntoShop(world, ownShop(call), 'project', ids);
  });

  const visitors = (areCustomers: boolean) => (call: Call<Paged>) => {
    // Comparing with areCustomers lets one filter serve both lists, and puts a visitor into
    // exactly one of them at a time.
    const meant = ownShop(call).visitors.filter((visitor) => Boolean(customerOf(visitor, call)) === areCustomers);
    return pageOf(meant, call.body, (visitor) => visitorRow(visitor, call));
  };
  post<Paged>(DEFAULT_API.ONLINE_SHOP_USER_MAINTAIN, visitors(false));
  post<Paged>(DEFAULT_API.ONLINE_SHOP_USER_ENTER, visitors(true));

  get(DEFAULT_API.ONLINE_SHOP_DELETE_USER_MAINTAIN, (call) => {
    const { visitors } = ownShop(call);
    const visitor = visitorIn(call, call.id);
    // A visitor who has become a customer stays, even if the list on the agent's screen is older
    // than that.
    if (customerOf(visitor, call)) fail('该访客已录入为客源，不能删除');
    // The visitor was found in this very list, so indexOf cannot give -1, with which splice would
    // take out the last visitor instead.
    visitors.splice(visitors.indexOf(visitor), 1);
  });
  post<{ id: string }>(DEFAULT_API.ONLINE_SHOP_INCREASE_CALL_NUMS, (call) => {
    visitorIn(call, call.body.id).callCount += 1;
  });
  post<{ id: string }>(DEFAULT_API.ONLINE_SHOP_CHECK_VISITOR_STATUS, (call) =>
    Boolean(customerOf(visitorIn(call, call.body.id), call)),
  );
  get(DEFAULT_API.ONLINE_SHOP_VISITOR_DETAIL, (call) => visitorRecord(visitorIn(call, call.query.id), call));
  post<Paged & { accId: string; houseType: number }>(DEFAULT_API.ONLINE_SHOP_VISITOR_DETAIL_HOUSE_LIST, (call) => {
    const { accId, houseType } = call.body;
    const kind = SHOP_KINDS[houseType - 1] ?? fail('房源类型不存在');
    // The shop is fetched once and its id handed to each row, as a look does not supply it.
    const shopId = ownShop(call).id;
    return pageOf(looksOf(visitorIn(call, accId), kind), call.body, (look) => browsedRow(look, shopId));
  });
};
