/*
 * Shows an agent's total score as a gauge, and below it a radar and an analysis of its dimensions.
 * Two loads feed the cards: the score serves both gauge and radar, while the breakdown serves the
 * analysis alone. So each part appears as soon as its own data is there.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Defs, LinearGradient, Path, Stop } from 'react-native-svg';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { LoadedCard, LoadedPart } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Chart } from '@/component/shared/figures/Chart';
import { CloudScoreRadar } from '@/component/shared/work/CloudScoreRadar';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { personalCenterApi } from '@/services/personalCenterService';
import { CardScroll } from '../parts/CardScroll';
import { gaugeOption } from './gaugeOption';
import { ScoreAnalysis } from './ScoreAnalysis';
import { dimensionsOf } from './scoreDimensions';

const TITLE = '经纪人云分';

/** The cloud score of an agent, and what it consists of. */
export function CloudScoreView({ Id }: { Id: string }) {
  // An empty answer becomes an empty object, so that the render functions can take it apart; the
  // gauge then stands at 0. On a quiet load the second argument is false.
  const score = useLoad(async (isQuiet) => (await personalCenterApi.getAgentScore(Id, !isQuiet)) ?? {}, [Id]);
  const breakdown = useLoad(async (isQuiet) => (await personalCenterApi.getAgentScoreInfo(Id, !isQuiet)) ?? {}, [Id]);
  // The half disc comes before the chart and so lies behind it. Its path is an arc of radius 100
  // from one lower corner of the 200 by 100 box to the other.
  return (
    <CardScroll>
      <LoadedCard title={TITLE} load={score} style={styles.gauge}>
        {({ totalScore = 0 }) => (
          <>
            <DividerLine />
            <View>
              <HalfDisc />
              <Chart height={scaleSize(402)} option={gaugeOption(totalScore)} />
            </View>
          </>
        )}
      </LoadedCard>
      <TitledCard title={TITLE} style={styles.radar}>
        <DividerLine />
        <View style={styles.axes}>
          <LoadedPart load={score}>{(record) => <CloudScoreRadar {...record} />}</LoadedPart>
        </View>
        <LoadedPart load={breakdown}>{(info) => <ScoreAnalysis analyseArr={dimensionsOf(info)} />}</LoadedPart>
      </TitledCard>
    </CardScroll>
  );
}

/** The ground of the gauge. */
const HalfDisc = () => (
  <View style={styles.disc}>
    <Svg width="100%" height="100%" viewBox="0 0 200 100">
      <Defs>
        <LinearGradient id="gaugeGround" x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#337DE0" stopOpacity={0.14} />
          <Stop offset="1" stopColor="#337DE0" stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Path d="M0 100 A100 100 0 0 1 200 100 Z" fill="url(#gaugeGround)" />
    </Svg>
  </View>
);

/**
 * The disc is 300 by 150, the same 2 to 1 as its viewBox, so the half circle fills it without
 * gaps. It is positioned absolutely and takes no room from the chart, and touches pass through it.
 */
const styles = StyleSheet.create({
  // As high as with their figures, so that nothing below moves.
  gauge: { minHeight: scaleSize(550) },
  radar: { minHeight: scaleSize(1100) },
  axes: { minHeight: scaleSize(448) },
  disc: {
    position: 'absolute',
    top: '35%',
    alignSelf: 'center',
    width: scaleSize(300),
    height: scaleSize(150),
    pointerEvents: 'none',
  },
});
