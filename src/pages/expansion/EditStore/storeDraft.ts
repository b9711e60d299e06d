import { attachmentEnum } from '@/component/shared/companies/pictureKinds';
import type { StoreRecord, StoreSubmission } from '@/services/expansionService';

export type StoreDraft = Omit<StoreSubmission, 'ogzCompanyId' | 'storeId' | 'attachmentList'>;

/** Of each kind of photo. */
const limits: Record<number, number> = { 4: 20, 5: 2, 6: 2, 7: 2 };
export const CONTRACT = 4;
export const photoKinds = attachmentEnum.map((kind) => ({ ...kind, most: limits[kind.key] }));

export const idsOf = ({ pictureMap }: StoreDraft, kind: number) =>
  (pictureMap?.[kind] ?? []).map(({ attachmentId }) => attachmentId);

export const withPhotos = (draft: StoreDraft, kind: number, ids: string[]): StoreDraft => ({
  ...draft,
  pictureMap: { ...draft.pictureMap, [kind]: ids.map((attachmentId) => ({ attachmentId, attachmentType: kind })) },
});

/** What the form begins with when a store is handed in again. */
export const draftOf = (store: StoreRecord): StoreDraft => ({
  name: store.name,
  area: store.area,
  signDateStart: store.signDateStart,
  signDateEnd: store.signDateEnd,
  annualRent: store.annualRent,
  countryId: store.countryId,
  countryName: store.countryName,
  tradeId: store.tradeId,
  tradeName: store.tradeName,
  address: store.address,
  gcjLongitude: store.gcjLongitude,
  gcjLatitude: store.gcjLatitude,
  pictureMap: store.pictureMap,
});

/** All photos, by the numbers of their kinds: a stored one knows its kind only from where it stands. */
export const attachmentsOf = (draft: StoreDraft) =>
  Object.keys(draft.pictureMap ?? {}).flatMap((kind) =>
    idsOf(draft, Number(kind)).map((attachmentId) => ({ attachmentId, attachmentType: Number(kind) })),
  );

/** The years may be left out; one day alone says nothing. */
export const hasAllFacts = (draft: StoreDraft) =>
  Boolean(
    draft.name &&
      String(draft.area ?? '') &&
      Boolean(draft.signDateStart) === Boolean(draft.signDateEnd) &&
      draft.countryName &&
      draft.tradeName &&
      draft.address &&
      draft.gcjLongitude,
  );

export const isComplete = (draft: StoreDraft) => hasAllFacts(draft) && idsOf(draft, CONTRACT).length > 0;
