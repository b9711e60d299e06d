/*
 * Checks the parts that draw or play something: charts, PDF pages, recordings and snapshots of a
 * view. Charts are touched at points measured from their labels, because the spots to hit have no
 * text or role of their own. Where the moment of readiness cannot be seen, the touch and its check
 * are repeated together. Snapshots are compared with a screenshot by their pixels, after both were
 * brought to the same size.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { expect, openScreen, test } from './app';
import { swipe } from './finger';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

test('a chart shows the figures under the finger, and names as they are written', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'FiguresDemo');

  const label = page.getByText('5.03', { exact: true });
  const { x, y } = (await label.boundingBox()) ?? { x: 0, y: 0 };
  await expect(async () => {
    // A label at (40, 300) is clicked at (45, 210), above it within the chart.
    await page.mouse.click(x + 5, y - 90);
    await expect(page.getByText('70', { exact: true })).toBeVisible({ timeout: 500 });
  }).toPass();

  await button(page, '换一组数据').click();
  // The same point must now give the new figure, so the tip does not hold on to the former data.
  await page.mouse.click(x + 5, y - 90);
  await expect(page.getByText('42', { exact: true })).toBeVisible();
  // The tags are found as text, so a name is drawn literally and not taken for markup.
  await expect(page.locator('svg').getByText('<b>老城</b>')).toBeAttached();
});

test('a chart with more than it shows follows the finger, and keeps its place when a tap marks something', async ({
  openAs,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'FiguresDemo');
  const month = (name: string) => page.locator('svg').getByText(name, { exact: true });
  await month('25.6').scrollIntoViewIfNeeded();
  await swipe(page, month('25.5'), { x: -220, y: 5 });
  await expect(month('25.9')).toBeVisible();
  // Months moved out of view are no longer in the document at all, hence a count and not a check
  // of visibility.
  await expect(month('25.4')).toHaveCount(0);

  // High above the bar, where nothing is drawn.
  await expect(async () => {
    // Measured anew in each round, since the chart may still be gliding after the swipe.
    const { x, y } = (await month('25.8').boundingBox())!;
    await page.touchscreen.tap(x + 12, y - 190);
    await expect(page.getByText('已标出25.8')).toBeVisible({ timeout: 1000 });
  }).toPass();
  await expect(page.locator('svg').getByText('59套')).toBeVisible();
  // Marking a bar redraws the chart, which must not throw it back to where it began.
  await expect(month('25.9')).toBeVisible();

  const label = month('25.7').first();
  const top = (await label.boundingBox())!.y;
  await swipe(page, label, { y: -150 });
  // An upward swipe that starts on the chart must still scroll the page. With the label at 500
  // before, it has to come to less than 420.
  await expect(async () => expect((await label.boundingBox())!.y).toBeLessThan(top - 80)).toPass();
  await page.locator('svg').getByText('姑苏区', { exact: true }).last().click();
  await expect(page.getByText('已选择姑苏区')).toBeVisible();
});

test('a PDF shows its pages; what is none can be loaded again', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'PdfDemo');
  await expect(page.getByRole('img', { name: '第1页' }).locator('canvas')).toBeVisible();

  await openScreen(page, 'PdfDemo', { file: 'room-1' });
  const retry = page.getByText('加载失败，点击重新加载');
  await retry.click();
  // The message goes and comes back, which shows that a new attempt was made and failed like the
  // first.
  await expect(retry).toBeHidden();
  await expect(retry).toBeVisible();
});

test('one recording plays at a time, pauses where it stands and ends by itself', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'RecordingsDemo');

  // Matches from 00:01 to 00:59 and leaves out 00:00, so it proves that playing has begun and,
  // after a pause, that the place was kept.
  const underWay = page.getByText(/^00:(0[1-9]|[1-5]\d) \/ 01:04$/);
  await button(page, '播放').nth(1).click();
  await expect(underWay).toBeVisible();
  await button(page, '暂停').click();
  await expect(button(page, '暂停')).toBeHidden();
  await expect(underWay).toBeVisible();
  await button(page, '播放').nth(1).click();
  await expect(button(page, '暂停')).toBeVisible();

  await button(page, '播放').first().click();
  // Starting the first recording sets the second back to its beginning, and a single pause button
  // remains.
  await expect(page.getByText('00:00 / 01:04')).toBeVisible();
  await expect(button(page, '暂停')).toHaveCount(1);
  // Nothing is tapped here: the recording of five seconds runs out and returns to its start.
  await expect(button(page, '暂停')).toBeHidden();
  await expect(page.getByText('00:00 / 00:05')).toBeVisible();

  await button(page, '播放').nth(2).click();
  await expect(page.getByText('播放地址为空')).toBeVisible();
  await button(page, '播放').nth(3).click();
  await expect(page.getByText('录音播放失败')).toBeVisible();
  await expect(button(page, '暂停')).toBeHidden();
});

/** How far the upper thirds of two pictures, where the photo is, are apart on average, of 255. */
async function difference(...pictures: [Buffer, Buffer]) {
  // Both are shrunk to 60 by 60, whatever their real size, and the top 20 rows are kept. Without
  // alpha both have the same number of values per pixel, so equal positions can be compared. If
  // each value differs by 1, the result is 1.
  const [first, second] = await Promise.all(
    pictures.map((picture) =>
      sharp(picture)
        .removeAlpha()
        .resize(60, 60, { fit: 'fill' })
        .extract({ left: 0, top: 0, width: 60, height: 20 })
        .raw()
        .toBuffer(),
    ),
  );
  return first.reduce((sum, value, index) => sum + Math.abs(value - second[index]), 0) / first.length;
}

test('a snapshot shows a view as it is, whatever else still loads, and its code can be read', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'SnapshotDemo');
  const card = page.getByTestId('card');
  // The photo has to be there before the reference picture is taken.
  await expect(card.locator('img')).toHaveJSProperty('complete', true);
  // The handler never answers, so this image loads forever. A snapshot that waited for all images
  // of the document would not finish.
  await page.route('**/never.jpg', () => {});
  await page.evaluate(() => document.body.append(Object.assign(new Image(), { src: '/never.jpg' })));
  const seen = await card.screenshot();

  for (const [format, type] of [
    ['PNG', 'image/png'],
    ['JPG', 'image/jpeg'],
  ]) {
    await button(page, `截图为 ${format}`).click();
    const taken = page.locator(`img[src^="data:${type}"]`);
    await expect(taken).toBeAttached();
    await expect(page.getByText('"storeId":8')).toBeVisible();
    // What follows the comma of a data address is the picture itself in base64.
    const picture = Buffer.from(((await taken.getAttribute('src')) ?? '').split(',')[1], 'base64');
    // Up to 2 of 255 is allowed on average, which leaves room for scaling and the losses of JPEG.
    expect(await difference(seen, picture)).toBeLessThan(2);
    // A phone reads the code from the picture only when it is larger than on an ordinary screen.
    const { width = 0 } = await sharp(picture).metadata();
    // A card 300 wide on the page must give a picture of at least 900 pixels.
    expect(width).toBeGreaterThanOrEqual(3 * ((await card.boundingBox())?.width ?? 0));
  }
});
