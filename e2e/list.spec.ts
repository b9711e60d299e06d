/*
 * Tries the scrolling of two demo lists: pulling to reload, loading at the end, and keeping the
 * reader's place. Gestures are made with real pointer and wheel events, and results are read from
 * row numbers, progress signs and measured positions. Where one gesture may not be enough, it is
 * repeated together with its check until that holds.
 */
import type { Page } from '@playwright/test';
import { drag, expect, openScreen, test } from './app';

const row = (page: Page, number: number) => page.getByText(`第 ${number} 行`, { exact: true });

test('a list is pulled by finger and by mouse, and a click that pulls opens nothing', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'ListDemo');
  await expect(row(page, 1)).toBeVisible();

  // The finger is still down when drag() returns, and the function it gives lifts it. That makes
  // it possible to check that nothing reloads before the release.
  const letGo = await drag(page, 300, 480);
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  await letGo();
  await expect(page.getByRole('progressbar')).toBeVisible();
  // The sign has to go again, or the mouse pull below could take this reload for its own.
  await expect(page.getByRole('progressbar')).toHaveCount(0);

  // The handle keeps the counter alive inside the page, where the listener raises it. It is read
  // out after the pull.
  const clicks = await page.evaluateHandle(() => {
    const counted = { count: 0 };
    document.getElementById('root')?.addEventListener('click', () => {
      counted.count += 1;
    });
    return counted;
  });
  await page.mouse.move(180, 300);
  await page.mouse.down();
  // Ten moves on the way make it a drag rather than a single jump.
  await page.mouse.move(180, 480, { steps: 10 });
  await page.mouse.up();
  await expect(page.getByRole('progressbar')).toBeVisible();
  // Pressing and releasing would normally end in a click. Zero means that it never bubbled up to
  // the root, so no row could be opened by it.
  expect(await clicks.evaluate(({ count }) => count)).toBe(0);
});

test('neither the next page nor a visit elsewhere moves what is being read, and rows far away are not kept', async ({
  openAs,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'ListDemo');
  await expect(row(page, 5)).toBeVisible();
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 350);
  await expect(row(page, 5)).toBeInViewport();
  const before = await row(page, 5).boundingBox();
  // Row 12 is awaited before measuring again, so the comparison is made once rows further down
  // exist.
  await expect(row(page, 12)).toBeAttached();
  expect(await row(page, 5).boundingBox()).toEqual(before);

  await openScreen(page, 'SkeletonDemo');
  await expect(row(page, 5)).toBeHidden();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(row(page, 5)).toBeInViewport();
  // The place is measured repeatedly, as the screen may still be moving when the row first comes
  // into view.
  await expect(async () => expect(await row(page, 5).boundingBox()).toEqual(before)).toPass();

  await page.mouse.move(180, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 1500);
    await expect(page.getByText('已加载全部数据')).toBeInViewport({ timeout: 100 });
  }).toPass({ intervals: [100] });
  await expect(row(page, 100)).toBeInViewport();
  // Scrolled out of view would not do: the row must have left the document, while row 100 stands
  // at the end.
  await expect(row(page, 5)).not.toBeAttached();
});

test('a springy view reloads at its top and loads more at its end', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'SpringDemo');
  await expect(row(page, 1)).toBeVisible();
  const letGo = await drag(page, 200, 400);
  await expect(page.getByText('松开刷新数据')).toBeInViewport();
  await letGo();
  await expect(page.getByText('数据刷新中')).toBeInViewport();
  await expect(page.getByText('下拉刷新数据')).not.toBeInViewport();

  // The first drags scroll to the end, the next one goes past it.
  await expect(async () => {
    const letEndGo = await drag(page, 700, 200);
    // Read while the finger is down, but asserted only after it is lifted. A failed check before
    // the release would leave the finger down for the next try.
    const isEnough = await page.getByText('松开加载更多').isVisible();
    await letEndGo();
    expect(isEnough).toBe(true);
  }).toPass();
  await expect(row(page, 16)).toBeAttached();

  await page.mouse.move(180, 400);
  await expect(async () => {
    await page.mouse.wheel(0, 400);
    // Each turn of the wheel gets a second to bring in row 31 before another follows.
    await expect(row(page, 31)).toBeAttached({ timeout: 1000 });
  }).toPass();
});
