import type { ApprovalKind, Asked } from './approvals';
import { type BankStatus, dropIntoBank } from './dataBank';
import { handInProof, judgeProof, PROOF_WAY } from './houseProofs';
import type { House } from './houses';
import type { Account } from './people';
import type { World } from './world';

/** A house leaves the market: its owner waits, or others have sold or let it. */
export const withdrawals: ApprovalKind<{ house: House; status: BankStatus }> = {
  ended({ house, status }, { passed }, { applicant, log: [{ at }] }, world) {
    if (passed) dropIntoBank(world, house, status, { at, by: applicant });
  },
};

export const sellingPoints: ApprovalKind<{ house: House; core: string }> = {
  ended({ house, core }, { passed }) {
    if (passed) house.core = core;
  },
};

export const houseTags: ApprovalKind<{ house: House; tags: number[]; remark?: string }> = {
  ended({ house, tags }, { passed }) {
    if (passed) house.tags = [...new Set([...house.tags, ...tags])];
  },
};

export const protections: ApprovalKind<{ house: House; reason: string }> = {
  ended({ house }, { passed }) {
    if (passed) house.isProtected = true;
  },
};

/** A call and what was recorded of it. */
export interface RecordedCall {
  recordingId: string;
  seconds: number;
  caller: Account;
  at: number;
}

/** Somebody found a wrong listing: 2 it is not on offer, 3 the owner's number is wrong, 4 the address is. */
export interface TipOff {
  house: House;
  causes: number[];
  text: string;
  /** Ids of pictures. */
  photos: string[];
  calls: RecordedCall[];
}

export const tipOffs: ApprovalKind<TipOff> = {
  ended({ house }, { passed }, { log: [{ at }] }, world) {
    if (passed && !house.bank) dropIntoBank(world, house, 4, { at });
  },
};

/** The owner has said on the phone that the house is on offer. */
export const voiceProofs: ApprovalKind<{ house: House; call: RecordedCall }> = {
  ended({ house, call }, { passed }, { log: [verdict] }) {
    judgeProof(house, call, passed, verdict);
  },
};

/** The call is the proof of the house from now on, and waits for whoever leads the caller's store. */
export function handInCall(
  { approvals, ownerLooks }: Pick<World, 'approvals' | 'ownerLooks'>,
  house: House,
  call: RecordedCall,
  asked: Omit<Asked, 'applicant'>,
) {
  handInProof(house, call, PROOF_WAY.call, call.at);
  const { caller, at, seconds } = call;
  ownerLooks.keep({ house, caller, storeId: asked.storeId, at, seconds });
  return approvals.open(voiceProofs, {
    ...asked,
    type: 15,
    applicant: caller,
    about: { house, call },
    content: `${house.community.name}（${house.code}）电话录音验真`,
  });
}

/** Somebody has a better floor plan than the one that shows. */
export const planCorrections: ApprovalKind<{ house: House; text: string; planId?: string }> = {
  ended({ house, planId }, { passed }) {
    if (passed && planId) house.floorPlanId = planId;
  },
};
