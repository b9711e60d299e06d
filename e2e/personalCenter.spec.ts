/*
 * Checks the user's own page and what is reached from it: the figures, the role of talent, the
 * portraits and identity number, and the store's code. The tests delay, refuse or lose replies on
 * purpose, then look at what the page keeps and whether a second try succeeds. A fault has to be
 * set before the step that sends its request. What was saved is read again on another page or
 * after reopening the form.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { expect, openTab, test } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/**
 * Waits for the role button, so that callers do not measure or press before the page is drawn.
 */
async function openMine(page: Page) {
  await openTab(page, '我的');
  await expect(button(page, '切换角色')).toBeVisible();
}

test('who the user is stands there before the server has answered, and late answers move nothing', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openMine(page);
  // The position is measured only after the figures are in, as it is the standard for both
  // comparisons below.
  await expect(page.getByLabel('房源量 59')).toBeVisible();
  const card = page.getByText('经纪人云分');
  await expect(page.getByText('的同城经纪人')).toBeVisible();
  const place = await card.boundingBox();

  for (const path of [DEFAULT_API.GET_SELF_INFO, DEFAULT_API.GET_SOME_MY_DATA]) {
    // Holds both replies back for eight seconds, with enough repeats to cover further requests
    // after the reload.
    await platform.fault({ path, how: 'delay', ms: 8_000, times: 9 });
  }
  await page.reload();
  await openMine(page);
  await expect(page.getByText('陆远', { exact: true })).toBeVisible();
  await expect(page.getByText('一组', { exact: true })).toBeVisible();
  // The dash shows that the figure is still missing. Name and group already stand above, so they
  // cannot have waited for these replies.
  await expect(page.getByLabel('房源量 -')).toBeVisible();
  expect(await card.boundingBox()).toEqual(place);
  await expect(page.getByLabel('房源量 59')).toBeVisible();
  // Measured once without and once with the late figures: the card must not shift by a pixel.
  expect(await card.boundingBox()).toEqual(place);
});

test('the owner of a store sees where it sells most, and becomes its talent', async ({ openAs, platform }) => {
  const page = await openAs('shenguoping');
  await openMine(page);
  await expect(page.getByText('TOP1')).toBeVisible();

  await platform.fault({ path: DEFAULT_API.AGENT_CHANGE_SAGE, how: 'refuse', message: '暂未开放' });
  // The fault answers the first round, the second gets through. The button therefore has to remain
  // after a refusal.
  for (const answer of ['暂未开放', '操作成功']) {
    await button(page, '店内达人').click();
    await button(page, '确认').click();
    await expect(page.getByText(answer)).toBeVisible();
    // Waits for the message to go, so that it does not cover or confuse the next round.
    await expect(page.getByText(answer)).toBeHidden();
  }
  await expect(button(page, '店内达人')).toHaveCount(0);
  await button(page, '切换角色').click();
  await button(page, '下一步').click();
  await page.getByText('公共角色').click();
  await expect(page.getByText('直播主播')).toBeVisible();
});

test('a new portrait and identity number are there on every page that shows them', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  await openMine(page);
  await button(page, '个人主页').click();
  await button(page, '编辑个人信息').click();
  await button(page, '更换1:1头像').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, '从相册上传').click();
  await (await chooser).setFiles('src/images/session/houses.jpg');
  await button(page, '确定').click();
  await expect(page.getByText('1:1头像上传成功')).toBeVisible();
  await button(page, '关闭').click();

  await button(page, '查看3:4头像').click();
  // A listener catches one chooser only, so the second upload needs its own.
  const second = page.waitForEvent('filechooser');
  await button(page, '从相册上传').click();
  await (await second).setFiles('src/images/session/houses.jpg');
  await button(page, '确定').click();
  await expect(page.getByText('3:4头像上传成功')).toBeVisible();
  await button(page, '返回').last().click();

  const number = page.getByRole('textbox');
  // 17 characters, one too few. The value below adds an X as the eighteenth, so a letter must be
  // accepted at the end.
  await number.fill('32050619930817241');
  await button(page, '保存').click();
  await expect(page.getByText('证件号码不得少于18位')).toBeVisible();
  await number.fill('32050619930817241X');
  // The first save is lost on the way. The typed number must stay in the field, so that a second
  // press can send it.
  await platform.fault({ path: DEFAULT_API.SAVE_PERSONAL_INFO, how: 'lose' });
  await button(page, '保存').click();
  await expect(number).toHaveValue('32050619930817241X');
  await button(page, '保存').click();
  await expect(page.getByText('保存成功')).toBeVisible();

  // The address of the picture now has to be that of an upload, which shows that the page behind
  // has taken over the new portrait.
  await expect(button(page, '头像').locator('img').last()).toHaveAttribute('src', /upload-/);
  await button(page, '编辑个人信息').click();
  await expect(number).toHaveValue('32050619930817241X');
});

test('the code of the store leads to a page that tells who it is', async ({ openAs, platform }) => {
  const page = await openAs('zhoumin');
  await openMine(page);
  await platform.fault({ path: DEFAULT_API.GET_STORE_QRCODE, how: 'refuse' });
  await button(page, '门店二维码').click();
  await button(page, '重新加载二维码').click();
  const code = page.locator('img[src*="code-"]');
  // The image's address carries the target in encoded form after 'code-': 'code-a%2Fb' gives
  // 'a/b'. The split keeps only the part up to any further 'code-'.
  const address = decodeURIComponent((await code.getAttribute('src')) ?? '').split('code-')[1];
  // Listens before the press, as the download may start at once.
  const download = page.waitForEvent('download');
  await button(page, '保存到相册').click();
  expect((await download).suggestedFilename()).toMatch(/\.png$/);

  // Leaves the app for the page the code points to, so it comes after everything that needs the
  // app.
  await page.goto(address);
  await expect(page.getByText('门店信息已认证')).toBeVisible();
  await expect(page.getByText('湖东店')).toBeVisible();
});
