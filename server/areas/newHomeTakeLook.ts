/*
 * Answers the calls by which agents enter visits and revisits and take them back, and by which
 * staff review the visits. A call first finds the order and the visit or revisit in it, then
 * checks rights and state, and only then changes the world through `enterTakeLook`,
 * `enterRevisit`, `decide` or `makeInvalid`. As refusals are thrown by `fail`, a refused call
 * changes nothing. What the reading calls return is built by the row functions.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import type { NewTakeRequest, TakeLookAgainRequest } from '@/services/newHomeTakeLookRecords';
import { type Area, type Call, fail } from '../area';
import { decide, enterRevisit, enterTakeLook, liveTakeLook, makeInvalid } from '../world/newHomeOrders';
import {
  decides,
  momentOf,
  needOwn,
  orderOf,
  partOf,
  photosOf,
  type Review,
  tellAgent,
  tellDeciders,
  verdictOf,
} from './newHomeOrderCalls';
import { isLiving } from './newHomeReportRows';
import { mayTakeBack, revisitDetail, revisitRow, takeLookDetail, visitTimes } from './newHomeTakeLookRows';

type Asker = Pick<Call, 'world' | 'user'>;

/** When a customer was at the project: after what led to the visit, to the minute, and not in days to come. */
function visitOf(text: unknown, name: '带看' | '复访', before: { name: '报备' | '带看'; at: number }) {
  const at = momentOf(text, name === '带看' ? '请选择带看日期' : '请选择复访时间');
  if (at > Date.now()) fail(`${name}时间不能晚于当前时间`);
  // Visits are entered to the minute but reports carry seconds, so the earlier time is cut to its
  // minute. With a report made at 10:00:40, a visit at 10:00 passes and one at 9:59 is refused.
  return at < dayjs(before.at).startOf('minute').valueOf() ? fail(`${name}时间不能早于${before.name}时间`) : at;
}

/** The customers' visits to the projects. */
export const newHomeTakeLookArea: Area = ({ get, post }) => {
  // Both finders return the order together with the part, because rights and later changes depend
  // on the order as well.
  const takeLookOf = (id: unknown, asker: Asker) => partOf(({ takeLooks }) => takeLooks, id, asker);
  const revisitOf = (id: unknown, asker: Asker) =>
    partOf(({ takeLooks }) => takeLooks.flatMap(({ revisits }) => revisits), id, asker);

  get(DEFAULT_API.NEW_TAKE_DETAIL_V2, (call) => {
    const { order, part } = takeLookOf(call.id, call);
    return takeLookDetail(order, part, call);
  });
  get(DEFAULT_API.NEW_TAKE_TIME, (call) => visitTimes(takeLookOf(call.id, call).part));

  post<Partial<NewTakeRequest>>(DEFAULT_API.NEW_TAKE_SAVE, (call) => {
    const { reportId, takeLookTime, fileList } = call.body;
    const order = orderOf(reportId, call);
    needOwn(order, call);
    if (order.status !== 1) fail('报备单审核通过后才能录带看');
    // A visit that waits blocks a second one too; the report is free again once the first is no
    // longer live.
    if (liveTakeLook(order)) fail('该报备单已有带看单');
    if (!isLiving(order, call)) fail('报备保护期已过，请重新报备');
    const at = visitOf(takeLookTime, '带看', { name: '报备', at: order.createdAt });
    // `photosOf` runs before `enterTakeLook`, so missing pictures stop the call before the order
    // is touched.
    enterTakeLook(order, { at, createdAt: Date.now(), pictureIds: photosOf(fileList, '请上传带看单', call) });
    tellDeciders(call, order, '带看');
  });

  post<Partial<NewTakeRequest>>(DEFAULT_API.NEW_TAKE_EDIT, (call) => {
    const { order, part } = takeLookOf(call.body.takeLookId, call);
    // Taking back is the one change made here. Other requests end without an error, and a time or
    // pictures sent along are not read.
    if (call.body.isValid !== false) return;
    if (!mayTakeBack(order, part, call)) fail('该带看单不能无效');
    makeInvalid(order, part, { by: call.user, name: '带看' });
  });

  post<Review>(DEFAULT_API.NEW_TAKE_REVIEW, (call) => {
    decides(call.user, '带看');
    const { order, part } = takeLookOf(call.body.id, call);
    // The verdict is read before `decide`, so a status that is no verdict leaves the visit as it
    // was.
    const reason = verdictOf(call.body);
    decide(order, part, { by: call.user, name: '带看', reason });
    tellAgent(call, order, '带看', reason);
  });

  post<{ takeLookInfoId: string }>(DEFAULT_API.NEW_TAKE_LOOK_AGAIN_LIST, (call) => {
    const { part } = takeLookOf(call.body.takeLookInfoId, call);
    // `toReversed` makes a new array, so the newest comes first in the answer while the visit
    // keeps its revisits in order of entry.
    return part.revisits.toReversed().map((revisit) => revisitRow(revisit, part));
  });
  get(DEFAULT_API.NEW_TAKE_LOOK_AGAIN_Detail, (call) => {
    const { order, part } = revisitOf(call.id, call);
    return revisitDetail(order, part, call);
  });

  post<Partial<TakeLookAgainRequest>>(DEFAULT_API.TAKE_LOOK_AGAIN_SAVE, (call) => {
    const { takeLookInfoId, takeLookTime, images } = call.body;
    const { order, part } = takeLookOf(takeLookInfoId, call);
    needOwn(order, call);
    if (part.status !== 1) fail('带看单审核通过后才能录复访');
    const at = visitOf(takeLookTime, '复访', { name: '带看', at: part.at });
    // Statuses 0 and 1, waiting and approved, hold their time. After a rejection or a withdrawal
    // the same time may be entered again.
    if (part.revisits.some((revisit) => revisit.at === at && revisit.status < 2)) fail('该时间的复访单已录入');
    enterRevisit(order, part, { at, createdAt: Date.now(), pictureIds: photosOf(images, '请选择复访单', call) });
  });

  post<{ id: string; status?: number }>(DEFAULT_API.NEW_TAKE_LOOK_AGAIN_EDIT, (call) => {
    const { order, part } = revisitOf(call.body.id, call);
    if (call.body.status !== 3) return;
    if (!mayTakeBack(order, part, call)) fail('该复访单不能无效');
    makeInvalid(order, part, { by: call.user, name: '复访' });
  });
};
