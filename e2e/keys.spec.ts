/*
 * Passes keys between people: one test lends a key by a drawn code, returns it and has the return
 * confirmed, the other takes several at once while a rival gets ahead. Keys are followed by the
 * code in their button's label, which is read from one phone and looked for on another. Counts and
 * labels are taken before a step changes the list, since they cannot be recovered afterwards. The
 * phones share one server, so what one does shows on the others.
 */
import type { Page } from '@playwright/test';
import { BFF_API } from '@/core/api';
import { expect, openScreen, test } from './app';

/**
 * With a pattern for a name, exact has no effect; it only matters for plain strings.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true }).last();
const tab = (page: Page, name: string) => page.getByRole('tab', { name, exact: true }).last();
/**
 * One button for each key shown, so their number is the number of keys. The label is 复制 followed
 * by the key's code.
 */
const codes = (page: Page) => page.getByRole('button', { name: /^复制\w+/ });
/** The list for rent stands beside the one for sale. */
const firstButton = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).first();

/** The scanner reads a picture of the code, as it does without a camera. */
async function scan(page: Page, code: Buffer) {
  await openScreen(page, 'ScanImage');
  // Waiting starts before the tap, or the chooser could open unnoticed.
  const asked = page.waitForEvent('filechooser');
  await button(page, '相册').click();
  await (await asked).setFiles({ name: 'code.png', mimeType: 'image/png', buffer: code });
}

/** The code that the icon of the key management offers, as it is drawn. */
async function drawnCode(page: Page, name: string, caption: string) {
  await button(page, '钥匙码').click();
  await button(page, name).click();
  const code = page.getByRole('img', { name: caption });
  await expect(code).toBeVisible();
  // The screenshot is a PNG in memory, which scan() can hand over as a file without touching the
  // disk.
  return code.screenshot();
}

test('a colleague takes over a key by code and hands it back, and the manager confirms', async ({ openPhone }) => {
  const { page: lender } = await openPhone('luyuan');
  await openScreen(lender, 'KeyManagement');
  await expect(codes(lender).first()).toBeVisible();
  const held = await codes(lender).count();
  const code = await drawnCode(lender, '我的钥匙码', '该二维码支持钥匙转借操作');

  // The lender tries his own code first. It is refused, so the same picture is still good for the
  // borrower.
  await scan(lender, code);
  await expect(lender.getByText('不允许借自己名下的钥匙！')).toBeVisible();

  const { page: borrower } = await openPhone('xujianing');
  await openScreen(borrower, 'KeyManagement');
  await expect(codes(borrower).first()).toBeVisible();
  await scan(borrower, code);
  await expect(firstButton(borrower, '转借')).toBeVisible();
  // Cuts off the two characters of 复制: a label 复制A12 gives A12.
  const lent = (await codes(borrower).first().getAttribute('aria-label'))?.slice(2) ?? '';
  await firstButton(borrower, '转借').click();
  await expect(borrower.getByText('是否转借该钥匙?转借成功之后,请严格遵守钥匙管理规定')).toBeVisible();
  await button(borrower, '确认').click();
  await expect(borrower.getByText('转借成功')).toBeVisible();
  await expect(button(borrower, `复制${lent}`)).toBeVisible();

  await button(lender, '返回').click();
  // The lender's list is looked at only after leaving the scanner, and must be one shorter than
  // before.
  await expect(codes(lender)).toHaveCount(held - 1);

  await firstButton(borrower, '归还').click();
  await button(borrower, '确认').click();
  await expect(borrower.getByText('已提交等待对应人员审核')).toBeVisible();
  await tab(borrower, '已归还').click();
  // A returned key waits for the manager, so it shows as unconfirmed until he passes it.
  await expect(borrower.getByText('已归还待确认').first()).toBeVisible();

  const { page: manager } = await openPhone('zhoumin');
  await openScreen(manager, 'KeyManagement');
  await tab(manager, '审核钥匙归还').click();
  await expect(button(manager, `复制${lent}`)).toBeVisible();
  await button(manager, '多选').click();
  await expect(button(manager, '通过')).toBeDisabled();
  // The key is ticked by its code, so that the manager confirms this return and no other that may
  // be waiting.
  await manager.getByRole('checkbox', { name: `选择${lent}` }).click();
  await button(manager, '通过').click();
  await button(manager, '确认').click();
  await expect(manager.getByText('钥匙归还审核成功')).toBeVisible();
  await expect(manager.getByRole('button', { name: `复制${lent}` })).toHaveCount(0);
});

test('at most five keys of a store are taken at once; when one is gone, none is and the user is told', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('qiansiyu');
  await openScreen(page, 'KeyManagementLendding', { storeId: 'store-1' });
  await button(page, '多选').click();
  await button(page, '领用0/5').click();
  await expect(page.getByText('请选择房源钥匙')).toBeVisible();

  const boxes = page.getByRole('checkbox');
  // Two keys are ticked, which turns the counter from 0/5 into 2/5, and the first of them is about
  // to be lost.
  for (const place of [0, 1]) await boxes.nth(place).click();
  const gone = (await boxes.first().getAttribute('aria-label'))?.slice(2) ?? '';
  // The rival acts through plain requests with his own token, so the open page learns nothing of
  // it and keeps the key ticked.
  const { Token } = await platform.session('wuhao');
  const ask = (path: string, body: object) =>
    page.request.post(`${platform.origin}/aggregation${path}`, {
      data: body,
      headers: { authorization: `Bearer ${Token}` },
    });
  // The label only gives the key's code, but borrowing wants its id, so the code is searched for
  // first.
  const found = await (
    await ask(BFF_API.POST_KEY_TRADE_LIST, { storeId: 'store-1', keyStatus: 0, isQR: true, keyword: gone })
  ).json();
  await ask(BFF_API.POST_KEY_BORROW, { keyIdList: [found.data.data[0].id] });

  await button(page, '领用2/5').click();
  await expect(page.getByText(/^是否批量领用钥匙/)).toBeVisible();
  // The back key takes the question away, not the page below it.
  await page.goBack();
  await expect(page.getByText(/^是否批量领用钥匙/)).toBeHidden();
  await button(page, '领用2/5').click();
  await button(page, '确认').click();
  await expect(page.getByText(new RegExp(`${gone}）的钥匙已被领走`))).toBeVisible();
  // The second key was still free, yet no success is reported for it: the batch goes through whole
  // or not at all.
  await expect(page.getByText('领用成功')).toHaveCount(0);
  await button(page, '确认').click();
  // After the notice the choice is empty again and the lost key is gone from the list.
  await expect(button(page, '领用0/5')).toBeVisible();
  await expect(button(page, `复制${gone}`)).toHaveCount(0);
});
