/*
 * Draws a switch as a track with a round knob and keeps no state: `isOn` alone moves the knob to
 * the track's right end and changes the track's colour.
 */
import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';

/** Only shows the state: the row around it takes the tap. */
export const SwitchPicture = ({ isOn }: { isOn: boolean }) => (
  <View style={[styles.track, isOn && styles.on]}>
    <View style={styles.knob} />
  </View>
);

/**
 * The track has no height of its own; knob and padding give it, 44 + 2 * 4 = 52 before scaling.
 */
const KNOB = scaleSize(44);
const EDGE = scaleSize(4);

const styles = StyleSheet.create({
  track: {
    width: scaleSize(92),
    padding: EDGE,
    borderRadius: KNOB,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_I_COLOR,
  },
  on: { alignItems: 'flex-end', backgroundColor: TEXT_COLOR.THEME },
  knob: { width: KNOB, height: KNOB, borderRadius: KNOB / 2, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
});
