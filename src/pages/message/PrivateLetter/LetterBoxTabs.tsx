import Funnel from 'lucide-react-native/icons/funnel';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { letterBoxes } from './letterBoxes';

interface Props {
  index: number;
  onChange: (index: number) => void;
  isFiltered: boolean;
  onFilter: () => void;
}

export const LetterBoxTabs = ({ index, onChange, isFiltered, onFilter }: Props) => (
  <View style={styles.row}>
    <View style={styles.tabs} accessibilityRole="tablist">
      {letterBoxes.map(({ key, title }, position) => {
        const isShown = position === index;
        return (
          <Pressable
            key={key}
            style={styles.tab}
            onPress={isShown ? undefined : () => onChange(position)}
            accessibilityRole="tab"
            aria-selected={isShown}
          >
            <Text style={[styles.title, isShown && styles.shownTitle]}>{title}</Text>
            {isShown && <View style={styles.mark} />}
          </Pressable>
        );
      })}
    </View>
    <Pressable style={styles.filter} onPress={onFilter} accessibilityRole="button">
      <Text style={[styles.filterText, isFiltered && styles.filtered]}>状态</Text>
      <Funnel size={scaleSize(28)} color={isFiltered ? TEXT_COLOR.THEME : TEXT_COLOR.T_999} strokeWidth={1.75} />
    </Pressable>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', height: scaleSize(84), backgroundColor: '#FFFFFF' },
  tabs: { flexDirection: 'row', paddingLeft: scaleSize(8) },
  tab: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_666 },
  shownTitle: { fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
  mark: {
    position: 'absolute',
    bottom: 0,
    width: scaleSize(64),
    height: scaleSize(6),
    borderRadius: scaleSize(3),
    backgroundColor: TEXT_COLOR.THEME,
  },
  filter: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8), paddingHorizontal: scaleSize(32) },
  filterText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_333 },
  filtered: { color: TEXT_COLOR.THEME },
});
