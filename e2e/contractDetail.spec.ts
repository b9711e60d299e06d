/*
 * Takes an existing sale of one agent through its last stretch, once on paper and once online. The
 * starting contracts are looked up in a world by the step they have reached, and their ids open
 * the detail screen. On paper, the signing time comes first and the photographed pages after it;
 * online, the sale is sent out, signed on the phones and then completed.
 */
import type { Page } from '@playwright/test';
import { BFF_API } from '@/core/api';
import { World } from '../server/world/world';
import { button, expect, openScreen, tab, test } from './app';
import { sendSale, signOnPhones } from './dealSteps';

const sales = new World().contracts.filter(({ kind, agent }) => kind === 'sale' && agent.loginName === 'luyuan');
/**
 * Matches only when the given step is the last one taken and no signing has begun. A sale that
 * went on after printed is therefore not found by saleAt('printed'). Without a match the id is
 * undefined.
 */
const saleAt = (step: string) => sales.find(({ steps, signing }) => steps.at(-1)?.step === step && !signing)?.id;

/** One visit to the camera. */
async function addPages(page: Page, count: number) {
  await button(page, '上传合同').click();
  const chooser = page.waitForEvent('filechooser');
  await button(page, '相册').click();
  await (await chooser).setFiles(Array(count).fill('src/images/logo.png'));
  // The caption carries the number of pictures, so two files wait for 确定(2/9) and nothing is
  // confirmed before both have arrived.
  await button(page, `确定(${count}/9)`).click();
}

test('a sale on paper gets its signing time, then its pages, of which none is lost', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'LContractDetail', { id: saleAt('printed') });
  // The \1 repeats the first number: 1000元（待收1000元） matches, a partly paid sum does not.
  await expect(page.getByText(/^(\d+)元（待收\1元）$/)).toBeVisible();
  await button(page, '上传双方签字合同').click();
  await button(page, '确定').click();
  await page.getByText('确定', { exact: true }).last().click();
  await expect(page.getByText('确认提交签约时间?')).toBeVisible();
  await page.getByText('确定', { exact: true }).last().click();
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(button(page, '上传双方签字合同')).toHaveCount(0);

  await addPages(page, 1);
  await expect(page.getByText('待提交')).toHaveCount(1);
  await expect(button(page, '完成')).toBeDisabled();
  // A second visit adds to the first, 1 + 2 = 3, instead of replacing its page.
  await addPages(page, 2);
  await expect(page.getByText('主体合同信息（3）')).toBeVisible();
  await button(page, '返回').click();
  // Answers the question about leaving, so that the three unsent pages stay.
  await page.getByText('取消', { exact: true }).last().click();

  await platform.fault({ path: BFF_API.UPLOAD_MAIN_BODY_CONTRACT, how: 'refuse' });
  await button(page, '完成').click();
  // A refused upload leaves all three pages waiting, and the next 完成 sends them without new
  // pictures.
  await expect(page.getByText('待提交')).toHaveCount(3);
  await button(page, '完成').click();
  await expect(page.getByText('主体合同上传成功，可去报业绩')).toBeVisible();
  await expect(page.getByText('已提交')).toHaveCount(3);
  await tab(page, '合同进度').click();
  await expect(page.getByText('上传主体合同')).toBeVisible();
});

test('a sale is sent to its parties, signed on their phones and completed', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'LContractDetail', { id: saleAt('approved') });
  await sendSale(page);

  // Tried too early on purpose: the sale cannot be completed while a party has yet to sign.
  await button(page, '确认签署完成').click();
  await expect(page.getByText('还有签署人未签署，暂不能确认签署完成')).toBeVisible();
  await signOnPhones(page, platform);
  // The signatures were given outside this page, and opening the progress brings them in.
  await button(page, '签署进度').click();
  await expect(page.getByText('在线签约已完成')).toBeVisible();
  await button(page, '知道了').click();
  await button(page, '确认签署完成').click();
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(button(page, '签署进度')).toHaveCount(0);
  await button(page, '返回').click();
  await expect(page.getByText('主体合同.pdf')).toBeVisible();
});
