import { type MiniCodeRequest, onlineShopApi } from '@/services/onlineShopService';

/** The picture of the code that leads customers to a web shop. */
export function loadShopCode(shopId: string | number) {
  const code: MiniCodeRequest = {
    page: 'pages/share/index',
    targetPage: '/pages/home/index',
    width: 447,
    scene: `shopId=${shopId}`,
  };
  return onlineShopApi.getAppletCode(code);
}
