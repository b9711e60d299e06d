/*
 * Times how soon the call dialog of the call centre stands still with its number and button. A
 * listener placed in the page starts the clock at the tap and compares the dialog's position from
 * frame to frame. The result travels through `window.restsAfter`, which the test polls, reads and
 * clears before the next tap.
 */
import { answerTime, openPhone, tenTimes } from './platform.mjs';

/** From the tap until the dialog rests, with the number that will ring and the button that rings it. */
async function openCall(page, round) {
  await page.evaluate(() => {
    window.restsAfter = undefined;
    const listen = () => {
      const tapped = performance.now();
      let last = {};
      const look = () => {
        const dialog = document.querySelector('[role=dialog]');
        // Eleven digits beginning with 1 must come before the button's label; the `s` flag lets
        // the dot cross line breaks.
        const isReady = /1\d{10}.*打电话/s.test(dialog?.textContent ?? '');
        const now = {
          top: isReady ? Math.round(dialog.getBoundingClientRect().top) : undefined,
          at: performance.now(),
        };
        // Two looks in a row with the same top mean rest, and the earlier one counts: tops of 500,
        // 420 and 420 at 30, 46 and 62 ms give 46.
        if (isReady && now.top === last.top && now.top < innerHeight) window.restsAfter = last.at - tapped;
        else {
          last = now;
          requestAnimationFrame(look);
        }
      };
      look();
    };
    addEventListener('pointerup', listen, { once: true, capture: true });
  });
  await page
    .getByRole('button', { name: '打电话', exact: true })
    .nth(round % 3)
    .click();
  await page.waitForFunction(() => window.restsAfter);
  const time = await page.evaluate(() => window.restsAfter);
  await page.mouse.click(5, 5);
  await page.waitForFunction(() => !document.querySelector('[role=dialog]'));
  return time;
}

/** Somebody calls one owner after the other, for hours. */
export async function measureOwnerCall(place) {
  const { context, page } = await openPhone(place, 'luyuan');
  await page.getByText('呼叫中心', { exact: true }).click();
  await page.waitForSelector('[data-row]');
  const times = await tenTimes((round) => openCall(page, round));
  await context.close();
  return [answerTime("An owner's call, ready after the tap", times)];
}
