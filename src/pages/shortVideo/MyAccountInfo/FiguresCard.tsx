/*
 * Frames figures as a titled card with the date they reach to, an optional filter and rows of
 * figures. The caller says through figuresOf how a trend becomes rows. The result is wrapped as
 * data of its own, so the loaded part has something to draw even before the trend is there.
 */
import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { TitledCard } from '@/component/shared/details/TitledCard';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { AccountTrend } from '@/services/videoFigureRecords';
import { type TitledFigure, TitledFigures } from '../parts/TitledFigures';

/**
 * figuresOf is also called without a trend and has to give its rows then too. No row may be empty,
 * and their first titles must differ, as these are the keys.
 */
interface Props {
  title: string;
  load: Load<Partial<AccountTrend>>;
  /** At the right of the date. */
  beside?: ReactNode;
  /** Above the figures. */
  filter?: ReactNode;
  /** In rows. */
  figuresOf: (trend?: Partial<AccountTrend>) => TitledFigure[][];
}

/** Figures up to a day. Their places stand before they are there. */
export const FiguresCard = ({ title, load: { data, status, reload }, beside, filter, figuresOf }: Props) => (
  <TitledCard
    title={title}
    beside={
      <View style={styles.beside}>
        <Text style={styles.date}>{`更新至${data?.date ?? '-'}`}</Text>
        {beside}
      </View>
    }
    style={styles.card}
  >
    {filter}
    <View style={styles.figures}>
      <LoadedPart load={{ data: { figures: figuresOf(data) }, status, reload }}>
        {({ figures }) => figures.map((row) => <TitledFigures key={row[0].title} figures={row} />)}
      </LoadedPart>
    </View>
  </TitledCard>
);

/**
 * The date takes all the room left over, which pushes what is beside it to the right edge.
 */
const styles = StyleSheet.create({
  card: { borderRadius: scaleSize(20), paddingHorizontal: scaleSize(24), overflow: 'hidden' },
  beside: { flex: 1, flexDirection: 'row', alignItems: 'center', marginLeft: scaleSize(16) },
  date: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  figures: { gap: scaleSize(32), paddingVertical: scaleSize(8) },
});
