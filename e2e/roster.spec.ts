/*
 * Plays a store leader's work on the staff roster: the first test finds a member, edits his
 * certificate pictures and seals and unseals his account, the second lets members go. Both act
 * through the page and change the server's side through platform, which sets an account directly
 * or arms a fault for one path. A fault has to be armed before the click whose request shall meet
 * it. Steps build on one another, so the counts expected late in a test depend on what was done
 * before.
 */
import { DEFAULT_API, path } from '@/core/api';
import { button, expect, openScreen, test, text } from './app';

const AGENT = '10000000-0000-4000-8000-000000000004';

test('who leads a store finds somebody, keeps his papers and seals his account', async ({ openAs, platform }) => {
  const page = await openAs('zhoumin');
  await page.getByText('全部应用', { exact: true }).click();
  await button(page, '花名册').click();
  await expect(text(page, '系统号：20483')).toBeVisible();
  // The number above shows that the list has been drawn; only then does a count of zero prove that
  // the signed-in user gets no button to call herself.
  await expect(button(page, '拨打周敏')).toHaveCount(0);
  await button(page, '搜索').click();
  await page.getByPlaceholder('请输入姓名').fill('佳宁');
  await page.getByPlaceholder('请输入姓名').press('Enter');
  await text(page, '系统号：20484').click();

  await text(page, '证件图片').click();
  await expect(text(page, '2/2')).toBeVisible();
  await expect(button(page, '上传照片')).toHaveCount(0);
  await button(page, '删除第1张').click();
  await expect(text(page, '1/2')).toBeVisible();
  await button(page, '上传照片').click();
  // The wait starts before the click and is awaited after it, since a chooser that opens before
  // anybody listens would be missed.
  const chooser = page.waitForEvent('filechooser');
  await button(page, '相册').click();
  await (await chooser).setFiles('assets/img/im/im_househidden.png');
  await expect(text(page, '2/2')).toBeVisible();
  // The first picture is removed in both rounds because the other one moves up: 2/2 becomes 1/2,
  // then 0/2.
  for (const count of [1, 0]) {
    await button(page, '删除第1张').click();
    await expect(text(page, `${count}/2`)).toBeVisible();
  }
  await button(page, '确认').click();
  await expect(text(page, '暂无')).toBeVisible();

  // The fault hits the sealing itself. The page must nevertheless end up offering the opposite
  // action, 解封.
  await platform.fault({ path: DEFAULT_API.GET_ROSTER_DISABLED_CHANGE, how: 'lose' });
  await button(page, '封号').click();
  await expect(text(page, '请确定封号吗?')).toBeVisible();
  await button(page, '确定').click();
  await expect(button(page, '解封')).toBeVisible();
  await expect(text(page, '封号')).toHaveCount(1);

  // The owner has been quicker.
  await platform.setAccount('xujianing', { isSealed: false });
  await button(page, '解封').click();
  await button(page, '确定').click();
  await expect(button(page, '封号')).toBeVisible();
});

test('somebody is let go only once it is known that he holds nothing any more', async ({ openAs, platform }) => {
  const page = await openAs('zhoumin');
  await openScreen(page, 'DimissionConfirm', { userId: AGENT });
  // This has to be seen first, as the button is also disabled when nothing could be loaded. Here
  // it is disabled because the member still holds customers.
  await expect(text(page, '客源：维护人')).toBeVisible();
  await expect(button(page, '确认离职')).toBeDisabled();
  await button(page, '取消').click();
  await platform.setAccount('xujianing', { isSealed: true });
  // The screen is opened afresh after the account was sealed, so it works from the new state and
  // now allows the dismissal.
  await openScreen(page, 'DimissionConfirm', { userId: AGENT });
  await expect(button(page, '确认离职')).toBeEnabled();
  await button(page, '取消').click();

  await openScreen(page, 'RosterList');
  await platform.fault({ path: DEFAULT_API.GET_MEMBER_DATEIL, how: 'refuse' });
  await text(page, '罗天佑').click();
  await expect(text(page, '加载失败，点击重新加载')).toBeVisible();
  // Without the details there must be no action to press, so a failed load shows the retry text
  // and nothing to seal.
  await expect(button(page, '封号')).toHaveCount(0);
  await text(page, '加载失败，点击重新加载').click();
  // The address of the next request contains the member's id, so the id is needed before the fault
  // can be armed.
  const id = String((await platform.session('luotianyou')).Id);
  await platform.fault({ path: path(DEFAULT_API.GET_ROSTER_QUIT_INFO, id), how: 'refuse' });
  await button(page, '离职').click();
  await expect(text(page, '加载失败，点击重新加载')).toBeVisible();
  await expect(button(page, '确认离职')).toBeDisabled();
  await text(page, '加载失败，点击重新加载').click();
  await button(page, '确认离职').click();
  await expect(text(page, '人员详情')).toBeVisible();
  await expect(text(page, '离职')).toHaveCount(1);
  await expect(button(page, '离职')).toHaveCount(0);
  await text(page, '证件图片').click();
  await button(page, '返回').click();
  await expect(text(page, '花名册')).toBeVisible();
  await expect(text(page, '离职')).toHaveCount(2);
});
