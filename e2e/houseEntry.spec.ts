/*
 * Enters houses through the forms and finds them again in the lists, by the figure 366 or 377
 * given on entry. The second house is recorded in advance, merged by `platform.mergeRecorded` and
 * then proven with a photo. Each of these steps needs the state left by the one before.
 */
import { expect, openScreen, openTab, test } from './app';
import { chooseDoor, describeHome, enterHouse, row, tap } from './houseForms';

test('an agent enters a house for sale and finds it on top of the list', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openTab(page, '房源');
  const first = await enterHouse(page, '366');
  await expect(first).toContainText('366');
});

test('a house recorded in advance is merged into the stock; one that waits for evidence is proven', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'PrerecordHouseList');
  await row(page, '新建房源').click();
  await chooseDoor(page);
  await describeHome(page, '377');
  await expect(page.getByText('房源指导价')).toBeVisible();
  await tap(page, '保存');
  await expect(page.getByText('添加成功')).toBeVisible();
  // Searches anew at each use, so it follows the same house from 待并网 to 唯一房源 and past the
  // evidence.
  const recorded = page.locator('[data-row]').filter({ hasText: '377' });
  await expect(recorded).toContainText('待并网');

  await platform.mergeRecorded();
  await row(page, '筛选').click();
  await tap(page, '并网完成');
  await tap(page, '确定');
  await expect(recorded).toContainText('唯一房源');
  await page.getByText('待审核房源').locator('visible=true').first().click();
  await row(page, '上传举证信息').click();
  await expect(row(page, '提交')).toBeDisabled();
  await row(page, '上传照片').click();
  const chooser = page.waitForEvent('filechooser');
  await tap(page, '相册');
  await (await chooser).setFiles('src/images/common/EmptyStates/empty_data.png');
  // One photo of at most 15 has arrived; before that the button to submit is disabled.
  await expect(page.getByText('1/15')).toBeVisible();
  await tap(page, '提交');
  await expect(page.getByText('上传成功')).toBeVisible();
  await expect(recorded).toBeVisible();
});
