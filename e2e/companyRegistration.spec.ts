/*
 * Follows a company from the form a specialist fills in to the confirmation by its owner. The form
 * runs through the company, its people, its accounts and its pictures, and the first test makes
 * each of these steps refuse something before it lets it pass. That test then reads the same
 * company on the owner's phone, so the values typed early are the ones looked for late. The other
 * two tests start from companies the platform already holds: one that was sent back, and those
 * that wait for their owner.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { button, expect, openScreen, test, text } from './app';

test.use({ permissions: ['camera'] });

const COMPANY = '苏州葑门置业有限公司';
const OWNERS_PHONE = '13851207919';

/** The row of a form under its title. */
const field = (page: Page, title: string) =>
  page.getByText(title, { exact: true }).locator('visible=true').locator('xpath=../..').getByRole('textbox');

const fill = async (page: Page, entries: Record<string, string>) => {
  // The fields are filled one after another in the order of the entries. An empty string clears a
  // field, which the contact's phone number relies on below.
  for (const [title, value] of Object.entries(entries)) await field(page, title).fill(value);
};

async function upload(page: Page, add: string, pictures: string[]) {
  await text(page, add).first().click();
  // Left without await on purpose: the wait has to be in place before the tap that opens the
  // chooser, or the event could pass unseen.
  const chooser = page.waitForEvent('filechooser');
  await button(page, '相册').click();
  await (await chooser).setFiles(pictures);
}

const LOGO = 'src/images/logo.png';

test('a specialist registers a company, and its owner confirms what he has read', async ({
  openAs,
  openPhone,
  platform,
}) => {
  const page = await openAs('chengyifan');
  await openScreen(page, 'CompanyManage');
  await button(page, '新增公司').click();
  // The phone number has 4 digits, which stops the form at 下一步. The ID number has 17 and gets its
  // 18th in the same correction.
  await fill(page, {
    公司名称: COMPANY,
    统一社会信用代码: '91320508MA1WTEST0X',
    公司法人: '沈国平',
    联系电话: '1234',
    身份证号: '32059419700209937',
    具体地址: '葑门横街 8 号',
  });
  await field(page, '公司名称').press('End');
  // insertText puts the character in without any key press, much as an input method does. The
  // field must drop it and keep the name as it was.
  await page.keyboard.insertText('🏠');
  await expect(field(page, '公司名称')).toHaveValue(COMPANY);
  // The business area depends on the district, so asking for it first only brings up a hint.
  await button(page, /^商圈/).click();
  await expect(text(page, '请先选择区域')).toBeVisible();
  await expect(text(page, '请先选择区域')).toHaveCount(0);
  await button(page, /^区域/).click();
  await button(page, '确定').click();
  await button(page, /^商圈/).click();
  await button(page, '确定').click();
  await expect(button(page, '下一步')).toBeDisabled();
  await button(page, /^品牌/).click();
  await text(page, '千筑地产').click();
  await button(page, '保存').click();
  await page.getByRole('radio', { name: '是' }).click();
  await button(page, '下一步').click();
  await expect(text(page, '请输入正确的联系电话')).toBeVisible();
  // The people step shows the very same words. Unless this message has gone, the check there could
  // pass on the old one.
  await expect(text(page, '请输入正确的联系电话')).toHaveCount(0);
  await fill(page, { 联系电话: OWNERS_PHONE, 身份证号: '320594197002099379' });

  await button(page, /^相关人员/).click();
  await fill(page, { 姓名: '沈燕', 联系电话: '1390000' });
  await button(page, '下一步').click();
  await expect(text(page, '请输入正确的联系电话')).toBeVisible();
  await expect(text(page, '请输入正确的联系电话')).toHaveCount(0);
  // A contact may have no phone number, but not a malformed one: 1390000 is refused and an empty
  // field goes through.
  await fill(page, { 联系电话: '' });
  await button(page, '下一步').click();

  await expect(button(page, '下一步')).toBeDisabled();
  await page.getByRole('radio', { name: '二手/租赁' }).click();
  await fill(page, { 开户名: '沈国平', 开户账号: '6214835120766028' });
  await button(page, /^增加其他账户/).click();
  // An added account that is still empty blocks the step until it is filled in or removed.
  await expect(button(page, '下一步')).toBeDisabled();
  await button(page, '删除其他账户1').click();
  // Going back and forth must lose nothing, neither the contact behind nor the account ahead.
  await button(page, '上一步').click();
  await expect(field(page, '姓名')).toHaveValue('沈燕');
  await button(page, '下一步').click();
  await expect(field(page, '开户账号')).toHaveValue('6214835120766028');
  await button(page, '下一步').click();

  // Each round fills the first slot that is still empty, so the slots left go 3, 2, 1, 0.
  for (let paper = 0; paper < 4; paper += 1) {
    await upload(page, '上传照片0/1', [LOGO]);
    await expect(text(page, '上传照片0/1')).toHaveCount(3 - paper);
  }
  await expect(button(page, '提交')).toBeDisabled();
  // One of the three uploads meets the refusal. The other two have to stay, hence 2/30.
  await platform.fault({ path: DEFAULT_API.POST_UPLOAD_FILE, how: 'refuse' });
  await upload(page, '上传照片0/30', [LOGO, LOGO, LOGO]);
  await expect(text(page, '上传文件失败,请重新上传')).toBeVisible();
  await expect(text(page, '上传照片2/30')).toBeVisible();
  await expect(text(page, '上传文件失败,请重新上传')).toHaveCount(0);
  await platform.fault({ path: DEFAULT_API.POST_ADD_COMPANY, how: 'refuse', message: '系统繁忙' });
  await button(page, '提交').click();
  await text(page, '系统繁忙').click();
  // The first attempt was refused and must leave the form ready to send. The double tap may
  // register the company only once, which the single row in the list proves.
  await button(page, '提交').dblclick();
  await text(page, '提交成功').click();
  await expect(text(page, COMPANY)).toHaveCount(1);
  await button(page, '新增公司').click();
  await expect(field(page, '公司名称')).toHaveValue('');

  const { page: owner } = await openPhone('shenguoping');
  await openScreen(owner, 'AuditCompanyList');
  await platform.fault({ path: DEFAULT_API.GET_COMPANY_ACCOUNT_LIST, how: 'refuse', message: '网络繁忙' });
  await button(owner, new RegExp(`${COMPANY}.*未确认`)).click();
  await expect(text(owner, '法人电话:')).toBeVisible();
  // He cannot approve while the accounts have failed to load, since he would confirm something he
  // has not seen.
  await expect(button(owner, '通过')).toBeDisabled();
  await text(owner, '网络繁忙').click();
  await text(owner, '加载失败，点击重新加载').click();
  await expect(text(owner, '6214835120766028')).toBeVisible();
  await button(owner, '查看第2张').click();
  // The four single papers come before the two further pictures, so the second of those is number
  // 4 + 2 = 6.
  await expect(text(owner, '6/6')).toBeVisible();
  await button(owner, '返回').click();
  await button(owner, '通过').click();
  await expect(button(owner, new RegExp(`${COMPANY}.*已确认`))).toBeVisible();
});

test('a company that was sent back opens with everything it had, and leaving asks first', async ({ openAs }) => {
  const page = await openAs('chengyifan');
  await openScreen(page, 'CompanyManage');
  await text(page, '苏州邻里家房产经纪有限公司').click();
  await button(page, '重新提交').click();
  await expect(field(page, '公司法人')).toHaveValue('顾建良');
  // Leaving asks first, and 取消 keeps him on the form with its values.
  await button(page, '返回').click();
  await button(page, '取消').click();
  // Both taps count: they pass the company and its people, which came back filled in, and end at
  // the accounts.
  await button(page, '下一步').dblclick();
  await expect(button(page, /^增加其他账户/)).toContainText('1/5');
  await button(page, '下一步').click();
  await expect(text(page, '上传照片2/30')).toBeVisible();
  await button(page, '提交').click();
  await text(page, '提交成功').click();
  await text(page, '苏州邻里家房产经纪有限公司').click();
  await expect(text(page, '联系电话：')).toBeVisible();
  await expect(button(page, '重新提交')).toHaveCount(0);
});

test('the home page tells an owner that a company waits for him', async ({ openAs, platform }) => {
  // The first test adds a company for this owner and confirms it, so the count of 2 below needs a
  // platform in its starting state.
  await platform.reset();
  const page = await openAs('shenguoping');
  await button(page, '去审核').click();
  await expect(text(page, '未确认')).toHaveCount(2);
  await button(page, '返回').click();
  // He confirmed neither company. Having opened the list is enough for the reminder to go away.
  await expect(button(page, '去审核')).toHaveCount(0);
});
