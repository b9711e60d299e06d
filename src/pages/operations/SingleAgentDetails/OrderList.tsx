/*
 * Shows an agent's orders of one kind below a header for the agent and the store. Rows and loading
 * state live in the app store under keys built from the kind's list name, and the list's callbacks
 * dispatch the actions that change them. The first refresh runs on mount, and later ones come
 * through the list.
 */
import { useEffect } from 'react';
import { PagedList } from '@/component/shared/lists/PagedList';
import type { OperationAgentRow, OperationStoreRow } from '@/services/operationsRecords';
import { agentDetailActions } from '@/store/actions/agentDetailActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { AGENT_LISTS } from '@/store/slices/agentDetailsReducer';
import { AgentStoreHeader } from '../parts/AgentStoreHeader';
import { OperationOrderCell, orderHeight } from './OperationOrderCell';

interface Props {
  /** Of `orderKinds`. */
  kind: number;
  params: OperationAgentRow;
  storeInfo: OperationStoreRow;
}

const { agentDetailListRefreshList, agentDetailListLoadingList, agentDetailListCatchUp } = agentDetailActions;

/** An agent's orders of one kind. */
export function OrderList({ kind, params, storeInfo }: Props) {
  const dispatch = useAppDispatch();
  // Part of both state keys below, so `AGENT_LISTS` must follow the same sequence as the kinds.
  const name = AGENT_LISTS[kind];
  const rows = useAppSelector(({ agentDetails }) => agentDetails[`${name}ListData`]);
  const refreshState = useAppSelector(({ agentDetails }) => agentDetails[`${name}IsLoading`]);
  // The store's id comes last and so wins over one in the agent's own row.
  const agent = { ...params, storeId: storeInfo.storeId };
  // Used for the first load as well as by the list. The effect discards its result with `void`,
  // since React would take a returned value for a cleanup.
  const refresh = () => dispatch(agentDetailListRefreshList(kind, agent));
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the list is created
  useEffect(() => void refresh(), []);

  return (
    <>
      <AgentStoreHeader type={1} storeInfo={storeInfo} agentInfo={params} />
      <PagedList
        list={{
          rows,
          refreshState,
          refresh,
          loadNext: () => dispatch(agentDetailListLoadingList(kind, agent)),
          catchUp: () => dispatch(agentDetailListCatchUp(kind, agent)),
        }}
        keyExtractor={({ reportId }, index) => `${reportId}-${index}`}
        rowHeight={(order) => orderHeight(kind, order)}
        skeleton="estateOperationList"
        failureText="加载失败, 点击重新加载"
        onEndReachedThreshold={0.1}
        showsVerticalScrollIndicator={false}
        renderItem={(order) => <OperationOrderCell tabIndex={kind} item={order} />}
      />
    </>
  );
}
