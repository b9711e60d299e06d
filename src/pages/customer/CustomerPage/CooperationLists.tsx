/*
 * Shows one of two lists, partners' customers or leads, as the store says. The source list is
 * refreshed on mounting, and renewal concerns only the list on show.
 */
import { useEffect } from 'react';
import { useRenewal } from '@/component/shared/lists/useRenewal';
import { TabPages } from '@/component/shared/tabs/TabPages';
import { customerListActions } from '@/store/actions/customerListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { customerLists } from './customerLists';
import { LeadList } from './LeadList';
import { SourceList } from './SourceList';

const pages = [
  { key: 'source', content: <SourceList /> },
  { key: 'leads', content: <LeadList /> },
];

/** Customers whom linkage partners have brought, and the leads still to be proven. */
export function CooperationLists() {
  const dispatch = useAppDispatch();
  // The store counts the other way round from the pages: 0 means leads, which is the second page,
  // so the index is translated through the name.
  const list = useAppSelector(({ customerList }) => (customerList.cooperateTabIndex === 0 ? 'leads' : 'source'));
  useEffect(() => {
    dispatch(customerListActions.refreshSourceList());
  }, [dispatch]);
  // Takes the list of the current render, so the hidden one is not renewed.
  useRenewal(() => customerLists[list].renew(dispatch), 'refreshCustomerList');

  return <TabPages index={list === 'source' ? 0 : 1} pages={pages} />;
}
