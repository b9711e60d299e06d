/*
 * Pins down which actions a role gets at a given state of an order, and how its pictures are split
 * into cover, floor plans and rooms.
 */
import type { SurveyStatus } from '@/core/surveyStatus';
import { actionsFor, picturesOf } from './rules';

/**
 * `actions` is the expected list joined by spaces, so a case checks the order of the actions too.
 * That order matters because the button bar enlarges the last one.
 */
type Case = [role: string, roleNum: string, status: SurveyStatus, surveyType: 0 | 1, actions: string];

test.each<Case>([
  ['SK', '210', 0, 0, 'move giveUp start'],
  ['SK', '210', 10, 0, 'end'],
  ['SK', '210', 20, 0, ''],
  ['SK', '210', 20, 1, 'makeVr'],
  ['SK', '210', 21, 1, ''],
  ['SKM', '220', 0, 0, ''],
  ['SKM', '220', 25, 1, 'cancel'],
  ['SKM', '220', 30, 0, 'feedback'],
  ['SKM', '220', 40, 0, ''],
  ['SKM', '220', 50, 0, ''],
  ['A', '040', 0, 0, 'giveUp'],
  ['A', '040', 10, 0, ''],
  ['SA', '001', 0, 0, ''],
])('%s (%s) at state %p, type %p: %s', (role, roleNum, status, surveyType, actions) =>
  expect(actionsFor({ role, roleNum, status, surveyType }).join(' ')).toBe(actions),
);

test('a picture that two rooms have shows once; floor plans and the cover stand apart', () => {
  const rooms = [
    { roomName: 1, images: [{ cellImgUrl: 'cover', isTitle: true }, { cellImgUrl: 'a' }, { cellImgUrl: '' }] },
    { roomName: 2, images: [{ cellImgUrl: 'a' }, { cellImgUrl: 'b' }] },
    { roomName: 0, images: [{ cellImgUrl: 'plan' }] },
  ];
  // The title picture wins over `vrShowUrl`, and "a" comes out once although rooms 1 and 2 both
  // have it.
  expect(picturesOf({ tradeSurveyImageTotalVO: rooms, vrShowUrl: 'shown' }, 'usual')).toEqual({
    cover: 'cover',
    floorPlans: ['plan'],
    rooms: ['a', 'b'],
  });
  // The usual cover steps in only for an order that has a tour.
  expect(picturesOf({ vrUrl: 'tour' }, 'usual').cover).toBe('usual');
  expect(picturesOf({}, 'usual').cover).toBe('');
});
