/*
 * Tests the courses: finding and watching a film, the single free place of a course, and marking
 * and sharing one. The film is chosen from a world built here from the server's own modules, so
 * the test needs no fixed title. Two tests lose or refuse a request on purpose and check that
 * neither progress nor marks go wrong by it. The last one feeds the saved poster back through the
 * scanner to reach the same course.
 */
import { readFileSync } from 'node:fs';
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { courses } from '../server/world/courses';
import { World } from '../server/world/world';
import { button, expect, openScreen, tab, test, text } from './app';

/**
 * The search starts with Enter, and fill replaces whatever was searched for before.
 */
const search = async (page: Page, name: string) => {
  const field = page.getByPlaceholder('搜索课程名称');
  await field.fill(name);
  await field.press('Enter');
};
/**
 * The name only has to be part of the button's label, because the label also holds other text such
 * as the progress.
 */
const course = (page: Page, name: string) =>
  page.getByRole('button', { name: new RegExp(name) }).locator('visible=true');
const back = (page: Page) => button(page, '返回').last().click();
/** One that the agent has never opened. */
const world = new World();
/**
 * Searched for in the same courses the app is expected to show. It must be a film not yet opened,
 * or earlier progress would add to what is measured below.
 */
const film = courses(world).all.find(
  ({ kind, filmId, learned }) => kind === '每日一课' && filmId && !learned.has(world.account('luyuan')?.id ?? ''),
)?.name as string;
const COLUMN = '带看二十讲：从约看到成交';

test('an agent finds a film, watches it and sees how much he has learned, also when a report gets lost', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await text(page, '全部应用').click();
  await text(page, '学院').last().click();
  await button(page, '搜索课程名称').click();
  await search(page, '没有这样的课程');
  // The message names only the first five of the seven characters searched for.
  await expect(page.getByText('抱歉，没有找到“没有这样的”相关信息')).toBeVisible();
  // Without its first two characters the title must still be found, so the search has to match
  // inside a name and not just at its start.
  await search(page, film.slice(2));
  await course(page, film).click();

  await expect(button(page, '播放视频')).toBeVisible();
  await platform.fault({ path: DEFAULT_API.POST_BROWSE_ADD, how: 'lose' });
  await button(page, '播放视频').click();
  const time = page.getByText(/^00:\d\d$/).first();
  // The clock reads 00:07, and what follows the third character becomes 7. This holds as long as
  // less than a minute is played.
  const seconds = async () => Number((await time.textContent())?.slice(3));
  await expect.poll(seconds).toBeGreaterThan(4);
  // The pause splits the watching into two stretches, whose seconds have to add up in the
  // progress.
  await button(page, '暂停').click();
  await button(page, '播放').click();
  await expect.poll(seconds).toBeGreaterThan(8);
  await button(page, '暂停').click();
  const watched = await seconds();
  await back(page);
  await expect(text(page, film)).toBeVisible();
  await back(page);
  await back(page);

  await tab(page, '我的').last().click();
  const learned = course(page, film);
  // What was lost and sent again counts once: it would be three in a hundred more.
  const progress = Number(/(\d+)%/.exec((await learned.textContent()) ?? '')?.[1]);
  // Dividing by 1.8 turns seconds into percent of a 180 second film: 9 seconds are 5 percent. The
  // tolerance of 1.6 leaves room for rounding but is smaller than the three points a double count
  // would add.
  expect(Math.abs(progress - watched / 1.8)).toBeLessThan(1.6);
  await button(page, '筛选').click();
  await page.getByRole('radio', { name: '已学完' }).click();
  await button(page, '确定').click();
  // A film watched for a few seconds is not finished, so the filter must drop it.
  await expect(learned).toHaveCount(0);
});

test('the last place of a course goes to one agent, until he gives it back', async ({ openPhone }) => {
  const { page: agent } = await openPhone('luyuan');
  const { page: colleague } = await openPhone('jiangxin');
  // Both lists are loaded while the place is still free. The colleague therefore learns that it is
  // taken only on opening the course.
  for (const page of [agent, colleague]) await openScreen(page, 'CourseList', { id: '5', categoryName: '专栏' });
  const row = (page: Page) => page.locator('[data-row]').filter({ hasText: COLUMN });

  await row(agent).getByRole('button', { name: '立即报名' }).click();
  await tab(agent, '课程大纲').click();
  await button(agent, '立即报名').last().click();
  await button(agent, '确认').click();
  await expect(text(agent, '报名成功')).toBeVisible();
  // Enrolling must not throw the user back to another tab.
  await expect(tab(agent, '课程大纲')).toHaveAttribute('aria-selected', 'true');
  await expect(text(agent, '报名成功')).toHaveCount(0);

  await row(colleague).getByText(COLUMN).click();
  await expect(button(colleague, '名额已满，停止报名')).toBeDisabled();

  await button(agent, '已报名').last().click();
  await expect(text(agent, '确认取消报名吗？')).toBeVisible();
  await button(agent, '确认').click();
  await expect(text(agent, '取消报名')).toBeVisible();
  await expect(text(agent, '取消报名')).toHaveCount(0);
  await back(agent);
  // The row in the list has to follow the withdrawal without the list being opened anew.
  await expect(row(agent).getByRole('button', { name: '立即报名' })).toBeVisible();
});

test('a course is marked once it is stored, and its poster leads a colleague to it', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'CourseDetail', { id: '2201' });
  await platform.fault({ path: DEFAULT_API.POST_FAVORITES_ADD, how: 'refuse', message: '系统繁忙' });
  await button(page, '收藏').click();
  // A refused request shows its message, and the button must still read 收藏 for the next press to
  // find it.
  await expect(text(page, '系统繁忙')).toBeVisible();
  await expect(text(page, '系统繁忙')).toHaveCount(0);
  await button(page, '收藏').click();
  await expect(button(page, '取消收藏')).toBeVisible();
  await expect(text(page, '收藏成功')).toHaveCount(0);

  await button(page, '分享').click();
  const download = page.waitForEvent('download');
  await button(page, '本地保存').click();
  // The path is given once the download has finished, so the whole picture is read.
  const buffer = readFileSync(await (await download).path());

  await openScreen(page, 'ScanImage');
  const asked = page.waitForEvent('filechooser');
  await button(page, '相册').click();
  // The poster goes in from memory as if picked from the album, and the code on it must lead to
  // the course it was made from, mark included.
  await (await asked).setFiles({ name: 'poster.jpg', mimeType: 'image/jpeg', buffer });
  await expect(text(page, '金牌带看公开课：让客户主动约复看')).toBeVisible();
  await expect(button(page, '取消收藏')).toBeVisible();
});
