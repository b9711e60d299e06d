/*
 * Checks who may read the papers of an applying company or store, using the first task of each
 * kind in a new world.
 */
import { DEFAULT_API } from '@/core/api';
import { answersOf } from '../answersOf';
import { companyReviews, storeReviews } from '../world/companyApplications';
import { World } from '../world/world';
import { approvalCompaniesArea } from './approvalCompanies';

const world = new World();
const answer = answersOf(world, approvalCompaniesArea);

const { approvals } = world;

test.each([
  ['company', DEFAULT_API.TZ_GET_COMPANY_DETAILS, approvals.ofKind(companyReviews)[0]],
  ['store', DEFAULT_API.TZ_GET_STORE_DETAILS, approvals.ofKind(storeReviews)[0]],
])('the papers of a %s that applies are for those alone who have its task', (_, path, { applicant, about }) => {
  const read = (loginName: string) => answer(path, { ids: [about.id], user: world.account(loginName) });
  for (const reader of ['mengqinghua', applicant.loginName]) expect(read(reader)).toMatchObject({ name: about.name });
  // The call is wrapped in a function so that `expect` can catch the error; called directly, it
  // would end the test before the comparison.
  for (const stranger of ['luyuan', 'fumingyuan']) expect(() => read(stranger)).toThrow('暂无权限');
});
