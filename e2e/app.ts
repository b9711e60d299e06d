import { type ChildProcess, spawn } from 'node:child_process';
import { type BrowserContext, test as base, expect, type Page } from '@playwright/test';
import { DEFAULT_API } from '@/core/api';
import { CLOCK_MOVED_BY, moveClock } from '@/testing/clock';
import type { LeftOut } from '../server/bareReplies';

export { expect };

export interface Platform {
  origin: string;
  /** Begins anew with a fresh world, as every test does. */
  reset(): Promise<void>;
  /** Refuses, delays or drops the next answers of a path, or loses them after all was stored. */
  fault(fault: {
    path: string;
    how: 'refuse' | 'delay' | 'drop' | 'lose';
    code?: number;
    message?: string;
    ms?: number;
    times?: number;
  }): Promise<void>;
  /** Leaves out of every reply what the services do not count on, with `values` no record and no list. */
  leaveOut(what: LeftOut): Promise<void>;
  setRight(loginName: string, flag: string, value: boolean): Promise<void>;
  setAccount(loginName: string, fields: object): Promise<void>;
  /** Signs in somebody in his post of that city from now on, as if he had changed to it. */
  changeCity(loginName: string, region: string): Promise<void>;
  /** Ends what that person asked approval for last and still waits. */
  endApproval(loginName: string, decision?: { type?: number; pass?: boolean; reason?: string }): Promise<void>;
  /** Decides what that anchor has last appealed against. */
  decideAppeal(loginName: string, decision?: { pass?: boolean; reason?: string }): Promise<void>;
  /** Makes photos or tour of what that photographer has shot. */
  finishSurvey(loginName: string): Promise<void>;
  /** Does what the owner does whom that agent has just met. */
  completeInterview(loginName: string): Promise<void>;
  /** Finds the certificate to the practice number that somebody has just given, or finds that there is none. */
  matchLicence(loginName: string, pass?: boolean): Promise<void>;
  /** Decides on the papers with which somebody proves who he is. */
  reviewIdentity(loginName: string, pass?: boolean): Promise<void>;
  /** Merges the houses that were recorded in advance. */
  mergeRecorded(): Promise<void>;
  /** Pays the newest payment code of that contract, as its payer does. */
  payFee(contractNo: string): Promise<void>;
  /** Asks anew for the review of what was refused about that contract, as the office does. */
  reviewAnew(contractNo: string): Promise<void>;
  /** Ends that contract, which nobody has signed, or that deposit, as the office does. */
  endContract(contractNo: string): Promise<void>;
  /** Draws up that agent's sale, as the office does; its review begins at once. The price is in 万. */
  drawUpSale(loginName: string, sale: { house: string; customer: string; price: number }): Promise<void>;
  /** Has that lease signed which the office has drawn up on paper. */
  signLease(contractNo: string): Promise<void>;
  /** Goes on with that report of a new home as developers, authorities and offices do. */
  newHome(
    what: 'signing' | 'registration' | 'sale' | 'revisit' | 'bonus' | 'payout',
    reportNo: string,
    verdict?: { pass?: boolean; reason?: string },
  ): Promise<void>;
  /** Confirms the next step before the store of that name opens, as the office does. */
  finishOpeningStep(store: string): Promise<void>;
  /** Lets somebody come through that agent's lucky charm. */
  addVisitor(loginName: string, visit: { nickname?: string; mobile?: string; houseName?: string }): Promise<void>;
  /** Puts out another version of the app. */
  release(release: { version: string; memo?: string; force?: boolean; mandatoryLogin?: boolean }): Promise<void>;
  sink<T>(name: 'analytics' | 'devices' | 'errors' | 'sms'): Promise<T[]>;
  session(loginName: string): Promise<Record<string, unknown>>;
}

interface Fixtures {
  freshWorld: undefined;
  /** Opens the app as somebody who has signed in before. */
  openAs(loginName: string): Promise<Page>;
  /** The same on a phone of that person's own, with the chat connected. */
  openPhone(loginName: string): Promise<Phone>;
}

export interface Phone {
  page: Page;
  /** By which others write to this person. */
  account: string;
}

/** Starts a platform of its own, with a fresh world, on a free port. */
async function startPlatform(): Promise<{ process: ChildProcess; origin: string }> {
  const app = process.env.APP_FROM_BUNDLER ? ['--bundler', process.env.APP_FROM_BUNDLER] : [];
  const imports = ['--import', 'tsx', '--import', './src/testing/clock.ts'];
  const platform = spawn(process.execPath, [...imports, 'server/main.ts', '--port', '0', ...app], {
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const origin = await new Promise<string>((resolve, reject) => {
    platform.stdout.on('data', (text) => {
      const address = /listening on (\S+)/.exec(String(text));
      if (address) resolve(address[1]);
    });
    platform.on('exit', () => reject(new Error('The local platform did not start.')));
  });
  return { process: platform, origin };
}

/** A browser cannot tell such buttons apart, and says so only in its console. */
async function findNestedButtons(page: Page) {
  const found = new Set<string>();
  await page.exposeFunction('foundNested', (markup: string) => found.add(markup));
  await page.addInitScript(() => {
    const { foundNested } = window as unknown as { foundNested(markup: string): void };
    const look = () => {
      for (const button of Array.from(document.querySelectorAll('button button'))) foundNested(button.outerHTML);
    };
    new MutationObserver(look).observe(document, { childList: true, subtree: true });
  });
  return found;
}

/** Lays into a page what the app of somebody who has signed in before has stored. */
const signIn = (page: Page, session: Record<string, unknown>) =>
  page.addInitScript((values) => {
    if (sessionStorage.getItem('prepared')) return;
    sessionStorage.setItem('prepared', 'yes');
    for (const [key, value] of Object.entries(values)) localStorage.setItem(key, JSON.stringify(value));
  }, session);

export const test = base.extend<Fixtures, { platform: Platform }>({
  browser: [
    async ({ browser }, use) => {
      browser.on('context', (context) => {
        context.addInitScript(moveClock, CLOCK_MOVED_BY);
        // On the bundler of `npm run dev`, a file that somebody saves would reload the page under test.
        context.routeWebSocket(/\/(hot|message)$/, () => {});
      });
      await use(browser);
    },
    { scope: 'worker' },
  ],

  platform: [
    // biome-ignore lint/correctness/noEmptyPattern: Playwright reads the fixtures' names from the pattern
    async ({}, use) => {
      const { process: platform, origin } = await startPlatform();
      const ask = async (path: string, body?: object) => {
        const reply = await fetch(`${origin}/control/${path}`, body && { method: 'POST', body: JSON.stringify(body) });
        if (!reply.ok) throw new Error(`The platform does not know ${path}`);
        return reply.json();
      };
      await use({
        origin,
        reset: () => ask('reset', {}),
        fault: (fault) => ask('fault', fault),
        leaveOut: (leftOut) => ask('bare', { leftOut }),
        setRight: (loginName, flag, value) => ask('right', { loginName, flag, value }),
        setAccount: (loginName, fields) => ask('account', { loginName, ...fields }),
        changeCity: (loginName, region) => ask('city', { loginName, region }),
        endApproval: (loginName, decision) => ask('approval', { loginName, ...decision }),
        decideAppeal: (loginName, decision) => ask('appeal', { loginName, ...decision }),
        finishSurvey: (loginName) => ask('survey', { loginName }),
        completeInterview: (loginName) => ask('interview', { loginName }),
        matchLicence: (loginName, pass) => ask('licence', { loginName, pass }),
        reviewIdentity: (loginName, pass) => ask('identity', { loginName, pass }),
        mergeRecorded: () => ask('merge', {}),
        payFee: (contractNo) => ask('payment', { contractNo }),
        reviewAnew: (contractNo) => ask('review', { contractNo }),
        endContract: (contractNo) => ask('end', { contractNo }),
        drawUpSale: (loginName, sale) => ask('sale', { loginName, ...sale }),
        signLease: (contractNo) => ask('lease', { contractNo }),
        newHome: (what, reportNo, verdict) => ask(`new-home/${what}`, { reportNo, ...verdict }),
        finishOpeningStep: (store) => ask('opening', { store }),
        addVisitor: (loginName, visit) => ask('visitor', { loginName, ...visit }),
        release: (release) => ask('release', release),
        sink: (name) => ask(`sinks/${name}`),
        session: (loginName) => ask('session', { loginName }),
      });
      platform.kill();
    },
    { scope: 'worker' },
  ],

  freshWorld: [
    async ({ platform }, use) => {
      await platform.reset();
      // The notice of a company that waits for its owner would lie over his home page in every test.
      await platform.fault({
        path: DEFAULT_API.GET_COMPANY_AUDIT_STATE,
        how: 'refuse',
        times: Number.MAX_SAFE_INTEGER,
      });
      await use(undefined);
    },
    { auto: true },
  ],

  baseURL: ({ platform }, use) => use(platform.origin),

  page: async ({ page }, use) => {
    const nested = await findNestedButtons(page);
    await use(page);
    expect([...nested]).toEqual([]);
  },

  openAs: async ({ page, platform }, use) => {
    await use(async (loginName) => {
      await signIn(page, await platform.session(loginName));
      await page.goto('/');
      await untilStarted(page, () => 'app' in window);
      return page;
    });
  },

  openPhone: async ({ browser, platform }, use) => {
    const contexts: BrowserContext[] = [];
    await use(async (loginName) => {
      const context = await browser.newContext();
      contexts.push(context);
      const page = await context.newPage();
      const session = await platform.session(loginName);
      await signIn(page, session);
      await startChat(page);
      return { page, account: String(session.publicId) };
    });
    for (const context of contexts) await context.close();
  },
});

/** A busy bundler may need long for the first start, so the time of the whole test counts here. */
const untilStarted = (page: Page, isStarted: () => unknown) =>
  page.waitForFunction(isStarted, undefined, { timeout: 0 });

/** Starts the app, or starts it again, until its chat is connected. */
export async function startChat(page: Page) {
  await page.goto('/');
  await untilStarted(page, () => (window as unknown as { app?: App }).app?.appStore.getState().im.imIsConnected);
}

type App = {
  NavigationService: { navigation?: object; pushPage(params: object, name: string): void };
  appStore: { getState(): { im: { imIsConnected: boolean } } };
};

/**
 * Opens a screen as a link of the app would. A screen that answers through callbacks gets those named; the returned
 * function gives what they were called with: `const answers = await openScreen(page, 'SelectMoreView', {}, 'morecallBack')`.
 */
export async function openScreen(page: Page, name: string, params: object = {}, ...callbacks: string[]) {
  await untilStarted(page, () => (window as unknown as { app?: App }).app?.NavigationService.navigation);
  const calls = await page.evaluateHandle<unknown[][]>('[]');
  await page.evaluate(
    ({ name: route, params: values, callbacks: names, calls: made }) => {
      const record = (...answer: unknown[]) => void made.push(answer);
      const given = { ...values, ...Object.fromEntries(names.map((each) => [each, record])) };
      (window as unknown as { app: App }).app.NavigationService.pushPage(given, route);
    },
    { name, params, callbacks, calls },
  );
  return () => calls.jsonValue();
}

export const openTab = (page: Page, label: string) =>
  page.getByRole('tablist').last().getByRole('tab', { name: label, exact: true }).click();

/** Draws a finger over the page, without lifting it. */
export async function drag(page: Page, from: number, to: number) {
  const session = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', y?: number) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints: y === undefined ? [] : [{ x: 180, y }] });
  await touch('touchStart', from);
  for (let step = 1; step <= 10; step += 1) await touch('touchMove', from + ((to - from) * step) / 10);
  return () => touch('touchEnd');
}

/** What the user sees of a name; screens below the open one have it too. */
export const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).locator('visible=true');
export const tab = (page: Page, name: string | RegExp) =>
  page.getByRole('tab', { name, exact: true }).locator('visible=true');
export const text = (page: Page, content: string | RegExp) =>
  page.getByText(content, { exact: true }).locator('visible=true');
