import { median, signIn } from './platform.mjs';

const ROUNDS = 5;
const MARKERS = 300;
/** Milliseconds. */
const SWIPE = 3000;
/** Milliseconds of a frame's 16. */
const GOAL = 2;

/** Communities all over what the map shows, as a search of the map answers. */
function spread({ geoPointDTOList }, count) {
  const [south, north] = [geoPointDTOList[0].latitude, geoPointDTOList[2].latitude];
  const [west, east] = [geoPointDTOList[1].longitude, geoPointDTOList[0].longitude];
  const columns = Math.ceil(Math.sqrt(count));
  return Array.from({ length: count }, (_, index) => ({
    id: String(index),
    name: `湖滨花园${index}`,
    num: 7,
    price: 32_400,
    latitude: south + ((north - south) * (Math.floor(index / columns) + 0.5)) / columns,
    longitude: west + ((east - west) * ((index % columns) + 0.5)) / columns,
  }));
}

/** The map search, near enough for communities, and what fills it with so many of them. */
async function openMap(page, origin) {
  let count = 0;
  await page.route('**/appapi/map/house/*/search', (route) =>
    route.fulfill({ json: { code: 0, data: spread(route.request().postDataJSON(), count) } }),
  );
  await page.goto(origin);
  await page.waitForFunction(() => window.app?.NavigationService.navigation);
  await page.evaluate(() => window.app.NavigationService.pushPage({}, 'FindHouseOnMap'));
  for (let level = 0; level < 5; level += 1) {
    const searched = page.waitForResponse(/\/map\/house\//);
    await page.getByRole('button', { name: '放大' }).click();
    await searched;
  }
  const labels = page.getByRole('button', { name: /湖滨花园/ });

  return async (wanted) => {
    count = wanted;
    // another kind of houses is another search of the same place
    await page.getByRole('tab', { selected: false }).first().click();
    await labels.nth(Math.max(count - 1, 0)).waitFor({ state: count ? 'attached' : 'detached' });
  };
}

/** A finger that draws the map to and fro. */
async function swipe(session) {
  const touch = (type, ...touchPoints) => session.send('Input.dispatchTouchEvent', { type, touchPoints });
  const start = performance.now();
  await touch('touchStart', { x: 187, y: 420 });
  for (let time = 0; time < SWIPE; time = performance.now() - start) {
    const way = Math.sin((time / SWIPE) * 4 * Math.PI);
    await touch('touchMove', { x: 187 + 150 * way, y: 420 + 80 * way });
    await new Promise((resolve) => setTimeout(resolve, 4));
  }
  await touch('touchEnd');
}

/** Milliseconds of the processor that all scripts of the page have taken. */
async function scriptTime(session) {
  const { metrics } = await session.send('Performance.getMetrics');
  return metrics.find(({ name }) => name === 'ScriptDuration').value * 1000;
}

/** Gives the script time of each frame in which the map was seen to move. */
async function drag(page) {
  const session = await page.context().newCDPSession(page);
  await session.send('Performance.enable', { timeDomain: 'threadTicks' });
  await page.evaluate(() => {
    const sheet = document.querySelector('.maplibregl-canvas-container > div');
    const watch = { moves: 0, place: '' };
    window.watch = watch;
    const look = () => {
      if (window.watch !== watch) return;
      if (sheet.style.transform !== watch.place) watch.moves += 1;
      watch.place = sheet.style.transform;
      requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
  const before = await scriptTime(session);
  await swipe(session);
  const time = (await scriptTime(session)) - before;
  const moves = await page.evaluate(() => {
    const { moves } = window.watch;
    window.watch = undefined;
    return moves;
  });
  await session.detach();
  return time / moves;
}

/**
 * What the app does while a map full of markers is dragged, against the same map without any. How many frames there are
 * hangs on the graphics card.
 */
export async function measureMap({ browser, origin }) {
  const context = await browser.newContext({
    viewport: { width: 375, height: 812 },
    hasTouch: true,
    isMobile: true,
    permissions: ['geolocation'],
    geolocation: { latitude: 31.318, longitude: 120.727 },
  });
  await signIn(context, origin, 'luyuan');
  const page = await context.newPage();
  const fill = await openMap(page, origin);

  const results = [];
  for (let round = 0; round < ROUNDS; round += 1) {
    await fill(0);
    const bare = await drag(page);
    await fill(MARKERS);
    results.push({ bare, full: await drag(page) });
  }
  await context.close();

  if (process.env.DETAILS) console.table(results);
  const value = Number(median(results.map(({ bare, full }) => full - bare)).toFixed(2));
  return [
    {
      name: `Script while dragging ${MARKERS} markers`,
      value,
      unit: 'ms a frame more than without them',
      goal: `at most ${GOAL}`,
      ok: value <= GOAL,
    },
  ];
}
