import { openOnce } from './firstScreen.mjs';
import { answerTime, openPhone, slowDown, tapUntilNew, tenTimes, timesEmpty } from './platform.mjs';

/** From the tap on "确定" in a tab's filter panel until a row of the new list is in the page. */
async function filterOnce(page, choice) {
  await page.getByRole('button', { name: /^筛选/ }).last().click();
  const panel = page.getByText('确定', { exact: true }).last();
  await panel.waitFor();
  await page.getByText(choice, { exact: true }).last().click();
  await page.waitForTimeout(400);
  await page.evaluate(() => {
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
  await panel.waitFor({ state: 'hidden' });
  return time;
}

async function measureFilter(place, { tab, choice, name }) {
  const { context, page } = await openPhone(place, 'luyuan');
  await page.getByRole('tab', { name: tab, exact: true }).last().click();
  await page.waitForSelector('[data-row]');
  const times = await tenTimes(() => filterOnce(page, choice));
  await context.close();
  return [answerTime(name, times)];
}

export const measureHouseFilter = (place) =>
  measureFilter(place, { tab: '房源', choice: '2室', name: 'First house after "确定"' });

export const measureCustomerFilter = (place) =>
  measureFilter(place, { tab: '客源', choice: '未带看', name: 'First customer after "确定"' });

/** A phone's processor against that of the machine that measures. */
const SLOWER = 4;
const OPENINGS = 5;
/** Of the time in which an empty app starts there. */
const FIRST_ROWS_GOAL = 1.3;
/** The home page stands by then, and has fetched what the tabs need. */
const AT_REST = 4500;

/** From the tap on a tab that has not been open yet until its first rows are in the page, on a slow phone. */
async function openTab(place, tab) {
  const { context, page } = await openPhone(place, 'luyuan');
  const button = page.getByRole('tab', { name: tab, exact: true }).last();
  await button.waitFor();
  await page.waitForTimeout(AT_REST);
  await slowDown(page, SLOWER);
  const time = await tapUntilNew(page, button, '[data-row]');
  await context.close();
  return time;
}

export async function measureTabsOnSlowPhone(place) {
  const figures = [];
  for (const tab of ['房源', '客源']) {
    const times = [];
    const starts = [];
    for (let opening = 0; opening < OPENINGS; opening += 1) {
      times.push(await openTab(place, tab));
      starts.push((await openOnce(place.browser, place.emptyOrigin, { slower: SLOWER })).time);
    }
    const name = `First rows of "${tab}" on a slow phone`;
    figures.push(timesEmpty(name, times, starts, FIRST_ROWS_GOAL, 'times the start of the empty app'));
  }
  return figures;
}
