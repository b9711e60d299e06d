/*
 * Plays agents, the owner of a store and a manager in the call centre: they call owners, correct
 * clues, turn one into a customer, pay for quotas and listen to recordings. Nearly every step that
 * saves something ends in a toast, and read waits for it to come and go before the next tap. rows
 * sees only displayed rows and looks them up on each use, so an index always means the list as it
 * stands at that moment. Within a test the steps build on each other, above all the balances and
 * the states of the rows, so their order matters.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { button, expect, openScreen, tab, test, text } from './app';

const back = (page: Page) => button(page, '返回').last().click();
const rows = (page: Page) => page.locator('[data-row]').locator('visible=true');

/** Opens the wheel of a row and takes what it offers first. */
async function choose(page: Page, title: RegExp) {
  // Confirming without turning the wheel takes the option it stands on. The wait for the button to
  // vanish keeps the next tap from meeting a sheet that is still closing.
  await button(page, title).last().click();
  await button(page, '确定').click();
  await expect(button(page, '确定')).toBeHidden();
}

/** Waits until the toast is gone, which takes every tap. */
async function read(page: Page, message: string | RegExp) {
  // This has to follow the action directly, because a toast that has already gone would fail the
  // first check.
  await expect(text(page, message)).toBeVisible();
  await expect(text(page, message)).toBeHidden();
}

test('an agent changes his answer number, calls an owner once, and sees at once what came of it', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await text(page, '呼叫中心').click();
  const [first, second] = [rows(page).nth(0), rows(page).nth(1)];
  await expect(first).toContainText('我的联系状态：未拨打');

  await first.getByRole('button', { name: '打电话' }).click();
  await button(page, '修改接听号').click();
  // Labels match by part unless exact is set, and 修改接听号 contains this one.
  const number = page.getByLabel('接听号', { exact: true });
  // Seven digits are refused, and calling stays disabled until a full number of eleven has been
  // saved.
  await number.fill('1381234');
  await button(page, '提交').click();
  await read(page, '请输入正确的电话');
  await expect(button(page, '打电话').last()).toBeDisabled();
  await number.fill('13812345678');
  await button(page, '提交').click();
  await read(page, '设置成功');

  const calls: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes(DEFAULT_API.CALL_CENTER_HOUSE_CLUE_CALL_OWNER)) calls.push(request.url());
  });
  // The delay keeps the first call open long enough for the second tap to fall into it.
  await platform.fault({ path: `${DEFAULT_API.CALL_CENTER_HOUSE_CLUE_CALL_OWNER}/510000`, how: 'delay', ms: 300 });
  const call = page.getByRole('dialog').getByRole('button', { name: '打电话' });
  await call.click();
  // A normal click would wait until the button can be pressed. The dispatched event reaches it at
  // once, and still only one request may go out.
  await call.dispatchEvent('click');
  await read(page, '拨打成功，请注意接听');
  expect(calls).toHaveLength(1);
  await expect(first).toContainText('我的联系状态：无效号码');

  // A tap in the corner, outside the dialog, closes it.
  await page.mouse.click(10, 10);
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await second.getByRole('button', { name: '打电话' }).click();
  // The new number holds for the next owner too, not only for the dialog in which it was set.
  await expect(text(page, '13812345678')).toBeVisible();
});

test('a call can be heard again, and what was said and corrected shows on the clue', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'CallCenterHome');
  // Tapping this text opens the row without touching one of its buttons.
  await rows(page).nth(1).getByText('地址:').click();
  await tab(page, '电话记录').click();
  await expect(rows(page)).toHaveCount(1);
  await button(page, '打电话').last().click();
  await page.getByRole('dialog').getByRole('button', { name: '打电话' }).click();
  await read(page, '拨打成功，请注意接听');
  // The call just made has been added to the one record without the screen being opened again.
  await expect(rows(page)).toHaveCount(2);
  await page.mouse.click(10, 10);
  await button(page, '播放录音').first().click();
  await expect(button(page, '暂停录音')).toHaveCount(1);
  // A value other than 0 shows that the recording is really advancing, not merely that the button
  // has changed.
  await expect(page.getByRole('progressbar').first()).not.toHaveAttribute('aria-valuenow', '0');

  await button(page, '写跟进').click();
  await button(page, '保存').click();
  await read(page, '请输入跟进内容');
  await page.getByPlaceholder('请输入详细跟进').fill('周末带客户看房');
  await button(page, '保存').click();
  await read(page, '添加成功');
  await tab(page, '跟进信息').click();
  await expect(text(page, '【写跟进】周末带客户看房')).toBeVisible();

  await tab(page, '房源信息').click();
  await button(page, '查看').click();
  await expect(page.getByText(/^137\d{8}$/).locator('visible=true')).toBeVisible();
  await button(page, '编辑').first().click();
  // The first displayed field is taken, whichever of the two ways finds it. What is filled in here
  // becomes the heading of the clue.
  await page.getByLabel('售价(万)').or(page.getByPlaceholder('请输入')).locator('visible=true').nth(0).fill('星湖新村');
  await button(page, '保存').click();
  await read(page, '操作成功');
  await expect(page.getByRole('heading', { name: '星湖新村' }).locator('visible=true')).toBeVisible();
  // The button to reveal the number is back, so after saving it is covered again.
  await expect(button(page, '查看')).toBeVisible();
  await back(page);
  await expect(rows(page).nth(1)).toContainText('星湖新村');
});

test('a clue keeps its trade areas when something else is corrected', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'CallCenterHome');
  await tab(page, '潜在客源').click();
  await rows(page).nth(0).getByText('类型:').click();
  // Goes two elements up from the heading, to the block that also holds the facts under it.
  const facts = page.getByText('基础信息').locator('visible=true').locator('xpath=../..');
  // The group takes the rest of the line after the label, as the dot stops at a line break.
  const tradeAreas = (await facts.innerText()).match(/商圈：\s*(.+)/)![1];
  // Without trade areas at the start, the comparison at the end would pass without proving
  // anything.
  expect(tradeAreas).not.toBe('暂无数据');
  await button(page, '编辑').first().click();
  await page.getByRole('checkbox', { name: '新房' }).click();
  await button(page, '保存').click();
  await read(page, '操作成功');
  await expect(facts).toContainText(/类型：.*新房/);
  await expect(facts).toContainText(`商圈：${tradeAreas}`);
});

test('a clue becomes a customer with the whole number, and offers that no more', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'CallCenterHome');
  await tab(page, '潜在客源').click();
  const clue = rows(page).nth(0);
  await expect(clue).toContainText('未转正');
  await clue.getByText('类型:').click();
  await button(page, '转客源').last().click();
  // The form gets all eleven digits, 137 and eight more, with none of them masked.
  await expect(page.getByPlaceholder('请输入手机号')).toHaveValue(/^137\d{8}$/);
  await page.getByRole('radio', { name: '3星' }).click();
  await text(page, 'A级').click();
  await button(page, '下一步').click();
  await choose(page, /^购房目的/);
  for (const [place, amount] of ['300', '80'].entries()) {
    await page.getByPlaceholder('最低').nth(place).fill(amount);
    // A zero is appended to the text, not added: the first range runs from 300 to 3000 and the
    // second from 80 to 800.
    await page.getByPlaceholder('最高').nth(place).fill(`${amount}0`);
  }
  await choose(page, /^居室/);
  await choose(page, /^地址/);
  await button(page, '保存').click();
  await read(page, '添加成功');

  await openScreen(page, 'CallCenterHome');
  await tab(page, '潜在客源').click();
  // The locator made at the beginning now finds the first row of the reopened list, which must be
  // the same clue in its new state.
  await expect(clue).toContainText('已转客源');
  await expect(clue.getByRole('button', { name: '转客源', exact: true })).toHaveCount(0);
});

test('a store’s owner pays in, buys a quota and opens it for an agent', async ({ openAs }) => {
  const page = await openAs('shenguoping');
  await openScreen(page, 'CallCenterHome');
  await tab(page, '配额配置').click();
  await button(page, '充值开通').click();
  await expect(page.getByLabel('门店余额 1492.55')).toBeVisible();

  await page.getByRole('radio', { name: '¥50' }).click();
  await button(page, /^门店充值/).click();
  await button(page, '立即支付').click();
  await button(page, '取消支付').click();
  await read(page, '您已取消操作');
  // It is paid, and nobody hears of it.
  await page.route(/\/h5\/link\//, async (route) => {
    // fetch lets the request reach the server and take effect, and abort then gives the page a
    // network error in place of the reply.
    await route.fetch();
    await route.abort();
  });
  await button(page, '立即支付').click();
  await button(page, '确认支付').click();
  await read(page, '网络连接出错，请稍后再试');
  // Lifted before the next attempt, so that its reply gets through.
  await page.unroute(/\/h5\/link\//);
  await button(page, '立即支付').click();
  await button(page, '确认支付').click();
  await read(page, '支付成功');
  // The 50 have been added once: 1492.55 becomes 1542.55, although two attempts were confirmed.
  await expect(page.getByLabel('门店余额 1542.55')).toBeVisible();

  await button(page, '增加数量').click();
  await expect(text(page, '¥399.8')).toBeVisible();
  await button(page, '购买(2)').click();
  await read(page, '购买成功');
  // Two quotas cost 399.8, and 1542.55 less 399.8 leaves 1142.75.
  await expect(page.getByLabel('门店余额 1142.75')).toBeVisible();
  await button(page, '操作记录').click();
  // The newest entry stands first, so the purchase comes before the payment.
  await expect(rows(page).nth(0)).toContainText('-399.8');
  await expect(rows(page).nth(1)).toContainText('支付宝');
  await back(page);
  await back(page);

  await expect(page.getByText('3/8')).toBeVisible();
  const without = rows(page).filter({ hasText: '未开通' }).first();
  // The name is kept because the row stops matching 未开通 once it is opened. first() is needed, as
  // that state is itself three such characters and fits the pattern too.
  const name =
    (await without
      .getByText(/^[\u4e00-\u9fff]{2,3}$/)
      .first()
      .textContent()) ?? '';
  await without.getByRole('button', { name: '开通' }).click();
  await button(page, '确定').click();
  await read(page, '操作成功');
  const row = rows(page).filter({ hasText: name });
  await expect(row).toContainText('已开通');

  await row.getByRole('button', { name: '换绑' }).click();
  await button(page, '周敏').click();
  await button(page, '确定').click();
  await read(page, '操作成功');
  // Moving the quota to someone else takes it from this row, and closing it for the other one is
  // then a step of its own.
  await expect(row).toContainText('未开通');
  const next = rows(page).filter({ hasText: '周敏' });
  await next.getByRole('button', { name: '关闭' }).click();
  await button(page, '确定').click();
  await read(page, '操作成功');
  await expect(next).toContainText('未开通');
});

test('a manager hears what was said to owners, each kind of house with its own filter', async ({ openAs }) => {
  const page = await openAs('zhoumin');
  await openScreen(page, 'OwnerCallRecords');
  await button(page, '接听状态').click();
  await page.getByRole('radio', { name: '已接听' }).click();
  await button(page, '确定').click();
  await expect(rows(page).getByText('未接听')).toHaveCount(0);
  await button(page, '播放').first().click();
  await expect(button(page, '暂停')).toHaveCount(1);
  await tab(page, '租赁').click();
  await expect(button(page, '接听状态')).toBeVisible();
  // The filter set for the other kind of house does not apply here, so missed calls are listed
  // again.
  await expect(rows(page).getByText('未接听').first()).toBeVisible();
});
