/*
 * Registers the routes through which reports are listed, read, entered, approved, made invalid and
 * noted upon. Lists start from the orders that ordersOf gives for the call, are narrowed by the
 * search and become rows through the functions of newHomeReportRows; a route on a single report
 * gets it from orderOf instead. A new report goes through reportCustomer, while changes to an
 * existing one are made on its order. Those routes settle rights and input first and change the
 * order afterwards; a review tells the agent last.
 */
import { BFF_API, DEFAULT_API } from '@/core/api';
import type { NewReportRequest, ReportConfigEntry, ReportListQuery } from '@/services/newHomeReportRecords';
import { type Area, type Call, fail, type Paged, pageOf } from '../area';
import { idsEntered, textRequired } from '../entered';
import { need } from '../rights';
import { addStep, decide, makeInvalid, type NewHomeOrder } from '../world/newHomeOrders';
import type { User } from '../world/people';
import { reportFieldsOf } from '../world/reportFields';
import {
  decides,
  isBetween,
  mayUseOrders,
  orderOf,
  ordersOf,
  type Review,
  tellAgent,
  verdictOf,
} from './newHomeOrderCalls';
import { reportCustomer } from './newHomeReportInput';
import {
  followUpRow,
  mayMakeInvalid,
  phonesShown,
  reportDetail,
  reportRow,
  selfReportRow,
  shownFields,
  stepRow,
  subscriptionRow,
  takeLookRow,
} from './newHomeReportRows';
import { maySubscribe } from './newHomeTakeLookRows';

type Query = Partial<ReportListQuery> & { reportNum?: string; customId?: string };

/** Its agents enter what each project asks for in place of a remark. */
const BRAND_WITH_FIELDS = '12';

/**
 * A plain substring search, so upper and lower case differ. The phone numbers come from
 * phonesShown: a caller who may not see a number cannot find the report by it either.
 */
function isFound(order: NewHomeOrder, text: string, user: User) {
  const { no, project, customer } = order;
  const shown = [no, project.name, project.address, customer.name, ...phonesShown(order, user)];
  return shown.some((field) => field.includes(text));
}

/** Customers reported to new-home projects, and what follows. */
export const newHomeReportArea: Area = ({ get, post, world }) => {
  /** A list of what the orders hold, the newest first. */
  function listOf<Part extends { at: number; status: number }, Row>(
    call: Call<Query>,
    partsOf: (order: NewHomeOrder) => Part[],
    rowOf: (order: NewHomeOrder, part: Part, call: Call<Query>) => Row,
  ) {
    const { searchText, status, reportNum, customId, createTimeStart, createTimeEnd } = call.body;
    const text = (searchText ?? '').trim();
    // One order can fill several rows, one for each part. The parts are reversed before the sort
    // because the sort is stable: of two visits of one order with the same time, the one further
    // back in its list comes first.
    const found = ordersOf(call)
      .filter((order) => (!reportNum || order.no === reportNum) && (!customId || order.customer.id === customId))
      .filter((order) => !text || isFound(order, text, call.user))
      .flatMap((order) =>
        partsOf(order)
          .map((part) => ({ order, part }))
          .toReversed(),
      )
      .filter(
        ({ part }) =>
          (!status?.length || status.includes(part.status)) && isBetween(part.at, createTimeStart, createTimeEnd),
      )
      .sort((one, other) => other.part.at - one.part.at);
    return pageOf(found, call.body, ({ order, part }) => rowOf(order, part, call));
  }

  // The report itself is the single part here, with its creation time as at, so the status and
  // time filters of listOf apply to the order.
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

  /** Those after which something can be bought. */
  post<Query>(DEFAULT_API.DECLARATION_REPORT_LIST, (call) => {
    // An empty search needs no case of its own, since any string includes ''.
    const text = (call.body.searchText ?? '').trim();
    const own = ordersOf(call).flatMap((order) => {
      // The first visit that maySubscribe accepts stands for the order, so an order fills at most
      // one row however many visits it has.
      const takeLook = order.takeLooks.find((each) => maySubscribe(order, each, call));
      return takeLook && isFound(order, text, call.user) ? [{ order, takeLook }] : [];
    });
    return pageOf(own, call.body, selfReportRow);
  });

  get(DEFAULT_API.NEW_REPORT_DETAIL, (call) => reportDetail(orderOf(call.id, call), call));
  get(DEFAULT_API.GET_REPORT_DETAIL_THIRD, (call) => reportDetail(orderOf(call.id, call), call));

  post<{ reportIds?: string[] }>(DEFAULT_API.GET_HOUSE_REPORT_CONFIG_DETAIL, (call) =>
    idsEntered(call.body.reportIds).map((id) => shownFields(orderOf(id, call))),
  );

  post<Paged & { reportId: string; subscribeId?: string }>(DEFAULT_API.REPORT_PROGRESS_V2, (call) => {
    const { subscriptions, steps } = orderOf(call.body.reportId, call);
    // On the page of a subscription, what became of others does not count.
    const others = call.body.subscribeId ? subscriptions.filter(({ id }) => id !== call.body.subscribeId) : [];
    // Steps without a subscriptionNo pass, as they match none of the others. With subscriptions S1
    // and S2 and the page of S2, others holds S1: its steps drop out, those of S2 and of the
    // report stay. Without a subscribeId others is empty and every step passes.
    const shown = steps.filter(({ subscriptionNo }) => others.every(({ no }) => no !== subscriptionNo));
    return pageOf(
      shown.toSorted((one, other) => other.at - one.at),
      call.body,
      stepRow,
    );
  });

  const hasFields = ({ brandId }: User) => brandId === BRAND_WITH_FIELDS;
  get(DEFAULT_API.CHECK_STORE_MODEL_ENABLE, ({ user }) => hasFields(user));

  const projectOf = (id: string) => world.projects.get(id) ?? fail('楼盘不存在');

  // editFlag is false where the project brings its own value, even an empty one, since the test is
  // for undefined. fieldsOf prefers that same value when the report arrives, so anything sent in
  // its place has no effect.
  post<{ houseIds?: string[] }>(DEFAULT_API.GET_HOUSE_REPORT_CONFIG_ADD, ({ body, user }): ReportConfigEntry[] => {
    mayUseOrders(user);
    return idsEntered(body.houseIds)
      .map(projectOf)
      .map((project) => ({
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
    mayUseOrders(user);
    return idsEntered(body.newHouseIdList)
      .map(projectOf)
      .flatMap((project) => {
        // Projects without a confirmation are left out, so the answer may be shorter than the list
        // of ids; match it by newHouseId, not by position.
        const { confirmation } = world.projectDetails(project).rules;
        return confirmation ? [{ newHouseId: project.id, newHouseName: project.name, confirmRole: confirmation }] : [];
      });
  });

  // Both routes below end here. Whether fields or a remark are read depends on the user's brand,
  // by the same test that answers CHECK_STORE_MODEL_ENABLE.
  const report = ({ body, user, region }: Call<NewReportRequest>) => {
    mayUseOrders(user);
    reportCustomer(world, body, { user, region, hasFields: hasFields(user) });
  };
  post<NewReportRequest>(DEFAULT_API.ADD_HOUSE_REPORT_THIRD, report);
  post<NewReportRequest>(DEFAULT_API.NEW_REPORT_ADD, report);

  post<{ reportId: string; isValid?: boolean }>(DEFAULT_API.REPORT_EDIT_V2, (call) => {
    const order = orderOf(call.body.reportId, call);
    // It takes an explicit false to make the report invalid. A call without isValid, or with true,
    // ends here without an error and changes nothing.
    if (call.body.isValid !== false) return;
    if (!mayMakeInvalid(order, call.user)) fail('该报备单不能无效');
    makeInvalid(order, order, { by: call.user, name: '报备' });
  });

  post<Review>(DEFAULT_API.REPORT_REVIEW_V2, (call) => {
    decides(call.user, '报备');
    const order = orderOf(call.body.id, call);
    // The verdict is read before decide changes the order, so input that is refused leaves the
    // report undecided. The same reason then goes to the order and to the agent.
    const reason = verdictOf(call.body);
    decide(order, order, { by: call.user, name: '报备', reason });
    tellAgent(call, order, '报备', reason);
  });

  // Reading and adding notes share this gate: the right is needed first, then the report is looked
  // up.
  const followed = (id: string, call: Pick<Call, 'world' | 'user'>) => {
    need(call.user, 'reportModulesFunctionReportFollowUpTabPage');
    return orderOf(id, call);
  };
  post<Paged & { reportId: string }>(DEFAULT_API.GET_HOUSE_REPORT_FOLLOW_UP_LIST, (call) => {
    return pageOf(followed(call.body.reportId, call).followUps.toReversed(), call.body, (followUp) =>
      followUpRow(followUp, call),
    );
  });
  post<{ reportId: string; content?: string }>(DEFAULT_API.ADD_HOUSE_REPORT_FOLLOW_UP, (call) => {
    const order = followed(call.body.reportId, call);
    const text = textRequired(call.body.content, '请输入跟进内容');
    // The number is taken before the push: with two notes present the new one ends in -f3. This
    // relies on notes being added but not removed, or an id could come twice.
    const id = `${order.id}-f${order.followUps.length + 1}`;
    // Longer text is cut to its first 200 characters without an error.
    order.followUps.push({ id, at: Date.now(), author: call.user, text: text.slice(0, 200) });
    addStep(order, { by: call.user, action: '填写客源跟进' });
  });
};
