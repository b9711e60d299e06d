/*
 * Checks the home page: the honours shown at the start, pinned applications, videos by category,
 * and what remains when parts of it fail. Faults that delay or refuse an answer fix the order in
 * which the parts arrive, so each is set before the load or tap that it is meant for.
 * `lastSection` tells that the page is filled down to its end. That matters where something must
 * be absent, because such a check passes at once on a page that is still empty.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { expect, openScreen, openTab, test } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });
/** It stands on the last page of the applications, wherever that is. */
const allApplications = (page: Page) => page.getByText('全部应用', { exact: true });
const lastSection = (page: Page) => button(page, '点这里查看更多视频');

test('a new day begins with the honours, until the user has had enough of them this week', async ({ openAs }) => {
  const page = await openAs('luyuan');
  // Without this key the honours are due again. The page has already started with it, so a reload
  // has to follow.
  await page.evaluate(() => localStorage.removeItem('ModalShow7Days'));
  await page.reload();
  const honours = page.getByRole('dialog', { name: '月度荣誉榜' });
  await expect(honours).toContainText('门店荣誉榜');
  await honours.getByRole('checkbox', { name: '本周不再提示' }).first().click();
  await button(page, '关闭').click();
  await expect(honours).toHaveCount(0);

  await page.reload();
  await expect(lastSection(page)).toBeVisible();
  await expect(honours).toHaveCount(0);
});

test('whoever lacks a practice number is asked for it first, and sees the honours after that', async ({
  openAs,
  platform,
}) => {
  await platform.setAccount('feixiangyu', { practiceNumber: '' });
  const page = await openAs('feixiangyu');
  await page.evaluate(() => localStorage.removeItem('ModalShow7Days'));
  // Set after the first load so that the reload meets it. For 1.5 seconds the answer about the
  // practice number is open, the time in which the honours could wrongly come first.
  await platform.fault({ path: DEFAULT_API.QUALIFICATION_DETAIL, how: 'delay', ms: 1500 });
  await page.reload();
  const honours = page.getByRole('dialog', { name: '月度荣誉榜' });
  await expect(page.getByText('请尽快填写您的从业资质编号')).toBeVisible();
  await expect(honours).toHaveCount(0);
  await button(page, '去填写').click();
  await expect(page.getByPlaceholder(/^请输入从业编号/)).toBeVisible();
  await expect(honours).toHaveCount(0);
  // Having looked at the form does not settle the question: it stands there again, and the honours
  // follow once it is dismissed.
  await page.goBack();
  await button(page, '不再提示').click();
  await expect(honours).toBeVisible();
});

test('pinned applications come first on the home page, and a cancelled change leaves them', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await allApplications(page).click();
  await button(page, '编辑').click();
  await button(page, '添加历史榜单').click();
  await button(page, '完成').click();
  // The first round was saved, this one is cancelled. The reload below then shows what was stored
  // and not what the page still remembers.
  await button(page, '编辑').click();
  await page.getByLabel('移除历史榜单').click();
  await expect(page.getByLabel('移除历史榜单')).toHaveCount(0);
  await button(page, '取消').click();

  await page.reload();
  // Two names pass the filter, so `first` tells which of them stands in front, wherever the other
  // applications are.
  const grid = page.getByRole('button').filter({ hasText: /^(历史榜单|维护盘)$/ });
  await expect(grid.first()).toHaveText('历史榜单');
  await grid.first().click();
  await expect(page.getByText('荣誉榜单').first()).toBeVisible();
});

test('videos follow the category chosen last, however late the others arrive', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  const category = (name: string) => page.getByRole('tab', { name });
  await expect(lastSection(page)).toBeVisible();
  await platform.fault({ path: '/short/video/categorize', how: 'delay', ms: 800 });
  // Both categories use the same path, so the answer is recognised by the name in the posted body.
  // Requests without a body count as no match.
  const late = page.waitForResponse((reply) => Boolean(reply.request().postData()?.includes('实地看房')));
  await category('实地看房').click();
  await category('装修设计').click();
  await expect(button(page, '小户型收纳，多出一个衣帽间')).toBeVisible();
  // Until the delayed answer is in, the next check would prove nothing: this is the moment when it
  // could replace the newer list.
  await late;
  await expect(button(page, '湖东一线湖景三房，早上的光线太好了')).toHaveCount(0);
});

test('the video categories stay below the header once they reach it, also when the page has grown', async ({
  openAs,
  platform,
}) => {
  // The applications come after the rest has been laid out and make the page grow, which moves the
  // categories away from where they were first measured.
  await platform.fault({ path: DEFAULT_API.HOME_APPLICATION_BUTTON_LIST, how: 'delay', ms: 1500, times: 2 });
  const page = await openAs('luyuan');
  await expect(lastSection(page)).toBeVisible();
  await expect(allApplications(page)).toBeVisible();
  // The label exists twice: in the flow of the page, and in a copy laid over it that comes into
  // view when the first reaches the header.
  const [inPage, overPage] = [page.getByText('HOT').first(), page.getByText('HOT').last()];
  const scrollTo = async (distance: number) => {
    const place = await inPage.boundingBox();
    // Scrolls by the difference between where the label is and where it should be: from 700 to 120
    // the wheel turns by 580.
    await page.mouse.wheel(0, (place?.y ?? 0) - distance);
  };
  // The wheel acts on what lies under the pointer, so the pointer is put over the page first.
  await page.mouse.move(180, 400);
  await scrollTo(120);
  // `wheel` returns before the scrolling has ended. Waiting for the place, with 5 pixels to spare,
  // keeps the next distance from being measured on the way.
  await expect.poll(async () => (await inPage.boundingBox())?.y).toBeLessThan(125);
  await expect(overPage).not.toBeInViewport();
  await scrollTo(20);
  await expect(overPage).toBeInViewport();
});

test('a part that fails leaves the others, and loads with the next look; who may not see houses cannot search', async ({
  openAs,
  platform,
}) => {
  await platform.fault({ path: '/common/getBannerList', how: 'refuse' });
  await platform.fault({ path: '/home/quotation/analysis', how: 'drop' });
  await platform.fault({ path: DEFAULT_API.HOME_APPLICATION_BUTTON_LIST, how: 'refuse' });
  const page = await openAs('chengyifan');
  await expect(lastSection(page)).toBeVisible();
  await expect(button(page, '找达人')).toBeVisible();
  await expect(page.getByRole('search')).toHaveCount(0);
  await expect(button(page, '房贷计算')).toHaveCount(0);
  // Leaving the tab and coming back is the next look: the refusal is used up, and the applications
  // load without a reload of the page.
  await openTab(page, '我的');
  await openTab(page, '首页');
  await expect(button(page, '房贷计算')).toBeVisible();
  await openScreen(page, 'HistoryRanking');
  await expect(page.getByText('历史榜单').last()).toBeVisible();
});
