/*
 * Times the filter of the house tab on one page that stays open for the whole series. A round
 * opens the panel, taps a choice, remembers the rows then in the page and confirms; the first row
 * not among them stops the clock. The test and the page share `window.tapped` and
 * `window.newRowAfter`, which are cleared before each confirming tap.
 */
import { median, signIn } from './platform.mjs';

const ROUNDS = 10;
const GOAL = 300;

/** From the tap on "确定" in the filter panel of the house tab until a house of the new list is in the page. */
async function filterOnce(page) {
  await page.getByRole('button', { name: /^筛选/ }).last().click();
  const panel = page.getByText('确定', { exact: true }).last();
  await panel.waitFor();
  await page.getByText('2室', { exact: true }).last().click();
  // Rows that are still changing after the choice should settle before they are collected as
  // known.
  await page.waitForTimeout(400);
  await page.evaluate(() => {
    // The set holds elements, not their text: a row drawn anew counts even if it shows the same
    // house.
    const known = new Set([...document.querySelectorAll('[data-row]')]);
    const look = () => {
      const isNew = [...document.querySelectorAll('[data-row]')].some((row) => !known.has(row));
      if (isNew && window.tapped) window.newRowAfter = performance.now() - window.tapped;
      else requestAnimationFrame(look);
    };
    window.newRowAfter = undefined;
    window.tapped = undefined;
    addEventListener('pointerup', () => (window.tapped = performance.now()), { once: true, capture: true });
    requestAnimationFrame(look);
  });
  await panel.click();
  await page.waitForFunction(() => window.newRowAfter);
  const time = await page.evaluate(() => window.newRowAfter);
  // The next round looks for the same label, so the old panel has to be gone first.
  await panel.waitFor({ state: 'hidden' });
  return time;
}

export async function measureHouseFilter({ browser, origin }) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 } });
  await signIn(context, origin, 'luyuan');
  const page = await context.newPage();
  await page.goto(origin);
  await page.getByRole('tab', { name: '房源', exact: true }).last().click();
  await page.waitForSelector('[data-row]');
  const times = [];
  for (let round = 0; round < ROUNDS; round += 1) times.push(await filterOnce(page));
  await context.close();
  const value = Math.round(median(times));
  return [{ name: 'First house after "确定"', value, unit: 'ms', goal: `at most ${GOAL}`, ok: value <= GOAL }];
}
