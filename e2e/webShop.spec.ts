/*
 * Drives the web shop and the business card in a browser, against the platform that answers the
 * app. Each test logs in as an agent, acts as a finger would and then looks at what is visible,
 * waiting wherever the app needs time. Where storing is to fail or to be slow, `platform.fault` is
 * set before the action that it is meant for. The tests count on a refusal striking once: the same
 * action is repeated afterwards, with nothing reset, and must succeed.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { button, expect, openScreen, tab, test, text } from './app';
import { swipe } from './finger';

/**
 * The finger rests this long before it moves, which lifts the row. A swipe without the rest turns
 * to the next tab instead.
 */
const LONG_PRESS = 400;

/**
 * Hidden codes are left out, since they would spoil both the count and the order.
 */
const codesIn = (page: Page) => page.getByText(/^SZ\d+$/).locator('visible=true');
/**
 * Does not wait for rows: it gives the codes that stand there now, from top to bottom. That is why
 * most readings go through `expect.poll`.
 */
const names = (page: Page) => codesIn(page).allTextContents();
/**
 * Rows count from 0 in the order of the moment, so the same index means another house after a
 * move.
 */
const grip = (page: Page, row: number) => text(page, '长按拖动排序').nth(row);

test('a house goes where the finger goes, and back to its place when the platform refuses', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'OnlineShop');
  // The rows must be there before their order is noted, because `names` would also return an empty
  // list.
  await expect(codesIn(page)).toHaveCount(10);
  // Only the first three rows are moved; `others` shows in each comparison that the rest stayed
  // where it was.
  const [first, second, third, ...others] = await names(page);
  // Listening starts after the first loading, so whatever is collected here is a loading that the
  // moves caused.
  const loads: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith(DEFAULT_API.POST_TRADE_SELECTED_LIST)) loads.push(request.url());
  });

  // Taking the first row down is no pull, which would bring the old order back while the move is being stored.
  await platform.fault({ path: DEFAULT_API.SHOP_HOUSE_SORT, how: 'delay', ms: 2000 });
  // 200 downwards is one place: first, second, third becomes second, first, third.
  await swipe(page, grip(page, 0), { y: 200, rest: LONG_PRESS });
  await expect.poll(() => names(page)).toEqual([second, first, third, ...others]);
  // The next row need not wait for that.
  await swipe(page, grip(page, 1), { y: -200, rest: LONG_PRESS });
  await expect.poll(() => names(page)).toEqual([first, second, third, ...others]);
  await swipe(page, grip(page, 0), { y: 200, rest: LONG_PRESS });
  await expect(page.getByText('操作成功')).toBeVisible();
  // Read once and without polling: the order must already be right when success is reported.
  expect(await names(page)).toEqual([second, first, third, ...others]);
  // The order came from the moves themselves, not from a list loaded again.
  expect(loads).toEqual([]);

  await platform.fault({ path: DEFAULT_API.SHOP_HOUSE_SORT, how: 'refuse', message: '系统繁忙' });
  await swipe(page, grip(page, 1), { y: -200, rest: LONG_PRESS });
  // The click waits for the message. Without it the next check could pass before the row has moved
  // at all, as it expects the order from before the move.
  await page.getByText('系统繁忙').click();
  await expect.poll(() => names(page)).toEqual([second, first, third, ...others]);

  // Index 1 hits the third row here, not the second: second, first, third becomes third, second,
  // first.
  await button(page, '置顶').nth(1).click();
  await expect.poll(() => names(page)).toEqual([third, second, first, ...others]);
  // On a busy machine the finger may rest long enough to lift the row.
  await expect(async () => {
    await swipe(page, grip(page, 0), { x: -250 });
    // Shorter than the usual limit, so that a swipe that turned no page is soon repeated.
    await expect(tab(page, '租赁')).toHaveAttribute('aria-selected', 'true', { timeout: 3000 });
  }).toPass();

  await button(page, '返回').click();
  await openScreen(page, 'OnlineShop');
  // The screen is opened anew, so this order is the one that was stored, without the refused move.
  await expect.poll(() => names(page)).toEqual([third, second, first, ...others]);
});

test('houses from several searches join the shop together, in the order chosen, and leave it again', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'OnlineShop');
  await expect(codesIn(page)).toHaveCount(10);
  await button(page, '添加房源').click();
  const candidates = page.getByRole('checkbox').locator('visible=true');
  const chosen: string[] = [];
  for (const community of ['星湖', '锦绣']) {
    await page.getByPlaceholder('楼盘名称').locator('visible=true').fill(community);
    await page.keyboard.press('Enter');
    // Waits until the result belongs to this search; otherwise the code of an earlier result could
    // be noted.
    await expect(candidates.first()).toContainText(community);
    // The pattern has no groups, so `String` gives the bare code. Without a match it gives 'null',
    // which no row bears, and the comparison below fails.
    chosen.push(String(/SZ\d{7}/.exec((await candidates.first().textContent()) ?? '')));
    await candidates.first().click();
  }
  await platform.fault({ path: DEFAULT_API.SHOP_TRADE_BIND, how: 'refuse', message: '系统繁忙' });
  await button(page, '保存').click();
  await expect(page.getByText('系统繁忙')).toBeVisible();
  await page.getByText('系统繁忙').click();
  // Nothing is chosen again: the refused attempt must have kept both houses.
  await button(page, '保存').click();
  // New houses stand at the top, the one chosen first before the other.
  await expect.poll(async () => (await names(page)).slice(0, 2)).toEqual(chosen);

  await button(page, '移除').first().click();
  await expect(page.getByText('确认从网店移除该房源吗？')).toBeVisible();
  await button(page, '确认').click();
  // With the first house gone, the second one chosen moves up to its place.
  await expect.poll(async () => (await names(page))[0]).toBe(chosen[1]);
});

test('a shop that is being decorated is left only after a question', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'OnlineShop', { tabIndex: 1 });
  const name = page.getByLabel('网店名称');
  await expect(name).toHaveValue('陆远的网店');
  await name.fill('陆远的湖景好房');
  const question = page.getByText('店铺装修还没完成，确认退出当前页面吗？');
  const isShown = (title: string) => expect(tab(page, title)).toHaveAttribute('aria-selected', 'true');

  await swipe(page, page.getByText('个人标签'), { x: -250 });
  await expect(question).toBeVisible();
  // Going back while the question stands must neither leave the screen nor take the question away.
  await page.goBack();
  await expect(question).toBeVisible();
  await button(page, '取消').click();
  await isShown('网店装修');
  // A selected tab does not prove that its page slid back; this looks at the page itself.
  await expect(page.getByText('个人标签')).toBeInViewport();
  // What was called off stays so, also when the text passes its saved form.
  await name.fill('陆远的网店');
  // The browser still brings a focused field into view, and a tap at that moment would turn the pager.
  await name.blur();
  await isShown('网店装修');

  await page.getByRole('checkbox', { name: '本地通' }).click();
  await page.getByRole('checkbox', { name: '新房顾问' }).click();
  await expect(page.getByText('最多选择3个标签')).toBeVisible();
  await expect(page.getByText('最多选择3个标签')).toBeHidden();
  await name.fill('陆远的湖景好房👍');
  await button(page, '保存').click();
  await expect(page.getByText('网店信息已更新成功')).toBeVisible();
  await expect(page.getByText('网店信息已更新成功')).toBeHidden();
  // The name is kept without its emoji, and the field shows it as stored.
  await expect(name).toHaveValue('陆远的湖景好房');

  await tab(page, '网店权限').click();
  await isShown('网店权限');
  const shop = page.getByRole('switch', { name: '开启Pelqo网店' });
  await platform.fault({ path: DEFAULT_API.ONLINE_SHOP_STATUS_CHANGE, how: 'refuse', message: '系统繁忙' });
  await shop.click();
  await button(page, '确认').click();
  await expect(page.getByText('系统繁忙')).toBeVisible();
  // A refused change leaves the switch as it was; only the second attempt turns it off.
  await expect(shop).toBeChecked();
  await page.getByText('系统繁忙').click();
  await shop.click();
  await button(page, '确认').click();
  await expect(page.getByText('网店已关闭')).toBeVisible();
  await expect(shop).not.toBeChecked();
  // A closed shop does not show this switch at all, which is more than being off.
  await expect(page.getByRole('switch', { name: '仅推荐我添加的房源' })).toHaveCount(0);

  await button(page, '返回').click();
  await openScreen(page, 'OnlineShop');
  // The shop was closed above, so opening the screen now leads to this question first, and
  // agreeing leads to decoration.
  await expect(page.getByText('是否需要开启我的【Pelqo网店】')).toBeVisible();
  await button(page, '确认').click();
  await isShown('网店装修');
});

test('a visitor who is entered as a customer changes the list, and a call to another one counts', async ({
  openAs,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'OnlineShop', { tabIndex: 3 });
  // Finds a row by a text anywhere in it, and only on the visible page, as one visitor may stand
  // in several lists.
  const rowOf = (name: string) => page.locator('[data-row]').filter({ hasText: name }).locator('visible=true');
  await rowOf('阿杰').getByRole('button', { name: '录入客源' }).click();
  await expect(page.getByPlaceholder('请输入姓名')).toHaveValue('阿杰');
  await button(page, /^性别/).click();
  await text(page, '男').click();
  await text(page, '确定').click();
  await page.getByRole('radio', { name: '3星' }).click();
  await text(page, 'A级').click();
  await text(page, '新房不限').click();
  await text(page, '下一步').click();
  await text(page, '保存').click();

  await expect(page.getByText('添加成功')).toBeVisible();
  await expect(page.getByText('添加成功')).toBeHidden();
  // The visitor leaves this list and is found under the tab of those entered.
  await expect(rowOf('阿杰')).toHaveCount(0);
  await tab(page, '已录入').click();
  await rowOf('阿杰').click();
  await expect(button(page, '查看详情')).toBeVisible();
  await button(page, '返回').click();

  await tab(page, '可维护').click();
  // `parseInt` stops at the first character that is no digit, so 3次 gives 3.
  const calls = async () =>
    Number.parseInt(
      (await rowOf('老陈')
        .getByText(/^\d+次$/)
        .textContent()) ?? '',
      10,
    );
  // Noted before the call, so that the test depends on no particular number.
  const before = await calls();
  await rowOf('老陈').getByRole('button', { name: '拨打老陈' }).click();
  await expect(page.getByText(/^是否拨打:/)).toBeVisible();
  await text(page, '确定').click();
  await expect.poll(calls).toBe(before + 1);
});

test('the card of an agent bears the code of his own shop, and his code in WeChat once that is stored', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  const { publicId } = await platform.session('xujianing');
  await openScreen(page, 'BusinessCard', { Id: publicId });
  // The waiting starts before the click, or a quick request could be missed. The file chooser
  // below needs the same order.
  const asked = page.waitForRequest((request) => request.url().endsWith(DEFAULT_API.POST_SHARE_QR));
  await button(page, '名片').click();
  // The shop is that of the agent on the card, though somebody else is logged in.
  expect((await asked).postDataJSON().scene).toBe('shopId=shop-20484');
  await expect(text(page, '个人网店')).toBeVisible();
  // Another agent's card offers no switch for the WeChat code.
  await expect(page.getByRole('switch')).toHaveCount(0);

  const own = await platform.session('luyuan');
  await openScreen(page, 'BusinessCard', { Id: own.Id });
  await button(page, '名片').click();
  const code = page.getByRole('switch', { name: '显示微信个人二维码' });
  await platform.fault({ path: DEFAULT_API.SAVE_WECHAT_INFO, how: 'refuse', message: '系统繁忙' });
  await code.click();
  await expect(page.getByText('系统繁忙')).toBeVisible();
  await expect(code).not.toBeChecked();
  await page.getByText('系统繁忙').click();
  await code.click();
  await button(page, '上传微信个人二维码').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, '从相册上传').click();
  await (await chooser).setFiles('src/images/session/houses.jpg');
  await button(page, '确定').click();
  await expect(page.getByText('上传成功')).toBeVisible();
  await expect(page.getByText('上传成功')).toBeHidden();

  // Opened again to show that the picture was stored and not merely held by the screen.
  await openScreen(page, 'BusinessCard', { Id: own.Id });
  await button(page, '名片').click();
  await expect(text(page, '个人微信')).toBeVisible();
  await button(page, '生成名片').click();
  await expect(button(page, '本地保存')).toBeVisible();
  await page.goBack();
  // Going back closes the finished card alone; the screen beneath it is still there.
  await expect(button(page, '生成名片')).toBeVisible();
});
