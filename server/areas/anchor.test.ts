/*
 * Checks the live-stream area together with the directory and the customer page, because the same
 * streams, pushed customers and feedback show up in all three. Requests go through `answer`, while
 * direct calls on the world play the part of the office. One world serves all tests and keeps
 * their changes: the appeal, the added stream, the departed colleague and the sealed account
 * remain. The last two tests therefore come after those that need these people at work.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { AnchorReport, FeedbackRecord, LiveTime, ReportColumn, StreamsOfDay } from '@/services/anchorService';
import type { DirectoryMember, TalentInfo } from '@/services/directoryService';
import { answersOf } from '../answersOf';
import { seal } from '../world/accountSeals';
import { decideAppeal } from '../world/customerFeedback';
import { anchorOf, liveStreams } from '../world/liveStreams';
import type { Account } from '../world/people';
import { letGo } from '../world/staffChanges';
import { World } from '../world/world';
import { anchorArea } from './anchor';
import { customerPageArea } from './customerPage';
import { directoryArea } from './directory';

const world = new World();
const [anchor, colleague, agent] = ['suxiaoman', 'jianran', 'luyuan'].map((name) => world.account(name)!);
const answer = answersOf(world, anchorArea, directoryArea, customerPageArea);

const today = dayjs().format('YYYY-MM-DD');
/**
 * The live-stream interfaces share one endpoint and are told apart by `interfaceName`; their
 * parameter travels as JSON text inside the body.
 */
const ask = <T>(interfaceName: string, user: Account, parameter: object = {}) =>
  answer<T>(DEFAULT_API.KWB_API_COMMON, { user, body: { interfaceName, parameter: JSON.stringify(parameter) } });
const streams = (user: Account, size: number) =>
  ask<StreamsOfDay>('getDayDetail', user, { page: 1, size, startTime: today, type: 1 }).pageList!;
const feedback = (status: number, user = anchor) =>
  ask<PagedListReply<FeedbackRecord>>('listAnchorAppeal', user, { status, page: 1, size: 10 });
/**
 * Covers the current month up to today; `sc` 2 sorts downwards and 1 upwards.
 */
const reports = (col: ReportColumn, sc = 2) =>
  answer<PagedListReply<AnchorReport>>(DEFAULT_API.GET_ANCHOR_REPORT_LIST_DATA, {
    user: anchor,
    body: { page: 1, size: 50, type: 1, startTime: `${today.slice(0, 7)}-01`, endTime: today, col, sc },
  }).data!;

test('somebody is on air today at every hour, and nobody on two channels at once', () => {
  const all = liveStreams(world);
  for (let hour = 0; hour < 24; hour += 0.5) {
    const at = world.today + hour * 3_600_000;
    // The end is exclusive, so at a handover on the hour only the stream that begins counts as on
    // air.
    const onAir = all.filter(({ startsAt, endsAt }) => startsAt <= at && at < endsAt);
    expect(onAir.filter(({ channel }) => channel === 1)).toHaveLength(1);
    // Only the first two of each crew are compared across channels; further crew members are not
    // covered by this check.
    const people = onAir.flatMap(({ crew }) => crew.slice(0, 2).map(({ person }) => person));
    expect(new Set(people).size).toBe(people.length);
  }
});

test('of a full day an anchor first gets his own streams, in the order of the day', () => {
  const { data = [], totalRecords } = streams(anchor, 3);
  expect(totalRecords).toBe(12);
  const anchors = data.map(({ userRoles = [] }) => userRoles.find(({ roleType }) => roleType === 1)?.userName);
  expect(anchors).toContain(anchor.name);
  // Sorting these texts gives the order of time only as long as they are written from the year
  // down to the minute.
  const times = data.map(({ startTime }) => startTime);
  expect(times).toEqual([...times].sort());
  // Another user sees the same twelve streams; who asks changes the order of the pages, not the
  // total.
  expect(streams(agent, 50).data).toHaveLength(12);
});

test('a stream counts for its anchor alike in ring, report, directory and card, and only while it is on air', () => {
  const own = { ...liveStreams(world)[0], id: 'now', startsAt: Date.now() - 60_000, endsAt: Date.now() + 7_200_000 };
  const timeOf = () => ask<LiveTime>('getLiveTime', anchor).liveTime ?? 0;
  // Taken before the new stream is added, since the anchor may already have time on air this
  // month.
  const before = timeOf();
  // The copied stream still shares its crew array with the original, so the crew is replaced
  // rather than changed in place.
  own.crew = [{ person: anchor, role: 1 }];
  liveStreams(world).push(own);
  // One minute on air is about 0.02 hours. If the two hours still planned were counted, the
  // difference would be over 2.
  expect(timeOf() - before).toBeLessThanOrEqual(0.11);
  // Shrinks the stream to no length in the past, so its time cannot grow between the requests
  // compared below.
  own.startsAt = Date.now() - 1;
  own.endsAt = own.startsAt;

  const report = reports('liveTime').find(({ userName }) => userName === anchor.name)!;
  const listed = { page: 1, size: 15, roleType: 1, roleCode: 263, keyword: anchor.name };
  const [member] = answer<PagedListReply<DirectoryMember>>(DEFAULT_API.GET_USER_LIST_BY_AGENT_OR_TALENT, {
    user: agent,
    body: listed,
  }).data!;
  const card = answer<TalentInfo>(DEFAULT_API.GET_USER_MEMBER_DAREN, { user: agent, ids: [anchor.id] });
  expect(report.liveTime).toBe(`${member.liveTime}小时`);
  // Directory and card use the same field names, the report has its own: `customerCount` there is
  // `customCount` here.
  for (const { customerCount, followCount, signingCount } of [member, card]) {
    expect([customerCount, followCount, signingCount]).toEqual([
      report.customCount,
      report.customFollow,
      report.totalSign,
    ]);
  }
});

test('reports are sorted by any column, both ways', () => {
  const rising = reports('customCount', 1).map(({ customCount }) => Number(customCount));
  expect(rising).toEqual([...rising].sort((one, other) => one - other));
  // `reverse` changes `rising` in place, which is fine only because it is not used afterwards.
  // Ties do no harm, as just the numbers are compared.
  expect(reports('customCount').map(({ customCount }) => Number(customCount))).toEqual(rising.reverse());
});

test('an anchor appeals once against the feedback on his own customers, and the office decides', () => {
  const [{ pushId = '', id, cellPhone }] = feedback(0).data!;
  expect(cellPhone).toMatch(/^\d{3}\*{4}\d{4}$/);
  // Returns a function, so `toThrow` can run it; an appeal that should go through needs the extra
  // pair of brackets.
  const appeal = (by: Account, auditContent: string) => () =>
    ask('brokerAppealSave', by, { pushId, appealType: 2, auditContent });
  const record = (user = anchor) => ask<FeedbackRecord | null>('detailAnchorAppeal', user, { page: 1, size: 10, id });

  expect(record(colleague)).toBeNull();
  // None of the refused attempts may leave a trace, or the valid appeal below would be rejected as
  // a second one. The text of 51 characters is one over the limit.
  expect(appeal(colleague, '客户想看房')).toThrow('该反馈不存在');
  expect(appeal(agent, '客户想看房')).toThrow('暂无权限');
  expect(appeal(anchor, ' ')).toThrow('问题描述为空，请填写');
  expect(appeal(anchor, '长'.repeat(51))).toThrow('50');
  appeal(anchor, '客户想看房')();
  expect(appeal(anchor, '客户想看房')).toThrow('该反馈已申诉');
  expect(record()).toMatchObject({ status: 1, anchorContent: '客户想看房' });

  // `false` turns the appeal down, which gives status 3.
  decideAppeal(world, anchor, false, '反馈属实');
  expect(record()).toMatchObject({ status: 3, approvalContent: '反馈属实' });
  // The list for status 2 holds all decided appeals, so the one with status 3 is found there too.
  expect(feedback(2).data).toContainEqual(record());
  expect(world.messages(anchor.id)[0].content).toContain('反馈属实');
});

test('what an agent writes about a customer from a live stream reaches the anchor who has pushed him', () => {
  // The customer must not have feedback yet, so that what is written here is new to the anchor.
  const push = world.pushedCustomers.find((one) => one.agent === agent && !one.customer.feedback)!;
  const body = { customerId: push.customer.id, feedBackReason: '客户暂不考虑' };
  answer(DEFAULT_API.CUSTOMER_FEEDBACK, { user: agent, body });
  const by = anchorOf(push.stream);
  // The list runs from the latest change down, which puts the new feedback first.
  expect(feedback(0, by).data![0]).toMatchObject({ auditContent: '客户暂不考虑', brokerName: agent.name });
  const [message] = world.messages(by.id);
  expect(message.content).toContain(push.customer.name);
  expect(message.link?.pageName).toBe('DAVIR');
});

test('every customer whose agent may give feedback was pushed by an anchor, who has more than a page in every state', () => {
  const pushed = new Set(world.pushedCustomers.map(({ customer }) => customer.id));
  const fromStreams = world.customerPool.filter(({ channel }) => channel === 1061);
  // Comparing with an empty list makes a failure show which customers were not pushed.
  expect(fromStreams.filter(({ customerId }) => !pushed.has(customerId))).toEqual([]);
  // With ten to a page, more than one page means at least eleven records in each state.
  for (const status of [0, 1, 2]) expect(feedback(status).totalPages).toBeGreaterThan(1);
});

test('the directory finds people by name or number; a colleague who is an anchor as well stands in both lists', () => {
  const find = (roleCode: number, keyword: string) =>
    answer<PagedListReply<DirectoryMember>>(DEFAULT_API.GET_USER_LIST_BY_AGENT_OR_TALENT, {
      user: agent,
      body: { page: 1, size: 15, roleType: 1, roleCode, keyword },
    });
  expect(find(1101, agent.phone).data).toMatchObject([{ id: agent.id }]);
  expect(find(263, agent.name).data).toMatchObject([{ id: agent.id }]);
  expect(find(1101, anchor.name).totalRecords).toBe(0);
  expect(find(263, '').totalPages).toBeGreaterThan(1);
});

test('when an anchor leaves, colleagues who are free at that time go on air in his place', () => {
  // Keeps the stream objects themselves, so the replacements made by `letGo` can be read from the
  // same list afterwards.
  const toCome = liveStreams(world).filter(({ startsAt }) => startsAt > Date.now());
  const own = toCome.filter(({ crew }) => crew.some(({ person }) => person === colleague));
  // The place in the crew is noted beforehand, because the colleague can no longer be looked up
  // once he is replaced.
  const heldBefore = own.map(({ crew }) => crew.findIndex(({ person }) => person === colleague));
  letGo(world, colleague);
  for (const [index, { crew, startsAt, endsAt, title }] of own.entries()) {
    const { person } = crew[heldBefore[index]];
    // Streams that merely touch do not overlap: 10 to 12 and 12 to 14 are compatible. The stream
    // itself is among the overlapping ones, so exactly one match means the replacement has no
    // other.
    const meanwhile = toCome.filter((one) => one.startsAt < endsAt && one.endsAt > startsAt);
    expect(meanwhile.filter((one) => one.crew.some((other) => other.person === person))).toHaveLength(1);
    expect(world.messages(person.id).some(({ content }) => content.includes(title))).toBe(true);
  }
  // Without this the loop could pass by having nothing to check.
  expect(own.length).toBeGreaterThan(5);
  expect(toCome.some(({ crew }) => crew.some(({ person }) => person === colleague))).toBe(false);
});

test('others go on air for an anchor whose account is sealed', () => {
  // A function, because the list is needed both before and after sealing.
  const planned = () =>
    liveStreams(world).filter(
      ({ startsAt, crew }) => startsAt > Date.now() && crew.some(({ person }) => person === anchor),
    );
  // Shows that there was something to hand over; otherwise the empty list at the end would prove
  // nothing.
  expect(planned()).not.toEqual([]);
  seal(world, anchor, world.account('yezhiqiu')!);
  expect(planned()).toEqual([]);
});
