/*
 * Converts the base record of a house into form text and back, with the checks in between. Empty
 * values become '' for the inputs, and a second contact is switched on if the record has one. On
 * the way back the stored record is consulted once more, since it can overrule the form's layout
 * picture.
 */
import { codeOf, codesOf } from '@/core/utils/labels';
import type { HouseBaseDetail } from '@/services/houseUpkeepService';
import {
  areaCheck,
  type BaseForm,
  contactChecks,
  contactOf,
  faceCheck,
  faultIn,
  layoutCheck,
  layoutOf,
  ownerChecks,
  priceCheck,
} from '../parts/homeForm';

/**
 * null and undefined become '', while 0 stays visible as '0'.
 */
const textOf = (value?: string | number | null) => String(value ?? '');

/**
 * A landline stored as a lone '-' opens as an empty field. A name or a number alone is enough to
 * switch the other contact on.
 */
export const formOf = (stored: HouseBaseDetail): BaseForm => ({
  name: textOf(stored.name),
  phoneNumber: textOf(stored.phoneNumber),
  weChartId: textOf(stored.weChartId),
  telePhoneNumber: stored.telePhoneNumber === '-' ? '' : textOf(stored.telePhoneNumber),
  propertyOwnerName: textOf(stored.propertyOwnerName),
  huxing: [textOf(stored.rooms), textOf(stored.parlor), textOf(stored.bathroom), textOf(stored.kitchen)],
  area: textOf(stored.area),
  facekey: codesOf(stored.orientations).map(Number),
  houseTypeImgUrl: textOf(stored.houseTypeImgUrl),
  salePrice: textOf(stored.salePrice),
  minimumPrice: textOf(stored.minimumPrice),
  watchTime: codeOf(stored.inspectType),
  isValid: Boolean(stored.otherContactName || stored.otherContactTel),
  otherContactName: textOf(stored.otherContactName),
  otherContactTel: textOf(stored.otherContactTel),
  otherContactRelation: codeOf(stored.otherContactRelation),
});

/** What is missing or wrong, in the words the user reads. */
export const faultOf = (form: BaseForm, isForSale: boolean) =>
  faultIn([
    ...ownerChecks(form),
    layoutCheck(form),
    areaCheck(form),
    faceCheck(form),
    priceCheck(form, isForSale ? '请填写售价' : '请填写租价'),
    [form.watchTime === undefined, '请选择看房时间'],
    ...contactChecks(form),
  ]);

const VR_SURVEY = 1;
/**
 * Sent when the contact is switched off: the three fields go out as null instead of being left
 * out.
 */
const noContact = { otherContactName: null, otherContactTel: null, otherContactRelation: null };

export function detailOf(form: BaseForm, stored: HouseBaseDetail, isForSale: boolean): HouseBaseDetail {
  const { name, phoneNumber, weChartId, telePhoneNumber, area, salePrice, minimumPrice } = form;
  // With survey type 1 and the picture flag set, the stored picture is sent back and the form's is
  // ignored; otherwise the form's is sent.
  const isSurveyPlan = codeOf(stored.surveyType) === VR_SURVEY && stored.isHasHouseTypeUrl;
  return {
    name,
    phoneNumber,
    weChartId,
    telePhoneNumber,
    area,
    salePrice,
    minimumPrice,
    inspectType: form.watchTime,
    ...layoutOf(form),
    orientations: [...form.facekey],
    houseTypeImgUrl: isSurveyPlan ? stored.houseTypeImgUrl : form.houseTypeImgUrl,
    ...(isForSale && { propertyOwnerName: form.propertyOwnerName }),
    ...(form.isValid ? contactOf(form) : noContact),
  };
}
