/*
 * Checks when a draft has all its facts, when it is complete, and how its photos are turned into
 * attachments.
 */
import { attachmentsOf, hasAllFacts, isComplete, type StoreDraft, withPhotos } from './storeDraft';

/**
 * The area is 0 on purpose of the first case: a zero counts as entered, an empty text does not.
 */
const draft: StoreDraft = {
  name: '方塔店',
  area: 0,
  countryName: '常熟市',
  tradeName: '虞山',
  address: '方塔东街 62 号',
  gcjLongitude: 120.7,
};

test.each<[Partial<StoreDraft>, boolean]>([
  [{}, true],
  [{ area: '' }, false],
  [{ signDateStart: '2026-3-7' }, false],
  [{ signDateStart: '2026-3-7', signDateEnd: '2029-3-6' }, true],
  [{ tradeName: '' }, false],
  [{ gcjLongitude: undefined }, false],
])('a store with %p has all facts: %p', (part, expected) => expect(hasAllFacts({ ...draft, ...part })).toBe(expected));

test('the contract is needed, and each photo goes with the kind that it stands under', () => {
  const withSign = withPhotos(draft, 5, ['sign']);
  expect(isComplete(withSign)).toBe(false);
  // Has no attachmentType, so the 4 expected below can come only from the key it is stored under.
  const stored = [{ attachmentId: 'contract' }] as NonNullable<StoreDraft['pictureMap']>[string];
  const whole = { ...withSign, pictureMap: { ...withSign.pictureMap, 4: stored } };
  expect(isComplete(whole)).toBe(true);
  expect(attachmentsOf(whole)).toEqual([
    { attachmentId: 'contract', attachmentType: 4 },
    { attachmentId: 'sign', attachmentType: 5 },
  ]);
});
