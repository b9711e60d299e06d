/*
 * Lists the phone calls made to house owners, cut down to those the user may hear and then by kind
 * of house and by whether the call was answered. The newest call comes first.
 */
import { DEFAULT_API } from '@/core/api';
import type { OwnerCallRecord } from '@/services/phoneRecordService';
import { type Area, fail, type Paged, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { fileAt } from '../fileAddress';
import { groupOfStore } from '../world/organization';
import type { OwnerCall } from '../world/ownerLooks';
import type { User } from '../world/people';
import { storeOf } from '../world/stores';

/** A store's leaders hear what its people say, quality management hears all. */
const mayHear = ({ role, storeId }: User) => {
  if (role === 'PG') return () => true;
  // For other roles this fails while the filter is being built, so they get an error and not an
  // empty list.
  return ['M', 'S'].includes(role) ? (call: OwnerCall) => call.storeId === storeId : fail('暂无权限');
};

/** Calls to the owners of houses. */
export const ownerCallArea: Area = ({ post, world }) => {
  post<Paged & { status?: 0 | 1 | null; type?: string }>(DEFAULT_API.POST_PHONE_LIST, (call) => {
    const { status, type } = call.body;
    // Whatever isn't rentHouse counts as trade, a missing type included.
    const kind = type === 'rentHouse' ? 'rent' : 'trade';
    // A call counts as answered when it lasted longer than zero seconds. Without a status, or with
    // null, the call is compared with itself and passes; with status 1 a call of 40 seconds stays
    // and one of 0 goes. The sort works on the filtered copy, not on the world's calls.
    const found = world.ownerLooks.calls
      .filter(mayHear(call.user))
      .filter(({ house, seconds }) => house.kind === kind && (status ?? Number(seconds > 0)) === Number(seconds > 0))
      .sort((one, other) => other.at - one.at);
    // An unanswered call has no recording, so fileAt gets undefined; 40 seconds give the name
    // recording-40.
    return pageOf(
      found,
      call.body,
      ({ id, house, caller, storeId, at, seconds }): OwnerCallRecord => ({
        id,
        houseName: house.community.name,
        status: seconds ? 1 : 0,
        houseNo: house.code,
        houseId: house.id,
        houseStatus: house.status,
        storeName: storeOf(storeId)?.name,
        groupName: groupOfStore(caller, storeId).name,
        callTime: dateTime(at),
        voiceUrl: fileAt(call, seconds ? `recording-${seconds}` : undefined),
        times: seconds,
        peerName: house.ownerName,
        photoId: caller.photoId,
        userName: caller.name,
        phoneNo: caller.phone,
      }),
    );
  });
};
