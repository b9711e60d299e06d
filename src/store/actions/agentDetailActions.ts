/*
 * Pages through an agent's lists and edits their filters, with one set of code for all tabs. The
 * tab picks a name from `AGENT_LISTS`, and that name forms the state keys, the `tabString` of the
 * actions and the choice of service method. Edited values live under keys such as
 * `takeLookFilter`, applied ones under `takeLookFilterShow`, and requests read only the applied
 * ones. So a screen changes a parameter, applies it, and then refreshes; applying alone asks the
 * server for nothing.
 */
import { actionTypes } from '@/core/actionTypes';
import type { RefreshState } from '@/core/paging/RefreshState';
import { slicePaging } from '@/core/paging/slicePaging';
import type { OperationOrder, OperationOrderQuery } from '@/services/operationsRecords';
import { OperationsService } from '@/services/operationsService';
import type { AsyncAction } from '../appStore';
import type { RootState } from '../rootReducer';
import {
  AGENT_LISTS,
  type AgentDetailsAction,
  type AgentListField,
  initialAgentList,
} from '../slices/agentDetailsReducer';

type Agent = Pick<OperationOrderQuery, 'agentId' | 'storeId'>;

/**
 * The keys must be the names in `AGENT_LISTS`, and `as const` keeps the method names literal so
 * that `OperationsService` can be indexed by them.
 */
const requests = {
  report: 'getOperationStewardReportData',
  takeLook: 'getOperationStewardTakeLookData',
  subscription: 'getOperationStewardSubscribeData',
  initials: 'getOperationStewardSignData',
  selling: 'getOperationStewardSellData',
} as const;

/** What applies to the list of that tab. */
function queryOf({ agentDetails }: RootState, tab: number, { agentId, storeId }: Agent) {
  const name = AGENT_LISTS[tab];
  // An empty time gives null for both ends. A single day serves as both start and end:
  // ['2026-01-01'] asks from 2026-01-01 to 2026-01-01.
  const [startTime = null, endTime = startTime] = agentDetails[`${name}TimeShow`];
  return {
    size: 10,
    agentId,
    storeId,
    searchText: agentDetails[`${name}SearchText`],
    status: agentDetails[`${name}FilterShow`],
    startTime,
    endTime,
  };
}

interface Parameters {
  tab: number;
  query: ReturnType<typeof queryOf>;
}

/**
 * Connects the shared paging to this slice: `read` tells it where a list stands, and the callbacks
 * below turn its progress into actions of this slice.
 */
const paging = slicePaging<RootState, { tab: number; agent: Agent }, OperationOrder, Parameters>({
  loadingKey: ({ tab }) => AGENT_LISTS[tab],
  read({ agentDetails }, { tab }) {
    const name = AGENT_LISTS[tab];
    return {
      page: agentDetails[`${name}Page`],
      rows: agentDetails[`${name}ListData`],
      refreshState: agentDetails[`${name}IsLoading`],
    };
  },
  // The query is built from the state without a page; `request` adds the page for each call.
  parameters: (state, { tab, agent }) => ({ tab, query: queryOf(state, tab, agent) }),
  request: ({ tab, query }, page) => OperationsService[requests[AGENT_LISTS[tab]]]({ queryVO: { ...query, page } }),
  // `start` is a const declared further down, so it is called inside an arrow function. Naming it
  // here directly would read it before it is initialised, and the module would fail to load.
  startRefresh: ({ tab }, { page, listLoading }) => start(tab, page, listLoading),
  startLoad: ({ tab }, { page, listLoading }) => start(tab, page, listLoading),
  success: ({ tab }, loaded): AgentDetailsAction => ({
    type: actionTypes.AGENT_DETAILS_PROOF_POST_DATA_SUCCESS,
    tabString: AGENT_LISTS[tab],
    ...loaded,
  }),
  fail: ({ tab }, listLoading): AgentDetailsAction => ({
    type: actionTypes.AGENT_DETAILS_PROOF_POST_DATA_FAIL,
    tabString: AGENT_LISTS[tab],
    listLoading,
  }),
});

const start = (tab: number, page: number, listLoading: RefreshState): AgentDetailsAction => ({
  type: actionTypes.AGENT_DETAILS_PROOF_POST_DATA_START_LOAD,
  tabString: AGENT_LISTS[tab],
  page,
  listLoading,
});

const agentDetailListChangePara = (
  paraType: AgentListField,
  paraValue: unknown,
  tab: number,
  then?: () => void,
): AsyncAction<void> => {
  return (dispatch) => {
    dispatch<AgentDetailsAction>({
      type: actionTypes.AGENT_DETAILS_FILTER_PARA,
      tabString: AGENT_LISTS[tab],
      paraType,
      paraValue,
    });
    // Runs synchronously after the dispatch, so the callback already finds the edited value in the
    // store.
    then?.();
  };
};

/**
 * Puts back the initial value of one edited field. What was applied stays as it is until
 * `proofAgentDetailFilterIndex` runs.
 */
const agentDetailListResetFilter = (paraType: AgentListField, tab: number): AgentDetailsAction => ({
  type: actionTypes.AGENT_DETAILS_RESET_FILTER_PARA,
  tabString: AGENT_LISTS[tab],
  paraType,
  paraValue: initialAgentList[paraType],
});

/** Applies the filter and the time that were edited. */
const proofAgentDetailFilterIndex =
  (tab: number): AsyncAction<void> =>
  (dispatch, getState) => {
    const { agentDetails } = getState();
    const name = AGENT_LISTS[tab];
    // Filter and time are applied together, even if just one was edited. With an edited filter of
    // 2, `takeLookFilterShow` becomes 2, and the next request sends it as `status`.
    dispatch<AgentDetailsAction>({
      type: actionTypes.AGENT_DETAILS_PROOF_FILTER_PARA,
      tabString: name,
      Filter: agentDetails[`${name}Filter`],
      Time: agentDetails[`${name}Time`],
    });
  };

/** What one agent has brought from new homes: five lists, by tab 0 to 4. */
export const agentDetailActions = {
  agentDetailListRefreshList: (tab: number, agent: Agent) => paging.refresh({ tab, agent }),
  agentDetailListLoadingList: (tab: number, agent: Agent) => paging.loadNext({ tab, agent }),
  agentDetailListCatchUp: (tab: number, agent: Agent) => paging.catchUp({ tab, agent }),
  agentDetailListChangePara,
  agentDetailListResetFilter,
  proofAgentDetailFilterIndex,
};
