/*
 * Pages through sealed accounts, ten per request, and unseals one after the user confirms. The
 * search text lives in `wanted`, and each change of that object loads the list afresh. A press on
 * a card only puts its account in `asked`, which opens the dialog; the request goes out from the
 * dialog's button.
 */
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { Toast } from '@/component/PQComponent';
import { NothingFound } from '@/component/shared/lists/NothingFound';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchLayer } from '@/component/shared/lists/SearchLayer';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { useBusy } from '@/core/hooks/useBusy';
import { NavigationService } from '@/core/NavigationService';
import { isSameId } from '@/core/utils/isSameId';
import { accountUnsealingApi, type SealedAccount } from '@/services/accountUnsealingService';
import { ACCOUNT_HEIGHT, SealedAccountCard } from './SealedAccountCard';

/** Agents whose accounts are closed for now; who leads them lets them in again. */
export default function AccountUnsealing() {
  /** Every search is a new one, also for the same text. */
  const [wanted, setWanted] = useState({ searchText: '' });
  const { searchText } = wanted;
  const [isSearching, setSearching] = useState(false);
  // Doubles as the open state of the dialog: `undefined` means closed.
  const [asked, setAsked] = useState<SealedAccount>();
  const [, run] = useBusy();
  // The dependency is the `wanted` object and not its text, so searching twice for the same word
  // still asks the server again.
  const list = usePagedList((page) => accountUnsealingApi.getListData({ size: 10, page, searchText }), [wanted]);

  // Cancelling comes through here with an empty text, which closes the layer and brings the
  // unfiltered list back.
  const search = (text: string) => {
    setSearching(false);
    setWanted({ searchText: text });
  };
  const unseal = ({ id }: SealedAccount) =>
    run(async () => {
      // A failed request ends the work in the `catch`: the row stays and no success message shows.
      try {
        await accountUnsealingApi.relieveBlockedAccount(id);
      } catch {
        return;
      }
      // The row goes locally, which spares a reload and keeps the pages already fetched. The
      // length check further down relies on the `list` captured before this removal, so 1 means
      // that the list has just become empty.
      list.changeRows((rows) => rows.filter((row) => !isSameId(row.id, id)));
      Toast.show('操作成功');
      // Others may have been sealed since.
      if (list.rows.length === 1) await list.renew();
    });

  return (
    <Page
      title="账号解封"
      rightIcon={Search}
      rightIconLabel="搜索"
      isRightIconActive={searchText !== ''}
      rightClick={() => setSearching(true)}
    >
      <PagedList
        list={list}
        skeleton="smallList"
        rowHeight={() => ACCOUNT_HEIGHT}
        onEndReachedThreshold={0.2}
        empty={<NothingFound keyword={searchText} />}
        renderItem={(account) => (
          <SealedAccountCard
            account={account}
            onUnseal={() => setAsked(account)}
            onShowLog={() => NavigationService.goPage({ accountDetails: account }, 'AccountUnsealingLog')}
          />
        )}
      />
      <SearchLayer
        isOpen={isSearching}
        placeholder="请输入经纪人姓名或登录帐号"
        text={searchText}
        onSearch={search}
        onCancel={() => search('')}
        onDismiss={() => setSearching(false)}
      />
      <ConfirmModal
        type="confirm"
        modalVisible={asked !== undefined}
        content="确认解封该经纪人账号吗？"
        rightBtnText="解封"
        rightBtnClick={() => asked && unseal(asked)}
        onClose={() => setAsked(undefined)}
      />
    </Page>
  );
}
