/*
 * Checks the figures of performance and trips, and the rules for choosing days that go with them.
 * The store's total is taken from the server's reply and compared with the sum of the rows behind
 * it. For trips, the bodies of the requests are collected in order, so the test can tell which
 * choice of days asked the server and what it asked for. The last two tests cover the honour list:
 * its separate days, and its absence without the rights.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API, MID_API } from '@/core/api';
import { button, expect, openScreen, tab, test } from './app';

/** Of the month that the calendar shows. */
const day = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(`^\\d{4}-\\d\\d-${name}$`) }).locator('visible=true');

/** Closes a panel that drops from the top. */
const outside = async (page: Page) => {
  // Clicks in the middle, 20 pixels above the lower edge, where a panel hanging from the top does
  // not reach.
  const { width, height } = page.viewportSize()!;
  await page.mouse.click(width / 2, height - 20);
};

/** The column's figures as they stand from top to bottom. */
const column = async (page: Page, place: number) =>
  page
    .locator('[data-row]')
    .locator('visible=true')
    .allInnerTexts()
    .then((rows) => rows.map((row) => Number(row.split('\n')[place])));

test('a store manager sees what his store has earned, and the rows behind it', async ({ openAs, platform }) => {
  const page = await openAs('zhoumin');
  await page.getByText('业绩行程', { exact: true }).locator('visible=true').first().click();
  await expect(page.getByLabel('二手业绩(万)')).toBeVisible();

  // Set before the change to '本周', which therefore fails. The retry then has to succeed.
  await platform.fault({ path: MID_API.HOME_COMMISSON_NEW, how: 'refuse' });
  await button(page, '本周').first().click();
  await page.getByText('加载失败，点击重新加载').locator('visible=true').click();
  await expect(page.getByLabel('二手业绩(万)')).toBeVisible();
  // Listens only once the week has loaded, so the reply caught belongs to the month.
  const answer = page.waitForResponse((response) => response.url().includes(MID_API.HOME_COMMISSON_NEW));
  await button(page, '本月').first().click();
  const total: number = (await (await answer).json()).data.commission;
  // The page shows two decimals: 12.5 is looked for as '12.50'.
  await expect(page.getByLabel(`总业绩(万) ${total.toFixed(2)}`)).toBeVisible();

  await button(page, '详情').click();
  await button(page, '本月').click();
  await button(page, '自定义').click();
  await expect(button(page, '确定')).toBeVisible();
  // Closing the calendar without a day must leave '本月' in force.
  await outside(page);
  await expect(button(page, '本月')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByText('陆远', { exact: true }).locator('visible=true')).toBeVisible();
  const sumOf = (figures: number[]) => figures.reduce((sum, figure) => sum + figure, 0);
  // The rows arrive later than the page, so the sum is polled. It is compared as nearly equal
  // because adding decimals leaves small rounding errors. Place 1 is the second line of a row's
  // text.
  await expect.poll(async () => sumOf(await column(page, 1))).toBeCloseTo(total);
  const amounts = await column(page, 1);
  // `sort` works in place, so a copy is sorted. Without it the list would be compared with itself
  // and pass in any order.
  expect(amounts).toEqual([...amounts].sort((one, other) => other - one));

  await button(page, '二手').click();
  await button(page, '二手').click();
  const smallestFirst = async () => {
    const figures = await column(page, 2);
    // The length is checked because `every` is true for an empty list. The first row has nothing
    // above it and passes: 1, 3, 3 is in order, 3, 1 is not.
    return figures.length === amounts.length && figures.every((figure, row) => !row || figure >= figures[row - 1]);
  };
  await expect.poll(smallestFirst).toBe(true);
  await button(page, '店组').click();
  await expect(page.getByText('一组', { exact: true }).locator('visible=true')).toBeVisible();
});

test('trips of chosen days count from "确定" on, and a calendar closed without days leaves today', async ({
  openAs,
}) => {
  const page = await openAs('luyuan');
  // Grows by one body per request, so the positions used below depend on the order of the steps.
  const asked: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes(DEFAULT_API.HOME_NEW_STAT_TRADE_TOTAL)) asked.push(request.postData() ?? '');
  });
  await openScreen(page, 'MyTripData', { roleLevel: [{ queryType: 2, tabName: '经纪人' }] });
  await expect(page.getByLabel('总行程')).toBeVisible();
  await button(page, '本月').click();
  // One request came from opening the page, the second from '本月'. It is polled because a click may
  // return before the request is out.
  await expect.poll(() => asked.length).toBe(2);

  await button(page, '自定义').click();
  await day(page, '01').click();
  await outside(page);
  await expect.poll(() => asked.length).toBe(3);
  // One day was pressed but not confirmed. Closing the calendar drops it, and the third request
  // asks with type 1 instead.
  expect(JSON.parse(asked[2])).toMatchObject({ timeType: 1 });

  await button(page, '自定义').click();
  await day(page, '01').click();
  await day(page, '02').click();
  await button(page, '确定').click();
  await expect(page.getByText(/^\d{4}-\d\d-01至\d{4}-\d\d-02$/)).toBeVisible();
  await expect.poll(() => asked.length).toBe(4);
  // Confirmed days go out with type 0, and the end is the last chosen day at midnight.
  expect(JSON.parse(asked[3])).toMatchObject({ timeType: 0, endTime: expect.stringMatching(/-02 00:00:00$/) });

  const chosenDays = button(page, /^\d{4}-\d\d-01至\d{4}-\d\d-02$/);
  await chosenDays.click();
  await outside(page);
  await expect(button(page, '确定')).toHaveCount(0);
  // The button is found by its days, so this click also shows that closing the calendar has kept
  // them.
  await chosenDays.click();
  await button(page, '重置').click();
  await button(page, '确定').click();
  await expect(button(page, '今日')).toHaveAttribute('aria-selected', 'true');

  await button(page, '行程详情').click();
  await button(page, '自定义').click();
  await day(page, '01').click();
  await button(page, '确定').click();
  // A single day is enough once it is confirmed, and is shown without '至'.
  await expect(page.getByText(/^\d{4}-\d\d-01$/)).toBeVisible();
  await tab(page, '数据').click();
  // The day chosen in the trip details must not carry over to this tab.
  await expect(button(page, '今日')).toHaveAttribute('aria-selected', 'true');
  await button(page, '二手').click();
  await page.getByRole('radio', { name: '新房' }).click();
  await expect(button(page, '报单')).toBeVisible();
  await expect(page.getByText('陆远', { exact: true }).locator('visible=true')).toBeVisible();
  // Leaves room for just one request after the fourth. Reopening the chosen days and the steps in
  // the details must not add more to this path.
  expect(asked).toHaveLength(5);
});

test('the honour list shows the best stores and agents, each ranking with days of its own', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'AgentRank', { type: 'agent' });
  await expect(tab(page, '经纪人')).toHaveAttribute('aria-selected', 'true');
  await expect(page.getByLabel('第1名').locator('visible=true').first()).toBeVisible();
  await button(page, '昨日').click();
  await tab(page, '门店').click();
  // '昨日' was chosen for the agents only, so the stores still stand at their own '本月'.
  await expect(button(page, '本月')).toHaveAttribute('aria-selected', 'true');
});

test('without a right to a ranking there is no honour list', async ({ openAs, platform }) => {
  // Both rights are withdrawn before the user opens the app.
  await platform.setRight('yanjun', 'honorModulesStoreRankingList', false);
  await platform.setRight('yanjun', 'honorModulesAgentRankingList', false);
  const page = await openAs('yanjun');
  await openScreen(page, 'AgentRank', {});
  await expect(page.getByText('暂无权限访问该页面').locator('visible=true')).toBeVisible();
});
