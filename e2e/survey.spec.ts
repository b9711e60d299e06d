/*
 * Follows a survey from its booking to the finished tour, then lets an administrator cancel an
 * order and write feedback on another. In the first test agent and photographer use separate
 * phones, and the platform itself is asked before, during and after the order whether the house
 * can be booked. bookTomorrow must come before shoot, which looks for the house under the date of
 * tomorrow. platform.finishSurvey has to run before the agent looks for the completed tour.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import type { PagedListReply } from '@/core/paging/pageLoader';
import { expect, openScreen, test } from './app';
import { bookTomorrow, shoot } from './surveySteps';

/**
 * Screens opened earlier can still be in the page, so the last match is taken as the one in front.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).last();

const BOOKABLE = 0;
const MAINTAINER = 1;

test('an agent books a photographer, who takes the steps of the day until the house has its tour', async ({
  openPhone,
  platform,
}) => {
  const { page: agent } = await openPhone('luyuan');
  const { Token } = await platform.session('luyuan');
  // Asks the gateway with the agent's own token, independently of what the screen shows. The rows
  // lie two levels deep, under data within data, and a reply without rows counts as an empty list.
  const bookable = async () => {
    const reply = await agent.request.post(`${platform.origin}/gateway${DEFAULT_API.PREOWNED_LIST}`, {
      data: { page: 1, size: 200, roleType: MAINTAINER, hasSurveyClaim: BOOKABLE },
      headers: { authorization: `Bearer ${Token}`, region: 'sz' },
    });
    const { data }: { data: PagedListReply<{ id: string; houseCode: string }> } = await reply.json();
    return data.data ?? [];
  };
  // Taking a house from the reply avoids a fixed id. With an empty list this line throws and the
  // test ends here.
  const [{ id, houseCode }] = await bookable();

  await openScreen(agent, 'HouseDetail', { id, kind: 'PreOwnedList' });
  await button(agent, '更多').click();
  await button(agent, '预约实勘').click();
  // Pressed without a photographer, the button has to bring a hint. It has the same words as the
  // field on the page, hence the second match.
  await button(agent, '立即预约').click();
  await expect(agent.getByText('请选择摄影师').nth(1)).toBeVisible();
  await bookTomorrow(agent);
  // An open order takes the house off the list; the same query at the end of the test finds it
  // there again.
  expect((await bookable()).map((house) => house.id)).not.toContain(id);

  const { page: photographer } = await openPhone('bailuming');
  await shoot(photographer, 'VR实勘', houseCode);
  await photographer.getByText(new RegExp(houseCode)).click();
  await button(photographer, '生成VR').click();
  await expect(photographer.getByText('已生成VR')).toBeVisible();
  await expect(photographer.getByText('待生成VR')).toBeVisible();

  await platform.finishSurvey('bailuming');
  await openScreen(agent, 'SurveyTab');
  await tab(agent, 'VR实勘').click();
  // beside its list stands that of the photos, where the house may have an older order
  const tour = agent.getByText(new RegExp(` ${houseCode}`)).last();
  // A row in the neighbouring list would be in the page but outside the view, so being in the
  // viewport proves that the right tab is shown.
  await expect(tour).toBeInViewport();
  await tour.click();
  await expect(agent.getByText('已完成').last()).toBeVisible();
  await expect(button(agent, '打开VR')).toBeVisible();
  expect((await bookable()).map((house) => house.id)).toContain(id);
});

test('the administrator cancels an order, goes from the figures to another one and writes about it', async ({
  openAs,
}) => {
  const page = await openAs('kangjing');
  await openScreen(page, 'SurveyOrderList');
  await button(page, '实勘状态').click();
  await page.getByRole('checkbox', { name: '审核驳回' }).click();
  await button(page, '完成').click();
  await page.getByText('审核驳回', { exact: true }).first().click();
  await button(page, '取消订单').click();
  await button(page, '确认').click();
  await expect(page.getByText('退单成功')).toBeVisible();
  // The cancelled order stays open with its button disabled, so it cannot be cancelled a second
  // time.
  await expect(button(page, '取消订单')).toBeDisabled();
  await expect(page.getByRole('heading', { name: '实勘订单' })).toBeVisible();
  await button(page, '返回').click();

  await tab(page, '单量').click();
  await button(page, '本月').click();
  await button(page, '白鹿鸣').click();
  await button(page, '本月').click();
  await button(page, '筛选').click();
  await page.getByRole('checkbox', { name: '已完成' }).click();
  await button(page, '确定').click();
  await page.getByText('已完成', { exact: true }).first().click();
  await button(page, '写反馈').click();
  // Saving an empty feedback has to be stopped with a hint; the screen stays, and the text can
  // then be entered.
  await button(page, '保存').click();
  await expect(page.getByText('请输入反馈信息')).toBeVisible();
  await page.getByRole('textbox').last().fill('客厅补拍一张');
  await button(page, '保存').click();
  await expect(page.getByText('添加成功')).toBeVisible();
  await button(page, '查看更多').click();
  await expect(page.getByText('客厅补拍一张')).toBeVisible();
});
