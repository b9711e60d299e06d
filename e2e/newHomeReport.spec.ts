/*
 * Follows a customer report from both sides: agents send it, add notes to it, make it invalid and
 * find it again, while project staff pass it or send it back. The tests work on the cards of the
 * list, whose first line holds the report number and whose text holds the status, and
 * filterReports narrows that list to one status. Take-look cards begin with the same words, so
 * 创建时间 is used to single out the reports. Refused or lost answers check that what was entered
 * survives and that a report is not stored twice.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { expect, openScreen, openTab, test } from './app';

/** Before the panel has slid in, a tap would turn the pages below it. */
async function filterReports(page: Page, status: string) {
  await page.getByText('筛选', { exact: true }).first().click();
  const option = page.getByRole('checkbox', { name: status }).first();
  // A ratio of 1 asks for the whole option to be inside the viewport, which it is only once the
  // panel has arrived.
  await expect(option).toBeInViewport({ ratio: 1 });
  await option.click();
  await page.getByRole('button', { name: '确定' }).click();
}

test('an agent reports a customer to two projects and finds both reports on top of the list', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'ReportTab');
  await page.getByRole('button', { name: '新增报备' }).click();

  // The names of the first two projects come from the answer, because the cards are compared with
  // them at the end.
  const projects = page.waitForResponse((reply) => reply.url().includes(DEFAULT_API.NEW_ES_LIST));
  await page.getByText('请选择新房，最多5个').click();
  const [first, second] = (await (await projects).json()).data.data.map(
    ({ newHouseName }: { newHouseName: string }) => newHouseName,
  );
  await page.getByText(first, { exact: true }).click();
  await page.getByText(second, { exact: true }).click();
  await page.getByRole('button', { name: '已选2项' }).click();
  await page.getByRole('button', { name: '确定' }).click();
  await page.getByRole('button', { name: '保存' }).click();

  await page.getByText('请选择到访时间').click();
  // Takes over the time that the picker proposes.
  await page.getByText('确定', { exact: true }).click();
  await page.getByText('请选择客源').click();
  const search = page.getByPlaceholder('请输入客源姓名、电话');
  await search.fill('王');
  await search.press('Enter');
  const customers = page.locator('[data-row]').locator('visible=true');
  // Waits until no row without 王 is left. Taking a customer earlier could pick one from the list
  // as it was before the search.
  await expect(customers.filter({ hasNotText: '王' })).toHaveCount(0);
  const customer = customers.getByText(/^王/).first();
  const name = await customer.innerText();
  await customer.click();

  // The refused report closes the sheet with the rules but keeps the form, so sending it again
  // needs no new input.
  await platform.fault({ path: DEFAULT_API.ADD_HOUSE_REPORT_THIRD, how: 'refuse', message: '网络繁忙' });
  await page.getByRole('button', { name: '提交报备' }).click();
  const rules = page.getByRole('button', { name: '确认并报备' });
  await rules.click();
  await expect(page.getByText('网络繁忙')).toBeVisible();
  await expect(rules).toBeHidden();
  await page.getByRole('button', { name: '提交报备' }).click();
  await rules.click();

  await expect(page.getByText('新增报备单成功')).toBeVisible();
  const cards = page.getByRole('button', { name: /^报备单号/ });
  // The list begins with the newest report, and the second project was reported last, so the two
  // cards stand in reverse order.
  await expect(cards.nth(0)).toContainText(second);
  await expect(cards.nth(1)).toContainText(first);
  await expect(cards.nth(0)).toContainText(name);
  await expect(cards.nth(0)).toContainText('待审核');
});

test('what a project asks for is not forgotten, and a lost answer makes no second report', async ({
  openAs,
  platform,
}) => {
  // The check is refused twice, and the first refusal is seen as soon as the form opens. The form
  // must nevertheless ask for the projects' own fields before it sends anything.
  await platform.fault({ path: DEFAULT_API.CHECK_STORE_MODEL_ENABLE, how: 'refuse', message: '网络繁忙', times: 2 });
  const page = await openAs('gaozixuan');
  await openScreen(page, 'ReportTab');
  await page.getByRole('button', { name: '新增报备' }).click();
  await expect(page.getByText('网络繁忙')).toBeVisible();
  await page.getByText('请选择新房，最多5个').click();
  // Both projects are picked by their place in the list, since their names do not matter here.
  for (const place of [0, 1]) await page.getByText('楼盘等级：', { exact: true }).nth(place).click();
  await page.getByRole('button', { name: '已选2项' }).waitFor();
  await page.getByRole('button', { name: '保存' }).click();
  await page.getByText('请选择到访时间').click();
  await page.getByText('确定', { exact: true }).click();
  await page.getByRole('radio', { name: '新增' }).click();
  await page.getByPlaceholder('请输入客源姓名').fill('蒋新客');
  await page.getByPlaceholder('请输入客源电话').fill('13812345678');
  await page.getByRole('radio', { name: '女' }).click();
  await page.getByRole('radio', { name: '3星' }).click();

  const send = page.getByRole('button', { name: '提交报备' });
  // The first try must stop at a required field that is still empty.
  await send.click();
  await expect(page.getByText(/^请输入「/)).toBeVisible();
  // The lookahead leaves out the fields for the customer's name and telephone, which are already
  // filled in. all() does not wait and takes the fields present at this moment.
  for (const field of await page.getByPlaceholder(/^请输入(?!客源)/).all()) await field.fill('两人');

  // The first answer gets lost, so the form has to be sent again although the server may already
  // hold the reports.
  await platform.fault({ path: DEFAULT_API.ADD_HOUSE_REPORT_THIRD, how: 'lose' });
  const confirm = page.getByRole('button', { name: '确认并报备' });
  await send.click();
  await confirm.click();
  await expect(confirm).toBeHidden();
  await send.click();
  await confirm.click();
  await expect(page.getByText('新增报备单成功')).toBeVisible();
  // Two projects make two reports. Had the repeated sending been stored as well, there would be
  // more cards.
  await expect(page.getByRole('button', { name: /^报备单号/ }).filter({ hasText: '蒋新客' })).toHaveCount(2);
});

test('an agent writes down how he follows a reported customer, and makes the report invalid', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'ReportTab');
  const cards = page.getByRole('button', { name: /^报备单号/ });
  await cards.nth(0).click();
  await page.getByRole('tab', { name: '客源跟进' }).click();
  await page.getByRole('link', { name: '写第一条跟进' }).click();
  await page.getByPlaceholder('请输入详细跟进').fill('约好周六到访');
  await page.getByRole('button', { name: '保存' }).click();
  // The form must have closed first, or the text could still be the one typed into it.
  await expect(page.getByPlaceholder('请输入详细跟进')).toHaveCount(0);
  await expect(page.getByText('约好周六到访', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: '无效报备单' }).click();
  await page.getByText('确认', { exact: true }).click();
  await expect(cards.nth(0)).toContainText('无效');
});

test('the staff of a project passes one report and sends the next one back with a reason', async ({ openAs }) => {
  const page = await openAs('qiuyating');
  await openTab(page, '报备');
  const cards = page.getByRole('button', { name: /^报备单号/ });
  await expect(cards.nth(0)).toBeVisible();
  // The list is opened a second time on top of the tab; going back must lead to the tab's own list
  // with its cards.
  await openScreen(page, 'ReportTab');
  await page.getByRole('button', { name: '返回' }).click();
  await expect(cards.nth(0)).toBeVisible();

  await filterReports(page, '待审核');
  // Waits for the filter to take effect: no report with another status may be left.
  await expect(cards.filter({ hasText: '创建时间', hasNotText: '待审核' })).toHaveCount(0);
  await expect(cards.nth(1)).toBeVisible();
  // The first line of a card is its number. The first report will be passed and the second sent
  // back, so both have to be there.
  const [passed, refused] = (await cards.allInnerTexts()).map((text) => text.split('\n')[0]);

  await cards.nth(0).click();
  await page.getByRole('button', { name: '通过' }).click();
  await expect(page.getByText('审核完成')).toBeVisible();
  // The passed report leaves the filtered list and the second one moves up to its place.
  await expect(cards.nth(0)).toContainText(refused);
  await expect(cards.filter({ hasText: passed })).toHaveCount(0);

  await cards.nth(0).click();
  await page.getByRole('button', { name: '驳回' }).click();
  await page.getByPlaceholder('请输入驳回原因').fill('客户电话不一致');
  await page.getByRole('button', { name: '保存' }).click();
  await openTab(page, '报备');
  await expect(cards.nth(0)).toContainText('待审核');
  await expect(cards.filter({ hasText: refused })).toHaveCount(0);
});

test('a form for a reason closes once a colleague has decided, and stays after any other failure', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('qiuyating');
  await openScreen(page, 'ReportTab');
  await filterReports(page, '待审核');
  // The take-looks beside them name their report, too.
  const cards = page.getByRole('button', { name: /^报备单号/ }).filter({ hasText: '创建时间' });
  await expect(cards.filter({ hasNotText: '待审核' })).toHaveCount(0);
  // The request for the details ends in the report's id, which is needed below to decide on the
  // same report from outside the page.
  const opened = page.waitForRequest((request) => request.url().includes(`${DEFAULT_API.GET_REPORT_DETAIL_THIRD}/`));
  await cards.first().click();
  const id = (await opened).url().split('/').pop();
  await page.getByRole('button', { name: '驳回' }).click();
  const reason = page.getByPlaceholder('请输入驳回原因');
  await reason.fill('客户电话不一致');
  // An ordinary failure must leave the form open with the reason still in it.
  await platform.fault({ path: DEFAULT_API.REPORT_REVIEW_V2, how: 'refuse', message: '系统繁忙' });
  await page.getByRole('button', { name: '保存' }).click();
  await expect(page.getByText('系统繁忙')).toBeVisible();
  await expect(reason).toHaveValue('客户电话不一致');

  // Stands in for the colleague: the report is decided directly on the server, while the page
  // still takes it as open.
  const { UserToken } = await platform.session('qiuyating');
  await page.request.post(`/gateway${DEFAULT_API.REPORT_REVIEW_V2}`, {
    headers: { Authorization: `Bearer ${UserToken}`, region: 'sz' },
    data: { id, status: 1 },
  });
  // Now the server answers that the report is already decided. The form closes, and the button for
  // sending it back goes too.
  await page.getByRole('button', { name: '保存' }).click();
  await expect(page.getByText('该报备单已审核，请刷新后查看')).toBeVisible();
  await expect(reason).toBeHidden();
  await expect(page.getByRole('button', { name: '驳回' })).toBeHidden();
});

test('an agent finds a report by its number and reads why it was sent back', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'ReportTab');
  const cards = page.getByRole('button', { name: /^报备单号/ });
  await filterReports(page, '驳回');
  await expect(cards.filter({ hasText: '创建时间', hasNotText: '驳回' })).toHaveCount(0);
  await expect(cards.nth(1)).toBeVisible();
  // The second card is taken, so that a search which changed nothing would leave another report on
  // top. The prefix is cut off because the search takes the bare number.
  const number = (await cards.nth(1).innerText()).split('\n')[0].replace('报备单号：', '');

  await page.getByRole('button', { name: '搜索' }).click();
  await page.getByPlaceholder(/^报备单号/).fill(number);
  await page.getByPlaceholder(/^报备单号/).press('Enter');
  await expect(cards.nth(0)).toContainText(number);
  await cards.nth(0).click();
  // The dot asks for at least one character after the colon, so an empty reason would not pass.
  await expect(page.getByText(/^驳回原因:./)).toBeVisible();
  await page.getByRole('tab', { name: '项目进度' }).click();
  await expect(page.getByText(/^报备驳回：/)).toBeVisible();
});
