/*
 * Puts three lists behind header tabs and a swipe pager, with search in the header. The index of
 * the open tab lives in the `reportTab` part of the store, and the header, the pager and the
 * search read it from there, so they move together. A tab press and a swipe go through the same
 * function, which closes the modals before it switches. A search stores its text under the name of
 * the list on show and hands over the refresh of that same list.
 */
import Plus from 'lucide-react-native/icons/plus';
import Search from 'lucide-react-native/icons/search';
import { useEffect, useState } from 'react';
import { SearchLayer } from '@/component/shared/lists/SearchLayer';
import { Page } from '@/component/shared/page/Page';
import { HeaderTabs } from '@/component/shared/tabs/HeaderTabs';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { AppStorage } from '@/core/AppStorage';
import { NavigationService } from '@/core/NavigationService';
import { reportTabActions } from '@/store/actions/reportTabActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { NewTakeList } from '../lists/NewTakeList';
import { ReportList } from '../lists/ReportList';
import { listNames, reportLists } from '../lists/reportLists';
import { SubscribeList } from '../lists/SubscribeList';

/**
 * The titles follow the order of `listNames`, while `pages` is written out by hand. Both are
 * addressed by the same index, so a list that is moved or added must change place in both.
 */
const tabs = listNames.map((name) => ({ title: reportLists[name].title }));
const pages = [
  { key: 'first', content: <ReportList /> },
  { key: 'second', content: <NewTakeList /> },
  { key: 'third', content: <SubscribeList /> },
];

/** Whoever opens the lists next finds them without filters. */
export function useFreshLists() {
  const dispatch = useAppDispatch();
  // The effect does nothing on mount and only returns the reset as its cleanup, so the reset runs
  // when the component using it unmounts.
  useEffect(() => () => void dispatch(reportTabActions.reportResetState()), [dispatch]);
}

/** Reports, take-looks and subscriptions side by side. */
export function ReportTabs({ showLeftIcon = true }: { showLeftIcon?: boolean }) {
  const dispatch = useAppDispatch();
  const tabIndex = useAppSelector(({ reportTab }) => reportTab.tabIndex);
  const [isSearching, setSearching] = useState(false);
  // Read from storage once, at the first render; a role stored later counts only after a new
  // mount.
  const [role] = useState(() => AppStorage.get('Role'));
  useFreshLists();

  const showTab = (index: number) => {
    dispatch(reportTabActions.closeAllReportModal());
    dispatch(reportTabActions.reportSwitchTab(index));
  };
  const openSearch = () => {
    dispatch(reportTabActions.closeAllReportModal());
    setSearching(true);
  };
  const search = { icon: Search, label: '搜索', onPress: openSearch };
  const add = { icon: Plus, label: '新增报备', onPress: () => NavigationService.goPage({}, 'ReportAdd') };
  // The first entry becomes the right icon, the second the extra one. Role 'A' on tab 0 gets add
  // and search; on tab 1, or with another role, `other` is undefined and search stands alone.
  const [last, other] = tabIndex === 0 && role === 'A' ? [add, search] : [search];

  return (
    <Page
      showLeftIcon={showLeftIcon}
      midView={<HeaderTabs tabs={tabs} index={tabIndex} onChange={showTab} />}
      rightIcon={last.icon}
      rightIconLabel={last.label}
      rightClick={last.onPress}
      rightIconExtro={other?.icon}
      rightIconExtroLabel={other?.label}
      rightExtroClick={other?.onPress}
    >
      <SwipePager index={tabIndex} onChange={showTab} pages={pages} />
      <ListSearch isOpen={isSearching} onClose={() => setSearching(false)} />
    </Page>
  );
}

/** Searches the list on show. */
function ListSearch({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const dispatch = useAppDispatch();
  const name = useAppSelector(({ reportTab }) => listNames[reportTab.tabIndex]);
  // The key is put together from the list's name, so each list keeps its own search text and
  // switching tabs brings up the right one.
  const text = useAppSelector(({ reportTab }) => reportTab[`searchTextUsed${name}`]);
  const goSearch = (typed: string) => {
    onClose();
    const { refresh } = reportLists[name];
    dispatch(reportTabActions.reportChangePara(name, 'searchTextUsed', typed, () => dispatch(refresh())));
  };
  return (
    <SearchLayer
      isOpen={isOpen}
      placeholder="报备单号、楼盘名称、地址、客源姓名、电话"
      text={text}
      onCancel={onClose}
      onSearch={goSearch}
    />
  );
}
