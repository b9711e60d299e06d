/*
 * Translates between a stored record and the form that edits it, and checks that form.
 * recordedFormOf and recordOf are counterparts: a field renamed or shifted by one on the way in
 * must be turned back on the way out. An empty form goes the same way out, with entrustIndex
 * deciding which words and fields belong to a sale or a rent.
 */
import { codesOf } from '@/core/utils/labels';
import type { DoorAddress } from '@/services/estateService';
import type { HousePreInput, HousePreInputForm } from '@/services/prerecordHouseService';
import {
  areaCheck,
  emptyHome,
  faceCheck,
  faultIn,
  type HomeForm,
  layoutCheck,
  ownerChecks,
  priceCheck,
} from '../parts/homeForm';

export interface RecordedForm extends HomeForm {
  /** 0 for a sale, 1 for a rent. */
  entrustIndex: number;
  /**
   * Cut down to the two values that recordOf sends, so a picked estate and a stored one look
   * alike.
   */
  selectEstate?: { id: string; name: string };
  detailInformation?: DoorAddress;
  /** Of a rent. */
  decoration?: number;
}

/**
 * Estate, door and decoration stay undefined, which the later checks read as not chosen.
 */
export const emptyRecorded = (entrustIndex: number): RecordedForm => ({ ...emptyHome, entrustIndex });

/**
 * delegateType counts from 1, entrustIndex from 0: a stored 2 becomes 1, a rent. Missing numbers
 * become '' for the inputs. The two phone parts are joined by "-" and an absent part leaves no
 * dash: '010' and '1234' give '010-1234', '1234' alone stays '1234'.
 */
export const recordedFormOf = (stored: HousePreInput): RecordedForm => ({
  entrustIndex: stored.delegateType - 1,
  selectEstate: { id: stored.houseId, name: stored.houseName },
  detailInformation: {
    selectTitle: stored.blockName,
    buildingNumberId: stored.blockId,
    buildingCell: stored.unitName,
    unitId: stored.unitId,
    floor: stored.floorName,
    doorplate: stored.doorName,
    locationId: stored.doorId,
  },
  name: stored.ownerName ?? '',
  phoneNumber: stored.ownerMobile ?? '',
  weChartId: stored.ownerWechat ?? '',
  telePhoneNumber: [stored.ownerTelFirst, stored.ownerTelAfter].filter(Boolean).join('-'),
  huxing: [
    String(stored.houseRoomcount ?? ''),
    String(stored.houseHallcount ?? ''),
    String(stored.houseBathroomcount ?? ''),
    String(stored.hosueKitchenroomcount ?? ''),
  ],
  area: String(stored.houseArea ?? ''),
  facekey: codesOf(stored.houseFace).map(Number),
  salePrice: String(stored.housePrice ?? ''),
  decoration: stored.houseDecoration,
});

export const isForSale = ({ entrustIndex }: RecordedForm) => entrustIndex === 0;

/** What is missing or wrong, in the words the user reads. */
export const faultOf = (form: RecordedForm) =>
  faultIn([
    ...ownerChecks(form),
    layoutCheck(form),
    areaCheck(form),
    faceCheck(form),
    priceCheck(form, isForSale(form) ? '请正确填写售价' : '请正确填写租价'),
    [!isForSale(form) && form.decoration === undefined, '请选择装修情况'],
  ]);

export function recordOf(form: RecordedForm, id?: string): HousePreInputForm {
  const { selectEstate, detailInformation: door, huxing } = form;
  // The order is fixed by position: rooms, halls, bathrooms, kitchens, as recordedFormOf fills it.
  // The last name is spelled as the record spells it and must stay so.
  const [houseRoomcount, houseHallcount, houseBathroomcount, hosueKitchenroomcount] = huxing;
  return {
    ...(id && { id }),
    delegateType: form.entrustIndex + 1,
    houseId: selectEstate?.id ?? '',
    houseName: selectEstate?.name ?? '',
    blockId: door?.buildingNumberId ?? '',
    blockName: door?.selectTitle ?? '',
    unitId: door?.unitId ?? '',
    unitName: door?.buildingCell ?? '',
    floorName: door?.floor ?? '',
    doorId: door?.locationId ?? '',
    doorName: door?.doorplate ?? '',
    ownerName: form.name,
    ownerMobile: form.phoneNumber,
    ownerWechat: form.weChartId,
    ownerTel: form.telePhoneNumber,
    houseRoomcount,
    houseHallcount,
    houseBathroomcount,
    hosueKitchenroomcount,
    houseArea: form.area,
    houseFace: form.facekey.join(','),
    housePrice: form.salePrice,
    ...(!isForSale(form) && { houseDecoration: String(form.decoration ?? '') }),
  };
}
