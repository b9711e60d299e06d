/*
 * Checks the screen of business figures for a manager, and the score page of an agent. Much of it
 * is judged by the requests that leave the page: a recorder is started for a path, something is
 * tapped, and the newest body must carry the chosen period, city, order or search. Since it hears
 * only what comes after it was set up, it has to stand before the tap in question. The other
 * checks look at what is drawn, such as a chart that moves under a finger or totals that vanish
 * when a load fails.
 */
import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import { DEFAULT_API } from '@/core/api';
import { expect, openScreen, test } from './app';
import { swipe } from './finger';

const head = 'penglixin';
/**
 * Without `exact`, 无锡 would also match the button 无锡 GPS定位, as names are otherwise compared by
 * part.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** Of the first tab: its neighbour has a bar of periods, too. */
const period = (page: Page, name: string) => button(page, name).first();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** The first tap takes all years from it up to this one, the second that year alone. */
async function chooseYear(page: Page, year: number) {
  const option = page.getByText(`${year}年`);
  await option.click();
  // The choice of months is gone while a range of years is picked, so this shows that the first
  // tap has taken effect before the second narrows it to one year.
  await expect(button(page, '选择月份')).toBeHidden();
  await option.click();
}

/** What is asked for at a path from now on. */
function asked(page: Page, path: string) {
  // The list stays live: the listener goes on adding to it after the return, so callers can read
  // `at(-1)` or `length` again at any later point.
  const bodies: Record<string, unknown>[] = [];
  page.on('request', (request) => {
    // A request without a body is kept as an empty object, so it still counts in the length.
    if (request.url().includes(path)) bodies.push(request.postDataJSON() ?? {});
  });
  return bodies;
}

test('the performance of a city is shown by year, month and days, each tab with a period of its own', async ({
  openAs,
}) => {
  const page = await openAs(head);
  await openScreen(page, 'DataScreen');
  const loads = asked(page, DEFAULT_API.POST_GMV_ECHART_DATA_SCREEN);
  const year = dayjs().year();
  await expect(page.getByText('总业绩额')).toBeVisible();

  await period(page, '自定义').click();
  await chooseYear(page, year - 2);
  await button(page, '选择月份').click();
  await button(page, '选择周').click();
  // The toast says so, and takes the taps as long as it does.
  const toast = page.getByRole('alert').getByText('请选择月份');
  await expect(toast).toBeVisible();
  await expect(toast).toBeHidden();
  await page.getByRole('radio', { name: '3月', exact: true }).click();
  await button(page, '确定').click();
  await expect(button(page, `${year - 2}/03`)).toBeVisible();
  // Run in 2030, this is the year 2028, shown on the button as 2028/03 but sent as 2028-03. It is
  // polled because the request may leave later than the button changes.
  await expect.poll(() => loads.at(-1)).toMatchObject({ timeType: 'month', timeTypeArg: `${year - 2}-03` });

  // Permission and position have to be in place before the list of cities opens, as it offers the
  // city found there.
  await page.context().grantPermissions(['geolocation']);
  await page.context().setGeolocation({ latitude: 31.49, longitude: 120.3 });
  await period(page, '城市').click();
  await button(page, '无锡 GPS定位').click();
  await expect(button(page, '无锡')).toBeVisible();
  // The new city must not reset the period: the month chosen before is sent along with it.
  await expect.poll(() => loads.at(-1)).toMatchObject({ cityCode: '320200', timeTypeArg: `${year - 2}-03` });

  const tables = asked(page, DEFAULT_API.POST_COMMISSION_GMV_DATA_DETAIL_SCREEN);
  await button(page, '查看更多').first().click();
  await expect.poll(() => tables.at(-1)).toMatchObject({ cityCode: '320200', timeTypeArg: `${year - 2}-03` });
  await page.goBack();

  await tab(page, '资源').click();
  await expect(page.getByText('客源数据')).toBeInViewport();
  // This tab still stands on the current year although the first one was set to a month two years
  // back.
  await expect(button(page, '本年').locator('visible=true').last()).toHaveAttribute('aria-selected', 'true');
});

test('a chart drawn sideways moves while its pager stays', async ({ openAs }) => {
  const page = await openAs(head);
  await openScreen(page, 'DataScreen');
  await period(page, '自定义').click();
  await chooseYear(page, dayjs().year() - 1);
  await button(page, '确定').click();
  const month = (name: string) => page.locator('svg').getByText(name, { exact: true }).first();
  // Tried as a whole until it works, since the chart may not be ready or a swipe may not take
  // hold. The short time limits let a failed round end early and start over.
  await expect(async () => {
    await month('5月').scrollIntoViewIfNeeded({ timeout: 2000 });
    await swipe(page, month('5月'), { x: -200 });
    await expect(month('9月')).toBeVisible({ timeout: 2000 });
  }).toPass();
  // A pager that had taken the sideways movement for itself would have turned to another tab.
  await expect(tab(page, '业绩')).toHaveAttribute('aria-selected', 'true');
});

test('what could not be loaded is offered again in its place, and leaves no figures of another period', async ({
  openAs,
  platform,
}) => {
  const page = await openAs(head);
  await openScreen(page, 'DataScreen');
  await expect(page.getByText('总业绩额')).toBeVisible();
  // Set only after the first load has succeeded, so that it strikes the change of period. The
  // retry below goes through without any call to lift it.
  await platform.fault({ path: DEFAULT_API.POST_GMV_ECHART_DATA_SCREEN, how: 'refuse' });
  await period(page, '本月').click();
  // The total of the former period must not stay under the newly chosen one.
  await expect(page.getByText('总业绩额')).toBeHidden();
  await page.getByText('加载失败，点击重新加载').first().click();
  await expect(page.getByText('总业绩额')).toBeVisible();
});

test('the stores behind a figure are sorted, searched, and read along the long side of the phone', async ({
  openAs,
}) => {
  const page = await openAs(head);
  await openScreen(page, 'DataScreen');
  await button(page, '查看更多').first().click();
  const loads = asked(page, DEFAULT_API.POST_COMMISSION_GMV_DATA_DETAIL_SCREEN);
  await button(page, '总额').click();
  await expect.poll(() => loads.at(-1)).toMatchObject({ orderName: 'totalGmv', orderType: 'desc', tab: 1, page: 1 });
  await button(page, '总额').click();
  await expect.poll(() => loads.at(-1)).toMatchObject({ orderType: 'asc' });

  await tab(page, '品牌').click();
  await expect(page.getByText('千筑地产')).toBeVisible();
  // The order chosen on the first tab is not carried over: this tab starts with none. The text
  // awaited above shows that its rows have arrived, so no polling is needed.
  expect(loads.at(-1)).toMatchObject({ tab: 4, orderName: null, orderType: null });
  await button(page, '搜索').click();
  const field = page.getByPlaceholder('搜索');
  await field.fill('湖东');
  // Two kinds are tapped in turn and the last one counts: the words go out as `districtName`,
  // while `storeName` stays null.
  await button(page, '门店').tap();
  await button(page, '商圈').tap();
  await field.press('Enter');
  await expect(page.getByText('如择房产')).toBeVisible();
  await expect(page.getByText('千筑地产')).toBeHidden();
  expect(loads.at(-1)).toMatchObject({ tab: 4, districtName: '湖东', storeName: null });

  const before = loads.length;
  await button(page, '搜索').click();
  await expect(field).toHaveValue('湖东');
  await button(page, '取消').tap();
  await expect(page.getByText('如择房产')).toBeVisible();
  // Opening the search and cancelling it keeps the rows and sends nothing.
  expect(loads).toHaveLength(before);

  await tab(page, '门店').click();
  await button(page, '横屏查看').click();
  const second = page.locator('[data-row="1"]');
  await swipe(page, second, { x: -150 });
  // Only first pages asked for since the cancelled search are counted, so further pages loaded
  // while scrolling do not disturb the two expected here.
  await expect.poll(() => loads.slice(before).filter((load) => load.page === 1)).toHaveLength(2);
  // The table lies on its side, so a movement across the screen runs through its rows, and 400
  // pixels carry the second one out of view.
  await swipe(page, second, { x: 400 });
  await expect(second).not.toBeInViewport();
  await button(page, '关闭').click();
  await expect(page.getByText('总业绩额')).toBeVisible();
});

test('an agent reads what his score is made of, and where he works most', async ({ openAs }) => {
  const page = await openAs('luyuan');
  // The value is stored as JSON. If it were absent, parsing the empty string would throw and end
  // the test here.
  const Id = await page.evaluate(() => JSON.parse(localStorage.getItem('Id') ?? ''));
  await openScreen(page, 'BrokerPoints', { isSelf: true, userName: '', Id });
  const scores = asked(page, DEFAULT_API.GET_AGENT_SCORE_INFO);
  await tab(page, '平台合作').click();
  await expect(page.getByText('当前得分(总分215分)')).toBeVisible();
  await button(page, '由信用分/房源验真/我房他售/房源维护综合计算').click();
  await expect(page.getByText('我房他售', { exact: true })).toBeVisible();

  await tab(page, '技能图谱').click();
  const block = page.locator('svg').getByText('工业园区', { exact: true });
  await block.scrollIntoViewIfNeeded();
  const { x, y } = (await block.boundingBox())!;
  // The box is measured after scrolling, as its numbers are relative to the window. A label at
  // (100, 200) is tapped at (110, 230), a little below its upper edge.
  await page.touchscreen.tap(x + 10, y + 30);
  await expect(page.getByText('主营区域').last()).toBeVisible();
  await expect(
    page
      .locator('svg')
      .getByText(/^\d+套$/)
      .first(),
  ).toBeVisible();
  await page.goBack();

  const before = scores.length;
  await tab(page, '云分').click();
  await expect(page.getByText('当前得分(总分105分)')).toBeVisible();
  // Coming back and changing the tab costs exactly one new request for the scores.
  expect(scores).toHaveLength(before + 1);
});
