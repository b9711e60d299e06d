/*
 * Checks the report calls of newHomeReportArea against one World that the tests share and change.
 * Reports, customers and decisions from one test are still there in the next, so the order of the
 * tests matters, and later ones pick other projects or customers to avoid being refused as
 * duplicates. ask sends a call as a given user, with list and detail as shortcuts, and several
 * tests also look into world itself for messages, customers or orders.
 */
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import type {
  NewReportRequest,
  ReportConfigEntry,
  ReportDetailRecord,
  ReportProgressRecord,
  ReportRow,
} from '@/services/newHomeReportRecords';
import { answersOf } from '../answersOf';
import { markInvalid } from '../world/customers';
import { enterSubscription } from '../world/newHomeOrders';
import type { Account } from '../world/people';
import type { Project } from '../world/projects';
import { World } from '../world/world';
import { newHomeReportArea } from './newHomeReport';

const world = new World();
const person = (name: string) => world.account(name)!;
const agent = person('luyuan');
const staff = person('qiuyating');
const answer = answersOf(world, newHomeReportArea);

/**
 * The body is passed as the query too, so one helper serves calls that read either of them.
 */
const ask = <T>(path: string, body: object, user = agent, id = '') =>
  answer<T>(path, { user, body, ids: [id], query: body });
/**
 * A size of 5000 keeps the rows on one page, so tests can search data directly; body comes last
 * and may override it.
 */
const list = (body: object = {}, user = agent) =>
  ask<{ data: ReportRow[]; totalRecords: number }>(DEFAULT_API.NEW_REPORT_LIST, { size: 5000, ...body }, user);
const detail = (id: string, user = agent) => ask<ReportDetailRecord>(DEFAULT_API.GET_REPORT_DETAIL_THIRD, {}, user, id);

/**
 * At least eight such projects are needed, since the tests reach up to open[7].
 */
const open = [...world.projects.values()].filter(
  (project) => !project.isWithdrawn && project.area.region === 'sz' && world.projectDetails(project).rules.allowsReport,
);
const own = world.customers.find(({ maintainerId }) => maintainerId === agent.id)!;
/**
 * The arrival time has to lie in the future, or the report is refused like the one for 2020 below.
 */
const request = (more: Partial<NewReportRequest> = {}): NewReportRequest => ({
  newHouseIdList: [open[0].id],
  expectArriveTime: '2031-01-03 10:00',
  customId: own.id,
  remark: '下午到',
  ...more,
});

const fieldsOf = ({ id }: Project, user: Account) =>
  ask<ReportConfigEntry[]>(DEFAULT_API.GET_HOUSE_REPORT_CONFIG_ADD, { houseIds: [id] }, user);
const filled = (project: Project, user: Account) =>
  fieldsOf(project, user).map((entry) => ({
    ...entry,
    fields: entry.fields.map((field) => ({ ...field, fieldValue: field.fieldValue || '写好了' })),
  }));

test('the everyday agent has orders in every state, and all agents have some of today', () => {
  const orders = world.newHomeOrders.filter((order) => order.agent === agent);
  const states = (records: { status: number }[]) => [...new Set(records.map(({ status }) => status))].sort();
  expect(states(orders)).toEqual([0, 1, 2, 3]);
  expect(states(orders.flatMap(({ takeLooks }) => takeLooks))).toEqual([0, 1, 2, 3]);
  // The exact match also means that no subscription of this agent has status 4.
  expect(states(orders.flatMap(({ subscriptions }) => subscriptions))).toEqual([0, 1, 2, 3, 5, 6]);
  expect(orders.some(({ sale }) => sale)).toBe(true);
  expect(world.newHomeOrders.every(({ steps }) => steps.every(({ at }) => at <= Date.now()))).toBe(true);
  const today = world.newHomeOrders.filter(({ createdAt }) => createdAt >= world.today);
  // Only the first post counts, and agents without a store are left out; the stores that remain
  // are exactly those that must have an order today.
  const agents = world.staff.filter(({ posts: [{ role, storeId }] }) => role === 'A' && storeId);
  expect(new Set(today.map((order) => order.storeId))).toEqual(
    new Set(agents.map(({ posts: [{ storeId }] }) => storeId)),
  );
});

test('a project names who decides its reports, and its tags and buildings go by its days', () => {
  const now = Date.now();
  for (const project of world.projects.values()) {
    const { staff: named, buildings } = world.projectDetails(project);
    expect(
      named.map(
        ({
          person: {
            posts: [{ role }],
          },
        }) => role,
      ),
    ).toEqual(expect.arrayContaining(['R', 'BD', 'XF']));
    expect(project.tags.includes(5)).toBe(project.handOverAt <= now);
    // A status below 3 and a start of sales after now must go together, for the project and its
    // buildings alike.
    for (const { status, startSaleAt } of [project, ...buildings]) expect(status < 3).toBe(startSaleAt > now);
  }
});

test('one request makes a report to each project, or none', () => {
  const before = list().totalRecords;
  const closed = [...world.projects.values()].find((project) => !world.projectDetails(project).rules.allowsReport)!;
  const add = (more: Partial<NewReportRequest>, user = agent) =>
    ask(DEFAULT_API.ADD_HOUSE_REPORT_THIRD, request(more), user);
  // open[0] alone would be accepted, so one closed project refuses the whole request; the
  // unchanged total below shows that nothing was stored.
  expect(() => add({ newHouseIdList: [open[0].id, closed.id] })).toThrow('暂不支持报备');
  expect(() => add({ newHouseIdList: open.slice(0, 6).map(({ id }) => id) })).toThrow('最多选择5项');
  expect(() => add({}, person('xujianing'))).toThrow('暂无权限');
  expect(() => add({}, staff)).toThrow('暂无权限');
  expect(() => add({ expectArriveTime: '2020-01-03 10:00' })).toThrow('到访时间已过');
  expect(list().totalRecords).toBe(before);

  add({ newHouseIdList: open.slice(0, 5).map(({ id }) => id) });
  const { data, totalRecords } = list();
  expect(totalRecords).toBe(before + 5);
  // The newest reports come first, so the five just made are the first five rows.
  expect(data.slice(0, 5).every(({ status, customName }) => status === 0 && customName === own.name)).toBe(true);

  // open[5] has no report for this customer yet and comes first, so storing the projects one by
  // one would leave it behind; the total must stay at before + 5.
  const again = () => add({ newHouseIdList: [open[5].id, open[0].id] });
  expect(again).toThrow(`已报备过${open[0].name}`);
  expect(list().totalRecords).toBe(before + 5);
  const { id } = data.find(({ houseName }) => houseName === open[0].name)!;
  // Marking the report invalid frees the project for this customer, and the same request then adds
  // two. The invalid report still counts in the list, hence before + 7.
  ask(DEFAULT_API.REPORT_EDIT_V2, { reportId: id, isValid: false });
  again();
  expect(list().totalRecords).toBe(before + 7);
});

test('who was typed in becomes a customer once', () => {
  const before = world.customers.length;
  const report = (mobile: string, { id }: { id: string }) => {
    const customInfo = { name: '新客', mobile, sex: '女', wishes: 2 };
    ask(DEFAULT_API.ADD_HOUSE_REPORT_THIRD, request({ newHouseIdList: [id], customId: null, customInfo }));
  };
  report('13912345678', open[0]);
  report('13912345678', open[1]);
  expect(() => report('13912345678', open[1])).toThrow('请勿重复报备');
  expect(world.customers).toHaveLength(before + 1);
  // The phone belongs to a customer the agent already has, so the stored name wins over the typed
  // 新客 and no customer is added.
  report(own.phones[0], open[6]);
  expect(list().data[0].customName).toBe(own.name);
  expect(world.customers).toHaveLength(before + 1);
});

test('a telephone number is reported to a project by one agent, whoever has it among his customers', () => {
  const other = person('gaozixuan');
  const [project] = open.slice(7);
  const [phone] = own.phones;
  // The fields are fetched and filled for whoever reports, because the second agent's brand asks
  // for them.
  const report = (user = agent) => {
    const customInfo = { name: '同一位客户', mobile: phone, sex: '女', wishes: 2 };
    ask(
      DEFAULT_API.ADD_HOUSE_REPORT_THIRD,
      request({ newHouseIdList: [project.id], customId: null, customInfo, fields: filled(project, user) }),
      user,
    );
  };
  report();
  // Counted after the first report, so the check below shows that the refused report leaves no new
  // customer behind.
  const before = world.customers.length;
  expect(() => report(other)).toThrow(`已报备过${project.name}`);
  expect(world.customers).toHaveLength(before);

  const [order] = world.newHomeOrders;
  const dayOfVisit = dayjs(order.visitAt).format('YYYY-MM-DD');
  ask(DEFAULT_API.REPORT_REVIEW_V2, { id: order.id, status: 1 }, staff);
  expect(detail(order.id).protectEndTime).toBe(`${dayOfVisit} 23:59:59`);
  // Both dates go back five days, 432,000,000 ms, so that the protection of the approved report
  // has run out and the other agent may report.
  order.visitAt = order.decidedAt = Date.now() - 5 * 86_400_000;
  report(other);
  expect(world.newHomeOrders[0].agent).toBe(other);
});

test('who decides about new homes has and hears of those of the other city too', () => {
  const region = 'wx';
  const there = [...world.projects.values()].filter(({ area }) => area.region === region);
  const { id, name } = there.find((one) => !one.isWithdrawn && world.projectDetails(one).rules.allowsReport)!;
  // Calls answer directly because ask has no way to pass a region.
  answer(DEFAULT_API.ADD_HOUSE_REPORT_THIRD, { user: agent, body: request({ newHouseIdList: [id] }), region });
  expect(world.messages(staff.id)[0].content).toContain(name);
  expect(staff.posts).toContainEqual(expect.objectContaining({ region, roleNum: staff.posts[0].roleNum }));
});

test('an agent of a brand with fields has to fill in what the project asks for', () => {
  const other = person('gaozixuan');
  const customId = world.customers.find(({ maintainerId }) => maintainerId === other.id)!.id;
  expect(ask(DEFAULT_API.CHECK_STORE_MODEL_ENABLE, {}, other)).toBe(true);
  const fields = fieldsOf(open[0], other);
  // Reads fields at the moment of sending, so replacing the entry in place with splice changes
  // what the next send carries.
  const send = () => ask(DEFAULT_API.ADD_HOUSE_REPORT_THIRD, request({ customId, fields, remark: undefined }), other);
  expect(send).toThrow(`请输入「${open[0].name}」`);
  fields.splice(0, 1, ...filled(open[0], other));
  send();
  const [{ id }] = list({}, other).data;
  expect(Object.values(detail(id, other).reportModelObj ?? {})).toContain('写好了');
});

test('records, numbers and decisions are for those they concern', () => {
  const [{ id }] = list({ status: [0] }).data;
  expect(world.messages(staff.id)[0]).toMatchObject({ title: '新房报备待审核', isRead: false });
  expect(() => detail(id, person('xujianing'))).toThrow('暂无权限');
  expect(() => detail(id, person('xujianhua'))).toThrow('暂无权限');
  expect(() => detail(id, person('bailuming'))).toThrow('暂无权限');
  // These two may open the report but get an empty number, unlike the three above, who are refused
  // outright.
  expect(detail(id, person('zhoumin')).customPhone).toBe('');
  expect(detail(id, staff).customPhone).toBe('');
  expect(detail(id, person('liangxiaofeng')).customPhone).toMatch(/^1\d{10}/);

  const review = (body: object, user = staff) => ask(DEFAULT_API.REPORT_REVIEW_V2, { id, ...body }, user);
  expect(() => review({ status: 1 }, agent)).toThrow('暂无权限');
  expect(() => review({ status: 2, checkRemark: ' ' })).toThrow('请输入驳回原因');
  // The refusals must leave the report undecided, or the rejection that follows would itself fail
  // as already decided.
  for (const status of [undefined, 0, 3]) expect(() => review({ status })).toThrow('请选择通过或驳回');
  review({ status: 2, checkRemark: '号码不对' });
  expect(() => review({ status: 1 })).toThrow('已审核');
  expect(detail(id)).toMatchObject({ status: 2, checkRemark: '号码不对', ableEditor: false });
  const { data } = ask<{ data: ReportProgressRecord[] }>(DEFAULT_API.REPORT_PROGRESS_V2, { reportId: id });
  expect(data[0]).toMatchObject({ userName: staff.name, action: '报备驳回：号码不对' });
  expect(world.messages(agent.id)[0]).toMatchObject({ title: '新房报备驳回', isRead: false });

  const [waiting] = list({ status: [0] }).data;
  expect(detail(waiting.id).customPhone).toMatch(/^1\d{10}/);
  // Making the customer invalid ends his waiting report: its status becomes 3, and the number
  // disappears even for the agent who could see it just before.
  markInvalid(world, world.newHomeOrders.find((one) => one.id === waiting.id)!.customer, agent, '无购房意向');
  expect(detail(waiting.id)).toMatchObject({ status: 3, customPhone: '' });
});

test('what is named often is answered once', () => {
  const [{ id }] = list().data;
  // name becomes the key of the body and holds the same id nine times, for which a single row must
  // come back.
  const rows = (path: string, name: string, named: string) => ask<unknown[]>(path, { [name]: Array(9).fill(named) });
  expect(rows(DEFAULT_API.GET_HOUSE_REPORT_CONFIG_DETAIL, 'reportIds', id)).toHaveLength(1);
  expect(rows(DEFAULT_API.GET_HOUSE_REPORT_CONFIG_ADD, 'houseIds', open[0].id)).toHaveLength(1);
});

test('the progress of a subscription leaves out what became of others', () => {
  const order = world.newHomeOrders.find(
    ({ agent: { id }, subscriptions: [first] }) => id === agent.id && first?.status === 1,
  )!;
  const [first] = order.subscriptions;
  // A copy of the first subscription with a new time; the checks below rely on enterSubscription
  // giving it an id and number of its own.
  const second = enterSubscription(order, { ...first, createdAt: Date.now() });
  // Steps that belong to no subscription have undefined as their number, and they must stay in
  // when one subscription is asked for.
  const numbersFor = (subscribeId?: string) =>
    ask<{ data: ReportProgressRecord[] }>(DEFAULT_API.REPORT_PROGRESS_V2, { reportId: order.id, subscribeId }).data.map(
      ({ subscribeNum }) => subscribeNum,
    );
  expect(numbersFor()).toEqual(expect.arrayContaining([first.no, second.no, undefined]));
  expect(numbersFor(second.id)).toContain(undefined);
  expect(numbersFor(second.id)).toContain(second.no);
  expect(numbersFor(second.id)).not.toContain(first.no);
});
