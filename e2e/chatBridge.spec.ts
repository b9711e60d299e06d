/*
 * Works the page inside the app's iframe. Its first chat button must open a chat with the person
 * named in the first row, and after going back its group button must open a group chat.
 */
import { expect, openScreen, test } from './app';

test('a page of the network opens a chat with one person, and with many', async ({ openAs }) => {
  const page = await openAs('dujiahao');
  await openScreen(page, 'ImBridgeWebPage');
  const frame = page.frameLocator('iframe');
  // Only the first child node of the row is read, so whatever else the row holds stays out of the
  // exact match below.
  const name = await frame
    .locator('li div')
    .first()
    .evaluate((row) => row.firstChild?.textContent ?? '');
  await frame.getByRole('button', { name: '聊天' }).first().click();
  await expect(page.getByPlaceholder('发送消息给TA')).toBeVisible();
  await expect(page.getByText(name, { exact: true }).filter({ visible: true }).first()).toBeVisible();

  await page.getByRole('button', { name: '返回' }).last().click();
  await frame.getByRole('button', { name: '拉群一起问' }).click();
  await expect(page.getByText('业务支持群').filter({ visible: true }).first()).toBeVisible();
});
