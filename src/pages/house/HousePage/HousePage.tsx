/*
 * Puts the permitted house tabs side by side under one header and one filter bar. The store holds
 * the chosen tab's key, from which this page derives a position for the pager; header, pager and
 * events all change tabs through the same function. The page also owns the open panel, so that
 * switching tabs or starting a search closes it. The rights read at mount decide which tabs exist
 * and are passed down to the lists.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { SwipePager } from '@/component/shared/tabs/SwipePager';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { useLoad } from '@/core/hooks/useLoad';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { baseApi } from '@/services/baseService';
import { houseListActions } from '@/store/actions/houseListActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';
import { HouseFilterBar } from './HouseFilterBar';
import { HouseList } from './HouseList';
import { HouseTabHeader } from './HouseTabHeader';
import { permittedTabs } from './houseTabs';
import { NewHouseListPage } from './NewHouseListPage';
import { useHouseFilterWords } from './useHouseFilterWords';
import { useHouseSearch } from './useHouseSearch';

/** The houses tab: second-hand, rental and new homes side by side. */
export default function HousePage() {
  const dispatch = useAppDispatch();
  // Read once, so the object keeps its identity; the memoized lists and the effect below rely on
  // that.
  const [rights] = useState(() => AppStorage.get('Authenticate') ?? {});
  const [tabs] = useState(() => permittedTabs(rights));
  const [panel, setPanel] = useState<string>();
  const showHouseAddress = useAddressSwitch();
  const { reloadWords, loadMissing } = useHouseFilterWords();
  const openSearch = useHouseSearch(() => setPanel(undefined));

  const openPanel = (next: string | undefined) => {
    // The words are asked for when a panel opens, not when it closes.
    if (next) loadMissing();
    setPanel(next);
  };

  const chosen = useAppSelector(({ houseList }) => houseList.tabIndex);
  // Keys and positions differ when a tab is not permitted. With keys 0 and 2, a chosen 2 is at
  // position 1, while a chosen 1 is not found, gives -1 and falls back to position 0.
  const position = Math.max(
    tabs.findIndex(({ key }) => key === chosen),
    0,
  );
  // The fallback covers a user with no permitted tab at all.
  const tabIndex = tabs[position]?.key ?? 0;

  // Takes a key, not a position, so the pager and the header translate first.
  const showTab = (key: number) => {
    setPanel(undefined);
    dispatch(houseListActions.houseListSwitchTab(key));
  };
  useEvent('switchHouseTab', ({ tabIndex: key }) => {
    // A request for a tab the user may not see is ignored.
    if (tabs.some((tab) => tab.key === key)) showTab(key);
  });

  // Writes the resolved tab back, so that after a fallback the store names the tab on show.
  useEffect(() => {
    dispatch(houseListActions.houseListAuthenticate(rights));
    dispatch(houseListActions.houseListSwitchTab(tabIndex));
  }, [dispatch, rights, tabIndex]);

  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <HouseTabHeader tabs={tabs} tabIndex={tabIndex} rights={rights} onShow={showTab} onSearch={openSearch} />
      <HouseFilterBar tabIndex={tabIndex} panel={panel} onChange={openPanel} reloadWords={reloadWords}>
        <SwipePager
          index={position}
          onChange={(next) => showTab(tabs[next].key)}
          pages={tabs.map(({ key }) => ({
            key,
            content:
              key === 2 ? (
                <NewHouseListPage rights={rights} />
              ) : (
                <HouseList tabIndex={key} rights={rights} showHouseAddress={showHouseAddress} />
              ),
          }))}
        />
      </HouseFilterBar>
    </View>
  );
}

/** Whether cards show a house's building and door. */
function useAddressSwitch() {
  // Until the setting has loaded there is no data, and addresses stay hidden.
  const { data } = useLoad(() => baseApi.getConfigByKeys(['house_show_address']), []);
  return Boolean(data?.house_show_address.available);
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR } });
