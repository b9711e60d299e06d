/*
 * Sends link items through `AppLinkRouter.goPage` and compares what they open. Stubs for
 * navigation and events append to the one list `opened`, so a case checks target, parameters and
 * order together. The storage is filled anew before each test with a signed-in user.
 */
import { AppLinkRouter, type LinkItem } from './AppLinkRouter';
import { AppStorage } from './AppStorage';
import * as analytics from './analytics';
import { config } from './config';
import { events } from './events';
import { NavigationService } from './NavigationService';
import { surroundings } from './surroundings';

const opened: unknown[] = [];
const report = jest.spyOn(analytics, 'setPointParams').mockResolvedValue(undefined);

beforeEach(() => {
  // Emptied in place, because the stubs and the tests hold the same array.
  opened.length = 0;
  report.mockClear();
  // The name is recorded first although `goPage` takes the parameters first, so that entries of
  // all three stubs read alike.
  jest.spyOn(NavigationService, 'goPage').mockImplementation((params, name) => opened.push([name, params]));
  jest.spyOn(NavigationService, 'openUniApp').mockImplementation((name, options) => opened.push([name, options]));
  jest.spyOn(events, 'emit').mockImplementation((name, ...payload) => opened.push([name, ...payload]));
  // The blank in `Id` shows up as `%20` in the questionnaire's path. No `regionCode` is saved, so
  // the market case gets the default 320500. The role `QD` is what adds `isOperating: false` to
  // the reports.
  for (const [key, value] of Object.entries({ Id: 'a b', publicId: 'p', region: 'sz', Role: 'QD' })) {
    AppStorage.save(key, value);
  }
});

const link = (linkType: number, path: string, params = '', appName = 'X'): LinkItem => ({
  linkType,
  path,
  params,
  appName,
});
/**
 * The links carry no `tabIndex`, which the router turns into 0; `isNavigation` itself is not
 * passed on.
 */
const toTab = { tabIndex: 0 };

// A label can outweigh the path: the reports and the calculator open their own targets whatever
// path is given, and the questionnaire replaces the page asked for. The house tab expects two
// events, first the page and then the tab inside it.
test.each<[string, LinkItem, unknown[]]>([
  ['a screen', link(1, 'KeyManagement', '{"id":3}'), [['KeyManagement', { id: 3 }]]],
  ['a screen with blank parameters', link(1, 'A', '  '), [['A', {}]]],
  ['a screen with a list for parameters', link(1, 'A', '[1]'), [['A', {}]]],
  ['no screen', link(1, ''), []],
  [
    'a tab',
    link(1, 'CustomerPage', '{"isNavigation":true}'),
    [['moreButtonSwitch', { page: 'CustomerPage', params: toTab }]],
  ],
  [
    'the house tab',
    link(1, 'HousePage', '{"isNavigation":true}', '新房报备'),
    [
      ['moreButtonSwitch', { page: 'HousePage', params: toTab }],
      ['switchHouseTab', toTab],
    ],
  ],
  ['the reports of a channel agent', link(1, 'Other', '', '新房报备'), [['ReportTab', { isOperating: false }]]],
  ['a web page', link(2, 'https://a.b'), [['WebViewH5', { url: 'https://a.b', title: 'X' }]]],
  [
    'the calculator',
    link(2, 'https://a.b', '', '房贷计算'),
    [['WebViewH5', { url: config.getDomain()?.calculator, title: '房贷计算器' }]],
  ],
  [
    'a mini-program',
    link(3, 'oa-mini', '{"path":"x"}'),
    [['oa-mini', { params: { path: 'x' }, extraPros: { userId: 'p' } }]],
  ],
  [
    'the market',
    link(3, 'quotation-mini'),
    [['quotation-mini', { params: {}, extraPros: { cityCode: 320500, cityData: { cityCode: 320500 } } }]],
  ],
  [
    'the questionnaire',
    link(3, 'tools-mini', '{"path":"other"}'),
    [['tools-mini', { params: { path: 'pages/questionnaire/questionnaire?brokerId=a%20b' } }]],
  ],
  ['an unknown kind', link(4, 'A'), []],
])('%s', (_, item, expected) => {
  AppLinkRouter.goPage({ ...item, buriedPoint: 'code' });
  expect(opened).toEqual(expected);
  // Holds for the cases that open nothing as well, since the tap is reported before the link type
  // is looked at.
  expect(report).toHaveBeenCalledWith({ action: 'code' });
});

// Text that is no JSON makes `goPage` return before it reports or opens anything, unlike `[1]`
// above, which parses and merely counts as empty.
test('broken parameters open nothing, and the user is told', () => {
  const tell = jest.spyOn(surroundings, 'showMessage');
  AppLinkRouter.goPage({ ...link(1, 'A', '{"id":'), buriedPoint: 'code' });
  expect(opened).toEqual([]);
  expect(report).not.toHaveBeenCalled();
  expect(tell).toHaveBeenCalledTimes(1);
});
