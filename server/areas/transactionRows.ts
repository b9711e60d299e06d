/*
 * Turns an order for the transfer of a sold house, together with its contract, into the records
 * that callers show. warrantDetail gathers most of them from warrantInfo, capitalOf, partyRow and
 * houseOf, which read the same order and change nothing in it. Step numbers run through the rest:
 * roadOf and stepsSoFar say which steps an order has, the table of titles names them, and
 * timeOfOrderStep tells whether one is done. Amounts that come from the world pass through yuan
 * first.
 */
import dayjs from 'dayjs';
import { CONTRACT_PHOTO, CONTRACT_STATUS, type ContractPhotoType } from '@/core/contractStatus';
import { numberChange, phoneNumberAnonymous } from '@/core/utils/text';
import { materialStepsOf, WARRANT_STEP, WITHOUT_LOAN } from '@/core/warrantSteps';
import type {
  BackupFileKind,
  WarrantCapital,
  WarrantDetail,
  WarrantFlow,
  WarrantHouse,
  WarrantInfo,
  WarrantMaterial,
  WarrantParty,
  WarrantState,
  WarrantStep,
} from '@/services/warrantRecords';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { propertyAddressOf } from '../world/contractPaper';
import {
  type Contract,
  type ContractParty,
  feeOf,
  isAllPaid,
  receivedOf,
  statusOf,
  timeOfStep,
  unpaidOf,
} from '../world/contracts';
import { DAY, HOUSE_TAG } from '../world/houses';
import { keyInformationOf } from '../world/keyInformation';
import { yuan } from '../world/money';
import { isFemale } from '../world/names';
import { groupOfStore } from '../world/organization';
import { regionOf } from '../world/regions';
import { storeOf } from '../world/stores';
import {
  lastStepDone,
  roadOf,
  stateOfOrder,
  stepsSoFar,
  type TransactionOrder,
  timeOfOrderStep,
} from '../world/transactionOrders';
import { partyNames } from './contractRows';

type Asker = Pick<Call, 'origin'>;

/** Both are known by this code. */
const LINKAGE = 101;

/**
 * The type also picks the steps that ask for material, through hasMaterial, so the flow and the
 * material must both take it from here.
 */
const warrantTypeOf = ({ hasLoan }: TransactionOrder) => (hasLoan ? 2 : WITHOUT_LOAN);
const payState = ({ contract }: TransactionOrder) => (isAllPaid(contract) ? 'YES' : 'NO');

/**
 * A closed order shows its contract as closed too, whatever statusOf would say. An order without
 * an officer gets allocationFlag 0 and empty strings for the officer's fields.
 */
export function warrantInfo(order: TransactionOrder): WarrantInfo {
  const { id, number, contract, officer } = order;
  const { agent } = contract;
  const payText = isAllPaid(contract) ? '已收齐' : '未收齐';
  const signTime = dateTime(timeOfStep(contract, 'signed'));
  return {
    warrantId: id,
    warrantNo: number,
    warrantStatus: lastStepDone(order),
    allocationFlag: officer ? 1 : 0,
    storeName: storeOf(contract.storeId)?.name ?? '',
    groupName: groupOfStore(agent, contract.storeId, contract.steps[0].at).name,
    contractPayStatusDesc: payText,
    buyer: partyNames(contract, 'customer'),
    saler: partyNames(contract, 'owner'),
    refId: contract.customer.refId,
    signTime,
    finishTime: dateTime(timeOfOrderStep(order, WARRANT_STEP.closing)),
    createBy: agent.name,
    phone: agent.phone,
    onePhotoId: agent.photoId,
    photoId: agent.photoId,
    warrantUserName: officer?.name ?? '',
    warrantUserPhone: officer?.phone ?? '',
    warrantUserAvatar: officer?.photoId ?? '',
    address: propertyAddressOf(contract.house),
    contractId: contract.id,
    contractNo: contract.number,
    contractType: 1,
    contractStatus: stateOfOrder(order) === 'closed' ? CONTRACT_STATUS.closed : statusOf(contract),
    houseAppraisal: yuan(order.appraisal),
    isAllPay: payState(order),
    isAllPayDesc: payText,
    warrantTypeDesc: order.hasLoan ? '商贷' : '全款',
    contractSignTime: signTime,
    fundTrusteeshipTime: dateTime(timeOfOrderStep(order, WARRANT_STEP.escrow)),
  };
}

/** As the terms of every contract say, in 元. */
const DEPOSIT = 50_000;
const KEPT_UNTIL_HANDOVER = 20_000;
const KEPT_UNTIL_MOVED_OUT = 10_000;
/**
 * Applies only when there is a loan; otherwise the whole price is the first payment.
 */
const SHARE_WITHOUT_LOAN = 0.35;

/**
 * With a loan the first payment is 35% of the price, rounded up to a full 10,000 元: a price of
 * 3,010,000 gives 1,053,500 and so 1,060,000. The deposit and the two amounts kept back come off
 * that, which leaves 980,000 as firstPurchase; the four parts add up to firstPay again.
 */
function capitalOf({ contract, hasLoan }: TransactionOrder): WarrantCapital {
  const price = yuan(contract.price);
  const firstPay = hasLoan ? Math.ceil((price * SHARE_WITHOUT_LOAN) / 10_000) * 10_000 : price;
  return {
    realPrice: price,
    salePrice: price,
    firstPay,
    deposit: DEPOSIT,
    totalFirstPay: firstPay,
    firstPurchase: firstPay - DEPOSIT - KEPT_UNTIL_HANDOVER - KEPT_UNTIL_MOVED_OUT,
    houseDeposit: KEPT_UNTIL_HANDOVER,
    transferOutDeposit: KEPT_UNTIL_MOVED_OUT,
  };
}

/** The number of a card as it is shown; the phone's digits make one up. */
function partyRow({ name, phone }: ContractParty): WarrantParty {
  // The remainder keeps the year between 1962 and 1997, and the same phone always gives the same
  // one: an ending of 789 leaves 33 and so 1995.
  const year = 1962 + (Number(phone.slice(-3)) % 36);
  return {
    name,
    sex: isFemale(name) ? '女' : '男',
    nationality: '中国',
    cardType: '居民身份证',
    cardValue: numberChange(`320501${year}0312${phone.slice(-4)}`),
    tel: phoneNumberAnonymous(phone),
    realTel: phone,
  };
}

/**
 * Without a role this finds the party whose role is undefined, not just anyone on that side, so a
 * joint buyer is never returned as the main one.
 */
const partyOf = ({ parties }: Contract, wanted: ContractParty['side'], role?: ContractParty['role']) =>
  parties.find((party) => party.side === wanted && party.role === role);

const yesOrNo = (isTrue: boolean | undefined) => (isTrue ? '是' : '否');

function houseOf({ house, parties, steps }: Contract): WarrantHouse {
  const { community, tags } = house;
  const { hasPledge, isUnique } = keyInformationOf(house);
  const year = community.builtYear + 2;
  // Ten numbers are set aside for each house, so the places must stay below 10: house 12 has
  // 7000120 for place 0 and 7000121 for place 1. The id has to be numeric.
  const paper = (place: number) =>
    `苏（${year}）${regionOf(community.area.region).cityName}市不动产权第${7_000_000 + Number(house.id) * 10 + place}号`;
  // Only a joint owner brings in the second certificate; otherwise ownershipCertificateNo stays
  // empty.
  const isShared = parties.some(({ side, role }) => side === 'owner' && role === 'joint');
  return {
    houseId: house.id,
    houseCode: house.code,
    refId: tags.includes(HOUSE_TAG.linkage) ? LINKAGE : 0,
    buildYear: `${community.builtYear}年`,
    houseBookType: '不动产权证',
    isMortgage: yesOrNo(hasPledge),
    isLimitHouse: '否',
    plannedUse: house.usage === 1 ? '住宅' : '商业',
    houseNature: '商品房',
    certificateNo: paper(0),
    contractHouseAddress: propertyAddressOf(house),
    contractCancelMortgageDate: hasPledge ? dayjs(steps[0].at + 30 * DAY).format('YYYY-MM-DD') : '',
    floorage: house.area,
    houseAddress: community.name,
    ownershipCertificateNo: isShared ? paper(1) : '',
    administrativeArea: community.area.name,
    isOnly: yesOrNo(isUnique),
  };
}

export function warrantDetail(order: TransactionOrder): WarrantDetail {
  const { contract } = order;
  // Any of the three may be missing: a missing buyer is left out of buyInfo, and a missing owner
  // leaves saleInfo undefined.
  const [buyer, joint, owner] = [
    partyOf(contract, 'customer'),
    partyOf(contract, 'customer', 'joint'),
    partyOf(contract, 'owner'),
  ];
  return {
    warrantInfo: warrantInfo(order),
    capital: capitalOf(order),
    buyInfo: [
      ...(buyer ? [{ ...partyRow(buyer), userType: 1 }] : []),
      ...(joint ? [{ ...partyRow(joint), userType: 5 }] : []),
    ],
    saleInfo: owner && partyRow(owner),
    houseInfo: houseOf(contract),
    payInfo: {
      receivablePrice: yuan(feeOf(contract)),
      receivedPrice: yuan(receivedOf(contract)),
      unReceivedPrice: yuan(unpaidOf(contract)),
    },
  };
}

/** What is done in each step, and what its line says before and after. */
const steps: Record<number, { title: string; done: string[] }> = {
  1: { title: '订单审核', done: ['核对合同、备件与交易方式'] },
  2: { title: '网签资料', done: ['收齐买卖双方网签资料'] },
  3: { title: '网签', done: ['提交网签合同', '网签结果'] },
  5: { title: '资金托管', done: ['首付款存入监管账户'] },
  6: { title: '面签', done: ['买方与银行面签贷款合同'] },
  7: { title: '批贷', done: ['银行出具批贷通知书'] },
  8: { title: '放款', done: ['贷款划入监管账户'] },
  9: { title: '过户', done: ['到不动产登记中心办理过户'] },
  10: { title: '新证领取', done: ['领取买方新不动产权证'] },
  11: { title: '房款发放', done: ['监管账户向卖方发放房款'] },
  99: { title: '结案', done: ['核对款项与资料后结案'] },
};

/** The result of the signing has no line of its own. */
export const nameOfStep = (step: number) =>
  step === WARRANT_STEP.signingResult ? steps[WARRANT_STEP.signing].done[1] : steps[step].title;

/**
 * Numbers without an entry in the table, such as 4, are dropped, since spreading a missing entry
 * would leave a row without title or done. The order of the road is kept.
 */
export const stepCatalogue = (order: TransactionOrder): WarrantStep[] =>
  roadOf(order)
    .filter((index) => index in steps)
    .map((index) => ({ index, ...steps[index] }));

/** How a step that is not done stands. */
const openText = (order: TransactionOrder) => (stateOfOrder(order) === 'closed' ? '已关闭' : '办理中');

/**
 * isUpload tells that material has been saved for the step, whereas hasMaterial tells whether the
 * step takes any.
 */
export const warrantFlow = (order: TransactionOrder): WarrantFlow => ({
  warrantType: warrantTypeOf(order),
  isAllPay: payState(order),
  list: stepsSoFar(order).map((step): WarrantState => {
    // An undefined time is the sign that the step is not done: it gives the open text and sets
    // isShow to false.
    const at = timeOfOrderStep(order, step);
    return {
      index: step,
      status: step,
      desc: at === undefined ? openText(order) : '已完成',
      time: dateTime(at),
      isShow: at !== undefined,
      isUpload: order.materials.has(step),
    };
  }),
});

export const hasMaterial = (order: TransactionOrder, step: number) =>
  materialStepsOf(warrantTypeOf(order)).includes(step);

/**
 * A step with nothing saved yet gives two empty strings and still lists the parties.
 */
export function materialRow({ contract, materials }: TransactionOrder, step: number): WarrantMaterial {
  const { buyer = '', seller = '' } = materials.get(step) ?? {};
  // Agents who stand on a side are left out; the main and the joint party both stay.
  const of = (side: ContractParty['side']) =>
    contract.parties.filter((party) => party.side === side && party.role !== 'agent');
  return {
    buyerHtml: buyer,
    sellerHtml: seller,
    buyerInfos: of('customer').map(({ name, phone }) => ({ buyerName: name, buyerTel: phone })),
    sellerInfos: of('owner').map(({ name, phone }) => ({ sellerName: name, sellerTel: phone })),
  };
}

/**
 * The order here is the order of the groups in the answer. A photo of a type that is not listed
 * appears in none of them.
 */
const fileKinds: [ContractPhotoType, string][] = [
  [CONTRACT_PHOTO.ownerIdentity, '卖方身份证明'],
  [CONTRACT_PHOTO.property, '房屋所有权证'],
  [CONTRACT_PHOTO.customerIdentity, '买方身份证明'],
  [CONTRACT_PHOTO.entrust, '出售委托登记表'],
  [CONTRACT_PHOTO.handover, '物业交割单'],
  [CONTRACT_PHOTO.other, '其他备件'],
];

/** The papers filed with a contract, without its own pages. */
export const backupFileKinds = ({ photos }: Contract, asker: Asker): BackupFileKind[] =>
  fileKinds.flatMap(([type, fileTypeDesc]) => {
    const files = photos.filter((photo) => photo.type === type);
    // The group is credited to whoever is named on its last photo. With no files this is
    // undefined, but then the kind is dropped altogether.
    const createBy = files.at(-1)?.by.name;
    return files.length ? [{ fileTypeDesc, fileUrl: files.map(({ id }) => fileAt(asker, id)), createBy }] : [];
  });
