/*
 * Turns the raw data of a community into labelled rows, a short list for its page and a full one
 * in three titled groups. Each value passes through known, which settles what counts as unknown,
 * except where zero or an empty text is an answer in itself. The row helper then splits the pairs
 * into the parallel arrays that BaseRow asks for.
 */
import { returnHorN } from '@/core/utils/houseDictionaries';
import type { CommunityBaseData } from '@/services/communityRecords';

type Value = string | number;

/** One label with its value, or two side by side. */
export interface BaseRow {
  /**
   * The first label serves BaseRows as React key, so it may not repeat within one list.
   */
  title: [string, string?];
  content: [Value, Value?];
}

const NONE = '暂无数据';
/**
 * Null, undefined, an empty string, 0 and '0' all read as unknown, and the unit is left off. With
 * a unit of m², 120 becomes 120m².
 */
const known = (value?: Value | null, unit = '') => (value && value !== '0' ? `${value}${unit}` : NONE);

/**
 * Both arrays come from the same pairs, so label and value share an index. The casts are needed
 * because map returns plain arrays; pass one or two pairs, as the tuples hold no more.
 */
const row = (...pairs: [label: string, value: Value][]): BaseRow => ({
  title: pairs.map(([label]) => label) as BaseRow['title'],
  content: pairs.map(([, value]) => value) as BaseRow['content'],
});

/** What the page of a community tells in short. */
export const shortBaseRows = (data: CommunityBaseData) => [
  row(['建筑类型', known(data.buildingType)], ['建成年代', known(data.completionYears)]),
  row(['交易权属', data.transactionShip ?? NONE], ['房屋总数', known(data.roomCount, '户')]),
  row(['楼幢总数', known(data.buildingCount, '幢')], ['容  积  率', known(data.plotRatio, '%')]),
  row(['占地面积', known(data.area, 'm²')], ['绿  化  率', known(data.greeningRate, '%')]),
  row(['产权年限', known(data.propertyYears)]),
  row(['物  业  费', known(data.propertyFee)]),
  row(['开  发  商', known(data.development)]),
  row(['物业公司', known(data.propertyCompany)]),
];

/**
 * Parking counts skip known and use ??, so that 0 spaces shows as 0 and only null or undefined
 * reads 暂无数据.
 */
export const baseGroups = (data: CommunityBaseData) => [
  {
    title: '小区信息',
    rows: [
      row(['所在城区', known(data.county)], ['所属商圈', known(data.tradeName)]),
      row(['物业费', known(data.propertyFee)]),
      row(['开发商', known(data.development)]),
      row(['物业公司', known(data.propertyCompany)]),
    ],
  },
  {
    title: '建筑信息',
    rows: [
      row(['建成年代', known(data.completionYears)], ['产权年限', known(data.propertyYears)]),
      row(['容积率', known(data.plotRatio, '%')], ['房屋总数', known(data.roomCount, '户')]),
      row(['绿化率', known(data.greeningRate, '%')], ['楼幢总数', known(data.buildingCount, '幢')]),
      row(['建筑类型', known(data.buildingType)], ['占地面积', known(data.area, 'm²')]),
      row(['建筑结构', known(data.structure)]),
      row(['统计用途', known(data.totalUse)]),
    ],
  },
  {
    title: '生活信息',
    rows: [
      row(['车位比例', known(data.parkingRatio)], ['停车服务费', known(data.parkingFee)]),
      row(['地上车位数', data.groundParkingCount ?? NONE], ['地下车位数', data.underGroundParkingCount ?? NONE]),
      row(['供暖类型', known(data.heatingType)], ['供暖费用', known(data.heatingFee)]),
      row(['是否有燃气', returnHorN(data.isGas)], ['燃气费', known(data.gasFee)]),
      row(['是否有热水', returnHorN(data.isHotWater)], ['热水费', known(data.hotWaterFee)]),
      row(['是否有中水', returnHorN(data.isWater)], ['中水费', known(data.waterFee)]),
    ],
  },
];
