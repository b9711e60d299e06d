/*
 * Measures a house's page in two ways: how soon it shows its number after a tap on a row, and how
 * smoothly it scrolls. The openings are timed first; then one house stays open while flings on it
 * alternate with flings on a plain text list, whose rate is the yardstick.
 */
import { FRAMES_GOAL, fling, plainTextList } from './list.mjs';
import { answerTime, median, openPhone, tenTimes } from './platform.mjs';
import { openCard } from './project.mjs';

const SCROLLS = 3;

/** The element that scrolls around the page's notes. */
const scrollerOf = (page) =>
  page.evaluateHandle(() => {
    // The heading must match in full, and the first match is taken; the climb from there needs it
    // to be in the page already.
    const [title] = [...document.querySelectorAll('[role=heading], h1, h2')].filter(
      (one) => one.textContent === '跟进',
    );
    let element = title;
    while (getComputedStyle(element).overflowY !== 'auto') element = element.parentElement;
    return element;
  });

export async function measureHouseDetail(place) {
  const { context, page } = await openPhone(place, 'luyuan');
  await page.getByRole('tab', { name: '房源', exact: true }).last().click();
  await page.waitForSelector('[data-row]');
  const times = await tenTimes((round) => openCard(page, round, '房源编号：'));

  // Only a row with a price per square metre is opened, as other rows may carry the same
  // attribute.
  await page.locator('[data-row]').filter({ hasText: '元/m²' }).first().click();
  await page.getByText('房源编号：').waitFor();
  const plain = await context.newPage();
  await plain.setContent(plainTextList);
  const plainList = await plain.$('#list');
  const shares = [];
  for (let round = 0; round < SCROLLS; round += 1) {
    await plain.bringToFront();
    const { rate: plainRate } = await fling(plain, plainList);
    await page.bringToFront();
    const { rate } = await fling(page, (await scrollerOf(page)).asElement());
    // A rate of 45 beside 60 for the plain list gives 75, and the median of the three rounds is
    // reported.
    shares.push((rate / plainRate) * 100);
  }
  await context.close();

  const frames = Math.round(median(shares));
  return [
    answerTime("A house's page after the tap", times),
    {
      name: "Frames while scrolling a house's page",
      value: frames,
      unit: '% of a plain text list',
      goal: `at least ${FRAMES_GOAL}`,
      ok: frames >= FRAMES_GOAL,
    },
  ];
}
