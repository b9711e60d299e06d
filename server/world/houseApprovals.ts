import type { ApprovalKind } from './approvals';
import { HOUSE_STATUS, HOUSE_TAG, type House, type HouseRole } from './houses';

/** Whoever files such a paper plays its part for the house. */
export const paperHolders: ApprovalKind<{ house: House; role: HouseRole }> = {
  ended({ house, role }, { passed }, { applicant }) {
    if (passed) house.roles[role] = applicant.id;
  },
};

export const suspensions: ApprovalKind<{ house: House }> = {
  ended({ house }, { passed }) {
    if (passed) house.status = HOUSE_STATUS.suspended;
  },
};

export const sellingPoints: ApprovalKind<{ house: House; core: string }> = {
  ended({ house, core }, { passed }) {
    if (passed) house.core = core;
  },
};

export const houseVideos: ApprovalKind<{ house: House; videoId: string }> = {
  ended({ house, videoId }, { passed }) {
    if (!passed) return;
    house.videoIds.unshift(videoId);
    house.tags = [...new Set([HOUSE_TAG.video, ...house.tags])];
  },
};

export const houseTags: ApprovalKind<{ house: House; tags: number[] }> = {
  ended({ house, tags }, { passed }) {
    if (passed) house.tags = [...new Set([...house.tags, ...tags])];
  },
};
