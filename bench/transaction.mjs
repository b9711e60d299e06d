import { answerTime, openPhone, tenTimes } from './platform.mjs';
import { openCard } from './project.mjs';

/** From an officer's tap on an order of his tab until its cards show what it is about. */
export async function measureOrder(place) {
  const { context, page } = await openPhone(place, 'shikewei');
  await page.getByRole('tab', { name: '权证', exact: true }).last().click();
  const rows = page.locator('[data-row]').getByText('门店-店组');
  const times = await tenTimes((round) => openCard(page, round, '首期款总额', rows));
  await context.close();
  return [answerTime('The cards of an order after the tap', times)];
}
