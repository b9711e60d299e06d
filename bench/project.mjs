/*
 * Times how long a card takes to open its page, for new housing projects here and for other lists
 * through the exported helper. Each round taps a card, waits for a text found on the opened page,
 * and goes back to the list. That return is part of the round, because the next one needs the list
 * in front and the text gone.
 */
import { answerTime, openPhone, tenTimes } from './platform.mjs';

const housesOf = (page) => page.locator('[data-row]').filter({ hasText: '元/m²' }).locator('visible=true');

/** From the tap on one of the cards until its page shows `mark`, which stands there with name and price. */
export async function openCard(page, round, mark, cards = housesOf(page)) {
  await page.evaluate((text) => {
    window.shownAfter = undefined;
    window.tapped = undefined;
    const look = () => {
      const isShown = document.body.textContent.includes(text);
      if (isShown && window.tapped) window.shownAfter = performance.now() - window.tapped;
      else requestAnimationFrame(look);
    };
    addEventListener('pointerup', () => (window.tapped = performance.now()), { once: true, capture: true });
    requestAnimationFrame(look);
  }, mark);
  // Rounds 0, 1, 2, 3 take cards 0, 1, 2, 0, so the list needs at least three.
  await cards.nth(round % 3).click();
  await page.waitForFunction(() => window.shownAfter);
  const time = await page.evaluate(() => window.shownAfter);
  await page.getByRole('button', { name: '返回' }).last().click();
  // If the mark were still in the page, the next round would count it as shown right after its
  // tap.
  await page.getByText(mark).waitFor({ state: 'detached' });
  return time;
}

export async function measureProject(place) {
  const { context, page } = await openPhone(place, 'luyuan');
  await page.getByRole('tab', { name: '房源', exact: true }).last().click();
  await page.getByRole('tab', { name: '新房', exact: true }).first().click();
  // the houses for sale lie beside them
  const projects = housesOf(page).filter({ hasNotText: '厅' });
  const times = await tenTimes((round) => openCard(page, round, '参考均价', projects));
  await context.close();
  return [answerTime('A project after the tap on its card', times)];
}
