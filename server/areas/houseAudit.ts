/*
 * Lists the applications to become maintainer of a house and records the decision on them. Both
 * routes start from what seenBy gives for the user, so an application he may not see is neither
 * listed nor decided. A decision is checked completely, then stored, and then told to the
 * applicant.
 */
import { DEFAULT_API } from '@/core/api';
import type { MaintainAuditRecord } from '@/services/maintainerService';
import { type Area, fail, type Paged, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { textRequired } from '../entered';
import type { MaintainApplication } from '../world/maintainApplications';
import { messageOfEnd } from '../world/messageTexts';
import { storeOf } from '../world/stores';
import { tell } from '../world/tell';
import { auditedHouse, codeAskedFor } from './auditRows';

const rowOf = (application: MaintainApplication): MaintainAuditRecord => {
  const { house, applicant, storeId } = application;
  return {
    ...auditedHouse(house),
    id: application.id,
    houseId: house.id,
    houseImg: house.pictureIds[0],
    status: application.status,
    applyName: applicant.name,
    storeName: storeOf(storeId)?.name ?? '',
    createTime: dateTime(application.createdAt),
    checkTime: dateTime(application.checkedAt),
    applyReason: application.reason,
    rejectReason: application.rejectReason,
  };
};

/** Audits of wrong listings, maintainers and survey photos. */
export const houseAuditArea: Area = ({ post, world }) => {
  const { maintainApplications } = world;

  post<Paged & { type: number; status: number | null; houseCode: string | null }>(
    DEFAULT_API.POST_MAINTAIN_AUDIT_LIST,
    ({ body, user }) => {
      // Type 1 is rent; every other value, also a missing one, is taken as trade.
      const kind = Number(body.type) === 1 ? 'rent' : 'trade';
      // A status of null compares each application's status with itself, so all pass. 0 still
      // filters, because ?? replaces only null and undefined.
      const found = maintainApplications
        .seenBy(user)
        .filter(
          ({ house, status }) =>
            house.kind === kind && (body.status ?? status) === status && house.code.includes(codeAskedFor(body)),
        );
      return pageOf(found, body, rowOf);
    },
  );

  post<{ id: string; status: number; rejectReason?: string }>(DEFAULT_API.POST_MAINTAIN_AUDIT, ({ body, user }) => {
    const application = maintainApplications.seenBy(user).find(({ id }) => id === body.id) ?? fail('申请不存在');
    // Seeing is not deciding: an applicant finds his own application above and is stopped here.
    if (!maintainApplications.decidesOn(application, user)) fail('暂无权限');
    const isPassed = body.status === 1;
    // Anything but status 1 is a rejection and needs a reason. This runs before decide, so a
    // missing reason leaves the application waiting.
    const reason = isPassed ? '' : textRequired(body.rejectReason, '请输入驳回原因');
    maintainApplications.decide(application, isPassed, reason);
    const { house, applicant } = application;
    const content = `${house.community.name}（${house.code}）维护人申请`;
    tell(world, [applicant], '系统消息', messageOfEnd({ about: { house }, content }, { passed: isPassed, reason }));
  });
};
