import { answerTime, signIn, tenTimes } from './platform.mjs';

const [FROM, TO] = [680, 180];

/** Draws a finger over more than half of the page; gives how long the next film stood still after the finger had left, and in how many frames a page showed neither film nor cover. */
async function swipe(page, touch) {
  await page.evaluate(() => {
    const all = () => [...document.querySelectorAll('video')];
    const isInSight = (film) => {
      const { top, bottom } = film.getBoundingClientRect();
      return top < innerHeight && bottom > 0;
    };
    const covers = () => [...document.images].filter((one) => one.naturalWidth && one.clientHeight > innerHeight / 2);
    const topOf = (element) => Math.round(element.getBoundingClientRect().top);
    const isBlack = (film) => film.readyState < 2 && !covers().some((cover) => topOf(cover) === topOf(film));
    const before = all().find((film) => film.getBoundingClientRect().top === 0);
    const seen = { black: 0 };
    window.swiped = seen;
    const look = () => {
      seen.black += all().filter((film) => isInSight(film) && isBlack(film)).length;
      const next = all().find((film) => film !== before && !film.paused && film.currentTime > 0);
      if (seen.leftAt && next) seen.after ??= performance.now() - seen.leftAt;
      const isAtRest = next?.getBoundingClientRect().top === 0;
      if (seen.after !== undefined && isAtRest) seen.hasEnded = true;
      else requestAnimationFrame(look);
    };
    addEventListener('touchend', () => (seen.leftAt = performance.now()), { once: true, capture: true });
    requestAnimationFrame(look);
  });
  await touch('touchStart', FROM);
  for (let step = 1; step <= 10; step += 1) await touch('touchMove', FROM + ((TO - FROM) * step) / 10);
  await touch('touchEnd');
  await page.waitForFunction(() => window.swiped.hasEnded);
  return page.evaluate(() => window.swiped);
}

/** The feed of short videos: how soon the next film moves after a swipe, and that no page is black on the way. */
export async function measureShortVideos({ browser, origin }) {
  const context = await browser.newContext({ viewport: { width: 375, height: 812 }, hasTouch: true, isMobile: true });
  await signIn(context, origin, 'luyuan');
  const page = await context.newPage();
  await page.goto(origin);
  await page.waitForFunction(() => window.app?.NavigationService.navigation);
  await page.evaluate(() => window.app.NavigationService.goPage({}, 'ShortVideo'));
  // Nothing with sound plays before a tap.
  await page.locator('video').first().waitFor();
  await page.touchscreen.tap(180, 300);
  const session = await context.newCDPSession(page);
  const touch = (type, y) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 180, y }] });

  let black = 0;
  const times = await tenTimes(async () => {
    const swiped = await swipe(page, touch);
    black += swiped.black;
    return swiped.after;
  });
  await context.close();
  return [
    answerTime('Next film moves after a swipe', times),
    { name: 'Black pages while swiping', value: black, unit: 'frames', goal: 'none', ok: black === 0 },
  ];
}
