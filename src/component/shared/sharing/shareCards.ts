import { AppStorage } from '@/core/AppStorage';
import { config } from '@/core/config';
import type { MiniProgramCard } from '@/device/weChatCards';
import type { MiniCodeRequest } from '@/services/onlineShopService';

interface Kind {
  /** In the mini-program. */
  page: string;
  /** Stands for a missing address. */
  address: string;
  /** Of the picture that is sent; a project's is blue. */
  ground: string;
  /** The code on that picture names the agent, as those on posters always do. */
  namesAgent: boolean;
}

/** In what sharing a house for sale, one to let and a project differ. */
export const shareKinds = {
  sale: { page: '/pages/content/trade_house/index', address: '房源详情', ground: '#FF6010', namesAgent: false },
  rent: { page: '/pages/content/rent_house/index', address: '房源详情', ground: '#E64340', namesAgent: false },
  project: { page: '/pages/content/new_house/index', address: '新房房源', ground: '#337DE0', namesAgent: true },
} satisfies Record<string, Kind>;

export type ShareKind = keyof typeof shareKinds;

export interface Shared {
  kind: ShareKind;
  id: string;
  /** 0 for an agent without one. */
  shopId: string | number;
  /** The page was opened from the agent's web shop: customers are led there. */
  isFromShop: boolean;
}

const POSTER_CODE = 447;
const SHEET_CODE = 200;

const agent = () => `agentId=${AppStorage.get('Id')}`;
const city = () => `cityCode=${AppStorage.get('regionCode')}`;

/** Asks for the code that leads from a picture to what it shows. */
export function codeRequest({ kind, id, shopId, isFromShop }: Shared, isPoster: boolean): MiniCodeRequest {
  const { page, namesAgent } = shareKinds[kind];
  const scene = [
    `houseId=${id}`,
    isFromShop && `shopId=${shopId}`,
    (isPoster || namesAgent) && agent(),
    city(),
    !isFromShop && 'refid=100000012',
  ];
  return {
    page: 'pages/share/index',
    targetPage: page,
    width: isPoster ? POSTER_CODE : SHEET_CODE,
    scene: scene.filter(Boolean).join('&'),
    type: isFromShop ? 2 : 1,
  };
}

const programTypes = { dev: 1, test: 2, prod: 0 } as const;

interface Described {
  name?: string;
  address?: string;
  /** Address without a size. */
  picture?: string;
}

/** What opens a house or a project from a chat. */
export function miniProgramCard(
  { name, address, picture }: Described,
  { kind, id, shopId, isFromShop }: Shared,
): MiniProgramCard {
  const { main, webShop } = config.miniPrograms;
  const scene = [`houseId=${id}`, isFromShop && `shopId=${shopId}`, agent(), city()];
  return {
    title: name ?? 'Pelqo找房',
    description: address ?? shareKinds[kind].address,
    userName: isFromShop ? webShop : main,
    path: `${shareKinds[kind].page}?${scene.filter(Boolean).join('&')}`,
    webpageUrl: config.downloadPage,
    thumbImageUrl: picture ? picture + config.IMAGE_SMALL : config.houseThumbnail,
    miniProgramType: programTypes[config.APP_ENV],
  };
}
