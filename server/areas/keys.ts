/*
 * Serves the lists of house keys and the three steps of a loan: taking a key, handing it back and
 * confirming the return. The list routes pair keys with loans, filter them by status, and turn
 * them into records. A loan's status is not stored but read from its end and its handover, the
 * approval task that a return leaves on it. Each step checks its whole batch before it changes a
 * single key, so a refused request leaves everything as it was.
 */
import { BFF_API } from '@/core/api';
import { KEY_STATUS, type KeyStatus } from '@/core/keyStatus';
import type { KeyListRequest, KeyRecord } from '@/services/keyService';
import { type Area, type Call, fail, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { need } from '../rights';
import { needCityOf } from '../world/houseRights';
import { type HouseKind, isOffMarket } from '../world/houses';
import { type HouseKey, isWanted, isWith, type KeyLoan, keyName, loanOf } from '../world/keys';
import { groupNameIn, storeIn } from '../world/organization';
import type { User } from '../world/people';
import { storeOf } from '../world/stores';

/**
 * Needed for the lists and for taking keys. Handing back asks only that the user has the key, and
 * confirming has its own right in mayConfirm.
 */
const RIGHT = 'homeModulesfunctionButtonListkeyManagement';

/**
 * The loan is absent for a key that lies in the store; in a person's history it may be one that
 * ended long ago.
 */
type Lent = { key: HouseKey; loan?: KeyLoan };

/**
 * The end is looked at first, so a finished loan counts as returned whatever handover it still
 * carries. An open loan is waiting once it has a handover, and borrowed before that.
 */
const statusOf = ({ loan }: Lent): KeyStatus => {
  if (!loan || loan.endedAt !== undefined) return KEY_STATUS.returned;
  return loan.handover ? KEY_STATUS.waiting : KEY_STATUS.borrowed;
};

/**
 * The owner fields describe whoever holds the house's key role, not the borrower. Without such a
 * person they stay blank.
 */
function keyRecord(lent: Lent, call: Call): KeyRecord {
  const { id, house, storeId } = lent.key;
  const owner = call.world.accountById(house.roles.key ?? '');
  return {
    id,
    imgUrl: fileAt(call, house.pictureIds[0]),
    estateName: house.community.name,
    houseCode: house.code,
    houseTypeRooms: house.rooms,
    houseTypeParlor: house.parlors,
    houseTypeBathroom: house.bathrooms,
    houseTypeKitchen: house.kitchens,
    area: house.area,
    salePrice: house.price,
    status: statusOf(lent),
    borrowTime: lent.loan && dateTime(lent.loan.takenAt),
    storeName: storeOf(storeId)?.name ?? '',
    keyOwner: owner?.name ?? '',
    keyOwnerUrl: fileAt(call, owner?.photoId),
    keyOwnerPhone: owner?.phone ?? '',
    keyOwnerStore: (owner && storeIn(owner, house.community.area.region)?.name) ?? '',
    storeGroupName: owner ? groupNameIn(owner, house.community.area.region) : '',
  };
}

/**
 * The right alone is not enough: it covers the user's own store and no other.
 */
const mayConfirm = (user: User, storeId: string) =>
  user.storeId === storeId && Boolean(user.authenticate.keyManagementExamine);

/**
 * What a person has had he sees with the returns that wait; a store's keys are where they are now. What the user
 * returned himself somebody else confirms.
 */
function lentOf(keys: HouseKey[], { userId, storeId, keyStatus }: Partial<KeyListRequest>, user: User): Lent[] {
  if (!userId) {
    return keys
      .filter((key) => key.storeId === storeId && isWanted(key))
      .map((key) => ({ key, loan: loanOf(key) }))
      .filter((lent) => statusOf(lent) === keyStatus)
      .filter(({ loan }) => keyStatus !== KEY_STATUS.waiting || loan?.borrower !== user);
  }
  // Two yes-or-no answers are compared, so returned and waiting fall together: asking for either
  // gives both, while asking for borrowed gives open loans without a handover.
  const isMeant = (lent: Lent) => (statusOf(lent) === KEY_STATUS.borrowed) === (keyStatus === KEY_STATUS.borrowed);
  // One row per loan, so a key that the person has had three times appears three times.
  return keys
    .flatMap((key) => key.loans.map((loan) => ({ key, loan })))
    .filter((lent) => lent.loan.borrower.id === userId && isMeant(lent));
}

/** Keys of houses: taken, lent by code and handed back. */
export const keysArea: Area = ({ post, world }) => {
  const { keys, approvals } = world;

  const list = (kind: HouseKind) => (call: Call<Partial<KeyListRequest>>) => {
    const { user, body } = call;
    need(user, RIGHT);
    const { userId, storeId, keyStatus, isQR, keyword } = body;
    // A person's keys are open to himself, or to others with isQR. Without a person, a store's
    // returned keys are open to all who have the right above, and any other status only to those
    // who may confirm there.
    const isOpen = userId
      ? userId === user.id || isQR === true
      : keyStatus === KEY_STATUS.returned || mayConfirm(user, String(storeId));
    if (!isOpen) fail('暂无权限');
    const text = (keyword ?? '').trim().toUpperCase();
    // The latest loan comes first; keys without a loan count as time 0 and go to the end.
    const found = lentOf(keys.ofKind(kind), body, user)
      .filter(({ key: { house } }) => house.community.name.includes(text) || house.code.includes(text))
      // A code offers keys to take.
      .filter(({ key: { house } }) => !isQR || !isOffMarket(house))
      .sort((one, other) => (other.loan?.takenAt ?? 0) - (one.loan?.takenAt ?? 0));
    return pageOf(found, body, (lent) => keyRecord(lent, call as Call));
  };
  post(BFF_API.POST_KEY_TRADE_LIST, list('trade'));
  post(BFF_API.POST_KEY_RENT_LIST, list('rent'));

  post<{ keyIdList?: string[]; transferId?: string }>(BFF_API.POST_KEY_BORROW, ({ user, body }) => {
    need(user, RIGHT);
    const wanted = keys.named(body.keyIdList);
    for (const { house } of wanted) needCityOf(house, user);
    // A transferId says that the keys are to come from that person instead of from the store.
    const lender = body.transferId ? (world.accountById(String(body.transferId)) ?? fail('用户不存在')) : undefined;
    if (lender === user) fail('不允许借自己名下的钥匙！');
    const idle = wanted.find(({ house }) => isOffMarket(house));
    if (idle) return { errorMsg: `${keyName(idle)}已成交或在资料盘，不可领用钥匙` };
    // From a lender, each key must be with him now. From the store, an open loan of any kind
    // blocks the key, also one whose return still waits.
    const gone = wanted.find((key) => (lender ? !isWith(key, lender) : loanOf(key)));
    if (gone) return { errorMsg: `${keyName(gone)}的钥匙已被领走，请重新选择` };
    // Reached only when the whole batch has passed; taking keys earlier would leave half a batch
    // lent after a refusal.
    for (const key of wanted) keys.take(key, user);
    return {};
  });

  post<{ keyIdList?: string[] }>(BFF_API.POST_KEY_RETURN, ({ user, body }) => {
    const own = keys.named(body.keyIdList);
    // Looked for across the batch first, so one foreign key stops the return of all.
    const foreign = own.find((key) => !isWith(key, user));
    if (foreign) fail(`${keyName(foreign)}的钥匙不在您名下`);
    for (const key of own) keys.handBack(key, user);
  });

  post<{ keyIdList?: string[]; audit?: boolean }>(BFF_API.POST_KEY_AUDIT, ({ user, body }) => {
    // Collects the tasks before any is decided. A key without a handover was settled by someone
    // else in the meantime, and fails the batch.
    const handovers = keys.named(body.keyIdList).map((key) => {
      if (!mayConfirm(user, key.storeId)) fail('暂无权限');
      const loan = loanOf(key);
      if (loan?.borrower === user) fail('您归还的钥匙须由他人确认');
      return loan?.handover ?? fail(`${keyName(key)}的归还已被处理`);
    });
    // Anything but a literal true, a missing field included, refuses the return.
    for (const task of handovers) approvals.finishStep(task, { passed: body.audit === true }, user);
  });
};
