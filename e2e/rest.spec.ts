/*
 * Opens the screens one user can reach and counts the requests each makes while it lies open: four
 * tabs, two message lists, then the screens the server names in its application list. One
 * page-wide listener fills a single map of counts, which the watch helper empties before each wait
 * and reads after it. Questions asked too often are only collected on the way and judged at the
 * very end, so one run names all the restless screens.
 */
import type { Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { expect, openScreen, openTab, tab, test } from './app';

interface Application {
  linkType: number;
  path: string;
  params: string;
}

async function screensOf(page: Page, token: unknown) {
  const headers = { Authorization: `Bearer ${token}`, region: 'sz' };
  const reply = await page.request.get(`/gateway${DEFAULT_API.HOME_APPLICATION_BUTTON_LIST}`, { headers });
  const { appList }: { appList: Application[] } = (await reply.json()).data;
  // An empty params string is no valid JSON, so it is read as an empty object and such an entry
  // passes the isNavigation test below.
  return appList
    .map(({ linkType, path, params }) => ({ linkType, path, params: JSON.parse(params || '{}') }))
    .filter(({ linkType, params }) => linkType === 1 && !params.isNavigation);
}

const WATCHED = 1500;
/** How often the same may be asked in that time: at first, for whoever comes back, and by a timer. */
const ENOUGH = 5;

test('no screen goes on asking for what it has', async ({ openAs, platform }) => {
  const page = await openAs('zhoumin');
  const screens = await screensOf(page, (await platform.session('zhoumin')).UserToken);
  const asked = new Map<string, number>();
  page.on('request', (request) => {
    // Path and body together make one question, so asking for page 1 and then page 2 in the body
    // counts as two. The query string is left out: requests that differ only there share a count.
    const question = `${new URL(request.url()).pathname} ${request.postData() ?? ''}`;
    if (request.resourceType() !== 'image') asked.set(question, (asked.get(question) ?? 0) + 1);
  });
  const restless: string[] = [];
  const watch = async (screen: string) => {
    asked.clear();
    await page.waitForTimeout(WATCHED);
    // Five times within the 1500 ms still pass, the sixth puts the question on the list.
    for (const [question, times] of asked) if (times > ENOUGH) restless.push(`${screen}: ${times} × ${question}`);
  };

  for (const label of ['房源', '客源', '我的', '消息']) {
    await openTab(page, label);
    await watch(label);
  }
  for (const list of ['通知', '审批']) {
    await tab(page, new RegExp(`^${list}`)).click();
    await watch(list);
  }
  for (const { path, params } of screens) {
    await openScreen(page, path, params);
    await watch(path);
    await page.goBack();
  }
  expect(restless).toEqual([]);
});
