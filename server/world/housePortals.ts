import { fail } from '../area';
import { portals } from './configuration';
import { type House, isOnMarket } from './houses';

/** How a house stands on an outside portal. */
export interface PortalOffer {
  portal: number;
  syncedAt: number;
  /** What the last query found. */
  found?: { at: number; takenDownFor?: string };
}

/** One record for each portal, whenever the house is sent there. */
export function offerOn(house: House, codes: number[], now = Date.now()) {
  if (!isOnMarket(house)) fail('该房源当前状态不支持同步');
  const chosen = [...new Set(codes)].map(
    (code) => portals.find((portal) => portal.code === code) ?? fail('平台不存在'),
  );
  if (!chosen.length) fail('请选择平台');
  if (chosen.some(({ open }) => !open)) fail('未开启同步授权');
  const others = (house.offers ?? []).filter(({ portal }) => !codes.includes(portal));
  house.offers = [...chosen.map(({ code }) => ({ portal: code, syncedAt: now })), ...others];
}

/** What a portal has against showing the house. */
function objectionTo(house: House) {
  if (!isOnMarket(house)) return '房源已下架';
  return house.pictureIds.length ? undefined : '缺少实勘图';
}

/** Asks one portal, or all, how the house stands there. */
export function askPortals(house: House, portal?: number, now = Date.now()) {
  for (const offer of house.offers ?? []) {
    if (portal === undefined || offer.portal === portal) offer.found = { at: now, takenDownFor: objectionTo(house) };
  }
}
