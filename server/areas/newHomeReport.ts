import dayjs from 'dayjs';
import { BFF_API, DEFAULT_API } from '@/core/api';
import type { NewReportRequest, ReportConfigEntry, ReportListQuery } from '@/services/newHomeReportRecords';
import { type Area, type Call, fail, pageOf } from '../area';
import { need } from '../rights';
import { addStep, decide, decideSubscription, makeInvalid, type NewHomeOrder } from '../world/newHomeOrders';
import type { Account } from '../world/people';
import { reportFieldsOf } from '../world/reportFields';
import { reportCustomer } from './newHomeReportInput';
import {
  followUpRow,
  mayMakeInvalid,
  reportDetail,
  reportRow,
  seesCustomerPhone,
  selfReportRow,
  shownFields,
  stepRow,
  subscriptionRow,
  takeLookRow,
} from './newHomeReportRows';

interface Paged {
  page?: number;
  size?: number;
}

type Query = Partial<ReportListQuery> & { reportNum?: string; customId?: string };

interface Review {
  id: string;
  status?: number;
  checkRemark?: string;
}

/** Its agents enter what each project asks for in place of a remark. */
const BRAND_WITH_FIELDS = '12';

/** Agents see what is theirs, those who lead a store what its agents have, the others all. */
function mayRead({ agent, storeId }: NewHomeOrder, user: Account) {
  if (user.role === 'A') return agent.id === user.id;
  return !['M', 'S'].includes(user.role) || storeId === user.storeId;
}

function isFound({ no, project, customer }: NewHomeOrder, text: string, user: Account) {
  const phones = seesCustomerPhone(user) ? customer.phones : [];
  return [no, project.name, project.address, customer.name, ...phones].some((field) => field.includes(text));
}

/** Both days count in full. */
function isBetween(at: number, { createTimeStart, createTimeEnd }: Query) {
  const day = dayjs(at).format('YYYY-MM-DD');
  return (!createTimeStart || day >= createTimeStart) && (!createTimeEnd || day <= createTimeEnd);
}

const reasonOf = ({ checkRemark }: Review) => checkRemark?.trim() || fail('请输入驳回原因');

/** Why it is sent back, or nothing when it passes. */
function verdictOf(review: Review) {
  if (review.status === 1) return undefined;
  return review.status === 2 ? reasonOf(review) : fail('请选择通过或驳回');
}

/** Customers reported to new-home projects, and what follows. */
export const newHomeReportArea: Area = ({ get, post, world }) => {
  const { newHomeOrders } = world;

  const allowed = (user: Account) => need(user, 'tabberreport', 'homeModulesfunctionButtonListnewhouseReport');

  const ordersOf = ({ user, region }: Pick<Call, 'user' | 'region'>) => {
    allowed(user);
    return newHomeOrders.filter((order) => order.project.area.region === region && mayRead(order, user));
  };

  function orderWith(isIt: (order: NewHomeOrder) => boolean, { user }: Pick<Call, 'user'>) {
    allowed(user);
    const order = newHomeOrders.find(isIt) ?? fail('报备单不存在');
    return mayRead(order, user) ? order : fail('暂无权限');
  }
  const orderOf = (id: unknown, call: Pick<Call, 'user'>) => orderWith((order) => order.id === String(id), call);

  /** A list of what the orders hold, the newest first. */
  function listOf<Part extends { at: number; status: number }, Row>(
    call: Call<Query>,
    partsOf: (order: NewHomeOrder) => Part[],
    rowOf: (order: NewHomeOrder, part: Part, call: Call<Query>) => Row,
  ) {
    const { searchText, status, reportNum, customId } = call.body;
    const text = (searchText ?? '').trim();
    const found = ordersOf(call)
      .filter((order) => (!reportNum || order.no === reportNum) && (!customId || order.customer.id === customId))
      .filter((order) => !text || isFound(order, text, call.user))
      .flatMap((order) => partsOf(order).map((part) => ({ order, part })))
      .filter(({ part }) => (!status?.length || status.includes(part.status)) && isBetween(part.at, call.body))
      .sort((one, other) => other.part.at - one.part.at);
    const page = pageOf(found, call.body);
    return { ...page, data: page.data.map(({ order, part }) => rowOf(order, part, call)) };
  }

  post<Query>(DEFAULT_API.NEW_REPORT_LIST, (call) =>
    listOf(
      call,
      ({ createdAt, status }) => [{ at: createdAt, status }],
      (order) => reportRow(order, call),
    ),
  );
  post<Query>(DEFAULT_API.NEW_TAKE_LIST_V2, (call) => listOf(call, ({ takeLooks }) => takeLooks, takeLookRow));
  post<Query>(DEFAULT_API.DECLARATION_LIST_V2, (call) =>
    listOf(call, ({ subscriptions }) => subscriptions, subscriptionRow),
  );

  post<Query>(DEFAULT_API.DECLARATION_REPORT_LIST, (call) => {
    const text = (call.body.searchText ?? '').trim();
    const own = ordersOf(call).filter((order) => order.agent.id === call.user.id && isFound(order, text, call.user));
    const page = pageOf(own, call.body);
    return { ...page, data: page.data.map(selfReportRow) };
  });

  get(DEFAULT_API.NEW_REPORT_DETAIL, (call) => reportDetail(orderOf(call.id, call), call));
  get(DEFAULT_API.GET_REPORT_DETAIL_THIRD, (call) => reportDetail(orderOf(call.id, call), call));

  post<{ reportIds?: string[] }>(DEFAULT_API.GET_HOUSE_REPORT_CONFIG_DETAIL, (call) =>
    (call.body.reportIds ?? []).map((id) => shownFields(orderOf(id, call))),
  );

  post<Paged & { reportId: string; subscribeId?: string }>(DEFAULT_API.REPORT_PROGRESS_V2, (call) => {
    const { subscriptions, steps } = orderOf(call.body.reportId, call);
    // On the page of a subscription, what became of others does not count.
    const others = call.body.subscribeId ? subscriptions.filter(({ id }) => id !== call.body.subscribeId) : [];
    const shown = steps.filter(({ subscriptionNo }) => others.every(({ no }) => no !== subscriptionNo));
    const page = pageOf(
      shown.toSorted((one, other) => other.at - one.at),
      call.body,
    );
    return { ...page, data: page.data.map(stepRow) };
  });

  const hasFields = ({ brandId }: Account) => brandId === BRAND_WITH_FIELDS;
  get(DEFAULT_API.CHECK_STORE_MODEL_ENABLE, ({ user }) => hasFields(user));

  const projectOf = (id: string) => world.projects.get(String(id)) ?? fail('楼盘不存在');

  post<{ houseIds?: string[] }>(DEFAULT_API.GET_HOUSE_REPORT_CONFIG_ADD, ({ body, user }): ReportConfigEntry[] => {
    allowed(user);
    return (body.houseIds ?? []).map(projectOf).map((project) => ({
      houseId: project.id,
      houseName: project.name,
      fields: reportFieldsOf(project).map(({ code, name, required, value }) => ({
        fieldCode: code,
        fieldName: name,
        fieldValue: value ?? '',
        required,
        editFlag: value === undefined,
      })),
    }));
  });

  post<{ newHouseIdList?: string[] }>(BFF_API.POST_CUSTOMER_RULES, ({ body, user }) => {
    allowed(user);
    return (body.newHouseIdList ?? []).map(projectOf).flatMap((project) => {
      const { confirmation } = world.projectDetails(project).rules;
      return confirmation ? [{ newHouseId: project.id, newHouseName: project.name, confirmRole: confirmation }] : [];
    });
  });

  const report = ({ body, user, region }: Call<NewReportRequest>) => {
    allowed(user);
    reportCustomer(world, body, { user, region, hasFields: hasFields(user) });
  };
  post<NewReportRequest>(DEFAULT_API.ADD_HOUSE_REPORT_THIRD, report);
  post<NewReportRequest>(DEFAULT_API.NEW_REPORT_ADD, report);

  post<{ reportId: string; isValid?: boolean }>(DEFAULT_API.REPORT_EDIT_V2, (call) => {
    const order = orderOf(call.body.reportId, call);
    if (call.body.isValid !== false) return;
    if (!mayMakeInvalid(order, call.user)) fail('该报备单不能无效');
    makeInvalid(order, order, { by: call.user, name: '报备' });
  });

  /** Only the staff of the projects decides; what was bought is for others than who was there. */
  function decides({ role }: Account, roles = ['R', 'BD']) {
    if (!roles.includes(role)) fail('暂无权限');
  }

  post<Review>(DEFAULT_API.REPORT_REVIEW_V2, (call) => {
    decides(call.user);
    const order = orderOf(call.body.id, call);
    const reason = verdictOf(call.body);
    decide(order, order, { by: call.user, name: '报备', reason });
  });

  post<Review>(DEFAULT_API.NEW_TAKE_REVIEW, (call) => {
    decides(call.user);
    const isIt = ({ id }: { id: string }) => id === call.body.id;
    const order = orderWith(({ takeLooks }) => takeLooks.some(isIt), call);
    const reason = verdictOf(call.body);
    for (const takeLook of order.takeLooks.filter(isIt))
      decide(order, takeLook, { by: call.user, name: '带看', reason });
  });

  post<Review>(DEFAULT_API.DECLARATION_BACK, (call) => {
    decides(call.user, ['BD', 'XF']);
    const isIt = ({ id }: { id: string }) => id === call.body.id;
    const order = orderWith(({ subscriptions }) => subscriptions.some(isIt), call);
    const reason = reasonOf(call.body);
    for (const each of order.subscriptions.filter(isIt)) decideSubscription(order, each, { by: call.user, reason });
  });

  const followed = (id: string, call: Pick<Call, 'user'>) => {
    need(call.user, 'reportModulesFunctionReportFollowUpTabPage');
    return orderOf(id, call);
  };
  post<Paged & { reportId: string }>(DEFAULT_API.GET_HOUSE_REPORT_FOLLOW_UP_LIST, (call) => {
    const page = pageOf(followed(call.body.reportId, call).followUps.toReversed(), call.body);
    return { ...page, data: page.data.map((followUp) => followUpRow(followUp, call)) };
  });
  post<{ reportId: string; content?: string }>(DEFAULT_API.ADD_HOUSE_REPORT_FOLLOW_UP, (call) => {
    const order = followed(call.body.reportId, call);
    const text = call.body.content || fail('请输入跟进内容');
    const id = `${order.id}-f${order.followUps.length + 1}`;
    order.followUps.push({ id, at: Date.now(), author: call.user, text: text.slice(0, 200) });
    addStep(order, { by: call.user, action: '填写客源跟进' });
  });
};
