/*
 * Takes reports that a listing is wrong and lets the deciders list, open and judge them. A report
 * becomes an approval of kind tipOffs in the shared world, with the house, causes, text and photos
 * under about and one step for those who decide. The examine endpoints read these approvals back
 * and show only the ones that isAuditOf accepts for the user. A decision goes to approvals.decide,
 * which receives the outcome and the reason.
 */
import { DEFAULT_API } from '@/core/api';
import { tipOffReasonList } from '@/core/tipOffReasons';
import type { TipOff as TipOffInput } from '@/services/houseUpkeepService';
import type { TipOffDecision, TipOffRecord, TipOffRow } from '@/services/tipOffExamineService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { picturesEntered, textRequired } from '../entered';
import { fileAt } from '../fileAddress';
import { type Approval, askedBy, waitingStep } from '../world/approvals';
import { type TipOff, tipOffs } from '../world/houseApprovals';
import { decidersAbout } from '../world/houseRights';
import { type HouseKind, isUnderContract } from '../world/houses';
import type { User } from '../world/people';
import { roomsOf } from './approvalHouses';
import { auditStatus, isAuditOf, refusalOf } from './auditRows';
import { houseNamed } from './houseRecord';

const MOST_PHOTOS = 3;

/**
 * Shared by the list and the detail, so both show the same status, picture and price. Price and
 * code are read from the house now, not as they were when the report was made.
 */
const rowOf = (task: Approval<TipOff>, call: Pick<Call, 'origin'>): TipOffRow => {
  const { house } = task.about;
  return {
    id: task.id,
    businessType: house.kind === 'trade' ? 0 : 1,
    status: auditStatus(task as Approval),
    imgUrl: fileAt(call, house.pictureIds[0]),
    name: house.community.name,
    houseCode: house.code,
    salePrice: house.price,
    createTime: dateTime(task.createdAt),
  };
};

/** Somebody reports a wrong listing: what he says is judged by the leaders of his store, or of the region. */
export const tipOffsArea: Area = ({ post, world }) => {
  const { approvals } = world;

  post<TipOffInput>(DEFAULT_API.HOUSE_TIP_OFF, ({ body, ids, user }) => {
    const house = houseNamed({ world, ids }, body.houseId);
    const text = textRequired(body.caseText, '问题描述为空，请填写');
    if (house.bank) fail('房源已无效');
    if (isUnderContract(house)) fail('该房源正在签约或已成交');
    // The same user cannot report a house again while his earlier report still has a waiting step.
    // Once that is decided he may, and other users are not held back by it.
    const isReported = approvals
      .ofKind(tipOffs)
      .some((task) => task.about.house === house && task.applicant === user && waitingStep(task));
    if (isReported) fail('您对该房源的举报正在审核中');
    // Filtering the known reasons, not the sent ones, drops unknown ids and repeats and keeps the
    // order of the list: known 1, 2, 3 with 3, 1, 3, 8 sent gives 1, 3. Which reasons are known
    // depends on whether the house is for sale or rent.
    const known = tipOffReasonList(house.kind === 'trade').map(({ id }) => id);
    approvals.open(tipOffs, {
      ...askedBy(user),
      type: 9,
      about: {
        house,
        causes: known.filter((id) => body.caseTypeList.includes(id)),
        text,
        photos: picturesEntered(world, body.uploadFileList, { most: MOST_PHOTOS }),
        calls: [],
      },
      content: `${house.community.name}（${house.code}）被举报信息不实`,
      steps: [decidersAbout(house, user)],
    });
  });

  post<Paged & { status: number | null }>(DEFAULT_API.POST_HOUSE_TIP_OFF_EXAMINE_LIST, (call) => {
    const { body, user } = call;
    // The status is worked out by rowOf, so that filter has to come after the mapping. A null
    // status compares the row with itself and lets all through; 0 is a real filter, because ??
    // replaces only null and undefined.
    const found = approvals
      .ofKind(tipOffs)
      .filter((task) => isAuditOf(task as Approval, user))
      .map((task) => rowOf(task, call))
      .filter(({ status }) => (body.status ?? status) === status);
    return pageOf(found, body);
  });

  // A report about the other kind of house, or one the user does not audit, fails as if it did not
  // exist.
  const reportAt = (id: string, user: User, kind: HouseKind) => {
    const task = approvals.readOf(tipOffs, id, user);
    return task.about.house.kind === kind && isAuditOf(task as Approval, user) ? task : fail('举报不存在');
  };

  post<{ id: string; businessType: number }>(DEFAULT_API.POST_HOUSE_TIP_OFF_EXAMINE_DETAIL, (call): TipOffRecord => {
    const { body, user } = call;
    const task = reportAt(body.id, user, body.businessType ? 'rent' : 'trade');
    const { house, causes, text, photos } = task.about;
    // id and businessType are taken out so that the spread below leaves them out of the detail.
    const { id, businessType, ...row } = rowOf(task, call);
    return {
      ...row,
      ...roomsOf(house),
      area: house.area,
      createBy: task.applicant.name,
      createId: house.roles.maintainer ?? '',
      causeList: causes,
      caseText: text,
      ownerPhone: house.ownerPhone,
      remark: refusalOf(task as Approval),
      uploadFileList: photos.map((photo) => fileAt(call, photo)),
    };
  });

  // Makes the handler for one kind of house, so a rental report cannot be decided through the sale
  // path. Despite the names of the paths, both take either outcome: status 1 passes the report and
  // any other value rejects it.
  const decide =
    (kind: HouseKind) =>
    ({ body: { id, status, remark }, user }: Call<TipOffDecision>) => {
      const task = approvals.readOf(tipOffs, id, user);
      if (task.about.house.kind !== kind) fail('举报不存在');
      const passed = status === 1;
      // A reason is required only for a rejection, and it is checked before the decision is made.
      if (!passed) textRequired(remark, '请输入驳回原因');
      approvals.decide(task as Approval, user, { passed, reason: remark });
    };
  post<TipOffDecision>(DEFAULT_API.POST_HOUSE_TIP_OFF_EXAMINE_TRADE_REJECT, decide('trade'));
  post<TipOffDecision>(DEFAULT_API.POST_HOUSE_TIP_OFF_EXAMINE_RENT_REJECT, decide('rent'));
};
