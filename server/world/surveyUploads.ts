// Photos of a house: `uploadSurvey` files them, and their approval (`surveyUploads`) puts them on the house. `shownSurvey` is
// what everybody sees, `editedSurvey` what was filed last.

import { type Approval, type ApprovalKind, askedBy, waitingStep } from './approvals';
import { worksForItsStore } from './houseRights';
import { HOUSE_TAG, type House, isOnMarket, showPhotos } from './houses';
import type { User } from './people';
import { looksAfter } from './surveyRights';
import { drawnRoom, type ShownRoom } from './surveyRooms';
import type { World } from './world';

/** The title picture says nothing of its room. */
export interface SurveyPhoto {
  id: string;
  room?: ShownRoom;
}

/** Photos that somebody has put on record for a house, as he ordered them. */
export interface SurveyUpload {
  house: House;
  photos: SurveyPhoto[];
  titleId: string;
  planId?: string;
  /** A newer one came before anybody had judged it. */
  isReplaced?: boolean;
}

/** How many photos an upload holds; only those of houses for sale can be too many. */
export const surveyLimits = { minPicNum: 5, maxPicNum: 30, rentSurveyMinNum: 4 };

/** A house to let shows each of its rooms. */
export const leastPhotos = ({ kind, rooms, parlors, bathrooms, kitchens }: House) =>
  kind === 'trade'
    ? surveyLimits.minPicNum
    : Math.max(rooms + parlors + bathrooms + kitchens, surveyLimits.rentSurveyMinNum);

/** Photos replace those before them; films, tour and floor plan stay: a plan may have been corrected meanwhile. */
export const surveyUploads: ApprovalKind<SurveyUpload> = {
  ended({ house, photos, titleId, planId }, { passed }, { applicant }) {
    if (!passed) return;
    if (!house.pictureIds.length) house.roles.survey = applicant.id;
    if (house.tags.includes(HOUSE_TAG.vr)) house.tourIds ??= house.pictureIds;
    const others = photos.filter(({ id }) => id !== titleId).map(({ id }) => id);
    showPhotos(house, [titleId, ...others]);
    house.shownRooms = new Map(photos.flatMap(({ id, room }) => (room ? [[id, room]] : [])));
    house.floorPlanId ??= planId;
  },
};

const newestUpload = ({ approvals }: World, house: House) =>
  approvals.ofKind(surveyUploads).find(({ about }) => about.house === house);

const isPassed = ({ steps }: Approval<SurveyUpload>) => steps.every(({ end }) => end?.passed);

/** What everybody sees of a house, the title picture first. */
export const shownSurvey = (house: House): SurveyUpload => ({
  house,
  photos: house.pictureIds.map((id) => ({ id, room: house.shownRooms?.get(id) ?? drawnRoom(id) })),
  titleId: house.pictureIds[0],
  planId: house.floorPlanId,
});

/** What an agent goes on with: the newest upload, also while it waits or after it was rejected. */
export function editedSurvey(world: World, house: House) {
  const newest = newestUpload(world, house);
  return newest && !isPassed(newest) ? newest.about : shownSurvey(house);
}

/** 0 waits for review, 1 is shown, 2 was rejected. A house to let keeps showing its old photos. */
export function surveyStatusOf(world: World, house: House) {
  const newest = newestUpload(world, house);
  const isWaiting = newest !== undefined && waitingStep(newest) !== undefined;
  if (isWaiting && (house.kind === 'trade' || !house.pictureIds.length)) return 0;
  if (house.pictureIds.length) return 1;
  return newest && 2;
}

/** Who looks after a house, and whoever has taken its photos: a photographer, or an agent while the house is his store's. */
export function mayUploadSurvey(house: House, user: User) {
  const hasTaken = house.roles.survey === user.id && (user.role === 'SK' || worksForItsStore(house, user));
  return isOnMarket(house) && (hasTaken || looksAfter(house, user));
}

export function uploadSurvey(world: World, upload: SurveyUpload, applicant: User) {
  const { approvals } = world;
  const { house } = upload;
  const before = newestUpload(world, house);
  if (before && waitingStep(before)) {
    before.about.isReplaced = true;
    approvals.finishStep(before, { passed: false, reason: '已有新的实勘图提交' });
  }
  approvals.open(surveyUploads, {
    type: house.kind === 'trade' ? 12 : 42,
    ...askedBy(applicant),
    about: upload,
    content: `${house.community.name}（${house.code}）实勘图`,
  });
}
