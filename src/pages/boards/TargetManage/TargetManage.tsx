/*
 * Lists the stores of a chosen month page by page and opens the details of the one that is
 * pressed. Month and name are the keys of the list, so changing either one asks for other stores.
 * The role stored for the user decides between two views: SA gets the search, everybody else gets
 * the entered or not entered mark on each row.
 */
import Search from 'lucide-react-native/icons/search';
import { useState } from 'react';
import { PagedList } from '@/component/shared/lists/PagedList';
import { SearchLayer } from '@/component/shared/lists/SearchLayer';
import { usePagedList } from '@/component/shared/lists/usePagedList';
import { Page } from '@/component/shared/page/Page';
import { AppStorage } from '@/core/AppStorage';
import { events, useEvent } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { targetManageApi } from '@/services/targetManageService';
import { MonthRow } from '../parts/MonthRow';
import { presentMonth, useMonthPicker } from '../parts/months';
import { StoreRow } from './StoreRow';

/** The stores of a month, and whether their targets have been entered. */
export default function TargetManage() {
  // Passing the function itself lets it run on the first render only, so the opening month stays
  // the same while the page is open.
  const [opening] = useState(presentMonth);
  const [month, setMonth] = useState(opening);
  const { isPicking, pickMonth } = useMonthPicker(opening, (next) => {
    setMonth(next);
    events.emit('FilterSubmitted');
  });
  const [isAdministrator] = useState(() => AppStorage.get('Role') === 'SA');
  const [isSearching, setSearching] = useState(false);
  const [name, setName] = useState('');
  const list = usePagedList(
    (page) => targetManageApi.getStoreList({ goalDate: month.value, name, page, size: 15 }),
    [month.value, name],
  );
  // TargetManageDetails emits this after a save and after a change of month, so that the marks on
  // the rows follow what was entered there.
  useEvent('refreshTargetManageListData', list.renew);

  const search = (text: string) => {
    setSearching(false);
    setName(text);
  };

  return (
    <Page
      title="目标管理"
      {...(isAdministrator && {
        rightIcon: Search,
        rightIconLabel: '搜索',
        isRightIconActive: name !== '',
        // Opens the layer only. The name changes when the layer reports a search, and then the
        // list follows.
        rightClick: () => setSearching(true),
      })}
    >
      <MonthRow text={month.text} isPicking={isPicking} onPress={() => pickMonth(month.value)} />
      <PagedList
        list={list}
        skeleton="singleLine"
        keyExtractor={({ storeId }) => storeId}
        rowHeight={() => scaleSize(112)}
        onEndReachedThreshold={0.2}
        renderItem={(store) => (
          <StoreRow
            store={store}
            showsState={!isAdministrator}
            onPress={() =>
              NavigationService.goPage(
                { TargetManageDetails: store, storeId: store.storeId, month },
                'TargetManageDetails',
              )
            }
          />
        )}
      />
      <SearchLayer
        isOpen={isSearching}
        placeholder="请输入门店、大区"
        text={name}
        onSearch={search}
        onCancel={() => {
          // Cancelling also takes back an earlier search: the empty name closes the layer and is a
          // new key for the list. Dismissing leaves the name as it was.
          search('');
          events.emit('FilterSubmitted');
        }}
        onDismiss={() => setSearching(false)}
      />
    </Page>
  );
}
