import { answerTime, openPhone, tapUntilNew, tenTimes } from './platform.mjs';

/** From the tap on the home page until the agents stand there; a customer is on the line. */
export async function measureDirectory(place) {
  const { context, page } = await openPhone(place, 'luyuan');
  const tile = page.getByRole('button', { name: '找经纪人', exact: true }).locator('visible=true').first();
  const call = page.getByRole('button', { name: '拨打许佳宁', exact: true });
  const close = async () => {
    await page.getByRole('button', { name: '返回', exact: true }).last().click();
    await call.waitFor({ state: 'detached' });
  };
  await tile.click();
  await call.waitFor();
  await close();
  const times = await tenTimes(async () => {
    const time = await tapUntilNew(page, tile, '[aria-label="拨打许佳宁"]');
    await close();
    return time;
  });
  await context.close();
  return [answerTime('The directory after the tap', times)];
}
