/*
 * Walks an agent through collecting one rental's fee in three payments and checks that sums and
 * offers agree afterwards. The contract number read from the payment screen links the app to the
 * platform, which plays the payer of that contract. The steps build on each other: a payment needs
 * a code that was produced before, and the total is compared with the notices of all three
 * payments.
 */
import { DEFAULT_API } from '@/core/api';
import { button, expect, openScreen, test, text } from './app';

test('an agent collects the fee of a rental in parts, until its list offers that no more', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'RentContractList');
  const offers = button(page, '收代理费');
  await offers.first().waitFor();
  // Counted after the first offer is shown, because count() does not wait; the last line of the
  // test compares with it.
  const offered = await offers.count();
  await offers.first().click();
  await button(page, '生成收款码').click();

  const code = page.getByLabel('收款码').locator('img');
  const contractNo = await text(page, /^ZL\d+$/).innerText();
  const first = await code.getAttribute('src');
  const price = await text(page, /^¥/).innerText();
  const change = async (amount: string) => {
    await button(page, '修改金额').click();
    await page.getByLabel('金额', { exact: true }).fill(amount);
    await button(page, '确定').click();
  };
  await change('9999999');
  await expect(text(page, '超出支付金额')).toBeVisible();
  // Set after the excessive amount was turned down, so that the refusal meets the next valid
  // change.
  await platform.fault({ path: DEFAULT_API.POST_CONTRACT, how: 'refuse' });
  await change('100');
  await expect(text(page, '系统繁忙')).toBeVisible();
  await expect(text(page, /^¥/)).toHaveText(price);
  // The image source tells whether the code was replaced; a refused change must leave it and the
  // price alone.
  await expect(code).toHaveAttribute('src', String(first));
  await change('100.5');
  await expect(text(page, '¥100.5')).toBeVisible();
  await platform.payFee(contractNo);
  await button(page, '返回').click();
  await expect(text(page, '+100.5 收款成功')).toBeVisible();

  for (const payer of ['客户', '业主']) {
    await button(page, '继续收款').click();
    await expect(page.getByRole('radio', { name: payer, checked: true })).toBeVisible();
    await button(page, '生成收款码').click();
    await expect(code).toBeVisible();
    await platform.payFee(contractNo);
    await button(page, '返回').click();
    await expect(text(page, /收款成功$/)).toBeVisible();
  }
  await button(page, '返回合同详情').click();
  await button(page, '查看收款记录').click();
  await expect(text(page, '收款到账通知')).toHaveCount(3);
  // Cuts off the ¥ before the conversion, so "¥100.5" becomes 100.5.
  const amounts = (await text(page, /^¥/).allInnerTexts()).map((each) => Number(each.slice(1)));
  const total = amounts.reduce((sum, amount) => sum + amount, 0);
  await expect(text(page, /^\+/)).toHaveText(`+${total}`);

  await button(page, '返回').click();
  await button(page, '返回').click();
  await expect(text(page, `合同编号 ${contractNo}`)).toBeVisible();
  await expect(offers).toHaveCount(offered - 1);
});
