/*
 * Turns a house record into four groups of name and value pairs, in the order they are to be
 * shown. Codes go through the dictionary helpers and numbers get their unit, while a missing value
 * is passed on for the view to word. Only the price group depends on whether the house is for
 * sale.
 */
import { orientationShow, returnlevel, returnmfitment } from '@/core/utils/houseDictionaries';
import { houseLabelVr } from '@/core/utils/houseTags';
import type { HouseDetailRecord } from '@/services/houseRecords';
import { unitPriceText } from '../parts/priceText';

type Fact = [name: string, value: string | number | undefined];

/**
 * A missing number stays undefined, so no unit stands alone; 0 is a value and gives, say, 0层.
 */
const withUnit = (value: number | undefined, unit: string) => (value === undefined ? undefined : `${value}${unit}`);

/** A house's facts by what they are about. */
export function factsOf(
  house: HouseDetailRecord,
  isForSale: boolean,
  maintainerName?: string,
): { title: string; facts: Fact[] }[] {
  // The defaults keep "undefined" out of the layout text: a house with only `roomNum` 3 reads
  // 3室0厅0卫0厨. Without stations the list is empty and joins to an empty text.
  const { roomNum = 0, parlorNum = 0, bathroomNum = 0, kitchenNum = 0, subwaySiteOutDTOS = [] } = house;
  const price: Fact[] = isForSale
    ? [
        ['售价', withUnit(house.totalPrice, '万')],
        ['单价', unitPriceText(house.cellPrice)],
        ['小区均价', unitPriceText(house.tradeAveragePrice)],
      ]
    : [['租金', withUnit(house.rentPrice, '元/月')]];

  // Lists are joined only from what is there; for the keys, `filter(Boolean)` drops an empty
  // status or store, so no comma is left over.
  return [
    {
      title: '基本信息',
      facts: [
        ['房源编号', house.number],
        ['小区', house.name],
        ['地址', house.address],
        ['楼栋', house.buildNum],
        ['单元', house.cell],
        ['楼层', house.floor],
        ['门牌', house.doorplate],
        ['总楼层', withUnit(house.locationTotalFloor, '层')],
      ],
    },
    { title: '价格', facts: price },
    {
      title: '房屋情况',
      facts: [
        ['户型', `${roomNum}室${parlorNum}厅${bathroomNum}卫${kitchenNum}厨`],
        ['面积', withUnit(house.area, 'm²')],
        ['朝向', orientationShow(house.orientation)],
        ['装修', returnmfitment(house.decoration)],
        ['房源等级', returnlevel(house.level)],
        ['标签', [...(house.tagNameList ?? []), ...houseLabelVr(house.tags)].join('、')],
        [
          '地铁',
          subwaySiteOutDTOS
            .map(({ subwayLineName, subwaySiteName, distance }) => `${subwayLineName}-${subwaySiteName}${distance}米`)
            .join('、'),
        ],
      ],
    },
    {
      title: '维护情况',
      facts: [
        ['维护人', maintainerName],
        ['挂牌时间', house.createTime],
        ['外网呈现', house.showStatus ? '是' : '否'],
        ['房源联卖', house.isUnion ? '是' : '否'],
        ['备件信息', house.backUpInfo],
        ['钥匙信息', [house.keyStatus, house.keyStoreName].filter(Boolean).join('，')],
        ['评分', withUnit(house.score, '分')],
      ],
    },
  ];
}
