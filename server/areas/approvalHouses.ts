/*
 * Builds the records that approvals about a house show, such as key returns, reports, withdrawals
 * and videos. Each handler reads its task by kind, id and user, takes the house from `task.about`
 * and spreads small groups of house fields after `detailHead`. The groups exist because the
 * records want the same facts under different names, so a handler picks the group that fits and
 * renames what is left.
 */
import { DEFAULT_API } from '@/core/api';
import { houseLabel } from '@/core/utils/houseTags';
import type {
  BrightSpotRecord,
  FloorPlanRecord,
  HouseInvalidRecord,
  HouseLabelRecord,
  HouseProtectRecord,
  HouseReportRecord,
  HouseVideoRecord,
  KeyReturnRecord,
  ReportedCall,
  VoiceVerificationRecord,
} from '@/services/approvalRecords';
import { type Area, type Call, type Paged, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import type { Approval } from '../world/approvals';
import {
  houseTags,
  planCorrections,
  protections,
  type RecordedCall,
  sellingPoints,
  tipOffs,
  voiceProofs,
  withdrawals,
} from '../world/houseApprovals';
import { houseVideos } from '../world/houseFilms';
import type { House } from '../world/houses';
import { keyReturns } from '../world/keys';
import { groupNameIn, storeIn } from '../world/organization';
import { storeOf } from '../world/stores';
import { detailHead } from './approvalRows';
import { filmRow, unitOf } from './houseRows';

/**
 * Shared by most records below, so a renamed key here reaches all that spread it. `isValid` is 0
 * for a house with `bank` set and 1 otherwise.
 */
const factsOf = ({ id, code, area, price, community, bank }: House) => ({
  houseId: id,
  houseCode: code,
  estateName: community.name,
  area,
  salePrice: price,
  isValid: bank ? 0 : 1,
});

export const roomsOf = ({ rooms, parlors, bathrooms, kitchens }: House) => ({
  houseTypeRooms: rooms,
  houseTypeParlor: parlors,
  houseTypeBathroom: bathrooms,
  houseTypeKitchen: kitchens,
});

/**
 * Leaves the number of rooms out, because the records that use it disagree on that name: some say
 * `room`, others `rooms`. Each adds it itself.
 */
const countsOf = ({ parlors, bathrooms, kitchens }: House) => ({
  parlor: parlors,
  bathroom: bathrooms,
  kitchen: kitchens,
});

/** The answers disagree about the code of a sale. */
const saleIs = (code: number, { kind }: House) => (kind === 'trade' ? code : 1);

/** What approvals of changes to a house show. */
export const approvalHousesArea: Area = ({ get, post, world }) => {
  const { approvals } = world;
  // A role that nobody holds gives no id, and an id may match no account; both end in an empty
  // name rather than an error.
  const nameOf = (id = '') => world.accountById(id)?.name ?? '';
  // The first picture stands for the house; with no pictures the id passed on is undefined.
  const pictureOf = ({ pictureIds }: House, call: Call) => fileAt(call, pictureIds[0]);

  get(DEFAULT_API.GET_KEY_RETURN_DETAIL_INFO, (call): KeyReturnRecord => {
    // The task id comes from the query as `taskId`, unlike most handlers here, which use
    // `call.id`.
    const task = approvals.readOf(keyReturns, call.query.taskId, call.user);
    const { key, loan } = task.about;
    // Two sources meet in this record: the store's name comes from where the key is kept, the
    // owner's details from whoever has the house's `key` role. Without such a person the owner's
    // fields stay undefined.
    const holder = world.accountById(key.house.roles.key ?? '');
    return {
      ...detailHead(task, call.user),
      houseKeyInfoVO: {
        ...factsOf(key.house),
        ...roomsOf(key.house),
        imgUrl: pictureOf(key.house, call),
        houseType: saleIs(0, key.house),
        borrowTime: dateTime(loan.takenAt),
        shopSpace: storeOf(key.storeId)?.name,
        keyOwnerName: holder?.name,
        keyOwnerStore: holder && storeIn(holder, key.house.community.area.region)?.name,
        keyOwnerGroup: holder && groupNameIn(holder, key.house.community.area.region),
      },
    };
  });

  // Shared by the list of reported calls and the voice verification, so both name the recording
  // and its length alike.
  const callRow = ({ recordingId, seconds }: RecordedCall, call: Call) => ({
    voiceUrl: fileAt(call, recordingId),
    times: seconds,
  });

  get(DEFAULT_API.GET_HOUSE_REPORT_DETAIL_INFO, (call): HouseReportRecord => {
    const task = approvals.readOf(tipOffs, call.id, call.user);
    const { house, causes, text, photos, calls } = task.about;
    // Takes `estateName` out of the spread, as this record carries the community under `name`.
    const { estateName, ...facts } = factsOf(house);
    return {
      ...detailHead(task, call.user),
      houseInformInfo: {
        ...facts,
        ...roomsOf(house),
        id: task.id,
        name: estateName,
        imgUrl: pictureOf(house, call),
        businessType: saleIs(0, house),
        createBy: task.applicant.name,
        coreInfoMama: nameOf(house.roles.maintainer),
        createTime: dateTime(task.createdAt),
        causeList: causes,
        caseText: text,
        uploadFileList: photos.map((id) => fileAt(call, id)),
        isPhoneRecord: calls.length > 0,
      },
    };
  });

  post<Paged & { informId: string }>(DEFAULT_API.POST_HOUSE_REPORT_VOICE_LIST, (call) => {
    // Reads the task again with the user, so the list of calls is subject to the same lookup as
    // the report it belongs to.
    const { calls } = approvals.readOf(tipOffs, call.body.informId, call.user).about;
    // Rows are made before the page is cut, so `index` counts through the whole list and `subId`
    // stays the same on whichever page a call appears. The first call of report X is `X-0`.
    const rows = calls.map(
      (one, index): ReportedCall => ({
        ...callRow(one, call as Call<never>),
        subId: `${call.body.informId}-${index}`,
        userName: one.caller.name,
        callTime: dateTime(one.at),
      }),
    );
    return pageOf(rows, call.body);
  });

  get(DEFAULT_API.GET_HOUSE_VERIFY_DETAIL, (call): VoiceVerificationRecord => {
    const task = approvals.readOf(voiceProofs, call.query.taskId, call.user);
    // The recording is renamed to `proof` because `call` already means the request here.
    const { house, call: proof } = task.about;
    return {
      ...detailHead(task, call.user),
      houseManagerVerifyVO: {
        ...callRow(proof, call),
        ...countsOf(house),
        timeId: task.id,
        businessType: saleIs(0, house),
        houseId: house.id,
        houseImgId: house.pictureIds[0],
        houseName: house.community.name,
        houseCode: house.code,
        rooms: house.rooms,
        houseArea: house.area,
        housePrice: house.price,
        block: house.building.index,
        cell: unitOf(house),
        floor: String(house.floor),
        doorplate: house.door,
        createBy: task.applicant.name,
        storeName: storeOf(task.storeId)?.name,
        createTime: dateTime(task.createdAt),
      },
    };
  });

  /** A house that is to leave the market, to be protected or to get another floor plan. */
  const applicationFor = (house: House, { applicant, createdAt }: Approval) => ({
    ...factsOf(house),
    ...countsOf(house),
    room: house.rooms,
    housePhotoId: house.pictureIds[0],
    houseType: saleIs(2, house),
    applyUserName: applicant.name,
    maintainUserName: nameOf(house.roles.maintainer),
    applyTime: dateTime(createdAt),
  });

  get(DEFAULT_API.GET_HOUSE_INVALID_DETAIL_INFO, ({ id, user }): HouseInvalidRecord => {
    const task = approvals.readOf(withdrawals, id, user);
    // `applicationFor` takes the task as well as the house, since the applicant and the time
    // belong to the task. Its `houseType` is 2 for a sale and 1 otherwise, whereas records that
    // pass 0 give 0 and 1.
    return { ...detailHead(task, user), houseInvalidInfo: applicationFor(task.about.house, task) };
  });

  get(DEFAULT_API.GET_APPROVAL_HOUSE_TYPE_DIAGRAM_DETAIL, (call): FloorPlanRecord => {
    const task = approvals.readOf(planCorrections, call.id, call.user);
    const { house, text, planId } = task.about;
    // A correction may come with words alone; then `imageArray` is an empty list, not a list with
    // an undefined address.
    const correction = { feedback: text, imageArray: planId ? [fileAt(call, planId)] : [] };
    return {
      ...detailHead(task, call.user),
      estateHouseImgCorrectPageVO: { ...applicationFor(house, task), ...correction },
    };
  });

  get(DEFAULT_API.GET_APPROVAL_HOUSE_PROTECT_DETAIL, ({ id, user }): HouseProtectRecord => {
    const task = approvals.readOf(protections, id, user);
    const { house, reason } = task.about;
    // Goes into `houseInvalidInfo`, the same key that withdrawals use, with the store and the
    // reason added.
    const application = { storeName: storeOf(task.storeId)?.name, applyReason: reason };
    return { ...detailHead(task, user), houseInvalidInfo: { ...applicationFor(house, task), ...application } };
  });

  get(DEFAULT_API.GET_APPROVAL_HOUSE_LABEL_DETAIL, (call): HouseLabelRecord => {
    const task = approvals.readOf(houseTags, call.id, call.user);
    const { house, tags, remark } = task.about;
    return {
      ...detailHead(task, call.user),
      ...factsOf(house),
      ...roomsOf(house),
      imgUrl: pictureOf(house, call),
      type: saleIs(2, house),
      processUserName: task.applicant.name,
      processTime: dateTime(task.createdAt),
      title: houseLabel(tags).join('、'),
      remark,
    };
  });

  get(DEFAULT_API.GET_HOUSE_VIDEO_DETAIL_INFO, (call): HouseVideoRecord => {
    const task = approvals.readOf(houseVideos, call.id, call.user);
    const { house, film } = task.about;
    // Splits off `isValid` because the video record calls it `houseIsValid`; the remaining facts
    // are spread unchanged.
    const { isValid, ...facts } = factsOf(house);
    const { videoThumbUrl, videoUrl } = filmRow(film, call);
    return {
      ...detailHead(task, call.user),
      videoAuditPageOutVO: {
        ...facts,
        ...countsOf(house),
        rooms: house.rooms,
        imgUrl: pictureOf(house, call),
        houseType: saleIs(0, house),
        houseIsValid: isValid,
        estateAddress: house.community.address,
        userName: task.applicant.name,
        userPhone: task.applicant.phone,
        createTime: dateTime(task.createdAt),
        videoThumbUrl,
        videoUrl,
        status: 1,
      },
    };
  });

  get(DEFAULT_API.GET_HOUSE_CHARACTERISTIC_DETAIL, (call): BrightSpotRecord => {
    // The title is put together from the house, for example `… 3室2厅` for three rooms and two
    // parlors, while `core` is what the task itself proposes.
    const task = approvals.readOf(sellingPoints, call.id, call.user);
    const { house, core } = task.about;
    return {
      ...detailHead(task, call.user),
      info: {
        ...factsOf(house),
        ...roomsOf(house),
        imgUrl: pictureOf(house, call),
        createBy: task.applicant.name,
        houseMaintainName: nameOf(house.roles.maintainer),
        createTime: dateTime(task.createdAt),
        title: `${house.community.name} ${house.rooms}室${house.parlors}厅`,
        core,
      },
    };
  });
};
