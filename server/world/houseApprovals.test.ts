/*
 * Opens approvals of three kinds about trade houses in one shared world and lets a manager judge
 * them. Each row of the table names the field that a pass must change and its value afterwards. A
 * rejection comes first and must leave that field as it was, then a second request for the same
 * house is passed.
 */
import { type ApprovalKind, askedBy } from './approvals';
import * as kinds from './houseApprovals';
import type { House } from './houses';
import { takePost } from './people';
import { World } from './world';

const world = new World();
const [agent, manager] = ['luyuan', 'zhoumin'].map((name) => world.account(name)!);
const houses = world.housesOf('trade', 'sz');

test.each<[string, ApprovalKind<never>, object, (house: House) => unknown, unknown]>([
  ['protected', kinds.protections, { reason: '' }, (house) => house.isProtected, true],
  ['in the data bank', kinds.tipOffs, { causes: [2], text: '', photos: [], calls: [] }, ({ bank }) => bank?.status, 4],
  ['shown with its plan', kinds.planCorrections, { planId: 'plan-1' }, ({ floorPlanId }) => floorPlanId, 'plan-1'],
])('a house is %s once its task was passed, and not after a rejection', (_name, kind, about, stateOf, expected) => {
  // Taken off the end of the list, so no two rows work on the same house.
  const house = houses.pop()!;
  Object.assign(house, { isProtected: false, proofEndsAt: 1 });
  const before = stateOf(house);
  const ask = () =>
    world.approvals.open(kind as ApprovalKind<object>, {
      type: 45,
      ...askedBy(takePost(agent)),
      about: { house, ...about },
      content: '',
    });
  world.approvals.decide(ask(), takePost(manager), { passed: false });
  expect(stateOf(house)).toEqual(before);
  world.approvals.decide(ask(), takePost(manager), { passed: true });
  expect(stateOf(house)).toEqual(expected);
  // Without this, a house that had the value from the start would pass unnoticed.
  expect(expected).not.toEqual(before);
});
