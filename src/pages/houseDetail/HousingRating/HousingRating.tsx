/*
 * Shows the score of a house: a radar of its groups on top, then a tab for each group and a last
 * one for the movement of the score. One request brings the whole rating, and DetailsPage hands
 * the result to the intro and the sections once it has it. The groups come from the shared
 * scoreGroups table, whose group field is also the key under which the rating holds that group's
 * scores. The card with the movement is given the house id alone and makes its own request.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, Text, View } from 'react-native';
import { DETAILS_HEADER } from '@/component/shared/details/DetailsHeader';
import { DetailsPage } from '@/component/shared/details/DetailsPage';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { Chart } from '@/component/shared/figures/Chart';
import { ScoreBadge } from '@/component/shared/houseCards/ScoreBadge';
import { useLoad } from '@/core/hooks/useLoad';
import { scoreGroups } from '@/core/houseScore';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { HouseDetailRecord } from '@/services/houseRecords';
import { houseApi } from '@/services/houseService';
import type { HouseScore } from '@/services/houseUpkeepService';
import { CURRENT, radarOption, SIMILAR } from './charts';
import { ScoreChartCard } from './ScoreChartCard';
import { ScoreGroupCard } from './ScoreGroupCard';

interface Params {
  houseId: string;
  mainData?: HouseDetailRecord;
}

/** How the platform rates a house, and why. */
export default function HousingRating({ params: { houseId } }: ScreenProps<Params>) {
  const rate = useLoad(() => houseApi.getHouseScore(houseId), [houseId]);
  // The tabs follow the order of scoreGroups, and the heading belongs to the first of them, so it
  // moves along if the table is reordered. A group absent from the rating is passed on as
  // undefined, which ScoreGroupCard takes as zeros.
  return (
    <DetailsPage
      load={rate}
      title="房源评分"
      isTitled
      picture={() => <LinearGradient colors={GROUND} style={styles.ground} />}
      intro={(houseRateData) => <Radar houseRateData={houseRateData} />}
      sections={(houseRateData) => [
        ...scoreGroups.map(({ group, name, ...about }, index) => ({
          tab: name,
          content: (
            <>
              {index === 0 && <Text style={styles.heading}>分析详情</Text>}
              <ScoreGroupCard name={name} {...about} scores={houseRateData[group]} />
            </>
          ),
        })),
        { tab: '分值波动', content: <ScoreChartCard houseId={houseId} /> },
      ]}
    />
  );
}

/**
 * The legend is drawn here from the same CURRENT and SIMILAR constants that colour the radar's two
 * shapes, so a changed name or colour reaches both. Their names serve as React keys and have to
 * differ.
 */
const Radar = ({ houseRateData }: { houseRateData: HouseScore }) => (
  <TitledCard title="当前评分" beside={<ScoreBadge text={houseRateData.text} isLarge />} style={styles.card}>
    <View style={styles.legend}>
      {[CURRENT, SIMILAR].map(({ name, color }) => (
        <View key={name} style={styles.series}>
          <View style={[styles.dot, { backgroundColor: color }]} />
          <Text style={styles.name}>{name}</Text>
        </View>
      ))}
    </View>
    <Chart option={radarOption(houseRateData)} height={240} />
  </TitledCard>
);

const DOT = scaleSize(14);
const GROUND = ['#337DE0', '#6FA5EA', '#F5F6F8'] as const;

/**
 * The gradient is two header heights tall and the card is pulled up by one, so a card laid out
 * right below the gradient begins halfway up it. The two values have to change together.
 */
const styles = StyleSheet.create({
  ground: { height: 2 * DETAILS_HEADER },
  card: { marginTop: -DETAILS_HEADER, marginHorizontal: scaleSize(24), borderRadius: scaleSize(24) },
  heading: {
    paddingVertical: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  legend: { flexDirection: 'row', gap: scaleSize(32) },
  series: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10) },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  name: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
});
