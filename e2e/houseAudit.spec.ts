/*
 * Follows requests that somebody else must decide: a reported listing, a new maintainer for a
 * house, and photos. Where two people take part, each has a page of their own, and the decision
 * made on one is looked for on the other. `press` takes the last match and `shown` the visible
 * ones, so that elements lying further down don't answer instead. Rows are recognised by the time
 * or the house code they show, which is therefore read before the tap that moves the row to
 * another list.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { button, expect, openScreen, test } from './app';

const press = (page: Page, name: string) => button(page, name).last().click();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).locator('visible=true').click();
/**
 * `exact` has an effect on strings alone; a pattern has to bring its own ^ and $, as the one for
 * the times does.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).locator('visible=true');

/** Each row of an audit tells when it was asked for. */
const times = (page: Page) => shown(page, /^\d{4}-\d\d-\d\d \d\d:\d\d:\d\d$/);
const reason = (page: Page) => page.getByRole('textbox', { name: '驳回原因' });

test("an agent reports a colleague's wrong listing, and their manager takes the house off the market", async ({
  openAs,
  openPhone,
  platform,
}) => {
  const page = await openAs('luyuan');
  const { Token } = await platform.session('luyuan');
  const list = await page.request.post(`/gateway${DEFAULT_API.PREOWNED_LIST}`, {
    headers: { authorization: `Bearer ${Token}` },
    data: { searchText: '许佳宁' },
  });
  // The test ends with the house on hold, so it starts from one with status 0 and not simply from
  // the first row.
  const house = (await list.json()).data.data.find((row: { status: number }) => row.status === 0);
  await openScreen(page, 'HouseDetail', { id: house.id, kind: 'PreOwnedList' });
  await press(page, '更多');
  await press(page, '举报房源');
  await page.getByRole('checkbox', { name: '物业地址有误' }).click();
  await press(page, '提交');
  // A ticked box is not enough for this kind of report: it is held back until the reason is
  // written.
  await expect(page.getByText('问题描述为空，请填写')).toBeVisible();
  await page.getByLabel('举报理由').fill('门牌住的是另一户');
  await press(page, '提交');
  await expect(page.getByText('保存成功')).toBeVisible();
  await expect(shown(page, '有效')).toBeVisible();

  const { page: manager } = await openPhone('zhoumin');
  await openScreen(manager, 'HouseTipOffExamineList');
  // Set when the list is already open: the first request for the details fails, and the one made
  // by tapping the error text has to pass.
  await platform.fault({ path: DEFAULT_API.POST_HOUSE_TIP_OFF_EXAMINE_DETAIL, how: 'refuse' });
  const newest = await times(manager).first().innerText();
  await times(manager).first().click();
  await shown(manager, '加载失败，点击重新加载').click();
  await expect(shown(manager, '物业地址有误;其他：门牌住的是另一户')).toBeVisible();
  // Opened and left again without a word. This must decide nothing, for the same report is
  // confirmed and passed right after.
  await press(manager, '驳回');
  await expect(reason(manager)).toBeVisible();
  await press(manager, '返回');
  await press(manager, '确认');
  await press(manager, '通过');
  await expect(button(manager, '通过')).toHaveCount(0);
  await press(manager, '返回');
  // The time read before stands for the row: gone from the list that was open, and found again
  // under 已通过.
  await expect(shown(manager, newest)).toHaveCount(0);
  await tab(manager, '已通过');
  await expect(shown(manager, newest)).toBeVisible();

  await press(page, '返回');
  // Opened anew, because what this page showed before dates from the time before the decision.
  await openScreen(page, 'HouseDetail', { id: house.id, kind: 'PreOwnedList' });
  await expect(shown(page, '暂缓')).toBeVisible();
});

test('a manager decides who looks after a house, and the agent reads why not', async ({ openAs, openPhone }) => {
  const page = await openAs('zhoumin');
  await openScreen(page, 'MaintainAuditList');
  // A locator searches again at each use, so this one serves for the filtered list and later for
  // the result of the search.
  const codes = shown(page, /^SZ\d+$/);
  await press(page, '审核状态');
  await page.getByRole('radio', { name: '待审核' }).click();
  await press(page, '确定');
  await expect(shown(page, /^已(通过|驳回)$/)).toHaveCount(0);
  const passed = await codes.first().innerText();
  await button(page, '通过').first().click();
  // the second tap opens nothing that lies under the question
  await button(page, '确定').last().dblclick();
  await expect(shown(page, passed)).toHaveCount(0);

  // luyuan is one of those who have asked
  await press(page, '搜索');
  const { page: phone } = await openPhone('luyuan');
  await openScreen(phone, 'MaintainRecordList');
  // The code is taken from the agent's own records, so that the request turned down below is one
  // whose reason this phone can look up.
  const wanted = await shown(phone, /^SZ\d+$/)
    .first()
    .innerText();
  await page.getByPlaceholder('请输入房源编号').fill(wanted);
  await page.getByPlaceholder('请输入房源编号').press('Enter');
  // An array demands exactly as many elements as it has entries: one row, and the right one.
  await expect(codes).toHaveText([wanted]);
  await press(page, '驳回');
  await reason(page).fill('请先与现维护人协商时间');
  await press(page, '提交');
  // The filter for 待审核 and the searched code both still hold, so the only match leaves the list
  // with the decision.
  await expect(shown(page, '空空如也，暂无数据')).toBeVisible();

  await press(phone, '审核状态');
  await phone.getByRole('radio', { name: '已驳回' }).click();
  await press(phone, '确定');
  await shown(phone, '驳回原因：请先与现维护人协商时间').click();
  await expect(shown(phone, '请先与现维护人协商时间')).toBeVisible();
});

test('photos of a house are sent back with a reason, and others let online', async ({ openAs }) => {
  const page = await openAs('zhoumin');
  await openScreen(page, 'SurveyExamineList');
  await tab(page, '待审核');
  const rows = page.locator('[data-row]').locator('visible=true');
  await expect(rows.filter({ hasNotText: '待审核' })).toHaveCount(0);
  // Two rows are needed, one to send back and one to let pass. The times are read without a check
  // of their number, so the second row is awaited first.
  await rows.nth(1).waitFor();
  const [first, second] = [await times(page).nth(0).innerText(), await times(page).nth(1).innerText()];
  await shown(page, first).click();
  await expect(shown(page, '标题图')).toBeVisible();
  await press(page, '驳回');
  // Tried without a reason first: the form has to stay open and ask for one.
  await press(page, '提交');
  await expect(shown(page, '请输入驳回原因').last()).toBeVisible();
  await reason(page).fill('标题图太暗');
  await press(page, '提交');
  await expect(shown(page, '标题图太暗')).toBeVisible();
  await expect(button(page, '通过')).toHaveCount(0);
  // The toast takes the taps as long as it shows.
  await expect(shown(page, '操作成功')).toHaveCount(0);
  await press(page, '返回');

  await expect(shown(page, first)).toHaveCount(0);
  await shown(page, second).click();
  await press(page, '通过');
  await press(page, '确定');
  await expect(button(page, '通过')).toHaveCount(0);
  await press(page, '返回');
  await tab(page, '已通过');
  await expect(shown(page, second)).toBeVisible();
});
