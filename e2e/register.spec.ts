/*
 * Takes people through registration, from the first start of the app back to its login screen. All
 * tests share the same way in, up to the chosen city, and the same proof of the phone by a code
 * read from the platform's sent messages. They then part: a new agent fills in the form, a refused
 * one corrects it, and a colleague needs none. Faults are set just before the step that is to meet
 * them.
 */
import type { Page } from '@playwright/test';
import { expect, test } from './app';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
/**
 * Not exact, unlike `press`: the name of a row also holds its present value, so it changes once
 * something is chosen.
 */
const row = (page: Page, title: string) => page.getByRole('button', { name: title });
const typed = (page: Page) => page.getByPlaceholder('请输入', { exact: true });

/** From the first start to the base information, with the first city chosen. */
async function openBaseInfo(page: Page, role: '我是达人' | '我是经纪人') {
  await page.goto('/');
  const consent = page.getByRole('button', { name: '同意', exact: true });
  // Consent is asked for only at times, for instance not necessarily when a test comes here again,
  // so whichever of the two shows up first ends the wait.
  await consent.or(page.getByPlaceholder('请输入登录账号')).first().waitFor();
  if (await consent.isVisible()) await consent.click();
  // A double tap must open one screen. If a second copy stood in the document, the role below
  // would match twice and Playwright would refuse to click.
  await page.getByRole('link', { name: '用户注册' }).dblclick();
  await page.getByText(role).click();
  await row(page, '城市').click();
  await press(page, '确定');
  await expect(row(page, '城市')).toContainText('苏州');
}

async function provePhone(page: Page, platform: { sink<T>(name: 'sms'): Promise<T[]> }, phone: string) {
  await typed(page).fill(phone);
  await press(page, '获取验证码');
  // Matches 50s to 59s, so the countdown has to be running, and the code asked for, before the
  // messages are read.
  await expect(page.getByText(/^5\ds$/)).toBeVisible();
  // The newest message counts, since one test proves the same phone twice.
  const sent = await platform.sink<{ phone: string; code: string }>('sms');
  await page.getByPlaceholder('请输入验证码').fill(sent.at(-1)?.code ?? '');
  await press(page, '下一步');
}

async function expectDone(page: Page) {
  await expect(page.getByText('账号注册成功，等待公司人事审核之后，即可登录平台作业')).toBeVisible();
  await press(page, '完成');
  await expect(page.getByPlaceholder('请输入登录账号')).toBeVisible();
}

test('a new agent fills in the whole form', async ({ page, platform }) => {
  await openBaseInfo(page, '我是经纪人');
  await expect(page.getByRole('button', { name: '下一步' })).toBeDisabled();
  await page.getByPlaceholder('请输入门店注册码').fill('SZ1001');
  await press(page, '下一步');
  await provePhone(page, platform, '13905120009');

  await expect(page.getByText('13905120009')).toBeVisible();
  // Keeps the age in step with the birth year 1996 in the identity number: 30 when the test runs
  // in 2026.
  const age = String(new Date().getFullYear() - 1996);
  const entries = ['陈一诺', '平江路 128 号', '320508199607043168', age, '苏州大学', '法学'];
  // Filled by position, so the order of `entries` must be that of the form; the identity number
  // stands at index 2 and is corrected there below.
  for (const [index, entry] of entries.entries()) await typed(page).nth(index).fill(entry);
  const choices = ['民族', '婚姻状况', '户口类型', '户口所在地', '证件类型', '出生日期', '最高学历', '毕业日期'];
  for (const title of choices) {
    await row(page, title).click();
    // Nothing is picked by hand: confirming takes what the picker offers, and the row must then no
    // longer ask for a choice.
    await press(page, '确定');
    await expect(row(page, title)).not.toContainText('请选择');
  }
  await page.getByRole('radio', { name: '未毕业' }).click();
  // All else is filled in by now; only the pictures are still missing.
  await expect(page.getByRole('button', { name: '确认提交' })).toBeDisabled();
  await page.getByRole('button', { name: '上传0/2' }).first().click();
  const chooser = page.waitForEvent('filechooser');
  await press(page, '相册');
  await (await chooser).setFiles(['src/images/logo.png', 'src/images/logo.png']);
  await press(page, '确定(2/2)');
  await expect(page.getByText('已上传2/2')).toBeVisible();

  await press(page, '确认提交');
  await expect(page.getByText('请输入正确的身份证号码')).toBeVisible();
  // The last digit is a check on the other 17: their weighted sum is 302, which leaves 5 when
  // divided by 11, and 5 calls for a 7. The 8 entered first is therefore refused.
  await typed(page).nth(2).fill('320508199607043167');
  await press(page, '确认提交');
  await expectDone(page);
});

test('a refused application is corrected and sent again; then it can only be read', async ({ page, platform }) => {
  const phone = '13905120002';
  await openBaseInfo(page, '我是经纪人');
  await page.getByPlaceholder('请输入门店注册码').fill('SZ1003');
  await platform.fault({ path: '/SZ1003', how: 'delay', ms: 400 });
  // The answer takes 400 ms, so the second tap falls into the wait and must do no harm.
  await page.getByRole('button', { name: '下一步' }).dblclick();
  await expect(page.getByText('平江新城店')).toBeVisible();

  await provePhone(page, platform, phone);
  await expect(page.getByText('身份证照片不清晰，请重新上传')).toBeVisible();
  await typed(page).first().fill('罗诗琪');
  await press(page, '返回');
  await expect(page.getByText('确认退出当前页面吗？')).toBeVisible();
  await press(page, '取消');
  // The message of the refusal has to reach the agent as it is, and a second try must go through
  // without filling in anything again.
  await platform.fault({ path: '/vocational/work', how: 'refuse', message: '系统繁忙，请稍后再试' });
  await press(page, '确认提交');
  await expect(page.getByText('系统繁忙，请稍后再试')).toBeVisible();
  await press(page, '确认提交');
  await expectDone(page);

  await openBaseInfo(page, '我是经纪人');
  await page.getByPlaceholder('请输入门店注册码').fill('SZ1003');
  await press(page, '下一步');
  await provePhone(page, platform, phone);
  await expect(page.getByText('罗诗琪')).toBeVisible();
  // The name above has appeared, so the page is loaded and these absences mean something. A sent
  // application shows neither the old reason nor a way to send it.
  await expect(page.getByText('驳回原因')).toHaveCount(0);
  await expect(page.getByRole('button', { name: '确认提交' })).toHaveCount(0);
  await press(page, '返回');
  await expect(page.getByPlaceholder('请输入登录账号')).toBeVisible();
});

test('a colleague becomes a talent without a form, and joins no store whose code was taken out', async ({
  page,
  platform,
}) => {
  // The first tap on the city loads the list that has failed, and then opens it.
  await platform.fault({ path: '/city/list', how: 'refuse' });
  await openBaseInfo(page, '我是达人');
  const code = page.getByPlaceholder('请输入门店注册码');
  await code.fill('XX0000');
  await press(page, '下一步');
  await expect(page.getByText('该城市暂不支持注册')).toBeVisible();
  await code.fill('SZ1003');
  await press(page, '下一步');
  await expect(page.getByText('门店信息')).toBeVisible();
  await press(page, '上一步');
  // The store was already found and shown. With the code emptied the brand alone must count, and
  // nothing of that store may linger.
  await code.fill('');
  await row(page, '品牌').click();
  await press(page, '千筑地产');
  await press(page, '确定');
  await expect(row(page, '品牌')).toContainText('千筑地产');
  await press(page, '下一步');
  await expect(page.getByText('手机号')).toBeVisible();
  await expect(page.getByText('门店信息')).toHaveCount(0);

  const { CellPhone } = await platform.session('lutingting');
  // Listens before the phone is proved, because the last tap in there already sends the
  // registration.
  const sent = page.waitForRequest(/enabling\/register\/role/);
  await provePhone(page, platform, String(CellPhone));
  // Looks at these three fields only; the empty `storeId` shows that the withdrawn store was not
  // sent.
  expect((await sent).postDataJSON()).toMatchObject({ brandId: '12', storeId: '', region: 'sz' });
  await expectDone(page);
});
