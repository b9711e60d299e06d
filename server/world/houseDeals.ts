import { endProof } from './houseProofs';
import type { House } from './houses';
import type { World } from './world';

/** Sold or let, a house needs no proof any more, and nobody else to look after it. */
export function settleHouse({ maintainApplications }: World, house: House, at: number) {
  if (house.proofEndsAt || house.proof?.review) endProof(house, at);
  maintainApplications.lapse(house);
}
