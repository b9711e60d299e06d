/*
 * Takes a house that luyuan looks after through changes to photos, price, tags and portals, a
 * wrong floor plan and a meeting with the owner. `ownHouse` gets the house straight from the
 * backend, so that its name, area and price are known before a screen shows them. `openMore` and
 * `pickPhotos` do the steps that recur. What other people contribute, an approval or the owner's
 * scan, is played by `platform`, and comes after the app has made the request or shown the code
 * that it answers.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import type { HouseListItem } from '@/services/houseRows';
import { expect, openScreen, test } from './app';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();

/**
 * As it appears in `tags`. The tag test ticks 带车位 and needs a house without it.
 */
const PARKING = 6;

/** A house with photos that luyuan looks after; nobody has named its parking place yet. */
async function ownHouse(page: Page, session: Record<string, unknown>): Promise<HouseListItem> {
  // The server narrows by role and photos. Status and tag are checked here, among the 50 rows at
  // most that one page brings.
  const reply = await page.request.post(`/gateway${DEFAULT_API.PREOWNED_LIST}`, {
    headers: { Authorization: `Bearer ${session.UserToken}`, region: 'sz' },
    data: { page: 1, size: 50, houseStatus: 4, roleType: '1', hasSurvey: true },
  });
  const rows: HouseListItem[] = (await reply.json()).data.data;
  // A house without `tags` counts as not tagged. If none fits, the result is undefined in spite of
  // the `!`, and the test fails where it first uses the house.
  return rows.find(({ status, tags }) => status === 0 && !tags?.includes(PARKING))!;
}

/**
 * `button` takes the last match, so the entry is looked for in what the first tap has opened, even
 * if the page below has a button of the same name.
 */
async function openMore(page: Page, entry: string) {
  await button(page, '更多').click();
  await button(page, entry).click();
}

async function pickPhotos(page: Page, count: number) {
  const chooser = page.waitForEvent('filechooser');
  await button(page, '相册').click();
  // The same picture serves for all: a count of 2 hands over two files in one choice.
  await (await chooser).setFiles(Array(count).fill('src/images/logo.png'));
}

test('an agent changes photos and price of a house, and everybody sees them once they were passed', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  const house = await ownHouse(page, await platform.session('luyuan'));
  // Reached through a search and not opened directly, because the end of the test goes back to
  // this list and expects the new price in it.
  await openScreen(page, 'HomeSearchHouseResult', { kind: 1, searchText: house.name });
  const found = page.locator('[data-row]').filter({ hasText: `${house.area}` });
  await found.getByText(`${house.salePrice}万`, { exact: true }).first().click();

  await openMore(page, '修改实勘');
  await expect(button(page, '编辑图片')).toBeVisible();
  // `count` does not wait, so the line above makes sure that the editor is there. With 8 photos
  // before, 10 are expected after the upload.
  const count = await page.getByRole('radio', { name: '设为标题图' }).count();
  await button(page, /^上传实勘/).click();
  await pickPhotos(page, 2);
  await expect(page.getByRole('radio', { name: '设为标题图' })).toHaveCount(count + 2);
  // Leaving with unsaved photos raises a question, and 取消 stays on the page. The last photo, one
  // of those just added, can then become the title picture.
  await button(page, '返回').click();
  await button(page, '取消').click();
  await page.getByRole('radio', { name: '设为标题图' }).last().click();
  await page.getByText('功能间名称').first().click();
  await expect(page.getByText('请先选择功能间类型')).toBeVisible();
  // The entries keep the order in which they are written, and the type has to come first: without
  // it the name can't be chosen, as the hint above shows.
  for (const [level, room] of Object.entries({ 功能间类型: '储物', 功能间名称: '衣帽间' })) {
    await page.getByText(level, { exact: true }).first().click();
    await page.getByText(room, { exact: true }).last().click();
    await page.getByText('确定', { exact: true }).last().click();
  }
  await page.getByText('类型', { exact: true }).first().click();
  await expect(page.getByText('暂无可选类型')).toBeVisible();
  await button(page, '保存').click();
  await expect(page.getByText('保存成功')).toBeVisible();
  await expect(page.getByText('待审核')).toBeVisible();
  // The photos stay 待审核 until this is called; further down the mark is expected to be gone.
  await platform.endApproval('luyuan', { type: 12 });

  await openMore(page, '调价记录');
  await button(page, '调整价格').click();
  await expect(page.getByLabel('价格')).toHaveValue(String(house.salePrice));
  await page.getByLabel('价格').fill('88.5');
  await button(page, '确定').click();
  await expect(page.getByText(`${house.salePrice}万元 -> 88.5万元`)).toBeVisible();
  // Opened a second time to see that the form starts from the price just saved and not from the
  // one the page was loaded with.
  await button(page, '调整价格').click();
  await expect(page.getByLabel('价格')).toHaveValue('88.5');
  await button(page, '取消').click();
  await button(page, '返回').click();
  await expect(page.getByText('88.5万', { exact: true })).toBeVisible();
  await expect(page.getByText('待审核')).toBeHidden();
  await button(page, '返回').click();
  // `found` looks again at the rows now shown: the list has to carry the new price without a new
  // search.
  await expect(found.getByText('88.5万', { exact: true })).toBeVisible();
});

test('tags, code, portals and a wrong floor plan are seen to from the page of the house', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  const house = await ownHouse(page, await platform.session('luyuan'));
  await openScreen(page, 'HouseDetail', { id: house.id, kind: 'PreOwnedList' });

  await openMore(page, '房源标签');
  await button(page, '提交').click();
  await expect(page.getByText('请选择房源标签')).toBeVisible();
  await page.getByRole('checkbox', { name: '带车位' }).click();
  await button(page, '提交').click();
  await expect(page.getByPlaceholder('请输入备注说明，200字以内')).toBeHidden();

  await openMore(page, '同步房源');
  await page.getByRole('checkbox', { name: '安居通' }).click();
  await button(page, '确定').click();
  await expect(page.getByText('提交成功')).toBeVisible();
  await openMore(page, '同步结果');
  // Sending the house out does not yet tell how it went: the result stays 待查询 until the agent asks
  // for it.
  await expect(page.getByText('待查询')).toBeVisible();
  await button(page, '查询').click();
  await expect(page.getByText('已上架')).toBeVisible();
  await button(page, '返回').click();

  await button(page, '反馈').click();
  await page.getByRole('radio', { name: '户型图朝向有误' }).click();
  await page.getByLabel('反馈内容').fill('阳台应在南面');
  await button(page, /上传照片/).click();
  await pickPhotos(page, 1);
  // Shows that the photo has reached the form, so that it is part of what is submitted next.
  await expect(button(page, '删除第1张')).toBeVisible();
  await button(page, '提交').click();
  await expect(page.getByText('反馈成功')).toBeVisible();
});

test('the owner confirms a meeting through the code that his agent shows', async ({ openAs, platform, context }) => {
  // Granted before the page opens, so that no question of the browser stands in the way when the
  // position is asked for.
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 31.3, longitude: 120.62 });
  const page = await openAs('luyuan');
  const { id } = await ownHouse(page, await platform.session('luyuan'));
  await openScreen(page, 'HouseInitiateInterview', { houseId: id, houseDetail: { name: '观澜' } });
  await expect(page.getByRole('img', { name: '面访二维码' })).toBeVisible();
  // The owner's part can't be played before the code is on the screen, since the meeting has to
  // exist first.
  await platform.completeInterview('luyuan');
  await button(page, '查看更多面访记录>>').click();
  await expect(page.getByText('今天')).toBeVisible();
});
