/*
 * Keeps five lists of one agent in a single flat slice, where each field name is the list's name
 * followed by a field of the common record, as in `reportPage`. Edited filters go to `Filter` and
 * `Time`; a separate action sets `FilterShow` and `TimeShow`, which apply to the list. Loading
 * then moves through start, success or fail, each writing just the fields of the list named by
 * `tabString`.
 */
import type { actionTypes as types } from '@/core/actionTypes';
import { type Prefixed, prefixed } from '@/core/houseKinds';
import { RefreshState } from '@/core/paging/RefreshState';
import { sliceReducer } from '@/core/sliceReducer';
import type { OperationOrder } from '@/services/operationsRecords';

/** An agent's reports, take-looks, subscriptions, draft online signings and completed sales, by tab. */
export const AGENT_LISTS = ['report', 'takeLook', 'subscription', 'initials', 'selling'] as const;
/**
 * Derived from the array, so a name added there extends the state and the action types as well.
 */
type AgentList = (typeof AGENT_LISTS)[number];

/**
 * The template for every list. Its empty arrays are shared by all five at the start, so they must
 * be replaced and never filled in place.
 */
const list = {
  Number: 0,
  Page: 1,
  IsLoading: RefreshState.Idle as RefreshState,
  ListData: [] as OperationOrder[],
  SearchText: null as string | null,
  Time: [] as string[],
  /** What applies to the list; the two without `Show` are being edited. */
  TimeShow: [] as string[],
  Filter: null as number | null,
  FilterShow: null as number | null,
};

export type AgentListField = keyof typeof list;
type AgentDetailsState = Prefixed<AgentList, typeof list>;

export const initialAgentList = list;

/**
 * `paraValue` is unknown: the compiler checks the name of the field but not whether the value fits
 * it.
 */
interface FieldWrite {
  tabString: AgentList;
  paraType: AgentListField;
  paraValue: unknown;
}

export type AgentDetailsAction =
  | ({ type: typeof types.AGENT_DETAILS_FILTER_PARA } & FieldWrite)
  | ({ type: typeof types.AGENT_DETAILS_RESET_FILTER_PARA } & FieldWrite)
  | {
      /**
       * The values come with the action and are not copied from the edited fields, so the sender
       * must pass what should apply.
       */
      type: typeof types.AGENT_DETAILS_PROOF_FILTER_PARA;
      tabString: AgentList;
      Filter: number | null;
      Time: string[];
    }
  | {
      type: typeof types.AGENT_DETAILS_PROOF_POST_DATA_START_LOAD;
      tabString: AgentList;
      listLoading: RefreshState;
      page: number;
    }
  | {
      type: typeof types.AGENT_DETAILS_PROOF_POST_DATA_SUCCESS;
      tabString: AgentList;
      listData: OperationOrder[];
      listLoading: RefreshState;
      totalRecords: number;
    }
  | { type: typeof types.AGENT_DETAILS_PROOF_POST_DATA_FAIL; tabString: AgentList; listLoading: RefreshState }
  | { type: typeof types.AGENT_DETAILS_RESET_FILTER_PARA_ALL };

/**
 * Merges five prefixed copies of nine fields into one record of 45 keys.
 */
const initial = Object.assign({}, ...AGENT_LISTS.map((name) => prefixed(name, list))) as AgentDetailsState;

/**
 * Serves both setting and resetting one field; for a reset the sender supplies the starting value.
 * 'report' and 'Page' write `reportPage`.
 */
const write = (_: AgentDetailsState, { tabString, paraType, paraValue }: FieldWrite) => ({
  [tabString + paraType]: paraValue,
});

/** The five lists of one agent's report statistics. */
export const agentDetailsReducer = sliceReducer<AgentDetailsState, AgentDetailsAction>(initial, {
  AGENT_DETAILS_FILTER_PARA: write,
  AGENT_DETAILS_RESET_FILTER_PARA: write,
  AGENT_DETAILS_PROOF_FILTER_PARA: (_, { tabString, Filter, Time }) =>
    prefixed(tabString, { FilterShow: Filter, TimeShow: Time }),
  // The page is stored when loading starts, before any answer has come.
  AGENT_DETAILS_PROOF_POST_DATA_START_LOAD: (_, { tabString, listLoading, page }) =>
    prefixed(tabString, { IsLoading: listLoading, Page: page }),
  // `ListData` is replaced by the rows of the action, not added to.
  AGENT_DETAILS_PROOF_POST_DATA_SUCCESS: (_, { tabString, listData, listLoading, totalRecords }) =>
    prefixed(tabString, { ListData: listData, IsLoading: listLoading, Number: totalRecords }),
  // Rows, total and page stay as they are, so after a failure the page is still the one that was
  // asked for.
  AGENT_DETAILS_PROOF_POST_DATA_FAIL: (_, { tabString, listLoading }) =>
    prefixed(tabString, { IsLoading: listLoading }),
  AGENT_DETAILS_RESET_FILTER_PARA_ALL: 'initial',
});
