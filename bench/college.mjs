/*
 * Times the opening of a course from the college's list of cards. A check that runs once a frame
 * is placed in the page before the tap, and leaves its result in `window.shownAfter` for the test
 * to read. Going back and waiting for the course's text to vanish readies the list for the next
 * round.
 */
import { answerTime, openPhone, tenTimes } from './platform.mjs';

/** From the tap on a card until the page of its course shows picture and title. */
async function openCourse(page, round) {
  const card = page
    .getByRole('button', { name: /次浏览/ })
    .locator('visible=true')
    .nth(round % 4);
  await page.evaluate(() => {
    window.shownAfter = undefined;
    window.tapped = undefined;
    const look = () => {
      const cover = document.querySelector('[aria-label="播放视频"] img, [aria-label="课程封面"] img');
      // An image that failed to load is `complete` too; only a width above zero proves that there
      // is a picture.
      const isShown = cover?.complete && cover.naturalWidth > 0 && document.body.textContent.includes('课程讲师');
      if (isShown && window.tapped) window.shownAfter = performance.now() - window.tapped;
      else requestAnimationFrame(look);
    };
    // Listening in the capture phase on the window notes the tap before handlers further down
    // spend time on it.
    addEventListener('pointerup', () => (window.tapped = performance.now()), { once: true, capture: true });
    requestAnimationFrame(look);
  });
  await card.click();
  await page.waitForFunction(() => window.shownAfter);
  const time = await page.evaluate(() => window.shownAfter);
  await page.getByRole('button', { name: '返回' }).last().click();
  await page.getByText('课程讲师').first().waitFor({ state: 'detached' });
  return time;
}

export async function measureCourse(place) {
  const { context, page } = await openPhone(place, 'luyuan');
  // The page is pushed through the app's navigation, which exists only some time after the
  // document has loaded.
  await page.waitForFunction(() => window.app?.NavigationService.navigation);
  await page.evaluate(() => window.app.NavigationService.pushPage({}, 'CollegeTabs'));
  const times = await tenTimes((round) => openCourse(page, round));
  await context.close();
  return [answerTime("A course's picture and title after the tap on its card", times)];
}
