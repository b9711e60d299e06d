/*
 * Checks contracts from three sides: the reviewer who refuses or passes them, the agent who
 * searches his own, and the manager who looks for a sale of his agent. A contract is remembered by
 * the number shown on its row, read before the action and looked up again afterwards. The last
 * test draws up its sale directly on the platform, with a house and a customer picked from a world
 * built inside the test.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { HOUSE_STATUS } from '../server/world/houses';
import { World } from '../server/world/world';
import { button, expect, openScreen, openTab, tab, test, text } from './app';

/**
 * Screens further down the stack can stay in the page, so hidden numbers are left out.
 */
const numbers = (page: Page) => page.getByText(/^合同编号 /).locator('visible=true');

test('a reviewer sends a sale back with a reason, and passes the papers of a rental once he has seen them', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('xionghui');
  await openTab(page, '合同');
  // Read before the review, because the row leaves this tab once the contract is refused.
  const refused = await numbers(page).first().innerText();
  await button(page, '审核').first().click();
  await expect(page.getByText('合同预览', { exact: true })).toBeVisible();
  await button(page, '驳回').click();
  await button(page, '提交').click();
  await expect(page.getByText('请输入驳回信息')).toBeVisible();
  await page.getByPlaceholder('请输入驳回原因').fill('缺少共有人签名');
  await button(page, '提交').click();
  await expect(page.getByText('已驳回').locator('visible=true').first()).toBeVisible();
  await expect(page.getByText('合同预览', { exact: true })).toBeHidden();
  // Position decides here: a row on the neighbouring tab can be in the page and still lie outside
  // the viewport.
  await expect(page.getByText(refused, { exact: true })).not.toBeInViewport();
  await tab(page, '已处理').click();
  await expect(page.getByText(refused, { exact: true })).toBeInViewport();

  await openScreen(page, 'RentContractList');
  // The button belongs to the rental list. Waiting for it keeps the next line from reading a
  // number off the sales list.
  await button(page, '备件信息审核').first().waitFor();
  const passed = await numbers(page).first().innerText();
  await platform.fault({ path: DEFAULT_API.GET_CONTRACT_PHOTO, how: 'refuse' });
  await button(page, '备件信息审核').first().click();
  await expect(page.getByText('加载失败，点击重新加载').locator('visible=true')).toBeVisible();
  // Without the papers there is nothing to judge, so 通过 must be absent until the second attempt
  // has loaded them.
  await expect(button(page, '通过')).toHaveCount(0);
  await page.getByText('加载失败，点击重新加载').locator('visible=true').click();
  await page.getByText('出租方备件').click();
  await expect(page.getByText('房屋所有权证 / 房屋共有权证')).toBeVisible();
  await button(page, '通过').click();
  await expect(page.getByText('已通过', { exact: true }).last()).toBeVisible();
  await tab(page, '已处理').click();
  await expect(page.getByText(passed, { exact: true }).last()).toBeInViewport();
});

test('an agent finds his contracts by state and text, and reads what a deposit has become', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'LContractList');
  await button(page, '筛选').click();
  await page.getByText('起草中', { exact: true }).first().click();
  await button(page, '确定').click();
  const drafts = page.getByText('起草中', { exact: true }).locator('visible=true');
  await expect(drafts.first()).toBeVisible();
  // Each number shown must come with a draft label, for instance 6 and 6. The two counts are taken
  // one after the other while the list may still change, hence the poll. The visible draft above
  // rules out a match of 0 and 0.
  await expect.poll(async () => (await numbers(page).count()) - (await drafts.count())).toBe(0);
  const wanted = await numbers(page).last().innerText();
  await button(page, '搜索').click();
  await page.getByPlaceholder(/^合同编号/).fill(wanted.replace('合同编号 ', ''));
  await page.keyboard.press('Enter');
  // The list form of the check demands exactly one row, so a search that lets other contracts
  // through fails.
  await expect(numbers(page)).toHaveText([wanted]);

  await openScreen(page, 'DepositContractList');
  await button(page, '筛选').click();
  await page.getByText('转合同', { exact: true }).last().click();
  await button(page, '确定').click();
  await expect(page.getByText('签约中').locator('visible=true')).toHaveCount(0);
  await page.getByText('转合同', { exact: true }).locator('visible=true').first().click();
  await tab(page, '合同进度').click();
  await button(page, '查看合同').click();
  await expect(page.getByText('合同预览', { exact: true })).toBeVisible();
  // An agent reaches the same preview as a reviewer, but without the power to pass the contract.
  await expect(button(page, '通过')).toHaveCount(0);
});

test('a manager finds the sale of an agent whose app stands in another role', async ({ openPhone, platform }) => {
  // Nothing is fetched from the platform here. The house code and customer number are sent to it
  // later, so both worlds must come out alike.
  const world = new World();
  const house = world.housesOf('trade', 'sz').find(({ status }) => status === HOUSE_STATUS.onMarket)!;
  // The customer has to be one whom this agent looks after and who is still valid.
  const buyer = world.customers.find(
    ({ maintainerId, isInvalid }) => maintainerId === world.account('luyuan')!.id && !isInvalid,
  )!;
  const { page: agent } = await openPhone('luyuan');
  await openScreen(agent, 'ChooseRole');
  await button(agent, '下一步').click();
  await text(agent, '公共角色').click();
  await agent.getByRole('radio', { name: '直播主播' }).click();
  await button(agent, '确定').click();
  // The sale is drawn up only after the new role is in place; the other way round it would not
  // test a sale made under another role.
  await expect(text(agent, '角色选择')).toHaveCount(0);
  await platform.drawUpSale('luyuan', { house: house.code, customer: buyer.no, price: 360 });

  const { page: manager } = await openPhone('zhoumin');
  await openScreen(manager, 'LContractList');
  // The newest sale is expected on top, and the house code proves that it is the right one.
  await numbers(manager).first().click();
  await expect(text(manager, house.code)).toBeVisible();
});
