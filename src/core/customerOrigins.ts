/** How a customer has come to the network: his `refId`, which the contracts and orders about him carry on. */
export const ORIGIN = { own: 100, linkage: 101, recommended: 102, newMedia: 106 } as const;

type RefId = number | string | null | undefined;

/** A partner of the all-staff linkage programme has brought him. */
export const isByLinkage = (refId: RefId) => Number(refId) === ORIGIN.linkage;

/** He was recommended as a lead. */
export const isRecommended = (refId: RefId) => Number(refId) === ORIGIN.recommended;
