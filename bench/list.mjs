/*
 * Measures how smoothly the app scrolls a list of 500 rows, as a percentage of what the same
 * browser manages with plain text paragraphs. Each round flings the plain list and then the app's,
 * and pairs the two rates. A watcher inside the page counts frames and gaps while a debugging
 * session drives the scrolling from outside. The median percentage and the greatest height of
 * drawn rows become two figures, each held against a goal.
 */
import { median, signIn } from './platform.mjs';

const ROUNDS = 3;
const ROWS = 500;
export const FRAMES_GOAL = 95;
const SCREENS_GOAL = 3;
/** How far and how fast a thumb flings the list, in points and points a second. */
const FLING = { distance: 9000, speed: 3500 };
/** A phone is slower than the machine that measures. */
const SLOWER = 2;

export const plainTextList = `<meta name="viewport" content="width=device-width">
  <div id="list" style="height:100vh;overflow-y:auto">${Array.from(
    { length: ROWS },
    (_, row) => `<p style="margin:0;padding:24px 12px">第 ${row + 1} 行：南北通透，精装修，近地铁，随时看房。</p>`,
  ).join('')}</div>`;

/** Flings the list down and up again; gives the frames in which it was drawn without gaps, a second. */
export async function fling(page, list) {
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  await list.evaluate((element) => {
    const watch = { frames: 0, gaps: 0, mostScreens: 0, start: performance.now() };
    window.watch = watch;
    const look = () => {
      // Replacing or clearing window.watch is what ends this loop; otherwise it would ask for
      // frames as long as the page lives.
      if (window.watch !== watch) return;
      watch.frames += 1;
      const rows = element.querySelectorAll('[data-row]');
      // The plain list has no data-row elements, so it gets no gaps and its rate counts every
      // frame.
      if (rows.length) {
        const { top, bottom, height } = element.getBoundingClientRect();
        const [first, last] = [rows[0].getBoundingClientRect(), rows[rows.length - 1].getBoundingClientRect()];
        // A gap is blank space at an edge: with the list's top at 50 and its first drawn row at
        // 80, 30 points show nothing.
        if (first.top > top || last.bottom < bottom) watch.gaps += 1;
        // Rows from -800 to 1600 in a list 800 high make 2400 / 800 = 3 screens.
        watch.mostScreens = Math.max(watch.mostScreens, (last.bottom - first.top) / height);
      }
      requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
  const { x, y, width, height } = await list.boundingBox();
  const swipe = (yDistance) =>
    session.send('Input.synthesizeScrollGesture', {
      x: x + width / 2,
      y: y + height / 2,
      yDistance,
      speed: FLING.speed,
      preventFling: true,
      gestureSourceType: 'mouse',
    });
  // A negative distance moves down the list; the way back is half as long, so the fling ends below
  // the top.
  await swipe(-FLING.distance);
  await swipe(FLING.distance / 2);
  const watched = await page.evaluate(() => {
    const { frames, gaps, mostScreens, start } = window.watch;
    window.watch = undefined;
    // 600 frames with 30 gaps in 10 seconds give a rate of 57.
    return { gaps, mostScreens, rate: ((frames - gaps) * 1000) / (performance.now() - start) };
  });
  await session.detach();
  return watched;
}

/** The scrolling element around the rows of the list on the app's demo page, with all its rows loaded. */
async function openAppList(page, origin) {
  await page.goto(origin);
  await page.waitForFunction(() => window.app?.NavigationService.navigation);
  await page.evaluate((size) => window.app.NavigationService.pushPage({ size }, 'ListDemo'), ROWS / 10);
  await page.waitForSelector('[data-row]');
  const list = await page.evaluateHandle(() => {
    let element = document.querySelector('[data-row]');
    // The row does not scroll itself; the nearest ancestor that does is the one to fling, and its
    // edges bound the gap check.
    while (getComputedStyle(element).overflowY !== 'auto') element = element.parentElement;
    return element;
  });
  await page.waitForFunction(
    ([element, last]) => {
      // Every poll jumps to the current end, which grows as rows load, until row 499 is there;
      // rows count from 0.
      element.scrollTop = element.scrollHeight;
      return element.querySelector(`[data-row="${last}"]`);
    },
    [list, ROWS - 1],
    { polling: 50 },
  );
  await list.evaluate((element) => element.scrollTo(0, 0));
  return list.asElement();
}

/** Long lists against the simplest one a browser can draw. */
export async function measureList({ browser, origin }) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, hasTouch: true, isMobile: true });
  await signIn(context, origin, 'luyuan');
  const [ours, plain] = [await context.newPage(), await context.newPage()];
  const list = await openAppList(ours, origin);
  await plain.setContent(plainTextList);
  const plainList = await plain.$('#list');

  const results = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    // Browsers hold back animation frames in hidden pages, so the page being measured has to be in
    // front.
    await plain.bringToFront();
    const { rate } = await fling(plain, plainList);
    await ours.bringToFront();
    results.push({ ...(await fling(ours, list)), plainRate: rate });
    await list.evaluate((element) => element.scrollTo(0, 0));
  }
  await context.close();

  // Dividing within a round before taking the median keeps a slow spell of the machine from
  // weighing on one list alone.
  const frames = Math.round(median(results.map(({ rate, plainRate }) => (rate / plainRate) * 100)));
  // The worst round counts, rounded before the comparison: 3.04 becomes 3 and passes, 3.06 becomes
  // 3.1 and fails.
  const screens = Number(Math.max(...results.map(({ mostScreens }) => mostScreens)).toFixed(1));
  return [
    {
      name: `Frames while scrolling ${ROWS} rows`,
      value: frames,
      unit: '% of a plain text list',
      goal: `at least ${FRAMES_GOAL}`,
      ok: frames >= FRAMES_GOAL,
    },
    {
      name: 'Rows in the page',
      value: screens,
      unit: 'screens',
      goal: `at most ${SCREENS_GOAL}`,
      ok: screens <= SCREENS_GOAL,
    },
  ];
}
