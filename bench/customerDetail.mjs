import { answerTime, openPhone, tenTimes } from './platform.mjs';
import { openCard } from './project.mjs';

/** From the tap on a row of the customer tab until the page shows who the customer is. */
export async function measureCustomerDetail(place) {
  const { context, page } = await openPhone(place, 'luyuan');
  await page.getByRole('tab', { name: '客源', exact: true }).last().click();
  const rows = page.locator('[data-row]').filter({ hasText: '客户等级' }).getByText('委托时间:');
  const times = await tenTimes((round) => openCard(page, round, '首次委托时间', rows));
  await context.close();
  return [answerTime("A customer's page after the tap", times)];
}
