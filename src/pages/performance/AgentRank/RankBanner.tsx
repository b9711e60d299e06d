/*
 * Draws the top of the honour lists: a banner for the ranking in view and, below it, the tabs that
 * switch rankings. A ranking with its own image shows that alone; otherwise a title, the days and
 * a trophy are drawn on its colour. It keeps no state, and a tap only reports the tab's position.
 */
import Trophy from 'lucide-react-native/icons/trophy';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { RemoteImageBackground } from '@/component/shared/photos/RemoteImageBackground';
import type { Period } from '@/component/shared/pickers/period';
import { scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { dateTextFormat, daysOf, type RankTab } from './rankTabs';

interface Props {
  tabs: RankTab[];
  /**
   * Must be a valid place in tabs, as the entry is taken apart unchecked.
   */
  index: number;
  period: Period;
  onChange: (index: number) => void;
}

/** What is ranked, with the way to the other ranking. */
export function RankBanner({ tabs, index, period, onChange }: Props) {
  const { name, color, image } = tabs[index];
  // The Set drops repeated days, so a period that starts and ends on the same day names it once.
  const days = dateTextFormat([...new Set(daysOf(period))]);
  // An empty image counts as none: the background gets undefined and the drawn banner appears.
  return (
    <View style={{ backgroundColor: color }}>
      <RemoteImageBackground url={image || undefined} imageStyle={styles.banner}>
        {!image && (
          <>
            <View>
              <Text style={styles.title}>{`${name}荣誉榜`}</Text>
              <Text style={styles.hint}>{`全城业绩前十 · ${days}`}</Text>
            </View>
            <Picture source={Trophy} style={styles.trophy} color="rgba(255,255,255,0.9)" />
          </>
        )}
      </RemoteImageBackground>
      <View style={styles.tabs} accessibilityRole="tablist">
        {tabs.map((tab, position) => {
          const isShown = position === index;
          // Every tab has an arrow, transparent unless shown, so the names keep their place when
          // the choice moves.
          return (
            <Pressable
              key={tab.key}
              style={styles.tab}
              onPress={() => onChange(position)}
              accessibilityRole="tab"
              aria-selected={isShown}
            >
              <Text style={[styles.name, isShown && styles.shownName]}>{tab.name}</Text>
              <View style={[styles.arrow, isShown && styles.shownArrow]} />
            </Pressable>
          );
        })}
      </View>
    </View>
  );
}

/**
 * The arrow is a view without content, made of borders this wide. Colouring only the bottom one
 * leaves a triangle pointing up, 28 units wide and 14 high.
 */
const ARROW = scaleSize(14);

/**
 * The heights 200 and 84 are also counted in ABOVE in AgentRank, so change them together.
 */
const styles = StyleSheet.create({
  banner: {
    height: scaleSize(200),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(48),
  },
  title: { fontSize: setSpText(52), fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  hint: { marginTop: scaleSize(12), fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: 'rgba(255,255,255,0.9)' },
  trophy: { width: scaleSize(128), height: scaleSize(128) },
  tabs: { flexDirection: 'row', height: scaleSize(84) },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'flex-end', gap: scaleSize(12) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: 'rgba(255,255,255,0.8)' },
  shownName: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: '#FFFFFF' },
  arrow: {
    borderLeftWidth: ARROW,
    borderRightWidth: ARROW,
    borderBottomWidth: ARROW,
    borderColor: 'transparent',
  },
  shownArrow: { borderBottomColor: '#FFFFFF' },
});
