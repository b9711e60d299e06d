/*
 * Drives the house map in a browser, from the district markers down to the houses of one
 * community, and checks region and metro choices, filters, a missing location permission and the
 * communities a store maintains. The tests sign in through openAs and then open a map screen.
 * Those that need community labels run openMap and then showCommunities, which starts from the
 * filter button that still bears its plain name 区域. Elements are found by role and visible Chinese
 * text, so a reworded label breaks a test. platform.fault is set just before the action whose
 * request should fail or lag.
 */
import type { Page } from '@playwright/test';
import { expect, openScreen, test } from './app';

// north of the city's middle, so that the map does not open where it goes anyway
test.use({ permissions: ['geolocation'], geolocation: { latitude: 31.33, longitude: 120.65 } });

/**
 * exact has an effect for string names only; a RegExp matches as it is written. Without first() a
 * click would be rejected as soon as two buttons match.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).first();
const press = (page: Page, name: string | RegExp) => button(page, name).click();
const choose = (page: Page, name: string) => page.getByRole('radio', { name, exact: true }).click();
/**
 * Community labels end in a house count such as "(12套)", which keeps out district markers, whose
 * text ends in 万.
 */
const labels = (page: Page) => page.getByRole('button', { name: /套\)$/ });

async function openMap(page: Page) {
  await openScreen(page, 'FindHouseOnMap');
  await expect(button(page, /^工业园区/)).toBeVisible();
}

/** The communities around 湖东, with the map at rest. */
async function showCommunities(page: Page) {
  await press(page, '区域');
  await choose(page, '工业园区');
  await choose(page, '湖东');
  await press(page, '确定');
  await expect(labels(page).first()).toBeVisible();
}

test('from the districts to the houses of one community', async ({ openAs }) => {
  const page = await openAs('luyuan');
  // The line may be gone by the time the markers are there.
  await Promise.all([expect(page.getByText(/当前可视范围内有\d+套房/)).toBeVisible(), openMap(page)]);
  await expect(button(page, /^工业园区/)).toHaveText(/^工业园区[\d.]+万$/);

  await press(page, /^工业园区/);
  // The marker's text goes on with a price, so the exact bare name must belong to another button,
  // the one that now shows the chosen region.
  await expect(button(page, '工业园区')).toBeVisible();
  await press(page, /^(湖东|斜塘|湖西)/);
  await expect(labels(page).first()).toBeVisible();

  const label = labels(page).last();
  // A label like "某小区 45000元 (12套)" gives the name, 45000 and 12. If the text has another form,
  // the three stay undefined and the expectations below fail.
  const [, name, price, count] = /^(\S+)\s+(\d+)元 \((\d+)套\)$/.exec(await label.innerText()) ?? [];
  await label.click();
  await expect(page.getByText(`在售${count}套`)).toBeVisible();
  await expect(page.getByText(`均价${price}元/m²`)).toBeVisible();
  await expect(page.locator('[data-row]').first()).toContainText(name);
  await expect(button(page, '定位')).toHaveCount(0);

  // Hovering puts the pointer on a row, so the drag starts on the sheet. The steps send a row of
  // move events up to y = 100, as a finger would, instead of one jump.
  await page.locator('[data-row]').first().hover();
  await page.mouse.down();
  await page.mouse.move(180, 100, { steps: 8 });
  await page.mouse.up();
  await expect(button(page, '收起')).toBeVisible();
  await press(page, '收起');
  await expect(button(page, '定位')).toBeVisible();
  await expect(labels(page).first()).toBeVisible();
});

test('a region confirmed again still shows its houses, and the next visit begins anew', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openMap(page);
  await showCommunities(page);
  // After the first confirmation the region button bears the chosen name, so it is no longer found
  // as 区域. Confirming without a change must still bring the count line and the labels.
  await press(page, '湖东');
  await press(page, '确定');
  await expect(page.getByText(/当前可视范围内有\d+套房/)).toBeVisible();
  await expect(labels(page).first()).toBeVisible();

  await press(page, '返回');
  await openMap(page);
  // The plain name shows that the 湖东 chosen on the earlier visit was not carried over.
  await expect(button(page, '区域')).toBeVisible();
});

test('zooming out with the sheet open closes it and brings the wider markers', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openMap(page);
  await showCommunities(page);
  // A key press goes to the focused label, so it works even where another marker lies over it.
  await labels(page).last().press('Enter');
  await expect(page.getByText(/^在售\d+套$/)).toBeVisible();
  // The number of zoom steps needed is not fixed. Each round presses once and allows 1.5 seconds
  // for the wider marker before the next round.
  await expect(async () => {
    await press(page, '缩小');
    await expect(button(page, /^湖东 ?[\d.]+万$/)).toBeVisible({ timeout: 1500 });
  }).toPass();
  await expect(page.getByText(/^在售\d+套$/)).toHaveCount(0);
});

test('houses that fail to load can be asked for again, and none of another community stand in', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openMap(page);
  await showCommunities(page);
  await labels(page).last().press('Enter');
  await expect(page.locator('[data-row]').first()).toBeVisible();

  // Set after the first community's houses have arrived, so that the refusal meets the request for
  // the second. No rows may then remain, or the first community's houses would stand under the
  // second's name.
  await platform.fault({ path: '/appapi/house/trade/list', how: 'refuse', message: '房源服务繁忙' });
  const other = labels(page).first();
  const name = (await other.innerText()).split(' ')[0];
  await other.press('Enter');
  await expect(page.getByText('房源服务繁忙')).toBeVisible();
  await expect(page.locator('[data-row]')).toHaveCount(0);
  // The refusal has been used up by the failed request, so this one is answered.
  await page.getByText('加载失败，点击重新加载').click();
  await expect(page.locator('[data-row]').first()).toContainText(name);
});

test('the first metro line shows its stations and the houses around one of them', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  await openMap(page);
  await press(page, '区域');
  await choose(page, '地铁');
  await platform.fault({ path: '/2%E5%8F%B7%E7%BA%BF', how: 'delay', ms: 600 });
  await choose(page, '2号线');
  await choose(page, '1号线');
  await choose(page, '星湖街');
  await press(page, '确定');
  await expect(button(page, '1号线-星湖街')).toBeVisible();
  await expect(button(page, '星湖街')).toBeVisible();
  await expect(labels(page).first()).toBeVisible();

  await press(page, '1号线-星湖街');
  // Lifting the choice of line must bring back both the plain button name and the district
  // markers.
  await page.getByRole('radio', { name: '不限' }).first().click();
  await press(page, '确定');
  await expect(button(page, '区域')).toBeVisible();
  await expect(button(page, /^工业园区/)).toBeVisible();
});

test('filters narrow markers and houses alike, for each kind of its own', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openMap(page);
  // Takes the first run of digits, so "房源共128套" gives 128. It is polled below because the number
  // changes only when an answer arrives.
  const total = async () => Number(/\d+/.exec(await page.getByText(/^(房源|项目)共\d+/).innerText())?.[0]);
  await expect.poll(total).toBeGreaterThan(0);
  const all = await total();

  await press(page, '筛选');
  // The bounds are entered the wrong way round, one of them with its unit. The prices below must
  // still lie from 300 to 400.
  await page.getByLabel('价格最小').fill('400');
  await page.getByLabel('价格最大').fill('300万');
  await press(page, '确定');
  await expect.poll(total).toBeLessThan(all);
  await showCommunities(page);
  await labels(page).last().press('Enter');
  const shownPrices = page.locator('[data-row]').getByText(/^\d+万$/);
  // allInnerTexts does not wait, and an empty list would let both loops pass without checking
  // anything.
  await expect(shownPrices.first()).toBeVisible();
  const prices = await shownPrices.allInnerTexts();
  for (const price of prices) expect(Number.parseInt(price, 10)).toBeGreaterThanOrEqual(300);
  for (const price of prices) expect(Number.parseInt(price, 10)).toBeLessThanOrEqual(400);

  await page.getByRole('tab', { name: '新房' }).click();
  await expect(page.getByText(/^项目共\d+个$/)).toBeVisible();
  await press(page, /万起$/);
  await expect(page.locator('[data-row]')).toHaveCount(1);
});

test('without the permission the map begins in the middle of the city', async ({ openAs, context }) => {
  // The grant for the whole file has to be withdrawn before the map opens and asks for the
  // position.
  await context.clearPermissions();
  const page = await openAs('luyuan');
  await openScreen(page, 'FindHouseOnMap');
  await expect(page.getByText('请在浏览器中允许获取位置')).toBeVisible();
  await press(page, '确定');
  await expect(button(page, /^姑苏区/)).toBeVisible();
});

test('a store shows the communities it maintains, and never those of the store before', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'MaintenanceDiskOnMap', { houseType: 'pre' });
  const count = page.getByText(/^维护盘共\d+个$/);
  // Waits for the first store's communities; without them there would be no marker to take.
  await expect(count).not.toHaveText('维护盘共0个');
  const marker = page.locator('[aria-pressed]').first();
  const name = await marker.innerText();
  await marker.press('Enter');
  await expect(button(page, name)).toHaveAttribute('aria-pressed', 'true');

  // The second store's list fails, so the count must fall to 0 and the first store's marker must
  // go, not stay as if it belonged to the new store.
  await platform.fault({ path: '/appapi/maintain/estate/list', how: 'refuse', message: '维护盘繁忙' });
  await press(page, '湖东店');
  await choose(page, '狮山店');
  await expect(page.getByText('维护盘繁忙')).toBeVisible();
  await expect(count).toHaveText('维护盘共0个');
  await expect(button(page, name)).toHaveCount(0);

  await press(page, '列表');
  await expect(page.locator('[data-row]').first()).toContainText(/(km|m)$/);
});
