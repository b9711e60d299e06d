import { SURVEY_STATUS } from '@/core/surveyStatus';
import { showGiveUpReason } from '@/core/utils/houseDictionaries';
import type { SurveyClaim, SurveyClaimDetail, SurveyRoom, SurveySlots } from '@/services/surveyService';
import type { Call } from '../area';
import { dateTime } from '../dateTime';
import { DAY } from '../world/houses';
import { type Account, employmentCodes } from '../world/people';
import { type Slot, type SurveyOrder, slotsOf } from '../world/surveys';
import { shownSurvey } from '../world/surveyUploads';
import type { World } from '../world/world';
import { surveyCells, tourOf } from './houseRecord';
import { unitOf } from './houseRows';

/** An order as every list shows it. */
export function claimRow(order: SurveyOrder): SurveyClaim {
  const { house, photographer, giveUpType } = order;
  const { community, building, door } = house;
  const unit = unitOf(house) ?? '';
  return {
    surveyClaimId: order.id,
    surveyUserId: photographer.id,
    surveyUserName: photographer.name,
    claimStatus: order.status,
    orderDate: dateTime(order.startsAt).slice(0, 10),
    ...timeOf(order),
    houseId: house.id,
    houseName: `${community.name} ${house.code}`,
    estateName: community.name,
    rooms: house.rooms,
    parlor: house.parlors,
    bathroom: house.bathrooms,
    kitchen: house.kitchens,
    houseArea: house.area,
    block: building.index,
    cell: unit,
    floor: `${house.floor}层`,
    doorplate: `${door}室`,
    houseAddress: `${community.address} ${building.index}${unit}${door}室`,
    maintainerTime: dateTime(order.createdAt),
    surveyNo: order.number,
    giveUpTypeF: giveUpType === undefined ? undefined : showGiveUpReason(giveUpType),
  };
}

export const timeOf = ({ startsAt, endsAt }: Slot) => ({
  orderTimeStart: dateTime(startsAt),
  orderTimeEnd: dateTime(endsAt),
});

/** The pictures room by room, once they have been made. */
function roomsOf({ house, status }: SurveyOrder, call: Call): SurveyRoom[] {
  if (status !== SURVEY_STATUS.done) return [];
  const cells = surveyCells(shownSurvey(house), call);
  return [...new Set(cells.map(({ roomName }) => roomName))].map((roomName) => ({
    roomName: roomName ?? undefined,
    images: cells
      .filter((cell) => cell.roomName === roomName)
      .map(({ cellImgUrl, isTitle }) => ({ cellImgUrl, isTitle })),
  }));
}

export function claimDetail(order: SurveyOrder, call: Call): SurveyClaimDetail {
  const { house, photographer, type } = order;
  const maintainer = call.world.accountById(house.roles.maintainer ?? '');
  const hasTour = type === 1 && order.status === SURVEY_STATUS.done;
  return {
    ...claimRow(order),
    surveyType: type,
    canChangeSurveyClaim: order.status === SURVEY_STATUS.booked && !order.isMoved,
    surveyInfoId: house.id,
    businessType: house.kind === 'trade' ? 0 : 1,
    orderNote: order.note,
    maintainerName: maintainer?.name,
    maintainerPhone: maintainer?.phone,
    maintainerPhotoId: maintainer?.photoId,
    surveyUserPhone: photographer.phone,
    surveyUserPhotoId: photographer.photoId,
    ...(hasTour ? tourOf(house, call) : { vrUrl: '', vrShowUrl: '' }),
    tradeSurveyImageTotalVO: roomsOf(order, call),
    vrRejectList: order.vrRejections.map(({ by, at, reason }) => ({
      agentName: by.name,
      status: employmentCodes[by.employment],
      vrApprovalTime: dateTime(at),
      rejectReason: reason,
      agentPhone: by.phone,
    })),
  };
}

/** When a photographer has time; an order that is to be moved does not stand in its own way. */
export function slotRows(photographer: Account, { surveys }: World, moved?: SurveyOrder): SurveySlots {
  const rowsOf = (day: number) =>
    slotsOf(day).map((slot) => {
      const taken = surveys.inSlot(photographer, slot);
      const isBooked = taken !== undefined && taken !== moved;
      return {
        ...timeOf(slot),
        isValid: slot.startsAt > Date.now(),
        isBooked,
        houseName: isBooked ? taken.house.community.name : undefined,
      };
    });
  return { today: rowsOf(Date.now()), tomorrow: rowsOf(Date.now() + DAY) };
}
