/*
 * Picks the cards for one section of a loaded order by comparing `title` with fixed Chinese
 * headings. The strings are the contract with the callers: the detail tab sends the same headings
 * as route parameters, so a heading changed on one side only leads to a blank section. The order
 * is passed in complete and nothing is fetched here. Money and house facts are first turned into
 * rows of label and value, while trade and party facts go straight to the shared parts.
 */
import { TitledCard } from '@/component/shared/details/TitledCard';
import type { WarrantCapital, WarrantDetail, WarrantHouse } from '@/services/warrantRecords';
import { sumText } from '../parts/amounts';
import { buyerOf } from '../parts/buyerOf';
import { CapitalOptionRow } from '../parts/CapitalOptionRow';
import { type FactRow, HouseFacts, PartyFacts } from '../parts/Facts';
import { TradeFacts } from '../parts/TradeFacts';

interface Props {
  title: string;
  order: WarrantDetail;
  typeIndex?: number;
  isLinked?: boolean;
}

/** The section that `title` names; nothing for any other title. */
export function TradeSection({ title, order, typeIndex, isLinked }: Props) {
  // Only `buyInfo` gets a default, so `buyerOf` receives a list even when the order names no
  // buyers; the other parts may stay undefined and are read with `?.`.
  const { warrantInfo, capital, buyInfo = [], saleInfo, houseInfo } = order;
  switch (title) {
    case '交易信息':
      return (
        <TitledCard title={title}>
          <TradeFacts info={warrantInfo} houseId={houseInfo?.houseId} typeIndex={typeIndex} />
        </TitledCard>
      );
    case '资金信息':
      return (
        <TitledCard title={title}>
          {capitalRows(capital).map(([label, value]) => (
            <CapitalOptionRow key={label} label={label} value={value} />
          ))}
        </TitledCard>
      );
    // This heading alone yields two cards: the same list goes through `buyerOf` twice, with false
    // for the buyer and true for the joint buyer.
    case '买方信息':
      return (
        <>
          <TitledCard title={title}>
            <PartyFacts
              party={buyerOf(buyInfo, false)}
              isLinked={isLinked}
              more={['其他联系方式', '户籍', '婚姻状况', '买方家庭住房套数']}
            />
          </TitledCard>
          <TitledCard title="买方共有人">
            <PartyFacts party={buyerOf(buyInfo, true)} isJoint />
          </TitledCard>
        </>
      );
    case '卖方信息':
      return (
        <TitledCard title={title}>
          <PartyFacts party={saleInfo} more={['其他联系方式', '婚姻状况']} />
        </TitledCard>
      );
    case '房源信息':
      return (
        <TitledCard title={title}>
          <HouseFacts house={houseInfo} rows={houseRows(houseInfo)} />
        </TitledCard>
      );
    default:
      return null;
  }
}

/**
 * The labels also serve as React keys, so each must stay unique within this list.
 */
const capitalRows = (capital?: WarrantCapital): [string, string][] => [
  ['成交总价', sumText(capital?.realPrice)],
  ['网签价', sumText(capital?.salePrice)],
  ['首期款总额', sumText(capital?.firstPay)],
  ['定金总额', sumText(capital?.deposit)],
  ['首付款总金额', sumText(capital?.totalFirstPay, '无')],
  ['购房款/首付款（第一笔）', sumText(capital?.firstPurchase)],
  ['交房保证金', sumText(capital?.houseDeposit)],
  ['户口迁出保证金', sumText(capital?.transferOutDeposit)],
];

/**
 * Missing facts stay in the list with an undefined value. The area gets its unit only when there
 * is one: 89 becomes "89m²", while 0 or undefined becomes an empty text instead of "undefinedm²".
 */
const houseRows = (house?: WarrantHouse): FactRow[] => [
  ['建成年代', house?.buildYear],
  ['房本类型', house?.houseBookType],
  ['是否有抵押', house?.isMortgage],
  ['是否限售房', house?.isLimitHouse],
  ['规划用途', house?.plannedUse],
  ['房产性质', house?.houseNature],
  ['产权证号', house?.certificateNo],
  ['物业地址', house?.contractHouseAddress, 3],
  ['合同约定的注销抵押日期', house?.contractCancelMortgageDate],
  ['建筑面积', house?.floorage ? `${house.floorage}m²` : ''],
  ['楼盘名称', house?.houseAddress],
  ['共有权证号', house?.ownershipCertificateNo, 3],
  ['行政区域', house?.administrativeArea],
  ['是否唯一', house?.isOnly],
];
