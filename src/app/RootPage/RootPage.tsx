import { useEffect } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { AppStorage } from '@/core/AppStorage';
import { sessionFlagStore } from '@/core/sessionFlagStore';
import { appActions } from '@/store/actions/appActions';
import { houseListActions } from '@/store/actions/houseListActions';
import { registerPushNotification } from '@/store/actions/loginActions';
import { type AsyncAction, useAppDispatch } from '@/store/appStore';
import { loadCode } from '../screenLoader';
import { fetchSharedScripts } from '../sharedScripts';
import { tabScreens } from '../tabScreens';
import { getTabPage } from '../tabTable';
import { MainTabs } from './MainTabs';
import { usePermissionCheck } from './permissionCheck';
import { RoleGate } from './RoleGate';
import { getMiniApp, updateUserInfos } from './sessionData';

/** By then the page stands, also on a slow line. */
const AT_REST = 3000;

/** Where a signed-in user lives: the bottom tabs, or the reason why he may not have them. */
export default function RootPage() {
  sessionFlagStore.setItem('inRoot', true);
  const errorKind = usePermissionCheck();
  useSessionData();
  useCodeAhead();

  return (
    <View style={styles.page}>
      <View style={[styles.page, errorKind && styles.hidden]}>
        <MainTabs isGated={Boolean(errorKind)} />
      </View>
      {errorKind && <RoleGate errorKind={errorKind} />}
    </View>
  );
}

/** The tabs wait for no code when they are first opened, other screens for nothing that most of them share. */
async function fetchCodeAhead() {
  // A phone has it all.
  if (Platform.OS !== 'web') return;
  await fetchSharedScripts();
  // One after the other, so that a tap comes in between.
  for (const { name } of getTabPage(AppStorage.get('Authenticate') ?? {})) await loadCode(tabScreens[name]);
}

function useCodeAhead() {
  useEffect(() => {
    const timer = setTimeout(() => fetchCodeAhead().catch(() => undefined), AT_REST);
    return () => clearTimeout(timer);
  }, []);
}

const handleImLogin = (): AsyncAction => async (dispatch) => {
  const { imActions } = await import('@/im/imActions');
  await dispatch(imActions.startChat());
};

/** What every area may rely on. Where something fails, what was there before stays. */
function useSessionData() {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(appActions.updateIsLoginSwiper(false));
    const loads = [
      dispatch(updateUserInfos()),
      getMiniApp(),
      dispatch(appActions.getHouseRoleList()),
      dispatch(appActions.getHouseListFilterEnum()),
      dispatch(houseListActions.getRegionData()),
      dispatch(handleImLogin()),
    ];
    for (const load of loads) load.catch(() => undefined);
    if (Platform.OS === 'ios') dispatch(registerPushNotification());
  }, [dispatch]);
}

const styles = StyleSheet.create({ page: { flex: 1 }, hidden: { display: 'none' } });
