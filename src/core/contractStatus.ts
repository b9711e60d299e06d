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
