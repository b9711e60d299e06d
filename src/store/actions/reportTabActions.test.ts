/*
 * Tests the report and subscription lists by the queries they send and the rows they leave in the
 * real store. Filters are written first and a refresh then turns them into a query. The store is
 * not renewed between tests, so filters set in one last until a reset.
 */
import type { ReportRow } from '@/services/newHomeReportRecords';
import { newHomeReportApi } from '@/services/newHomeReportService';
import { appStore } from '../appStore';
import { reportTabActions } from './reportTabActions';

const { dispatch, getState } = appStore;
const { reportChangePara, refreshReportList, loadReportList, refreshSubscribeList, renewReportRows, reportResetState } =
  reportTabActions;
const reply = { data: [], totalRecords: 0, totalPages: 0, page: 1 };
const reports = jest.spyOn(newHomeReportApi, 'getReportList');
const subscriptions = jest.spyOn(newHomeReportApi, 'getSubscriptionList');

// No days, states or text are sent as `null`, and a single day is both start and end. State 0 is a
// real state and must reach the query. Keys that a row leaves out are not checked.
test.each<[string[], number[], string, object]>([
  [[], [], '', { searchText: null, createTimeStart: null, createTimeEnd: null, status: null }],
  [['2026-05-03'], [2], '王', { searchText: '王', createTimeStart: '2026-05-03', createTimeEnd: '2026-05-03' }],
  [['2026-05-03', '2026-05-10'], [0, 1], '', { createTimeEnd: '2026-05-10', status: [0, 1] }],
])('days %p, states %p and text "%s" ask for %p', async (days, statuses, text, query) => {
  reports.mockResolvedValue(reply);
  // The second argument goes before the first in the field's name: `takeLookTime` and
  // `UsedSubscribe` give `takeLookTimeUsedSubscribe`. So the word `Used` may stand in either of
  // them.
  dispatch(reportChangePara('UsedReport', 'createTime', days));
  dispatch(reportChangePara('Report', 'statusUsed', statuses));
  dispatch(reportChangePara('Report', 'searchTextUsed', text));
  await dispatch(refreshReportList());
  expect(reports).toHaveBeenLastCalledWith(expect.objectContaining({ page: 1, size: 10, ...query }));
});

test('each list has filters of its own, and a reset takes them all off', async () => {
  subscriptions.mockResolvedValue(reply);
  // The report list still has states 0 and 1 from the table above, yet the subscription query must
  // send `status: null`. Its empty text is sent as `''`, unlike that of the reports.
  dispatch(reportChangePara('UsedSubscribe', 'takeLookTime', ['2026-05-03']));
  await dispatch(refreshSubscribeList());
  expect(subscriptions).toHaveBeenLastCalledWith(
    expect.objectContaining({ searchText: '', createTimeStart: '2026-05-03', status: null }),
  );
  dispatch(reportResetState());
  expect(getState().reportTab).toMatchObject({ takeLookTimeUsedSubscribe: [], statusUsedReport: [], tabIndex: 0 });
});

test('rows are renewed where they stand, unless the filters have been taken off meanwhile', async () => {
  const answer = (status: number) =>
    reports.mockImplementation(async ({ page }) => {
      // One row per page, with the page number as its id, shows which pages were asked for: after
      // a refresh and one load these are 1 and 2.
      const data = [{ id: String(page), status } as ReportRow];
      return { data, totalRecords: 3, totalPages: 3, page };
    });
  const states = () => getState().reportTab.listDataReport.map(({ id, status }) => `${id}:${status}`);
  answer(0);
  await dispatch(refreshReportList());
  await dispatch(loadReportList());

  answer(1);
  const renewed = dispatch(renewReportRows('Report'));
  // Checked before the answers arrive: the old rows stay visible while they are renewed.
  expect(states()).toEqual(['1:0', '2:0']);
  await renewed;
  expect(states()).toEqual(['1:1', '2:1']);

  const late = dispatch(renewReportRows('Report'));
  // The reset comes while the renewal is under way, so its rows belong to filters that no longer
  // apply and must not return.
  dispatch(reportResetState());
  await late;
  expect(states()).toEqual([]);
});
