import type { ReplyEnvelope } from './http/RequestOptions';

/** How a contract stands. A deposit knows some of these states too, by names of its own. */
export const CONTRACT_STATUS = {
  drafted: 1,
  inReview: 2,
  approved: 3,
  sealed: 4,
  signed: 5,
  /** The papers of a rental have passed. */
  papersPassed: 6,
  transferred: 7,
  /** A deposit has become a contract. */
  converted: 8,
  completed: 99,
  invalid: -1,
  terminated: -2,
  closed: 100,
} as const;

export type ContractStatus = (typeof CONTRACT_STATUS)[keyof typeof CONTRACT_STATUS];

/** The code of a refused save or sending: the terms have changed since they were loaded. */
export const OUTDATED_TERMS = -502;

export const isOutdated = (error: unknown) => (error as ReplyEnvelope | undefined)?.code === OUTDATED_TERMS;

/** What the photos of a contract show, by `imgType`. */
export const CONTRACT_PHOTO = {
  unknown: 0,
  mainBody: 1,
  identity: 2,
  ownerIdentity: 3,
  property: 4,
  customerIdentity: 5,
  other: 6,
  entrust: 7,
  handover: 8,
} as const;

export type ContractPhotoType = (typeof CONTRACT_PHOTO)[keyof typeof CONTRACT_PHOTO];

/** What people call the state of a sale or a rental. */
export const contractStatusNames: Partial<Record<ContractStatus, string>> = {
  1: '起草中',
  2: '审核中',
  3: '审核通过',
  4: '已盖章',
  5: '已签约',
  6: '备件审核通过',
  7: '过户完成',
  [-1]: '已无效',
  99: '已完结',
  [-2]: '已解约',
  100: '已关闭',
};

/** The contract can still be changed, sealed or signed. */
export const isBeforeSigned = (status: ContractStatus) => status >= 0 && status < CONTRACT_STATUS.signed;

interface SignedContract {
  contractStatus: ContractStatus;
  /** 2 on the phones of the parties. */
  signType: number;
}

/** The parties have it on their phones. */
export const isBeingSigned = ({ contractStatus, signType }: SignedContract) =>
  signType === 2 && isBeforeSigned(contractStatus);

/** Sealed and sent to them, and not completed yet. */
export const isSent = ({ contractStatus, signType }: SignedContract) =>
  signType === 2 && contractStatus === CONTRACT_STATUS.sealed;
