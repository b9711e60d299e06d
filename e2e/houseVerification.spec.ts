/*
 * Proves a house to be genuine in two ways, by a call to the owner and by a code he reads out, and
 * follows a refused call back to the agent. Both tests count the open tasks first and expect one
 * less after the proof, so they do not depend on how many there are. What the owner would receive
 * is read from the platform's sink of messages.
 */
import type { Page } from '@playwright/test';
import { expect, openScreen, test } from './app';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const chooseWay = async (page: Page, name: string) => {
  await button(page, /^举证方式/).click();
  await page.getByText(name, { exact: true }).last().click();
  await page.getByText('确定', { exact: true }).last().click();
  // The row has to show the new way before the caller goes on, which proves that the wheel has
  // closed with the right value.
  await expect(button(page, /^举证方式/)).toContainText(name);
};

interface Sms {
  code?: string;
  link?: string;
}

test('a call that the manager refuses opens the task again, and the agent reads why', async ({
  openAs,
  openPhone,
  platform,
}) => {
  const agent = await openAs('luyuan');
  await openScreen(agent, 'HouseverificationList');
  const prove = agent.getByRole('button', { name: '去举证' });
  // count() does not wait. Without this line it could run before the list has loaded and give 0,
  // and the later comparison would be with -1.
  await prove.first().waitFor();
  const open = await prove.count();
  await prove.first().click();
  await agent.getByText('查看', { exact: true }).click();
  await expect(button(agent, /联系业主 : 95013/)).toBeVisible();
  // Messages may carry a code or a link, so the newest one with a link is looked for. Requesting
  // it completes the call, and the task leaves the list: of 5 open ones, 4 remain.
  const call = (await platform.sink<Sms>('sms')).findLast(({ link }) => link);
  await agent.request.get(call?.link ?? '');
  await button(agent, '关闭').click();
  await button(agent, '返回').click();
  await expect(prove).toHaveCount(open - 1);

  const { page: manager } = await openPhone('zhoumin');
  await openScreen(manager, 'HouseVoiceExamineList');
  await manager.getByRole('button', { name: '驳回' }).first().click();
  // Saved without a reason first, which must bring up the prompt and keep the form open.
  await button(manager, '保存').click();
  await expect(manager.getByText('请输入驳回原因', { exact: true }).last()).toBeVisible();
  await manager.getByRole('textbox', { name: '驳回原因' }).fill('业主没有确认价格');
  await button(manager, '保存').click();
  await expect(manager.getByText('保存成功')).toBeVisible();

  await openScreen(agent, 'HouseverificationList');
  // The reason stands in the list itself, and again in the history below, where the kind of proof
  // is put before it.
  await expect(agent.getByText('驳回原因：业主没有确认价格')).toBeVisible();
  await prove.first().click();
  await button(agent, /^驳回原因/).click();
  await expect(agent.getByText('历史驳回原因')).toBeVisible();
  await expect(agent.getByText('[语音业主验真驳回] 业主没有确认价格').last()).toBeVisible();
  await button(agent, '返回').click();
  await agent.getByText('查看', { exact: true }).click();
  // The call is offered once more, so the refused task can really be proved anew.
  await expect(button(agent, /联系业主 : 95013/)).toBeVisible();
});

test('the code that the owner reads out ends the task', async ({ openAs, platform }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'HouseverificationList');
  const prove = page.getByRole('button', { name: '去举证' });
  await prove.first().waitFor();
  const open = await prove.count();
  await prove.first().click();
  await chooseWay(page, '房源验证码验证');
  await button(page, '提交').click();
  await expect(page.getByText('请选择验证码')).toBeVisible();
  await button(page, '发送验证码').click();
  // The pattern takes 100 to 199 seconds, so the countdown must be seen near its start, before it
  // drops to two digits.
  await expect(button(page, /发送验证码\(1\d\ds\)/)).toBeVisible();
  // Here the newest message with a code counts, and those that only hold a link are passed over.
  const sent = (await platform.sink<Sms>('sms')).findLast(({ code }) => code);
  await page.getByRole('textbox', { name: '验证码' }).fill(sent?.code ?? '');
  await button(page, '提交').click();
  await expect(page.getByText('保存成功')).toBeVisible();
  await expect(prove).toHaveCount(open - 1);
});
