/*
 * Builds the records for approvals of survey photos and of addresses that were not found. An
 * address takes two calls: the audit record gives the applicant, any match and the id of the
 * feedback, and that id then fetches what was entered, by a path for sales or one for rentals.
 */
import { DEFAULT_API } from '@/core/api';
import type { LocationAuditRecord, LocationFeedback, SurveyPhotosRecord } from '@/services/approvalRecords';
import { type Area, type Call, fail } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { concerns } from '../world/approvals';
import type { HouseKind } from '../world/houses';
import { storeOf } from '../world/stores';
import { surveyUploads } from '../world/surveyUploads';
import { unknownAddresses } from '../world/unknownAddresses';
import { detailHead } from './approvalRows';
import { auditedHouse } from './auditRows';
import { uploadOf } from './surveyAudit';

const WAITS = 1;

/** What approvals of a house's photos and of addresses that nobody has found show. */
export const approvalPlacesArea: Area = ({ get, world }) => {
  const { approvals } = world;

  get(DEFAULT_API.GET_SURVEY_AUDIT_DETAIL, (call): SurveyPhotosRecord => {
    const task = approvals.readOf(surveyUploads, call.id, call.user);
    const { house } = task.about;
    // Keys written after the two spreads win over equal ones in them, so the order matters.
    return {
      ...detailHead(task, call.user),
      houseSurveyAuditVO: {
        ...auditedHouse(house),
        ...uploadOf(task, call),
        houseId: house.id,
        type: house.kind === 'trade' ? 0 : 1,
        houseIsValid: !house.bank,
        imgUrl: fileAt(call, house.pictureIds[0]),
        status: house.pictureIds.length ? 1 : 0,
      },
    };
  });

  get(DEFAULT_API.GET_LOCATION_AUDIT_DETAIL, ({ id, user }): LocationAuditRecord => {
    const task = approvals.readOf(unknownAddresses, id, user);
    const { match, kind, id: feedbackId } = task.about;
    const head = detailHead(task, user);
    // A match knows its unit by id alone, so the unit is searched for in the building. Without a
    // match this is undefined, and the matching fields below are left out altogether.
    const unit = match?.door.building.units.find((one) => one.id === match.door.unitId);
    return {
      ...head,
      status: head.statusValue === '待审核' ? WAITS : 0,
      locationAuditPageVO: {
        id: feedbackId,
        houseType: kind === 'trade' ? 0 : 1,
        createBy: task.applicant.name,
        phone: task.applicant.phone,
        createStore: storeOf(task.storeId)?.name,
        createTime: dateTime(task.createdAt),
        ...(match && {
          matchingEstateName: match.community.name,
          matchingBlock: match.door.building.index,
          matchingCell: unit?.unit,
          matchingFloor: match.door.floor,
          matchingDoorplate: match.door.door,
        }),
      },
    };
  });

  const feedbackOf = (kind: HouseKind) => (call: Call) => {
    // Searches by the id of the feedback, not of the task, and by kind too: a rental's id asked
    // for on the path for sales finds nothing.
    const task = approvals.ofKind(unknownAddresses).find(({ about }) => about.id === call.id && about.kind === kind);
    // A feedback that does not exist and one that does not concern the user get the same message.
    if (!task || !concerns(task, call.user)) return fail('反馈不存在');
    const { entersHouse, name, block, unit, floor, door, photos } = task.about;
    // Kinds of photo that were not supplied become empty lists, so each list in the answer can be
    // walked through.
    const addresses = (ids: string[] = []) => ids.map((id) => fileAt(call, id));
    const feedback: LocationFeedback = {
      type: entersHouse ? 2 : 1,
      estateName: name,
      block,
      cell: unit,
      floor,
      doorplate: door,
      imgList: addresses(photos.certificate),
      nameList: addresses(photos.name),
      blockList: addresses(photos.block),
      blockCellList: addresses(photos.unit),
      floorList: addresses(photos.floor),
      doorplateList: addresses(photos.door),
    };
    return feedback;
  };
  get(DEFAULT_API.GET_PRE_HOUSE_LOCATION_AUDIT_DETAIL, feedbackOf('trade'));
  get(DEFAULT_API.GET_RENT_HOUSE_LOCATION_AUDIT_DETAIL, feedbackOf('rent'));
};
