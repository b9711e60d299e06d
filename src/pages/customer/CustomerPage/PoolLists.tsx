/*
 * Shows the two halves of the store's pool, one at a time, by the index kept in the store.
 * PoolLists loads both and renews both on the shared event; the halves themselves just read their
 * rows. Handing out a customer runs from the row's button to a sheet of agents, then to the
 * request, and ends by emitting that same event. An allocated customer is looked up before his
 * page is opened.
 */
import { useEffect, useRef, useState } from 'react';
import { ActionSheet, type ActionSheetHandle } from '@/component/PQComponent/ActionSheet';
import { Toast } from '@/component/PQComponent/Toast';
import { Loading } from '@/component/shared/overlays/Loading';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { events, useEvent } from '@/core/events';
import { NavigationService } from '@/core/NavigationService';
import { isCode } from '@/core/utils/isCode';
import type { AllocatedRow as Allocated, UndistributedRow as Undistributed } from '@/services/customerRows';
import { customerApi, type StoreAgent } from '@/services/customerService';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { customerLists } from './customerLists';
import { AllocatedRow, UndistributedRow } from './PoolRows';
import { StoredList } from './StoredList';

/**
 * The value of isDeleted for a customer who can still be opened.
 */
const EXISTS = 0;
/**
 * Keys of customerLists, used for loading and renewing both halves in one loop.
 */
const halves = ['undistributed', 'allocated'] as const;
/**
 * The store's customersPoolIndex picks from this array, so 0 is the waiting half and 1 the
 * allocated one.
 */
const pages = [
  { key: 'undistributed', content: <UndistributedList /> },
  { key: 'allocated', content: <AllocatedList /> },
];

/** The customers whom the store has got from outside: still waiting, or with one of its agents. */
export function PoolLists() {
  const half = useAppSelector(({ customerList }) => customerList.customersPoolIndex);
  const dispatch = useAppDispatch();
  // Both halves are loaded at once, whichever is on show.
  useEffect(() => {
    for (const name of halves) customerLists[name].refresh(dispatch);
  }, [dispatch]);
  // Whoever is handed out or called invalid changes his row here too.
  useEvent('refreshCustomerList', () => {
    for (const name of halves) customerLists[name].renew(dispatch);
  });
  return <TabPages index={half} pages={pages} />;
}

function UndistributedList() {
  const sheet = useRef<ActionSheetHandle>(null);
  // The id and the agents are set together, so a position picked in the sheet belongs to the
  // customer it was opened for.
  const [choice, setChoice] = useState<{ id: string; agents: StoreAgent[] }>({ id: '', agents: [] });
  const rows = useAppSelector(({ customerList }) => customerList.undistributedResListData);

  const offerAgents = async ({ id, storeId }: Undistributed) => {
    const agents = await Loading.during(customerApi.getAgentUserList(storeId)).catch(() => null);
    // Covers a failed request, turned into null above, as well as a store without agents: the
    // sheet stays closed.
    if (!agents?.length) return;
    setChoice({ id, agents });
    sheet.current?.show();
  };
  // A failed request rejects here, which skips both the toast and the event; onSelect catches the
  // rejection. Picking the second line of the sheet passes position 1, hence the id of
  // choice.agents[1].
  const distribute = async (agentId: string) => {
    await Loading.during(customerApi.postDistrubutor({ agentId, shareId: choice.id }));
    Toast.show('分配成功');
    // Heard by PoolLists above, which renews both halves, since a customer handed out concerns the
    // one he leaves and the one he joins.
    events.emit('refreshCustomerList');
  };

  return (
    <>
      <StoredList
        name="undistributed"
        rows={rows}
        renderItem={(customer) => <UndistributedRow customer={customer} onDistribute={() => offerAgents(customer)} />}
      />
      <ActionSheet
        ref={sheet}
        data={choice.agents.map(({ name, cellPhone = '' }) => `${name} ${cellPhone}`)}
        onSelect={(position) => distribute(choice.agents[position].id).catch(() => {})}
      />
    </>
  );
}

function AllocatedList() {
  const rows = useAppSelector(({ customerList }) => customerList.allocatedResListData);

  const open = async ({ customId }: Allocated) => {
    // The row may be older than the customer's present state, so that is asked for first. A failed
    // request ends quietly, a deleted customer gives a toast, and neither leads to the detail
    // page.
    const state = await Loading.during(customerApi.getCustomerInfo(customId ?? '')).catch(() => null);
    if (!state) return;
    if (!isCode(state.isDeleted, EXISTS)) return Toast.show('客源已无效，暂不支持查看');
    NavigationService.goPage({ id: customId, referer: 'CustomerPage' }, 'CustomerDetail');
  };

  return (
    <StoredList
      name="allocated"
      rows={rows}
      renderItem={(customer) => <AllocatedRow customer={customer} onPress={() => open(customer)} />}
    />
  );
}
