/*
 * Drives the colleagues area through `answer` against one world shared by the tests: the
 * organisation tree, the role shown in a group, and the look-up of practice numbers. What a test
 * changes in the world is still there for the next one. Expected values come from the world's own
 * functions, so the replies are compared with the data they are made of.
 */
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { OrgLevelNode, OrgMember } from '@/services/personalCenterService';
import type { QualificationRecord } from '@/services/qualificationService';
import { answersOf } from '../answersOf';
import { organizationOf, peopleIn } from '../world/organization';
import { takePost } from '../world/people';
import { matchLicence } from '../world/qualifications';
import { regionOf } from '../world/regions';
import { World } from '../world/world';
import { colleaguesArea } from './colleagues';

const world = new World();
const answer = answersOf(world, colleaguesArea);
const [user, colleague] = ['luyuan', 'xujianing'].map((name) => world.account(name)!);

/**
 * A body may override the page and size given here. A reply without data counts as no rows.
 */
const rowsOf = <Row>(path: string, region: string, body: object) =>
  answer<PagedListReply<Row>>(path, { user, region, body: { page: 1, size: 1000, ...body } }).data ?? [];

/**
 * Asks for one level, lists the members of each leaf and descends into the other nodes. The
 * recursion ends because each path reaches a leaf.
 */
function membersBelow(region: string, parentId: string): OrgMember[] {
  const nodes = rowsOf<OrgLevelNode>(DEFAULT_API.ORGANIZATIONAL_STRUCTURE_LEVEL, region, { parentId });
  return nodes.flatMap(({ mainId, isLeaf }) =>
    isLeaf
      ? rowsOf<OrgMember>(DEFAULT_API.ORGANIZATIONAL_STRUCTURE_USERS, region, { storeId: mainId })
      : membersBelow(region, mainId),
  );
}

test.each(['sz', 'wx'])('who walks the whole organisation of %s meets everybody once', (region) => {
  const ids = membersBelow(region, regionOf(region).cityCode).map(({ id }) => id);
  const expected = peopleIn(organizationOf(world, region)).map(({ id }) => id);
  // Duplicates are kept in both sorted copies, so a person met twice fails as surely as one
  // missed.
  expect([...ids].sort()).toEqual([...expected].sort());
});

test('a colleague stands in his group as what he is there, whatever he works as at present', () => {
  takePost(user, user.posts[1]);
  const [row] = rowsOf<OrgMember>(DEFAULT_API.ORGANIZATIONAL_STRUCTURE_USERS, 'sz', { storeId: user.groupId }).filter(
    ({ id }) => id === user.id,
  );
  expect(row).toMatchObject({ roleName: '经纪人', structureRole: '经纪人' });
  takePost(user);
});

test.each([
  ['of its own', '3205999999999', 3, '资质证书已匹配'],
  ['that the archive lacks', '1234', 2, '资质证书未匹配'],
  ['of a colleague', colleague.practiceNumber, 2, '资质证书未匹配'],
])('a practice number %s is looked up, and its owner hears of it', (_which, code, status, title) => {
  // Without the icon he comes to the form by the badge beside his name.
  const user = world.staff.find(({ posts: [{ role }] }) => role === 'SK')!;
  const stateOf = () => answer<QualificationRecord>(DEFAULT_API.QUALIFICATION_DETAIL, { user, ids: [user.id] }).status;
  answer(DEFAULT_API.SUBMIT_QUALIFICATION, { user, body: { code } });
  // Submitting leaves the number waiting at 1; the result appears after `matchLicence` has run.
  expect(stateOf()).toBe(1);
  matchLicence(world, user);
  expect(stateOf()).toBe(status);
  expect(world.messages(user.id)[0].title).toBe(title);
});
