/*
 * Reads the form of a store and turns it into checked facts, or stops at the first field that is
 * refused. Each helper takes raw input, which may be missing or of another type, and either
 * returns a clean value or calls fail with the message for the user. Nothing is stored here, so
 * the caller can assign the result in one go.
 */
import dayjs from 'dayjs';
import type { StoreSubmission } from '@/services/expansionService';
import { fail } from '../area';
import { nameEntered, picturesEntered, textEntered, textRequired } from '../entered';
import type { Pictures, StoreFacts } from '../world/companyReviews';
import { placeOf } from '../world/regions';
import type { World } from '../world/world';

const CONTRACT = 4;

/** A number that may be 0. */
function numberEntered(sent: unknown, refusal: string) {
  // Number('') would be 0, so a blank is turned into NaN, which fails both comparisons below and
  // is refused.
  const number = textEntered(sent).trim() === '' ? Number.NaN : Number(sent);
  return number >= 0 && number <= 1e6 ? number : fail(refusal);
}

function dayEntered(sent: unknown) {
  const day = dayjs(textEntered(sent));
  return day.isValid() ? day.format('YYYY-MM-DD') : fail('门店年限无效');
}

function termOf({ signDateStart, signDateEnd }: StoreSubmission): StoreFacts['term'] {
  // No dates at all are allowed and give an empty term; a single one is not.
  if (!signDateStart && !signDateEnd) return [];
  if (!signDateStart || !signDateEnd) return fail('请选择完整的门店年限');
  const term: StoreFacts['term'] = [dayEntered(signDateStart), dayEntered(signDateEnd)];
  // Both days are padded to YYYY-MM-DD, so comparing them as text follows the calendar: '2026-3-7'
  // has become '2026-03-07' and sorts before '2026-10-01'. A term of one day passes.
  return term[0] <= term[1] ? term : fail('门店年限的结束日期不能早于开始日期');
}

function picturesOf(world: World, { attachmentList }: StoreSubmission, before: Pictures = {}) {
  // Built from what was sent alone: the earlier pictures merely count as known, and one that isn't
  // sent again drops out.
  const pictures: Pictures = {};
  for (const { attachmentId, attachmentType } of Array.isArray(attachmentList) ? attachmentList : []) {
    const added = picturesEntered(world, attachmentId, { before: Object.values(before).flat(), missing: '图片无效' });
    const kind = Number(attachmentType);
    pictures[kind] = [...(pictures[kind] ?? []), ...added];
  }
  // Other kinds of pictures are optional, but without a contract the form is refused.
  return pictures[CONTRACT] ? pictures : fail('请上传店面合同');
}

/** What the form says about a store, which may have been refused before. */
export const storeEntered = (world: World, sent: StoreSubmission, refused?: StoreFacts): StoreFacts => ({
  name: textRequired(nameEntered(sent.name), '请输入门店名称'),
  area: numberEntered(sent.area, '请输入门店面积'),
  term: termOf(sent),
  rent: textEntered(sent.annualRent) === '' ? undefined : numberEntered(sent.annualRent, '门店租金无效'),
  tradeAreaId: placeOf(textEntered(sent.tradeId))?.tradeArea.id ?? fail('请选择商圈'),
  address: textRequired(sent.address, '请输入具体地址'),
  position: {
    longitude: Number(sent.gcjLongitude) || fail('请选择门店经纬度'),
    latitude: Number(sent.gcjLatitude) || fail('请选择门店经纬度'),
  },
  pictures: picturesOf(world, sent, refused?.pictures),
});
