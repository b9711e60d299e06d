/*
 * Lists sealed accounts, lets one of them in again and shows the log of earlier unsealings. What a
 * user sees or does here hangs on decidesAbout: the list leaves out people he has no say over, and
 * the other two routes go through personNamed, which refuses them. The unsealings themselves are
 * records of the world.
 */
import { DEFAULT_API } from '@/core/api';
import type { SealedAccount, Unsealing } from '@/services/accountUnsealingService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { unseal, unsealings } from '../world/accountSeals';
import { postKnownIn } from '../world/organization';
import { decidesAbout } from '../world/staffRights';
import { storeOf } from '../world/stores';

/**
 * An unknown id and a person outside the user's say get the same refusal, so the reply does not
 * tell which it was.
 */
function personNamed({ world, user }: Pick<Call, 'world' | 'user'>, id: string) {
  const person = world.accountById(id);
  return person && decidesAbout(user, person) ? person : fail('暂无权限');
}

/** Agents who cannot sign in, and how they were let in again. */
export const accountUnsealingArea: Area = ({ get, post, world }) => {
  post<Paged & { searchText?: string }>(DEFAULT_API.GET_ACCOUNT_UNSEALING_LIST, (call) => {
    const { searchText, ...paged } = call.body;
    const text = String(searchText ?? '').trim();
    // An empty search text keeps everybody, since each name includes ''.
    const found = world.people.filter(
      (person) =>
        person.isSealed &&
        decidesAbout(call.user, person) &&
        [person.name, person.loginName].some((name) => name.includes(text)),
    );
    return pageOf(
      found,
      paged,
      (person): SealedAccount => ({
        id: person.id,
        name: person.name,
        cellPhone: person.phone,
        itCode: person.loginName,
        ogzStoreName: storeOf(postKnownIn(person, call.region).storeId)?.name,
        photoUrl: fileAt(call, person.photoId),
      }),
    );
  });

  // The person is looked up while the arguments are evaluated, so a refusal is thrown before
  // unseal runs.
  get(DEFAULT_API.RELIEVE_ACCOUNT_UNSEALING, (call) => unseal(world, personNamed(call, call.id), call.user));

  post<Paged & { userId: string }>(DEFAULT_API.GET_ACCOUNT_UNSEALING_LIST_LOG, (call) => {
    const { userId, ...paged } = call.body;
    const person = personNamed(call, userId);
    return pageOf(
      unsealings(world).filter((one) => one.person === person),
      paged,
      ({ id, at, by }): Unsealing => ({
        id,
        createTime: dateTime(at),
        createBy: by.name,
        roleName: postKnownIn(by, call.region).roleName,
      }),
    );
  });
};
