/*
 * Goes through the page of a new-home project: following it, putting it into the web shop, sharing
 * it, asking staff about it, and looking through its album and videos. Where a result depends on
 * the server, the test starts waiting for the answer before the tap that causes it. Several
 * screens can be stacked at once, which is why last() or a filter for visible elements often picks
 * the one on top.
 */
import { DEFAULT_API } from '@/core/api';
import { expect, openScreen, openTab, startChat, test } from './app';

test('an agent opens a project from its card, follows it no longer, shares it and puts it into the web shop', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openTab(page, '房源');
  // The project's name is taken from the answer itself, so the test does not depend on which
  // project is listed first.
  const list = page.waitForResponse((reply) => reply.url().includes(DEFAULT_API.NEW_ES_LIST));
  await page.getByRole('tab', { name: '新房', exact: true }).first().click();
  const name: string = (await (await list).json()).data.data[0].newHouseName;
  // A web shop that cannot be read keeps nobody from sharing.
  await platform.fault({ path: DEFAULT_API.ONLINE_SHOP_DETAILS, how: 'refuse' });
  await page.getByText(name, { exact: true }).click();
  await expect(page.getByRole('heading', { name, exact: true })).toBeVisible();
  await expect(page.getByText(/^楼盘动态\(\d+\)$/)).toBeVisible();

  const asked: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes(DEFAULT_API.NEW_HOUSE_FOLLOW)) asked.push(request.url());
  });
  const heart = page.getByRole('button', { name: /关注$/ });
  // The label tells what a press would do, so 取消关注 means that the project is followed now.
  await expect(heart).toHaveAttribute('aria-label', '取消关注');
  // Both clicks run in one go inside the page, faster than separate clicks from the test could be.
  // By the time the failure is shown, one request in total may have been sent.
  await heart.evaluate((element: HTMLElement) => {
    element.click();
    element.click();
  });
  await platform.fault({ path: DEFAULT_API.NEW_HOUSE_FOLLOW_CANCEL, how: 'refuse' });
  await heart.click();
  await expect(page.getByText('取消关注失败')).toBeVisible();
  await expect(heart).toHaveAttribute('aria-label', '取消关注');
  expect(asked).toHaveLength(1);
  await heart.click();
  await expect(heart).toHaveAttribute('aria-label', '关注');
  await expect.poll(() => asked.length).toBe(2);

  await page.getByRole('button', { name: '加入网店' }).click();
  await expect(page.getByText('加入成功')).toBeVisible();
  await page.getByText('取消', { exact: true }).click();
  // Adding the same project again must be answered with a hint that it is already there.
  await page.getByRole('button', { name: '加入网店' }).click();
  await expect(page.getByText('该房源已在网店中，请去网店查看')).toBeVisible();
  await page.getByText('取消', { exact: true }).click();

  await page.getByRole('button', { name: '分享' }).last().click();
  await expect(page.getByText('长按识别详情')).toBeVisible();
  await page.getByRole('button', { name: '小程序卡片' }).click();
});

test('staff get the card of a project that an agent asks about; the card of a withdrawn one says so', async ({
  openAs,
}) => {
  const page = await openAs('luyuan');
  await startChat(page);
  await openScreen(page, 'NewHouseDetail', { id: '3001' });
  await page.getByRole('button', { name: '咨询', exact: true }).click();
  await expect(page.getByRole('button', { name: '发送链接' })).toBeVisible();
  await expect(page.getByText('云溪壹品').last()).toBeVisible();

  // The project is opened the way a card in a chat opens it.
  await openScreen(page, 'NewHouseDetail', { id: '3007', isEnterFromIM: true });
  await expect(page.getByText('房源被无效，暂不支持查看详情')).toBeVisible();
  // Checked after the message has appeared, since a button that has not loaded yet would count as
  // hidden too.
  await expect(page.getByRole('button', { name: '加入网店' })).toBeHidden();
});

test('an agent goes through the album of a project, and deletes the video he made of a house type', async ({
  openAs,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'NewHouseDetail', { id: '3001' });
  await page.getByRole('button', { name: '图片1' }).first().click();
  await expect(page.getByText('1/6', { exact: true }).last()).toBeVisible();
  await page.getByRole('tab', { name: '实景图(2)' }).last().click();
  // The counter runs through the whole album, not through one group: three pictures come first,
  // the two of this group are 4 and 5, and the single one of 样板间 is 6.
  await expect(page.getByText('4/6', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: '全部' }).click();
  await page.getByRole('tab', { name: '样板间(1)' }).last().click();
  await page.getByRole('button', { name: '图片1' }).last().click();
  await expect(page.getByText('6/6', { exact: true })).toBeVisible();
  await page.getByRole('button', { name: '返回' }).last().click();

  await page.getByRole('button', { name: '删除视频' }).click();
  await expect(page.getByText('删除成功')).toBeVisible();
  await expect(page.getByRole('button', { name: '删除视频' })).toBeHidden();
});

test('a video deleted in the grid is gone from the viewer too, and the others stay their makers’', async ({
  openAs,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'NewHouseDetail', { id: '3024' });
  await page.getByRole('button', { name: '视频1' }).last().click();
  await expect(page.getByText('1/10', { exact: true }).last()).toBeVisible();
  await page.getByRole('button', { name: '全部' }).click();
  // Deleting makes the project's details load again. The wait starts here and ends further down,
  // so that the page is checked with its new data.
  const reloaded = page.waitForResponse((reply) => reply.url().includes(DEFAULT_API.NEW_HOUSE_DETAIL));
  await page.getByRole('button', { name: '删除视频' }).last().click();
  await expect(page.getByText('楼盘视频(3)').last()).toBeVisible();
  await page.getByRole('button', { name: '图片1' }).last().click();
  // Ten entries less the deleted video leave nine, and the only picture comes last.
  await expect(page.getByText('9/9', { exact: true })).toBeVisible();
  await reloaded;
  await page.getByRole('button', { name: '返回' }).last().click();
  // Screens beneath the top one can hold the same text without showing it.
  await page.getByText('查看更多').filter({ visible: true }).first().click();
  await expect(page.getByText('上传人：沈国平')).toBeVisible();
  await expect(page.getByText('上传人：陆远')).toBeHidden();
});
