import { answerTime, openPhone, tapUntilNew, tenTimes } from './platform.mjs';

/** From the tap on a headline until its page shows the title; a customer may be waiting for it. */
export async function measureHeadline(place) {
  const { context, page } = await openPhone(place, 'luyuan');
  await page.getByRole('button', { name: /^头条：/ }).click();
  const titles = ['带看前要准备什么？金牌经纪人的十条清单', '精装修交付验房指南，附检查表'];
  const times = await tenTimes(async (round) => {
    const title = titles[round % titles.length];
    const row = page.getByRole('button', { name: title }).locator('visible=true');
    const time = await tapUntilNew(page, row, 'h1, [role="heading"]', title);
    await page.getByRole('button', { name: '返回' }).last().click();
    await row.waitFor();
    return time;
  });
  await context.close();
  return [answerTime('The title of a headline after the tap on it', times)];
}
