/*
 * Checks which tabs a set of rights yields, in which order, and which of them opens first.
 */
import { type Authenticate, Authenticate as rights } from '@/core/api/Authenticate';
import { firstTab, getTabPage } from './tabTable';

/**
 * Switches on every flag that `Detail` lists, so a tab whose right is missing there would drop out
 * of the full row below.
 */
const all = Object.fromEntries(rights.Detail.map((flag) => [flag, true])) as Authenticate;

test.each<[string, Authenticate, string]>([
  ['one house right is enough', { houseModulesrentHouse: true, tabbermine: true }, 'HousePage MessagePage MinePage'],
  ['the survey right brings two tabs', { tabbersurvey: true }, 'SurveyPage SingleQuantity MessagePage'],
  ['a right that is off adds nothing', { tabberhome: false }, 'MessagePage'],
  [
    'all of them keep their order',
    all,
    'HomePage KwbHomePage ReportPage HousePage CreateVideoPage CustomerPage SurveyPage SingleQuantity Contract ' +
      'WarrantedPage CustomerSourceFollowUpPage AnchorSchedulingPage MessagePage MinePage',
  ],
])('%s', (_name, authenticate, names) => {
  expect(getTabPage(authenticate).map(({ name }) => name)).toEqual(names.split(' '));
});

// Covers both branches of `firstTab`: `MinePage` wins although the messages stand before it, and
// without rights only the messages remain.
test.each<[Authenticate, string]>([
  [all, 'HomePage'],
  [{ tabbermine: true }, 'MinePage'],
  [{}, 'MessagePage'],
])('the tab that opens first: %#', (authenticate, name) => {
  expect(firstTab(getTabPage(authenticate)).name).toBe(name);
});
