/*
 * Derives the base data and floor plans of a community from its own record, storing nothing. What
 * the record lacks is drawn from generators seeded with the community's id, with a different
 * offset in each function, so draws added to one do not shift the other. The picture ids of
 * `planChoicesOf` and `floorPlansOf` share one format and must change together.
 */
import type { CommunityBaseData } from '@/services/communityRecords';
import type { Community } from './communities';
import { seeded } from './random';

const kinds = {
  walkUp: { buildingType: '板楼', structure: '砖混结构', totalUse: '住宅' },
  tower: { buildingType: '板塔结合', structure: '钢筋混凝土结构', totalUse: '住宅' },
  villa: { buildingType: '别墅', structure: '框架结构', totalUse: '住宅' },
  office: { buildingType: '塔楼', structure: '框架剪力墙结构', totalUse: '商业办公' },
};

/** What is on record about a community: its land, buildings and supply. */
export function communityFacts(community: Community): CommunityBaseData {
  const { id, area, tradeArea, style, buildings, plotRatio, housekeeperPrice, parkingSpaces } = community;
  // The draws below depend on their order: a new one put between them changes the later values of
  // a community. Offices skip the draw for `transactionShip`.
  const random = seeded(Number(id) + 5);
  const homes = buildings.reduce((sum, { units, floors, doors }) => sum + units.length * floors * doors, 0);
  const isOffice = style === 'office';
  /** No community builds many more than it has homes. */
  const parking = Math.min(parkingSpaces, Math.round(homes * 1.2));
  // The rest stands above ground: with 100 homes and 150 spaces on record, `parking` is 120, of
  // which 96 lie underground and 24 do not.
  const underGround = style === 'walkUp' ? 0 : Math.round(parking * 0.8);
  const hasHotWater = random.chance(0.3);
  return {
    ...kinds[style],
    county: area.name,
    tradeName: tradeArea.name,
    propertyFee: `${housekeeperPrice}元/m²/月`,
    development: community.developer,
    propertyCompany: community.housekeeper,
    completionYears: `${community.builtYear}年`,
    propertyYears: isOffice ? '40年' : '70年',
    transactionShip: isOffice ? '商业办公' : random.pick(['商品房', '商品房', '动迁房']),
    plotRatio: Math.round(plotRatio * 100),
    roomCount: homes,
    greeningRate: community.afforestationRate,
    buildingCount: buildings.length,
    area: Math.round((homes * 105) / plotRatio),
    parkingRatio: `1:${(parking / homes).toFixed(1)}`,
    parkingFee: `${random.int(10, 40) * 10}元/月`,
    groundParkingCount: parking - underGround,
    underGroundParkingCount: underGround,
    heatingType: random.pick(['自采暖', '地暖', '无']),
    heatingFee: '按用量计费',
    isGas: isOffice ? 0 : 1,
    gasFee: isOffice ? '' : '2.73元/m³',
    isHotWater: hasHotWater ? 1 : 0,
    hotWaterFee: hasHotWater ? '28元/吨' : '',
    isWater: 0,
    waterFee: '',
  };
}

/** The plans that somebody who enters a home can choose from. */
export const planChoicesOf = ({ id }: Community, wanted?: number) =>
  [1, 2, 3, 4, 5]
    .filter((rooms) => wanted === undefined || rooms === wanted)
    .flatMap((rooms) => [1, 2].map((version) => `plan-${id}${version}-${rooms}`));

/** The plans of its homes, by the number of rooms; each with the layout and area of that plan. */
export function floorPlansOf({ id, style }: Community) {
  const random = seeded(Number(id) + 9);
  const counts = style === 'villa' ? [4, 5] : style === 'office' ? [1] : [1, 2, 3, 4];
  // The number of plans is drawn before their areas. Three rooms give 3室2厅2卫 with 96 m² plus the
  // draw of `random.int(6, 24)`.
  return counts.map((rooms) => ({
    rooms,
    plans: Array.from({ length: random.int(1, 2) }, (_, index) => ({
      pictureId: `plan-${id}${index + 1}-${rooms}`,
      roomType: `${rooms}室${rooms > 1 ? 2 : 1}厅${rooms > 2 ? 2 : 1}卫`,
      area: rooms * 32 + random.int(6, 24),
    })),
  }));
}
