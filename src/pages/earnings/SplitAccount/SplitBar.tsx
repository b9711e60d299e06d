/*
 * Draws the two rows that narrow down the splits: the kinds with a search icon at their end, and
 * the states below. It keeps no choice itself but reports each one to the page, whose new values
 * then come back as props.
 */
import { StyleSheet, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { CaptionTabs } from '@/component/shared/tabs/CaptionTabs';
import { scaleSize } from '@/core/metrics';
import { ChipTabs } from '../parts/ChipTabs';
import { OpeningSearchBar } from '../parts/OpeningSearchBar';
import { splitKinds, splitStates } from '../parts/splitStates';
import type { useSearches } from '../parts/useSearches';

interface Props {
  /** A position in `splitKinds`. */
  kind: number;
  onKindChange: (kind: number) => void;
  /**
   * A value from `splitStates`, not a position as `kind` is. The chips count in positions, so it
   * is looked up on the way in and turned back into a value on the way out; one that is not found
   * gives -1, which marks no chip.
   */
  status: number;
  onStatusChange: (status: number) => void;
  searches: ReturnType<typeof useSearches>;
}

/** Which splits are shown; stays in sight while they scroll by. */
export const SplitBar = ({ kind, onKindChange, status, onStatusChange, searches }: Props) => (
  <View style={styles.bar}>
    <View style={styles.kinds}>
      <CaptionTabs
        captions={splitKinds.map(({ name }) => name)}
        index={kind}
        onChange={onKindChange}
        style={styles.tabs}
      />
      <OpeningSearchBar
        placeholder="楼盘名称"
        value={searches.typed}
        onChangeText={searches.type}
        onSearch={() => searches.search()}
        isApplied={searches.isApplied}
      />
    </View>
    <DividerLine />
    <View style={styles.states}>
      <ChipTabs
        names={splitStates.map(({ label }) => label)}
        index={splitStates.findIndex(({ value }) => value === status)}
        onChange={(place) => onStatusChange(splitStates[place].value)}
      />
    </View>
    <DividerLine />
  </View>
);

/**
 * `tabs` takes the width that the search icon leaves. `kinds` is also the box that the opened
 * search field is positioned against, so the field covers this row and not the states.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: '#FFFFFF' },
  kinds: { flexDirection: 'row', alignItems: 'center' },
  tabs: { flex: 1 },
  states: { justifyContent: 'center', height: scaleSize(84), paddingHorizontal: scaleSize(32) },
});
