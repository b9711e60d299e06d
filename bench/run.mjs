// npm run bench [NAME ...]: this app against an empty one of the same stack, and the figures of its lists, in one run.
import { chromium } from '@playwright/test';
import { run } from '../scripts/run.mjs';
import { bundleForBrowser, checkNode, installPackages, onceFor, stop } from '../scripts/setUp.mjs';
import { measureAddressBook } from './addressBook.mjs';
import { measureApprovals } from './approval.mjs';
import { measureBoards } from './boards.mjs';
import { measureOwnerCall } from './callCenter.mjs';
import { measureChat } from './chat.mjs';
import { measureColleague } from './colleague.mjs';
import { measureCourse } from './college.mjs';
import { measureConversation } from './conversation.mjs';
import { measureCustomerDetail } from './customerDetail.mjs';
import { measureDirectory } from './directory.mjs';
import { measureCustomerFilter, measureHouseFilter, measureTabsOnSlowPhone } from './filters.mjs';
import { measureStart } from './firstScreen.mjs';
import { measureHeadline } from './headline.mjs';
import { measureHome } from './home.mjs';
import { measureHouseDetail } from './houseDetail.mjs';
import { measureList } from './list.mjs';
import { measureMap } from './map.mjs';
import { measurePerformance } from './performance.mjs';
import { startPlatform } from './platform.mjs';
import { measurePoster } from './poster.mjs';
import { measureProject } from './project.mjs';
import { measureShortVideos } from './shortVideo.mjs';
import { measureSurveyDay } from './survey.mjs';
import { measureTabBar } from './tabBar.mjs';
import { measureOrder } from './transaction.mjs';

/**
 * The keys are the names accepted on the command line, and their order is the order of a full run.
 */
const measures = {
  start: measureStart,
  tabs: measureTabBar,
  slowPhone: measureTabsOnSlowPhone,
  list: measureList,
  house: measureHouseFilter,
  houseDetail: measureHouseDetail,
  customer: measureCustomerFilter,
  customerDetail: measureCustomerDetail,
  map: measureMap,
  project: measureProject,
  poster: measurePoster,
  chat: measureChat,
  conversation: measureConversation,
  home: measureHome,
  headline: measureHeadline,
  approval: measureApprovals,
  survey: measureSurveyDay,
  transaction: measureOrder,
  performance: measurePerformance,
  boards: measureBoards,
  addressBook: measureAddressBook,
  colleague: measureColleague,
  ownerCall: measureOwnerCall,
  shortVideo: measureShortVideos,
  college: measureCourse,
  directory: measureDirectory,
};
const names = process.argv.slice(2);
/**
 * Looks at own keys only, so that an inherited name such as toString is not taken for a measure.
 */
const unknown = names.find((name) => !Object.hasOwn(measures, name));
if (unknown) stop(`There is no measure ${unknown}; there are ${Object.keys(measures).join(', ')}.`);
/**
 * Named measures run in the order given, and one named twice runs twice; without names, all of
 * them run.
 */
const wanted = names.length ? names.map((name) => measures[name]) : Object.values(measures);

checkNode();
await installPackages();
/**
 * Imported here because a static import would be loaded before the packages are installed.
 */
const { ensureLocalSettings } = await import('../scripts/localSettings.mjs');
ensureLocalSettings();
await bundleForBrowser();
// The output path is relative to bench/empty, so ../../dist/empty is the same dist/empty that is
// named here and served below.
await onceFor('dist/empty', ['bench/empty/index.tsx', 'package-lock.json'], async () => {
  const done = await run('npx', ['expo', 'export', '-p', 'web', '--output-dir', '../../dist/empty'], {
    cwd: 'bench/empty',
  });
  if (!done) stop('The empty app could not be bundled (see above).');
});

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
/**
 * Both platforms ask for port 0 and so get free ports of their own; the origins are known only
 * once they report listening.
 */
const app = await startPlatform('dist/web');
const empty = await startPlatform('dist/empty');

const figures = [];
// One measure at a time, since they share the browser and the processor and would otherwise slow
// each other down. Each takes from the object what it needs: the list measure, for instance,
// leaves emptyOrigin alone.
for (const measure of wanted) {
  for (const figure of await measure({ browser, origin: app.origin, emptyOrigin: empty.origin })) {
    figures.push(figure);
    const { name, value, unit, goal, ok } = figure;
    // Printed as soon as it is known, so the figures so far remain readable if a later measure
    // throws.
    console.log(`${ok ? '  ok  ' : 'MISSED'} ${name}: ${value} ${unit} (goal: ${goal})`);
  }
}

await browser.close();
app.stop();
empty.stop();
// One missed goal is enough for exit code 1, but only after every wanted measure has run. Should a
// measure throw, these closing lines are skipped, and the exit handler in startPlatform kills the
// platforms.
process.exit(figures.every(({ ok }) => ok) ? 0 : 1);
