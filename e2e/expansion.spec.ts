/*
 * Follows companies and their stores from application to opening, seen by the specialist who files
 * them and by the head who decides. Where both are needed, the second signs in on a phone of his
 * own while the first page stays open, so the effect of a decision shows on the other side.
 * Searches and filters are checked per tab, and uploads and submissions under refused requests.
 * Later steps rely on records made earlier in the same test, such as the new store that is sent
 * back and handed in again.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { button, expect, openScreen, tab, test, text } from './app';

// Granted for all tests of the file, so that no prompt of the browser holds up the camera or the
// map.
test.use({ permissions: ['camera', 'geolocation'], geolocation: { latitude: 31.33, longitude: 120.65 } });

async function search(page: Page, words: string) {
  await button(page, '搜索').click();
  await page.getByPlaceholder(/公司名称/).fill(words);
  await page.getByPlaceholder(/公司名称/).press('Enter');
  // The button to clear the words shows that the search is in force. Without this wait, callers
  // could count rows of the unfiltered list.
  await expect(button(page, `取消${words}`)).toBeVisible();
}

async function upload(page: Page, add: RegExp, count: number) {
  await text(page, add).first().click();
  // The wait begins before the tap that opens the chooser and is awaited after it. Begun later, it
  // could miss the event.
  const chooser = page.waitForEvent('filechooser');
  await button(page, '相册').click();
  // The same picture is handed over `count` times, so a count of 3 makes three uploads.
  await (await chooser).setFiles(Array(count).fill('src/images/logo.png'));
}

test('the head sends a company back, and everybody reads why', async ({ openAs, openPhone }) => {
  const page = await openAs('mengqinghua');
  await page.getByText('拓展管理').click();
  await search(page, '安栖');
  await expect(text(page, '待审核')).toHaveCount(1);
  await text(page, '苏州安栖房产经纪有限公司').click();
  await button(page, '驳回').click();
  await button(page, '保存').click();
  await expect(text(page, '请输入驳回理由')).toBeVisible();
  await page.getByPlaceholder('请输入内容').fill('对公账号与执照不符');
  await button(page, '保存').click();
  await expect(text(page, '对公账号与执照不符')).toBeVisible();
  await expect(button(page, '通过')).toHaveCount(0);
  await button(page, '返回').click();
  await expect(text(page, '驳回原因：对公账号与执照不符')).toBeVisible();

  // The specialist reads the outcome in a session of his own, while the head stays signed in on
  // the first page.
  const { page: specialist } = await openPhone('chengyifan');
  await openScreen(specialist, 'MessageCategory');
  await specialist.getByRole('tab', { name: /^审批/ }).last().click();
  await tab(specialist, '已发起').click();
  const request = specialist.getByRole('button', { name: /苏州安栖房产经纪有限公司申请加盟/ });
  await expect(request).toContainText('审核驳回');
});

test('each tab keeps its own search and filter, and a company leads to its stores', async ({ openAs }) => {
  const page = await openAs('chengyifan');
  await openScreen(page, 'CompanyManage');
  await search(page, '虞城');
  await button(page, '查看门店信息').click();
  // The link carries the company's full name over as the search of the stores, which is why its
  // two stores are listed and that of another company is not.
  await expect(button(page, '取消常熟虞城置业顾问有限公司')).toBeVisible();
  await expect(text(page, '方塔店')).toBeVisible();
  await expect(text(page, '琴川店')).toBeVisible();
  await expect(text(page, '震川路店')).toHaveCount(0);
  await button(page, '取消常熟虞城置业顾问有限公司').click();
  await expect(text(page, '震川路店')).toBeVisible();

  await button(page, '筛选').click();
  await page.getByRole('radio', { name: '驳回' }).click();
  await button(page, '确定').click();
  await expect(text(page, '湖东二店')).toHaveCount(0);
  await expect(text(page, '震川路店')).toBeVisible();
  await tab(page, '公司管理').click();
  // The search of the companies is still there, although the stores had theirs cleared and a
  // filter set in the meantime.
  await expect(button(page, '取消虞城')).toBeVisible();
});

test('a new store keeps the photos that arrived, waits for the head, and comes back with its reason', async ({
  openAs,
  openPhone,
  platform,
}) => {
  const page = await openAs('chengyifan');
  await openScreen(page, 'CompanyManage');
  await search(page, '安居客栈');
  await button(page, '上传门店信息').click();
  await expect(button(page, '下一步')).toBeDisabled();

  const fields = page.getByPlaceholder('请输入');
  // The fields share one placeholder and are told apart by position, counted from 0. The third is
  // not filled here.
  await fields.nth(0).fill('石路二店');
  await fields.nth(1).fill('96');
  await fields.nth(3).fill('金门路 160 号 1 层');
  await button(page, /^商圈/).click();
  // Business areas depend on the district, so asking for them first only gives a message. It must
  // be gone before the form is filled further.
  await expect(text(page, '请先选择区！')).toBeVisible();
  await expect(text(page, '请先选择区！')).toHaveCount(0);
  await button(page, /^区/).click();
  await button(page, '确定').click();
  await button(page, /^商圈/).click();
  await button(page, '确定').click();
  await button(page, /^门店经纬度/).click();
  await page.getByPlaceholder('搜索地点').fill('平江新城');
  await page.getByPlaceholder('搜索地点').press('Enter');
  await button(page, /平江新城/)
    .first()
    .click();
  await button(page, '确定').click();
  await button(page, '下一步').click();

  await expect(button(page, '提交')).toBeDisabled();
  // Three pictures for a place that holds two must bring up the limit.
  await upload(page, /^上传0\/2$/, 3);
  await expect(text(page, '最多上传2张图片')).toBeVisible();
  await expect(text(page, '最多上传2张图片')).toHaveCount(0);
  // Armed after the first upload so that it hits the second: of three pictures one is refused, and
  // the other two stay, counted as 2/20.
  await platform.fault({ path: DEFAULT_API.POST_UPLOAD_FILE, how: 'refuse' });
  await upload(page, /^上传0\/20$/, 3);
  await expect(text(page, '上传第1张失败了')).toBeVisible();
  await text(page, '上传第1张失败了').click();
  await expect(text(page, '上传2/20')).toBeVisible();

  await platform.fault({ path: DEFAULT_API.TZ_CREATE_STORE, how: 'refuse', message: '系统繁忙' });
  await button(page, '提交').click();
  await text(page, '系统繁忙').click();
  // After the refusal the form is still filled and can be sent again. The double tap must create
  // one store, not two, as the count below shows.
  await button(page, '提交').dblclick();
  await tab(page, '门店管理').click();
  await expect(text(page, '石路二店')).toHaveCount(1);
  await tab(page, '公司管理').click();
  await button(page, '上传门店信息').click();
  await expect(text(page, /^石路二店正在审核中/)).toBeVisible();

  const { page: head } = await openPhone('mengqinghua');
  await openScreen(head, 'CompanyManage');
  await tab(head, '门店管理').click();
  await search(head, '石路二店');
  await button(head, '驳回').click();
  await head.getByPlaceholder('请输入内容').fill('缺少门头照');
  await button(head, '保存').click();
  await expect(button(head, '驳回')).toHaveCount(0);

  await button(page, '查看门店信息').click();
  await expect(text(page, '缺少门头照')).toBeVisible();
  await button(page, '重新提交').click();
  // The refused application comes back filled in. No photos are added before it is submitted
  // again, so those sent earlier must still be there.
  await expect(page.getByPlaceholder('请输入').first()).toHaveValue('石路二店');
  await button(page, '下一步').click();
  await button(page, '提交').click();
  await expect(text(page, '待审核')).toBeVisible();
});

test('a store opens with its last step', async ({ openAs, platform }) => {
  const page = await openAs('chengyifan');
  await openScreen(page, 'CompanyManage');
  await tab(page, '开业清单').click();
  await search(page, '塔园路');
  await button(page, /^塔园路店.*未开业$/).click();
  // Its company has no owner with an account, so the office has confirmed it for him.
  await expect(text(page, '店东已确认进件信息')).toBeVisible();
  await button(page, '查看装修门头照').click();
  await expect(text(page, '1/1')).toBeVisible();
  await button(page, '返回').click();

  // Done on the platform while the store is open on the page. Going back must therefore load the
  // list anew, or it would still say 未开业.
  await platform.finishOpeningStep('塔园路店');
  await button(page, '返回').click();
  await button(page, /^塔园路店.*已开业$/).click();
  await expect(text(page, '已开业')).toBeVisible();
});

test('one record of a list is found by its name, and stays chosen while another name is looked for', async ({
  openAs,
}) => {
  const page = await openAs('chengyifan');
  // Ids count from 1 and codes from 0, so 千筑地产 becomes id 2 with code b1.
  const data = ['如择房产', '千筑地产', '欧睦不动产'].map((name, index) => ({
    id: index + 1,
    name,
    code: `b${index}`,
  }));
  const answers = await openScreen(page, 'CanPullSelectView', { title: '品牌', data }, 'morecallBack');
  await button(page, '保存').click();
  await expect(text(page, '请选择品牌')).toBeVisible();
  await expect(text(page, '请选择品牌')).toHaveCount(0);
  await text(page, '千筑地产').click();
  await page.getByPlaceholder('搜索').fill('欧睦');
  await expect(text(page, '千筑地产')).toHaveCount(0);
  await button(page, '保存').click();
  // The record picked before the second search is handed back, although the list no longer showed
  // it when it was saved.
  await expect.poll(answers).toEqual([[data[1]]]);
});
