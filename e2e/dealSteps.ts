import type { Page } from '@playwright/test';
import { button, expect, openScreen, type Platform, text } from './app';

/** The agent sends a sale that was passed to its parties, from its own page. */
export async function sendSale(agent: Page) {
  await button(agent, '预览合同').click();
  await button(agent, '签章发送给客户').click();
  await button(agent, '发送').click();
  await expect(agent.getByText('发送成功')).toBeVisible();
  await expect(agent.getByText('选择合同签署人')).toHaveCount(0);
}

/** Whoever was sent a contract presses the button of his page. */
export async function signOnPhones({ request }: Page, platform: Platform) {
  for (const { link = '' } of await platform.sink<{ link?: string }>('sms')) await request.post(link);
}

/** The regional manager passes the split of a fee; a contract is named by its kind and number. */
export async function passSplit(manager: Page, contract: string) {
  await openScreen(manager, 'AchievementExamineList');
  await text(manager, contract).locator('xpath=../..').getByText('楼盘名称：').click();
  await button(manager, '通过').click();
  await button(manager, '确定').click();
  await expect(button(manager, '通过')).toHaveCount(0);
}
