/*
 * Checks how announcements are counted, searched, answered and shown. Unread counts are compared
 * in three places, the rows, the category tab and the home page, which have to move together. The
 * search test records the bodies of the list requests, since the screen alone would not show a
 * superfluous one. The last test alters a genuine reply on its way to the page, to see how foreign
 * markup and file names are handled.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { expect, openScreen, test } from './app';

/**
 * Screens below the open one stay in the page with their own back buttons; the last one belongs to
 * the top screen.
 */
const back = (page: Page) => page.getByRole('button', { name: '返回' }).last().click();
const unread = (page: Page) => page.getByRole('button', { name: /，未读$/ });
const tab = (page: Page, name: string | RegExp) => page.getByRole('tablist').last().getByRole('tab', { name });

/** What the lists have asked for since. */
function asked(page: Page) {
  // Starts empty and is filled by the listener while the test goes on, so it holds only requests
  // made after the call. Callers keep the array and read it later.
  const bodies: { category: number | null; isCollect: 1 | null; title: string | null }[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith(DEFAULT_API.ANNOUNCEMENT_LIST)) bodies.push(request.postDataJSON());
  });
  return bodies;
}

test('an announcement that was read counts no more, in its list, on its tab and on the home page', async ({
  openAs,
}) => {
  const page = await openAs('shiqian');
  const entry = page.getByRole('button', { name: /^通知公告 ?\d+$/ });
  // Drops whatever is not a digit, so a text such as "通知公告 12" gives 12. The test relies on the
  // difference of one, not on a fixed total.
  const total = Number((await entry.textContent())?.replace(/\D/g, ''));
  await entry.click();
  await expect(tab(page, '产品更新，3条未读')).toBeVisible();
  await expect(unread(page)).toHaveCount(3);

  await page.getByRole('button', { name: /^地图找房/ }).click();
  await expect(page.frameLocator('iframe').getByText('使用方法')).toBeVisible();
  await back(page);
  await expect(tab(page, '产品更新，2条未读')).toBeVisible();
  await expect(unread(page)).toHaveCount(2);
  await back(page);
  await expect(entry).toHaveText(new RegExp(`${total - 1}$`));
});

test('all are marked read at once, unless the platform refuses', async ({ openAs, platform }) => {
  const page = await openAs('yinzhiqiang');
  await openScreen(page, 'AnnouncementList');
  await expect(unread(page)).toHaveCount(3);
  await platform.fault({ path: DEFAULT_API.ANNOUNCEMENT_READ_ALL, how: 'refuse', message: '稍后再试' });
  await page.getByText('全部已读').click();
  await expect(page.getByText('稍后再试')).toBeVisible();
  // The count must still be three after the refusal: rows may not turn read before the platform
  // has agreed.
  await expect(unread(page)).toHaveCount(3);

  await page.getByText('全部已读').click();
  await expect(unread(page)).toHaveCount(0);
  await expect(tab(page, /未读/)).toHaveCount(0);
});

test('a search asks once, for the shown category only, and ends with a change of the tab', async ({ openAs }) => {
  const page = await openAs('yuanhaoran');
  await openScreen(page, 'AnnouncementList');
  await expect(unread(page).first()).toBeVisible();
  const requests = asked(page);
  const field = page.getByPlaceholder('搜索通知公告');

  // Two blanks are no search: the hint appears, and the comparison of the requests below proves
  // that nothing was sent.
  await field.fill('  ');
  await field.press('Enter');
  await expect(page.getByText('请输入搜索内容')).toBeVisible();
  await field.fill('');
  // Typed key by key with 30 ms between them, so that a request for each character would show up
  // as an extra entry.
  await field.pressSequentially('地铁', { delay: 30 });
  await expect(page.getByRole('button', { name: /^预约实勘/ })).toBeHidden();
  await expect(page.getByRole('button', { name: /地铁线路/ })).toBeVisible();
  // Compares the whole array, so exactly one request may have been made since the recording began,
  // neither for the blanks nor for the first character alone.
  expect(requests).toEqual([expect.objectContaining({ category: 1, title: '地铁' })]);

  await page.getByRole('button', { name: '全部分类' }).click();
  await page.getByRole('radio', { name: '我的收藏' }).click();
  await expect(field).toHaveValue('');
  // Polled because the field is emptied on the screen independently of when the request is
  // recorded.
  await expect.poll(() => requests.at(-1)).toMatchObject({ title: null });
  expect(requests).toContainEqual(expect.objectContaining({ category: null, isCollect: 1, title: null }));
});

test('an announcement is liked, kept and commented on', async ({ openAs }) => {
  const page = await openAs('gaozixuan');
  await openScreen(page, 'AnnouncementList');
  await page.getByRole('button', { name: /^地图找房/ }).click();

  for (const name of ['点赞', '收藏']) {
    const button = page.getByRole('button', { name: new RegExp(`^${name} \\d`) });
    // The state is read first, so the test works from either side: a chosen button with 5 must go
    // to 4, one not chosen to 6.
    const isChosen = (await button.getAttribute('aria-pressed')) === 'true';
    const count = Number((await button.textContent())?.replace(/\D/g, ''));
    await button.click();
    await expect(button).toHaveAttribute('aria-pressed', String(!isChosen));
    await expect(button).toHaveAccessibleName(`${name} ${isChosen ? count - 1 : count + 1}`);
  }

  await page.getByRole('button', { name: '评论 1' }).click();
  const field = page.getByPlaceholder('请输入');
  // Leading blanks and line breaks are removed while typing, but the trailing blank stays, or
  // nobody could type a space between two words.
  await field.fill(' \n 很实用 ');
  await expect(field).toHaveValue('很实用 ');
  // One character more than 200 is turned down as a whole: the field keeps its former text instead
  // of a shortened one.
  await field.fill('长'.repeat(201));
  await expect(field).toHaveValue('很实用 ');
  await page.getByRole('button', { name: '提交' }).click();
  await expect(page.getByText('很实用', { exact: true })).toBeVisible();
  await expect(page.getByRole('button', { name: '评论 2' })).toBeVisible();
});

test('what an announcement brings along runs nothing and names no folder', async ({ openAs }) => {
  const page = await openAs('dingyutong');
  // The real reply is fetched and only its content and first file name are replaced, so the rest
  // keeps the shape that the screen expects.
  await page.route(`**${DEFAULT_API.ANNOUNCEMENT_DETAIL}/*`, async (route) => {
    const response = await route.fetch();
    const reply = await response.json();
    // Tries two ways to run code, a script element and the error handler of an image that cannot
    // load. Either would leave a mark on the window around the frame.
    reply.data.content = `<p>正文</p><script>parent.harmed = 1</script><img src="x:" onerror="parent.harmed = 1">`;
    reply.data.files = [{ ...reply.data.files[0], name: '../../etc/手册.pdf' }];
    await route.fulfill({ response, json: reply });
  });
  await openScreen(page, 'AnnouncementDetail', { id: 'announcement-1', type: 1, isOpenButton: 0 });
  await expect(page.frameLocator('iframe').getByText('正文')).toBeVisible();
  await expect(page.getByRole('button', { name: /^评论/ })).toBeHidden();

  const download = page.waitForEvent('download');
  await page.getByRole('button', { name: '下载 手册.pdf' }).click();
  expect((await download).suggestedFilename()).toBe('手册.pdf');
  // Read last, after the frame has shown its text and a download has gone through, so the content
  // has had its chance to run.
  expect(await page.evaluate(() => 'harmed' in window)).toBe(false);
});
