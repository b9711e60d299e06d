/*
 * Renders the fan portrait of an account as a card with panels for gender, age, interests and
 * regions. The load goes through LoadedCard, whose child function lays out the panels or, if none
 * of the four lists came, a single NoFigures. Once the load is ready, an answer without data is
 * replaced by an empty object, so it ends at that same NoFigures. Panel then decides for its own
 * list whether there is something to draw and passes it on to its child function. The one piece of
 * state here is the marked bar of the age chart.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { Chart } from '@/component/shared/figures/Chart';
import { ViewingDetailTable } from '@/component/shared/figures/ViewingDetailTable';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { FansPortrait, FansShare } from '@/services/videoFigureRecords';
import { ageOption } from './ageOption';
import { NoFigures } from './NoFigures';
import { ShareBars } from './ShareBars';

/** Who the fans are. */
export const PortraitCard = ({ load: { data, status, reload } }: { load: Load<FansPortrait> }) => (
  <LoadedCard
    load={{ data: data ?? (status === 'ready' ? {} : undefined), status, reload }}
    title="粉丝画像"
    style={styles.card}
  >
    {({ genderDistributions, ageDistributions, interestDistributions, geographicalDistributions, allFansNum }) =>
      genderDistributions || ageDistributions || interestDistributions || geographicalDistributions ? (
        <>
          <Panel title="性别分布" shares={genderDistributions}>
            {(shares) => <GenderRing shares={shares} />}
          </Panel>
          <Panel title="年龄分布" shares={ageDistributions}>
            {(shares) => <AgeChart shares={shares} />}
          </Panel>
          <Panel title="粉丝兴趣" shares={interestDistributions}>
            {(shares) => <ShareBars heads={['兴趣', '粉丝数量']} shares={shares} allFansNum={allFansNum} />}
          </Panel>
          <Panel title="地域分布" shares={geographicalDistributions}>
            {(shares) => <ShareBars heads={['地域', '数量']} shares={shares} allFansNum={allFansNum} />}
          </Panel>
        </>
      ) : (
        <NoFigures kind="fewFans" />
      )
    }
  </LoadedCard>
);

interface PanelProps {
  title: string;
  /**
   * Null and undefined both lead to NoFigures. An empty array counts as present, so the child
   * function has to cope with a list of length 0.
   */
  shares?: FansShare[] | null;
  /**
   * A function instead of ready elements: it runs only once shares are known to exist, and so
   * receives them without null.
   */
  children: (shares: FansShare[]) => ReactNode;
}

const Panel = ({ title, shares, children }: PanelProps) => (
  <View style={styles.panel}>
    <Text style={styles.title}>{title}</Text>
    {shares ? children(shares) : <NoFigures />}
  </View>
);

function GenderRing({ shares }: { shares: FansShare[] }) {
  // Items are compared as numbers, so '1' matches 1. For [{ item: '1', value: 30 }] the table gets
  // 30 and 0: a gender that is not listed counts as 0, and items other than 1 and 2 are left out.
  const fansOf = (gender: number) => shares.find(({ item }) => Number(item) === gender)?.value ?? 0;
  return (
    <View style={styles.ring}>
      <ViewingDetailTable
        data={[
          { name: '男', value: fansOf(1), color: '#FFB78E' },
          { name: '女', value: fansOf(2), color: '#FE6F1E' },
        ]}
      />
    </View>
  );
}

/** A tap marks a bar, another one on the same takes the mark away. */
function AgeChart({ shares }: { shares: FansShare[] }) {
  // The marked bar's position in shares, undefined for none. Position 0 is a real mark, so compare
  // it with === and don't test it for truth.
  const [marked, setMarked] = useState<number>();
  return (
    <Chart
      height={320}
      option={ageOption(shares, marked)}
      onTap={({ index }) => setMarked(index === marked ? undefined : index)}
    />
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: scaleSize(20), paddingHorizontal: scaleSize(24), gap: scaleSize(32) },
  panel: { gap: scaleSize(20) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  /** The ring leaves its foot empty. */
  ring: { height: scaleSize(360), overflow: 'hidden' },
});
