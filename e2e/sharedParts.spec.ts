/*
 * Tries the parts that several screens share on two demo screens: section tabs, an album and a
 * table that can be moved, sorted and laid on its side. Many checks ask whether something is in
 * the viewport rather than whether it exists, because a cell or section moved out of sight may
 * still be in the document. Each test signs in and opens its demo screen anew, so no position
 * carries over.
 */
import { expect, openScreen, test } from './app';
import { swipe } from './finger';

test('the tabs of a details page lead to its sections and follow the scroll', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'DetailsDemo', { hasPicture: false });
  const tab = (name: string) => page.getByRole('tab', { name, exact: true });
  await tab('证件').click();
  // The word stands on the tab as well, so the last match is taken to mean the section itself.
  await expect(page.getByText('证件', { exact: true }).last()).toBeInViewport();
  await expect(tab('证件')).toHaveAttribute('aria-selected', 'true');
  await expect(tab('带看')).toHaveCount(0);

  // Here the page is scrolled without touching a tab, which tests the other direction: the
  // selection has to follow the position.
  await page.getByText('湖滨四季花园').scrollIntoViewIfNeeded();
  await expect(tab('小区')).toHaveAttribute('aria-selected', 'true');
});

test('an album is led to the first picture of a group, and its counter follows', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'DetailsDemo');
  await page.getByRole('tab', { name: '户型' }).click();
  // Six pictures are counted across all groups. 户型 begins at the sixth and 图片 at the second, so
  // the counter shows where the album was led.
  await expect(page.getByText('6/6')).toBeVisible();
  await page.getByRole('tab', { name: '图片' }).click();
  await expect(page.getByText('2/6')).toBeVisible();
  await page.getByRole('button', { name: '图片1' }).click();
  // In the opened album the tab also carries the size of its group. With one picture in it, the
  // group's first is the last of all, 6/6.
  await page.getByRole('tab', { name: '户型(1)' }).click();
  await expect(page.getByText('6/6')).toBeVisible();
});

test('a table keeps its names in sight while its columns are moved, and is sorted by a tap', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'TableDemo');
  const name = page.getByText('经纪人8', { exact: true });
  const column = page.getByRole('button', { name: '钥匙' });
  await expect(name).toBeInViewport();
  await expect(column).not.toBeInViewport();
  // The box is null for an element that is not visible; the check above has already made sure that
  // the name is.
  const { x, y } = (await name.boundingBox())!;
  await page.mouse.move(x + 250, y);
  await page.mouse.down();
  // The pointer travels 250 pixels to the left in eight steps, so the table receives a series of
  // moves as from a real drag instead of one jump.
  await page.mouse.move(x, y, { steps: 8 });
  await page.mouse.up();
  await expect(column).toBeInViewport();
  await expect(name).toBeInViewport();

  // Bound to the row's place and not to a person, so after sorting the same locator reads whoever
  // has come first.
  const firstName = page.locator('[data-row="0"]').getByRole('button');
  await column.click();
  await expect(firstName).toHaveText('经纪人4');
});

test('a table on its side follows the finger with rows and columns, and the back key turns it back', async ({
  openAs,
}) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'TableDemo');
  await page.getByRole('button', { name: '横屏' }).click();
  const title = page.getByText('经纪人', { exact: true });
  // Ranks start at 0, so name(4) is the fifth row.
  const name = (rank: number) => page.locator(`[data-row="${rank}"]`).getByRole('button');
  const column = page.getByRole('button', { name: '钥匙' });
  await expect(column).not.toBeInViewport();

  // The user reads from the right: the rows go on to the left, the columns downwards.
  await swipe(page, name(4), { y: -300 });
  await expect(column).toBeInViewport();
  await expect(title).toBeInViewport();
  // A swipe to the right brings later rows: rank 14 comes into sight and rank 1 leaves it.
  await swipe(page, name(4), { x: 250 });
  await expect(name(14)).toBeInViewport();
  await expect(name(1)).not.toBeInViewport();

  // How far a row goes on by itself depends on the speed of the machine.
  const drawn = page.locator('[data-row]').getByRole('button');
  // The whole swipe is repeated until the first row is back. Each try picks the middle one of the
  // rows drawn at that moment, for instance index 5 of 10, since the rows seen before may no
  // longer be there. The short timeout lets a vain try end soon and the next swipe begin.
  await expect(async () => {
    await swipe(page, drawn.nth(Math.floor((await drawn.count()) / 2)), { x: -900 });
    await expect(name(0)).toBeInViewport({ timeout: 1000 });
  }).toPass();
  await page.goBack();
  // Going back only turned the table upright: its button is there again, so the screen itself was
  // not left.
  await expect(page.getByRole('button', { name: '横屏' })).toBeVisible();
});
