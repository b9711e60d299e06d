/*
 * Carries one house from its entry through survey, sale contract, approval and signing to the
 * split of the fee, with a separate phone for each person. Two values tie the stages together: the
 * house code, read after the entry, and the contract number, read by the reviewer. The order is
 * fixed, as each stage works on what the one before it left on the server.
 */
import { hasConsumerAccount } from '../server/world/contractSigning';
import { World } from '../server/world/world';
import { button, expect, openScreen, openTab, test, text } from './app';
import { passSplit, sendSale, signOnPhones } from './dealSteps';
import { enterHouse, tap } from './houseForms';
import { bookTomorrow, shoot } from './surveySteps';

const world = new World();
/**
 * The world built here only serves to look up a customer. His number is later sent to the
 * platform, so both must know the same customers.
 */
const buyer = world.customers.find(
  ({ maintainerId, phones, isInvalid }) =>
    maintainerId === world.account('luyuan')!.id && !isInvalid && hasConsumerAccount(phones[0]),
)!;

test('a house goes from its entry to the split of its fee', async ({ openPhone, platform }) => {
  // Four people take part, each with a phone of his own.
  test.slow();
  const { page: agent } = await openPhone('luyuan');
  await openTab(agent, '房源');
  const newest = await enterHouse(agent, '366');
  await newest.click();
  const code = (await text(agent, /^房源编号：/).innerText()).replace('房源编号：', '');

  await button(agent, '更多').click();
  // Closed before the survey and open after it: the same button is looked at again once the
  // photographer is done.
  await expect(button(agent, '业主面访')).toBeDisabled();
  await button(agent, '预约实勘').click();
  await tap(agent, '普通实勘');
  await bookTomorrow(agent);

  const { page: photographer } = await openPhone('bailuming');
  await shoot(photographer, '普通实勘', code);
  await platform.finishSurvey('bailuming');
  await button(agent, '返回').click();
  await newest.click();
  await button(agent, '更多').click();
  await expect(button(agent, '业主面访')).toBeEnabled();

  await platform.drawUpSale('luyuan', { house: code, customer: buyer.no, price: 360 });
  const { page: reviewer } = await openPhone('xionghui');
  await openTab(reviewer, '合同');
  // The number is read before the approval, because the contract leaves this list with it.
  const number = (
    await text(reviewer, /^合同编号 /)
      .first()
      .innerText()
  ).replace('合同编号 ', '');
  await button(reviewer, '审核').first().click();
  await button(reviewer, '通过').click();
  await expect(text(reviewer, `合同编号 ${number}`)).toHaveCount(0);

  await openScreen(agent, 'LContractList');
  await text(agent, `合同编号 ${number}`).click();
  await sendSale(agent);
  await signOnPhones(agent, platform);
  await button(agent, '确认签署完成').click();
  await expect(agent.getByText('操作成功')).toBeVisible();

  const { page: manager } = await openPhone('fumingyuan');
  await passSplit(manager, `买卖合同：${number}`);
});
