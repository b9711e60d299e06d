/*
 * Shows the dictionary's tips one after another in a narrow strip beside a megaphone icon.
 */
import Megaphone from 'lucide-react-native/icons/megaphone';
import { StyleSheet, View } from 'react-native';
import { LineTicker } from '@/component/shared/lists/LineTicker';
import { callCenterDictionary } from '@/core/callCenterDictionary';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';

/**
 * Built once when the module loads, so the ticker gets the same array on each render.
 */
const tips = callCenterDictionary.tipsList.map(({ value }) => value);

/** What everybody who calls owners has to keep in mind. */
export const TipsStrip = () => (
  <View style={styles.strip}>
    <Megaphone size={scaleSize(28)} color={TEXT_COLOR.TEXT_ORANGE_COLOR} strokeWidth={1.75} />
    <LineTicker lines={tips} stay={10_000} isLong style={styles.tips} textStyle={styles.tip} />
  </View>
);

/**
 * The ticker takes all the width that the icon and the padding leave.
 */
const styles = StyleSheet.create({
  strip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    paddingHorizontal: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_ORANGE_V_COLOR,
  },
  tips: { flex: 1 },
  tip: { color: TEXT_COLOR.TEXT_ORANGE_COLOR },
});
