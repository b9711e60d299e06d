import { type RefObject, useEffect, useRef, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { OverlayHost } from '@/component/PQComponent/overlay/OverlayHost';
import { LargeType } from '@/component/PQComponent/Text';
import { Toast } from '@/component/PQComponent/Toast';
import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { COLUMN_WIDTH } from '@/core/metrics';
import { hasOpenSession } from '@/core/session';
import { sessionFlagStore } from '@/core/sessionFlagStore';
import { BackPressListener } from '@/device/BackPressListener';
import { GestureRoot } from '@/device/GestureRoot';
import { watchLessMotion } from '@/device/lessMotion';
import { lockToPortrait } from '@/device/orientation';
import { hideSplashScreen } from '@/device/splashScreen';
import { appStore, useAppSelector } from '@/store/appStore';
import { AppNavigator } from './AppNavigator';
import { CustomerService } from './customerService/CustomerService';
import { loadCode, loadScreen } from './screenLoader';
import { onAppInIt, onStoredSession, useServiceEvents } from './startUp';
import { tabScreens } from './tabScreens';
import { setUserRandomSign } from './userRandomSign';

const LEAVE_WITHIN = 2000;
const ONCE_DRAWN = 500;

const tellDrag = () => events.emit('ScreenDragged');

/** The app's one root component. */
export function AppRoot() {
  return (
    <Provider store={appStore}>
      <SafeAreaProvider style={styles.window}>
        <GestureRoot style={styles.column}>
          <Root />
        </GestureRoot>
      </SafeAreaProvider>
    </Provider>
  );
}

function Root() {
  const start = useStart();
  const isLarge = useAppSelector(({ app }) => app.appTheme === 'elderly');
  const isTouched = useRef(false);
  const hasLaunchPage = useLaunchPage(isTouched);
  useServiceEvents();
  useDoubleBackToLeave();

  useEffect(() => {
    lockToPortrait();
    watchLessMotion();
    const timer = setTimeout(hideSplashScreen, 500);
    return () => clearTimeout(timer);
  }, []);

  // The consent comes before everything else, also before the server is asked for its look.
  const noteTouch = () => {
    isTouched.current = Boolean(AppStorage.get('Agree'));
  };

  if (!start) return null;
  return (
    <LargeType.Provider value={isLarge}>
      {/* A list of Android takes the touch away once it scrolls. */}
      <View
        style={styles.app}
        onTouchStart={noteTouch}
        onPointerDown={noteTouch}
        onTouchMove={tellDrag}
        onTouchCancel={tellDrag}
      >
        <AppNavigator key={String(hasLaunchPage)} isLogin={start.isLogin} launchSwitch={hasLaunchPage ? 'Y' : 'N'} />
      </View>
      <CustomerService />
      <OverlayHost />
    </LargeType.Provider>
  );
}

/** Loads the storage; nothing reads it, and nothing is drawn, before it is there. */
function useStart() {
  const [start, setStart] = useState<{ isLogin: boolean }>();

  useEffect(() => {
    // What can't be read, as in a browser that forbids it, is empty: the app opens all the same.
    AppStorage.init()
      .catch(() => undefined)
      .then(() => {
        setUserRandomSign();
        const isLogin = hasOpenSession();
        loadScreen(isLogin ? 'RootPage' : 'Login').finally(() => setStart({ isLogin }));
      });
  }, []);

  // The services wait until the first screen is drawn.
  useEffect(() => {
    if (!start) return;
    if (AppStorage.get('Agree')) onAppInIt();
    if (AppStorage.get('Token')) onStoredSession();
  }, [start]);

  // The main page comes while the user signs in.
  useEffect(() => {
    if (!start || start.isLogin) return;
    const timer = setTimeout(() => {
      Promise.all([loadScreen('RootPage'), loadCode(tabScreens.HomePage)]).catch(() => undefined);
    }, ONCE_DRAWN);
    return () => clearTimeout(timer);
  }, [start]);

  return start;
}

/**
 * Turns true when the server wants its launch page shown, nobody has reached the main page yet and nobody has touched
 * the sign-in: the stack then begins anew with it. It stays true, so that leaving the page disturbs nobody.
 */
function useLaunchPage(isTouched: RefObject<boolean>) {
  const isWanted = useAppSelector(({ app }) => Boolean(app.skinResource.launchSwitch));
  const [isOn, setOn] = useState(false);
  if (isWanted && !isOn && !isTouched.current && !sessionFlagStore.getItem('inRoot')) setOn(true);
  return isOn;
}

/** At the bottom of the stack the back key asks for a second press before the app is left. */
function useDoubleBackToLeave() {
  useEffect(() => {
    let lastPress: number | undefined;
    const listener = new BackPressListener({
      backPress() {
        const now = Date.now();
        if (lastPress !== undefined && lastPress + LEAVE_WITHIN >= now) return false;
        lastPress = now;
        Toast.show('再按一次退出应用');
        return true;
      },
    });
    listener.addListener();
    return () => listener.removeListener();
  }, []);
}

const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', backgroundColor: '#E9EBEF' },
  app: { flex: 1 },
  column: {
    flex: 1,
    width: '100%',
    // A phone that lies on its side is wider.
    maxWidth: Platform.OS === 'web' ? COLUMN_WIDTH : undefined,
    overflow: 'hidden',
    backgroundColor: '#F5F6F8',
  },
});
