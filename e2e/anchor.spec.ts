/*
 * Follows the work of an anchor in the app: his streams and schedule, the appeal against an
 * agent's feedback, and the sorting of reports. Faults and decisions come from the platform, while
 * the screens are driven through their visible names. The appeal test needs two phones, since the
 * agent's feedback has to reach the anchor as a message before he can appeal and the platform can
 * decide. The report test looks at the requests instead of the rows.
 */
import { DEFAULT_API } from '@/core/api';
import { button, expect, openScreen, openTab, tab, test, text } from './app';

test('an anchor sees his day and his month, changes day and channel, and goes on to the schedule', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('suxiaoman');
  await openTab(page, '直播');
  await expect(text(page, '今日场次(12)')).toBeVisible();
  await expect(text(page, '20:00 ～ 22:00')).toBeVisible();
  await expect(text(page, '主播：苏小满').first()).toBeVisible();
  await expect(text(page, /^[\d.]+小时$/)).toBeVisible();

  // What belongs to the former channel must not stand under the new one.
  await platform.fault({ path: DEFAULT_API.KWB_API_COMMON, how: 'refuse', message: '系统繁忙' });
  // With the fault already set, the request that this tap causes is the one refused. The reload
  // further down then shows that the channel recovers without another tap on its tab.
  await tab(page, 'Ostra新房').click();
  await expect(text(page, '系统繁忙')).toBeVisible();
  await expect(text(page, '20:00 ～ 22:00')).toHaveCount(0);
  await button(page, '加载失败，点击重新加载').click();
  await expect(text(page, /^今日场次\(\d\)$/)).toBeVisible();

  await button(page, '排班 >').click();
  await expect(text(page, '直播排班')).toBeVisible();
  await expect(text(page, '直播中')).toBeInViewport();
  await button(page, '上个月').click();
  await button(page, '上个月').click();
  await button(page, '上个月').click();
  // The name of a day ends in its number, so the pattern would also fit the 15th of another month
  // in the page; the filter keeps the one that is shown.
  await page.getByRole('button', { name: /-15$/ }).locator('visible=true').click();
  await expect(text(page, '当日暂无直播场次')).toBeVisible();
});

test('who is no anchor sees the streams alone, and reaches the tabs that he has', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'AnchorHome', { routerKey: 'liveRoom' });
  await expect(text(page, '今日场次(12)')).toBeVisible();
  // This and the two absences below mean something only because the streams were awaited first; a
  // screen still empty would satisfy them too.
  await expect(button(page, /^(申诉|排班) >$/)).toHaveCount(0);
  await expect(text(page, '数据报表')).toHaveCount(0);
  await expect(text(page, '暂无权限')).toHaveCount(0);
  await button(page, '跟进 >').click();
  await expect(text(page, '客源跟进')).toBeVisible();
});

test('an agent writes a customer off; the anchor hears of it, appeals, and reads what was decided', async ({
  openPhone,
  platform,
}) => {
  const { page: agent } = await openPhone('luyuan');
  await openTab(agent, '跟进');
  // Two anchors share the evenings.
  const pushedBy = await text(agent, /^推送人: ./)
    .first()
    .textContent();
  // The feedback goes to whoever pushed the customer, so the second phone must belong to that
  // anchor. The name on the first entry decides which of the two signs in.
  const anchor = pushedBy?.includes('苏小满') ? 'suxiaoman' : 'jianran';
  await openScreen(agent, 'CustomerDetail', { id: '800000' });
  await button(agent, '客户反馈').click();
  await agent.getByRole('textbox').locator('visible=true').fill('电话三次未接通');
  await button(agent, '提交').click();
  await expect(text(agent, '添加成功')).toBeVisible();

  const { page } = await openPhone(anchor);
  await openScreen(page, 'MessageList', { title: '客源消息', typeId: '3' });
  await button(page, '客户反馈，未读').first().click();
  await page.getByRole('link', { name: '点击查看' }).click();
  await button(page, '申诉 >').click();
  await text(page, '电话三次未接通').first().click();
  await button(page, '申诉').click();
  // Sent without a reason first: the hint must appear and the form stay open, as the next line
  // fills it in.
  await button(page, '提交').click();
  await expect(text(page, '问题描述为空，请填写')).toBeVisible();
  await page.getByPlaceholder('请输入申诉原因').fill('客户周末想看房');
  await button(page, '提交').click();
  await expect(text(page, '待处理')).toBeVisible();
  await expect(text(page, '客户周末想看房')).toBeVisible();
  await expect(button(page, '申诉')).toHaveCount(0);

  // Has to follow the appeal, because the platform decides the last one this anchor has made.
  await platform.decideAppeal(anchor, { pass: false, reason: '通话记录属实' });
  await button(page, '返回').last().click();
  await tab(page, '已处理').click();
  await text(page, '电话三次未接通').first().click();
  await expect(text(page, '通话记录属实')).toBeVisible();
});

test('the reports are sorted by a column that is tapped once, and the other way round by a second tap', async ({
  openAs,
}) => {
  const page = await openAs('suxiaoman');
  await openScreen(page, 'AnchorReport');
  const first = page
    .getByText(/^主播：/)
    .locator('visible=true')
    .first();
  await first.waitFor();
  const sortBy = async (now: string, column: RegExp) => {
    await button(page, now).click();
    await page.getByRole('radio', { name: column }).click();
  };
  // The wait begins before the tap; started afterwards, it could miss a request that had already
  // gone out.
  const asked = page.waitForRequest((request) => request.url().endsWith(DEFAULT_API.GET_ANCHOR_REPORT_LIST_DATA));
  await sortBy('排序', /^留资数/);
  expect((await asked).postDataJSON()).toMatchObject({ col: 'customCount', sc: 2, type: 1, page: 1 });
  const again = page.waitForRequest((request) => request.url().endsWith(DEFAULT_API.GET_ANCHOR_REPORT_LIST_DATA));
  // The sort button now bears the name of the chosen column, so it is found by that name. Choosing
  // the same column again turns sc from 2 to 1.
  await sortBy('留资数', /^留资数/);
  expect((await again).postDataJSON()).toMatchObject({ col: 'customCount', sc: 1 });
  await expect(first).toBeVisible();
});
