/*
 * Judges searching by what the page shows and by the bodies it posts. Each test gathers the bodies
 * of matching requests in an array of its own, from a listener set before the screen opens, and
 * compares the newest one. That comparison is mostly polled, because a request may leave some time
 * after the click that causes it.
 */
import { DEFAULT_API } from '@/core/api';
import { expect, openScreen, test } from './app';

test('a keyword leads through suggestions to filtered results, and is remembered', async ({ openAs }) => {
  const page = await openAs('luyuan');
  const asked: { searchText?: string; estateId?: string; cityAreaId?: string; orderBy?: object }[] = [];
  page.on('request', (request) => {
    if (request.url().includes(DEFAULT_API.PREOWNED_LIST)) asked.push(request.postDataJSON());
  });
  await openScreen(page, 'HomeSearchHouse');
  const field = page.getByPlaceholder('搜索小区名称/楼盘名称');
  await field.fill('花园');
  await expect(page.getByText('百合花园').first()).toBeVisible();
  await field.press('Enter');
  await expect(page.getByText(/房源共\d+套/).first()).toBeVisible();
  await expect.poll(() => asked.at(-1)).toMatchObject({ searchText: '花园' });
  // Typed text and a chosen estate exclude each other: Enter sends searchText without an estateId,
  // and tapping a suggestion at the end of this test sends the reverse.
  expect(asked.at(-1)?.estateId).toBeFalsy();

  await page.getByRole('button', { name: '区域' }).first().click();
  await page.getByRole('radio', { name: '姑苏区' }).click();
  await page.getByRole('button', { name: '排序' }).first().click();
  await expect(page.getByRole('radio', { name: '姑苏区' })).toBeHidden();
  await page.getByRole('radio', { name: '总价' }).click();
  // The district was ticked but never confirmed, and opening the sort menu closed its panel. The
  // empty cityAreaId shows that such a choice is dropped rather than sent along with the sort.
  await expect.poll(() => asked.at(-1)).toMatchObject({ cityAreaId: '', orderBy: { type: 'salePrice', order: 'asc' } });

  await page.getByRole('button', { name: '返回' }).last().click();
  await field.fill('');
  await expect(page.getByText('搜索历史')).toBeVisible();
  await field.fill('百合花园');
  await page.getByText('姑苏区-平江新城').first().click();
  await expect.poll(() => asked.at(-1)?.estateId).toBeTruthy();
  expect(asked.at(-1)?.searchText).toBeFalsy();
});

test('each list of the data bank keeps filter, sort and search text of its own', async ({ openAs }) => {
  const page = await openAs('luyuan');
  const asked: Record<string, unknown>[] = [];
  page.on('request', (request) => {
    if (/dataplate/.test(request.url())) asked.push(request.postDataJSON());
  });
  await openScreen(page, 'DiskDataList');
  await expect(page.getByText('转在售').first()).toBeVisible();

  await page.getByRole('button', { name: '筛选' }).last().click();
  await page.getByText('超期未举证').click();
  await page.getByText('确定', { exact: true }).click();
  await expect.poll(() => asked.at(-1)).toMatchObject({ poolType: 1, type: [5, 6] });

  // The same entry is picked three times and steps through seq 0, seq 1 and no order at all.
  const orders = [[{ name: 'CreateTime', seq: 0 }], [{ name: 'CreateTime', seq: 1 }], undefined];
  for (const orderBy of orders) {
    // The length is noted before the clicks, so that the unpolled comparison below reads the body
    // of this round and not the one left by the round before.
    const before = asked.length;
    await page
      .getByRole('button', { name: /排序|掉落时间/ })
      .last()
      .click();
    await page.getByRole('radio', { name: /^掉落时间/ }).click();
    await expect.poll(() => asked.length).toBeGreaterThan(before);
    expect(asked.at(-1)?.orderBy).toEqual(orderBy);
    await expect(page.getByRole('radio')).toHaveCount(0);
  }

  await page.getByText('区域资料盘').click();
  // The types 5 and 6 chosen in the first list must not travel to the second, which starts with
  // type null and an empty text.
  await expect.poll(() => asked.at(-1)).toMatchObject({ poolType: 2, type: null, fullSearchValue: '' });
});
