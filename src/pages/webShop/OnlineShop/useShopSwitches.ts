/*
 * Keeps two stored switches side by side. Once the first has been stored, it tells the user and
 * the listening screens; if it is now open, it also runs `onOpened` and loads the second again.
 */
import { Toast } from '@/component/PQComponent/Toast';
import { events } from '@/core/events';
import { onlineShopApi } from '@/services/onlineShopService';
import { useKeptSwitch } from './useKeptSwitch';

/** Whether the user's shop is open, and whether it recommends his houses alone. */
export function useShopSwitches(onOpened: () => void) {
  const shop = useKeptSwitch(
    onlineShopApi.getOnlineShopStatus,
    (isOpen) => onlineShopApi.modifyOnlineShopStatus(isOpen ? 1 : 2),
    true,
  );
  // The two write "off" differently: the shop sends 2, the recommendation 0.
  const recommendation = useKeptSwitch(
    onlineShopApi.getRecommendStatus,
    (isOn) => onlineShopApi.changeRecommendStatus(isOn ? 1 : 0),
    false,
  );

  const confirmStatus = async (isOpen: boolean) => {
    // A `store` that gives false ends it here, with no toast, no events and no `onOpened`.
    if (!(await shop.store(isOpen))) return;
    Toast.show(isOpen ? '网店已成功开启，请先进行网点装修信息填写' : '网店已关闭');
    events.emit('refreshOnlineShopStatus');
    events.emit('changeHouseBelongShop');
    if (!isOpen) return;
    onOpened();
    recommendation.reload();
  };
  const confirmStatusRecommend = async (isOn: boolean) => {
    if (await recommendation.store(isOn)) Toast.show(isOn ? '开启仅推荐我的房源' : '关闭仅推荐我的房源');
  };

  return {
    shopStatus: shop.isOn,
    /** As the platform has it. */
    keptOpen: shop.kept,
    /** Shows it so, without asking for it. */
    onChangeStatus: shop.move,
    confirmStatus,
    recommendStatus: recommendation.isOn,
    confirmStatusRecommend,
  };
}
