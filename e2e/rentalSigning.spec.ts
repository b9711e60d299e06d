/*
 * Follows leases through online signing, from the draft over preview and sending to the review of
 * the papers. Leases and houses are picked from a world built here, by their state, and then
 * opened in the app by id and number. Much of it is about what must not get lost: faults refuse,
 * delay or lose an answer, and two phones change the same lease in turn. The order of steps
 * matters, since each save or send decides what the next screen may offer.
 */
import { BFF_API } from '@/core/api';
import { CONTRACT_STATUS } from '@/core/contractStatus';
import { hasConsumerAccount } from '../server/world/contractSigning';
import { statusOf } from '../server/world/contracts';
import { HOUSE_STATUS } from '../server/world/houses';
import { World } from '../server/world/world';
import { expect, openScreen, test } from './app';
import { beginLease, button, choose, chooseTerm, enterParty, field, fill } from './leaseForms';

const world = new World();
/**
 * A house must be on the market and unprotected to be picked; each region has its own.
 */
const houseIn = (region: string) =>
  world.housesOf('rent', region).find(({ status, isProtected }) => status === HOUSE_STATUS.onMarket && !isProtected)!;

/**
 * Together 1999.99, one cent short of 2000, which is half of the rent of 4000 that goes in with
 * them.
 */
const half = { 出租方支付居间代理费: '1000', 承租方支付居间代理费: '999.99' };

test('an agent who knows the house drafts a lease in all its terms, reads it and sends it', async ({
  openAs,
  platform,
}) => {
  const house = houseIn('sz');
  const page = await openAs('luyuan');
  await openScreen(page, 'HouseDetail', { id: house.id, kind: 'RentList' });
  await beginLease(page, house);
  await choose(page, /^合同模式/, '定制合同模式');
  await choose(page, /^签约模版/, '合同（合租）');
  await button(page, '下一步').click();

  await button(page, '下一步(租约详情)').click();
  // Going on with an empty form is refused and names the first missing entry.
  await expect(page.getByText('请输入出租方姓名')).toBeVisible();
  await enterParty(page, '出租方信息', '张建国', '13800000001');
  await enterParty(page, '承租方信息', '李思敏', '13800000002');
  await button(page, '返回').click();
  // Going back asks first, as there are unsaved entries; declining must leave them in place.
  await page.getByText('取消', { exact: true }).last().click();
  await platform.fault({ path: BFF_API.ADD_RENT_CONTRACT, how: 'refuse' });
  await button(page, '保存').click();
  // After the refusal the button is offered again: the entries still count as unsaved.
  await expect(button(page, '保存')).toBeEnabled();
  await button(page, '下一步(租约详情)').click();

  await button(page, '关闭提示').click();
  await choose(page, /^房屋行政区/, '姑苏区');
  await choose(page, /^房屋所在区域/);
  await fill(page, {
    房屋地址: '星湖街1号1幢101室',
    房屋面积: '89.5',
    房屋所有权人: '张建国',
    租赁用途: '居住',
    居住人数: '2',
    最多可居住人数: '4',
    房屋交付条件: '打扫干净',
    租金标准: '4000',
    各期租金支付日期: '每月5日',
    押金: '4000',
    ...half,
  });
  await page.getByRole('radio', { name: '否' }).click();
  await chooseTerm(page);
  for (const row of [/^租金支付方式/, /^出租方支付方式/, /^承租方支付方式/, '押', '付']) await choose(page, row);
  await button(page, /^承租方承担费用项目/).click();
  await page.getByRole('checkbox', { name: '水费' }).click();
  await button(page, '保存').click();
  await expect(page.getByText('水费')).toBeVisible();

  await button(page, '预览/生成合同').click();
  await expect(page.getByText('请输入提前退租告知天数')).toBeVisible();
  // `all` takes the boxes present at this moment without waiting for more. The message awaited
  // above makes sure that the form is there.
  for (const box of await page.getByLabel(/^请输入.*(天数|月数)$/).all()) await box.fill('1');
  await button(page, '预览/生成合同').click();
  await expect(page.getByText('租赁合同佣金和必须大于等于标准价的50%')).toBeVisible();
  // 1000 and 1000 make 2000, just enough for the preview that 1999.99 did not get.
  await fill(page, { 承租方支付居间代理费: '1000' });
  await button(page, '预览/生成合同').click();
  await expect(page.getByText('合同预览')).toBeVisible();

  await button(page, '上一步').click();
  await button(page, '上一步').click();
  await expect(field(page, '姓名').nth(1)).toHaveValue('李思敏');
  // Index 1 is the tenant, as the landlord's name comes first. Being in view without any scrolling
  // by the test shows that the form kept its place.
  await expect(field(page, '姓名').nth(1)).toBeInViewport();
  await button(page, '下一步(租约详情)').click();
  await expect(field(page, '租金标准')).toHaveValue('4000');
  await button(page, '预览/生成合同').click();
  await button(page, '签章发送给客户').click();
  await button(page, '发送').click();
  await expect(page.getByText('发送成功')).toBeVisible();
  await button(page, '签署进度').click();
  await expect(page.getByText('在线签约未完成')).toBeVisible();
  await button(page, '关闭提示').click();
  await button(page, '知道了').click();

  await button(page, '修改').click();
  await expect(field(page, '姓名').first()).toHaveValue('张建国');
  await field(page, '英文名').first().fill('Zhang');
  await button(page, '保存').click();
  // The lease is already out for signing, so a change voids the signatures and has to be
  // confirmed.
  await expect(page.getByText('所有人须重新签署')).toBeVisible();
  // The answer to this save gets lost, so the phone cannot know how it ended. Saving the same
  // change once more has to succeed and not be taken for a clash with someone else.
  await platform.fault({ path: BFF_API.ADD_RENT_CONTRACT, how: 'lose' });
  await button(page, '继续保存').click();
  await expect(page.getByText('正在保存')).toBeHidden();
  await button(page, '保存').click();
  await expect(page.getByText('操作成功')).toBeVisible();
  await field(page, '英文名').first().fill('Zhang J');
  await button(page, '保存').click();
  // Disabled means that nothing is left to save, so going back asks no question this time.
  await expect(button(page, '保存')).toBeDisabled();
  await button(page, '返回').click();
  await expect(page.getByText('合同进度')).toBeVisible();
  await button(page, '返回').click();
  await expect(button(page, '更多')).toBeVisible();
});

test('in another city a lease is drafted for a colleague to sign', async ({ openAs, platform }) => {
  const house = houseIn('wx');
  // The city changes before the app opens, which leaves the house from `sz` outside the current
  // city and the one from `wx` inside it.
  await platform.changeCity('luyuan', 'wx');
  const page = await openAs('luyuan');
  await openScreen(page, 'HouseDetail', { id: houseIn('sz').id, kind: 'RentList' });
  await button(page, '更多').click();
  await button(page, '在线签约').click();
  await expect(page.getByText('该房源不在当前城市')).toBeVisible();
  await openScreen(page, 'RentOnlineSignContractVerify', { houseId: house.id, houseCode: house.code });
  await button(page, /^客源编号/).click();
  // The customer depends on the agent, so the choice is refused until a colleague has been picked.
  await expect(page.getByText('请先选择经纪人')).toBeVisible();
  await button(page, /^经纪人/).click();
  await page.getByText('经纪人门店：蠡湖店').first().click();
  await button(page, /^客源编号/).click();
  await page
    .getByText(/^客源编号：/)
    .first()
    .click();
  await expect(page.getByText('定制合同模式')).toBeVisible();
  await button(page, '下一步').click();
  await enterParty(page, '出租方信息', '张建国', '13800000001');
  await button(page, '保存').click();
  await expect(page.getByText('操作成功')).toBeVisible();
  await expect(button(page, '保存')).toBeDisabled();
});

test('a lease in the simple form ends in the list of contracts, and none is lost when it does not load', async ({
  openAs,
  platform,
}) => {
  // A single step means that the lease was drafted and has gone no further.
  const draft = world.contracts.find(
    ({ kind, agent, steps }) => kind === 'rent' && agent.loginName === 'luyuan' && steps.length === 1,
  )!;
  const page = await openAs('luyuan');
  await platform.fault({ path: BFF_API.GET_RENT_SIGNED_CONTRACT_DETAIL, how: 'refuse' });
  await openScreen(page, 'EditRentOnlineSignContractCustomerInfo', {
    houseId: draft.house.id,
    houseCode: draft.house.code,
    contractNo: draft.number,
    contractId: draft.id,
    contractMode: 2,
  });
  // While the lease is not loaded there is no way on, so an empty form cannot take the place of
  // what is stored.
  await expect(button(page, '下一步(租约详情)')).toBeDisabled();
  await page.getByText('加载失败，点击重新加载').click();
  await expect(field(page, '姓名').first()).toHaveValue(draft.parties[0].name);
  // The form of the other mode has fields for an English name. Checked after a name has appeared,
  // as an unloaded page would have none either.
  await expect(field(page, '英文名')).toHaveCount(0);
  await page.setViewportSize({ width: 360, height: 480 });
  await field(page, '联系电话').first().press('Enter');
  // Typed into whatever has the focus, at 100 ms a character. Enter has to move it from the phone
  // number to the address, and it has to stay there for all three characters, even on this small
  // screen.
  await page.keyboard.type('后门进', { delay: 100 });
  await expect(field(page, '通讯地址').first()).toHaveValue(/后门进/);
  await button(page, '下一步(租约详情)').click();
  await button(page, '关闭提示').click();
  await fill(page, { 房屋地址: '星湖街1号' });
  // Details asked for from here on arrive three seconds late, when the agent may have moved on.
  // The address entered before must still be there after going back and forth.
  await platform.fault({ path: BFF_API.GET_RENT_SIGNED_CONTRACT_DETAIL, how: 'delay', ms: 3000 });
  await button(page, '保存').click();
  await expect(page.getByText('操作成功')).toBeVisible();
  await button(page, '上一步').click();
  await field(page, '联系电话').first().fill('13800000001');
  await button(page, '下一步(租约详情)').click();
  await expect(field(page, '房屋地址')).toHaveValue('星湖街1号');
  await button(page, '生成合同').click();
  await expect(page.getByRole('heading', { name: '租赁合同' })).toBeVisible();
  await expect(page.getByText('在线签约')).toHaveCount(0);
});

test('neither phone undoes, or sends unread, what the other has changed', async ({ openPhone }) => {
  // This draft does get sent at the end, so besides having a single step it is picked with parties
  // that all pass `hasConsumerAccount`.
  const draft = world.contracts.find(
    ({ kind, agent, steps, parties }) =>
      kind === 'rent' &&
      agent.loginName === 'luyuan' &&
      steps.length === 1 &&
      parties.every(({ phone }) => hasConsumerAccount(phone)),
  )!;
  const [{ page: older }, { page: newer }] = [await openPhone('luyuan'), await openPhone('luyuan')];
  const names = { contractNo: draft.number, contractId: draft.id, contractMode: 1 };
  // Both phones load the lease before either changes it, so they start from the same state.
  for (const page of [older, newer]) await openScreen(page, 'EditRentOnlineSignContractLeaseInfo', names);
  await button(older, '关闭提示').click();
  await button(newer, '关闭提示').click();
  // Remembered as the value from before any change; two later checks compare with it.
  const rent = await field(older, '租金标准').inputValue();
  await button(older, '预览/生成合同').click();
  await expect(button(older, '签章发送给客户')).toBeVisible();

  const change = () => fill(newer, { 租金标准: '9999', 出租方支付居间代理费: '5000', 承租方支付居间代理费: '5000' });
  await change();
  await button(newer, '预览/生成合同').click();
  // The older phone's preview has counted as a change of the lease. The newer one, which still
  // builds on the state before, is turned back and shown the stored rent in place of its 9999.
  await expect(newer.getByText('合同已被修改，请在最新内容上重新填写')).toBeVisible();
  await expect(field(newer, '租金标准')).toHaveValue(rent);
  // Entered again on the latest content, the same change passes. The fees make 10000, above half
  // of 9999. From here on the preview on the older phone is out of date.
  await change();
  await button(newer, '预览/生成合同').click();
  await expect(button(newer, '签章发送给客户')).toBeVisible();

  await button(older, '签章发送给客户').click();
  let bringPaper = () => {};
  // The function given to a promise runs at once, so `bringPaper` is the real release before the
  // route below can be met.
  const paper = new Promise<void>((resolve) => {
    bringPaper = resolve;
  });
  // Holds back the pages of the contract, to look at the screen between the refusal and the
  // arrival of the new paper.
  await older.route('**/img/upload-*', async (route) => {
    await paper;
    await route.continue();
  });
  await button(older, '发送').click();
  await expect(older.getByText('合同已被修改，请核对后重新发送')).toBeVisible();
  // The message above is already there, so this is no matter of waiting: sending has stopped
  // before the signers are chosen.
  await expect(older.getByText('选择合同签署人')).toHaveCount(0);
  // Sending stays closed until the changed paper can be seen; only `bringPaper` opens it again.
  await expect(button(older, '签章发送给客户')).toBeDisabled();
  bringPaper();
  await expect(button(older, '签章发送给客户')).toBeEnabled();
  await button(newer, '签章发送给客户').click();
  await button(newer, '发送').click();
  await expect(newer.getByText('发送成功')).toBeVisible();

  await button(older, '上一步').click();
  // The form of the older phone still holds the old rent, although 9999 has been sent for signing
  // meanwhile. The save that follows therefore starts from an outdated state.
  await expect(field(older, '租金标准')).toHaveValue(rent);
  await fill(older, { 房屋交付条件: '打扫干净' });
  await button(older, '保存').click();
  await expect(older.getByText('合同已发送签署，再次保存后已有签名全部失效')).toBeVisible();
  // The save was turned back and the form took over the latest content, so the rent is now 9999
  // and there is nothing to save until something is entered again.
  await expect(field(older, '租金标准')).toHaveValue('9999');
  await expect(button(older, '保存')).toBeDisabled();
  await fill(older, { 房屋交付条件: '打扫干净' });
  await button(older, '保存').click();
  await expect(older.getByText('所有人须重新签署')).toBeVisible();
  // Declined, so the lease stays as it was sent, with its signatures valid.
  await button(older, '取消').click();

  // This list is handed to the screen as it was before the sending, so it still names the lease as
  // unsigned.
  const listData = [{ ...names, customerNo: draft.customer.no }];
  await openScreen(older, 'RentNotSignedContractList', { houseId: draft.house.id, listData });
  await older.getByText(draft.number).locator('visible=true').click();
  await expect(older.getByText('该合同已发送签署或已失效')).toBeVisible();
  // The tap reveals that the lease has moved on, and the outdated entry has to leave the list,
  // which held no other.
  await expect(older.getByText('暂无待签署的合同')).toBeVisible();
});

test('a form shows the lease that was opened last, and loses nothing to a slow or a lost answer', async ({
  openAs,
  platform,
}) => {
  // Two different drafts are needed, to tell whose data the form shows.
  const [first, second] = world.contracts.filter(
    ({ kind, agent, steps }) => kind === 'rent' && agent.loginName === 'luyuan' && steps.length === 1,
  );
  const page = await openAs('luyuan');
  const names = { houseId: first.house.id, contractNo: first.number, contractId: first.id };
  await openScreen(page, 'EditRentOnlineSignContractCustomerInfo', names);
  await expect(field(page, '姓名').first()).toHaveValue(first.parties[0].name);
  const listData = [{ contractNo: second.number, customerNo: second.customer.no }];
  // The form of the first lease has been opened before this, and its data must not show up when
  // the second is chosen from the list.
  await openScreen(page, 'RentNotSignedContractList', { houseId: second.house.id, listData });
  await page.getByText(second.number).locator('visible=true').click();
  await expect(field(page, '姓名').first()).toHaveValue(second.parties[0].name);

  await button(page, '下一步(租约详情)').click();
  await button(page, '关闭提示').click();
  // The save takes 1.5 seconds, which leaves time to type on while it runs.
  await platform.fault({ path: BFF_API.ADD_RENT_CONTRACT, how: 'delay', ms: 1500 });
  await fill(page, { 租金标准: '4100' });
  await button(page, '保存').click();
  await expect(page.getByText('正在保存')).toBeVisible();
  await fill(page, { 租金标准: '4200' });
  await expect(page.getByText('操作成功')).toBeVisible();
  // The save was begun with 4100. Its answer must not set the field back to that, since 4200 was
  // typed meanwhile.
  await expect(field(page, '租金标准')).toHaveValue('4200');

  await platform.fault({ path: BFF_API.ADD_RENT_CONTRACT, how: 'lose' });
  await button(page, '保存').click();
  await expect(page.getByText('正在保存')).toBeHidden();
  await button(page, '上一步').click();
  // The lost answer leaves the change counted as unsaved, so leaving the step has to be confirmed.
  await button(page, '确认').click();
  await field(page, '通讯地址').first().fill('星湖街1号');
  await button(page, '保存').click();
  // The save passes even though the fate of the one before is unknown: the phone's own lost save
  // must not count as another's change.
  await expect(page.getByText('操作成功')).toBeVisible();
});

test('a lease that all have signed on their phones goes on to the review of its papers', async ({ openPhone }) => {
  // The last step must still be `sealed` while each signature has its time, so all have signed but
  // the agent has not confirmed it. Leases without online signing drop out, as `signing` is then
  // undefined.
  const signed = world.contracts.find(
    ({ kind, agent, signing, steps }) =>
      kind === 'rent' &&
      agent.loginName === 'luyuan' &&
      steps.at(-1)!.step === 'sealed' &&
      signing?.signatures.every(({ at }) => at),
  )!;
  const { page: agent } = await openPhone('luyuan');
  await openScreen(agent, 'LContractDetail', { id: signed.id, contractType: '租赁' });
  await button(agent, '预览合同').click();
  await button(agent, '确认签署完成').click();
  await expect(agent.getByText('操作成功')).toBeVisible();
  await button(agent, '返回').click();
  await expect(agent.getByText('主体合同.pdf')).toBeVisible();

  // Opened only after the agent's confirmation, so the list is loaded with the lease already in
  // it.
  const { page: reviewer } = await openPhone('xionghui');
  await openScreen(reviewer, 'RentContractList');
  // Compares the whole text of the first entry, so the lease has to stand at the top and not
  // merely somewhere in the list.
  await expect(reviewer.getByText(/^合同编号 /).first()).toHaveText(`合同编号 ${signed.number}`);
});

test('a manager follows a lease that its agent has sent, and is not offered to change it', async ({ openAs }) => {
  // Sent but not finished: `signing` exists and the status is still the sealed one.
  const sent = world.contracts.find(
    (contract) =>
      contract.kind === 'rent' &&
      contract.agent.loginName === 'luyuan' &&
      contract.signing &&
      statusOf(contract) === CONTRACT_STATUS.sealed,
  )!;
  const page = await openAs('zhoumin');
  await openScreen(page, 'RentOnlineSignContractPreviewPdf', {
    contractId: sent.id,
    contractNo: sent.number,
    lookModel: 'progress',
    notGuide: true,
  });
  // Awaited first, because the two checks for absence below would also pass on a page that is
  // still loading.
  await expect(button(page, '签署进度')).toBeVisible();
  await expect(button(page, '修改')).toHaveCount(0);
  await expect(button(page, '确认签署完成')).toHaveCount(0);
});
