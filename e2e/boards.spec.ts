/*
 * Drives the data board, the monthly targets of a store and the performance board. In each test
 * one request is refused, and the screen has to recover, either through the failure notice or by
 * saving again. The requests of the data board are also recorded, to tell a change of period,
 * which asks again, from a change of tab, which does not. changeTargets goes past the screens and
 * saves through the API, to stand for a second manager at work while the first has the form open.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { button, expect, openScreen, type Platform, tab, test } from './app';

/**
 * Strings have to match the whole text. The exact option has no effect on patterns, so these carry
 * their own anchors where they need them.
 */
const shown = (page: Page, text: string | RegExp) => page.getByText(text, { exact: true }).locator('visible=true');
const back = (page: Page) => page.getByLabel('返回').locator('visible=true').click();

test('the data board shows each category over a period of its own, and what failed loads again', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('zhoumin');
  const asked: string[] = [];
  // Listening starts before the board opens, so that its first request is in the list as well.
  page.on('request', (request) => {
    if (request.url().includes(DEFAULT_API.DATA_BOARD_DONE)) asked.push(request.postData() ?? '');
  });
  await shown(page, '全部应用').click();
  await shown(page, '数据看板').click();
  await expect(shown(page, '买卖GMV')).toBeVisible();

  await platform.fault({ path: DEFAULT_API.DATA_BOARD_SUBSCRIBE, how: 'refuse' });
  await button(page, '本月').first().click();
  await shown(page, '加载失败，点击重新加载').click();
  await expect(shown(page, '较上月').first()).toBeVisible();
  await button(page, '本月').first().click();
  // Waiting for four bodies fixes the position of the next one: the period chosen below adds the
  // fifth, asked[4].
  await expect.poll(() => asked.length).toBe(4);

  await button(page, '自定义').first().click();
  await button(page, '上个月').click();
  // The later day is tapped first, yet the range must come out in order: 2 and then 1 give a
  // period from -01 to -02, with endTime on the second.
  await shown(page, '2').last().click();
  await shown(page, '1').last().click();
  await button(page, '确定').click();
  await expect(shown(page, /^\d{4}-\d\d-01 — \d{4}-\d\d-02$/)).toBeVisible();
  await expect(shown(page, '较同期').first()).toBeVisible();
  expect(JSON.parse(asked[4])).toMatchObject({ timeType: 'range', endTime: expect.stringMatching(/-02$/) });

  await tab(page, '实勘VR').click();
  await expect(shown(page, 'VR房源覆盖率')).toBeInViewport();
  await tab(page, '成交').click();
  await expect(shown(page, '买卖GMV')).toBeInViewport();
  // Still five, so moving between the tabs has asked for nothing again.
  expect(asked).toHaveLength(5);
  await button(page, '查看更多').click();
  await expect(shown(page, '认购')).toBeVisible();
});

/** What another manager of the store saves meanwhile. */
async function changeTargets(page: Page, platform: Platform, changes: object) {
  const { UserToken } = await platform.session('zhoumin');
  const headers = { Authorization: `Bearer ${UserToken}`, region: 'sz' };
  // The first seven characters of the ISO date are the year and month in UTC, such as 2031-04 from
  // 2031-04-09T08:00:00.000Z.
  const month = { storeId: 'store-1', goalDate: new Date().toISOString().slice(0, 7) };
  const stored = await page.request.get(`/gateway${DEFAULT_API.GET_STORE_TARGET}`, { headers, params: month });
  // Later spreads win: the stored targets come first, then the store and month, then the changes.
  // Targets not named in changes are therefore saved as they were.
  const data = { ...(await stored.json()).data, ...month, ...changes };
  const saved = await page.request.post(`/gateway${DEFAULT_API.SAVE_STORE_TARGET}`, { headers, data });
  // The code in the body is checked here, so that a save that did not go through fails at this
  // point and not later on the screen.
  expect(await saved.json()).toMatchObject({ code: 0 });
}

test('a manager sets the targets of the month, and typed ones are not lost unasked', async ({ openAs, platform }) => {
  const page = await openAs('zhoumin');
  await openScreen(page, 'TargetManage');
  await shown(page, '湖东店').click();
  await button(page, '编辑').click();
  await page.getByPlaceholder('请输入二手目标业绩').fill('88.888');
  // The third decimal is cut off, not rounded, which would have given 88.89.
  await expect(page.getByPlaceholder('请输入二手目标业绩')).toHaveValue('88.88');

  await back(page);
  await expect(shown(page, '确认退出当前页面吗？')).toBeVisible();
  // Cancelling stays on the form, and the 88.88 typed before has to survive until the save at the
  // end.
  await button(page, '取消').last().click();
  await page.getByPlaceholder('请输入租赁目标单量').fill('');
  await button(page, '保存').click();
  await expect(shown(page, '请正确输入租赁目标单量')).toBeVisible();
  await page.getByPlaceholder('请输入租赁目标单量').fill('7');
  await platform.fault({ path: DEFAULT_API.SAVE_STORE_TARGET, how: 'refuse' });
  await button(page, '保存').click();
  await expect(shown(page, '系统繁忙')).toBeVisible();
  // After the refused save the form is still open with what was typed, so the same button can be
  // used again.
  await expect(page.getByPlaceholder('请输入租赁目标单量')).toHaveValue('7');
  // The other manager saves between the two attempts. The second attempt must keep both: the 88.88
  // typed here and the 4321 stored meanwhile.
  await changeTargets(page, platform, { newOrderCount: 4321 });
  await button(page, '保存').click();
  await expect(button(page, '编辑')).toBeVisible();
  await expect(shown(page, /\/88\.88万元$/)).toBeVisible();
  await expect(shown(page, /\/4321$/)).toBeVisible();
  await back(page);
  await expect(shown(page, '已编辑')).toBeVisible();
});

test('the city manager compares areas, sees the network grow, and opens what sells best', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('penglixin');
  await openScreen(page, 'PerformanceBoard');
  await expect(shown(page, '业绩明细')).toBeVisible();
  await tab(page, '排名').click();
  await expect(shown(page, '区业绩排名')).toBeInViewport();
  await expect(shown(page, '工业园区').first()).toBeVisible();

  await tab(page, '规模发展').click();
  await expect(shown(page, '月环')).toBeVisible();
  await platform.fault({ path: DEFAULT_API.GET_STORE_ADN_USERREPORT, how: 'refuse' });
  await button(page, '本周').click();
  await shown(page, '加载失败，点击重新加载').click();
  await expect(shown(page, /周环/)).toBeVisible();
  await button(page, '查看更多').click();
  await expect(shown(page, '规模发展详情')).toBeVisible();
  await expect(shown(page, '狮山')).toBeVisible();
  await back(page);

  await tab(page, '热门成交').click();
  await expect(shown(page, '二手热门成交')).toBeVisible();
  const hottest = page.getByText('TOP1').locator('visible=true').first();
  await hottest.click();
  // The locator is looked up anew and also counts as hidden when nothing matches, so this shows
  // that the tap has left the board.
  await expect(hottest).toBeHidden();
});
