/*
 * Builds the two data objects through which a shared project finds its way back: the request for
 * the poster's code and the mini-program card. Both carry the project and the sender, and both
 * switch to the shop variant by the same flag.
 */
import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import { photoAddress } from '@/core/watermark';
import type { MiniProgramCard } from '@/device/weChatCards';
import type { NewHouseDetailRecord } from '@/services/newHomeRecords';
import type { MiniCodeRequest } from '@/services/onlineShopService';

const PAGE = '/pages/content/new_house/index';

export interface Shared {
  id: string;
  /** 0 for an agent without one. */
  shopId: string | number;
  /** The page was opened from the agent's web shop: customers are led there. */
  isFromShop: boolean;
}

/**
 * Read from storage at each call, so a card names the agent and city stored at that moment.
 */
const sender = () => `agentId=${AppStorage.get('Id')}&cityCode=${AppStorage.get('regionCode')}`;

/** Asks for the code on the poster. */
export const codeRequest = ({ id, shopId, isFromShop }: Shared): MiniCodeRequest => ({
  page: 'pages/share/index',
  targetPage: PAGE,
  width: 200,
  scene: isFromShop ? `houseId=${id}&shopId=${shopId}&${sender()}` : `houseId=${id}&${sender()}&refid=100000012`,
  type: isFromShop ? 2 : 1,
});

/**
 * WeChat's own numbering: 0 is the release, 1 the test and 2 the preview version.
 */
const programTypes = { dev: 1, test: 2, prod: 0 } as const;

/**
 * Empty texts fall back like missing ones. For project 7 and shop 5 the query starts
 * "houseId=7&shopId=5"; outside the shop the second part is left out.
 */
export function projectMiniProgram(
  { newHouseName, newHouseAddress, imageList = [] }: NewHouseDetailRecord,
  { id, shopId, isFromShop }: Shared,
): MiniProgramCard {
  const { main, webShop } = config.miniPrograms;
  return {
    title: newHouseName || 'Pelqo找房',
    description: newHouseAddress || '新房房源',
    userName: isFromShop ? webShop : main,
    path: `${PAGE}?houseId=${id}${isFromShop ? `&shopId=${shopId}` : ''}&${sender()}`,
    webpageUrl: config.downloadPage,
    thumbImageUrl: photoAddress(imageList[0]?.imgId) || config.houseThumbnail,
    miniProgramType: programTypes[config.APP_ENV],
  };
}
