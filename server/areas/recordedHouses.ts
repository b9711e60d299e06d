/*
 * Keeps the houses that agents record in advance, until a merge run compares them with the
 * network's own. A form passes through recordingFrom, which checks it and finds its community and
 * door, before a record is added or changed; rowOf turns a record back into the fields the client
 * knows. Access is decided in steps, from the store to the recorder to a record still waiting.
 * Once a run has asked for proof, the recorder may add pictures for as long as the time limit
 * allows.
 */
import { DEFAULT_API } from '@/core/api';
import type {
  HousePreInput,
  HousePreInputForm,
  MergeSummary,
  PreInputListRequest,
} from '@/services/prerecordHouseService';
import { type Area, type Call, fail, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { facesEntered, isAmount, ownerEntered, picturesEntered, roomsEntered, textEntered } from '../entered';
import { entryOf } from '../entryOf';
import { need } from '../rights';
import { doorNamed } from '../world/houseEntries';
import { isPrice } from '../world/housePrices';
import { maySeeProtected } from '../world/houseRights';
import type { User } from '../world/people';
import { isTooLateToProve, MERGE, RESULT, type RecordedHouse, type Recording } from '../world/recordedHouses';
import type { World } from '../world/world';

/**
 * The price of a sale is counted in ten thousands: 300 for an area of 100 gives 30000 for each
 * unit of area.
 */
const unitPrice = ({ price, area }: RecordedHouse) => Math.round((price * 10_000) / area);

/** "0512-65551234" has two parts, a number alone is the second. */
function landlineParts(number = '') {
  const [first, ...rest] = number.split('-');
  // Just a first part with a leading 0 is an area code. "0512-6555-1234" becomes "0512" and
  // "6555-1234", while "6555-1234" stays whole as the second part.
  const hasAreaCode = rest.length > 0 && first.startsWith('0');
  return hasAreaCode ? [first, rest.join('-')] : ['', number];
}

/**
 * The code of the matched house is filled in only if there is such a house and this user may see
 * its protected data; otherwise it is empty. Rentals get no unit price.
 */
function rowOf(record: RecordedHouse, user: User): HousePreInput {
  const { community, building, recorder, house } = record;
  const [ownerTelFirst, ownerTelAfter] = landlineParts(record.ownerTelephone);
  return {
    id: record.id,
    delegateType: record.kind === 'trade' ? 1 : 2,
    houseId: community.id,
    houseName: community.name,
    blockId: building.id,
    blockName: building.index,
    unitId: record.unitId,
    unitName: building.units.find(({ id }) => id === record.unitId)?.unit ?? '',
    floorName: String(record.floor),
    doorId: record.doorId,
    doorName: record.door,
    ownerName: record.ownerName,
    ownerMobile: record.ownerPhone,
    ownerWechat: record.ownerWeChat ?? '',
    ownerTelFirst,
    ownerTelAfter,
    houseRoomcount: record.rooms,
    houseHallcount: record.parlors,
    houseBathroomcount: record.bathrooms,
    hosueKitchenroomcount: record.kitchens,
    houseArea: record.area,
    houseFace: record.orientation.join(','),
    housePrice: record.price,
    houseUnitPrice: record.kind === 'trade' ? unitPrice(record) : undefined,
    houseDecoration: record.decoration,
    houseNo: house && maySeeProtected(house, user) ? house.code : '',
    status: record.status,
    mergeResult: record.result,
    createId: recorder.id,
    createBy: recorder.name,
    createTime: dateTime(record.createdAt),
    mergeStartTime: dateTime(record.mergedAt),
    proofImgs: record.proofIds.join(','),
    dayLimit: isTooLateToProve(record),
    reasion: record.reason,
  };
}

/**
 * Zero counts as set. Status 0 is a real filter, which a plain test for truth would drop.
 */
const isSet = (value: unknown) => value !== undefined && value !== null && value !== '';
/**
 * Both bounds are inclusive, and one that isn't set leaves its side open.
 */
const within = (value: number, start: unknown, end: unknown) =>
  (!isSet(start) || value >= Number(start)) && (!isSet(end) || value <= Number(end));

/**
 * The sale and the rent price can read the same field because a list holds records of one kind.
 */
const orders: Record<string, (record: RecordedHouse) => number> = {
  room: ({ rooms }) => rooms,
  area: ({ area }) => area,
  salePrice: ({ price }) => price,
  rentPrice: ({ price }) => price,
  cellPrice: unitPrice,
  createTime: ({ createdAt }) => createdAt,
};

/**
 * Any type other than 1 lists rentals. An empty search text matches every record, since each
 * string includes the empty one.
 */
function found(records: RecordedHouse[], query: PreInputListRequest) {
  const text = query.searchText?.trim() ?? '';
  const rows = records.filter(
    (record) =>
      (record.kind === 'trade') === (Number(query.type) === 1) &&
      (!isSet(query.status) || record.status === Number(query.status)) &&
      (!isSet(query.mergeResult) || record.result === Number(query.mergeResult)) &&
      within(record.rooms, query.roomStart, query.roomEnd) &&
      within(record.price, query.priceStart, query.priceEnd) &&
      within(record.area, query.areaStart, query.areaEnd) &&
      (record.community.name.includes(text) || record.recorder.name.includes(text)),
  );
  const key = entryOf(orders, query.orderBy?.type);
  const direction = query.orderBy?.order === 'desc' ? -1 : 1;
  // Sorting in place is harmless to the stored records, as filter has made a new array. Without a
  // known order the rows stay as the store's list gave them.
  return key ? rows.sort((one, other) => (key(one) - key(other)) * direction) : rows;
}

/**
 * Fails on the first bad entry and changes nothing itself, so a refused form leaves no trace. Any
 * delegateType other than 2 means a sale.
 */
function recordingFrom(world: World, form: HousePreInputForm): Recording {
  const kind = Number(form.delegateType) === 2 ? 'rent' : 'trade';
  const community = world.communities.get(String(form.houseId)) ?? fail('小区不存在');
  // The door is looked up within the chosen community, so the two can't disagree.
  const door = doorNamed(community, String(form.doorId)) ?? fail('请选择具体地址');
  const [area, price] = [Number(form.houseArea), Number(form.housePrice)];
  if (!isAmount(area)) fail('请填写面积');
  if (!isPrice(kind, price)) fail(kind === 'trade' ? '请正确填写售价' : '请正确填写租价');
  return {
    ...door,
    kind,
    community,
    rooms: roomsEntered(form.houseRoomcount),
    parlors: roomsEntered(form.houseHallcount),
    bathrooms: roomsEntered(form.houseBathroomcount),
    kitchens: roomsEntered(form.hosueKitchenroomcount),
    area,
    orientation: facesEntered(form.houseFace),
    price,
    decoration: isSet(form.houseDecoration) ? Number(form.houseDecoration) : undefined,
    ...ownerEntered(form.ownerName, form.ownerMobile),
    ownerWeChat: textEntered(form.ownerWechat),
    ownerTelephone: textEntered(form.ownerTel),
  };
}

/** Houses recorded in advance: a store sees its own, each agent changes his. */
export const recordedHousesArea: Area = ({ get, post, world }) => {
  const { recordedHouses } = world;

  // A record of another store gets the same answer as one that doesn't exist.
  const storesRecord = ({ user }: Pick<Call, 'user'>, id: unknown) => {
    const record = recordedHouses.get(String(id));
    return record?.storeId === user.storeId ? record : fail('房源不存在');
  };
  const ownRecord = (call: Pick<Call, 'user'>, id: unknown) => {
    const record = storesRecord(call, id);
    return record.recorder.id === call.user.id ? record : fail('仅录入人可操作');
  };
  // Changing and deleting end when a run takes the record up, because its result rests on what was
  // recorded.
  const waitingRecord = (call: Pick<Call, 'user'>, id: unknown) => {
    const record = ownRecord(call, id);
    return record.status === MERGE.waiting ? record : fail('该房源已开始并网，无法修改');
  };

  post<PreInputListRequest>(DEFAULT_API.GET_HOUSEPREINPUT_LIST, ({ user, body }) => {
    return pageOf(found(recordedHouses.ofStore(user.storeId), body), body, (record) => rowOf(record, user));
  });
  get(DEFAULT_API.GET_HOUSEPREINPUT_DETAIL, (call) => rowOf(storesRecord(call, call.id), call.user));

  post<HousePreInputForm>(DEFAULT_API.POST_HOUSEPREINPUT_ADD, ({ user, body }) => {
    need(user, 'prerecordAddHouse');
    recordedHouses.add(recordingFrom(world, body), user, { storeId: user.storeId });
  });
  post<HousePreInputForm>(DEFAULT_API.POST_HOUSEPREINPUT_EDIT, (call) => {
    const record = waitingRecord(call, call.body.id);
    // The form is checked in full before the record is touched. Kind comes last in the assignment
    // and so overrides the form's: a recorded sale stays a sale. Fields the form doesn't give,
    // such as the id, the recorder and the status, remain.
    Object.assign(record, recordingFrom(world, call.body), { kind: record.kind });
  });
  get(DEFAULT_API.GET_HOUSEPREINPUT_DELETE, (call) => recordedHouses.remove(waitingRecord(call, call.id)));

  post<{ housePreInputId: string; housePreProofImgs: string }>(DEFAULT_API.POST_HOUSEPREINPUT_UPLOADPROOF, (call) => {
    // Asks for the recorder but not for a waiting record, since proof is wanted only after a run
    // has given its result.
    const record = ownRecord(call, call.body.housePreInputId);
    if (record.result !== RESULT.needsProof || isTooLateToProve(record)) fail('该房源暂不可上传举证信息');
    const rules = { before: record.proofIds, missing: '请上传照片' };
    record.proofIds = picturesEntered(world, call.body.housePreProofImgs, rules);
  });

  get(DEFAULT_API.GET_HOUSEPREINPUT_COUNT, ({ user }): MergeSummary => {
    // A store without a run yet gets isShow false and three counts of 0.
    const run = recordedHouses.lastRunOf(user.storeId);
    const count = (result: number) => run?.filter((record) => record.result === result).length ?? 0;
    return {
      isShow: run !== undefined,
      uniqueCount: count(RESULT.unique),
      repeatCount: count(RESULT.repeated),
      needApprovalCount: count(RESULT.needsProof),
      mergeStatus: recordedHouses.isMerging ? 1 : 0,
    };
  });
};
