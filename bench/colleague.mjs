import { answerTime, openPhone, tenTimes } from './platform.mjs';
import { openCard } from './project.mjs';

/** From the tap on somebody in the address book until his page shows who he is; a customer is on the line. */
export async function measureColleague(place) {
  const { context, page } = await openPhone(place, 'luyuan');
  const levels = ['通讯录', /^工业园区\(\d+人\)$/, /^湖东店\(\d+\)$/, /^一组\(\d+\)$/];
  for (const name of levels) await page.getByRole('button', { name, exact: true }).locator('visible=true').click();
  const people = page.getByText(/^系统号：\d+$/).locator('visible=true');
  const times = await tenTimes((round) => openCard(page, round, '湖东店·一组', people));
  await context.close();
  return [answerTime("A colleague's page after the tap", times)];
}
