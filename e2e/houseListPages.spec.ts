/*
 * Notes the page number in each request for the house list, lets one request fail, and checks that
 * the retry repeats that page instead of skipping it or starting over.
 */
import { DEFAULT_API } from '@/core/api';
import { expect, openTab, test } from './app';

test('the house list asks page by page, and a retry asks for the page that failed', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  const asked: number[] = [];
  // Listening starts before the tab opens, or the request for page 1 could be missed.
  page.on('request', (request) => {
    if (request.url().includes(DEFAULT_API.PREOWNED_LIST)) asked.push(request.postDataJSON().page);
  });
  await openTab(page, '房源');
  await expect(page.getByRole('button', { name: '地图找房' }).last()).toBeVisible();
  await expect(page.getByText('元/m²').filter({ visible: true }).first()).toBeVisible();

  await platform.fault({ path: DEFAULT_API.PREOWNED_LIST, how: 'refuse', message: '稍后再试' });
  const retry = page.getByText('加载失败，点击重新加载');
  await expect(async () => {
    await page.mouse.move(180, 600);
    await page.mouse.wheel(0, 4000);
    await expect(retry).toBeInViewport({ timeout: 500 });
  }).toPass();
  expect(asked).toEqual([1, 2]);

  await expect(page.getByText('稍后再试')).toBeHidden();
  await retry.click();
  await expect(retry).toBeHidden();
  // Only the first three are compared, since a list that recovers may ask for more: 1, 2, 2, 3
  // passes as well.
  await expect.poll(() => asked.slice(0, 3)).toEqual([1, 2, 2]);
});
