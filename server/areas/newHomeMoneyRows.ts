/*
 * Turns commission statements and take-looks into the records that the settlement and bonus calls
 * return. settlementRow adds up the lines of a statement, and settlementDetail extends that row
 * with one entry per line, so both show the same totals. bonusRow handles a take-look with or
 * without a claim, while bonusDetail needs an existing one; both take the claim's status and times
 * from claimFacts.
 */
import type { SettlementOrder, ShopSettlement } from '@/services/shopSettlementService';
import type { TakeLookBonusDetail, TakeLookBonusItem } from '@/services/takeLookBonusService';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { type CommissionStatement, linesOf, type StatementLine, settlementKinds } from '../world/commissionStatements';
import type { NewHomeOrder, NewHomeTakeLook } from '../world/newHomeOrders';
import { storeOf } from '../world/stores';
import { type BonusClaim, bonusOf, type ClaimStatus, canBeClaimed } from '../world/takeLookBonuses';
import type { World } from '../world/world';
import { minute, phonesShown } from './newHomeReportRows';

const storeName = (id: string) => storeOf(id)?.name ?? '';

/** In 元, by the cent. */
const sumOf = (lines: StatementLine[], amountOf: (line: StatementLine) => number) =>
  Math.round(lines.reduce((sum, line) => sum + amountOf(line), 0) * 100) / 100;

/**
 * totalCommission adds the commission of the whole sales, the other totals what the lines
 * themselves carry. One line with commission 2000 and prize 300, for a sale with commission 5000,
 * gives totalAmount 2300, totalCurrentCommission 2000, totalDealPrize 300 and totalCommission
 * 5000. sumOf rounds after adding, so 0.1 + 0.2 comes out as 0.3.
 */
export function settlementRow(statement: CommissionStatement): ShopSettlement {
  const lines = linesOf(statement);
  return {
    settlementId: statement.id,
    settlementNo: statement.no,
    storeName: storeName(statement.storeId),
    commissionTypeDesc: settlementKinds[statement.kind].name,
    totalAmount: sumOf(lines, ({ commission, prize }) => commission + prize),
    totalCommission: sumOf(lines, ({ sale }) => sale.commission),
    totalCurrentCommission: sumOf(lines, ({ commission }) => commission),
    totalDealPrize: sumOf(lines, ({ prize }) => prize),
    auditStatus: statement.status,
  };
}

/**
 * Block 3, cell 2 and room 501 give 3幢2单元501室; a line without a subscription gives an empty text.
 */
const unitOf = ({ subscription }: StatementLine) =>
  subscription ? `${subscription.block}幢${subscription.blockCell}单元${subscription.roomNumber}室` : '';

const orderLine = (line: StatementLine): SettlementOrder => {
  const { order, sale, subscription, commission, prize } = line;
  return {
    reportNo: order.no,
    subscribeNum: subscription?.no ?? '',
    agentName: order.agent.name,
    agentPhone: order.agent.phone,
    storeName: storeName(order.storeId),
    subscribeTime: subscription ? minute(subscription.at) : '',
    houseName: order.project.name,
    houseAddress: order.project.address,
    roomInfo: unitOf(line),
    area: subscription?.buildingArea ?? 0,
    commission: sale.commission,
    currentCommission: commission,
    dealPrize: prize,
  };
};

export const settlementDetail = (statement: CommissionStatement): ShopSettlement => ({
  ...settlementRow(statement),
  settlementList: linesOf(statement).map(orderLine),
});

/**
 * The Record type makes a status added to ClaimStatus a type error until it has a name here.
 */
const statusNames: Record<ClaimStatus, string> = {
  10: '案场待确认',
  20: '新房财务待审核',
  30: '新房财务审核驳回',
  40: '财务待打款',
  50: '财务已打款',
};

const claimFacts = ({ status, at, paidAt }: BonusClaim) => ({
  status,
  statusDec: statusNames[status],
  applyTime: dateTime(at),
  paymentTime: dateTime(paidAt),
});

/** A take-look whose bonus can be claimed, or with what became of the claim. */
export function bonusRow(order: NewHomeOrder, takeLook: NewHomeTakeLook, world: World): TakeLookBonusItem {
  const { project, agent, storeId, no } = order;
  const { bonus } = takeLook;
  // When the take-look can't be claimed there is no offer, which leaves surplusDay undefined and
  // isApply false.
  const offer = canBeClaimed(takeLook) ? bonusOf(order, takeLook, world) : undefined;
  // The claimed amount goes before the offered one, with 0 when there is neither. isApply is still
  // true with 0 days left and turns false at -1.
  return {
    takeLookId: takeLook.id,
    newHouseId: project.id,
    newHouseName: project.name,
    newHouseAddress: project.address,
    reportNum: no,
    takeLookTime: minute(takeLook.at),
    lookPrize: bonus?.amount ?? offer?.amount ?? 0,
    storeName: storeName(storeId),
    agentName: agent.name,
    surplusDay: offer?.daysLeft,
    isApply: offer !== undefined && offer.daysLeft >= 0,
    ...(bonus && claimFacts(bonus)),
  };
}

/**
 * The at taken from the take-look is the time of the visit; the claim's own at arrives through
 * claimFacts as applyTime. The asking user is handed to phonesShown, which picks the phone
 * numbers.
 */
export const bonusDetail = (
  order: NewHomeOrder,
  { at, decidedAt, pictureIds }: NewHomeTakeLook,
  bonus: BonusClaim,
  asker: Pick<Call, 'origin' | 'user'>,
): TakeLookBonusDetail => ({
  ...claimFacts(bonus),
  newHouseName: order.project.name,
  reportNum: order.no,
  lookPrize: bonus.amount,
  customerName: order.customer.name,
  customerSex: order.customer.sex,
  customerPhone: phonesShown(order, asker.user).join(','),
  takeLookTime: minute(at),
  checkTime: dateTime(decidedAt),
  urlList: pictureIds.map((id) => fileAt(asker, id)),
});
