/*
 * Times two waits in making a poster of a house: until a chosen photo appears on it, and until the
 * finished picture is ready to share. It walks from the list of houses to the poster screen once
 * and then repeats each tap ten times there. The photos must be left unticked by the first series,
 * because the second starts by ticking all four.
 */
import { answerTime, openPhone, tapUntilNew, tenTimes } from './platform.mjs';

const PICTURE_GOAL = 1000;

/** Milliseconds from the tap until the browser is handed the finished picture. */
async function tapUntilPicture(page, target) {
  await page.evaluate(() => {
    let tapped;
    // The picture leaves the app through this browser function, so wrapping it shows when drawing
    // is done.
    const hand = URL.createObjectURL;
    window.pictureAfter = undefined;
    addEventListener('pointerup', () => (tapped = performance.now()), { once: true, capture: true });
    URL.createObjectURL = (picture) => {
      window.pictureAfter = performance.now() - tapped;
      // Put back at the first call, so that the wrappers of later rounds do not pile up.
      URL.createObjectURL = hand;
      return hand.call(URL, picture);
    };
  });
  await target.click();
  await page.waitForFunction(() => window.pictureAfter);
  return page.evaluate(() => window.pictureAfter);
}

/** What somebody waits for while an agent makes him a poster of a house. */
export async function measurePoster(place) {
  const { context, page } = await openPhone(place, 'luyuan');
  await page.getByRole('tab', { name: '房源', exact: true }).last().click();
  await page.locator('[data-row]').filter({ hasText: 'VR' }).locator('visible=true').first().click();
  await page.getByRole('button', { name: '分享', exact: true }).last().click();
  await page.getByRole('button', { name: '生成海报' }).click();
  const photo = (number) => page.getByRole('checkbox', { name: `图片${number}` });
  await photo(4).waitFor();
  await page.waitForTimeout(1000);

  const photoTimes = await tenTimes(async (round) => {
    const time = await tapUntilNew(page, photo((round % 3) + 1), 'img');
    // A second tap unticks the photo, so that its image is new again when its turn returns three
    // rounds later.
    await photo((round % 3) + 1).click();
    return time;
  });
  for (const number of [1, 2, 3, 4]) await photo(number).click();
  const pictureTimes = await tenTimes(async () => {
    const time = await tapUntilPicture(page, page.getByRole('button', { name: '分享给微信好友' }));
    await page.waitForTimeout(400);
    return time;
  });
  await context.close();
  return [
    answerTime('A photo on the poster of a house', photoTimes),
    answerTime('The finished poster after the tap that shares it', pictureTimes, PICTURE_GOAL),
  ];
}
