/*
 * Claims a community or gives it up, with a toast while waiting. Failures are caught here, so
 * callers get a boolean, true for success, and need no catch.
 */
import { Dialog } from '@/component/PQComponent/Dialog';
import { Toast } from '@/component/PQComponent/Toast';
import { communityExpertApi } from '@/services/communityService';

const CLAIMED = '0';
const COMMUNITY_FULL = '1';

/** Makes the user an expert of the community, and tells him what came of it. */
export async function claimCommunity(id?: string) {
  Toast.loading('');
  try {
    // As text, 0 and '0' compare alike. Any answer besides these two codes is quoted as the limit:
    // 5 reads 最多可抢占5个小区.
    const answer = String(await communityExpertApi.getCommunitySave(id));
    if (answer === CLAIMED) Toast.show('已抢占该小区');
    else if (answer === COMMUNITY_FULL) Toast.show('该小区抢占名额已满');
    else {
      Toast.clear();
      Dialog.show({ title: '提示', content: `小区专家最多可抢占${answer}个小区` });
    }
    return answer === CLAIMED;
  } catch {
    Toast.clear();
    return false;
  }
}

export async function giveUpCommunity(id?: string) {
  Toast.loading('');
  try {
    await communityExpertApi.getCommunityCancel(id);
    Toast.show('已取消抢占该小区');
    return true;
  } catch {
    Toast.clear();
    return false;
  }
}
