import { answerTime, openPhone, tapUntilNew, tenTimes } from './platform.mjs';

/** From the tap on another period of the data board until its cards are in the page. */
export async function measureBoards(place) {
  const { context, page } = await openPhone(place, 'penglixin');
  await page.waitForFunction(() => window.app?.NavigationService.navigation);
  await page.evaluate(() => window.app.NavigationService.pushPage({}, 'DataBoard'));
  await page.getByText('买卖GMV', { exact: true }).waitFor();
  const times = await tenTimes(async (round) => {
    const period = page.getByRole('button', { name: round % 2 ? '本周' : '本月', exact: true }).first();
    const time = await tapUntilNew(page, period, '[dir]', '买卖GMV');
    await page.waitForTimeout(400);
    return time;
  });
  await context.close();
  return [answerTime('Cards of another period', times)];
}
