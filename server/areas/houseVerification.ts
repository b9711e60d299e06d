/*
 * Lets agents prove that the houses they maintain are on offer, and lets reviewers refuse recorded
 * calls. A task is not stored by itself: it is derived from the house through `proofState` and
 * goes by the house's id. Requests narrow step by step, from `ownTask` to `openTask` to
 * `taskOfOwner`, before a code or a call link is made. A right code ends the proof at once,
 * whereas an answered call is handed in and waits for a decision, and its refusal is listed among
 * the rejections.
 */
import { DEFAULT_API } from '@/core/api';
import type {
  VerificationTask,
  VerifiedHouse,
  VerifyRejectReason,
  VerifyWays,
  VoiceProof,
} from '@/services/houseVerificationService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { textRequired } from '../entered';
import { type Approval, canDecide } from '../world/approvals';
import { handInCall, voiceProofs } from '../world/houseApprovals';
import { endProof, isColleaguesPhone, proofOf, proofState } from '../world/houseProofs';
import type { House } from '../world/houses';
import type { Account, User } from '../world/people';
import { privacyNumber } from '../world/privacyNumbers';
import { storeOf } from '../world/stores';
import { unitOf } from './houseRows';

/**
 * One message for both a wrong and an expired code, so the reply does not tell which it was.
 */
const WRONG_CODE = '验证码错误或已过期';

/** The codes of a task and of its review. */
const states = { open: [0, 0], inReview: [0, 2], ended: [1, 1], overdue: [2, 0] } as const;

const factsOf = (house: House) => ({
  houseId: house.id,
  businessType: house.kind === 'trade' ? (0 as const) : (1 as const),
  houseName: house.community.name,
  houseCode: house.code,
  houseImgId: house.pictureIds[0],
  rooms: house.rooms,
  parlor: house.parlors,
  bathroom: house.bathrooms,
  area: house.area,
  price: house.price,
});

/** There is one task a house, which goes by the house's id. */
function taskRow(house: House): VerificationTask | undefined {
  // A house without a proof state has no task and yields no row. Otherwise the state becomes a
  // pair of codes: 'inReview' gives `taskStatus` 0 and `examinStatus` 2.
  const state = proofState(house);
  if (!state) return undefined;
  const [taskStatus, examinStatus] = states[state];
  return {
    id: house.id,
    ...factsOf(house),
    tags: house.tags,
    createTime: dateTime(house.createdAt),
    houseExpirationTime: dateTime(house.proofEndsAt),
    taskStatus,
    examinStatus,
    reasonsOfProof: house.proof?.isFromStock ? 0 : 1,
    remarks: house.proof?.rejections[0]?.remark ?? '',
  };
}

/**
 * Takes the first moment that exists, in this order: dropped, handed in for review, proven,
 * created.
 */
const workedOnAt = ({ bank, proof, createdAt }: House) =>
  bank?.droppedAt ?? proof?.review?.at ?? proof?.provenAt ?? createdAt;

/** What was worked on last comes first, but first of all what ends next. */
const byUrgency = (one: House, other: House) =>
  (one.proofEndsAt ?? 0) - (other.proofEndsAt ?? 0) || workedOnAt(other) - workedOnAt(one);

const isMaintainedBy = ({ roles }: House, { id }: Account) => roles.maintainer === id;

/** Proving that a listed house is on offer. */
export const houseVerificationArea: Area = ({ get, post, world }) => {
  const { approvals, houses, links, sms } = world;

  // A house that is unknown, has no task or belongs to another maintainer gives the same message,
  // so the reply does not reveal which of these applies.
  const ownTask = (id: unknown, user: User) => {
    const house = houses.get(String(id));
    return house && proofState(house) && isMaintainedBy(house, user) ? house : fail('验真任务不存在');
  };
  // Giving proof is possible only while the task is open; one in review, ended or overdue is
  // refused here.
  const openTask = (id: unknown, user: User) => {
    const house = ownTask(id, user);
    return proofState(house) === 'open' ? house : fail('该任务当前无需举证');
  };

  post<Paged & { taskStatus?: number[]; examinStatus?: number }>(DEFAULT_API.HOUSE_VERIFY_LIST, ({ body, user }) => {
    const own = [...houses.values()].filter((house) => isMaintainedBy(house, user)).sort(byUrgency);
    // `flatMap` with an empty array drops the houses that have no task, and the order of the sort
    // is kept.
    const rows = own.flatMap((house) => taskRow(house) ?? []);
    const { taskStatus, examinStatus } = body;
    // A filter that is left out lets every row pass. With `taskStatus` [0] and `examinStatus` 0, a
    // row in review (0, 2) passes the first test and fails the second.
    const found = rows.filter(
      (row) =>
        (taskStatus?.includes(row.taskStatus) ?? true) &&
        (examinStatus === undefined || examinStatus === row.examinStatus),
    );
    return pageOf(found, body);
  });

  get(DEFAULT_API.GET_OBTAIN_LIST_VERIFICATION, ({ id, user }): VerifiedHouse => {
    const house = ownTask(id, user);
    return {
      houseCode: house.code,
      houseType: house.kind === 'trade' ? 1 : 2,
      houseName: house.community.name,
      block: house.building.index,
      cell: unitOf(house),
      floor: house.floor,
      doorplate: house.door,
    };
  });
  get(
    DEFAULT_API.HOUSE_VERIFY_WAYDATA,
    (): VerifyWays => ({
      phone: true,
      sms: true,
      uploadWrittenAuthorization: true,
      uploadHouseRoomAndIdentityInfo: true,
    }),
  );

  post<Paged & { houseVerifyId: string }>(DEFAULT_API.HOUSE_VERIFY_REJECTEDREASONS, ({ body, user }) => {
    // `ownTask` and not `openTask`, so that the reasons can still be read after the task has moved
    // on.
    const { rejections } = proofOf(ownTask(body.houseVerifyId, user));
    return pageOf(
      rejections,
      body,
      ({ at, way, remark }): VerifyRejectReason => ({ createTime: dateTime(at), verifyWay: way, remark }),
    );
  });

  post<{ houseId: string }>(DEFAULT_API.POST_PHONE_NUMBER, ({ body, user }) => openTask(body.houseId, user).ownerPhone);

  // A code or call to a staff member's number would prove nothing about the owner. The check runs
  // on each request, since the number on the house may change between sending a code and typing it
  // in.
  const taskOfOwner = (id: unknown, user: User) => {
    const house = openTask(id, user);
    return isColleaguesPhone(world, house.ownerPhone) ? fail('业主号码为在职人员的号码，请上传证件验真') : house;
  };

  // Ties a code to its house. Without it, a code sent for one house would also prove another with
  // the same owner's number.
  const purposeOf = ({ id }: House) => `proof ${id}`;
  post<{ verifyInfoId: string }>(DEFAULT_API.POST_SENDSMS_VERIFICATION, ({ body, user }) => {
    const house = taskOfOwner(body.verifyInfoId, user);
    sms.send(house.ownerPhone, purposeOf(house));
  });
  post<{ verifyInfoId: string; code: string }>(DEFAULT_API.POST_VERIFY_VERIFICATION, ({ body, user }) => {
    const house = taskOfOwner(body.verifyInfoId, user);
    // The number comes from the house and never from the request, so naming another phone has no
    // effect.
    if (!sms.take(house.ownerPhone, body.code, purposeOf(house))) fail(WRONG_CODE);
    endProof(house);
  });

  /** Nobody can be called here: opening the address stands for the owner's answer. */
  const callLinkOf = (house: House, caller: User) => {
    const { storeId } = caller;
    const proof = proofOf(house);
    // Asking again before the owner answers reuses the link, together with the caller and store it
    // was created for.
    proof.callLink ??= links.create({
      title: '业主验真电话',
      lines: [`房源编号：${house.code}`, `经纪人：${caller.name}`],
      done: '通话已结束',
      act() {
        // Cleared before the checks below, so that the next request makes a new link even if this
        // answer comes too late to count.
        proof.callLink = undefined;
        // The link can outlive its task: the house may have a new proof by now, or the task may be
        // in review, ended or overdue. Such an answer adds no call.
        if (house.proof !== proof || proofState(house) !== 'open') return;
        handInCall(world, house, { recordingId: 'recording-38', seconds: 38, caller, at: Date.now() }, { storeId });
      },
    });
    return proof.callLink;
  };
  // The owner gets the link at the privacy number, and the agent sees that number instead of the
  // real one.
  post<{ houseVerifyId: string }>(DEFAULT_API.POST_PRIVACY_NUMBER, ({ body, user, origin }) => {
    const house = taskOfOwner(body.houseVerifyId, user);
    const number = privacyNumber(house.ownerPhone);
    sms.sendLink(number, '打开以下地址即接听验真电话', `${origin}${callLinkOf(house, user)}`);
    return number;
  });

  /** A call stays out once its house has left the market: another one may prove it later. */
  const callsFor = (user: User) =>
    approvals
      .ofKind(voiceProofs)
      .filter((task) => canDecide(task as Approval, user))
      .filter(({ about: { house, call } }) => house.proof?.review?.evidence === call);

  post(DEFAULT_API.HOUSE_VERIFY_PHONEINFO, (call) => {
    // `voiceRow` is declared further down, which works because this handler runs only on a
    // request, after the area has been set up.
    const rows = callsFor(call.user).map((task): VoiceProof => voiceRow(task, call));
    return pageOf(rows, call.body);
  });
  // Caller and store come from the task handed in, so the row names who made the call and not who
  // maintains the house now.
  const voiceRow = (
    { about, applicant, storeId }: ReturnType<typeof callsFor>[number],
    { origin }: Call,
  ): VoiceProof => ({
    id: about.house.id,
    ...factsOf(about.house),
    voiceUrl: `${origin}/img/${about.call.recordingId}`,
    times: about.call.seconds,
    callTime: dateTime(about.call.at),
    createBy: applicant.name,
    createByPhone: applicant.phone,
    storeName: storeOf(storeId)?.name,
  });
  post<{ houseVerifyId: string; remark: string }>(DEFAULT_API.HOUSE_VERIFY_REJECTED, ({ body, user }) => {
    // Searching `callsFor` is also the permission check: a call already judged, replaced or not
    // for this user to decide is simply not found.
    const task = callsFor(user).find(({ about }) => about.house.id === body.houseVerifyId) ?? fail('该录音已被处理');
    // A refusal needs a reason, because the agent reads it later among the rejections.
    const reason = textRequired(body.remark, '请输入驳回原因');
    approvals.decide(task as Approval, user, { passed: false, reason });
  });
};
