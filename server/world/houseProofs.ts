// Proof that a house is on offer: one task a house, open while `proofEndsAt` counts down. `proofState` tells how it stands;
// `handInProof`, `judgeProof` (wherever the evidence was judged) and `endProof` change it.

import { dropIntoBank } from './dataBank';
import { DAY, HOUSE_STATUS, type House, PROVEN_WITHIN } from './houses';
import type { Account } from './people';
import type { World } from './world';

/** What was to prove a house, as rejections name it. */
export const PROOF_WAY = { certificate: 2, agreement: 3, call: 8 } as const;
type ProofWay = (typeof PROOF_WAY)[keyof typeof PROOF_WAY];

interface Rejection {
  at: number;
  way: ProofWay;
  remark: string;
}

/** The task of proving that a house is on offer, as far as somebody has worked on it. */
export interface HouseProof {
  /** The house came back from the data bank; others are new. */
  isFromStock?: boolean;
  /** Waits for a decision; until then the time that is left stands still. */
  review?: { evidence: object; way: ProofWay; at: number; timeLeft: number };
  provenAt?: number;
  /** The newest first. */
  rejections: Rejection[];
  /** The address that stands for the call to the owner, until he has answered. */
  callLink?: string;
}

/** Every house that somebody looks after has one task: it is open for as long as its cards count down. */
export function proofState({ bank, proofEndsAt, proof }: House) {
  if (bank) return [5, 6].includes(bank.status) ? 'overdue' : undefined;
  if (proofEndsAt) return 'open';
  return proof?.review ? 'inReview' : 'ended';
}

export const proofOf = (house: House) => {
  house.proof ??= { rejections: [] };
  return house.proof;
};

/** Who works here cannot answer for an owner, nor while his account is sealed. */
export const isColleaguesPhone = ({ people }: World, phone: string) =>
  people.some((person) => person.phone === phone && person.employment !== 'gone');

export function endProof(house: House, at = Date.now()) {
  house.proofEndsAt = undefined;
  Object.assign(proofOf(house), { provenAt: at, review: undefined });
}

/** A paper that is filed anew takes the place of the one before it; no other proof is taken meanwhile. */
export function handInProof(house: House, evidence: object, way: ProofWay, at = Date.now()) {
  const proof = proofOf(house);
  const timeLeft = proof.review?.timeLeft ?? (house.proofEndsAt ? house.proofEndsAt - at : PROVEN_WITHIN);
  proof.review = { evidence, way, at, timeLeft };
  house.proofEndsAt = undefined;
}

/** What is filed for an open task by the one who looks after the house is its proof. */
export function proveByPaper(house: House, paper: { holder: { id: string } }, way: ProofWay) {
  const isOpen = proofState(house) === 'open' || house.proof?.review?.way === way;
  if (isOpen && paper.holder.id === house.roles.maintainer) handInProof(house, paper, way);
}

interface Verdict {
  at: number;
  by?: Account;
  reason?: string;
}

/** After a rejection there is time left to prove the house in another way. */
export function judgeProof(house: House, evidence: object, passed: boolean, { at, by, reason }: Verdict) {
  const { review, rejections } = proofOf(house);
  if (review?.evidence !== evidence) return;
  if (passed) return endProof(house, at);
  // nobody has rejected what the agent himself has replaced
  if (by) rejections.unshift({ at, way: review.way, remark: reason ?? '' });
  proofOf(house).review = undefined;
  house.proofEndsAt = at + Math.max(review.timeLeft, DAY);
}

/** Houses that were not proven in time leave the market; for those under contract that is proof enough. */
export function dropUnproven(world: World, now = Date.now()) {
  for (const house of world.houses.values()) {
    const { proofEndsAt, proof, status } = house;
    if (!proofEndsAt || proofEndsAt > now) continue;
    if (status === HOUSE_STATUS.onMarket) dropIntoBank(world, house, proof?.isFromStock ? 6 : 5, { at: proofEndsAt });
    else endProof(house, proofEndsAt);
  }
}
