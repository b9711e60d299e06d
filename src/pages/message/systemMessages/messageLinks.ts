/*
 * Turns the loose JSON strings of a message into typed values and opens the screens they point to.
 * `params` yields the house and `path` the jump link; both go through one tolerant reader, so bad
 * input gives empty values instead of an exception. The open functions check their input again and
 * do nothing when a needed part is missing.
 */
import { AppLinkRouter } from '@/core/AppLinkRouter';
import { NavigationService } from '@/core/NavigationService';
import { urlEncode } from '@/core/utils/query';
import { checkIsEmptyString } from '@/core/utils/text';
import type { SystemMessage } from '@/services/messageService';

/** The house that a message is about. */
interface MessageSubject {
  /** As the text names it; empty when there is none. */
  houseNo: string;
  houseId?: string | number;
  /** 0 for a house for sale. */
  houseType?: unknown;
}

/** A page of the anchor home, or of the approval mini-program. */
interface MessageJumpLink {
  pageName: 'DAVIR' | 'PQOA';
  para: Parameters<typeof urlEncode>[0];
}

/**
 * Null and undefined are read as an empty string, and a result of null becomes an empty record, so
 * callers can destructure without a check.
 */
const recordOf = (text?: string | null) => AppLinkRouter.analysisJsonObj(text ?? '') ?? {};
const withoutSpaces = (text: unknown) => String(text ?? '').replace(/\s/g, '');

/** The text runs on without any space or line break. */
export const textOf = ({ content }: SystemMessage) => withoutSpaces(content);

/**
 * The number is stripped of whitespace just as `textOf` strips the content; otherwise the number
 * could not be found in the text.
 */
export function subjectOf({ params }: SystemMessage): MessageSubject {
  const { houseCode, houseNo, houseId, houseType } = recordOf(params);
  return {
    houseNo: withoutSpaces(houseCode || houseNo),
    houseId: houseId as MessageSubject['houseId'],
    houseType,
  };
}

export function jumpLinkOf({ path }: SystemMessage): MessageJumpLink | undefined {
  const { pageName, para } = recordOf(path);
  if (pageName !== 'DAVIR' && pageName !== 'PQOA') return undefined;
  // A `para` that is no object becomes an empty one, which `openJumpLink` then ignores for want of
  // a `routerKey`.
  return { pageName, para: AppLinkRouter.isObject(para) ? (para as MessageJumpLink['para']) : {} };
}

export function openHouse(router: string | undefined, { houseId, houseType }: MessageSubject) {
  if (houseId === undefined || checkIsEmptyString(houseId)) return;
  // Stands before the check of the type, because this screen opens without one.
  if (router === 'NewHouseDetail') return NavigationService.goPage({ id: houseId }, router);
  if (checkIsEmptyString(houseType)) return;
  // Compared as a string, so 0 and "0" both mean for sale; any other non-empty type is treated as
  // a rental.
  const isForSale = String(houseType) === '0';
  if (router === 'HouseDetail') {
    NavigationService.goPage({ id: houseId, kind: isForSale ? 'PreOwnedList' : 'RentList', fromMessage: 1 }, router);
  } else if (router === 'DiskDataDetail') {
    NavigationService.goPage({ id: houseId, detailKind: isForSale ? 1 : 0 }, router);
  }
}

export function openJumpLink({ pageName, para }: MessageJumpLink) {
  const { routerKey } = para;
  if (!routerKey) return;
  // The query holds the whole of `para`, `routerKey` included, so the key is passed twice: by
  // itself and within the query.
  const query = urlEncode(para);
  if (pageName === 'DAVIR') NavigationService.goPage({ routerKey, urlParams: query }, 'AnchorHome');
  else AppLinkRouter.openUniApp('oa-mini', { path: `${routerKey}?${query}` });
}
