/*
 * Turns wallet bills, linkage partners and partner splits into the rows that the earnings and
 * partner services expect. Amounts are summed in cents and leave here as text in yuan, except for
 * a contract's price, which stays a number. The state of a split is derived in one place from its
 * crediting time, and both the summary and the single rows rely on it. Rows with pictures or
 * personal details also take the asker, because the helpers behind those fields need to know who
 * calls.
 */
import type { BillRow } from '@/services/earningsService';
import type { PartnerAgent, SplitBreakdown, SplitRecord, SplitSummary } from '@/services/partnerService';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { hasFailed } from '../world/contracts';
import { maySeeProtected } from '../world/houseRights';
import { HOUSE_TAG } from '../world/houses';
import type { LinkagePartner } from '../world/linkagePartners';
import { yuan } from '../world/money';
import type { PartnerSplit } from '../world/partnerSplits';
import type { Bill } from '../world/wallet';
import { telOf } from './customerRows';
import { unitOf } from './houseRows';

type Asker = Pick<Call, 'origin' | 'user'>;

export const amountText = (cents: number) => yuan(cents).toFixed(2);

export const billRow = ({ id, code, name, at, amount, pictureId }: Bill, asker: Asker): BillRow => ({
  id,
  operateCode: code,
  operateIcon: fileAt(asker, pictureId),
  operateName: name,
  billTime: dateTime(at),
  ledgerAmount: amountText(amount),
});

export const partnerRow = ({ id, photoId, name, boundBy, boundAt }: LinkagePartner, asker: Asker): PartnerAgent => ({
  id,
  customerId: id,
  photo: photoId && fileAt(asker, photoId),
  realName: name,
  storeBrokerType: boundBy,
  storeBrokerTime: dateTime(boundAt),
});

export const SPLIT_STATUS = { settling: 2, credited: 3 } as const;

/**
 * Compares with undefined instead of testing for truth, so even a crediting time of 0 would count
 * as credited.
 */
export const splitStatusOf = ({ creditedAt }: PartnerSplit) =>
  creditedAt === undefined ? SPLIT_STATUS.settling : SPLIT_STATUS.credited;

/**
 * Adds the raw cents first and formats once, because the formatted amounts are strings and can't
 * be summed. An empty list gives the text for 0, since the sum starts there.
 */
const profitOf = (splits: PartnerSplit[]) => amountText(splits.reduce((sum, { profit }) => sum + profit, 0));

function breakdownOf(splits: PartnerSplit[]): SplitBreakdown {
  const ofKind = (wanted: PartnerSplit['kind']) => profitOf(splits.filter(({ kind }) => kind === wanted));
  return { tradeProfit: ofKind('trade'), rentProfit: ofKind('rent'), guestProfit: ofKind('guest') };
}

/**
 * Each split is in exactly one of the two states, so received and settling profit together make up
 * the total.
 */
export function splitSummary(splits: PartnerSplit[]): SplitSummary {
  const inState = (status: number) => splits.filter((split) => splitStatusOf(split) === status);
  // The names on the left must keep the order of the statuses on the right: credited splits become
  // received, the rest settling.
  const [received, settling] = [SPLIT_STATUS.credited, SPLIT_STATUS.settling].map(inState);
  return {
    totalProfit: profitOf(splits),
    receivedProfit: profitOf(received),
    settleProfit: profitOf(settling),
    receivedProfitDetail: breakdownOf(received),
    settleProfitDetail: breakdownOf(settling),
  };
}

/**
 * A guest split carries the customer's details, any other kind the house's. The exact location is
 * spread in only when the asker may see it; otherwise those keys are absent, not empty.
 */
export function splitRow(split: PartnerSplit, asker: Asker): SplitRecord {
  const { contract, kind, profit } = split;
  const { house, customer } = contract;
  // Decides the unit of the price as well as the contract type: a sale of 3,000,000 yuan is given
  // as 300, while a rent stays in plain yuan.
  const isSale = contract.kind === 'sale';
  const status = splitStatusOf(split);
  return {
    id: contract.id,
    status,
    statusDesc: status === SPLIT_STATUS.credited ? '已到账' : '结算中',
    profit: amountText(profit),
    houseId: house.id,
    houseName: house.community.name,
    price: yuan(contract.price) / (isSale ? 10_000 : 1),
    contractId: contract.id,
    contractCode: contract.number,
    contractType: isSale ? 1 : 2,
    contractIsValid: !hasFailed(contract),
    ...(kind === 'guest'
      ? { customId: customer.id, customName: customer.name, customTel: telOf(customer, asker) }
      : {
          firstPicturePath: fileAt(asker, house.pictureIds[0]),
          isVR: house.tags.includes(HOUSE_TAG.vr),
          houseCode: house.code,
          ...(maySeeProtected(house, asker.user) && {
            locationBuildingNumber: house.building.index,
            locationBuildingCell: unitOf(house),
            locationFloor: `${house.floor}层`,
            locationDoorplate: house.door,
          }),
        }),
  };
}
