/*
 * Serves the pages of live-stream anchors: the streams of a day, time on air, feedback on the
 * customers they pushed, appeals against it, and the report on all anchors. Most requests arrive
 * at one endpoint, which picks a function from `interfaces` by name and hands it the parsed
 * parameter as `Asked`. The report has its own endpoint and is sorted on plain numbers before
 * their formatted counterparts are sent. Targets and figures come from `anchorFigures`, so ring
 * and report are measured alike.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import { phoneNumberAnonymous } from '@/core/utils/text';
import type {
  AnchorReport,
  FeedbackRecord,
  LiveStream as LiveStreamRow,
  LiveTime,
  ReportRequest,
  StreamsOfDay,
} from '@/services/anchorService';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { dateTime } from '../dateTime';
import { entryOf } from '../entryOf';
import { fileAt } from '../fileAddress';
import { need } from '../rights';
import { appealAgainst, appealStatus, type Feedback, isFeedback } from '../world/customerFeedback';
import { daysBetween, spanOf } from '../world/figurePeriods';
import { liveFiguresBy } from '../world/figures';
import { anchorOf, anchorsIn, type LiveStream, streamsOn } from '../world/liveStreams';
import type { Account } from '../world/people';
import { anchorFigures, liveTargets } from './anchorFigures';

/** What one interface of the live-stream system is asked with. */
type Asked = Pick<Call, 'world' | 'user' | 'origin'> & { parameter: Record<string, unknown> };

/**
 * The parameter is free-form JSON, so page numbers may come as text and are converted here.
 */
const paged = ({ page, size }: Record<string, unknown>): Paged => ({ page: Number(page), size: Number(size) });

const streamRow = ({ id, startsAt, endsAt, crew }: LiveStream, { origin }: Asked): LiveStreamRow => ({
  id,
  startTime: dateTime(startsAt),
  endTime: dateTime(endsAt),
  userRoles: crew.map(({ person, role }) => ({
    roleType: role,
    photoAddr: fileAt({ origin }, person.photoId),
    userName: person.name,
  })),
});

/** The user's own come first, then those that are not over; each page is in the order of the day. */
function streamsOfDay(asked: Asked): StreamsOfDay {
  const { world, user, parameter } = asked;
  const asksFor = dayjs(String(parameter.startTime));
  // A missing or unreadable date means today: `String(undefined)` is no valid date either.
  const day = (asksFor.isValid() ? asksFor : dayjs()).format('YYYY-MM-DD');
  const rankOf = (stream: LiveStream) => {
    if (stream.crew.some(({ person }) => person === user)) return 0;
    return stream.endsAt > Date.now() ? 1 : 2;
  };
  const streams = streamsOn(world, day, Number(parameter.type)).sort((one, other) => rankOf(one) - rankOf(other));
  // The page is cut while the streams are in order of rank, and only its own rows are then put in
  // order of time. With the user's stream at 20:00 and others still to come at 9:00 and 11:00, a
  // page of three holds all of them and shows 20:00 last. Sorting by time before the cut would
  // push his own stream to a later page.
  const { data, ...page } = pageOf(streams, paged(parameter));
  const inOrder = [...data].sort((one, other) => one.startsAt - other.startsAt);
  return { day, pageList: { ...page, data: inOrder.map((stream) => streamRow(stream, asked)) } };
}

const feedbackFor = ({ world, user }: Asked): Feedback[] => {
  // The feedback interfaces all begin with this function, so this one check covers listing, detail
  // and appeal.
  need(user, 'tabberKwbHome');
  // Only the anchor of the stream counts; others in its crew do not get the feedback.
  return world.pushedCustomers.filter(isFeedback).filter(({ stream }) => anchorOf(stream) === user);
};

/** When the agent, the anchor or the office has last had a say. */
const changedAt = ({ customer, appeal }: Feedback) => appeal?.decision?.at ?? appeal?.at ?? customer.feedback.at;

const feedbackRecord = (feedback: Feedback, { world }: Asked): FeedbackRecord => {
  const { id, customer, agent, pushedAt, appeal } = feedback;
  // Takes the last one listed if the customer has several contracts.
  const contract = world.contracts.findLast((one) => one.customer === customer);
  // `id` and `pushId` carry the same value: the detail is asked for by the first, an appeal is
  // sent with the second. If the author of the feedback is not found, the agent to whom the
  // customer was pushed is named.
  return {
    id,
    status: appealStatus(feedback),
    name: customer.name,
    customerNumber: customer.no,
    contractCustomerNo: contract?.number ?? '',
    cellPhone: phoneNumberAnonymous(customer.phones[0]),
    brokerName: world.accountById(customer.feedback.authorId)?.name ?? agent.name,
    pushTime: dateTime(pushedAt),
    createTime: dateTime(customer.feedback.at),
    auditContent: customer.feedback.text,
    pushId: id,
    updateTime: dateTime(appeal?.decision?.at),
    approvalContent: appeal?.decision?.reason ?? '',
    appealTime: dateTime(appeal?.at),
    anchorContent: appeal?.text ?? '',
  };
};

/**
 * The keys are the names that clients send, so renaming a function here breaks its callers, and
 * adding one makes it reachable.
 */
const interfaces = {
  getLiveTime({ world, user }: Asked): LiveTime {
    need(user, 'tabberKwbHome');
    const { liveTime } = anchorFigures(liveFiguresBy(world, spanOf({ timeType: 'month' })).get(user.id));
    return { liveTime, targetLiveTime: liveTargets.hours };
  },
  getDayDetail: streamsOfDay,
  listAnchorAppeal(asked: Asked): PagedListReply<FeedbackRecord> {
    const wanted = Number(asked.parameter.status);
    // Statuses 2 and 3 are both decided appeals and share one list: `Math.min(3, 2)` is 2.
    // Statuses 0 and 1 pass unchanged.
    const found = feedbackFor(asked)
      .filter((feedback) => Math.min(appealStatus(feedback), 2) === wanted)
      .sort((one, other) => changedAt(other) - changedAt(one));
    return pageOf(found, paged(asked.parameter), (feedback) => feedbackRecord(feedback, asked));
  },
  detailAnchorAppeal(asked: Asked): FeedbackRecord | null {
    // Searching only the user's own feedback makes somebody else's id look like one that does not
    // exist.
    const feedback = feedbackFor(asked).find(({ id }) => id === asked.parameter.id);
    return feedback ? feedbackRecord(feedback, asked) : null;
  },
  brokerAppealSave(asked: Asked): null {
    const feedback = feedbackFor(asked).find(({ id }) => id === asked.parameter.pushId) ?? fail('该反馈不存在');
    // Receives the text unchecked; the refusals for empty, overlong or repeated appeals arise in
    // this call.
    appealAgainst(feedback, asked.parameter.auditContent);
    return null;
  },
};

function parameterOf(text: unknown): Record<string, unknown> {
  try {
    const parameter = JSON.parse(String(text));
    // `null` is also of type object, hence the second condition. The failure raised here is caught
    // below and raised again with the same message.
    return typeof parameter === 'object' && parameter ? parameter : fail('参数无效');
  } catch {
    return fail('参数无效');
  }
}

const MOST = 100;
/**
 * Rounds down, so 100% appears only once the target is reached: 199 of 200 gives 99%.
 */
const rateOf = (done: number, target: number) => `${Math.floor((done * MOST) / target)}%`;

/** Targets are those of a month, of each one that the period touches. */
function reportsIn({ world, region, origin }: Call<ReportRequest>, { startTime, endTime }: ReportRequest) {
  const sums = liveFiguresBy(world, daysBetween(startTime, endTime));
  // Counts calendar months touched, so January 31 to February 1 makes two. `Math.max` covers an
  // end before the start, and `|| 1` covers unreadable dates, whose difference is NaN.
  const months = Math.max(dayjs(endTime).startOf('month').diff(dayjs(startTime).startOf('month'), 'month') + 1, 1) || 1;
  // Starts from the anchors, not from the sums, so an anchor without any figures still gets a row.
  return anchorsIn(world, region).map((anchor: Account) => {
    const figures = anchorFigures(sums.get(anchor.id));
    // The spread comes first so that time and commission are then replaced by texts with their
    // units; `figures` keeps the numbers for sorting.
    const report: AnchorReport = {
      ...figures,
      photoAddr: fileAt({ origin }, anchor.photoId),
      userName: anchor.name,
      liveTime: `${figures.liveTime}小时`,
      liveTimeRate: rateOf(figures.liveTime, liveTargets.hours * months),
      customCountRate: rateOf(figures.customCount, liveTargets.customers * months),
      commission: `${figures.commission}元`,
    };
    return { figures, report };
  });
}

/** The anchors' streams, and what became of the customers whom they have won. */
export const anchorArea: Area = ({ post }) => {
  post<{ interfaceName: string; parameter: string }>(DEFAULT_API.KWB_API_COMMON, ({ body, world, user, origin }) => {
    // An unknown name is refused before the parameter is parsed.
    const answer = entryOf(interfaces, body.interfaceName) ?? fail('接口不存在');
    return answer({ world, user, origin, parameter: parameterOf(body.parameter) });
  });

  post<ReportRequest>(DEFAULT_API.GET_ANCHOR_REPORT_LIST_DATA, (call): PagedListReply<AnchorReport> => {
    const { user, body } = call;
    need(user, 'tabberKwbHome');
    // An unknown column gives 0 for every row, which leaves the order as it was.
    const figureOf = ({ figures }: ReturnType<typeof reportsIn>[number]) => entryOf(figures, body.col) ?? 0;
    const direction = Number(body.sc) === 1 ? 1 : -1;
    // Compares numbers, since as text "9小时" would come after "10小时".
    const reports = reportsIn(call, body).sort((one, other) => direction * (figureOf(one) - figureOf(other)));
    return pageOf(reports, body, ({ report }) => report);
  });
};
