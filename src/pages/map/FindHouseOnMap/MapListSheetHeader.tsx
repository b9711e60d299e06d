/*
 * Draws the head of the house sheet in one of two forms. When the sheet is full it is a title bar
 * with a close button; otherwise it is a short summary under an arrow pointing up. All figures
 * come from the marker, not from the loaded rows, so they can be shown before the list arrives.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { PlacedMarker } from './mapRules';

interface Props {
  selectedHouseType: number;
  currentMarker: PlacedMarker;
  /**
   * MapHouseSheet passes its isFull here, so the form changes with the snap point.
   */
  bottomSheetOpenEnd: boolean;
  hiddenAllList: () => void;
}

/** Whose houses the sheet shows. */
export function MapListSheetHeader({ selectedHouseType, currentMarker, bottomSheetOpenEnd, hiddenAllList }: Props) {
  const { name, num, price } = currentMarker;
  if (bottomSheetOpenEnd) {
    // At full height the sheet reaches the top of the screen, hence the spacer for the status bar.
    // The empty view at the end is as wide as the close button, which keeps the title centred.
    return (
      <>
        <StatusBarSpacer />
        <View style={styles.bar}>
          <IconButton
            icon={ChevronDown}
            label="收起"
            size={48}
            color={TEXT_COLOR.TITLE}
            style={styles.close}
            onPress={hiddenAllList}
          />
          <Text style={styles.title} numberOfLines={1}>
            {name}
          </Text>
          <View style={styles.close} />
        </View>
      </>
    );
  }

  // A project gets only the arrow here; its name appears once the sheet is full.
  const isProject = selectedHouseType === 2;
  // A price of 0 or an empty one reads "暂无" and drops its unit. Otherwise kind 0 is priced per
  // square metre and the remaining kind per month.
  return (
    <View style={[styles.summary, isProject && styles.projectSummary]}>
      <ChevronUp size={scaleSize(40)} color={TEXT_COLOR.T_CCC} />
      {!isProject && (
        <View style={styles.facts}>
          <Text style={styles.name} numberOfLines={1}>
            {name}
          </Text>
          <Text style={styles.fact}>
            {selectedHouseType === 0 ? '在售' : '在租'}
            <Text style={styles.figure}>{num}</Text>套
          </Text>
          <Text style={styles.fact}>
            均价
            <Text style={styles.figure}>{price || '暂无'}</Text>
            {price ? (selectedHouseType === 0 ? '元/m²' : '元/月') : ''}
          </Text>
        </View>
      )}
    </View>
  );
}

/**
 * The name takes the width left over and is cut to one line, so the two facts beside it stay
 * whole.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(88),
    borderBottomWidth: pixelRatio(0.5),
    borderColor: '#EEEEEE',
  },
  close: { width: scaleSize(96), height: '100%', alignItems: 'center', justifyContent: 'center' },
  title: {
    flex: 1,
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  summary: { alignItems: 'center', paddingTop: scaleSize(8) },
  projectSummary: { paddingBottom: scaleSize(16) },
  facts: {
    flexDirection: 'row',
    alignItems: 'baseline',
    gap: scaleSize(20),
    width: '100%',
    paddingHorizontal: scaleSize(32),
  },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  fact: { fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
  figure: { color: TEXT_COLOR.TEXT_PRICE_COLOR },
});
