/*
 * Fills in the forms of a lease: wheels, text fields, the term, the questions about the house and
 * the two parties. The larger helpers are built on button, field and choose, which look only at
 * visible elements. A caller begins with beginLease on the page of a house and then enters the
 * parties; each wheel must be closed before the next is opened, since all share the same 确定
 * button.
 */
import type { Page } from '@playwright/test';
import { quizOf } from '../server/world/houseQuiz';
import type { House } from '../server/world/houses';
import { expect } from './app';

export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).locator('visible=true').last();
export const field = (page: Page, label: string) => page.getByLabel(label, { exact: true }).locator('visible=true');

/** Opens the wheel of a row and takes one of its values. */
export async function choose(page: Page, row: string | RegExp, value?: string) {
  await button(page, row).click();
  await expect(page.getByText('确定', { exact: true })).toBeVisible();
  if (value) await page.getByText(value, { exact: true }).locator('visible=true').last().click();
  await page.getByText('确定', { exact: true }).click();
  await expect(page.getByText('确定', { exact: true })).toBeHidden();
}

export async function fill(page: Page, texts: Record<string, string>) {
  for (const [label, text] of Object.entries(texts)) await field(page, label).fill(text);
}

/** The first day that is offered, and the last. */
export async function chooseTerm(page: Page) {
  await button(page, /^租赁日期/).click();
  await page.getByText('确定', { exact: true }).click();
  // Both dates are confirmed by a button of the same name. The title of the second is awaited, or
  // both taps could fall on the first.
  await expect(page.getByText('租赁截止日期')).toBeVisible();
  await page.getByText('确定', { exact: true }).click();
}

/** Chooses a new lease on the page of a house, and answers what an agent knows who has been there. */
export async function beginLease(page: Page, house: House) {
  await button(page, '更多').click();
  await button(page, '在线签约').click();
  await button(page, '创建新的合同').click();

  // Maps each question to the value of the option marked as right, so the answers come from the
  // same source as the quiz of this house.
  const right = new Map(quizOf(house).map(({ desc, data }) => [desc, data.find(({ result }) => result)?.value]));
  const subjects = page.getByRole('button', { name: /请选择$/ }).locator('visible=true');
  await expect(subjects).toHaveCount(4);
  // An answered row no longer ends in 请选择 and drops out of the locator, so first() is the next
  // open one and four rows take four rounds. A question without a known answer ends the loop,
  // which would otherwise never finish.
  while (await subjects.count()) {
    const text = (await subjects.first().innerText()).split('\n')[0];
    if (!right.has(text)) break;
    await choose(page, new RegExp(`^${text}`), right.get(text));
  }
  await button(page, /^客源编号/).click();
  await page
    .getByText(/^客源编号：/)
    .first()
    .click();
}

/** The simple form asks for less. */
export async function enterParty(page: Page, side: string, name: string, phone: string, isSimple = false) {
  // Fields of both parties carry the same labels, so they are told apart by place: 0 for the
  // lessor, 1 for any other side.
  const nth = side === '出租方信息' ? 0 : 1;
  await page.getByRole('tab', { name: side }).click();
  // The tab scrolls to its part of the form; typing waits until that has arrived.
  await expect(field(page, '姓名').nth(nth)).toBeInViewport();
  const texts = {
    姓名: name,
    证件号码: '320508199203041234',
    联系电话: phone,
    通讯地址: '星湖街1号',
    ...(!isSimple && { 电子邮箱: 'a@b.cn' }),
  };
  for (const [label, text] of Object.entries(texts)) await field(page, label).nth(nth).fill(text);
  for (const row of isSimple ? [/^性别/, /^证件名称/] : [/^性别/, /^出生日期/, /^证件名称/]) {
    await page.getByRole('button', { name: row }).nth(nth).click();
    await page.getByText('确定', { exact: true }).click();
    await expect(page.getByText('确定', { exact: true })).toBeHidden();
  }
}
