/*
 * Follows the money of an agent: his payment account, his bills, the partners he earns from and
 * the splits of his fees. Many of the tests break one answer on purpose, by a fault of the
 * platform or a replaced route, and then check that the page neither repeats an action nor shows
 * stale or wrong figures. A fault is set right before the step it should hit, after earlier loads
 * have been seen to finish. Where the content of a request matters, the bodies are collected and
 * compared as a whole.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { button, expect, openScreen, openTab, tab, test, text } from './app';

const back = (page: Page) => button(page, '返回').last().click();

/** Says which bodies go to a path from now on. */
function sentTo(page: Page, path: string) {
  const sent: unknown[] = [];
  page.on('request', (request) => {
    // Compares the end of the address, so a longer path or one with a query is not recorded. The
    // returned list keeps growing as requests leave.
    if (request.method() === 'POST' && request.url().endsWith(path)) sent.push(request.postDataJSON());
  });
  return sent;
}

test('an account is bound once, whatever is tapped again or lost on the way, and all pages know it', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await openTab(page, '我的');
  await button(page, '钱包').click();
  const entry = button(page, '收款账户');
  await expect(entry).toContainText('去绑定');
  await entry.click();
  await button(page, '增加收款账户').click();
  await page.getByRole('checkbox').click();
  const bind = button(page, '绑定');

  await bind.click();
  // Closing the consent page counts as a refusal. The message has to be gone before the next
  // attempt, so that it cannot be mixed up with a later one.
  await button(page, '关闭').click();
  await expect(text(page, '取消绑定支付宝')).toBeVisible();
  await expect(text(page, '取消绑定支付宝')).toBeHidden();

  // Starts after the cancelled attempt, so just the tries that follow are collected.
  const asked = sentTo(page, DEFAULT_API.BIND_AGENT_ALI_ID);
  await platform.fault({ path: DEFAULT_API.BIND_AGENT_ALI_ID, how: 'lose' });
  await bind.click();
  await button(page, '同意授权').click();
  await expect(text(page, '服务器异常')).toBeVisible();
  await expect(text(page, '服务器异常')).toBeHidden();
  // Tapped again after the lost answer, this goes straight to success: no second consent is given.
  await bind.click();
  await expect(text(page, '授权成功')).toBeVisible();
  // `dispatchEvent` skips the usual checks that a button is visible, enabled and uncovered, so
  // this tap arrives even while the page is about to leave.
  await bind.dispatchEvent('click');
  await expect(text(page, /^账户: 138/)).toBeVisible();
  const [lost] = asked;
  // Two bodies for three taps: the one whose answer was lost and its identical repetition. The tap
  // after the success has sent nothing.
  expect(asked).toEqual([lost, lost]);

  await button(page, '解绑').click();
  // When unbinding is refused, the account stays bound, and the wallet must go on saying so.
  await platform.fault({ path: DEFAULT_API.UNBIND_ACCOUNT, how: 'refuse', message: '系统繁忙' });
  await button(page, '确认').click();
  await expect(text(page, '系统繁忙')).toBeVisible();
  await back(page);
  await expect(entry).toContainText('已绑定');

  await entry.click();
  await button(page, '解绑').click();
  await button(page, '确认').click();
  await expect(button(page, '增加收款账户')).toBeVisible();
  await back(page);
  await expect(entry).toContainText('去绑定');
});

test('only who is certified gets to his account, and nobody is sent to certify himself by a lost answer', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await expect(page.getByRole('tablist')).toBeVisible();
  const person = `**${DEFAULT_API.GET_PERSON_DETAIL}/*`;
  // The answer arrives as an ordinary HTTP success whose body reports an error, which the page has
  // to tell apart from a person who is not certified.
  await page.route(person, (route) => route.fulfill({ json: { code: -1, errorMsg: '系统繁忙' } }));
  await openScreen(page, 'AgentWallet');
  await expect(button(page, '收款账户')).toContainText('去绑定');
  await expect(text(page, '系统繁忙')).toBeVisible();
  await expect(text(page, /认证$/)).toHaveCount(1);
  // With the route lifted, the same entry leads on to the account, so the failed answer was not
  // kept as a missing certificate.
  await page.unroute(person);
  await button(page, '收款账户').click();
  await expect(button(page, '增加收款账户')).toBeVisible();

  // Has to be set before the screen opens, which then shows status 3 as a failed certification.
  await platform.setAccount('luyuan', { realNameStatus: 3 });
  await openScreen(page, 'AccountSetting');
  await expect(text(page, '认证失败')).toBeVisible();
  await button(page, '绑定收款账户').click();
  await expect(text(page, '请先进行实名认证！')).toBeVisible();
  await button(page, '取消').click();
  await expect(text(page, '账户设置')).toBeVisible();
});

test('bills belong to their month and category, also when these could not be loaded at first', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await expect(page.getByRole('tablist')).toBeVisible();
  await openScreen(page, 'AgentWallet');
  await button(page, '我的账单').last().click();
  await expect(text(page, /^短视频奖励/).first()).toBeVisible();
  await tab(page, '全员联动').click();
  await expect(text(page, /^联动分成/).last()).toBeInViewport();

  // Matches a month such as 2030.07: four digits, a dot and two digits, with nothing around them.
  await button(page, /^\d{4}\.\d\d$/)
    .last()
    .click();
  await platform.fault({ path: DEFAULT_API.GET_AGENT_WALLET_RECORDS_LIST, how: 'refuse' });
  await page.getByText('01', { exact: true }).last().click();
  await button(page, '确定').click();
  // The rows of the former month must go even though those of the new one could not be loaded.
  await expect(text(page, /^联动分成/)).toHaveCount(0);
});

test('the figures of a partner are the rows behind them, and one that fails leaves the others alone', async ({
  openAs,
  platform,
}) => {
  const page = await openAs('luyuan');
  await expect(page.getByRole('tablist')).toBeVisible();
  await openScreen(page, 'ContractAgentList');
  await page.getByPlaceholder('搜索Pelqo合伙人姓名、电话').fill('曹');
  await page.keyboard.press('Enter');
  await expect(button(page, /分享绑定|系统推荐/)).toHaveCount(1);

  await platform.fault({ path: DEFAULT_API.AGENT_DIVIDE_DETAILS, how: 'refuse' });
  await button(page, /^曹/).click();
  const retry = button(page, '加载失败，点击重新加载');
  // Exactly one place offers a retry, so the other figures have loaded on their own.
  await expect(retry).toHaveCount(1);
  const customers = button(page, '我的总客源(人)');
  // A digit other than 0 shows that the figure has arrived. It must be awaited, because the text
  // is read just once below.
  await expect(customers).toContainText(/[1-9]/);
  await retry.click();
  await expect(text(page, '我的总收益(元)')).toBeVisible();

  // Drops all but the digits: a text of 我的总客源(人)12 gives 12, and the list behind it must then say
  // 共12人.
  const count = Number((await customers.textContent())?.replace(/\D/g, ''));
  await customers.click();
  await expect(text(page, `共${count}人`)).toBeVisible();
});

test('who gives up a customer comes back to the list of the partner, where he left it', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await expect(page.getByRole('tablist')).toBeVisible();
  const agentDetails = { id: '60000', customerId: '60000', realName: '曹美玲' };
  await openScreen(page, 'ContractAgentDataList', { agentDetails });
  // Chosen only to be found again at the end: a list opened afresh would not have to stand on this
  // tab.
  await tab(page, '租赁').first().click();
  const customer = { id: '800000', referer: 'ContractAgentDataList' };
  await openScreen(page, 'CustomerDetail', customer);
  await openScreen(page, 'CustomerWuxiao', customer);
  await button(page, /^申请原因/).click();
  await text(page, '暂不考虑').click();
  await button(page, '确定').click();
  await button(page, '保存').click();
  await button(page, '确认').click();
  await expect(tab(page, '租赁').first()).toHaveAttribute('aria-selected', 'true');
});

test('the code of an invitation names the user, all of it encoded once', async ({ openAs }) => {
  const page = await openAs('luyuan');
  await expect(page.getByRole('tablist')).toBeVisible();
  // Set up before the screen opens, because the request leaves while it loads.
  const asked = sentTo(page, DEFAULT_API.XCX_QR_CODE);
  await openScreen(page, 'ContractAgentShare');
  await expect(text(page, '长按识别详情')).toBeVisible();
  // The path within `scene` is encoded once, so a slash reads %2F, where a second pass would make
  // it %252F. The part after it, `&focus=true`, stays plain.
  expect(asked).toEqual([
    {
      page: 'pages/share/index',
      targetPage: '/pages/home/index',
      width: 447,
      scene:
        'r=%2Fpages%2Fqyld%2Fpages%2Findex%2Findex%3FstoreBrokerId%3D10000000-0000-4000-8000-000000000001&focus=true',
    },
  ]);
});

test('the tabs of the splits stay where they were tapped, while others load and though they are few', async ({
  openAs,
}) => {
  const page = await openAs('luyuan');
  await expect(page.getByRole('tablist')).toBeVisible();
  await openScreen(page, 'SplitAccount');
  await expect(text(page, /^MM20/).first()).toBeVisible();
  // The wheel acts on what lies under the pointer, so the pointer is put over the list first.
  await page.mouse.move(180, 500);
  await page.mouse.wheel(0, 600);
  await expect(text(page, '我的总收益(元)')).not.toBeInViewport();
  await tab(page, '客源').click();
  // Tapped without waiting for the tab before it. Even with few rows the page must not jump back
  // to the top, where the total would come into view again.
  await tab(page, '已到账').click();
  await expect(text(page, '已加载全部数据')).toBeInViewport();
  await expect(text(page, '我的总收益(元)')).not.toBeInViewport();
  await expect(tab(page, '客源')).toBeInViewport();
});
