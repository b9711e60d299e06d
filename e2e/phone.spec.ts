/*
 * Runs the app's Android script on simulated phones and checks what it draws, which faults it
 * raises and which players keep playing. The functions given to `run` use `phone` and `app`, which
 * this code only declares, and take what they need from the test through the second argument.
 * After an action they wait with `phone.settled`, so that texts and faults are read once drawing
 * has gone quiet. Faults pile up on a phone until `takeFaults` empties the list, so a test that
 * reads them at its end covers its whole run.
 */
import { execFile } from 'node:child_process';
import { promisify } from 'node:util';
import { routeTable } from '@/app/routeTable';
import type { NavigationService } from '@/core/NavigationService';
import type { imActions } from '@/im/imActions';
import type { appStore } from '@/store/appStore';
import { bundleForAndroid } from '../scripts/setUp.mjs';
import { World } from '../server/world/world';
import { test as base, expect } from './app';
import type { NativeSide } from './phone/inside/nativeSide';
import { findScript, startPhone } from './phone/startPhone';

declare const phone: NativeSide;
declare const app: {
  NavigationService: typeof NavigationService;
  appStore: typeof appStore;
  chat(): Promise<typeof imActions>;
};

type Phone = Awaited<ReturnType<typeof startPhone>>;

const test = base.extend<{ startAs(loginName: string): Promise<Phone> }>({
  startAs: async ({ platform }, use) => {
    const started: Phone[] = [];
    await use(async (loginName) => {
      const on = await startPhone(platform.origin, await platform.session(loginName));
      // Noted before it settles, so that a phone whose start goes wrong from here on is still
      // stopped after the test.
      started.push(on);
      await on.run(() => phone.settled(300));
      return on;
    });
    for (const on of started) on.stop();
  },
});

const open = (on: Phone, name: string, params: object = {}) =>
  on.run(
    (screen) => {
      app.NavigationService.navigation?.push(screen.name, screen.params);
      return phone.settled(300);
    },
    { name, params },
  );
const textsOf = async (on: Phone) => (await on.run(() => phone.texts())).join('\n');
const faultsOf = (on: Phone) => on.run(() => phone.takeFaults());

// `npm test` has made it before.
test.beforeAll(bundleForAndroid);

test('the engine of phones takes the script', async () => {
  // The cast only satisfies the index type. On a platform other than these three the folder is
  // undefined and the path leads to no compiler.
  const folder = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' }[process.platform as 'linux'];
  const compiler = `node_modules/hermes-compiler/hermesc/${folder}/hermesc`;
  // Not the null device: the compiler puts a file of its own in the place of the old one.
  const compiled = test.info().outputPath('script.hbc');
  // A compiler that exits with an error code rejects the promise, and that fails the test.
  await promisify(execFile)(compiler, ['-w', '-O0', '-emit-binary', '-out', compiled, findScript()]);
});

test('home page, house, contract and chat are drawn, whatever size the system gives its texts', async ({ startAs }) => {
  const world = new World();
  const on = await startAs('luyuan');
  expect(await textsOf(on)).toContain('二手合同');

  const [house] = world.housesOf('trade', 'sz');
  await open(on, 'HouseDetail', { id: house?.id, kind: 'PreOwnedList' });
  expect(await textsOf(on)).toContain('房源编号');
  const contract = world.contracts.find(({ agent }) => agent.loginName === 'luyuan');
  await open(on, 'LContractDetail', { id: contract?.id });
  expect(await textsOf(on)).toContain(contract?.number);

  const colleague = world.people.find(({ loginName }) => loginName === 'qiansiyu');
  await on.run(async (userId) => {
    // The session gets an empty name, so the colleague's name expected below has to come from
    // somewhere other than this call.
    await app.appStore.dispatch((await app.chat()).createImSession({ userId, name: '' }));
    await phone.settled(300);
  }, String(colleague?.publicId));
  expect(await textsOf(on)).toContain(colleague?.name);
  // An empty list means that no visible text has `allowFontScaling` set to true.
  expect(await on.run(() => phone.growing())).toEqual([]);
  expect(await faultsOf(on)).toEqual([]);
});

/** Opens a screen without params and closes it. One that breaks for want of them is none of those meant here. */
const tryScreen = (on: Phone, name: string) =>
  on.run(async (screen) => {
    let isAsking = false;
    // The trap gives undefined for every param and remembers that one was read at all.
    const get = () => {
      isAsking = true;
    };
    app.NavigationService.navigation?.push(screen, new Proxy({}, { get }));
    await phone.settled(30);
    // Once a param was read, a fault such as "Cannot read properties of undefined" is put down to
    // the missing params and dropped. The same fault on a screen that read none is kept.
    const faults = phone.takeFaults().filter((fault) => !isAsking || !fault.startsWith('Cannot read properties of'));
    app.NavigationService.goBack();
    await phone.settled(10);
    // Faults raised while closing are added without that filter.
    return [...faults, ...phone.takeFaults()].map((fault) => `${screen}: ${fault}`);
  }, name);

test('every screen that needs nothing to open opens and closes', async ({ startAs }) => {
  const names = Object.keys(routeTable);
  // The phones share `names`. Since `pop` takes a name before anything is awaited, no screen is
  // tried twice, and a quicker phone simply tries more of them. The recursion ends when the list
  // is empty.
  const tryNext = async (on: Phone): Promise<string[]> => {
    const name = names.pop();
    return name ? [...(await tryScreen(on, name)), ...(await tryNext(on))] : [];
  };
  const phones = await Promise.all(['luyuan', 'shenguoping', 'qiansiyu'].map(startAs));
  expect((await Promise.all(phones.map(tryNext))).flat()).toEqual([]);
});

test('films and recordings end with their screen', async ({ startAs }) => {
  const on = await startAs('luyuan');
  // Gives the number of players before and after leaving the screen: [1, 0] says that one was
  // playing and that it ended with the screen.
  const close = () =>
    on.run(async () => {
      const before = phone.countPlaying();
      app.NavigationService.goBack();
      await phone.settled(100);
      return [before, phone.countPlaying()];
    });
  await open(on, 'VideoWatch', { videoUrl: 'https://files.example/film.mp4' });
  expect(await close()).toEqual([1, 0]);
  await open(on, 'RecordingsDemo');
  await on.run(() => phone.press('播放'));
  expect(await close()).toEqual([1, 0]);
  expect(await textsOf(on)).toContain('二手合同');
  expect(await faultsOf(on)).toEqual([]);
});
