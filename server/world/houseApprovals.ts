import type { ApprovalKind } from './approvals';
import { type BankStatus, dropIntoBank } from './dataBank';
import { HOUSE_TAG, type House } from './houses';

/** A house leaves the market: its owner waits, or others have sold or let it. */
export const withdrawals: ApprovalKind<{ house: House; status: BankStatus }> = {
  ended({ house, status }, { passed }, { log: [{ at }] }) {
    if (passed) dropIntoBank(house, status, at);
  },
};

export const sellingPoints: ApprovalKind<{ house: House; core: string }> = {
  ended({ house, core }, { passed }) {
    if (passed) house.core = core;
  },
};

export const houseVideos: ApprovalKind<{ house: House; videoId: string }> = {
  ended({ house, videoId }, { passed }, { applicant }) {
    if (!passed) return;
    house.roles.video = applicant.id;
    house.videoIds.unshift(videoId);
    house.tags = [...new Set([HOUSE_TAG.video, ...house.tags])];
  },
};

export const houseTags: ApprovalKind<{ house: House; tags: number[] }> = {
  ended({ house, tags }, { passed }) {
    if (passed) house.tags = [...new Set([...house.tags, ...tags])];
  },
};

export const protections: ApprovalKind<{ house: House; reason: string }> = {
  ended({ house }, { passed }) {
    if (passed) house.isProtected = true;
  },
};
