/*
 * Follows an agent through what the app offers to read, watch and pass on: headlines, films, help,
 * a yearly bill and a card that recommends the app. Every test opens its page as luyuan, and two
 * of them let a backend path fail through `platform.fault` just before the tap that asks for it.
 * `header` and `inFrame` narrow a search to visible headings and to the last frame of the
 * document. Sharing is judged by what leaves the page, a popup or a download, so the wait for
 * either begins before the tap that causes it.
 */
import type { Page } from '@playwright/test';
import { BFF_API, DEFAULT_API } from '@/core/api';
import { button, expect, openScreen, openTab, tab, test, text } from './app';

/**
 * Hidden headings of the same name are left out, because an expectation on a locator that finds
 * two elements fails.
 */
const header = (page: Page, name: string) => page.getByRole('heading', { name, exact: true }).locator('visible=true');
const inFrame = (page: Page) => page.locator('iframe').last().contentFrame();

test('a headline tapped on the home page comes first, opens, and is passed on to a customer', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  const ticker = page.getByRole('button', { name: /^头条：/ });
  // Not the newest one, which comes first anyway.
  await expect(ticker).not.toHaveAccessibleName(/苏州二手房成交周报/);
  // The ticker's label is the prefix and the title, while the button in the list bears the title
  // alone, so the prefix is cut before the two are compared as whole names.
  const title = ((await ticker.getAttribute('aria-label')) ?? '').replace('头条：', '');
  await ticker.click();
  await expect(header(page, 'Pelqo头条')).toBeVisible();
  const rows = page.locator('[data-row]').locator('visible=true');
  await expect(rows.first().getByRole('button')).toHaveAccessibleName(title);

  // Refused from here on, when the list has already loaded. The first request for the article
  // fails and the one after the reload button has to succeed, so the fault must be used up by
  // then.
  await platform.fault({ path: BFF_API.GET_PQ_HEADLINES_ARTICLE_DETAIL, how: 'refuse' });
  await button(page, '带看前要准备什么？金牌经纪人的十条清单').click();
  await button(page, /重新加载/).click();
  await expect(header(page, '带看前要准备什么？金牌经纪人的十条清单')).toBeVisible();
  await expect(inFrame(page).getByText('出门前', { exact: true })).toBeVisible();

  await button(page, '分享').click();
  // Not awaited yet: the popup may open before the tap has returned, and a wait begun afterwards
  // would miss it.
  const opened = page.waitForEvent('popup');
  await button(page, '分享给微信好友').click();
  expect((await opened).url()).toMatch(/\/h5\/article\/\d+$/);
  await expect(text(page, '分享给微信好友')).toHaveCount(0);
});

test('a film plays on over the whole screen, stops while it is passed on, and while something else is read', async ({
  openAs,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'PQHeadlinesList');
  await button(page, '老房翻新：九十平米住下三代人').click();
  const film = page.locator('video').locator('visible=true');
  const secondsOf = () => film.last().evaluate((video: HTMLVideoElement) => video.currentTime);
  // `count` looks once and does not wait, so the button is tapped if it is there and left alone
  // when the film already runs.
  if (await button(page, '播放').count()) await button(page, '播放').click();
  // `currentTime` counts seconds; a value that passes 1 proves that the picture moves, which a
  // changed button would not.
  await expect.poll(secondsOf).toBeGreaterThan(1);
  await button(page, '全屏').click();
  await expect(button(page, '退出全屏')).toBeVisible();
  await expect.poll(secondsOf).toBeGreaterThan(1);
  await button(page, '退出全屏').click();
  await expect.poll(() => film.last().evaluate((video: HTMLVideoElement) => video.paused)).toBe(false);

  await button(page, '分享').click();
  const [opened] = await Promise.all([page.waitForEvent('popup'), button(page, '分享给微信好友').click()]);
  await expect(opened.getByRole('heading', { name: '老房翻新：九十平米住下三代人' })).toBeVisible();
  // 4 is HAVE_ENOUGH_DATA: the shared page has really loaded the film and not just drawn a player.
  await expect(opened.locator('video')).toHaveJSProperty('readyState', 4);
  // `film` belongs to the agent's page and not to the popup, so this is the film that has to stop
  // when it is shared.
  await expect(film).toHaveJSProperty('paused', true);
  await button(page, '播放').click();
  await expect(film).toHaveJSProperty('paused', false);

  await button(page, /^公积金贷款怎么和客户讲清楚/).click();
  await expect(inFrame(page).getByText('先问四件事', { exact: true })).toBeVisible();
  // Looked up without the visible filter, since the article may now cover the film; it has to be
  // in the document still, and paused.
  await expect(page.locator('video')).toHaveJSProperty('paused', true);
});

test('an agent finds the answer to a question, and says whether it has helped', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  await openTab(page, '我的');
  await page.getByText('帮助中心', { exact: true }).click();
  await button(page, '搜索问题或答案').click();
  const field = page.getByPlaceholder('搜索问题或答案');
  await field.fill('飞机');
  await field.press('Enter');
  await expect(text(page, '联系客服')).toBeVisible();
  await field.fill('押金');
  await field.press('Enter');
  await button(page, '押金一般收多少，什么时候退？').click();

  const helped = button(page, /^有帮助/);
  await expect(helped).toHaveAttribute('aria-pressed', 'false');
  // The label holds the count after a full-width comma: '有帮助，12' gives 12, so 13 is expected after
  // the first tap and 12 again after the second. Counting from the value found keeps the test
  // independent of the stored number.
  const before = Number((await helped.getAttribute('aria-label'))?.split('，')[1]);
  await helped.click();
  await expect(button(page, `有帮助，${before + 1}`)).toHaveAttribute('aria-pressed', 'true');
  await helped.click();
  await expect(button(page, `有帮助，${before}`)).toHaveAttribute('aria-pressed', 'false');

  // Without its answer the page closes by itself.
  await platform.fault({ path: DEFAULT_API.GET_KNOWLEDGE_BASE_DETAILS, how: 'refuse', message: '系统繁忙' });
  // The details are asked for again after this tap, and there the refusal strikes: its message
  // appears and the search field is back in view.
  await helped.click();
  await expect(page.getByText('系统繁忙')).toBeVisible();
  await expect(field).toBeVisible();
});

test('the help loads a list when it is first shown, and leads to chapters, films and what is new', async ({
  openAs,
}) => {
  const page = await openAs('luyuan');
  const asked: string[] = [];
  // Listening begins before the screen opens, so that a list requested too early would be recorded
  // as well.
  page.on('request', (request) => {
    if (request.url().endsWith(DEFAULT_API.POST_HELPCENTER_LIST)) asked.push(String(request.postDataJSON().type));
  });
  await openScreen(page, 'HelpCenter');
  await expect(button(page, '外地户口可以在本地买房吗？')).toBeVisible();
  // The questions are on the screen by now, so the empty array shows that they came without a
  // request for one of the lists.
  expect(asked).toEqual([]);
  await tab(page, '帮助手册').click();
  await button(page, '怎样预约实勘拍摄').click();
  await expect(inFrame(page).getByText('点“立即预约”')).toBeVisible();
  await button(page, '返回').click();
  await tab(page, '视频指南').click();
  await button(page, '租赁合同在线签约（制作中）').click();
  // The entry has no film to play: a notice appears and passes, and the next tap is made on the
  // same list.
  await expect(text(page, '暂无可播放视频')).toBeVisible();
  await expect(text(page, '暂无可播放视频')).toHaveCount(0);
  await button(page, '找房源：筛选和地图').click();
  await expect(page.locator('video').last()).toHaveJSProperty('readyState', 4);
  await button(page, '返回').click();
  await tab(page, '帮助手册').click();
  await tab(page, '更新介绍').click();
  await button(page, '海报推房').click();
  await tab(page, '视频介绍').click();
  await expect(button(page, '把房源分享给客户')).toBeVisible();
  // A Set keeps the first of equal values in order of arrival: ['0', '0', '1', '2'] becomes ['0',
  // '1', '2']. Repeated requests thus don't matter, but a missing list or another order does.
  expect([...new Set(asked)]).toEqual(['0', '1', '2']);
});

test("the bill of the year is the agent's own, and the network's can be shared", async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  // The last banner, which is not in sight yet.
  await page.getByLabel('活动5').first().dispatchEvent('click');
  await expect(header(page, '年度账单')).toBeVisible();
  await expect(inFrame(page).getByRole('heading', { name: '陆远，这一年辛苦了' })).toBeVisible();
  await button(page, '返回').click();

  await openScreen(page, 'MoreButton');
  await text(page, '年度账单').click();
  // The button lies inside the frame, but the sheet that it opens belongs to the page around it,
  // so the next tap is looked up outside the frame.
  await inFrame(page).getByRole('button', { name: '分享' }).click();
  const opened = page.waitForEvent('popup');
  await button(page, '分享给微信好友').click();
  // Compared as a whole, so that nothing of the agent's own, such as a parameter, may hang on the
  // shared address.
  expect((await opened).url()).toBe(`${platform.origin}/h5/yearbill/web-mobile/index.html`);
});

test('the card that recommends the app goes to a friend as a picture', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openTab(page, '我的');
  await button(page, '去分享').click();
  await expect(text(page, '湖东店')).toBeVisible();
  const picture = page.waitForEvent('download');
  await button(page, '分享给微信好友').click();
  expect((await picture).suggestedFilename()).toMatch(/\.png$/);
});
