/*
 * Checks that boxes shown several times on one page hold the same picks, whichever of them is
 * tapped, and that the picks are there from the start.
 */
import { expect, openScreen, test } from './app';

test('the boxes of the check-box page share their picks as its screen stores them', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await openScreen(page, 'PqCheckBox');
  const radios = (name: string) => page.getByRole('radio', { name });
  const checkboxes = (name: string) => page.getByRole('checkbox', { name });

  await expect(radios('满五').first()).toBeChecked();
  await expect(radios('学区房').nth(1)).toBeChecked();

  // `nth` counts from 0, so the second box is tapped and the third follows. Tapping the third
  // again clears the second, so picks pass both ways and a radio can be unset.
  await radios('唯一').nth(1).click();
  await expect(radios('唯一').nth(2)).toBeChecked();
  await radios('唯一').nth(2).click();
  await expect(radios('唯一').nth(1)).not.toBeChecked();

  await checkboxes('满二').first().click();
  await checkboxes('学区房').last().click();
  await expect(checkboxes('满二').last()).toBeChecked();
  await expect(checkboxes('学区房').first()).toBeChecked();

  await page.getByText('更多参数请看代码').click();
  await expect(radios('学区房').first()).toBeChecked();
  await page.getByRole('button', { name: '返回' }).click();
  await expect(page.getByText('更多参数请看代码')).toHaveCount(0);
});
