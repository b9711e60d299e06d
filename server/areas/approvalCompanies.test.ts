import { DEFAULT_API } from '@/core/api';
import type { AreaTools, Call } from '../area';
import { companyReviews, storeReviews } from '../world/companyApplications';
import { World } from '../world/world';
import { approvalCompaniesArea } from './approvalCompanies';

const world = new World();
const routes = new Map<string, (call: Call) => unknown>();
approvalCompaniesArea({ get: (path, handler) => void routes.set(path, handler as never), world } as AreaTools);

const { approvals } = world;

test.each([
  ['company', DEFAULT_API.TZ_GET_COMPANY_DETAILS, approvals.ofKind(companyReviews)[0]],
  ['store', DEFAULT_API.TZ_GET_STORE_DETAILS, approvals.ofKind(storeReviews)[0]],
])('the papers of a %s that applies are for those alone who have its task', (_, path, { applicant, about }) => {
  const read = (loginName: string) =>
    routes.get(path)!({ world, id: about.id, user: world.account(loginName) } as unknown as Call);
  for (const reader of ['mengqinghua', applicant.loginName]) expect(read(reader)).toMatchObject({ name: about.name });
  for (const stranger of ['luyuan', 'fumingyuan']) expect(() => read(stranger)).toThrow('暂无权限');
});
