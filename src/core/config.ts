import type { WeChatOrder } from '@/device/weChatPay';
import settings from '../../settings.json';
import { AppStorage } from './AppStorage';
import { apiPrefixes } from './apiPrefixes';

interface Domain {
  API: string;
  BFF_API: string;
  commonApi: string;
  C_API: string;
  imDomain: string;
  mqttDomian: string;
  IMG: string;
  IMG_WATERMARK: string;
  H5_C: string;
  SHARE_NOTICE_INFO: string;
  calculator: string;
}

const DEFAULT_REGION = 'sz';

/**
 * An address in the settings may be a path: it then belongs to the host that served the page,
 * or, on a phone, to the settings' `origin`.
 */
function absolute(address: string): string {
  if (!address.startsWith('/')) return address;
  return (typeof document === 'undefined' ? settings.origin : window.location.origin) + address;
}

function toDomain(record: Domain): Domain {
  const entries = Object.entries(record).map(([name, address]) => [name, absolute(address)]);
  const domain = Object.fromEntries(entries) as Domain;
  return { ...domain, mqttDomian: domain.mqttDomian.replace(/^http/, 'ws') };
}

const regions: Record<string, Domain | undefined> = settings.regions;

export const config = {
  APP_ENV: settings.APP_ENV as 'prod' | 'test' | 'dev',
  ...apiPrefixes,
  DEFAULT_REGION,
  /** The addresses of a region; without one those of the signed-in user's region. */
  getDomain(region?: string | null): Domain | undefined {
    const record = regions[region || AppStorage.get('region') || DEFAULT_REGION];
    return record && toDomain(record);
  },
  getCommonDomain: () => absolute(settings.commonDomain),
  /** The platform's own web domains; their subdomains belong to it too. */
  get PLATFORM_HOSTS(): string[] {
    return settings.PLATFORM_HOSTS.map((host) => (host.startsWith('/') ? new URL(absolute(host)).hostname : host));
  },
  /** The path of the addresses that a computer shows as a code, to be signed in from a phone. */
  scanLogin: settings.scanLogin,
  /** Where the pages and files stand that are the same for everybody. */
  staticHost: absolute(settings.staticHost),
  chatRobotDomain: absolute(settings.chatRobot.domain),
  URL_TYPE_COMMON: 'common',
  IMAGE_XSMALL: '?x-oss-process=style/xsmall',
  IMAGE_SMALL: '?x-oss-process=style/small',
  IMAGE_COMMON: '?x-oss-process=style/common',
  IMAGE_LARGE: '?x-oss-process=style/large',
  /** Address of the style that the map is drawn with; it names the tiles. */
  mapStyle: absolute(settings.mapStyle),
  MapKey: settings.MapKey,
  /** The picture on a shared announcement's card. */
  noticeThumbnail: absolute(settings.noticeThumbnail),
  /** Of a VR tour without a picture of its own. */
  tourCover: absolute(settings.tourCover),
  /** On the card of a shared house or project without pictures. */
  houseThumbnail: absolute(settings.houseThumbnail),
  /** A long picture for store owners: how they confirm what was entered about their company. */
  ownerGuide: absolute(settings.ownerGuide),
  /** Of the network's brand for customers, on posters. */
  networkLogo: absolute(settings.networkLogo),
  /** WeChat's ids of the mini-programs that customers look at houses in. */
  miniPrograms: settings.miniPrograms,
  /** Where customers get the app. */
  downloadPage: absolute(settings.downloadPage),
  /** Of the customer service, until the server has named another one. */
  servicePhone: settings.servicePhone,
  /** Whose account receives the agency fees. */
  feeCompany: settings.feeCompany,
  /** The legal name of who runs the app. */
  operator: settings.operator,
  HTTP_STATE_MSG: { 408: '请求超时，请检查网络后重试' } as Record<string, string | undefined>,
  /** What testers pay on the demo page; without it there is nothing to pay. */
  demoPayment: (settings as Record<string, unknown>).demoPayment as WeChatOrder | undefined,
  LOGIN_KEY: settings.LOGIN_KEY,
  SIGN_KEY: settings.SIGN_KEY,
} as const;
