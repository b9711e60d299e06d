/*
 * Checks the page of a single house, for the agent who maintains it and for a colleague of another
 * store. `houseOf` asks the backend for a house that suits a query, so its number, code and price
 * are known in advance. The first test uses up its house: address, note and price come before the
 * status, because afterwards the page can't be viewed any more. The second goes from one house to
 * another and back, and looks for traces of the wrong one.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import type { HouseListItem } from '@/services/houseRows';
import { expect, openScreen, openTab, test } from './app';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).last();

/** The first house on the market that the list gives for a query. */
async function houseOf(page: Page, session: Record<string, unknown>, query: object): Promise<HouseListItem> {
  // `query` is spread last and so can replace the defaults: with a size of 1, { page: 2 } gives
  // the second house of the same list.
  const reply = await page.request.post(`/gateway${DEFAULT_API.PREOWNED_LIST}`, {
    headers: { Authorization: `Bearer ${session.UserToken}`, region: 'sz' },
    data: { page: 1, size: 1, houseStatus: 4, ...query },
  });
  return (await reply.json()).data.data[0];
}

test('the maintainer looks up the address, notes what was said, changes the price and takes the house off the market', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openTab(page, '房源');
  await page.locator('[data-row]').filter({ hasText: '元/m²' }).first().click();
  await expect(page.getByText(/^房源编号：SZ/)).toBeVisible();
  await button(page, '返回').click();

  // The first row of the list may be anybody's house. What follows needs one that luyuan
  // maintains, so it is asked for by role.
  const house = await houseOf(page, await platform.session('luyuan'), { roleType: '1' });
  await openScreen(page, 'HouseDetail', { id: house.id, kind: 'PreOwnedList' });
  await button(page, '物业地址').click();
  await expect(page.getByText('房源物业地址', { exact: true })).toBeVisible();
  await button(page, '关闭').click();
  const note = page.getByPlaceholder('请输入跟进内容');
  // Six characters, where at least 15 are asked for; the later text has 18 and passes.
  await note.fill('业主周末在家');
  await button(page, '提交').click();
  await expect(page.getByText('请输入详细跟进内容(最少15字)')).toBeVisible();
  // One step back must not cost the agent the draft: the field still holds what was typed.
  await page.goBack();
  await expect(note).toHaveValue('业主周末在家');
  await note.fill('业主周末在家，可以看房，提前半天联系');
  await button(page, '提交').click();
  await expect(note).toBeHidden();
  await expect(page.getByText('业主周末在家，可以看房，提前半天联系')).toBeVisible();

  await button(page, '更多').click();
  await button(page, '调整价格').click();
  // A price of 0 is treated like an empty field and not as a number that could be saved.
  await page.getByLabel('价格').fill('0');
  await button(page, '确定').click();
  await expect(page.getByText('请填写价格')).toBeVisible();
  await page.getByLabel('价格').fill('123.5');
  await button(page, '确定').click();
  await expect(page.getByText('123.5万', { exact: true })).toBeVisible();

  await button(page, '更多').click();
  await button(page, '房源状态').click();
  await page.getByRole('radio', { name: '暂缓出售' }).click();
  await button(page, '确定').click();
  await expect(page.getByText('申请提交成功,请等待对应人员审核!')).toBeVisible();
  // The address is withheld as soon as the request is sent, before anybody has approved it.
  await expect(button(page, '物业地址')).toBeHidden();
  await platform.endApproval('luyuan', { type: 4 });
  await openScreen(page, 'HouseDetail', { id: house.id, kind: 'PreOwnedList', fromMessage: 1 });
  await expect(page.getByText('此房源暂不支持查看详情')).toBeVisible();
});

test('a colleague of another store is sent to the maintainer, and another house leaves nothing of the first', async ({
  openPhone,
  platform,
}) => {
  const session = await platform.session('luyuan');
  const { page } = await openPhone('jiangxin');
  // Asked for with luyuan's session though the page is the colleague's: the house has to be
  // maintained by somebody other than the one who looks at it.
  const house = await houseOf(page, session, { roleType: '1' });
  await openScreen(page, 'HouseDetail', { id: house.id, kind: 'PreOwnedList' });
  await button(page, '联系业主').click();
  await expect(page.getByText('请联系该房源维护人')).toBeVisible();

  const other = await houseOf(page, session, { roleType: '1', page: 2 });
  // Uses the app's own navigation while the first house is still open. The function runs in the
  // browser and can't see the variables of the test, so the id is handed in as an argument.
  await page.evaluate((id) => {
    const { app } = window as unknown as { app: { NavigationService: { goPage(params: object, name: string): void } } };
    app.NavigationService.goPage({ id, kind: 'PreOwnedList' }, 'HouseDetail');
  }, other.id);
  await expect(page.getByText(`房源编号：${other.houseCode}`)).toBeVisible();
  await expect(page.getByText(`房源编号：${house.houseCode}`)).toBeHidden();
  // Checked after the other code is shown; earlier, the notice might just not have been cleared
  // yet.
  await expect(page.getByText('请联系该房源维护人')).toBeHidden();

  await openScreen(page, 'HouseDetail', { id: house.id, kind: 'PreOwnedList' });
  await button(page, '联系业主').click();
  await button(page, '在线联系').click();
  await expect(page.getByText('陆远').last()).toBeVisible();
  await expect(page.getByText('发送链接')).toBeVisible();
});
