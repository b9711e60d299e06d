/*
 * Follows people through the address book, account switching, the unsealing of accounts, and the
 * proof of identity for persons and companies. Each test signs somebody in, acts through visible
 * names and buttons, and checks what the screen then says. The platform fixture plays the other
 * side: it seals accounts, makes requests fail and decides reviews, usually just before the step
 * that has to meet the new state.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API, path } from '@/core/api';
import { button, expect, openScreen, openTab, test, text } from './app';

/**
 * Enter starts the search; filling the field alone is not relied on. Taking the last field picks
 * the latest in the document when several are there.
 */
const search = async (page: Page, words: string) => {
  const field = page.getByPlaceholder('搜索').last();
  await field.fill(words);
  await field.press('Enter');
};
const mainPage = (page: Page) => page.getByRole('tablist').last();

test('an agent walks the organisation down to a colleague, calls him, and is back at the top with one tap', async ({
  openAs,
}) => {
  const page = await openAs('luyuan');
  await button(page, '通讯录').click();
  await expect(button(page, '未分组(3人)')).toBeVisible();
  // The patterns leave the head counts open but are anchored at both ends, so a longer name that
  // contains this one does not match.
  await button(page, /^工业园区\(\d+人\)$/).click();
  await button(page, /^湖东店\(\d+\)$/).click();
  await button(page, /^二组\(\d+\)$/).click();
  await button(page, '拨打许佳宁').click();
  // 138 and eight more digits make a mobile number of eleven.
  await expect(page.getByText(/^是否拨打:138\d{8}$/)).toBeVisible();
  await button(page, '取消').click();

  await page.getByRole('link', { name: '通讯录' }).locator('visible=true').click();
  await expect(button(page, '未分组(3人)')).toBeVisible();
  await button(page, '搜索').click();
  await search(page, '湖');
  await expect(button(page, /^湖西店\(\d+\)$/)).toBeVisible();
  await search(page, '陆远');
  await expect(page.getByText('系统号：20481')).toBeVisible();
  // He finds himself but cannot call himself. This comes after his number is on show, because a
  // count of zero would also hold before any result arrived.
  await expect(button(page, '拨打陆远')).toHaveCount(0);
  await search(page, '查无此人');
  await expect(page.getByText('抱歉，没有找到“查无此人”相关信息')).toBeVisible();
});

test('a city without groups has everybody in one list', async ({ openAs, platform }) => {
  // Changed before the app opens, so that he starts in the other city.
  await platform.changeCity('luyuan', 'wx');
  const page = await openAs('luyuan');
  await openScreen(page, 'Contact');
  await button(page, /^无锡\(\d+人\)$/).click();
  await expect(text(page, '陆远')).toBeVisible();
  await button(page, '关闭').click();
  await button(page, '搜索').click();
  await search(page, '陆');
  await expect(text(page, '陆远')).toBeVisible();
});

test('support goes on in the account of a colleague, with his rights and chats, or stays who he is', async ({
  openPhone,
  platform,
}) => {
  const { page } = await openPhone('yezhiqiu');
  await openScreen(page, 'ContactList', { id: 'store-1-2', route: '二组' });
  // Reads the browser's storage directly. Values lie there as JSON, which is why the strings
  // expected below carry quotes of their own.
  const stored = (key: string) => page.evaluate((name) => localStorage.getItem(name), key);
  const before = await stored('Token');

  // The switch first fails while fetching rights and then because the account is sealed.
  await platform.fault({ path: DEFAULT_API.GET_AUTHENTICATE, how: 'refuse', message: '权限获取失败' });
  await button(page, '登录许佳宁').click();
  await expect(text(page, '权限获取失败')).toBeVisible();
  // A half-finished switch would show here as a new token or name; both must still be those of the
  // supporter.
  expect([await stored('Token'), await stored('Name')]).toEqual([before, '"叶知秋"']);
  await platform.setAccount('xujianing', { isSealed: true });
  await button(page, '登录许佳宁').click();
  await expect(text(page, '该账号已被封停，请联系店长')).toBeVisible();
  // What was on show is out of date after a refusal, and has renewed itself.
  await expect(button(page, '登录许佳宁')).toHaveCount(0);
  await platform.setAccount('xujianing', { isSealed: false });

  // Opened afresh, because the renewed list no longer offered the colleague while he was sealed.
  await openScreen(page, 'ContactList', { id: 'store-1-2', route: '二组' });
  await button(page, '登录许佳宁').click();
  await expect(text(page, '切换成功')).toBeVisible();
  await openTab(page, '我的');
  await expect(text(page, '许佳宁')).toBeVisible();
  expect([await stored('Role'), await stored('region')]).toEqual(['"A"', '"sz"']);
  // The chat account may follow later than the rest, so it is polled. The publicId it must equal
  // is read once, before polling starts, and so has to be stored by then.
  await expect.poll(() => stored('imAccount')).toBe(await stored('publicId'));
});

test('an agent who was let in again has left the list, and his log says by whom', async ({ openAs, platform }) => {
  await platform.setAccount('xujianing', { isSealed: true });
  await platform.setAccount('guchen', { isSealed: true });
  const page = await openAs('zhoumin');
  await openScreen(page, 'AccountUnsealing');
  await expect(button(page, '解封')).toHaveCount(2);

  await button(page, '解封').first().click();
  // The second click confirms the first; it does not let in the other person, who is still listed
  // at the end.
  await button(page, '解封').last().click();
  await expect(text(page, '操作成功')).toBeVisible();
  await expect(text(page, '许佳宁')).toHaveCount(0);
  await expect(text(page, '顾晨')).toBeVisible();

  // The log is opened by account id, handed over as a string, and must name 周敏, who did the
  // unsealing.
  await openScreen(page, 'AccountUnsealingLog', {
    accountDetails: { id: String((await platform.session('xujianing')).Id) },
  });
  await expect(text(page, '周敏')).toBeVisible();
});

const addPhoto = async (page: Page, name: string) => {
  await button(page, name).click();
  // The wait begins before the click that opens the chooser, or the event could pass unnoticed.
  const chooser = page.waitForEvent('filechooser');
  await button(page, '相册').click();
  await (await chooser).setFiles('src/images/logo.png');
};

test('who has not proved who he is reads so until he begins, but is not held up without a network', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('panlei');
  const notice = page.getByRole('alertdialog', { name: '重要通知' });
  await button(page, '立即认证').click();
  await expect(page.frameLocator('iframe').getByText('个人实名认证')).toBeVisible();
  await button(page, '返回').click();
  // Coming back without having finished brings the notice up again, as long as the platform can be
  // asked.
  await expect(notice).toBeVisible();

  await button(page, '立即认证').click();
  const { Id } = await platform.session('panlei');
  // Nine requests in a row are dropped, so that a few repeats would fail as well; going back must
  // then lead to the main page instead of the notice.
  await platform.fault({ path: path(DEFAULT_API.GET_PERSON_DETAIL, String(Id)), how: 'drop', times: 9 });
  await button(page, '返回').click();
  await expect(mainPage(page)).toBeVisible();
  await expect(notice).toHaveCount(0);
});

test('the papers of somebody are reviewed, and handed in again when they were refused', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('panlei');
  await button(page, '立即认证').click();
  await button(page, '其他方式').click();
  await button(page, '去认证').last().click();
  const number = page.getByPlaceholder('请输入身份证号');
  await page.getByPlaceholder('请输入真实姓名').fill('潘磊');
  await number.fill('32050519781012 036X');
  // The number with a space in it is not taken, and the field stays empty rather than holding a
  // part of it.
  await expect(number).toHaveValue('');
  await number.fill('11010519491231002X');
  await addPhoto(page, '上传信息面（正面）');
  await expect(button(page, '查看信息面（正面）')).toBeVisible();
  await addPhoto(page, '上传国徽面（反面）');
  await expect(button(page, '查看国徽面（反面）')).toBeVisible();
  await button(page, '提交审核').click();
  await button(page, '确认').click();
  await expect(text(page, '提交成功，等待审核')).toBeVisible();

  // No step back comes first: handing in has already led back to where the ways of proof are
  // listed.
  await button(page, '去认证').last().click();
  await expect(text(page, '认证中')).toBeVisible();
  // While the review is open, nothing can be handed in a second time.
  await expect(button(page, '提交审核')).toHaveCount(0);
  await platform.reviewIdentity('panlei', false);
  await button(page, '返回').click();
  await button(page, '去认证').last().click();
  await expect(text(page, '可提交申请重新认证')).toBeVisible();
  await expect(number).toHaveValue('11010519491231002X');
  // The refused data is filled in again but cannot be sent unchanged; the corrected name is what
  // enables the button.
  await expect(button(page, '提交审核')).toBeDisabled();
  await page.getByPlaceholder('请输入真实姓名').fill('潘小磊');
  await button(page, '提交审核').click();
  await button(page, '确认').click();
  await expect(text(page, '提交成功，等待审核')).toBeVisible();
  // Without a second argument the review approves, where false refused it above.
  await platform.reviewIdentity('panlei');
  await button(page, '去认证').last().click();
  // Four characters at each end stay readable and ten are hidden, which makes the eighteen of the
  // full number.
  await expect(text(page, '1101**********002X')).toBeVisible();
});

test('an owner leads his company from its refusal to signing online, and the page shows each step', async ({
  openAs,
}) => {
  const page = await openAs('nijianguo');
  await openScreen(page, 'EnterpriseCertificate');
  await button(page, /^苏州欧睦不动产经纪有限公司/).click();
  const platformPage = page.frameLocator('iframe');
  // Each label is the state that the press before it leads to, so a step that did not take effect
  // leaves the next click waiting until the test fails.
  for (const [step, press] of [
    ['认证失败', '提交认证'],
    ['查看进度', '查询审核结果'],
    ['去授权', '同意并签署授权协议'],
  ]) {
    await button(page, step).click();
    await platformPage.getByRole('button', { name: press }).click();
  }
  await button(page, '查看授权协议').click();
  // The agreement is drawn on a canvas, so its text cannot be looked up; the canvas itself shows
  // that it opened.
  await expect(page.locator('canvas').first()).toBeVisible();
  await button(page, '返回').click();
  await button(page, '返回').click();
  await expect(text(page, '已认证·已授权')).toBeVisible();
});
