import dayjs from 'dayjs';
import { answerTime, openPhone, tapUntilNew, tenTimes } from './platform.mjs';

/** From the tap on another day of the photographers' calendar until one of its orders is in the page. */
export async function measureSurveyDay(place) {
  const { context, page } = await openPhone(place, 'kangjing');
  await page.getByRole('tab', { name: '实勘', exact: true }).last().click();
  await page.waitForSelector('[data-row]');
  // both lie in the week that is shown
  const isMonday = dayjs().day() === 1;
  const days = [isMonday ? 1 : -1, 0].map((ahead) =>
    page.getByRole('button', { name: dayjs().add(ahead, 'day').format('YYYY-MM-DD') }),
  );
  const times = await tenTimes((round) => tapUntilNew(page, days[round % 2], '[data-row]'));
  await context.close();
  return [answerTime("First order of another day's list", times)];
}
