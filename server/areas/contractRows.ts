/*
 * Turns contracts and approval tasks into the records that the app's screens expect, and decides
 * the flags that tell a screen what the user may do. Nothing here changes a contract: the builders
 * read its steps, photos, parties and receipts, and work out state from them at the time of the
 * call. The asker supplies the user for the flags, the world for looking things up and the origin
 * for file addresses. The rule on missing main body pages is shared: it opens the upload, and it
 * leaves the filed step open in the status flow.
 */
import { CONTRACT_PHOTO, CONTRACT_STATUS } from '@/core/contractStatus';
import type {
  CollectionRecord,
  ContractChangeRecord,
  ContractDetailRecord,
  ContractListRow,
  ContractPhotoRecord,
  ContractReviewRow,
  MainBodyPhoto,
  StatusFlowEntry,
} from '@/services/contractRecords';
import type { DepositContractRecord, DepositContractRow } from '@/services/depositContractService';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { type Approval, canDecide, waitingStep } from '../world/approvals';
import { storesInDeal } from '../world/brandFinance';
import { commissionPartsOf } from '../world/commission';
import { changePaperOf, pageCountOf, paperOf, propertyAddressOf } from '../world/contractPaper';
import { canBeSent } from '../world/contractSigning';
import {
  type Contract,
  type ContractStep,
  carriesOut,
  feeOf,
  hasFailed,
  isAllPaid,
  isCarrier,
  mayCarryOut,
  ROADS,
  statusOf,
  timeOfStep,
  worksOnContract,
} from '../world/contracts';
import { yuan } from '../world/money';
import { groupOfStore, postKnownIn } from '../world/organization';
import { type Account, departmentOf } from '../world/people';
import { regionOf } from '../world/regions';
import { lastDayOf, templateCodeOf } from '../world/rentalDrafts';
import { type Store, storeOf } from '../world/stores';

/**
 * The part of a call that the builders need, so a handler can pass its call whatever the type of
 * its body.
 */
type Asker = Pick<Call, 'origin' | 'world' | 'user'>;

/** The store that somebody has worked for in a deal, with his group in it. */
const workplaceIn = (store: Store, person: Account, { steps }: Contract) =>
  `${store.name} ${groupOfStore(person, store.id, steps[0].at).name}`;

/**
 * Gives store and group of the contract's agent, with the group looked up for the time of the
 * first step, not for today. Without a store the result is empty text, not undefined, because the
 * text search in contract.ts calls string methods on it.
 */
export function workplaceOf(contract: Contract) {
  const store = storeOf(contract.storeId);
  return store ? workplaceIn(store, contract.agent, contract) : '';
}

/** Who gets which share of a deal, and where he has worked for it: in a store, or a department. Partners outside have neither. */
export function placedPartsOf(contract: Contract, { world }: Pick<Call, 'world'>) {
  // Turns the stores with their shares round into a lookup from role to store. Should a role
  // appear in two stores, the later one counts.
  const stores = new Map(
    storesInDeal(world, contract).flatMap(({ store, shares }) => shares.map(({ role }) => [role, store] as const)),
  );
  const { region } = contract.house.community.area;
  return commissionPartsOf(contract, world).map((part) => {
    const { role, person } = part;
    const store = stores.get(role);
    // Having posts is what marks somebody as an account here. The check also narrows the type,
    // which the two lookups below need.
    if (!('posts' in person)) return { ...part, store, workplace: undefined };
    // Somebody whose role belongs to no store is placed by his department, found through the post
    // he is known by in the region of the house.
    const workplace = store ? workplaceIn(store, person, contract) : departmentOf(postKnownIn(person, region).roleNum);
    return { ...part, store, workplace };
  });
}

/**
 * Names of one side, joined for display. People who act as agent for a party are left out, so an
 * owner with such an agent is shown by his own name alone.
 */
export const partyNames = ({ parties }: Contract, wanted: 'owner' | 'customer') =>
  parties
    .filter(({ side, role }) => side === wanted && role !== 'agent')
    .map(({ name }) => name)
    .join('、');

/** Whoever goes on with a contract acts on it, and its reviewer while it waits for him. */
const isSelf = (contract: Contract, { world, user }: Pick<Asker, 'world' | 'user'>) =>
  isCarrier(world, contract, user) || (contract.review !== undefined && canDecide(contract.review, user)) ? 1 : 0;

/**
 * Two separate rules, chosen by the sign mode. In mode 1 the user needs the permission on his
 * account and must work on the contract; going on with it is not enough. In other modes it is open
 * to whoever isSelf accepts, which takes in the reviewer while he can decide, and to the SA role.
 */
export const mayCollectFee = (contract: Contract, asker: Pick<Asker, 'world' | 'user'>) =>
  contract.signMode === 1
    ? Boolean(asker.user.authenticate.contractModulescontractCharge) && worksOnContract(contract, asker.user)
    : isSelf(contract, asker) === 1 || asker.user.role === 'SA';

const paperAddress = (contract: Contract, asker: Asker) => fileAt(asker, paperOf(asker.world, contract));

/**
 * The fields that contract lists and review lists have in common. Some values go out under two
 * names, such as the agent's photo and name and the community's name, so a change to one has to
 * consider its twin. The photo is given as an id here, not as an address.
 */
const commonRow = (contract: Contract, asker: Asker) => {
  const { id, number, kind, house, agent } = contract;
  return {
    contractId: id,
    contractNo: number,
    contractStatus: statusOf(contract),
    houseId: house.id,
    houseName: house.community.name,
    estateName: house.community.name,
    businessType: kind === 'rent' ? 1 : 2,
    createTime: dateTime(timeOfStep(contract, 'created')),
    onePhotoId: agent.photoId,
    photoId: agent.photoId,
    createName: agent.name,
    createBy: agent.name,
    phone: agent.phone,
    contractUrl: paperAddress(contract, asker),
    isAllPay: isAllPaid(contract) ? 1 : 0,
  };
};

/**
 * Here approvalTime is the time of the latest step, whatever that step was. The isSelf flag is
 * also narrower than in the detail: it asks carriesOut and does not count a reviewer whose turn it
 * is.
 */
export function contractRow(contract: Contract, asker: Asker): ContractListRow {
  const { house, customer, id, signMode, steps } = contract;
  return {
    ...commonRow(contract, asker),
    approvalTime: dateTime(steps[steps.length - 1].at),
    orderContractId: id,
    contractSignMode: signMode,
    isSelf: carriesOut(contract, asker.user) ? 1 : 0,
    mayCollectFee: mayCollectFee(contract, asker),
    surplusCommission: yuan(feeOf(contract)),
    refId: customer.refId,
    houseCode: house.code,
    houseAddress: addressOf(contract),
    propertyAddress: propertyAddressOf(house),
  };
}

const addressOf = ({ house: { community, building, door } }: Contract) =>
  `${community.name} ${building.index}${door}室`;

/** A task as the reviewers list it, with the contract as it stands now. */
export function reviewRow(task: Approval<{ contract: Contract }>, asker: Asker): ContractReviewRow {
  const { contract } = task.about;
  // The first step that has ended; the time and the outcome are both read from it.
  const end = task.steps.find((step) => step.end)?.end;
  // Waiting goes before the outcome. If a first step has passed while a second still waits, the
  // row shows 0 and not 1; after that a pass gives 1 and anything else 2.
  const isWaiting = waitingStep(task) !== undefined;
  return {
    ...commonRow(contract, asker),
    approvalTime: dateTime(end?.at ?? task.createdAt),
    businessTypeDesc: businessOf(contract),
    approvalStatus: isWaiting ? 0 : end?.passed ? 1 : 2,
    approvalStatusDesc: isWaiting ? '待审核' : end?.passed ? '通过' : '驳回',
  };
}

const businessOf = ({ kind }: Contract) => (kind === 'rent' ? '租赁' : '二手买卖');

/**
 * Keeps the stored order, from which mainBodyRows takes the page numbers.
 */
const mainBodyOf = ({ photos }: Contract) => photos.filter(({ type }) => type === CONTRACT_PHOTO.mainBody);

/** The house was transferred before its agent had handed in what was signed on paper. */
export const lacksMainBody = (contract: Contract) =>
  contract.kind === 'sale' &&
  !contract.signing &&
  timeOfStep(contract, 'transferred') !== undefined &&
  !mainBodyOf(contract).length;

/** Photos of its pages are taken once it is signed on paper, and until it has gone on with them. */
export const canTakeMainBody = (contract: Contract) =>
  contract.kind === 'sale' &&
  !contract.signing &&
  (statusOf(contract) === CONTRACT_STATUS.signed || lacksMainBody(contract));

/**
 * Flags for buttons join the state of the contract with the right of the user: canUploadContract
 * needs both canTakeMainBody and mayCarryOut, the same two conditions that the upload handler
 * enforces, so they must change together. The signType is 2 once there is an online signing and 1
 * without it. The isUploadPhoto flag looks for photos beyond the main body: with 5 photos of which
 * 5 are pages it is false, with 6 it is true.
 */
export function contractDetail(contract: Contract, asker: Asker): ContractDetailRecord {
  const { id, number, kind, house, customer, agent, storeId, mode, signMode, price, photos } = contract;
  return {
    contractId: id,
    contractNo: number,
    contractStatus: statusOf(contract),
    contractUrl: paperAddress(contract, asker),
    revision: contract.revision,
    contractMode: mode,
    contractSignMode: signMode,
    signType: contract.signing ? 2 : 1,
    openOnlineSign: kind === 'sale' && canBeSent(contract) && mayCarryOut(contract, asker.user),
    signTime: dateTime(timeOfStep(contract, 'signed')),
    isSelf: isSelf(contract, asker),
    mayCollectFee: mayCollectFee(contract, asker),
    business: businessOf(contract),
    revenue: yuan(feeOf(contract)),
    salePrice: yuan(price),
    refId: customer.refId,
    houseId: house.id,
    houseNo: house.code,
    houseAddress: addressOf(contract),
    propertyAddress: propertyAddressOf(house),
    estateName: house.community.name,
    storeName: storeOf(storeId)?.name ?? '',
    saler: partyNames(contract, 'owner'),
    buyer: partyNames(contract, 'customer'),
    showChange: contract.changedAt === undefined ? 0 : 1,
    showCancel: contract.isEnding || timeOfStep(contract, 'terminated') !== undefined ? 1 : 0,
    pdfPageNum: pageCountOf(contract),
    cityType: regionOf(house.community.area.region).cityCode,
    imgId: house.pictureIds[0],
    createId: agent.id,
    createBy: agent.name,
    createTime: dateTime(timeOfStep(contract, 'created')),
    customerNo: customer.no,
    customerId: customer.id,
    contractTemplateCode: kind === 'rent' ? templateCodeOf(contract) : undefined,
    canUploadContract: canTakeMainBody(contract) && mayCarryOut(contract, asker.user),
    isUploadPhoto: photos.length > mainBodyOf(contract).length,
  };
}

/**
 * The type that asks for a change of terms; other numbers are answered as an ending.
 */
const CHANGE = 1;

/** How its terms were changed, or why it ends, with the papers that the parties have signed for it. */
export function changeRecord(contract: Contract, asker: Asker, type: number): ContractChangeRecord {
  // A change shows one sheet, an ending two.
  const sheets = type === CHANGE ? [3] : [1, 3];
  // The name is built from the house's id, which has to be numeric: for house 12 and sheet 3 it is
  // document-52-3.
  const uploads = sheets.map((sheet) => ({
    imgUrl: fileAt(asker, `document-${Number(contract.house.id) + 40}-${sheet}`),
  }));
  if (type === CHANGE) return { uploads, changePdfUrl: fileAt(asker, changePaperOf(asker.world, contract)) };
  // Until the contract has reached the terminated status, its ending is shown as under review.
  return { uploads, cancelStatusDesc: statusOf(contract) === CONTRACT_STATUS.terminated ? '审核通过' : '审核中' };
}

/**
 * The uid given here is the photo's id. A client that sends it back when uploading keeps that page
 * as it was stored.
 */
export const mainBodyRows = (contract: Contract, asker: Asker): MainBodyPhoto[] =>
  mainBodyOf(contract).map(({ id, type, by }, index) => ({
    uid: id,
    imgUrl: fileAt(asker, id),
    imgType: type,
    pageIndex: index + 1,
    userId: by.id,
  }));

/** Codes of the steps that leave the road; all others are counted. */
const failureCodes: Partial<Record<ContractStep, number>> = { terminated: -2, invalid: -1 };

/** When a step was done; a lease has come to its end on its last day, unless it was ended before. */
function doneAt(contract: Contract, { step, at }: Contract['steps'][number]) {
  // Undefined stands for a step that is in the list but still open. Filing is one while the house
  // has been transferred and its pages are missing.
  if (step === 'filed' && lacksMainBody(contract)) return undefined;
  // Beyond this line there is just the completion of a lease, whose recorded time is not used.
  if (step !== 'completed' || contract.kind !== 'rent') return at;
  const lastDay = lastDayOf(contract);
  // A lease that failed is measured at its last step, others at the present. If the last day is
  // the 31st and the lease was ended on the 20th, the last day was not reached and completion
  // stays open, even when the 31st has since gone by.
  const endedAt = hasFailed(contract) ? contract.steps[contract.steps.length - 1].at : Date.now();
  return lastDay && lastDay <= endedAt ? lastDay : undefined;
}

/** The steps reached; one of them may still be open. */
export const statusFlow = (contract: Contract): StatusFlowEntry[] =>
  contract.steps.map((taken, index) => {
    const { step } = taken;
    // Worked out once, so that time and isOk cannot disagree.
    const at = doneAt(contract, taken);
    return {
      index: failureCodes[step] ?? (step === 'closed' ? ROADS[contract.kind].length + 1 : index + 1),
      time: dateTime(at),
      isOk: at !== undefined,
    };
  });

/**
 * Gives photos of all types; a caller that wants fewer filters by imgType afterwards, as the
 * sale's photo route does.
 */
export const photoRows = ({ photos }: Contract, asker: Asker): ContractPhotoRecord[] =>
  photos.map(({ id, type, by, at }) => ({
    uid: id,
    imgUrl: fileAt(asker, id),
    imgType: type,
    userName: by.name,
    uploadTime: dateTime(at),
  }));

/** The newest first. */
export const receiptRows = ({ receipts }: Contract): CollectionRecord[] =>
  [...receipts].reverse().map(({ id, at, amount, payer, type, remark }) => ({
    id,
    payTime: dateTime(at),
    payPrice: yuan(amount),
    payRole: payer === 'customer' ? 1 : 2,
    payType: type,
    remark,
  }));

/**
 * Unlike the rows for sales and rentals, this one gives the agent's photo as a finished address.
 */
export const depositRow = (contract: Contract, asker: Asker): DepositContractRow => ({
  advanceContractId: contract.id,
  advanceStatus: statusOf(contract),
  estateName: contract.house.community.name,
  advanceContractNo: contract.number,
  advancePrice: yuan(contract.price),
  createTime: dateTime(timeOfStep(contract, 'created')),
  agentPhoto: fileAt(asker, contract.agent.photoId),
  agentName: contract.agent.name,
  agentPhone: contract.agent.phone,
});

/**
 * The signing place comes from workplaceOf and is empty when the store is not found. The last
 * address leads to the paper of the contract that succeeded the deposit, and stays undefined while
 * there is no successor.
 */
export const depositDetail = (contract: Contract, asker: Asker): DepositContractRecord => ({
  advanceContractStatus: statusOf(contract),
  estateName: contract.house.community.name,
  advanceContractNo: contract.number,
  advancePrice: yuan(contract.price),
  customNo: contract.customer.no,
  customName: partyNames(contract, 'customer'),
  houseOwnerName: partyNames(contract, 'owner'),
  houseCode: contract.house.code,
  createName: contract.agent.name,
  signOrgnz: workplaceOf(contract),
  createTime: dateTime(timeOfStep(contract, 'created')),
  contractPdfUrl: paperAddress(contract, asker),
  toContractPdfUrl: contract.successor && paperAddress(contract.successor, asker),
});
