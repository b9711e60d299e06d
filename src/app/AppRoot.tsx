import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { OverlayHost } from '@/component/PQComponent/overlay/OverlayHost';
import { Toast } from '@/component/PQComponent/Toast';
import { AppStorage } from '@/core/AppStorage';
import { useEvent } from '@/core/events';
import { LoginPermissions } from '@/core/LoginPermissions';
import { COLUMN_WIDTH } from '@/core/metrics';
import { sessionFlagStore } from '@/core/sessionFlagStore';
import { BackPressListener } from '@/device/BackPressListener';
import { lockToPortrait } from '@/device/orientation';
import { hideSplashScreen } from '@/device/splashScreen';
import { registerPushNotification } from '@/store/actions/loginActions';
import { appStore, useAppSelector } from '@/store/appStore';
import { AppNavigator } from './AppNavigator';
import { loadScreen } from './screenLoader';
import { onAppInIt, onStoredSession } from './startUp';
import { ensureUserRandomSign } from './userRandomSign';

const LEAVE_WITHIN = 2000;

/** The app's one root component. */
export function AppRoot() {
  return (
    <Provider store={appStore}>
      <SafeAreaProvider style={styles.window}>
        <View style={styles.column}>
          <Root />
        </View>
      </SafeAreaProvider>
    </Provider>
  );
}

function Root() {
  const start = useStart();
  const isLaunchOn = useAppSelector((state) => Boolean(state.app.skinResource.launchSwitch));
  useDoubleBackToLeave();

  useEffect(() => {
    lockToPortrait();
    const timer = setTimeout(hideSplashScreen, 500);
    return () => clearTimeout(timer);
  }, []);

  if (!start) return null;
  const launchSwitch = isLaunchOn && !sessionFlagStore.getItem('inRoot') ? 'Y' : 'N';
  return (
    <>
      <AppNavigator key={launchSwitch} isLogin={start.isLogin} launchSwitch={launchSwitch} />
      <OverlayHost />
    </>
  );
}

/** Loads the storage; nothing reads it, and nothing is drawn, before it is there. */
function useStart() {
  const [start, setStart] = useState<{ isLogin: boolean }>();
  useEvent('ConsentAgreement', onAppInIt);
  useEvent('registerDevicePush', () => appStore.dispatch(registerPushNotification()));

  useEffect(() => {
    AppStorage.init().then(() => {
      ensureUserRandomSign();
      const isSignedIn = Boolean(AppStorage.get('Token'));
      const isLogin = isSignedIn && LoginPermissions(AppStorage.get('RoleNum'));
      loadScreen(isLogin ? 'RootPage' : 'Login').finally(() => setStart({ isLogin }));
      if (isSignedIn) onStoredSession();
      if (AppStorage.get('Agree')) onAppInIt();
    });
  }, []);

  return start;
}

/** At the bottom of the stack the back key asks for a second press before the app is left. */
function useDoubleBackToLeave() {
  const lastBackPressed = useRef<number>(undefined);
  const listener = useMemo(
    () =>
      new BackPressListener({
        backPress() {
          const now = Date.now();
          if (lastBackPressed.current !== undefined && lastBackPressed.current + LEAVE_WITHIN >= now) return false;
          lastBackPressed.current = now;
          Toast.show('再按一次退出应用');
          return true;
        },
      }),
    [],
  );

  useEffect(() => {
    listener.addListener();
    return () => listener.removeListener();
  }, [listener]);
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', backgroundColor: '#E9EBEF' },
  column: { flex: 1, width: '100%', maxWidth: COLUMN_WIDTH, overflow: 'hidden', backgroundColor: '#F5F6F8' },
});
