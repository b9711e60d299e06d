/*
 * Writes the selling points of a house from its own figures and those of its community. Without
 * `core` the result is empty; with it the other texts are filled in, and one that does not apply
 * is an empty string, which a caller can filter out.
 */
import type { HouseCharacteristic } from '@/services/houseRecords';
import { stationNamed } from './city';
import type { House } from './houses';

/** Whoever writes the first line about a house tells the rest as well. */
export function sellingPointsOf({
  core,
  community,
  kind,
  decoration,
  rooms,
  parlors,
  area,
}: House): HouseCharacteristic {
  if (!core) return {};
  const { stations, schools, afforestationRate, builtYear, housekeeper, tradeArea } = community;
  // The first station alone is named; a community without any leaves `traffic` empty.
  const [station] = stations;
  return {
    core,
    suitablePopulation: rooms > 2 ? '适合三口之家与三代同住，老人孩子各有房间' : '适合刚工作的年轻人与两口之家',
    renovation: decoration === 2 ? '精装修，厨卫设备保养良好，搬进来就能住' : '',
    houseType: `${rooms}室${parlors}厅，面积${area}平方米，动静分开，每个房间都有窗`,
    blockDescribe: `${community.name}建于${builtYear}年，绿化率${afforestationRate}%，由${housekeeper}管理`,
    educationInfo:
      kind === 'trade' && schools.length ? `附近有${schools.map(({ schoolName }) => schoolName).join('、')}` : '',
    periphery: `位于${tradeArea.name}，超市、菜场和公园都在步行范围内`,
    traffic: station ? `距${station.subwayLineName}${stationNamed(station.subwaySiteName)}${station.distance}米` : '',
  };
}
