/*
 * Plays agents in a browser who look up residential communities, claim them as their expert and
 * read their market figures. Both tests open a phone under a login name, go straight to a screen
 * by its route name and check what it shows. Refusals are planted on the platform just before the
 * tap that has to meet them, so those lines cannot change places. In the first test the counts of
 * claimed communities build on each other, which means that a claim added or dropped early on
 * shifts the numbers after it.
 */
import type { Page } from '@playwright/test';
import { BFF_API, DEFAULT_API } from '@/core/api';
import { button, drag, expect, openScreen, test, text } from './app';

const back = (page: Page) => button(page, '返回').click();

test('an agent claims communities up to his quota, and everybody sees him as their expert', async ({
  openPhone,
  platform,
}) => {
  const { page } = await openPhone('luyuan');
  await openScreen(page, 'ExpertVillageList');
  await page.getByPlaceholder('搜索小区名称').fill('清漪新村');
  await page.getByPlaceholder('搜索小区名称').press('Enter');
  await expect(text(page, /^在售\d+套/)).toHaveCount(1);
  await button(page, '去抢占').click();
  await expect(button(page, '已抢占')).toHaveCount(1);

  await text(page, '清漪新村').click();
  await expect(text(page, '陆远')).toBeVisible();
  // Planted after the detail screen has loaded, so that it meets a later request for the same
  // community. The claim is given up and taken again around it, and the name of the expert has to
  // be back at the end.
  await platform.fault({ path: `${DEFAULT_API.HOUSE_ESTATE_Details}/1002`, how: 'refuse' });
  await button(page, '已抢占').click();
  await button(page, '去抢占').click();
  await expect(button(page, '已抢占')).toBeVisible();
  await expect(text(page, '陆远')).toBeVisible();
  // A second phone shares nothing with the first page, so the name can only reach it through the
  // platform.
  const { page: other } = await openPhone('xujianing');
  await openScreen(other, 'ExpertVillageDetail', { estateId: '1002' });
  await expect(text(other, '陆远')).toBeVisible();
  await back(page);

  await button(page, '清空').click();
  await button(page, '去抢占').first().click();
  await expect(button(page, '已抢占')).toHaveCount(2);
  // Two claims show in this list, while his own list further down counts 5. Three more were his
  // before, so 3 + 2 fills the quota and this tap is refused.
  await button(page, '去抢占').first().click();
  await expect(text(page, '小区专家最多可抢占5个小区')).toBeVisible();
  await button(page, '确定').click();

  await text(page, '我的小区').click();
  await expect(button(page, '已抢占')).toHaveCount(5);
  await button(page, '已抢占').first().click();
  await expect(button(page, '已抢占')).toHaveCount(4);
  await back(page);
  // The community given up was one of the two in this list, so coming back must show 1 instead of
  // the old 2.
  await expect(button(page, '已抢占')).toHaveCount(1);

  await page.getByPlaceholder('搜索小区名称').fill('公馆');
  await button(page, '地区选择').click();
  await page.getByRole('radio', { name: '工业园区' }).click();
  await page.getByRole('radio', { name: '湖东' }).click();
  await expect(text(page, '工业园区-湖东')).toHaveCount(1);
  await expect(text(page, '望湖公馆')).toBeVisible();
  // No Enter follows this text. Pulling the list down and letting it go has to search for the new
  // name by itself.
  await page.getByPlaceholder('搜索小区名称').fill('花园');
  const letGo = await drag(page, 300, 600);
  await letGo();
  await expect(text(page, '云栖花园')).toBeVisible();
  await expect(text(page, '望湖公馆')).toHaveCount(0);
});

test('a community tells its market, its houses and the state of every door', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'TransactionDataDetail', { estateId: '1001', estateName: '百合花园' });
  const period = (name: string) => page.getByRole('tab', { name }).first();
  await expect(text(page, '所属商圈：平江新城')).toBeVisible();
  await platform.fault({ path: BFF_API.GET_DEAL_RECORD_PRICE_TREND, how: 'refuse' });
  await period('按月').click();
  // A refused month leaves the week selected. The refusal is spent on one request, so the same tap
  // works the second time.
  await expect(period('按周')).toHaveAttribute('aria-selected', 'true');
  await period('按月').click();
  await expect(text(page, /^\d{4}\.\d\d$/).first()).toBeVisible();

  const count = Number(
    (
      await text(page, /^\d+套$/)
        .first()
        .textContent()
    )?.replace('套', ''),
  );
  await button(page, '在售房源').click();
  const tabs = page.getByRole('tab', { name: /居.*套/ });
  // The captions are read once, without retries, so the houses must have been counted by then.
  // Captions with 2套 and 5套 add up to 7, which has to equal the figure on the market screen; a
  // caption without a number gives NaN and fails the sum.
  await expect(tabs.last()).not.toHaveText(/\(0套/);
  const counts = (await tabs.allTextContents()).map((caption) => Number(/\((\d+)套/.exec(caption)?.[1]));
  expect(counts.reduce((sum, each) => sum + each, 0)).toBe(count);
  await back(page);
  await back(page);

  await openScreen(page, 'ExpertVillageDetail', { estateId: '1001' });
  await button(page, '关注').click();
  await expect(button(page, '取消关注')).toBeVisible();
  await button(page, '销控图').click();
  await expect(text(page, '1幢1单元')).toBeVisible();
  await button(page, '选择楼栋').click();
  await page.getByRole('radio', { name: '3幢' }).click();
  await page.getByRole('radio', { name: '2单元' }).click();
  await button(page, '确定').click();
  await expect(text(page, '3幢2单元')).toBeVisible();
  await expect(text(page, /^(售|租)\/\d+$/).first()).toBeVisible();
});
