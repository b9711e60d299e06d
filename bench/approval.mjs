/*
 * Times three waits among the approvals of one signed-in account: new rows after a tap on a tab,
 * and a line of text after opening either of two approvals. One page serves the three series in
 * turn, so a series has to leave it where the next one starts: an opened approval is closed again
 * before its round ends.
 */
import { answerTime, openPhone, tapUntilNew, tenTimes } from './platform.mjs';

export async function measureApprovals(place) {
  const { context, page } = await openPhone(place, 'shenguoping');
  // A company waits for him, as a notice over his tabs says.
  await page.getByRole('button', { name: '去审核', exact: true }).click();
  await page.getByRole('button', { name: '返回', exact: true }).last().click();
  await page.getByRole('tab', { name: '消息', exact: true }).last().click();
  await page.getByRole('tab', { name: /^审批/ }).click();
  const staff = page.getByText('汪晓明申请加入湖东店');
  const house = page.getByText(/业主暂缓出售$/).first();
  const tabs = ['已处理', '待处理'].map((name) => page.getByRole('tab', { name, exact: true }));

  // The remainder of the round alternates the two tabs, so that a tap leads to the other list.
  const rows = await tenTimes((round) => tapUntilNew(page, tabs[round % 2], '[data-row]'));
  const open = (task, text) =>
    tenTimes(async () => {
      const time = await tapUntilNew(page, task, 'div', text);
      await page.getByRole('button', { name: '返回', exact: true }).last().click();
      // While the closing page still holds this text, the next round could not tell the new one
      // from it.
      await page.getByText(text, { exact: true }).waitFor({ state: 'detached' });
      return time;
    });
  const statuses = await open(staff, '状态');
  const houses = await open(house, '详情');
  await context.close();
  return [
    answerTime('Approvals after a tap on their tab', rows),
    answerTime('Status of an opened approval', statuses),
    answerTime('House of an opened approval', houses),
  ];
}
