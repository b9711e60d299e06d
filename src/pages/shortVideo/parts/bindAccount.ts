import { Toast } from '@/component/PQComponent/Toast';
import { DySdk } from '@/device/DySdk';
import { kuaishouAuthBridge } from '@/device/kuaishouAuthBridge';
import type { AccountType } from '@/services/shortVideoRecords';
import { shortVideoApi } from '@/services/shortVideoService';

const bridges = {
  dy: { auth: DySdk.auth, bind: shortVideoApi.dyAuth },
  ks: { auth: kuaishouAuthBridge.auth, bind: shortVideoApi.ksAuth },
};

/**
 * Lets the user bind an account. `onAnswer` runs when he is back from the platform, `onBound` once the account is his.
 * A request that fails has said so itself.
 */
export async function bindAccount(accountType: AccountType, onBound: () => unknown, onAnswer?: () => void) {
  const { auth, bind } = bridges[accountType];
  try {
    const answer = await auth();
    onAnswer?.();
    if ('refusal' in answer) return void Toast.show(answer.refusal);
    await bind(answer.code, true);
  } catch {
    return;
  }
  await onBound();
  Toast.success('授权成功');
}
