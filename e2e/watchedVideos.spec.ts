/*
 * Checks which film plays, and when, in the feed, in search results, on a shared page and among
 * one's own works, and how a film is uploaded for a house. filmsOf reads position and state of the
 * video elements in the browser, and expectPlaying polls it until a single film is both in place
 * and playing. Swipes wait for a film in place before they begin, so a movement still under way
 * does not disturb them. Uploads start when a film is saved, so faults and routes are set between
 * picking and saving.
 */
import type { Page } from '@playwright/test';
import { C_BFF_API, DEFAULT_API } from '@/core/api';
import { button, drag, expect, openScreen, test, text } from './app';

interface Film {
  isOnScreen: boolean;
  plays: boolean;
}

const filmsOf = (page: Page) =>
  page.locator('video').evaluateAll((all) =>
    (all as HTMLVideoElement[]).map((film): Film => {
      // A film counts as on screen only if its top edge lies exactly at 0, so one in the middle of
      // a swipe does not. A hidden element reports 0 for top and bottom alike, and bottom > 0
      // rules it out.
      const { top, bottom } = film.getBoundingClientRect();
      return { isOnScreen: top === 0 && bottom > 0, plays: !film.paused };
    }),
  );

/** The page rests, and of all films only its own plays. */
const expectPlaying = (page: Page) =>
  expect
    .poll(async () => (await filmsOf(page)).filter(({ isOnScreen, plays }) => isOnScreen || plays))
    .toEqual([{ isOnScreen: true, plays: true }]);

/** Turns to the next film: a finger that lets go before half of the page may be sent back. */
async function swipeUp(page: Page, from: string, to: string) {
  await expect(text(page, from)).toBeInViewport();
  await expect.poll(async () => (await filmsOf(page)).some(({ isOnScreen }) => isOnScreen)).toBe(true);
  // The drag covers 500 px, from 680 to 180, and the finger stays down until letGo is called.
  const letGo = await drag(page, 680, 180);
  await letGo();
  await expect(text(page, to)).toBeInViewport();
}

const [FIRST, SECOND] = ['湖东一线湖景三房，早上的光线太好了', '带你走进狮山的老洋房，院子有惊喜'];

test('the feed goes on from a film of the home page, a pause ends with its page, and what is shared plays for everybody', async ({
  openAs,
  platform,
  browser,
}) => {
  const page = await openAs('luyuan');
  await page.getByRole('tab', { name: '实地看房' }).click();
  await button(page, SECOND).click();
  await expectPlaying(page);
  await swipeUp(page, SECOND, FIRST);
  await expectPlaying(page);
  await button(page, '暂停').click();
  // The pause belongs to the film that is left; the next one has to play without a click.
  await swipeUp(page, FIRST, SECOND);
  await expectPlaying(page);

  // The wait for the new window starts before sharing, so that its opening is not missed.
  const opened = page.waitForEvent('popup');
  await button(page, '分享').nth(1).click();
  await button(page, '分享给微信好友').click();
  const address = (await opened).url();
  await expect(page.getByText('分享成功')).toBeVisible();
  // browser.newPage has a context of its own, without the agent's session, so the shared address
  // has to work for somebody who is not logged in.
  const stranger = await browser.newPage();
  await stranger.goto(address);
  await expect(stranger.getByRole('heading', { name: SECOND })).toBeVisible();
  // A readyState of 4 means that enough data has arrived to play on, which shows that the film
  // itself can be fetched and not just its title.
  await expect.poll(() => stranger.locator('video').evaluate((film: HTMLVideoElement) => film.readyState)).toBe(4);
  await stranger.close();

  await platform.fault({ path: C_BFF_API.GET_HOUSE_SHORT_VIDEO_LIST, how: 'refuse' });
  await openScreen(page, 'HouseShortVideo');
  await page.getByText('加载失败，点击重新加载').click();
  await expectPlaying(page);
});

test('a video is found by what is typed, and plays among the others; a suggestion that comes late opens nothing', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'ShortVideo');
  await button(page, /搜你想看的/).click();
  const field = page.getByPlaceholder('搜索关键词').locator('visible=true');
  await expect(text(page, '热门搜索')).toBeVisible();
  await field.fill('学区');
  await button(page, '学区房').click();
  // The second result is opened, so the player has to start at the chosen film and not at the
  // first of the list.
  await button(page, /学区房，走路五分钟到学校/)
    .nth(1)
    .click();
  await expectPlaying(page);
  await button(page, '返回').last().click();
  await field.fill('顶楼');
  await button(page, '搜索').click();
  await expect(button(page, /顶楼带露台/).first()).toBeVisible();
  await button(page, '返回').last().click();
  await button(page, '取消').click();
  // The typed word and the chosen suggestion have both entered the history, each with its own
  // delete button.
  await expect(button(page, '删除顶楼')).toBeVisible();
  await expect(text(page, '学区房')).toHaveCount(1);
  await button(page, '删除学区房').click();
  await expect(text(page, '学区房')).toHaveCount(0);

  await platform.fault({ path: C_BFF_API.POST_C_SEARCH_SHORT_VIDEO_TAGS, how: 'delay', ms: 1500 });
  // Registered before the typing that causes the request. The reply takes 1500 ms and so comes
  // after the search was cancelled.
  const late = page.waitForResponse((reply) => reply.url().endsWith(C_BFF_API.POST_C_SEARCH_SHORT_VIDEO_TAGS));
  await field.fill('湖景三房');
  // The busy mark lies over the button.
  await button(page, '取消').dispatchEvent('click');
  await late;
  // Checked only once the late reply is there: it must neither fill the field nor show its
  // suggestion.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await expect(field).toHaveValue('');
  await expect(text(page, '湖景三房')).toHaveCount(0);
});

async function pickClip(page: Page) {
  await button(page, /^上传6s/).click();
  const choosing = page.waitForEvent('filechooser');
  await button(page, '从手机相册选择').click();
  await (await choosing).setFiles('server/pictures/clips/1.mp4');
  await expect(button(page, '删除视频')).toBeVisible();
}

test('a film that could not be brought is tried again, one that is left behind is not saved, and the house shows what has passed', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'HouseDetail', { id: '200316', kind: 'PreOwnedList' });
  await button(page, '更多').click();
  await button(page, '推广视频').click();
  await pickClip(page);
  // Picking alone sends nothing here, so the fault can still be planted now and hits the upload
  // that saving starts.
  await platform.fault({ path: DEFAULT_API.CLOUD_VIDEO_UPLOAD, how: 'refuse', message: '空间不足' });
  await button(page, '保存').click();
  await page.getByText('空间不足').click();

  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await page.route(`**${DEFAULT_API.CLOUD_VIDEO_UPLOAD}`, async (route) => {
    await released;
    // The page may have dropped the request when it was left. Continuing it would then reject, and
    // the catch keeps that from failing the test.
    await route.continue().catch(() => undefined);
  });
  await button(page, '保存').click();
  await expect(page.getByText('正在上传视频...')).toBeVisible();
  await button(page, '返回').last().click();
  await expect(page.getByText('视频未上传完成，确定退出?')).toBeVisible();
  await button(page, '确认').click();
  // The held upload is let go only after leaving was confirmed, so that its late end could still
  // save the film if the page allowed it.
  release();
  await expect(button(page, '更多')).toBeVisible();

  await button(page, '更多').click();
  await button(page, '推广视频').click();
  await pickClip(page);
  await button(page, '保存').click();
  await expect(button(page, '更多')).toBeVisible();
  // The count proves that the abandoned film was not saved: with it, two would stand here instead
  // of 1/3.
  await expect(page.getByText('已上传 1/3')).toHaveCount(1);
  // The film shows up in the feed after its approval, so this has to come before the feed is
  // opened.
  await platform.endApproval('luyuan', { type: 24 });
  await openScreen(page, 'HouseShortVideo');
  await expect(page.getByText('@陆远').first()).toBeInViewport();
  await expectPlaying(page);
});

test('a work shows what it has brought and can be deleted, and the number of Douyin decides which library is there', async ({
  openAs,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'MyWorks');
  // A locator is resolved anew at each use. After the deletion it points to the next work, which
  // must not have the deleted title.
  const newest = button(page, /播放: /).first();
  await expect(newest).toContainText('今天带看的这套');
  await newest.click();
  await expectPlaying(page);
  await button(page, /^\d/).click();
  await expect(page.getByText('抖音数据')).toBeVisible();
  // Opening the figures has to pause the film while it stays in place behind them.
  await expect.poll(() => filmsOf(page)).toEqual([{ isOnScreen: true, plays: false }]);
  await button(page, '关闭').click();
  await button(page, '删除').last().click();
  await button(page, '确定').click();
  await expect(newest).not.toContainText('今天带看的这套');

  // Without this entry the screen opened next cannot take the number of the account from local
  // storage.
  await page.evaluate(() => localStorage.removeItem('UserDyAccount'));
  const picked = await openScreen(page, 'VideoAccountBind', {}, 'selectVideoCallback');
  await expect(page.getByText('dy58200146')).toBeVisible();
  const video = button(page, '视频').first();
  await expect(video).toBeVisible();
  // An unknown number is refused, and cancelling must leave the former number and its videos in
  // place.
  await button(page, '修改抖音号').click();
  await page.getByPlaceholder('请输入您的抖音号').fill('dy1');
  await button(page, '确定').click();
  await page.getByText('抖音号不存在').click();
  await button(page, '取消').click();
  await video.click();
  await expect(video).toHaveCount(0);
  // The outer list holds the calls of the callback, the inner one the arguments: one call with one
  // object, whose videoUrl begins with http.
  expect(await picked()).toEqual([[expect.objectContaining({ videoUrl: expect.stringMatching(/^http/) })]]);
});
