/*
 * Loads the bound accounts and, apart from them, the figures of one account at a time. The figures
 * are kept by account id and joined to the list on each render, so a list that is loaded again
 * finds the ones already known.
 */
import { useState } from 'react';
import { useLoad } from '@/core/hooks/useLoad';
import { pendingRequests } from '@/core/http/PendingRequests';
import { isSameId } from '@/core/utils/isSameId';
import type { AccountOverview, BoundAccount } from '@/services/shortVideoRecords';
import { getAccountOverview, getBoundAccounts } from '../parts/boundAccounts';

export type Accounts = ReturnType<typeof useAccounts>;

/** The accounts that the user has bound, and the one that the page shows, with its figures. */
export function useAccounts() {
  const [selectedAuthAccountIndex, setSelectedAuthAccountIndex] = useState(0);
  const [details, setDetails] = useState<Record<string, AccountOverview>>({});

  const getDetails = async (account?: BoundAccount) => {
    // A failed request ends as undefined, so the figures known before stay.
    const overview = account && (await getAccountOverview(account).catch(() => undefined));
    if (overview) setDetails((known) => ({ ...known, [account.id]: overview }));
  };

  const { data, status, reload } = useLoad(async () => {
    const step = pendingRequests.steps();
    const accounts = await getBoundAccounts(true);
    // Not awaited, so the list is there before the figures. With index 2 and only two accounts
    // left, the first one is asked for.
    void step(() => getDetails(accounts[selectedAuthAccountIndex] ?? accounts[0]));
    return accounts;
  }, []);

  const authAccountList = data?.map((account): BoundAccount => ({ ...account, details: details[account.id] }));
  return {
    authAccountList,
    status,
    reload,
    /** Another one takes the place of an account that has gone. */
    shown: authAccountList?.[selectedAuthAccountIndex] ?? authAccountList?.[0],
    async select(account: BoundAccount) {
      // An account that is not in the list gives -1, which becomes 0, the first.
      setSelectedAuthAccountIndex(Math.max(authAccountList?.findIndex(({ id }) => isSameId(id, account.id)) ?? 0, 0));
      await getDetails(account);
    },
  };
}
