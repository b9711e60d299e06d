/*
 * Plays managers who work through the approvals waiting in their message tab: they admit, refuse,
 * hand on, or find that somebody else was faster. Tests open the list of waiting tasks first, act
 * on one, and then check the list, the count on the tab or the list of handled tasks. The platform
 * steps in between with refusals, delays and decisions of others. Locators kept in constants are
 * looked up anew at each use, so the same one can show that a task was there and is gone.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { expect, openTab, test } from './app';

/**
 * Takes the last match, since a dialog or a screen on top comes after those below it, which may
 * have buttons of the same name.
 */
const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();
const press = (page: Page, name: string) => button(page, name).click();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true });

/** As the tab of the approvals counts it. */
const waiting = async (page: Page) =>
  Number.parseInt((await page.getByRole('tab', { name: /^审批/ }).getAttribute('aria-label'))?.slice(3) ?? '0', 10);

/** In the message tab, what waits for that person. */
async function openWaiting(page: Page) {
  await openTab(page, '消息');
  await page.getByRole('tab', { name: /^审批/ }).click();
  // Waits until the received approvals are the chosen list; a tap on the next tab before that
  // could be lost to the screen still opening.
  await expect(tab(page, '我收到的')).toHaveAttribute('aria-selected', 'true');
  await tab(page, '待处理').click();
}

test('a store owner admits a new colleague, who signs in a minute later', async ({ openAs, platform, browser }) => {
  const page = await openAs('shenguoping');
  await openWaiting(page);
  const task = page.getByText('汪晓明申请加入湖东店');
  await task.click();
  await expect(page.getByText('320508199403120458')).toHaveCount(2);
  await press(page, '通过');
  await press(page, '确定');
  await expect(page.getByText('审核成功')).toBeVisible();
  await expect(tab(page, '待处理')).toHaveAttribute('aria-selected', 'true');
  await expect(task).toHaveCount(0);

  // A page from the browser itself gets a context of its own. It shares no storage with the
  // manager's, so the app starts as on a new phone and asks for consent first.
  const phone = await browser.newPage({ baseURL: platform.origin });
  await phone.goto('/');
  await press(phone, '同意');
  await phone.getByPlaceholder('请输入登录账号').fill('13905120001');
  await phone.getByText('找回密码').click();
  await press(phone, '获取验证码');
  await expect(phone.getByText('验证码发送成功')).toBeVisible();
  // Read only after the app has reported the code as sent; the newest message is at the end of the
  // list.
  const sent = await platform.sink<{ code: string }>('sms');
  await phone.getByPlaceholder('请输入验证码').fill(sent.at(-1)?.code ?? '');
  await phone.getByPlaceholder('请输入新密码').fill('Found2026');
  await press(phone, '完成');
  await phone.getByPlaceholder('请输入登录密码').fill('Found2026');
  await phone.getByRole('checkbox').click();
  await press(phone, '登录');
  await expect(phone.getByRole('tab', { name: '房源', exact: true }).last()).toBeVisible();
  // The context that browser.newPage made closes together with its page.
  await phone.close();
});

test('a refused task shows its reason; one that was handed on waits for somebody else', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('shenguoping');
  await openWaiting(page);
  const joining = page.getByText('汪晓明申请加入湖东店');
  await joining.click();
  await press(page, '驳回');
  await page.getByPlaceholder('请输入驳回原因').fill('身份证已过期');
  // Set when the reason is already written, so the refusal hits the decision itself. The second
  // attempt sends without filling the field again, which shows that the form and its text have
  // survived.
  await platform.fault({ path: DEFAULT_API.POST_EXAMINE_APPROVAL, how: 'refuse', message: '系统繁忙' });
  await press(page, '提交');
  await expect(page.getByText('系统繁忙')).toBeVisible();
  // The message must be gone before the next attempt, so that it cannot be taken for a second
  // refusal.
  await expect(page.getByText('系统繁忙')).toHaveCount(0);
  await press(page, '提交');
  await expect(page.getByText('驳回成功')).toBeVisible();
  await expect(joining).toHaveCount(0);
  await tab(page, '已处理').click();
  await joining.click();
  await expect(page.getByText('身份证已过期')).toBeVisible();
  await expect(button(page, '通过')).toHaveCount(0);
  await press(page, '返回');

  await tab(page, '待处理').click();
  const leaving = page.getByText('钱思雨申请从湖东店离职');
  await leaving.click();
  await press(page, '修改审批人');
  await expect(page.getByText('当前审批人：沈国平')).toBeVisible();
  await page.getByPlaceholder('搜索姓名或系统号').fill('周敏');
  // The system number is part of the name of the row, so the choice does not rest on the person's
  // name alone.
  await press(page, '周敏 系统号：20483');
  await press(page, '保存');
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(tab(page, '待处理')).toHaveAttribute('aria-selected', 'true');
  await expect(leaving).toHaveCount(0);
});

test('whoever leaves while a decision is under way finds the list right, and the app free', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('shenguoping');
  await openWaiting(page);
  const leaving = page.getByText('钱思雨申请从湖东店离职');
  await leaving.click();
  // Three seconds leave room to go back while the answer is still under way; the steps down to the
  // first look at the list have to fit into them.
  await platform.fault({ path: DEFAULT_API.POST_EXAMINE_APPROVAL, how: 'delay', ms: 3000 });
  await press(page, '通过');
  await press(page, '确定');
  await expect(page.getByText('审核中...')).toBeVisible();
  await page.goBack();
  await expect(page.getByText('审核中...')).toHaveCount(0);
  // First still there, then gone: the list shows the task as waiting until the answer arrives, and
  // must then drop it without any action of the manager.
  await expect(leaving).toBeVisible();
  await expect(leaving).toHaveCount(0);
  await tab(page, '已处理').click();
  await expect(leaving).toBeVisible();
});

test('what others decide meanwhile is gone when the manager looks again', async ({ openAs, platform }) => {
  const page = await openAs('zhoumin');
  await openWaiting(page);
  const [withdrawal, label] = [page.getByText(/业主暂缓出售$/), page.getByText(/申请“满五唯一”标签$/)];
  await expect(withdrawal).toHaveCount(1);
  // The number comes from the label of the tab: the first three characters are cut off and the
  // digits after them read, so "审批，12条未读" would give 12. A missing label counts as 0.
  const before = await waiting(page);
  await openTab(page, '首页');
  // Happens while the home tab is open, so the list can learn of it only when the message tab is
  // opened again.
  await platform.endApproval('guchen', { type: 4 });
  await openTab(page, '消息');
  await expect(withdrawal).toHaveCount(0);
  await expect.poll(() => waiting(page)).toBe(before - 1);

  await label.click();
  // The task has to be open with its buttons before somebody else ends it; otherwise the manager
  // would not press a button that is out of date.
  await expect(button(page, '通过')).toBeVisible();
  await platform.endApproval('qiansiyu', { type: 25 });
  await press(page, '通过');
  await press(page, '确定');
  await expect(page.getByText('该审批已被处理')).toBeVisible();
  await expect(button(page, '通过')).toHaveCount(0);
  await press(page, '返回');
  await expect(label).toHaveCount(0);

  await page.getByText(/修改房源亮点$/).click();
  await press(page, '驳回');
  const reason = page.getByPlaceholder('请输入驳回原因');
  await reason.fill('与房源不符');
  // The same clash one step later, with the refusal already written. The form must close and the
  // task show its actual outcome, although this manager's answer came too late.
  await platform.endApproval('wuhao', { type: 16 });
  await press(page, '提交');
  await expect(page.getByText('该审批已被处理')).toBeVisible();
  await expect(reason).toHaveCount(0);
  await expect(page.getByText('审核通过').last()).toBeVisible();
  await expect(button(page, '驳回')).toHaveCount(0);
});

test('whoever decides about a task far down the list comes back to where it stood', async ({ openAs }) => {
  const page = await openAs('zhoumin');
  await openWaiting(page);
  // Other lists in the page may number their rows too; the text of a waiting task narrows the
  // match to this one.
  const row = (index: number) => page.locator(`[data-row="${index}"]`).filter({ hasText: '待审核' });
  await expect(row(0)).toBeVisible();
  // The wheel scrolls what lies under the pointer, so the pointer has to be over the list first.
  await page.mouse.move(180, 500);
  // Each failed try turns the wheel by another 400 pixels, so three tries ask for 1200. It ends
  // when row 14 is wholly in view; the short timeout keeps a failed look from holding up the next
  // turn.
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    await expect(row(14)).toBeInViewport({ ratio: 1, timeout: 300 });
  }).toPass({ intervals: [100] });
  // Both texts are taken before the decision, because row numbers are positions: once row 14 is
  // decided, another task moves up into its place.
  const above = await row(13).innerText();
  const decided = await row(14).innerText();

  await row(14).click();
  await press(page, '通过');
  await press(page, '确定');
  await expect(page.getByText('审核成功')).toBeVisible();
  // Row 13 in view with its old text shows that the position was kept; a different text in row 14
  // shows that the list was renewed all the same.
  await expect(row(13)).toBeInViewport();
  expect(await row(13).innerText()).toBe(above);
  await expect(row(14)).not.toHaveText(decided, { useInnerText: true });
});

test('a manager refuses a paper by the reasons of the list, and hears why when none is chosen', async ({ openAs }) => {
  const page = await openAs('zhoumin');
  await openWaiting(page);
  const paper = page.getByText(/委托书备案$/);
  await expect(paper.first()).toBeVisible();
  const before = await waiting(page);
  await paper.first().click();
  await press(page, '驳回');
  // Saved with nothing chosen, which must bring the hint and leave the form open.
  await press(page, '保存');
  await expect(page.getByText('请选择驳回原因')).toBeVisible();
  await expect(page.getByText('请选择驳回原因')).toHaveCount(0);
  await page.getByRole('checkbox', { name: '证件已过期' }).click();
  await page.getByRole('checkbox', { name: '照片不清晰' }).click();
  await page.getByRole('checkbox', { name: '其他(可填写)' }).click();
  await page.getByPlaceholder('请输入驳回理由，100字以内').fill('缺少第二页');
  await press(page, '保存');
  await expect(page.getByText('驳回成功')).toBeVisible();
  await expect.poll(() => waiting(page)).toBe(before - 1);
  await tab(page, '已处理').click();
  await paper.first().click();
  // The reasons appear in an order other than that of the taps: the expired paper was chosen first
  // but stands second. The free text follows the label of its own reason.
  await expect(page.getByText('照片不清晰；证件已过期；其他：缺少第二页')).toBeVisible();
});

test('a manager finds the address of a house that an agent has not found', async ({ openAs }) => {
  const page = await openAs('zhoumin');
  await openWaiting(page);
  await page
    .getByText(/二期未找到房源地址$/)
    .first()
    .click();
  // Approval without an address must stop at a hint; the address is what the manager has to add
  // here.
  await press(page, '通过');
  await expect(page.getByText('请上传楼盘名称')).toBeVisible();
  await page.getByText('请选择').first().click();
  await page.getByPlaceholder('请输入楼盘、区、商圈进行搜索').fill('云栖花园');
  await page.locator('[data-row]').locator('visible=true').first().click();
  // The first placeholder is now that of the next field, as the estate has taken the place of the
  // one before.
  await page.getByText('请选择').first().click();
  for (const step of ['选择楼栋', '选择单元', '选择楼层', '具体地址']) {
    // Each step offers rows of the same kind, so its title is awaited first; otherwise the tap
    // could hit a row of the step before.
    await expect(page.getByText(step).locator('visible=true').last()).toBeVisible();
    await page.locator('[data-row]').locator('visible=true').first().click();
  }
  await press(page, '通过');
  await press(page, '确定');
  await expect(page.getByText('审核成功')).toBeVisible();
});
