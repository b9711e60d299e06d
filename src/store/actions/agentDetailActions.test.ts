import { actionTypes } from '@/core/actionTypes';
import { RefreshState } from '@/core/paging/RefreshState';
import { agentStatisticsApi } from '@/services/agentStatisticsService';
import { appStore } from '../appStore';
import { agentDetailActions } from './agentDetailActions';

const { dispatch, getState } = appStore;
const TAKE_LOOKS = 1;
const agent = { userId: 'a1' };

test("an agent's list asks with what was applied, and counts, fills and empties under its own keys", async () => {
  const ask = jest.spyOn(agentStatisticsApi, 'getList');
  const reply = (page: number) => ({ data: [{ page }], totalRecords: 12, totalPages: 2, page });
  ask.mockImplementation(async (_list, params) => reply((params as { page: number }).page));

  dispatch(agentDetailActions.agentDetailListChangePara('Time', ['2026-01-01', '2026-01-31'], TAKE_LOOKS));
  dispatch(agentDetailActions.agentDetailListChangePara('Filter', 2, TAKE_LOOKS));
  await dispatch(agentDetailActions.agentDetailListRefreshList(TAKE_LOOKS, agent));
  expect(ask).toHaveBeenLastCalledWith('takeLook', expect.objectContaining({ userId: 'a1', status: null }));

  dispatch(agentDetailActions.proofAgentDetailFilterIndex(TAKE_LOOKS));
  await dispatch(agentDetailActions.agentDetailListRefreshList(TAKE_LOOKS, agent));
  await dispatch(agentDetailActions.agentDetailListLoadingList(TAKE_LOOKS, agent));
  const applied = { status: 2, startTime: '2026-01-01', endTime: '2026-01-31', page: 2 };
  expect(ask).toHaveBeenLastCalledWith('takeLook', expect.objectContaining(applied));
  expect(getState().agentDetails).toMatchObject({
    takeLookNumber: 12,
    takeLookListData: [{ page: 1 }, { page: 2 }],
    takeLookIsLoading: RefreshState.NoMoreData,
    reportNumber: 0,
  });

  dispatch(agentDetailActions.agentDetailListResetFilter('Filter', TAKE_LOOKS));
  expect(getState().agentDetails).toMatchObject({ takeLookFilter: null, takeLookFilterShow: 2 });
  dispatch({ type: actionTypes.AGENT_DETAILS_RESET_FILTER_PARA_ALL });
  expect(getState().agentDetails).toMatchObject({ takeLookNumber: 0, takeLookListData: [], takeLookFilterShow: null });
});
