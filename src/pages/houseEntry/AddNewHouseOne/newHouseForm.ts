/*
 * Holds the answers for a new house and turns them into start values, faults and the request. The
 * sale flag is handed in from outside and decides with rentalType whether a room belongs to the
 * house. Because faultOf and inputOf both ask isShared, the room is checked in just the cases in
 * which it is sent. inputOf counts on a form that has passed faultOf, since it does not check for
 * gaps itself.
 */
import { Validators } from '@/core/Validators';
import type { DoorAddress } from '@/services/estateService';
import type { NewHouseInput } from '@/services/houseEntryRecords';
import type { Clue } from '../AddNewHouse/AddNewHouse';
import {
  areaCheck,
  type BaseForm,
  type Check,
  contactChecks,
  contactOf,
  emptyBase,
  faceCheck,
  faultIn,
  layoutCheck,
  layoutOf,
  ownerChecks,
  priceCheck,
} from '../parts/homeForm';

/** The room that is let of a shared home; answers are positions, 0 for "是". */
export interface RoomForm {
  roomName: string;
  roomType?: number;
  towards?: number;
  roomArea: string;
  windowTypes?: number;
  /**
   * Here 0 means '无隔断', and roomOf sends the position unchanged. It is undefined until answered.
   */
  isPartition?: number;
  isSeparateToilet: number;
  isSeparateBalcony: number;
}

export interface NewHouseForm extends BaseForm, RoomForm {
  /** 1 as a whole, 2 a room of it. */
  rentalType: 1 | 2;
  /**
   * Empty until a date is picked; faultOf asks for it on a rent alone.
   */
  checkInTime: string;
  decorationkey?: number;
}

/**
 * Both extras of the room start at position 1, so roomOf sends 0 for them until the user answers
 * "是". Codes that are left out here count as not chosen yet.
 */
export const emptyForm = ({ ownerInfo }: Clue): NewHouseForm => ({
  ...emptyBase,
  name: ownerInfo?.name ?? '',
  phoneNumber: ownerInfo?.phoneNumber ?? '',
  rentalType: 1,
  roomName: '',
  roomArea: '',
  isSeparateToilet: 1,
  isSeparateBalcony: 1,
  checkInTime: '',
});

/**
 * Each pair joins a condition that is true on a fault with the words for it. Codes are compared
 * with undefined, so a code of 0 counts as chosen. The areas are text and are compared as numbers;
 * as text, '9' would rank above '80'.
 */
const roomChecks = (form: NewHouseForm): Check[] => [
  [!form.roomName, '请填写房间名称'],
  [form.roomType === undefined, '请选择房间类型'],
  [form.towards === undefined, '请选择合租房间朝向'],
  [!Validators.NumberRegular(form.roomArea), '请填写合租房间面积'],
  [Number(form.roomArea) > Number(form.area), '合租房间面积应该小于房屋总面积'],
  [form.windowTypes === undefined, '请选择窗户类型'],
  [form.isPartition === undefined, '请选择隔断类型'],
];

/**
 * The sale flag comes first: even with rentalType 2 a sale has no room.
 */
const isShared = ({ rentalType }: NewHouseForm, isForSale: boolean) => !isForSale && rentalType === 2;

/** What is missing or wrong, in the words the user reads. */
export const faultOf = (form: NewHouseForm, isForSale: boolean) =>
  faultIn([
    ...ownerChecks(form),
    areaCheck(form),
    ...(isShared(form, isForSale) ? roomChecks(form) : []),
    ...contactChecks(form),
    layoutCheck(form),
    faceCheck(form),
    priceCheck(form, isForSale ? '请正确填写售价' : '请正确填写租价'),
    [!isForSale && !form.checkInTime, '请选择入住日期'],
    [form.watchTime === undefined, '请选择看房时间'],
    [!isForSale && form.decorationkey === undefined, '请选择装修情况'],
  ]);

/**
 * Turns answer positions into flags: position 0 ("是") is sent as 1, position 1 as 0. The partition
 * and the codes go out as they are held.
 */
const roomOf = (form: NewHouseForm) => ({
  name: form.roomName,
  roomType: form.roomType,
  isSeparateToilet: form.isSeparateToilet === 0 ? (1 as const) : (0 as const),
  isSeparateBalcony: form.isSeparateBalcony === 0 ? (1 as const) : (0 as const),
  windowTypes: form.windowTypes,
  isPartition: form.isPartition,
  towards: form.towards,
  roomArea: form.roomArea,
});

interface Place {
  estateId: string;
  detailInformation: DoorAddress;
  callCenter: Clue;
}

export function inputOf(form: NewHouseForm, isForSale: boolean, place: Place): NewHouseInput {
  const { estateId, detailInformation: door, callCenter } = place;
  // Names the parts of the door that the location takes; unitId and selectTitle are left behind.
  const { buildingNumberId, buildingCell, floor, doorplate, locationId } = door;
  const { name, phoneNumber, weChartId, telePhoneNumber } = form;
  // The log fields are added when the clue has at least one key. With {} neither is sent; with
  // ownerInfo alone callCenterLogId goes out as '' and the type as undefined.
  const { callCenterLogId = '', callCenterLogType } = callCenter;
  return {
    location: { estateId, buildingNumberId, buildingCell, floor, doorplate, locationId },
    owner: { name, phoneNumber, weChartId, telePhoneNumber },
    otherContract: form.isValid ? contactOf(form) : null,
    houseRoomType: layoutOf(form),
    roomVO: isShared(form, isForSale) ? roomOf(form) : null,
    rentType: form.rentalType,
    area: form.area,
    salePrice: form.salePrice,
    minimumPrice: form.minimumPrice,
    houseTypeImgUrl: form.houseTypeImgUrl,
    orientations: [...form.facekey],
    inspectType: form.watchTime,
    ...(isForSale
      ? { propertyOwnerName: form.propertyOwnerName }
      : { rentTime: form.checkInTime, houseRentDecoration: form.decorationkey }),
    ...(Object.keys(callCenter).length > 0 && { callCenterLogId, callCenterLogType }),
  };
}
