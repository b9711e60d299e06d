/*
 * Shows the start of a list of areas in a card, with a button to the full page when there are
 * more. The areas are already loaded when they come here and are drawn in the order given. The
 * full page gets the query and not the rows.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { EmptyStates } from '@/component/shared/lists/EmptyStates';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { AreaScale, ScopeQuery } from '@/services/performanceBoardService';
import { AreaRow, AreaTitles } from '../parts/AreaRow';

/**
 * Exactly 10 areas are all shown without a button; with 11, the first 10 are shown and the button
 * appears.
 */
const SHOWN = 10;

interface Props {
  /**
   * May be empty: the column titles stay and the empty state stands below them.
   */
  areas: AreaScale[];
  /** What the areas were asked for with. */
  query: ScopeQuery;
}

/** The first areas; the others have a page of their own. */
export const AreaTable = ({ areas, query }: Props) => (
  <TitledCard title="规模发展情况">
    <View>
      <AreaTitles />
      {areas.slice(0, SHOWN).map((area, index) => (
        <AreaRow key={index} area={area} index={index} />
      ))}
      {areas.length === 0 && <EmptyStates Type="emptyData" _Height={scaleSize(640)} />}
    </View>
    {areas.length > SHOWN && (
      <Pressable
        style={styles.more}
        onPress={() => NavigationService.goPage({ paramsPara: query }, 'ScaleDevelopDetail')}
        accessibilityRole="button"
      >
        <Text style={styles.moreText}>查看更多</Text>
        <ChevronRight size={scaleSize(28)} color={TEXT_COLOR.THEME} />
      </Pressable>
    )}
  </TitledCard>
);

/**
 * The button has a fixed height, with its text and arrow centred as one group.
 */
const styles = StyleSheet.create({
  more: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', height: scaleSize(64) },
  moreText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
});
