/*
 * Covers the pages about colleagues: cards, the user's own page, practice numbers, and the two
 * ways through the organisation. The tests set faults or change accounts on the platform before
 * the step that asks for the data, then check both the failure shown and the retry. The account
 * used is mostly luyuan, so the tests also tell apart what a user sees of himself and of others,
 * such as the missing call button on his own entry.
 */
import { DEFAULT_API, path } from '@/core/api';
import { button, expect, openScreen, openTab, test, text } from './app';

/**
 * The number fills the last group to twelve digits: 3 gives 10000000-0000-4000-8000-000000000003.
 */
const idOf = (number: number) => `10000000-0000-4000-8000-${String(number).padStart(12, '0')}`;
const MANAGER = idOf(3);
const AGENT = idOf(4);

test('a colleague opens from the address book, to be called, and his card to be handed on; another one takes his place', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'ContactList', { id: 'store-1-2', route: '二组' });
  // Two requests behind the card are refused, yet one press on the retry must bring all of it.
  await platform.fault({ path: path(DEFAULT_API.GET_USER_DETAIL_CARD_INFO, AGENT), how: 'refuse' });
  await platform.fault({ path: path(DEFAULT_API.ONLINE_SHOP_ALLSTATUS, AGENT), how: 'refuse' });
  await text(page, '许佳宁').click();
  await button(page, '加载失败，点击重新加载').click();
  await expect(text(page, '湖东店·二组')).toBeVisible();
  await expect(text(page, '经纪人云分')).toBeVisible();
  // The score is not shown on a colleague's card, whereas the test of the own page expects it
  // there.
  await expect(text(page, '信用分·奖惩')).toHaveCount(0);

  await platform.fault({
    path: path(DEFAULT_API.GET_USER_PRIVATE_PHONE, AGENT),
    how: 'refuse',
    message: '号码获取失败',
  });
  await button(page, '电话').click();
  await expect(text(page, '号码获取失败')).toBeVisible();
  // The notice has to be gone before the next press, so that it cannot be taken for the result of
  // the second attempt.
  await expect(text(page, '号码获取失败')).toHaveCount(0);
  await button(page, '电话').click();
  // The number is fetched only when the button is pressed, which is why the refusal above showed
  // up here and not on opening the card.
  await expect(text(page, /^是否拨打:138\d{8}$/)).toBeVisible();
  await button(page, '取消').click();

  // Listening begins before the press, since the request may go out immediately.
  const code = page.waitForRequest((request) => request.url().endsWith(DEFAULT_API.POST_SHARE_QR));
  await button(page, '名片').click();
  expect((await code).postDataJSON().scene).toBe('shopId=shop-20484');
  await expect(text(page, '个人网店')).toBeVisible();
  await button(page, '返回').click();

  await text(page, '湖东店·二组').click();
  await expect(text(page, '苏州 · 湖东店 · 经纪人')).toBeVisible();
  await button(page, '返回').click();

  // Changed before the card is opened, so the card is loaded with the new state.
  await platform.setAccount('zhoumin', { employment: 'gone', isSealed: true });
  // Goes straight to a second person while the first card is still open. The checks below want the
  // manager's data and no trace of the agent's name.
  await page.evaluate((Id) => {
    const { app } = window as unknown as { app: { NavigationService: { goPage(params: object, name: string): void } } };
    app.NavigationService.goPage({ Id }, 'BusinessCard');
  }, MANAGER);
  await expect(text(page, '周敏')).toBeVisible();
  await expect(text(page, '无效')).toBeVisible();
  await expect(text(page, '离职')).toBeVisible();
  await expect(text(page, '许佳宁')).toHaveCount(0);
});

test('the own page has what the user has done, and leads to his profile', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openTab(page, '我的');
  await button(page, '个人主页').click();
  await expect(text(page, '湖东店·一组')).toBeVisible();
  // The score is part of the accessible label, so the pattern demands that a number is really
  // there and not the title alone.
  await expect(page.getByLabel(/^信用分·奖惩 \d+$/)).toBeVisible();
  await expect(button(page, '电话')).toHaveCount(0);
  await expect(button(page, '调查问卷')).toBeVisible();
  await button(page, '编辑个人信息').click();
  await expect(text(page, '个人信息')).toBeVisible();
});

test('a practice number is submitted once it is known what stands there, and its certificate is matched later', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await platform.fault({ path: DEFAULT_API.QUALIFICATION_DETAIL, how: 'refuse', times: 5 });
  await openScreen(page, 'QualificationDetail');
  await expect(text(page, '加载失败，点击重新加载')).toBeVisible();
  // As long as the stored number could not be loaded, no editing is offered, because the user
  // would not see what he is about to replace.
  await expect(button(page, '编辑')).toHaveCount(0);
  // Refusals may be left over from the five, so they are lifted before the page loads again.
  await platform.reset();
  await page.reload();

  const open = () => openScreen(page, 'QualificationDetail');
  // The same screen is opened several times in this test. The locator is resolved at each use, and
  // last takes the field of the latest one.
  const number = page.getByRole('textbox', { name: '从业编号' }).last();
  await open();
  await expect(button(page, '查看资质证书')).toBeVisible();
  await expect(number).not.toBeEditable();
  await button(page, '编辑').click();
  await button(page, '清空').click();
  // An empty number cannot be submitted.
  await expect(button(page, '重新提交')).toBeDisabled();
  await number.fill('123456789012345678901');
  // Of the 21 digits put in, the field keeps the first 20.
  await expect(number).toHaveValue('12345678901234567890');
  await platform.fault({ path: DEFAULT_API.SUBMIT_QUALIFICATION, how: 'refuse', message: '系统繁忙' });
  await button(page, '重新提交').click();
  // After a refusal the form stays open with its value, so the same number can be submitted again
  // without typing.
  await expect(text(page, '系统繁忙')).toBeVisible();
  await expect(text(page, '系统繁忙')).toHaveCount(0);
  await button(page, '重新提交').click();
  await expect(text(page, '提交成功')).toBeVisible();
  // Success closes the form, so the field is gone and the state has to be looked up by opening the
  // screen again.
  await expect(number).toHaveCount(0);

  await open();
  await expect(text(page, '匹配中')).toBeVisible();
  // The match is decided on the platform while the screen is open. The screen is left and opened
  // again to fetch the outcome.
  await platform.matchLicence('luyuan', false);
  await button(page, '返回').click();
  await open();
  await expect(text(page, '资质证书未匹配')).toBeVisible();

  // With the userId of somebody else the same screen shows that person's number and offers no
  // editing.
  await openScreen(page, 'QualificationDetail', { userId: AGENT, name: '许佳宁' });
  await expect(number).toHaveValue('3205202600111');
  await expect(text(page, '系统号：20484')).toBeVisible();
  await expect(button(page, '编辑')).toHaveCount(0);
});

test('the card of somebody from another team is called and saved as a picture', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'CooperationList');
  await button(page, /新房事业部/).click();
  await text(page, '邱雅婷').click();
  await expect(text(page, '案场驻场专员')).toBeVisible();
  await button(page, '电话咨询').click();
  await expect(text(page, /^是否拨打:138\d{8}$/)).toBeVisible();
  await button(page, '取消').click();
  await button(page, '分享名片').click();
  // Waited for from before the press, so that a quick download is not missed.
  const saved = page.waitForEvent('download');
  await button(page, '本地保存').click();
  await saved;
  // The sheet with the save button closes itself once the picture is saved.
  await expect(button(page, '本地保存')).toHaveCount(0);
});

test('the organisation is walked down to the people of a group, back by its path, and into a department', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  // Levels visited before can remain in the document, so only visible headings and links count.
  // The links form the path above the list.
  const heading = (name: string) => page.getByRole('heading', { name, exact: true }).locator('visible=true');
  const level = (name: string) => page.getByRole('link', { name, exact: true }).locator('visible=true');
  await openScreen(page, 'Contact');
  // The first level is refused, so the walk starts with a retry from the error text.
  await platform.fault({ path: DEFAULT_API.ORGANIZATIONAL_STRUCTURE_LEVEL, how: 'refuse' });
  await button(page, '组织架构').click();
  await text(page, '加载失败，点击重新加载').click();
  await button(page, '工业园区').click();
  await expect(heading('商圈')).toBeVisible();
  await button(page, '湖东').click();
  await expect(heading('门店')).toBeVisible();
  await button(page, '湖东店').click();
  await expect(heading('店组')).toBeVisible();
  await button(page, '一组').click();
  await expect(button(page, '拨打顾晨')).toBeVisible();
  await expect(button(page, '咨询顾晨')).toBeVisible();
  await expect(text(page, '陆远')).toBeVisible();
  // The user stands in the list of his own group but cannot call himself.
  await expect(button(page, '拨打陆远')).toHaveCount(0);

  await level('湖东店').click();
  await expect(button(page, '湖东店')).toBeVisible();
  await expect(heading('店组')).toBeVisible();
  // A link of the path jumps over several levels at once, here from the store back to the
  // district.
  await level('工业园区').click();
  await button(page, '新房事业部').click();
  // A department has no levels below it on this walk: its people are listed straight away, and a
  // name leads to the personal page.
  await text(page, '邱雅婷').click();
  await expect(heading('个人主页')).toBeVisible();
  await button(page, '返回').click();
  // The first link of the path leads out of the organisation to the address book.
  await level('苏州').click();
  await expect(heading('通讯录')).toBeVisible();
});

test('from the region of the own store its people are reached, and who leads them', async ({ openAs }) => {
  const page = await openAs('luyuan');
  const heading = (name: string) => page.getByRole('heading', { name, exact: true }).locator('visible=true');
  const level = (name: string) => page.getByRole('link', { name, exact: true }).locator('visible=true');
  await page.getByText('全部应用', { exact: true }).click();
  await button(page, '大区门店').click();
  await expect(heading('工业园区')).toBeVisible();
  await expect(text(page, '傅明远')).toBeVisible();
  await expect(text(page, 'OD')).toBeVisible();
  // The size of the store is left open by the pattern, while the group further down must have
  // exactly two people.
  await button(page, /^湖东店 \(\d+人\)$/).click();
  await expect(text(page, '周敏')).toBeVisible();
  await button(page, '拨打周敏').click();
  await expect(text(page, /^是否拨打:138\d{8}$/)).toBeVisible();
  await button(page, '取消').click();
  await button(page, /^二组 \(2人\)$/).click();
  await expect(heading('二组')).toBeVisible();
  await expect(button(page, '拨打许佳宁')).toBeVisible();
  await level('工业园区').click();
  await expect(heading('工业园区')).toBeVisible();
  await button(page, /^湖东店/).click();
  await level('区域大区').click();
  await expect(heading('通讯录')).toBeVisible();

  // Opened directly with an id and a title instead of by walking down. No path has been gathered,
  // so no links are shown, yet the groups still unfold to their people.
  await openScreen(page, 'Store', { item: {}, title: '湖东店', Id: 'store-1' });
  await button(page, /^一组/).click();
  await expect(button(page, '拨打顾晨')).toBeVisible();
  await expect(page.getByRole('link').locator('visible=true')).toHaveCount(0);
});
