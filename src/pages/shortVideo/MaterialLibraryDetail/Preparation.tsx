/*
 * Lists props, actors, place and duration of a script in a tinted box, over a faint picture. A
 * fact that is missing or empty reads 无, so the four lines stand for each script.
 */
import { LinearGradient } from 'expo-linear-gradient';
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ScriptDetail } from '@/services/videoToolRecords';

/** What it takes to film a script. */
export const Preparation = ({ script: { prop, actor, place, duration } }: { script: ScriptDetail }) => (
  <View style={styles.box}>
    <LinearGradient colors={['#F5F6F8', '#DCE9FB']} style={styles.picture}>
      <Clapperboard size={scaleSize(200)} color="rgba(51,125,224,0.12)" strokeWidth={1.5} />
    </LinearGradient>
    <Text style={styles.title} accessibilityRole="header">
      拍摄准备
    </Text>
    <Text style={styles.line}>{`道具准备：${prop || '无'}`}</Text>
    <Text style={styles.line}>{`拍摄演员：${actor || '无'}`}</Text>
    <Text style={styles.line}>{`拍摄场地：${place || '无'}`}</Text>
    <Text style={styles.line}>{`预估总时长：${duration || '无'}`}</Text>
  </View>
);

/**
 * The picture is out of the flow and comes first in the box, so the lines lie over it and the box
 * takes its height from them alone. Its own height follows from the width: 702 wide gives 256
 * high. Without the box's hidden overflow it would stick out at the round corners, or above a box
 * that is lower than the picture.
 */
const styles = StyleSheet.create({
  box: {
    gap: scaleSize(16),
    padding: scaleSize(28),
    borderRadius: scaleSize(16),
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  picture: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    aspectRatio: 702 / 256,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    paddingRight: scaleSize(24),
  },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  line: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: TEXT_FONTSIZE.TEXT_14_SIZE * 1.5, color: TEXT_COLOR.T_666 },
});
