/*
 * Covers work that an agent shares or receives: a colleague invited to join in for a customer, a
 * customer from a live stream and a viewing order. The invitation needs two phones at once, as it
 * is sent on one and accepted on the other. Forms are first sent incomplete to see the hint, then
 * filled in and sent again.
 */
import type { Page } from '@playwright/test';
import { expect, openScreen, openTab, test } from './app';

/**
 * Several screens can hold a button of the same name. Hidden ones are skipped, and the last
 * visible one is taken as the one on top.
 */
const press = (page: Page, name: string) =>
  page.getByRole('button', { name, exact: true }).locator('visible=true').last().click();

test('an agent asks a colleague to work for his customer too, who accepts', async ({ openPhone }) => {
  const { page: agent } = await openPhone('luyuan');
  const { page: colleague } = await openPhone('xujianing');
  await openScreen(agent, 'CustomerDetail', { id: '800001' });
  await press(agent, '绑定合作人');
  // Without a partner chosen, nothing may be sent.
  await press(agent, '发送邀请');
  await expect(agent.getByText('请选择合作人')).toBeVisible();
  await agent.getByText('请选择', { exact: true }).locator('visible=true').click();
  await agent.getByPlaceholder('搜索').fill('许佳宁');
  await agent.getByPlaceholder('搜索').press('Enter');
  await agent.getByText('系统号：').locator('visible=true').first().click();
  await agent.getByPlaceholder('请输入1至99的整数').fill('40');
  await press(agent, '发送邀请');
  await expect(agent.getByText('邀请已发送')).toBeVisible();

  // Opened only after the invitation has gone out, so that the list is asked for when it is
  // already there.
  await openTab(colleague, '客源');
  // Matches the beginning only, because a count may follow the words. After he has accepted, the
  // text must be exactly 合作邀请, with no count left.
  await colleague.getByRole('button', { name: /^合作邀请/ }).click();
  await colleague.getByRole('tab', { name: '我收到的' }).click();
  await expect(colleague.getByText('黄明辉').locator('visible=true').first()).toBeVisible();
  await press(colleague, '同意');
  await expect(colleague.getByText('您已接受邀请')).toBeVisible();
  await colleague.goBack();
  await expect(colleague.getByRole('button', { name: /^合作邀请/ })).toHaveText('合作邀请');
});

test('a customer from a live stream is followed up, and a viewing order is accepted', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openTab(page, '跟进');
  // A locator is looked up anew at each use, so this one still reads the first row after the
  // follow-up and shows its new state.
  const state = page.getByText(/^经纪人/).first();
  await expect(state).toHaveText('经纪人未跟进');
  await page.getByRole('button', { name: '写跟进' }).first().click();
  await press(page, '保存');
  // An empty follow-up is refused and the form stays open for the text.
  await expect(page.getByText('请输入跟进内容')).toBeVisible();
  await page.getByPlaceholder('请输入详细跟进').fill('约好周六看房');
  await press(page, '保存');
  await expect(page.getByText('添加成功')).toBeVisible();
  await expect(state).toHaveText('经纪人已跟进');
  await state.click();
  await expect(page.getByText('[跟进]约好周六看房')).toBeVisible();

  await openScreen(page, 'TmallOrderPage');
  await page.getByRole('button', { name: '接单' }).first().click();
  await press(page, '确认');
  await expect(page.getByText('接单成功')).toBeVisible();
  await page.getByRole('button', { name: '拨打电话' }).first().click();
  // The customer is reached through a 95013 number.
  await expect(page.getByText(/^当前客源手机号：95013/)).toBeVisible();
});
