/*
 * Follows reports of wrong listings and uploads of survey photos from their making to the
 * judgement of a manager. Three areas answer together on one world, because a report is made in
 * one and judged through another. The tests run in order on the same data, so the reports and
 * photos of one remain visible to the next.
 */
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import type { SurveyAuditDetail, SurveyAuditRow } from '@/services/surveyExamineService';
import type { TipOffRecord, TipOffRow } from '@/services/tipOffExamineService';
import { answersOf } from '../answersOf';
import { takePost } from '../world/people';
import { shownSurvey, uploadSurvey } from '../world/surveyUploads';
import { World } from '../world/world';
import { houseAuditArea } from './houseAudit';
import { surveyAuditArea } from './surveyAudit';
import { tipOffsArea } from './tipOffs';

const world = new World();
const [agent, manager, owner, stranger] = ['luyuan', 'zhoumin', 'shenguoping', 'jiangxin'].map(
  (name) => world.account(name)!,
);
const answer = answersOf(world, surveyAuditArea, tipOffsArea, houseAuditArea);

const ask = <T>(path: string, user: typeof agent, body: object = {}, ...ids: string[]) =>
  answer<T>(path, { user, ids, body });

/**
 * A house for sale that the agent maintains himself and that has no status yet, so a change of its
 * market state can only come from the report.
 */
const ownHouse = world
  .housesOf('trade')
  .find(({ roles, status, pictureIds }) => roles.maintainer === agent.id && !status && pictureIds.length > 4)!;

test.each([null, 0, 1, 2])('the manager has more than a page of reports and photos of status %p', (status) => {
  for (const path of [DEFAULT_API.POST_HOUSE_TIP_OFF_EXAMINE_LIST, DEFAULT_API.POST_SURVEY_EXAMINE_LIST]) {
    expect(ask<PagedListReply<object>>(path, manager, { status }).totalPages).toBeGreaterThan(1);
    expect(ask<PagedListReply<object>>(path, agent, { status }).totalRecords).toBe(0);
  }
});

test('a report is judged once, by the leaders of the store, and takes its house off the market', () => {
  // Two cases are sent, but the detail below expects causeList to hold 4 alone: 9 is not kept.
  const report = { houseId: ownHouse.id, caseTypeList: [4, 9], uploadFileList: [] };
  expect(() => ask(DEFAULT_API.HOUSE_TIP_OFF, agent, { ...report, caseText: '' }, 'trade')).toThrow('问题描述为空');
  ask(DEFAULT_API.HOUSE_TIP_OFF, agent, { ...report, caseText: '门牌有误' }, 'trade');
  expect(() => ask(DEFAULT_API.HOUSE_TIP_OFF, agent, { ...report, caseText: '门牌' }, 'trade')).toThrow('正在审核中');
  // Takes the first row of the waiting reports, so the test relies on the report just made
  // standing at the top.
  const [{ id }] = ask<{ data: TipOffRow[] }>(DEFAULT_API.POST_HOUSE_TIP_OFF_EXAMINE_LIST, owner, { status: 0 }).data;
  const detail = (user: typeof agent) =>
    ask<TipOffRecord>(DEFAULT_API.POST_HOUSE_TIP_OFF_EXAMINE_DETAIL, user, { id, businessType: 0 });
  expect(detail(manager)).toMatchObject({ causeList: [4], createId: agent.id, status: 0 });
  // Somebody who may not judge is told that the report does not exist, even the agent who made it.
  expect(() => detail(agent)).toThrow('不存在');
  expect(() => detail(stranger)).toThrow('不存在');

  const [forSale, forRent] = [
    DEFAULT_API.POST_HOUSE_TIP_OFF_EXAMINE_TRADE_REJECT,
    DEFAULT_API.POST_HOUSE_TIP_OFF_EXAMINE_RENT_REJECT,
  ];
  expect(() => ask(forSale, agent, { id, status: 1 })).toThrow();
  // Sale and rent reports are judged on separate paths, and the id of one is unknown on the other.
  expect(() => ask(forRent, manager, { id, status: 1 })).toThrow('举报不存在');
  // Status 2 rejects and needs a remark. The refused attempt must leave the report open, or the
  // judgement in the next line would fail.
  expect(() => ask(forSale, manager, { id, status: 2 })).toThrow('请输入驳回原因');
  ask(forSale, manager, { id, status: 1 });
  expect(ownHouse.bank?.status).toBe(4);
  // The owner could have judged it as well, but the manager's decision has closed the report for
  // both.
  expect(() => ask(forSale, owner, { id, status: 2, remark: '在售' })).toThrow('该审批已被处理');
});

test('photos that newer ones have overtaken are void; rejected ones keep their reason', () => {
  const house = world
    .housesOf('rent')
    .find(({ community, pictureIds }) => community.storeId === agent.posts[0].storeId && pictureIds.length > 4)!;
  // The second upload overtakes the first. Listed newest first, the two then have status 0,
  // waiting, and 3, void.
  for (const _ of [1, 2]) uploadSurvey(world, shownSurvey(house), takePost(agent));
  // The code is sent in small letters to show that case does not matter, and the slice leaves out
  // older uploads of the same house.
  const rows = () =>
    ask<{ data: SurveyAuditRow[] }>(DEFAULT_API.POST_SURVEY_EXAMINE_LIST, manager, {
      status: null,
      houseCode: house.code.toLowerCase(),
    }).data.slice(0, 2);
  expect(rows().map(({ status }) => status)).toEqual([0, 3]);
  const [{ surveyId }] = rows();
  expect(() => ask(DEFAULT_API.POST_SURVEY_AUDIT, manager, { surveyId, status: 2 })).toThrow('请输入驳回原因');
  ask(DEFAULT_API.POST_SURVEY_AUDIT, manager, { surveyId, status: 2, rejectReason: '太暗' });
  expect(ask<SurveyAuditDetail>(DEFAULT_API.POST_SURVEY_EXAMINE_RENT_DETAIL, manager, {}, surveyId)).toMatchObject({
    status: 2,
    rejectReason: '太暗',
  });
  // The survey belongs to a house to let, so the detail path for sales does not find it.
  expect(() => ask(DEFAULT_API.POST_SURVEY_EXAMINE_PRE_DETAIL, manager, {}, surveyId)).toThrow('不存在');
});
