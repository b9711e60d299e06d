/*
 * Fills in the two longest forms about customers, the entry of a new one and the record of a
 * take-look, and checks what a colleague may see. The small helpers act on the last visible match,
 * as screens and wheels lie on top of each other. The take-look test also collects the requests it
 * causes, and compares the first save with the later correction.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import type { TakeLookInput } from '@/services/customerRecords';
import { expect, openScreen, openTab, test } from './app';

// The browser flags supply a made-up camera picture and answer the permission prompt, so photos
// can be taken on a machine without a camera. The position is fixed, so that a test can move it
// later. CHROMIUM overrides the path of the browser.
test.use({
  permissions: ['camera', 'geolocation'],
  geolocation: { latitude: 31.3, longitude: 120.62 },
  launchOptions: {
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--use-fake-device-for-media-stream', '--use-fake-ui-for-media-stream'],
  },
});

const row = (page: Page, title: string | RegExp) =>
  page.getByRole('button', { name: title }).locator('visible=true').last();

const tap = (page: Page, text: string) => page.getByText(text, { exact: true }).locator('visible=true').last().click();

/** Opens the wheel of a row and takes one of its values. */
async function choose(page: Page, title: string | RegExp, value?: string) {
  await row(page, title).click();
  await expect(page.getByText('确定', { exact: true })).toBeVisible();
  // Without a value, the one the wheel stands on is taken.
  if (value) await tap(page, value);
  await tap(page, '确定');
  // Another wheel has the same 确定, so this one must be gone before the next tap looks for it.
  await expect(page.getByText('确定', { exact: true })).toBeHidden();
}

test('an agent enters a customer, steps back to correct his name, and finds him in the list', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openTab(page, '客源');
  await page.getByRole('button', { name: /新增|添加/ }).click();

  await page.getByPlaceholder('请输入姓名').fill('陈思');
  await choose(page, /^性别/, '男');
  await page.getByPlaceholder('请输入手机号').fill('13812345678');
  await page.getByRole('radio', { name: '3星' }).click();
  await tap(page, 'A级');
  await tap(page, '二手住宅');
  await tap(page, '下一步');

  await choose(page, /^购房目的/, '改善');
  const lowest = page.getByPlaceholder('最低');
  await page.getByPlaceholder('最高').nth(0).fill('400');
  await lowest.nth(0).fill('500');
  // The bounds stay as typed until the step is left: 500 and 300 then become 300 to 500, and the
  // upper field shows 500 on return. Swapping as early as 500 against 400 would have ended with
  // 400 on top.
  await page.getByPlaceholder('最高').nth(0).fill('300');
  await lowest.nth(1).fill('90');
  await page.getByPlaceholder('最高').nth(1).fill('120');

  // Steps back inside the form. The new name must be saved, and the demand already entered must
  // survive.
  await page.getByRole('button', { name: '返回' }).last().click();
  await page.getByPlaceholder('请输入姓名').fill('陈思远');
  await tap(page, '下一步');
  await expect(page.getByPlaceholder('最高').nth(0)).toHaveValue('500');
  await choose(page, /^居室/);
  await tap(page, '保存');
  // The form cannot be saved without an area, which the address row then supplies.
  await expect(page.getByText('请选择商圈')).toBeVisible();
  await choose(page, /^地址/);
  await tap(page, '保存');

  await expect(page.getByText('添加成功')).toBeVisible();
  await expect(page.locator('[data-row]').first()).toContainText('陈思远');
});

test('a colleague reads what a customer was shown, but records nothing', async ({ openAs }) => {
  const page = await openAs('xujianing');
  await openScreen(page, 'CustomerDetail', { id: '800001' });
  await tap(page, '带看详情');
  // Limits the search to the section under this heading, as other sections can have their own
  // 查看更多.
  const looks = page.getByRole('heading', { name: '带看详情' }).locator('..');
  await looks.getByRole('button', { name: '查看更多' }).click();
  // The buttons can only be called absent once all records are there; checked earlier, the next
  // line would prove nothing.
  await expect(page.getByText('已加载全部数据')).toBeVisible();
  await expect(page.getByText(/^(录带看|无效|修改)$/)).toHaveCount(0);
});

test('a take-look is proven on the spot, and correcting it elsewhere moves no proof', async ({ openAs, context }) => {
  const page = await openAs('qinlang');
  const sent: TakeLookInput[] = [];
  page.on('request', (request) => {
    const isSave = [DEFAULT_API.CUSTOMER_TAKE_LOOK_ADD, DEFAULT_API.CUSTOMER_TAKE_LOOK_UPDATE].some((path) =>
      request.url().includes(path),
    );
    // Only a POST counts, so another request to the same path, such as a preflight, is not taken
    // for a save.
    if (isSave && request.method() === 'POST') sent.push(request.postDataJSON());
  });
  const customer = { id: '806000', isTradeDetail: true, isRentDetail: false, requirementType: '1', ifQYLD: false };
  await openScreen(page, 'CustomerTakeList', customer);
  await tap(page, '录带看');

  // With the day before, 10:00 to 11:00 is in the past at whatever hour the test runs.
  await tap(page, '前一天');
  await choose(page, /^开始时间/, '10:00');
  await choose(page, /^截止时间/, '11:00');
  await page.getByPlaceholder('请输入带看总结').fill('客户满意');
  await row(page, /^带看房源/).click();
  await page.locator('[data-row]').locator('visible=true').nth(0).click();
  await page.locator('[data-row]').locator('visible=true').nth(1).click();
  // Two houses were tapped, yet the button counts 1: the choices do not add up.
  await row(page, '确定(1)').click();
  await tap(page, '保存');
  await expect(page.getByText('请上传带看图')).toBeVisible();

  await row(page, '上传带看图').click();
  // 4 is the state in which the video has enough data to play. A picture taken earlier could have
  // no frame to show.
  await expect(page.locator('video')).toHaveJSProperty('readyState', 4);
  await row(page, '拍照').click();
  await row(page, '确定(1/1)').click();
  await expect(page.getByText('查看带看图')).toBeVisible();
  await tap(page, '保存');
  await expect(page.getByText('保存成功')).toBeVisible();
  // Sends the click straight to the button, without waiting for it to be reachable, as a hasty
  // second tap would. It must not cause a second save.
  await row(page, '保存').dispatchEvent('click');
  await expect(page.getByText('客户满意').first()).toBeVisible();
  expect(sent).toHaveLength(1);

  // Moves the phone before the correction, so that a position read anew would differ from the
  // recorded one.
  await context.setGeolocation({ latitude: 31.2, longitude: 120.5 });
  await page.getByRole('button', { name: '修改' }).locator('visible=true').first().click();
  await page.getByPlaceholder('请输入带看总结').fill('客户满意，约周末复看');
  await tap(page, '保存');
  await expect(page.getByText('修改成功')).toBeVisible();
  // The requests are kept in the order they were sent, the new record first and its correction
  // second. Its start and its first result must be the same in both, although the phone has moved.
  const [added, changed] = sent;
  expect(changed.takeLookStart).toBe(added.takeLookStart);
  expect(changed.takeLookResultInput[0]).toEqual(added.takeLookResultInput[0]);
});
