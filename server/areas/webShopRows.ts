/*
 * Turns stored houses, projects and visitors into the rows that the web shop calls send. Houses
 * and projects travel as one union, and isHouse decides at each place which shape and which texts
 * apply. customerOf matches a visitor to the agent's customer by phone at the time of asking; the
 * lists, the details and the ban on deleting rest on that match, so they change as soon as the
 * customer is entered.
 */
import { showRoomsStr } from '@/core/utils/newHomeDictionaries';
import type { ShopHouse, ShopVisitor, ShopVisitorDetail, VisitorBrowsedHouse } from '@/services/onlineShopService';
import type { Call } from '../area';
import { dateTime, durationText } from '../dateTime';
import { fileAt } from '../fileAddress';
import { dealKindsOf } from '../world/customerDeals';
import { customerUnder } from '../world/customers';
import { HOUSE_TAG, type House } from '../world/houses';
import type { Project } from '../world/projects';
import { isOffered, type ShopKind, shopKindOf } from '../world/webShops';
import type { ShopVisitor as StoredVisitor } from '../world/webShopVisitors';
import { houseRow, projectRow } from './houseRows';

type Asker = Pick<Call, 'origin' | 'world' | 'user'>;

/**
 * Tells the two apart by the field kind, which a house has and a project lacks; the compiler then
 * narrows the type on both branches.
 */
const isHouse = (one: House | Project): one is House => 'kind' in one;

/** A house or a project as an agent sees it in his shop. */
export function shopRow(one: House | Project, asker: Asker): ShopHouse {
  if (isHouse(one)) {
    // Fields taken out here do not travel with the rest of the row: two go on under other names,
    // and the score is sent for sales alone.
    const { imgUrl, locationTotalFloor, score, tags, ...row } = houseRow(one, asker);
    return {
      ...row,
      tags,
      livingRoomImg: imgUrl,
      isVr: one.tags.includes(HOUSE_TAG.vr),
      totalFloor: locationTotalFloor,
      score: one.kind === 'trade' ? score : undefined,
    };
  }
  const { id, newHouseName, roomModelTotal1, areaStart, areaEnd, salePrice } = projectRow(one, asker);
  return {
    id,
    name: newHouseName,
    firstHouseImg: fileAt(asker, one.pictureIds[0]),
    isVr: one.hasVr,
    newHouseAddress: one.address,
    roomModel: roomModelTotal1,
    areaStart,
    areaEnd,
    cellPrice: salePrice ?? undefined,
  };
}

/** What the agent knows the visitor as, once he has entered him. */
export const customerOf = ({ phone }: StoredVisitor, { world, user }: Asker) =>
  phone ? customerUnder(world, phone, user) : undefined;

export function visitorRow(visitor: StoredVisitor, asker: Asker): ShopVisitor {
  const { id, nickname, photoId, phone, weChatNo, callCount, looks } = visitor;
  const customer = customerOf(visitor, asker);
  // Without a customer there are no deals, so all three deal flags below come out false. The
  // numbers 1, 2 and 3 stand for trade, rent and new homes.
  const deals: number[] = customer ? dealKindsOf(customer, asker.world) : [];
  // One look at an offer of the kind is enough. These flags come from looks and are 1 or 0, while
  // the deal flags come from the customer and are true or false.
  const wants = (kind: ShopKind) => (looks.some(({ one }) => shopKindOf(one) === kind) ? 1 : 0);
  return {
    id,
    nickname,
    nickphoto: fileAt(asker, photoId),
    phone,
    weChatNo,
    callNum: String(callCount),
    isTrade: wants('trade'),
    isRent: wants('rent'),
    isNew: wants('project'),
    dealTrade: deals.includes(1),
    dealRent: deals.includes(2),
    dealNew: deals.includes(3),
  };
}

/**
 * Adds the seconds of all looks, whatever their kind, so looks of 40 and 50 seconds count as 90;
 * without looks the sum is 0. customerId stays undefined until the visitor is a customer.
 */
export const visitorRecord = (visitor: StoredVisitor, asker: Asker): ShopVisitorDetail => ({
  ...visitorRow(visitor, asker),
  vistNum: visitor.scanCount,
  vistDuration: durationText(visitor.looks.reduce((sum, { seconds }) => sum + seconds, 0)),
  customerId: customerOf(visitor, asker)?.id,
});

/** What a visitor has looked at of one kind. */
export const looksOf = ({ looks }: StoredVisitor, kind: ShopKind) =>
  looks.filter(({ one }) => shopKindOf(one) === kind);

/**
 * The unit follows the kind: a price of 200 reads 200万 for a sale, a price of 3000 reads 3000元/月
 * for a rental.
 */
const homeTexts = (house: House) => ({
  houseName: house.community.name,
  houseModel: `${house.rooms}室${house.parlors}厅`,
  houseArea: `${house.area}m²`,
  houseMoney: `${house.price}${house.kind === 'trade' ? '万' : '元/月'}`,
});

/**
 * Sums up the house types of a project: areas of 89, 120 and 105 read 89-120m², and room numbers
 * 3, 2 and 3 are named once each as 2 and 3. A missing or zero cellPrice reads 价格待定.
 */
function projectTexts({ name, models, cellPrice }: Project) {
  const areas = models.map(({ area }) => area);
  return {
    houseName: name,
    houseModel: showRoomsStr([...new Set(models.map(({ rooms }) => rooms))].sort()),
    houseArea: `${Math.min(...areas)}-${Math.max(...areas)}m²`,
    houseMoney: cellPrice ? `${cellPrice}元/m²` : '价格待定',
  };
}

/**
 * The status is worked out at reading, so a house sold after the visit shows 0. The cut drops the
 * last three characters of the time.
 */
export const browsedRow = (
  { one, at, seconds }: StoredVisitor['looks'][number],
  shopId: string,
): VisitorBrowsedHouse => ({
  ...(isHouse(one) ? homeTexts(one) : projectTexts(one)),
  houseId: one.id,
  createTime: dateTime(at).slice(0, -3),
  duration: durationText(seconds),
  status: isOffered(one) ? 1 : 0,
  shopId,
});
