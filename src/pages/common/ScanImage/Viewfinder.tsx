/*
 * Draws the frame for the code over the camera picture, with a moving line and a hint, or a notice
 * in the frame when `isBlind` is set. The darkness around the frame is the frame's own huge box
 * shadow, so no extra views are needed. The overlay ignores touches, so they reach what lies under
 * it.
 */
import { useEffect, useRef } from 'react';
import { Animated, Easing, Platform, StyleSheet, Text, View } from 'react-native';
import { headerH } from '@/component/shared/page/StatusBarSpacer';
import { deviceWidth, scaleSize, setSpText } from '@/core/metrics';
import { slideTime } from '@/device/lessMotion';

/**
 * How far the line travels down. It is set apart from SIDE, so check that the line still stays
 * inside the frame when either changes.
 */
const ROAD = scaleSize(490);

/** Where to hold the code; all around is dark. */
export const Viewfinder = ({ isBlind }: { isBlind: boolean }) => (
  <View style={styles.room}>
    <View style={[styles.finder, isBlind && styles.blind]}>
      {isBlind ? <Text style={styles.text}>未打开相机权限</Text> : <ScanLine />}
    </View>
    {!isBlind && <Text style={[styles.text, styles.hint]}>将二维码放入框内，即可自动扫描</Text>}
  </View>
);

/** Goes down and up for as long as the scanner is open. */
function ScanLine() {
  const place = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    const duration = slideTime(1500);
    // A duration of 0 means no movement: the line rests at the top and no loop is started.
    if (!duration) return;
    const to = (toValue: number) =>
      Animated.timing(place, { toValue, duration, easing: Easing.linear, useNativeDriver: Platform.OS !== 'web' });
    // One round is two legs of `duration` each, down to ROAD and back to 0. The loop has no end of
    // its own, so the cleanup has to stop it.
    const scanning = Animated.loop(Animated.sequence([to(ROAD), to(0)]));
    scanning.start();
    return () => scanning.stop();
  }, [place]);
  return <Animated.View style={[styles.line, { transform: [{ translateY: place }] }]} />;
}

/**
 * Measured once when the module loads, so the frame does not follow a later change of the window's
 * width.
 */
const SIDE = deviceWidth - scaleSize(240);

const styles = StyleSheet.create({
  room: {
    ...StyleSheet.absoluteFillObject,
    alignItems: 'center',
    paddingTop: scaleSize(250) + headerH,
    pointerEvents: 'none',
  },
  finder: {
    width: SIDE,
    height: SIDE,
    borderWidth: scaleSize(4),
    borderColor: '#FFFFFF',
    borderRadius: scaleSize(16),
    boxShadow: '0 0 0 2000px rgba(0,0,0,0.5)',
  },
  line: {
    height: scaleSize(4),
    marginHorizontal: scaleSize(16),
    borderRadius: scaleSize(2),
    backgroundColor: '#5B97E6',
    boxShadow: '0 0 12px 2px rgba(51,125,224,0.8)',
  },
  blind: { alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: setSpText(26), color: '#FFFFFF' },
  hint: { marginTop: scaleSize(40) },
});
