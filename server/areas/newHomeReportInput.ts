import dayjs from 'dayjs';
import { Validators } from '@/core/Validators';
import type { NewReportRequest } from '@/services/newHomeReportRecords';
import { type Call, fail } from '../area';
import { idsEntered, nameEntered, textEntered, textRequired } from '../entered';
import { type Customer, customerUnder, enterCustomer, ownCustomer } from '../world/customers';
import { createReport } from '../world/newHomeOrders';
import type { Project } from '../world/projects';
import { reportFieldsOf } from '../world/reportFields';
import type { World } from '../world/world';
import { newHomeDemand } from './customerInput';
import { tellDeciders } from './newHomeOrderCalls';
import { isLiving } from './newHomeReportRows';

const LIMIT = 5;
/** Somebody may be on his way while he is reported. */
const TO_FILL_IN = 30 * 60_000;

type Asker = Pick<Call, 'user' | 'region'> & { hasFields: boolean };

function projectsOf(world: World, ids: unknown, region: string) {
  const wanted = idsEntered(ids);
  if (!wanted.length) fail('请至少选择一个新房');
  if (wanted.length > LIMIT) fail(`最多选择${LIMIT}项`);
  return wanted.map((id) => {
    const project = world.projects.get(id);
    if (!project || project.isWithdrawn || project.area.region !== region) return fail('楼盘不存在');
    return world.projectDetails(project).rules.allowsReport ? project : fail(`${project.name}暂不支持报备`);
  });
}

/** What was typed in for one project; the project's own values are never taken from the request. */
function fieldsOf(project: Project, { fields = [] }: NewReportRequest) {
  const sent = fields.find(({ houseId }) => houseId === project.id)?.fields ?? [];
  return Object.fromEntries(
    reportFieldsOf(project).map(({ code, name, required, value }) => {
      const entered = value ?? sent.find(({ fieldCode }) => fieldCode === code)?.fieldValue;
      return [code, required ? textRequired(entered, `请输入「${project.name}」${name}`) : textEntered(entered)];
    }),
  );
}

interface Reported {
  name: string;
  phones: string[];
  /** Who was typed in becomes a customer, once nothing speaks against the report. */
  enter: (first: Project) => Customer;
}

const inRecords = (customer: Customer): Reported => ({
  name: customer.name,
  phones: customer.phones,
  enter: () => customer,
});

/** Whom the report is for: one of the agent's customers, or somebody whom he has typed in. */
function reportedOf(world: World, { customId, customInfo }: NewReportRequest, { user, region }: Asker): Reported {
  if (customId) return inRecords(ownCustomer(world, customId, user));
  const { sex, wishes } = customInfo ?? {};
  const name = textRequired(nameEntered(customInfo?.name), '请输入客源姓名');
  const mobile = textEntered(customInfo?.mobile).trim();
  if (!Validators.checkout_mobliePhone(mobile)) fail('请输入正确的客源电话');
  const known = customerUnder(world, mobile, user);
  if (known) return inRecords(known);
  const typed = { name, phones: [mobile] };
  return {
    ...typed,
    enter: ({ tradeArea }) =>
      enterCustomer(world, {
        ...typed,
        sex: sex === '女' ? '女' : '男',
        wishes: Math.min(Math.max(Number(wishes) || 1, 1), 3),
        region,
        weChatNo: '',
        grade: 1,
        decides: false,
        remark: '',
        demands: { 3: { ...newHomeDemand({}), tradeAreaIds: [tradeArea.id] } },
        maintainerId: user.id,
        storeId: user.storeId,
      }),
  };
}

/** Several agents may have the same person among their customers, each in a record of his own. */
const isProtected = (world: World, project: Project, { phones }: Reported) =>
  world.newHomeOrders.some(
    (order) =>
      order.project === project &&
      order.customer.phones.some((phone) => phones.includes(phone)) &&
      isLiving(order, { world }),
  );

/** A report to each project, or none at all: nothing is written before everything was found right. */
export function reportCustomer(world: World, sent: NewReportRequest, asker: Asker) {
  const { user, region, hasFields } = asker;
  if (user.role !== 'A') fail('暂无权限');
  const projects = projectsOf(world, sent.newHouseIdList, region);
  const visit = dayjs(sent.expectArriveTime || '');
  if (!visit.isValid()) fail('请选择到访时间');
  if (visit.valueOf() < Date.now() - TO_FILL_IN) fail('到访时间已过，请重新选择');
  const fields = projects.map((project) => (hasFields ? fieldsOf(project, sent) : undefined));
  const remark = hasFields ? '' : textEntered(sent.remark);
  const reported = reportedOf(world, sent, asker);
  const taken = projects.find((project) => isProtected(world, project, reported));
  if (taken) fail(`${reported.name}已报备过${taken.name}，请勿重复报备`);

  const customer = reported.enter(projects[0]);
  projects.forEach((project, index) => {
    const report = {
      project,
      customer,
      agent: user,
      storeId: user.storeId,
      visitAt: visit.valueOf(),
      remark,
      fields: fields[index],
    };
    const order = createReport(world.newHomeOrders.length, report);
    world.newHomeOrders.unshift(order);
    tellDeciders({ world }, order, '报备');
  });
}
