import { Toast } from '@/component/PQComponent';
import { useEvent } from '@/core/events';
import { type Load, useLoad } from '@/core/hooks/useLoad';
import type { NewHouseDetailRecord } from '@/services/newHomeRecords';
import { newHouseApi } from '@/services/newHomeService';

/** Tells what did not come, beside what the request itself has said. */
const orSay =
  <T>(text: string, ask: () => Promise<T>) =>
  async (isQuiet: boolean) => {
    try {
      return await ask();
    } catch (error) {
      if (!isQuiet) Toast.show(text);
      throw error;
    }
  };

/** What the page loads, each part by itself; from a chat not before the project is known to be valid. */
export function useProject(id: string, isEnterFromIM: boolean) {
  const validity = useLoad(() => newHouseApi.houseStatus(id), [id], { isWaiting: !isEnterFromIM });
  const isWaiting = isEnterFromIM && !validity.data?.status;

  const record = useLoad(
    orSay('获取主要信息失败,请稍后重试', () => newHouseApi.houseDetail(id, true)),
    [id],
    { isWaiting },
  );
  const dynamics = useLoad(
    orSay('获取楼盘动态失败,请稍后重试', () => newHouseApi.houseDynamic({ newHouseId: id, page: 1, size: 2 })),
    [id],
    { isWaiting },
  );
  const sellingPoints = useLoad(async () => (await newHouseApi.houseSellingPoint(id)) ?? {}, [id], { isWaiting });
  useEvent('changeHouseBelongShop', () => void record.reload());

  const failedCheck: Load<NewHouseDetailRecord> = { data: undefined, status: 'failed', reload: validity.reload };
  return {
    project: validity.status === 'failed' ? failedCheck : record,
    isInvalid: validity.status === 'ready' && !validity.data?.status,
    dynamics,
    sellingPoints,
  };
}
