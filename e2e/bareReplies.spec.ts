/*
 * Walks three accounts through the screens of roads while the platform leaves parts out of its
 * replies, and gathers displayed lines that report a failure or show null, undefined or NaN. Some
 * record ids are picked from a World built here, and the rest are written out. Each run first
 * signs in and visits the main tabs, then opens one screen after another, taps its first row if
 * there is one, and returns to the tabs. Every reading of the page waits for the requests to
 * settle. The gathered lines are compared only at the end, so one run reports all the screens that
 * it found at fault.
 */
import type { Page } from '@playwright/test';
import type { StackNavigation } from '@/core/NavigationService';
import { World } from '../server/world/world';
import { expect, openScreen, test } from './app';

/**
 * This gives only the type. The object lives in the page, so it can be used only inside functions
 * handed to page.evaluate.
 */
declare const app: { NavigationService: { navigation: StackNavigation } };

/** What nobody should read, and what a record that is not there would show. */
const FAULT = /页面打开失败|加载失败|null|undefined|NaN/;

/**
 * The ids taken from this world are sent by the app, so the server has to know the same records.
 */
const world = new World();
/**
 * Gives the first record of that agent, or undefined if there is none, which is why the ids below
 * are read with ?.
 */
const own = <Of extends { agent: { loginName: string } }>(records: Of[]) =>
  records.find(({ agent }) => agent.loginName === 'luyuan');
const houseOf = (kind: string) => [...world.houses.values()].find((house) => house.kind === kind && !house.bank)?.id;
const sale = own(world.contracts.filter(({ kind }) => kind === 'sale'));

/** The screens of the main roads with the records that they need, by who takes them. */
const roads: Record<string, [screen: string, params?: object][]> = {
  luyuan: [
    ['HomeSearchHouseResult', { kind: 1, searchText: '花园' }],
    ['HouseDetail', { id: '200076', kind: 'PreOwnedList' }],
    ['HouseDetail', { id: houseOf('rent'), kind: 'RentList' }],
    ['WeihuDetail', { id: '200076', type: 'preOwned' }],
    ['CertificateDetail', { id: '200076', type: 'preOwned' }],
    ['GenjinDetail', { id: '200076', type: 'preOwned' }],
    ['HousingRating', { houseId: '200076' }],
    ['DiskDataList'],
    ['FindHouseOnMap'],
    ['ExpertVillageDetail', { estateId: '1001', type: 1 }],
    ['TransactionDataDetail', { estateId: '1001', estateName: '百合花园' }],
    ['NewHouseDetail', { id: '3001' }],
    ['CustomerDetail', { id: '800000' }],
    ['CustomerBaseDetail', { id: '800000' }],
    ['CustomerAnalysis', { customId: '800000' }],
    ['ReportTab'],
    ['ReportDetail', { id: own(world.newHomeOrders)?.id }],
    ['LContractList'],
    ['LContractDetail', { id: sale?.id }],
    ['RentContractList'],
    ['DepositContractList'],
    ['WarrantOrderList', { entryType: 1 }],
    ['CallCenterHome'],
    ['SurveyOrderList'],
    ['HouseverificationList'],
    ['KeyManagement'],
    ['AnnouncementList'],
    ['AnnouncementDetail', { id: 'announcement-1', type: 1, isOpenButton: 1 }],
    ['MessageList', { title: '房源消息', typeId: '2' }],
    ['ImMyGroupList'],
    ['CollegeTabs'],
    ['PQHeadlinesList'],
    ['HelpCenter'],
    ['FindAgent'],
    ['OnlineShop'],
    ['AgentWallet'],
    ['PersonalInfo'],
  ],
  zhoumin: [
    ['LCertificateList'],
    ['MaintainAuditList'],
    ['HouseVoiceExamineList'],
    ['SurveyExamineList'],
    ['HouseTipOffExamineList'],
    ['OperationReportPage'],
    ['RosterList'],
    ['TargetManage'],
    ['DataBoard'],
    ['PerformanceBoard'],
  ],
  shenguoping: [['AuditCompanyList'], ['ShopReconciliationList'], ['ContractAgentList'], ['EnterpriseCertificate']],
};

/** Waits until nothing is asked for any more. */
function watchRequests(page: Page) {
  // The number of open requests and the time at which it last changed.
  let [waiting, changedAt] = [0, Date.now()];
  // Called once for each event, it returns the listener that applies the change. The listeners
  // must be attached before the first request, or the end of an uncounted one would push the
  // number below zero and the wait would never finish.
  const count = (change: number) => () => {
    waiting += change;
    changedAt = Date.now();
  };
  page.on('request', count(1)).on('requestfinished', count(-1)).on('requestfailed', count(-1));
  // Zero open requests is not enough, as one reply may lead to the next request. If a reply ends
  // at 1000 ms and another request starts at 1040 ms, the 150 ms of quiet are not reached, and
  // they count anew from the end of the second.
  return () => expect.poll(() => waiting === 0 && Date.now() - changedAt > 150, { intervals: [50] }).toBe(true);
}

async function signIn(page: Page, loginName: string) {
  await page.goto('/');
  await page.getByRole('button', { name: '同意', exact: true }).click();
  await page.getByPlaceholder('请输入登录账号').fill(loginName);
  await page.getByPlaceholder('请输入登录密码').fill('Vuva2026');
  await page.getByRole('checkbox').click();
  await page.getByRole('button', { name: '登录', exact: true }).click();
  // The click waits for the dialog to appear, so signIn returns only after the app has let the
  // account in.
  await page.getByRole('dialog', { name: '月度荣誉榜' }).getByRole('button', { name: '关闭' }).click();
}

const topScreen = (page: Page) =>
  page.evaluate(() => {
    const { routes, index } = app.NavigationService.navigation.getState();
    return routes[index].name;
  });
const backToTabs = (page: Page) =>
  page.evaluate(() => {
    const { navigation } = app.NavigationService;
    // The index counts from zero, so it equals the number of screens above the tabs: with a list
    // and a detail open it is 2, and two screens are popped.
    navigation.pop(navigation.getState().index);
  });

for (const leftOut of ['all', 'values'] as const) {
  for (const [loginName, screens] of Object.entries(roads)) {
    test(`${loginName}’s screens hold where replies lack ${leftOut} that they may`, async ({ page, platform }) => {
      // Set before signing in, so that the replies to the sign-in and to the first tabs are
      // thinned out too.
      await platform.leaveOut(leftOut);
      const settled = watchRequests(page);
      const faults: string[] = [];
      const look = async (screen: string) => {
        await settled();
        // Splitting the text into lines lets a finding name the screen together with the very line
        // that shows it.
        const lines = (await page.locator('body').innerText()).split('\n');
        faults.push(...lines.filter((line) => FAULT.test(line)).map((line) => `${screen}: ${line}`));
      };

      await signIn(page, loginName);
      // all() does not wait for elements but takes the tabs present at that moment, so it has to
      // follow signIn.
      for (const tab of await page.getByRole('tablist').last().getByRole('tab').all()) {
        await tab.click();
        await look(await tab.innerText());
      }
      for (const [screen, params] of screens) {
        await openScreen(page, screen, params);
        await look(screen);
        const row = page.locator('[data-row="0"]').locator('visible=true').first();
        // count() does not wait either. It can be relied on because look has just let the requests
        // settle, and a screen without rows is simply passed over.
        if (await row.count()) {
          await row.tap({ position: { x: 60, y: 25 } });
          // The name of the top screen is worked out before look starts its own wait, so the page
          // has to settle here first.
          await settled();
          await look(`${screen} > ${await topScreen(page)}`);
        }
        // Each screen starts from the tabs, whether or not the tap on the row opened another one.
        await backToTabs(page);
      }
      expect(faults).toEqual([]);
    });
  }
}
