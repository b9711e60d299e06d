/*
 * Shows the totals of all agents in a white sheet over a drawn picture, with the heading of the
 * detail rows at its foot. Six figures in two lines are read from the summary, each formatted by
 * the local helper. The layout is tied to DetailBar, which follows directly in the list: the
 * height here is what that bar leaves of a fixed sum, and the lower margin makes room for the
 * padding it begins with.
 */
import { LinearGradient } from 'expo-linear-gradient';
import ChartNoAxesColumn from 'lucide-react-native/icons/chart-no-axes-column';
import Clapperboard from 'lucide-react-native/icons/clapperboard';
import Heart from 'lucide-react-native/icons/heart';
import Play from 'lucide-react-native/icons/play';
import { StyleSheet, Text, View } from 'react-native';
import { Divider } from '@/component/PQComponent/Divider';
import { DETAILS_HEADER } from '@/component/shared/details/DetailsHeader';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { numberFormat } from '@/core/utils/money';
import type { AgentVideoSummary } from '@/services/shortVideoRecords';
import { TitledFigures } from '../parts/TitledFigures';
import { DETAIL_BAR } from './DetailBar';

/** What all agents together have done, under a picture. */
export function SummaryHead({ summary }: { summary?: Partial<AgentVideoSummary> }) {
  // Without a summary the value stays undefined, which keeps "not loaded" apart from "none". Once
  // there is one, a missing count and a count of 0 both give 0, and other numbers go through
  // numberFormat.
  const figure = (title: string, value?: number) => ({ title, value: summary && (value ? numberFormat(value) : 0) });
  return (
    <View style={styles.head}>
      <LinearGradient colors={GROUND} style={styles.picture}>
        <View style={styles.film}>
          <Play size={scaleSize(64)} color="#FFFFFF" fill="#FFFFFF" />
        </View>
        <Clapperboard size={scaleSize(96)} color="rgba(255,255,255,0.55)" strokeWidth={1.5} style={styles.clapper} />
        <Heart size={scaleSize(56)} color="#FFFFFF" fill="rgba(255,255,255,0.6)" style={styles.heart} />
        <ChartNoAxesColumn size={scaleSize(72)} color="rgba(255,255,255,0.7)" strokeWidth={2.5} style={styles.bars} />
      </LinearGradient>
      <View style={styles.summary}>
        <TitledFigures
          figures={[
            figure('人员数', summary?.userNum),
            figure('已绑定抖音', summary?.dyNum),
            figure('已绑定快手', summary?.ksNum),
          ]}
        />
        <Divider />
        <TitledFigures
          figures={[
            figure('已发布视频', summary?.videoNum),
            figure('播放总量', summary?.playNum),
            figure('点赞总量', summary?.zanNum),
          ]}
        />
      </View>
      <Text style={styles.title} accessibilityRole="header">
        数据明细
      </Text>
    </View>
  );
}

/**
 * The last colour is the page's own background, so the picture's lower edge fades into the page
 * without a seam.
 */
const GROUND = ['#337DE0', '#6FA5EA', BACKGROUND_COLOR.BACKGROUND_VI_COLOR] as const;
/**
 * Head and bar together measure 1113 before scaling; with the bar's 212 taken off, about 901
 * remain for the head.
 */
const HEAD = scaleSize(1113) - DETAIL_BAR;

/**
 * The negative margin pulls the sticky part up by DETAILS_HEADER, and its top padding pushes the
 * white bar down by the same amount, so the bar starts exactly where the head ends. Changing one
 * without the other opens a gap or hides the title. The picture is absolute and takes no room in
 * the layout, so flex-end sets the sheet and the title at the foot, partly over it.
 */
const styles = StyleSheet.create({
  /** What sticks to the top later begins with room for the page's header, which lies over this one's foot. */
  head: { height: HEAD, marginBottom: -DETAILS_HEADER, justifyContent: 'flex-end', paddingHorizontal: scaleSize(24) },
  picture: { position: 'absolute', top: 0, left: 0, right: 0, height: scaleSize(640) },
  film: {
    position: 'absolute',
    top: scaleSize(180),
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    width: scaleSize(180),
    height: scaleSize(240),
    borderRadius: scaleSize(28),
    borderWidth: scaleSize(6),
    borderColor: 'rgba(255,255,255,0.8)',
    backgroundColor: 'rgba(255,255,255,0.2)',
  },
  clapper: { position: 'absolute', top: scaleSize(200), left: scaleSize(130) },
  heart: { position: 'absolute', top: scaleSize(190), right: scaleSize(170) },
  bars: { position: 'absolute', top: scaleSize(320), right: scaleSize(120) },
  summary: {
    gap: scaleSize(28),
    paddingVertical: scaleSize(32),
    paddingHorizontal: scaleSize(24),
    borderRadius: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
  title: {
    paddingVertical: scaleSize(24),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
});
