/*
 * Answers the app's requests about communities: searching them, taking or giving up the part of
 * expert, and reading deals, prices and sales control. A handler turns the sent id into a
 * community of the world through communityOf, checks rights where a need call stands, and leaves
 * the figures to functions of the world. Claims are kept in world.communityExperts, so this code
 * holds no state of its own between calls. Lists are filtered first and then cut by pageOf, which
 * also gets the function that makes a row.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import { orientationShow } from '@/core/utils/houseDictionaries';
import type { CommunityQuery } from '@/services/communityService';
import type {
  AreaBucket,
  DealCycleSeries,
  DealSummary,
  EstateDeal,
  PriceTrendSeries,
} from '@/services/houseEstateService';
import { type Area, fail, type Paged, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { need } from '../rights';
import { COMMUNITIES_OF_EXPERT } from '../world/communityExperts';
import { dealAreas, dealCycle, marketFigures, priceTrend, weeklyChange } from '../world/communityMarket';
import { type Deal, dealsOf } from '../world/deals';
import { findCommunities } from '../world/houseQueries';
import { salesControlOf } from '../world/salesControl';
import { communityRow } from './communityRecord';

/**
 * The type that asks for a monthly series. Another value, or none, hands false to priceTrend and
 * dealCycle.
 */
const MONTHLY = 2;

/** What the app compares the answer to a claim with. */
const claimAnswers = { claimed: '0', communityFull: '1', expertFull: String(COMMUNITIES_OF_EXPERT) };

/**
 * Three rooms and two parlors become 3室2厅, and floor 5 of a building with 18 becomes 5/18. Of the
 * time, the first ten characters are kept, which is the day without the hour.
 */
const dealRow = (
  { id, rooms, parlors, area, orientation, price, at, ...deal }: Deal,
  estateName: string,
): EstateDeal => ({
  id,
  estateName,
  imgId: deal.pictureId,
  roomType: `${rooms}室${parlors}厅`,
  floor: `${deal.floor}/${deal.building.floors}`,
  area,
  face: orientationShow(orientation),
  dealPrice: price,
  dealTime: dateTime(at).slice(0, 10),
});

/** Communities, their experts, market and buildings. */
export const communityArea: Area = ({ get, post, world }) => {
  // String lets an id that was sent as a number find its community too. An unknown or missing id
  // ends the call in fail, so callers can rely on getting a community.
  const communityOf = (id: unknown) => world.communities.get(String(id)) ?? fail('小区不存在');

  post<CommunityQuery>(DEFAULT_API.GET_COMMUNITY_LIST, (call) => {
    const { body, user, region } = call;
    need(user, 'homeModulesfunctionButtonListExpertVillage');
    // A filter that is empty or left out lets each community through. The sent area ids go through
    // String because they are compared strictly with text ids.
    const found = findCommunities(world, region, body.name ?? '').filter(
      ({ community: { area, tradeArea }, community }) =>
        (!body.cityAreaId || area.id === String(body.cityAreaId)) &&
        (!body.tradeAreaId || tradeArea.id === String(body.tradeAreaId)) &&
        (!body.isMyEstate || world.communityExperts.isExpert(user, community)),
    );
    return pageOf(found, body, ({ community }) => communityRow(community, call));
  });

  get(BFF_API.GET_COMMUNITY_SAVE, ({ query, user }) => {
    need(user, 'homeModulesfunctionButtonListExpertVillage');
    // The outcome of claim is a key of claimAnswers. When the expert has his full number, the app
    // gets that limit itself as text, so the limit has to differ from 0 and 1 to be told apart
    // from the other answers.
    return claimAnswers[world.communityExperts.claim(user, communityOf(query.id))];
  });
  get(BFF_API.GET_COMMUNITY_CANCEL, ({ query, user }) => {
    need(user, 'homeModulesfunctionButtonListExpertVillage');
    // The community's id arrives as estateExpertId here, while the claim above reads it from id.
    world.communityExperts.giveUp(user, communityOf(query.estateExpertId));
  });

  post<Paged & { estateId: string; tabIndex?: number }>(BFF_API.POST_DEAL_LIST, ({ body }) => {
    const community = communityOf(body.estateId);
    const { tabIndex } = body;
    // Tab 0 keeps the deals that have a brandId, another tab those without one, and no tabIndex
    // keeps both. Number makes the text '0' count as tab 0.
    const deals = dealsOf(world, community).filter(
      ({ brandId }) => tabIndex === undefined || Boolean(brandId) === (Number(tabIndex) === 0),
    );
    return pageOf(deals, body, (deal) => dealRow(deal, community.name));
  });
  get(BFF_API.GET_DEAL_RECORD_DETAIL, ({ id }): DealSummary => {
    const community = communityOf(id);
    const { houseAvgPrice, theSale, rentSale } = marketFigures(world, community);
    // The change has two decimals, so 1.236 reads 1.24%, and a week without a known change reads
    // 0.00%.
    return {
      estateName: community.name,
      price: houseAvgPrice,
      mom: `${(weeklyChange(world, community) ?? 0).toFixed(2)}%`,
      tradeCount: theSale,
      rentCount: rentSale,
    };
  });
  post<{ id: string; type: number }>(
    BFF_API.GET_DEAL_RECORD_PRICE_TREND,
    ({ body }): PriceTrendSeries => priceTrend(world, communityOf(body.id), body.type === MONTHLY),
  );
  post<{ id: string; type: number }>(
    BFF_API.GET_DEAL_CYCLE,
    ({ body }): DealCycleSeries => dealCycle(world, communityOf(body.id), body.type === MONTHLY),
  );
  get(BFF_API.GET_AREA_DIS, ({ id }): AreaBucket[] => dealAreas(world, communityOf(id)));

  post<{ blockIdList: string[]; brandId: string; estateId: string }>(
    DEFAULT_API.GET_ESTATE_SALES_CONTROL_CHART_DATA,
    ({ body, user }) => {
      need(user, 'houseModuleSalesControlChart');
      // A chart of a brand other than the user's own takes a second right on top of the first. A
      // missing brandId turns into the text 'undefined' and so counts as another brand.
      if (String(body.brandId) !== user.brandId) need(user, 'houseModuleSalesControlChartSelectBrand');
      const community = communityOf(body.estateId);
      // Only the first block of the list is looked up. An empty or missing list finds no building
      // and is refused like an unknown one.
      const building = community.buildings.find(({ id }) => id === body.blockIdList?.[0]) ?? fail('楼栋不存在');
      return salesControlOf(world, community, building, String(body.brandId), user);
    },
  );
};
