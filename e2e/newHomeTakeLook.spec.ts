/*
 * Carries one customer's report through its whole life: reported, approved, visited, revisited,
 * subscribed, given its commission and paid out. The number read from the card in the first step
 * is the thread: the other phones search for it, and `platform.newHome` moves the same record on
 * where no phone does the step. The phones stay open side by side, so a page has to search again
 * after another user has changed the record. The order of the stages is fixed, since each acts on
 * the state the one before has left.
 */
import type { Locator, Page } from '@playwright/test';
import { expect, openScreen, test } from './app';

/**
 * A string has to be the whole name, so '通过' does not hit a longer label. With a pattern, its own
 * anchors decide.
 */
const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });
const yes = (page: Page) => page.getByText('确认', { exact: true }).click();

/**
 * Accepts what the picker offers when it opens: no day or hour is picked before '确定'. The pattern
 * leaves the end of the button's name open, so it still matches when more text follows the label.
 */
async function chooseNow(page: Page, time: string) {
  await button(page, new RegExp(`^${time}`)).click();
  await page.getByText('确定', { exact: true }).click();
}

async function addPhoto(page: Page, tile: Locator) {
  await tile.click();
  // The listener has to stand before the click that opens the chooser. Awaiting it right here
  // would hang, as the click would never come.
  const chooser = page.waitForEvent('filechooser');
  await button(page, '相册').click();
  await (await chooser).setFiles('src/images/logo.png');
}

/** What only the cards of that list tell. */
const lists = { 报备: '预计到访时间', 带看: '带看时间', 认购: '认购时间' };
/**
 * Taken from the keys of `lists`, so a list cannot be named without the text that tells its cards.
 */
type List = keyof typeof lists;

/**
 * The cards of the three lists begin with the same words, so the text of the time is what keeps
 * them apart.
 */
const cardsOf = (page: Page, list: List) => button(page, /^报备单号/).filter({ hasText: lists[list] });

/** Searches the list for the report of that number and opens what it finds. */
async function openCard(page: Page, list: List, number: string) {
  await page.getByRole('tab', { name: list, exact: true }).first().click();
  await button(page, '搜索').click();
  const search = page.getByPlaceholder(/^报备单号/);
  await search.fill(number);
  await search.press('Enter');
  // Waits until the search has narrowed the list to one card. A click made earlier could meet
  // several cards, which Playwright refuses.
  await expect(cardsOf(page, list)).toHaveCount(1);
  await cardsOf(page, list).click();
}

/**
 * Files a report with the first home and the last customer on offer, and returns its number for
 * the later searches.
 */
async function reportCustomer(page: Page) {
  await openScreen(page, 'ReportTab');
  await button(page, '新增报备').click();
  await page.getByText('请选择新房，最多5个').click();
  await page.locator('[data-row]').locator('visible=true').first().click();
  await button(page, '保存').click();
  await page.getByText('请选择到访时间').click();
  await page.getByText('确定', { exact: true }).click();
  await page.getByText('请选择客源').click();
  await page.locator('[data-row]').locator('visible=true').last().click();
  await button(page, '提交报备').click();
  const rules = button(page, '确认并报备');
  const done = page.getByText('新增报备单成功');
  // The rules may or may not come up before the report is done. This waits for whichever shows
  // first, because `isVisible` below answers at once and would say no while the page is still
  // working.
  await expect(rules.or(done)).toBeVisible();
  if (await rules.isVisible()) await rules.click();
  await expect(done).toBeVisible();
  // The first card still waiting for approval is taken to be the report just made.
  const reported = cardsOf(page, '报备').filter({ hasText: '待审核' }).first();
  // The first line of the card holds the number: '报备单号：BB12' becomes 'BB12'.
  return (await reported.innerText()).split('\n')[0].replace('报备单号：', '');
}

test('a new home goes from the report of a customer to the commission of its sale', async ({ openPhone, platform }) => {
  const { page: agent } = await openPhone('luyuan');
  const number = await reportCustomer(agent);
  const { page: onSite } = await openPhone('qiuyating');
  await openScreen(onSite, 'ReportTab');
  await openCard(onSite, '报备', number);
  await button(onSite, '通过').click();
  await expect(cardsOf(onSite, '报备')).toContainText('审核通过');

  await openCard(agent, '报备', number);
  await button(agent, '录带看').click();
  // Saved too early on purpose: the form must name the missing date and stay open for the steps
  // below.
  await button(agent, '保存').click();
  await expect(agent.getByText('请选择带看日期')).toBeVisible();
  await chooseNow(agent, '带看时间');
  await addPhoto(agent, button(agent, '上传照片0/8'));
  await expect(button(agent, '查看第1张')).toBeVisible();
  await button(agent, '保存').click();
  await expect(cardsOf(agent, '报备')).toContainText('带看审核');

  await openCard(onSite, '带看', number);
  await button(onSite, '通过').click();
  await yes(onSite);
  await expect(cardsOf(onSite, '带看')).toContainText('审核通过');

  await openCard(agent, '带看', number);
  await button(agent, '录复访').click();
  await chooseNow(agent, '复访时间');
  await addPhoto(agent, button(agent, '上传照片0/8'));
  await button(agent, '保存').click();
  await expect(agent.getByText('复访信息(1)')).toBeVisible();
  // The revisit is moved on by the platform, and the subscription is entered only after that.
  await platform.newHome('revisit', number);

  await button(agent, '录认购').click();
  for (const field of ['楼栋', '单元', '楼层', '房间号', '建筑面积', '成交GMV'])
    await agent.getByPlaceholder(`请填写${field}`).fill('12');
  await chooseNow(agent, '认购时间');
  // Three tiles start without a photo. An upload changes the label of its tile, so the count falls
  // 3, 2, 1 and `first()` is the next empty one. Without the wait for the count, the same tile
  // could be taken twice.
  for (const left of [3, 2, 1]) {
    const empty = button(agent, '上传照片0/8');
    await expect(empty).toHaveCount(left);
    await addPhoto(agent, empty.first());
  }
  await expect(button(agent, '上传照片0/8')).toHaveCount(0);
  await button(agent, '保存').click();
  await expect(agent.getByText('新增成功')).toBeVisible();

  const { page: negotiator } = await openPhone('liangxiaofeng');
  await openScreen(negotiator, 'ReportTab');
  await openCard(negotiator, '认购', number);
  await button(negotiator, '通过').click();
  await yes(negotiator);
  await expect(negotiator.getByText('请输入佣金')).toBeVisible();
  // The first amount is the commission: 60000 comes back as '成交佣金：60000元' for the agent and as
  // '¥60,000' in the statement.
  const amounts = negotiator.getByPlaceholder('请输入', { exact: true });
  await amounts.nth(0).fill('60000');
  await amounts.nth(1).fill('18000');
  await button(negotiator, '通过').click();
  await yes(negotiator);
  await expect(cardsOf(negotiator, '认购')).toContainText('审核通过');

  await openCard(agent, '认购', number);
  await expect(agent.getByText('成交佣金：60000元')).toBeVisible();
  // A count of zero also holds on a page that has not loaded, so this comes after the commission
  // has appeared.
  await expect(agent.getByText('公司收入')).toHaveCount(0);

  // Awaited one by one, so the three stages reach the record in this order.
  for (const what of ['signing', 'registration', 'sale'] as const) await platform.newHome(what, number);
  const { page: owner } = await openPhone('shenguoping');
  await openScreen(owner, 'ShopReconciliationList');
  // The pattern leaves out the state of the statement, so the same locator still finds it after it
  // has been confirmed.
  const statement = button(owner, /本次总计可结/).first();
  await expect(statement).toContainText('待确认');
  await statement.click();
  await expect(owner.getByText(number)).toBeVisible();
  await expect(owner.getByText('¥60,000')).toHaveCount(4);
  await button(owner, '确定').click();
  // The payout must not overtake the confirmation, so the test waits here until the button has
  // gone.
  await expect(button(owner, '确定')).toBeHidden();
  await button(owner, '返回').last().click();
  await platform.newHome('payout', number);
  await statement.click();
  await expect(owner.getByText('已付款').last()).toBeVisible();
});
