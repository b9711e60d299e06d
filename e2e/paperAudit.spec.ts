/*
 * Lets a manager judge papers and the accusations made against them. Refusing is first tried
 * without a reason, which the form has to turn down, and then with one. After a decision the tests
 * look in the other tabs or in the detail, so they prove that the record has moved and not only
 * that a message appeared. The locators are looked up afresh at each use, which lets one of them
 * serve before and after the change.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { button, expect, openScreen, test } from './app';

const press = (page: Page, name: string) => button(page, name).last().click();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).last().click();
const shown = (page: Page, text: string) => page.getByText(text, { exact: true }).locator('visible=true');

/** Moves a row of a list to the left, and presses what comes to light. */
async function pressBehind(page: Page, text: string, name: string) {
  const row = page
    .locator('[data-row]')
    .filter({ has: page.getByText(text, { exact: true }) })
    .locator('visible=true')
    .first();
  const { x, y, width } = (await row.boundingBox())!;
  // Pulls the row 180 pixels to the left, from 60 to 240 pixels before its right edge: in a row
  // 390 wide from 330 to 150. The height stays the same, so it is not taken for scrolling. The ten
  // steps give the page moves in between, not one jump.
  await page.mouse.move(x + width - 60, y + 30);
  await page.mouse.down();
  await page.mouse.move(x + width - 240, y + 30, { steps: 10 });
  await page.mouse.up();
  await row.getByRole('button', { name, exact: true }).click();
}

test('a manager refuses a paper from its row, and finds the reasons in its detail', async ({ openAs }) => {
  const page = await openAs('zhoumin');
  await openScreen(page, 'LCertificateList');
  await pressBehind(page, '钥匙委托凭证', '驳回');
  await press(page, '保存');
  await expect(page.getByText('请选择驳回原因')).toBeVisible();
  await page.getByRole('checkbox', { name: '照片不清晰' }).click();
  await page.getByRole('checkbox', { name: '其他(可填写)' }).click();
  await page.getByPlaceholder('请输入驳回理由，100字以内').fill('缺少第二页');
  await press(page, '保存');
  await expect(page.getByText('已驳回').first()).toBeVisible();
  await tab(page, '已驳回');
  await shown(page, '钥匙委托凭证').first().click();
  // The detail joins the reasons with a semicolon and puts the typed text behind '其他：'.
  await expect(page.getByText('照片不清晰;其他：缺少第二页')).toBeVisible();
});

test('a manager judges what is said against papers, and sees the paper before', async ({ openAs }) => {
  const page = await openAs('zhoumin');
  await openScreen(page, 'HouseCertificateAccusationAudit');
  const accused = shown(page, '契税票');
  // Breaks only the first request for the paper, so the retry gets through. It has to be set
  // before the click.
  await page.route(`**${DEFAULT_API.DEED_TAX}/**`, (route) => route.abort(), { times: 1 });
  await accused.click();
  await page.getByText('加载失败，点击重新加载').click();
  await expect(page.getByText('186万元')).toBeVisible();
  await press(page, '驳回');
  await press(page, '保存');
  await expect(page.getByText('请输入驳回原因')).toBeVisible();
  await page.getByPlaceholder('请输入驳回原因').fill('与业主核实无误');
  await press(page, '保存');
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(accused).toHaveCount(0);

  const voucher = shown(page, '钥匙委托凭证');
  await voucher.click();
  await press(page, '通过');
  await press(page, '确定');
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(voucher).toHaveCount(0);
  await tab(page, '已通过');
  // Two, not one: the voucher just passed stands beside another of the same name.
  await expect(voucher).toHaveCount(2);
});
