/*
 * Puts the tab header, the filter bar with its swipeable pages and a search layer on one screen.
 * The open tab lives in the store as tabIndex: header and pager both read it and both report a
 * change through showTab, so a tap and a swipe end in the same state. The search layer lies beside
 * the pager and takes its hint, text and actions from whichever list shownList names.
 */
import { StyleSheet, View } from 'react-native';
import { SearchLayer } from '@/component/shared/lists/SearchLayer';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { customerListActions } from '@/store/actions/customerListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { CooperationLists } from './CooperationLists';
import { CustomerFilterBar } from './CustomerFilterBar';
import { CustomerTabHeader } from './CustomerTabHeader';
import { customerLists, shownList } from './customerLists';
import { OwnCustomerList } from './OwnCustomerList';
import { PoolLists } from './PoolLists';

/**
 * The position in this array is the tab index, so the order must match TABS in CustomerTabHeader.
 * Built once outside the component, the elements stay identical between renders.
 */
const pages = [
  { key: 'own', content: <OwnCustomerList /> },
  { key: 'cooperation', content: <CooperationLists /> },
  { key: 'pool', content: <PoolLists /> },
];

/** The customers tab: the user's own, those of linkage partners, and the store's pool. */
export default function CustomerPage() {
  const dispatch = useAppDispatch();
  const tabIndex = useAppSelector(({ customerList }) => customerList.tabIndex);
  // Switching also hides the open layer. ListSearch follows the list on show, so a search left
  // open would turn to another list.
  const showTab = (index: number) => {
    dispatch(customerListActions.customerListSwitchTab(index));
    dispatch(customerListActions.hideCustomerModal());
  };

  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <CustomerTabHeader tabIndex={tabIndex} onShow={showTab} />
      <CustomerFilterBar>
        <SwipePager index={tabIndex} onChange={showTab} pages={pages} />
      </CustomerFilterBar>
      <ListSearch />
    </View>
  );
}

/** Searches the list on show. */
function ListSearch() {
  const dispatch = useAppDispatch();
  const isOpen = useAppSelector(({ customerList }) => customerList.searchModalVisible);
  const name = useAppSelector(({ customerList }) => shownList(customerList));
  const { hint, textOf, search, refresh } = customerLists[name];
  const text = useAppSelector(({ customerList }) => textOf(customerList));
  const close = () => dispatch(customerListActions.hideCustomerModal());

  return (
    <SearchLayer
      isOpen={isOpen}
      placeholder={hint}
      text={text}
      onCancel={close}
      onSearch={(typed) => {
        // The typed text is handed to search before refresh is called, so the reload comes after
        // the new search text.
        close();
        search(typed, dispatch);
        refresh(dispatch);
      }}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR } });
