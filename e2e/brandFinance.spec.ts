/*
 * Follows the finances of the network from the totals down to a single contract, and then through
 * the wide table with its search. The first test refuses the totals, and later the totals and the
 * list together, and reloads them from the notice. The second moves between the upright and the
 * wide view, and checks that the search text goes along in both directions.
 */
import { DEFAULT_API } from '@/core/api';
import { button, expect, openScreen, test, text } from './app';

test('who leads the network goes from the totals to a contract and to who had a part in it', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('penglixin');
  await page.getByText('全部应用', { exact: true }).click();
  await button(page, '品牌财务').click();
  // The label must go on with a digit, so this locator matches only loaded totals. After a refusal
  // the label ends in a dash instead.
  const income = page.getByLabel(/^总收入\(元\) \d/);
  await expect(income).toBeVisible();

  await platform.fault({ path: DEFAULT_API.GET_BRAND_FINANCE_SUMMARY_V2, how: 'refuse' });
  await button(page, '本月').click();
  await expect(page.getByLabel('总收入(元) -')).toBeVisible();
  await text(page, '加载失败，点击重新加载').click();
  await expect(income).toBeVisible();

  await platform.fault({ path: DEFAULT_API.GET_BRAND_FINANCE_SUMMARY_V2, how: 'refuse' });
  // With both requests refused, one tap on the notice has to bring back the totals as well as the
  // list.
  await platform.fault({ path: DEFAULT_API.GET_BRAND_FINANCE_LIST_DATA_V2, how: 'refuse' });
  await button(page, '查看具体数据').click();
  await text(page, '加载失败，点击重新加载').click();
  await expect(text(page, '总收入(元)')).toBeVisible();
  // The month chosen on the screen before has to be carried over to this one.
  await expect(button(page, '本月').last()).toHaveAttribute('aria-selected', 'true');
  await text(page, /^合同编号：/)
    .first()
    .click();
  await expect(text(page, '财务明细')).toBeVisible();
  await expect(text(page, '成交人')).toBeVisible();
});

test('the wide table keeps days and search, opens the roles of a store, and the back key turns it upright', async ({
  openAs,
}) => {
  const page = await openAs('penglixin');
  await openScreen(page, 'BrandFinanceDataList');
  await button(page, '搜索').click();
  await page.getByPlaceholder('搜索').fill('千筑');
  await page.getByPlaceholder('搜索').press('Enter');
  await expect(text(page, '千筑地产').first()).toBeVisible();

  await button(page, '横屏查看').click();
  await expect(page.getByPlaceholder('搜索')).toHaveValue('千筑');
  // The wait begins before the tap, as the request could otherwise be gone before anyone listens.
  // Asking for page 1 leaves out requests for further pages.
  const asked = page.waitForRequest(
    (request) =>
      request.url().endsWith(DEFAULT_API.GET_BRAND_FINANCE_LIST_DATA_V2) && request.postDataJSON().page === 1,
  );
  await button(page, '本周').click();
  expect((await asked).postDataJSON()).toMatchObject({ nameParm: '千筑' });
  await button(page, /^\d+(\.\d+)?$/)
    .first()
    .click();
  await expect(text(page, '成交角色人')).toBeVisible();
  // The first step back closes only the roles. The table stays, and its search field is used next.
  await page.goBack();
  await expect(text(page, '成交角色人')).toHaveCount(0);

  await page.getByPlaceholder('搜索').fill('没有这家');
  await page.getByPlaceholder('搜索').press('Enter');
  await expect(text(page, '抱歉，没有找到相关信息')).toBeVisible();
  await page.goBack();
  // The fruitless search came along to the upright list, which is therefore empty until the search
  // is cancelled.
  await expect(text(page, '空空如也，暂无数据')).toBeVisible();
  await button(page, '搜索').click();
  await button(page, '取消').click();
  await expect(text(page, /^合同编号：/).first()).toBeVisible();
});
