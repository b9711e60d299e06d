/*
 * Covers the money side of new homes: a store owner confirms a settlement statement, and an agent
 * claims take-look bonuses. The test builds a World of its own to learn the id of a deal in the
 * owner's statement, which fits the server only as long as both build the same data. Faults and
 * intercepted routes change, delay or lose answers, and the tests then check what the page shows
 * and whether the server's state agrees.
 */
import { DEFAULT_API } from '@/core/api';
import { linesOf } from '../server/world/commissionStatements';
import { World } from '../server/world/world';
import { expect, openScreen, openTab, test } from './app';

const world = new World();
/**
 * The owner's first post decides the store, and the first deal of that store's statement is the
 * one changed later on.
 */
const owner = world.account('shenguoping')!;
/** What the newest statement of his store pays for. */
const [sold] = linesOf(world.commissionStatements.find(({ storeId }) => storeId === owner.posts[0].storeId)!);

test('a store owner checks the deals of a statement, and confirms it once as it is now', async ({
  openAs,
  platform,
}) => {
  // Both refusals are set before the page opens. The first meets the opening of the statement and
  // is cleared by loading again; the second waits for a confirmation that is really sent.
  await platform.fault({ path: DEFAULT_API.GET_SHOPSETTLEMENT_DETAIL, how: 'refuse', message: '网络繁忙' });
  await platform.fault({ path: DEFAULT_API.POST_SHOPSETTLEMENT_UPDATE, how: 'refuse', message: '稍后再试' });
  const page = await openAs('shenguoping');
  await openScreen(page, 'ShopReconciliationList');
  const cards = page.getByRole('button', { name: /本次总计可结/ });
  await expect(cards.nth(0)).toContainText('待确认');
  const number = (await cards.nth(0).innerText()).split('\n')[0];
  await cards.nth(0).click();
  await page.getByText('加载失败，点击重新加载').click();
  await expect(page.getByText('订单明细')).toBeVisible();

  // Another account changes the deal directly on the server while the owner has the statement
  // open, so the amounts on his screen are out of date.
  const { Token } = await platform.session('liangxiaofeng');
  const amounts = { subscribeId: sold.subscription!.id, commission: '50000', companyIncome: '9000' };
  await page.request.post(`${platform.origin}/gateway${DEFAULT_API.DECLARATION_EDIT_BY_R}`, {
    headers: { authorization: `Bearer ${Token}`, region: 'sz' },
    data: amounts,
  });
  const confirm = page.getByRole('button', { name: '确定' });
  // The first press must not confirm the outdated sum; it reports the new total and shows the
  // changed commission. The second press runs into the refusal set at the start, and the third
  // goes through.
  await confirm.click();
  await expect(page.getByText(/^本次总计可结已变更为¥/)).toBeVisible();
  await expect(page.getByText('¥50,000', { exact: true }).first()).toBeVisible();
  await confirm.click();
  await expect(page.getByText('稍后再试')).toBeVisible();
  await confirm.click();
  await expect(confirm).toBeHidden();
  await page.getByRole('button', { name: '返回' }).last().click();
  await expect(cards.nth(0)).toContainText('待开票');

  await page.getByRole('button', { name: '搜索' }).click();
  const search = page.getByPlaceholder('请输入门店结佣编号');
  await search.fill(number);
  await search.press('Enter');
  await expect(cards).toHaveCount(1);

  // The same search and the same filter ask anew.
  const question = () => page.waitForRequest((request) => request.url().endsWith(DEFAULT_API.POST_SHOPSETTLEMENT_LIST));
  // The wait begins before the search. If the page sent no request because nothing had changed,
  // the wait would run out and fail the test.
  const secondSearch = question();
  await page.getByRole('button', { name: '搜索' }).click();
  await search.press('Enter');
  await secondSearch;
  const sameFilter = question();
  await page.getByRole('button', { name: '筛选', exact: true }).click();
  await page.getByRole('button', { name: '确定' }).click();
  await sameFilter;
});

test('an agent claims bonuses one by one and several at once, and follows them', async ({ openAs, platform, page }) => {
  // The newest take-look was missed.
  await page.route(`**${DEFAULT_API.POST_CEN_APPLY_PROJECT_LIST}`, async (route) => {
    const response = await route.fetch();
    const json = await response.json();
    // Marks the first entry as expired and not yet claimed. The empty object keeps an empty list
    // from throwing.
    Object.assign(json.data.data[0] ?? {}, { surplusDay: -1, isApply: false });
    await route.fulfill({ response, json });
  });
  await openAs('luyuan');
  await page.getByText('带看奖申请', { exact: true }).last().click();
  await expect(page.getByText('已过期').first()).toBeVisible();
  // The page beside has such a button too.
  const claimed = page.getByRole('button', { name: /申请时间/ });
  await expect(claimed.first()).toBeVisible();
  const single = page.getByRole('button', { name: '申请', exact: true });
  // Taken before the claim, so that exactly one button fewer can be expected after it.
  const before = await single.count();

  await platform.fault({ path: DEFAULT_API.POST_APPLY_TAKE_LOOK_BONUS, how: 'delay', ms: 1500 });
  await single.first().click();
  await page.getByText('确认', { exact: true }).click();
  // While the claim is under way a tap on the same place asks nothing.
  const { x, y } = (await single.first().boundingBox()) ?? { x: 0, y: 0 };
  // A tap at coordinates goes out at once, whereas a click on the locator would first wait for the
  // button to be ready.
  await page.touchscreen.tap(x + 20, y + 10);
  await expect(page.getByText('确认申请带看奖吗?')).toBeHidden();
  await expect(page.getByText('申请成功')).toBeVisible();
  await expect(single).toHaveCount(before - 1);

  await page.getByRole('button', { name: '批量申请' }).click();
  const ticks = page.getByRole('checkbox');
  const all = page.getByRole('checkbox', { name: '全选' });
  // Choosing everything has to pass over the expired first entry. The second click on it clears
  // the choice, so that two entries can then be ticked by hand.
  await all.click();
  await expect(ticks.nth(1)).toBeChecked();
  await expect(ticks.nth(0)).not.toBeChecked();
  await all.click();
  await ticks.nth(1).click();
  await ticks.nth(2).click();
  await page.getByRole('button', { name: '已选择2个带看' }).click();
  // Unticks one of the two chosen take-looks, which is why one is left below.
  await page.getByRole('checkbox', { name: /BB/ }).first().click();
  await page.getByRole('button', { name: '确定' }).click();

  // What the list does not show now stays chosen, and is told as such.
  await page.getByRole('button', { name: '搜索' }).click();
  await page.getByPlaceholder('请输入项目名称').fill('没有这个项目');
  await page.getByPlaceholder('请输入项目名称').press('Enter');
  await expect(ticks).toHaveCount(0);
  await expect(page.getByRole('button', { name: '已选择1个带看' })).toBeVisible();

  // The claim arrives, its answer does not.
  await page.route(
    `**${DEFAULT_API.POST_APPLY_TAKE_LOOK_BONUS}`,
    async (route) => {
      // The claim has to reach the server before the connection is broken; the other way round
      // nothing would be claimed. The limit of one time lets later claims pass untouched.
      await route.fetch();
      await route.abort();
    },
    { times: 1 },
  );
  await single.last().click();
  await page.getByText('确认', { exact: true }).click();
  await expect(all).toBeVisible();

  // Although its answer was lost, the claim must be listed among those already made.
  await page.getByRole('tab', { name: '已申请项目' }).click();
  await expect(claimed.nth(1)).toContainText('案场待确认');
  await claimed.nth(0).click();
  await expect(page.getByText('带看信息')).toBeVisible();
});

test('a take-look opens from the bonus list with the progress of its report', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openTab(page, '房源');
  await page.getByRole('tab', { name: '新房' }).click();
  await page.getByText('带看奖申请', { exact: true }).last().click();
  await page
    .getByText(/^报备单号/)
    .first()
    .click();
  await page.getByRole('tab', { name: '项目进度' }).click();
  await expect(page.getByText('提交报备')).toBeVisible();
});
