/*
 * Shows a picture with a skip button while a countdown runs, then resets the navigation to the
 * main page or the sign-in. The countdown and the button share one leave function that acts only
 * the first time, so a skip just before the end does not navigate twice.
 */
import { useCallback, useEffect, useRef, useState } from 'react';
import { Image, Pressable, StatusBar, StyleSheet, Text, View } from 'react-native';
import { RemoteImageBackground } from '@/component/shared/photos/RemoteImageBackground';
import { AppStorage } from '@/core/AppStorage';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { hasOpenSession } from '@/core/session';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { RNManager } from '@/device/RNManager';
import { appActions } from '@/store/actions/appActions';
import { useAppDispatch, useAppSelector } from '@/store/appStore';

/** A picture that the server has chosen, for a moment before the first screen. */
export default function LaunchPage() {
  const url = useAppSelector(({ app }) => app.skinResource.launchBackgroundImage);
  const leave = useLeave();
  const times = useCountDown(3, () => {
    AppStorage.save('isFirst', 'N');
    leave();
  });

  return (
    <RemoteImageBackground url={url} drawn={<OwnPicture />} imageStyle={styles.page}>
      <StatusBar barStyle="dark-content" translucent backgroundColor="transparent" />
      <Pressable style={styles.skip} onPress={leave} hitSlop={scaleSize(24)} accessibilityRole="button">
        <Text style={styles.text}>{`跳过 ${times}`}</Text>
      </Pressable>
    </RemoteImageBackground>
  );
}

/** Counts down to 0, second by second, and ends one second later. */
function useCountDown(from: number, onEnd: () => void) {
  const [times, setTimes] = useState(from);
  const end = useRef(onEnd);
  // Refreshed on each render, so the timeout calls the latest callback while onEnd stays out of
  // the effect's dependencies; there, an inline callback would start the second over with every
  // render.
  end.current = onEnd;

  useEffect(() => {
    // From 3, the page reads 3, 2, 1, 0 at seconds 0 to 3, and the timeout set at 0 calls the end
    // at second 4. As times then stays the same, no further timeout follows.
    const timer = setTimeout(() => (times > 0 ? setTimes(times - 1) : end.current()), 1000);
    return () => clearTimeout(timer);
  }, [times]);

  return times;
}

/** Where the page leads to is settled when it opens. */
function useLeave() {
  const dispatch = useAppDispatch();
  // The initializer runs only on the first render, so a session that opens or ends while the
  // picture shows does not change the target.
  const [next] = useState(() => (hasOpenSession() ? 'RootPage' : 'Login'));
  // A ref and not state, since it has to hold at once: a second call before the next render would
  // still see the old state.
  const hasLeft = useRef(false);

  return useCallback(() => {
    if (hasLeft.current) return;
    hasLeft.current = true;
    dispatch(appActions.updateIsLoginSwiper(false));
    NavigationService.navigation?.reset(next);
    // Nothing cancels this timeout on unmount, so it still fires after the reset has replaced the
    // page; if RNManager lacks the method, it does nothing.
    setTimeout(() => RNManager.emitGotoRNPageWithUrlQuery?.(), 1000);
  }, [dispatch, next]);
}

const OwnPicture = () => (
  <View style={styles.own}>
    <Image source={require('@/images/logo.png')} style={styles.logo} />
    <Text style={styles.name}>Pelqo</Text>
  </View>
);

/**
 * The skip button's offsets leave out its own size: 204 - 140 = 64 from the right and 220 - 50 =
 * 170 from the bottom, so 204 and 220 reach to its far sides.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  skip: {
    position: 'absolute',
    right: scaleSize(204 - 140),
    bottom: scaleSize(220 - 50),
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(140),
    height: scaleSize(50),
    borderRadius: scaleSize(63),
    backgroundColor: 'rgba(0,0,0,0.2)',
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: '#FFFFFF' },
  own: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaleSize(32), backgroundColor: '#EAF2FD' },
  logo: { width: scaleSize(160), height: scaleSize(160), borderRadius: scaleSize(36) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_22_SIZE, color: TEXT_COLOR.THEME },
});
