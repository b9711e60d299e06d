/*
 * Carries a lease from the questions about the house through contract, signature, approval and
 * split to the payment of both fees. The helpers of the lease forms do the entry, and the contract
 * number read afterwards links the agent, the reviewer, the manager and the payments. The agent's
 * page stays open on the contract all the while, so he can go on from there once the others are
 * done.
 */
import { HOUSE_STATUS } from '../server/world/houses';
import { World } from '../server/world/world';
import { button, expect, openScreen, tab, test, text } from './app';
import { passSplit } from './dealSteps';
import { beginLease, choose, chooseTerm, enterParty, fill } from './leaseForms';

/**
 * Takes the first house for rent that is on the market and not protected. The object is needed as
 * well as its id, because beginLease works out the answers from it.
 */
const house = new World()
  .housesOf('rent', 'sz')
  .find(({ status, isProtected }) => status === HOUSE_STATUS.onMarket && !isProtected)!;

test('a lease goes from its first entry to its whole fee', async ({ openPhone, platform }) => {
  const { page: agent } = await openPhone('luyuan');
  await openScreen(agent, 'HouseDetail', { id: house.id, kind: 'RentList' });
  await beginLease(agent, house);
  await choose(agent, /^合同模式/, '简约合同模式');
  await button(agent, '下一步').click();
  // Both sides use the simple form, in keeping with the contract mode chosen above.
  await enterParty(agent, '出租方信息', '张建国', '13800000001', true);
  await enterParty(agent, '承租方信息', '李思敏', '13800000002', true);
  await button(agent, '下一步(租约详情)').click();
  await button(agent, '关闭提示').click();
  await choose(agent, /^房屋行政区/, '姑苏区');
  await choose(agent, /^房屋所在区域/);
  await fill(agent, {
    房屋地址: '星湖街1号1幢101室',
    房屋面积: '89.5',
    租赁用途: '居住',
    租金标准: '4000',
    出租方支付居间代理费: '1000',
    承租方支付居间代理费: '1000',
  });
  await chooseTerm(agent);
  for (const row of ['押', '付']) await choose(agent, row);
  await button(agent, '生成合同').click();
  await expect(agent.getByRole('heading', { name: '租赁合同' })).toBeVisible();

  // The locator is kept for opening the contract later, the bare number for finding it on other
  // phones.
  const named = text(agent, /^合同编号 ZL/).first();
  const number = (await named.innerText()).replace('合同编号 ', '');

  // The newest message holds the link for signing. It opens in a second tab, so the agent's own
  // page is not left.
  const { link = '' } = (await platform.sink<{ link?: string }>('sms')).at(-1) ?? {};
  const desk = await agent.context().newPage();
  await desk.goto(link);
  await expect(desk.getByText('姑苏区星湖街1号1幢101室')).toBeVisible();
  // A click by role alone requires exactly one button on the page, and fails if there are more.
  await desk.getByRole('button').click();
  await expect(desk.getByText('签署完成，备件已提交审核')).toBeVisible();

  const { page: reviewer } = await openPhone('xionghui');
  await openScreen(reviewer, 'RentContractList');
  // The next step presses the first review button in the list, so the first contract has to be
  // this one.
  await expect(text(reviewer, /^合同编号 /).first()).toHaveText(`合同编号 ${number}`);
  await button(reviewer, '备件信息审核').first().click();
  await text(reviewer, '出租方备件').click();
  await button(reviewer, '通过').click();
  await expect(text(reviewer, `合同编号 ${number}`)).toHaveCount(0);

  const { page: manager } = await openPhone('fumingyuan');
  await passSplit(manager, `租赁合同：${number}`);

  await named.click();
  await tab(agent, '合同进度').click();
  await expect(button(agent, '查看')).toBeVisible();
  await button(agent, '收代理费').click();
  // The customer is preset first, and once he has paid, the owner. Each owes the 1000 entered in
  // the form, so the same amount is expected twice.
  for (const payer of ['客户', '业主']) {
    await expect(agent.getByRole('radio', { name: payer, checked: true })).toBeVisible();
    await button(agent, '生成收款码').click();
    await expect(agent.getByLabel('收款码').locator('img')).toBeVisible();
    // The payment arrives while the code is on the screen; going back then shows the receipt.
    await platform.payFee(number);
    await button(agent, '返回').click();
    await expect(text(agent, '+1000 收款成功')).toBeVisible();
    // Only the first payment leaves something to collect, so the second round ends without going
    // on.
    if (payer === '客户') await button(agent, '继续收款').click();
  }
  await button(agent, '返回合同详情').click();
  // With both shares paid there is nothing to collect, and the records take the place of the
  // button.
  await expect(button(agent, '收代理费')).toHaveCount(0);
  await expect(button(agent, '查看收款记录')).toBeVisible();
});
