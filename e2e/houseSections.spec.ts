/*
 * Opens a house and follows its cards to the screens behind them, then tries two special cases: a
 * house taken back into sale and a card whose data is missing. Most steps are scoped to a card
 * found by its title, because the same words, such as the line that offers a reload, may stand in
 * several cards. Each detour ends with a step back to the house, on which the next one relies.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { button, expect, openScreen, test } from './app';

/** Its maintainer is the user; it has been shown, and has papers, tour and score. */
const HOUSE = '200076';

/**
 * Hidden headings are left out, so a title that also exists on a covered screen is not taken.
 * card() climbs two levels from the heading to reach the box around it.
 */
const title = (page: Page, name: string) => page.getByRole('heading', { name, exact: true }).locator('visible=true');
const back = (page: Page) => button(page, '返回').click();

/** The card under a title. */
const card = (page: Page, name: string) => title(page, name).locator('xpath=../..');

test('a house leads to all that is known of it', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  // The refusal is set before the screen opens, so that it meets the first load. The reload inside
  // the card then gets its answer.
  await platform.fault({ path: `/house/basis/trade/${HOUSE}`, how: 'refuse' });
  await openScreen(page, 'HouseDetail', { id: HOUSE, kind: 'PreOwnedList' });

  const community = card(page, '小区信息');
  await community.getByText('加载失败，点击重新加载').click();
  await expect(community.getByText('同小区成交')).toBeVisible();

  await button(page, '查看更多信息').click();
  await expect(page.getByText('交通出行')).toBeVisible();
  await back(page);

  await community.getByRole('button', { name: '已关注' }).click();
  await expect(community.getByRole('button', { name: '关注小区' })).toBeVisible();
  await community.getByText('外国语学校').click();
  await page.getByRole('tab', { name: '报名时间' }).click();
  await expect(page.getByText('网上报名')).toBeVisible();
  await back(page);

  await card(page, '周边配套').getByRole('tab', { name: '医院' }).click();
  await button(page, '在地图上查看周边').click();
  await page.getByRole('tab', { name: '药店' }).click();
  await button(page, '展开').click();
  const pharmacy = page.getByText('便民药房').locator('visible=true').last();
  // Picking a pharmacy hides the list with its 收起 button. It is closed once by its own button and
  // picked again, so that the other way out, a tap on the bare map, can be tried as well.
  await pharmacy.click();
  await button(page, '关闭').click();
  await pharmacy.click();
  await expect(button(page, '收起')).toBeHidden();
  // Ten pixels from the corner of the canvas, away from its middle, where a default click would
  // land.
  await page
    .locator('canvas')
    .last()
    .click({ position: { x: 10, y: 10 } });
  await expect(button(page, '收起')).toBeVisible();
  await back(page);

  await card(page, '带看').getByText('查看更多').click();
  await expect(title(page, '带看记录')).toBeVisible();
  await expect(page.getByText(/^带看反馈：/).locator('visible=true')).toHaveCount(3);
  await back(page);

  await page.getByRole('button', { name: /^评分/ }).click();
  await page.getByText('由3天内带看/同门店带看/跨门店带看等6项综合计算').click();
  await expect(page.getByText('90天内语音跟进')).toBeVisible();
  await page.getByRole('tab', { name: '近30天' }).click();
  await back(page);

  const people = card(page, '角色人');
  await expect(people.getByText('钥匙人')).toBeVisible();
  await people.getByRole('button', { name: '咨询顾晨' }).click();
  await expect(page.getByText('发送链接')).toBeVisible();
});

test('an agent takes a house back from the data bank', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'DiskDataList');
  const house = page.locator('[data-row]').first();
  // The locator always means the first row, so its text is remembered now. A different text at the
  // end shows that another house has moved up into its place.
  const name = await house.innerText();
  await house.getByRole('button', { name: '转在售' }).click();
  await expect(title(page, '重点维护信息')).toBeVisible();
  await button(page, '更多').click();
  await button(page, '查看楼层').click();
  await button(page, '知道了').click();
  await button(page, '转在售').last().click();
  await expect(page.getByText('认领后,请在规定时间内完成房源验真任务')).toBeVisible();
  await button(page, '确定').click();
  await expect(page.getByText('认领成功')).toBeVisible();
  await expect(house).not.toHaveText(name);
});

test('an answer without data leaves only its own card empty', async ({ openAs }) => {
  const page = await openAs('luyuan');
  // The route must stand before the screen asks. The answer carries code 0 and an empty error
  // text, so it arrives as a success that has null for its data.
  await page.route(`**${DEFAULT_API.HOUSE_PERSONS}/**`, (route) =>
    route.fulfill({ json: { code: 0, data: null, errorMsg: '' } }),
  );
  await openScreen(page, 'HouseDetail', { id: HOUSE, kind: 'PreOwnedList' });
  await expect(card(page, '角色人').getByText('暂无数据')).toBeVisible();
  // The house number still shows, so the rest of the page has survived the empty card.
  await expect(page.getByText(/^房源编号/)).toBeVisible();
});
