/*
 * Checks the figures of the creation tab for one account and for a manager's team, then the script
 * library and the check of texts for forbidden words. figure finds a number through the label of
 * its element, so a refused request can be told from a good one by "-" in place of digits. A fault
 * is planted right before the click that loads the figures, and the load after it succeeds.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { button, expect, openTab, tab, test, text } from './app';
import { swipe } from './finger';

/** What stands under a title: the figure itself, or "-". */
const figure = (page: Page, title: string) =>
  page
    .getByLabel(new RegExp(`^${title} `))
    .locator('visible=true')
    .first();

test('an account shows the figures of the chosen days, and none where those could not be loaded', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openTab(page, '创作');
  await button(page, '陆远带你看房').click();
  await expect(text(page, '我的抖音').last()).toBeVisible();
  const plays = figure(page, '视频播放');
  // Four digits in a row are required, so neither "-" nor a figure that has not arrived can pass.
  await expect(plays).toHaveText(/\d{4}/);
  // Kept for the comparison below: the figure of 15 days has to differ, which shows that the old
  // one was not simply left standing.
  const ofWeek = await plays.textContent();

  await platform.fault({ path: DEFAULT_API.DOUYIN_USER_DATA_TREND, how: 'refuse', message: '系统繁忙' });
  await button(page, '近15天').first().click();
  await page.getByText('系统繁忙').click();
  await expect(plays).toHaveText('视频播放-');
  // Choosing the same days again must load them again, although the button was already pressed
  // when the request was refused.
  await button(page, '近15天').first().click();
  await expect(plays).toHaveText(/\d{4}/);
  await expect(plays).not.toHaveText(ofWeek ?? '');

  const interests = text(page, '查看更多').first();
  await expect(text(page, '宠物')).toHaveCount(0);
  await interests.click();
  await expect(text(page, '宠物')).toBeVisible();
});

test('a manager sees who makes videos, finds somebody, and has all rows again with the next tab', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('zhoumin');
  await openTab(page, '创作');
  await expect(text(page, '人员数')).toBeVisible();
  await platform.fault({ path: DEFAULT_API.GET_MYAGENT_VIDEO_DATA, how: 'refuse', message: '系统繁忙' });
  await button(page, '查看更多').first().click();
  await page.getByText('系统繁忙').click();
  const people = figure(page, '人员数');
  await expect(people).toHaveText('人员数-');
  // Only the figures were refused; the rows below them have to be there all the same.
  await expect(text(page, '顾晨')).toBeVisible();
  await swipe(page, text(page, '数据明细'), { y: 300 });
  await expect(people).toHaveText('人员数8');

  await swipe(page, text(page, '顾晨'), { y: -450 });
  const bar = tab(page, '门店');
  // Rounded to whole pixels, so that fractions do not disturb the strict comparison after the
  // change of tabs.
  const placeOf = async () => Math.round((await bar.boundingBox())?.y ?? 0);
  // After the swipe the bar comes to rest near the top, above 100 px. The poll waits for the
  // movement to end before the place is noted.
  await expect.poll(placeOf).toBeLessThan(100);
  const place = await placeOf();
  await bar.click();
  await expect(text(page, '经纪人数')).toHaveCount(1);
  // Other rows under the bar must not make the page jump.
  expect(await placeOf()).toBe(place);
  await tab(page, '经纪人').click();

  const search = async (keyword: string) => {
    await button(page, '搜索').click();
    await page.getByPlaceholder('请输入搜索门店或者经纪人').fill(keyword);
    await page.keyboard.press('Enter');
  };
  await search('许佳宁');
  await expect(text(page, '顾晨')).toHaveCount(0);
  await expect(text(page, '许佳宁')).toBeVisible();
  await search('无此人');
  await expect(page.getByText('没有找到')).toBeVisible();
  // The last search found nobody. Changing tabs has to drop its keyword, so that coming back shows
  // the people whom the searches had filtered out.
  await tab(page, '门店').click();
  await expect(text(page, '经纪人数')).toHaveCount(1);
  await tab(page, '经纪人').click();
  await expect(text(page, '顾晨')).toBeVisible();
});

test('a script is filmed, and a text is checked before it goes out', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openTab(page, '创作');
  await button(page, '脚本素材库').click();
  await tab(page, '买房攻略').click();
  await text(page, '看房时先看哪三个地方').click();
  await expect(text(page, '道具准备：手机、卷尺、手电筒')).toBeVisible();
  const choosing = page.waitForEvent('filechooser');
  await button(page, '拍脚本').click();
  await (await choosing).setFiles('server/pictures/clips/1.mp4');
  await expect(page.getByRole('textbox', { name: '标题' })).toBeVisible();

  // Three screens were opened one over the other: the library, the script and the sheet with the
  // title. The last back button is that of the topmost, so three turns lead back to the tab.
  for (let screen = 0; screen < 3; screen += 1) await button(page, '返回').last().click();
  await button(page, '违禁词检测').click();
  await button(page, '立即查询').click();
  await expect(text(page, '请输入检测内容')).toBeVisible();
  // The hint has to go away by itself before the next query is made.
  await expect(text(page, '请输入检测内容')).toHaveCount(0);
  const box = page.getByPlaceholder('请输入文本');
  await box.fill('Top1户型，升值空间大');
  await button(page, '立即查询').click();
  await expect(text(page, '有违禁词')).toBeVisible();
  // Both words occur in the text typed above, and each is marked with this background in the
  // result.
  for (const word of ['Top1', '升值空间'])
    await expect(text(page, word)).toHaveCSS('background-color', 'rgb(245, 166, 35)');
  await box.fill('湖边的家');
  await button(page, '立即查询').click();
  await expect(text(page, '无违禁词')).toBeVisible();
  await button(page, '清空查询').click();
  await expect(text(page, '检测结果')).toHaveCount(0);
  await expect(box).toHaveValue('');
});
