/*
 * Runs the agent list actions against the real store with a mocked service. The steps build on
 * each other: values are edited, a refresh shows that they don't count yet, then they are applied,
 * paged through and reset.
 */
import { actionTypes } from '@/core/actionTypes';
import { RefreshState } from '@/core/paging/RefreshState';
import type { OperationOrder } from '@/services/operationsRecords';
import { OperationsService } from '@/services/operationsService';
import { appStore } from '../appStore';
import { agentDetailActions } from './agentDetailActions';

const { dispatch, getState } = appStore;
const TAKE_LOOKS = 1;
const agent = { agentId: 'a1', storeId: 's1' };

test("an agent's list asks with what was applied, and counts, fills and empties under its own keys", async () => {
  const ask = jest.spyOn(OperationsService, 'getOperationStewardTakeLookData');
  const order = (page: number) => ({ takeLookId: `page ${page}` }) as OperationOrder;
  // The mock answers with the page it was asked for, and each row names its page, so the rows in
  // the store show which requests filled them.
  ask.mockImplementation(async ({ queryVO: { page } }) => ({
    data: [order(page)],
    totalRecords: 12,
    totalPages: 2,
    page,
  }));
  const asked = (query: object) => expect(ask).toHaveBeenLastCalledWith({ queryVO: expect.objectContaining(query) });

  // These two only edit. The refresh after them must still send null for the status and both
  // times.
  dispatch(agentDetailActions.agentDetailListChangePara('Time', ['2026-01-01', '2026-01-31'], TAKE_LOOKS));
  dispatch(agentDetailActions.agentDetailListChangePara('Filter', 2, TAKE_LOOKS));
  await dispatch(agentDetailActions.agentDetailListRefreshList(TAKE_LOOKS, agent));
  asked({ ...agent, status: null, startTime: null, endTime: null });

  dispatch(agentDetailActions.proofAgentDetailFilterIndex(TAKE_LOOKS));
  await dispatch(agentDetailActions.agentDetailListRefreshList(TAKE_LOOKS, agent));
  // Page 2 of 2 is the last one, so its row is added behind that of page 1 and the list ends as
  // `NoMoreData`.
  await dispatch(agentDetailActions.agentDetailListLoadingList(TAKE_LOOKS, agent));
  asked({ status: 2, startTime: '2026-01-01', endTime: '2026-01-31', page: 2 });
  expect(getState().agentDetails).toMatchObject({
    takeLookNumber: 12,
    takeLookListData: [order(1), order(2)],
    takeLookIsLoading: RefreshState.NoMoreData,
    reportNumber: 0,
  });

  // A reset clears the edited filter alone; the applied 2 stays in force until the next apply.
  dispatch(agentDetailActions.agentDetailListResetFilter('Filter', TAKE_LOOKS));
  expect(getState().agentDetails).toMatchObject({ takeLookFilter: null, takeLookFilterShow: 2 });
  dispatch({ type: actionTypes.AGENT_DETAILS_RESET_FILTER_PARA_ALL });
  expect(getState().agentDetails).toMatchObject({ takeLookNumber: 0, takeLookListData: [], takeLookFilterShow: null });
});
