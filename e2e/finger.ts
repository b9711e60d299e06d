import type { Locator, Page } from '@playwright/test';

interface Way {
  x?: number;
  y?: number;
  /** Milliseconds for which the finger rests before it moves: a long press. */
  rest?: number;
}

/** Draws a finger over the screen, as a browser gets it from a phone: it may scroll, turn a page or move a chart. */
export async function swipe(page: Page, from: Locator, { x = 0, y = 0, rest = 0 }: Way) {
  const session = await page.context().newCDPSession(page);
  const box = (await from.boundingBox())!;
  const start = { x: box.x + box.width / 2, y: box.y + box.height / 2 };
  const touch = (type: string, part?: number) =>
    session.send('Input.dispatchTouchEvent', {
      type: type as 'touchMove',
      touchPoints: part === undefined ? [] : [{ x: start.x + x * part, y: start.y + y * part }],
    });
  await touch('touchStart', 0);
  if (rest) await page.waitForTimeout(rest);
  for (let step = 1; step <= 10; step += 1) await touch('touchMove', step / 10);
  await touch('touchEnd');
  await session.detach();
}
