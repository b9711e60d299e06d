/*
 * Tests the list of houses by its rows and by the requests behind them. The first test records the
 * body of each list request and holds it against the chips and rows on the screen. The second
 * rewrites the request on its way, so that the list offers a sold house to tap.
 */
import { DEFAULT_API } from '@/core/api';
import { expect, openTab, test } from './app';

test('filters narrow the house list, show as chips and come off one by one', async ({ openAs }) => {
  const page = await openAs('luyuan');
  const asked: Record<string, unknown>[] = [];
  page.on('request', (request) => {
    if (request.url().includes(DEFAULT_API.PREOWNED_LIST)) asked.push(request.postDataJSON());
  });
  await openTab(page, '房源');
  const houses = page.locator('[data-row]').filter({ hasText: '元/m²' });
  await expect(houses.first()).toBeVisible();

  await page.getByRole('button', { name: '筛选' }).last().click();
  await page.getByText('2室', { exact: true }).last().click();
  await page.getByText('150-200万', { exact: true }).last().click();
  // Taken after both choices and before they are confirmed: exactly one request more means that
  // the two filters went out together.
  const before = asked.length;
  await page.getByText('确定', { exact: true }).last().click();
  await expect(page.getByRole('button', { name: '取消2室' })).toBeVisible();
  await expect.poll(() => asked.length).toBe(before + 1);
  await expect.poll(async () => (await houses.allTextContents()).every((text) => text.includes('2室'))).toBe(true);

  await page.getByRole('button', { name: '取消2室' }).click();
  await expect(page.getByRole('button', { name: '取消2室' })).toBeHidden();
  await expect(page.getByRole('button', { name: '取消150-200万' })).toBeVisible();
  await expect.poll(async () => (await houses.allTextContents()).some((text) => !text.includes('2室'))).toBe(true);
  // The key itself has to be gone from the latest request; a `room` left there with an empty value
  // would fail.
  expect(asked.at(-1)).not.toHaveProperty('room');
});

test('a sold house says so instead of opening', async ({ openAs }) => {
  const page = await openAs('luyuan');
  // The glob lets any prefix stand before the path. `houseStatus` comes after the spread and so
  // replaces the value that the app sent.
  await page.route(`**${DEFAULT_API.PREOWNED_LIST}`, (route) =>
    route.continue({ postData: { ...route.request().postDataJSON(), houseStatus: 1 } }),
  );
  await openTab(page, '房源');
  await page.locator('[data-row]').filter({ hasText: '元/m²' }).first().click();
  await expect(page.getByText('此房源已成交，暂不支持查看')).toBeVisible();
  await expect(page.getByText(/^房源编号/)).toBeHidden();
});
