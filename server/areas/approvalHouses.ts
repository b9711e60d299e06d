import { DEFAULT_API } from '@/core/api';
import { houseLabel } from '@/core/utils/houseTags';
import type {
  BrightSpotRecord,
  HouseInvalidRecord,
  HouseLabelRecord,
  HouseProtectRecord,
  HouseVideoRecord,
  KeyReturnRecord,
} from '@/services/approvalRecords';
import type { Area, Call } from '../area';
import type { Approval } from '../world/approvals';
import { houseTags, houseVideos, protections, sellingPoints, withdrawals } from '../world/houseApprovals';
import type { House } from '../world/houses';
import { keyReturns } from '../world/keys';
import { storeOf } from '../world/stores';
import { detailHead } from './approvalRows';
import { dateTime, fileAt, videoRows } from './houseRows';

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

const countsOf = ({ parlors, bathrooms, kitchens }: House) => ({
  parlor: parlors,
  bathroom: bathrooms,
  kitchen: kitchens,
});

/** The answers disagree about the code of a sale. */
const saleIs = (code: number, { kind }: House) => (kind === 'trade' ? code : 1);

/** What approvals of changes to a house show. */
export const approvalHousesArea: Area = ({ get, world }) => {
  const { approvals } = world;
  const nameOf = (id = '') => world.accountById(id)?.name ?? '';
  const pictureOf = ({ pictureIds }: House, call: Call) => fileAt(call, pictureIds[0]);

  get(DEFAULT_API.GET_KEY_RETURN_DETAIL_INFO, (call): KeyReturnRecord => {
    const task = approvals.readOf(keyReturns, call.query.taskId, call.user);
    const { key, loan } = task.about;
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
        keyOwnerStore: storeOf(holder?.storeId ?? '')?.name,
        keyOwnerGroup: holder?.groupName,
      },
    };
  });

  /** A house that is to leave the market, or to be protected. */
  const applicationFor = (house: House, { applicant, createdAt }: Approval) => ({
    ...factsOf(house),
    ...countsOf(house),
    room: house.rooms,
    housePhotoId: house.pictureIds[0],
    houseType: saleIs(2, house),
    applyUserName: applicant.name,
    applyTime: dateTime(createdAt),
  });

  get(DEFAULT_API.GET_HOUSE_INVALID_DETAIL_INFO, ({ id, user }): HouseInvalidRecord => {
    const task = approvals.readOf(withdrawals, id, user);
    const { house } = task.about;
    const maintainUserName = nameOf(house.roles.maintainer);
    return { ...detailHead(task, user), houseInvalidInfo: { ...applicationFor(house, task), maintainUserName } };
  });

  get(DEFAULT_API.GET_APPROVAL_HOUSE_PROTECT_DETAIL, ({ id, user }): HouseProtectRecord => {
    const task = approvals.readOf(protections, id, user);
    const { house, reason } = task.about;
    const application = { storeName: storeOf(task.storeId)?.name, applyReason: reason };
    return { ...detailHead(task, user), houseInvalidInfo: { ...applicationFor(house, task), ...application } };
  });

  get(DEFAULT_API.GET_APPROVAL_HOUSE_LABEL_DETAIL, (call): HouseLabelRecord => {
    const task = approvals.readOf(houseTags, call.id, call.user);
    const { house, tags } = task.about;
    return {
      ...detailHead(task, call.user),
      ...factsOf(house),
      ...roomsOf(house),
      imgUrl: pictureOf(house, call),
      type: saleIs(2, house),
      processUserName: task.applicant.name,
      processTime: dateTime(task.createdAt),
      title: houseLabel(tags).join('、'),
    };
  });

  get(DEFAULT_API.GET_HOUSE_VIDEO_DETAIL_INFO, (call): HouseVideoRecord => {
    const task = approvals.readOf(houseVideos, call.id, call.user);
    const { house, videoId } = task.about;
    const { isValid, ...facts } = factsOf(house);
    const [{ videoThumbUrl, videoUrl }] = videoRows(call, [videoId]);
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
