/*
 * Fetches the floor of a house on a tap and shows it through `ask` without onConfirm, so the box
 * only tells something.
 */
import { Toast } from '@/component/PQComponent';
import { houseApi } from '@/services/houseService';
import type { House } from './useHouse';
import { PROTECTED } from './useOwner';
import type { useQuestion } from './useQuestion';

export async function showFloor({ id, codes, record }: House, ask: ReturnType<typeof useQuestion>['ask']) {
  if (!record?.protectPermissionTag) return void Toast.show(PROTECTED);
  const { floor, totalFloor } = (await houseApi.getFloorInfo(id, codes.isForSale, true)) ?? {};
  // Floor 5 of 18 reads 5/18; without a total the 5 stands alone.
  ask({ title: '查看楼层', content: `${floor ?? '暂无'}${totalFloor ? `/${totalFloor}` : ''}`, confirmText: '知道了' });
}
