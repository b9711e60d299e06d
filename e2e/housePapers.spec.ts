/*
 * Files papers for one house in two ways, by a signature on the owner's phone and by photographs,
 * and checks who is kept from doing so. The tests share the house record, which goes to the screen
 * as its parameters, and the small helpers for buttons, fields and wheels. Submitting too early is
 * tried on purpose before the forms are filled, so the prompts are covered on the way. The state
 * shown in a paper's row tells whether it is on file.
 */
import type { Page } from '@playwright/test';
import { expect, openScreen, test } from './app';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
/**
 * Climbs from the title to the nearest ancestor that holds an input, then takes the input in
 * there. On the ancestor axis [1] counts from the inside out, so a wider box with other fields is
 * not reached.
 */
const field = (page: Page, title: string) =>
  page.getByText(title, { exact: true }).last().locator('xpath=ancestor::*[.//input][1]//input');

/** A house of luyuan's that nobody has filed a paper for. */
const house = {
  id: '200098',
  type: 'preOwned',
  createTime: '2026-01-01 09:00:00',
  currentTime: '2026-03-01 09:00:00',
  isUploadTag: true,
  isMaintainer: true,
};

/**
 * Takes the value on which the wheel already stands. The row's name becomes part of a pattern, so
 * it must not hold characters that mean something in one.
 */
const choose = async (page: Page, row: string) => {
  await button(page, new RegExp(`^${row}`)).click();
  await page.getByText('确定', { exact: true }).last().click();
};

test('the owner signs on his phone what an agent has entered, and everybody sees who holds the entrust', async ({
  openPhone,
  platform,
}) => {
  const { page } = await openPhone('luyuan');
  await openScreen(page, 'CertificateDetail', house);
  await button(page, /^书面委托协议.*未上传/).click();
  await expect(page.getByText('线上签署委托')).toBeVisible();

  await button(page, '提交').click();
  await expect(page.getByText('请输入委托方姓名')).toBeVisible();
  await field(page, '委托方姓名').fill('王建国');
  await choose(page, '产权年限');
  await page.getByRole('radio', { name: '是', exact: true }).click();
  await page.getByRole('radio', { name: '无抵押' }).click();
  await page.getByRole('radio', { name: '出让' }).click();
  // The term needs two confirmations, first 下一步 and then 确定, unlike the rows that choose()
  // handles.
  await button(page, /^委托期限/).click();
  await page.getByText('下一步', { exact: true }).click();
  await page.getByText('确定', { exact: true }).last().click();
  await field(page, '房屋委托价').fill('320');
  await button(page, '提交').click();

  // Nothing can be sent until one of the owners is picked.
  await expect(button(page, '发送')).toBeDisabled();
  await page.getByRole('radio', { name: /业主一/ }).click();
  await button(page, '发送').click();
  await expect(page.getByText('待签署')).toBeVisible();

  // The newest message is the one just sent. Posting to its link does what the owner does on his
  // phone, so no second browser is needed for him.
  const sent = await platform.sink<{ link?: string }>('sms');
  await page.request.post(sent.at(-1)?.link ?? '');
  const { page: colleague } = await openPhone('xujianing');
  // The later key wins in the spread, so the colleague sees the same house without being its
  // maintainer.
  await openScreen(colleague, 'CertificateDetail', { ...house, isMaintainer: false });
  await expect(colleague.getByText('当前委托人：陆远')).toBeVisible();
  // A count of zero also holds on a page that is still loading, so it comes after the holder's
  // name has been seen.
  await expect(colleague.getByText('待签署')).toHaveCount(0);
});

test('photographed pages are filed in one go, and stay on file to be read', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'CertificateDetail', house);
  await button(page, /^契税票/).click();
  await choose(page, '填发日期');
  // A lone minus sign is no amount: the form still asks for one.
  await field(page, '计税金额').fill('-');
  await button(page, '提交').click();
  await expect(page.getByText('请输入计税金额')).toBeVisible();
  await field(page, '计税金额').fill('1860000');

  await button(page, /上传0\/15/).click();
  // The promise is made before the tap that opens the chooser and awaited after it. Awaited here,
  // it would block the tap it depends on.
  const chooser = page.waitForEvent('filechooser');
  await button(page, '相册').click();
  // One picture given three times counts as three pages, so 0/15 becomes 3/15.
  await (await chooser).setFiles(Array(3).fill('src/images/logo.png'));
  await expect(button(page, /上传3\/15/)).toBeVisible();
  await button(page, '提交').click();
  await expect(page.getByText('新增成功')).toBeVisible();

  await button(page, /^契税票.*已上传/).click();
  await expect(page.getByText('1860000')).toBeVisible();
  await expect(button(page, '查看第3张')).toBeVisible();
  await expect(button(page, '提交')).toHaveCount(0);
});

test('whoever works in another city today learns that he has to change before a form opens', async ({
  openAs,
  platform,
}) => {
  await platform.changeCity('luyuan', 'wx');
  const page = await openAs('luyuan');
  await openScreen(page, 'HouseDetail', { id: house.id, kind: 'PreOwnedList' });
  const refusal = page.getByText(/^该房源不在当前城市/);
  await button(page, '更多').click();
  await button(page, '推广视频').click();
  await expect(refusal).toBeVisible();
  await button(page, '确定').click();

  await button(page, '更多').click();
  await button(page, '上传证件').click();
  for (const entry of [/^契税票.*未上传/, '上传视频']) {
    await button(page, entry).click();
    await expect(refusal).toBeVisible();
    // The notice has to go before the next entry is tapped, or the second round could be satisfied
    // by the notice of the first.
    await expect(refusal).toBeHidden();
  }
  await expect(page.getByText('上传成为角色').last()).toBeVisible();

  // The facts of his own house he keeps from everywhere.
  await button(page, '返回').click();
  await button(page, '更多').click();
  await button(page, '基础信息').click();
  await expect(page.getByText('出售信息')).toBeVisible();
});
