import { answerTime, openPhone, tapUntilNew, tenTimes } from './platform.mjs';

/** From the tap on the home page until the groups of the address book stand there; a customer is on the line. */
export async function measureAddressBook(place) {
  const { context, page } = await openPhone(place, 'luyuan');
  const icon = page.getByRole('button', { name: '通讯录', exact: true });
  const group = page.getByRole('button', { name: /^工业园区\(\d+人\)$/ });
  const close = async () => {
    await page.getByRole('button', { name: '返回', exact: true }).last().click();
    await group.waitFor({ state: 'detached' });
  };
  await icon.click();
  const text = await group.textContent();
  await close();
  const times = await tenTimes(async () => {
    const time = await tapUntilNew(page, icon, 'button', text);
    await close();
    return time;
  });
  await context.close();
  return [answerTime('The address book after the tap', times)];
}
