/*
 * Checks the pictures that an agent passes on to customers, from the tap on a share button to the
 * downloaded file. Each test opens a screen, makes its choices there and saves the picture; most
 * then read the code in its right half and compare where it leads. Others measure a pixel or the
 * proportions of the file. What to open and what to expect comes largely from a world built here,
 * while faults, visitors and the analytics log go through the platform.
 */
import type { Page } from '@playwright/test';
import jsQR from 'jsqr';
import sharp, { type Sharp } from 'sharp';
import { BFF_API, DEFAULT_API } from '@/core/api';
import { World } from '../server/world/world';
import { button, expect, openScreen, openTab, test, text } from './app';

/**
 * The test looks up houses, deals and the agent here, so its checks hold only while the app is
 * served the same data.
 */
const world = new World();
const agent = world.account('luyuan');

/** What a customer gets, once the agent has tapped that button. */
async function pictureFrom(page: Page, way: string) {
  // The wait begins before the tap, or a quick download could be over before anyone listens.
  const download = page.waitForEvent('download');
  await button(page, way).click();
  return sharp(await (await download).path());
}

/** What the code on a poster opens; it stands at the right. */
async function codeOn(picture: Sharp) {
  const { width = 0, height = 0 } = await picture.metadata();
  // The strip is what remains after the rounding, so it cannot reach beyond the picture: a width
  // of 751 gives 376 on the left and 375 for the strip.
  const left = Math.round(width / 2);
  // Works on a clone, because `extract` would otherwise stay set on the caller's picture, which
  // one test cuts again. The alpha channel is added since jsQR reads four bytes for each pixel.
  const { data, info } = await picture
    .clone()
    .extract({ left, top: 0, width: width - left, height })
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  // Undefined when no code is found, which fails the expectations on it.
  return jsQR(new Uint8ClampedArray(data), info.width, info.height)?.data;
}

const photo = (page: Page, number: number) => page.getByRole('checkbox', { name: `图片${number}`, exact: true });
const sharesOf = (log: object[]) => log.filter((entry) => 'log' in entry && entry.log === '/house/share/statistics');

test('a house goes to a customer as a picture, and as a poster with the photos that the agent has chosen', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  // More than four pictures are needed, as the test taps a fifth photo to go over the limit of
  // four.
  const house = world
    .housesOf('trade', 'sz')
    .find(({ shownOutside, pictureIds }) => shownOutside && pictureIds.length > 4);
  await openScreen(page, 'HouseDetail', { id: house?.id, kind: 'PreOwnedList' });
  await button(page, '分享').first().click();
  await expect(text(page, '长按识别详情')).toBeVisible();
  const scene = `trade_house/index?houseId=${house?.id}`;
  expect(await codeOn(await pictureFrom(page, '图片发好友'))).toContain(scene);

  // The first load of the background fails, so the poster has to recover through the reload
  // button.
  await platform.fault({ path: DEFAULT_API.POST_POSTER_BACKGROUND_IMAGE, how: 'refuse' });
  await button(page, '生成海报').click();
  await page.getByText('重新加载').locator('visible=true').click();

  for (const number of [1, 2, 3, 4]) await photo(page, number).click();
  await photo(page, 5).click();
  await expect(page.getByText('最多选择4张图片')).toBeVisible();
  // The number on a photo is its place in the order of choice. The refused fifth leaves photo 4 at
  // place 4; once photo 2 is taken out, 1, 3 and 4 remain and photo 4 moves to place 3.
  await expect(photo(page, 4)).toHaveText('4');
  await page.getByText('最多选择4张图片').waitFor({ state: 'detached' });
  await photo(page, 2).click();
  await expect(photo(page, 4)).toHaveText('3');

  await page.getByRole('tab', { name: '第2张海报' }).click();
  const poster = await pictureFrom(page, '分享给微信好友');
  expect(await codeOn(poster)).toContain(`${scene}&agentId=${agent?.id}`);
  // Two pictures were taken, one by each way of sharing, hence two entries. Polled, since the log
  // may arrive after the download.
  await expect.poll(async () => sharesOf(await platform.sink('analytics'))).toHaveLength(2);
});

test('the poster of a project keeps its colour, and its code leads to the project', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'NewHouseDetail', { id: '3001' });
  await button(page, '分享').first().click();
  await button(page, '生成海报').click();
  await photo(page, 1).click();
  const poster = await pictureFrom(page, '分享到朋友圈');
  expect(await codeOn(poster)).toContain('new_house/index?houseId=3001&agentId=');
  const { height = 0 } = await poster.metadata();
  // One pixel near the lower left corner, eight rows up from the bottom edge; its raw bytes are
  // red, green and blue, and green is skipped.
  const [red, , blue] = await poster
    .extract({ left: 4, top: height - 8, width: 1, height: 1 })
    .raw()
    .toBuffer();
  // A grey or white ground has red and blue alike and gives 0, so a poster that lost its colour
  // fails here.
  expect(red - blue).toBeGreaterThan(100);
});

test('several houses are recommended together, by a code that knows them', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openTab(page, '房源');
  await button(page, '海报推房').click();
  const houses = page.getByRole('checkbox').locator('visible=true');
  for (const place of [0, 1, 2]) await houses.nth(place).click({ position: { x: 200, y: 20 } });
  await button(page, '已选3项').click();
  await expect(button(page, '完成')).toBeVisible();
  // The last one is among the three already chosen, so this tap takes it out again: 3 less 1 is
  // the 2 of the next button.
  await houses.last().click({ position: { x: 200, y: 20 } });
  await button(page, '完成').click();
  await button(page, '添加2/5，下一步').click();
  await expect(text(page, '长按识别详情').first()).toBeVisible();
  const code = await codeOn(await pictureFrom(page, '分享给微信'));
  expect(code).toContain('recommend_house/index?houseId=push-1&region=sz');
});

test('a deal is announced with the agent, the store and who looks after the house', async ({ openAs }) => {
  const page = await openAs('luyuan');
  // The last step tells how far a deal has come; earlier ones stay in the list.
  const deal = world.contracts.find(({ kind, agent: by, steps }) => {
    const step = steps[steps.length - 1].step;
    return kind === 'sale' && by.id === agent?.id && step === 'signed';
  });
  await openScreen(page, 'LContractDetail', { id: deal?.id });
  await button(page, '生成喜报').click();
  await expect(text(page, '-湖东店-').first()).toBeVisible();
  await expect(page.getByText(/^「维护人」/).first()).toBeVisible();
  await page.getByRole('radio', { name: '背景3' }).click();
  await expect(page.getByRole('tab', { name: '第3张海报' })).toHaveAttribute('aria-selected', 'true');
  const { width = 1, height } = await (await pictureFrom(page, '分享给微信好友')).metadata();
  // 1410 / 750 is 1.88, and one digit of precision allows less than 0.05 either way. A missing
  // height counts as 0 and fails.
  expect((height ?? 0) / width).toBeCloseTo(1410 / 750, 1);
});

test('the posters of a festival are passed on with the agent’s name and his shop’s code', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'MaterialHome');
  await page.getByRole('tab', { name: '节日' }).click();
  const festival = text(page, '春节');
  // Another festival is tapped first, so the text that begins with 春节 shows that the later tap
  // counts.
  await page.getByText('元旦节').locator('visible=true').click();
  await festival.click();
  await button(page, '素材1').click();
  await expect(text(page, '推荐文案')).toBeVisible();
  await expect(page.getByText(/^春节｜/)).toBeVisible();
  expect(await codeOn(await pictureFrom(page, '分享给微信好友'))).toMatch(/home\/index\?shopId=shop-/);
});

test('who comes through the lucky charm is counted on the poster and can be called', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'LuckyCharm');
  const count = page.getByRole('link', { name: /目前已分享给/ });
  // Read before the visitor is added. The first run of digits counts: 目前已分享给12人 gives 12, and 13
  // is expected at the end.
  const before = Number(/\d+/.exec((await count.textContent()) ?? ''));
  await platform.addVisitor('luyuan', { nickname: '江南小雨', mobile: '13900001234', houseName: '翠屏苑' });
  await platform.fault({ path: BFF_API.GET_LUCKY_CHARM_LOG, how: 'refuse' });
  await count.click();
  await page.getByText('加载失败，点击重新加载').click();
  await expect(text(page, '江南小雨')).toBeVisible();
  await button(page, '13900001234').click();
  await expect(page.getByText('是否拨打：13900001234')).toBeVisible();
  await text(page, '取消').click();
  await page.getByRole('button', { name: '返回' }).last().click();
  // The same screen is shown again after going back, so its count must have been brought up to
  // date meanwhile.
  await expect(count).toContainText(`目前已分享给${before + 1}人`);
});
