/*
 * Draws one later visit as a card of three columns: when it was entered, when it took place and
 * its status. Only the status column can be pressed, and it opens the page of that visit. Both
 * times go through `Moment`, which splits them into a day and an hour line.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import { memo } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { showTakeLookStatus } from '@/core/utils/statusDictionaries';
import type { TakeLookAgainItem } from '@/services/newHomeTakeLookRecords';

interface Props {
  /**
   * The card is memoised and props are compared by identity, so a changed visit has to arrive as a
   * new object to be drawn again.
   */
  itemData: TakeLookAgainItem;
  /** Marks the corner. */
  showTriangle?: boolean;
}

/** A later visit; its status opens it. */
export const TakeLookAgainCard = memo(function TakeLookAgainCard({ itemData, showTriangle = false }: Props) {
  // `id` belongs to the later visit and `takeLookId` to the take-look it follows; the opened page
  // is given both.
  const { id, takeLookId, createTime, takeLookTime, status } = itemData;
  return (
    <View style={styles.card}>
      <Moment caption="复访创建时间" time={createTime} />
      <View style={styles.middle}>
        <Moment caption="复访时间" time={takeLookTime} />
      </View>
      <Pressable
        style={styles.column}
        accessibilityRole="button"
        onPress={() => NavigationService.goPage({ takeLookId, id }, 'NewTakeLookAgainPage')}
      >
        <Text style={styles.caption}>复访状态</Text>
        <View style={styles.status}>
          <Text style={styles.statusText}>{showTakeLookStatus(status)}</Text>
          <ChevronRight size={scaleSize(28)} color={TEXT_COLOR.THEME} />
        </View>
      </Pressable>
      {showTriangle && <View style={styles.triangle} />}
    </View>
  );
});

function Moment({ caption, time = '' }: { caption: string; time?: string }) {
  // '2026-03-08 15:00' becomes '2026-03-08' above '15:00'. A missing time gives two blank lines,
  // which keeps the height of the column.
  const [day = '', hour = ''] = time.split(' ');
  return (
    <View style={styles.column}>
      <Text style={styles.caption}>{caption}</Text>
      <Text style={styles.value}>{day}</Text>
      <Text style={styles.value}>{hour}</Text>
    </View>
  );
}

/**
 * Shared by the card's frame and the two dividers of the middle column, so that they keep one
 * colour.
 */
const LINE = { borderColor: LINE_COLOR.LINE_EEEEEE };
const LINE_HEIGHT = scaleSize(36);

/**
 * The triangle has no size of its own: its coloured top border meets a transparent right border
 * along a diagonal. `overflow` on the card clips it to the rounded corner.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    marginTop: scaleSize(24),
    paddingVertical: scaleSize(20),
    borderWidth: pixelRatio(1),
    borderRadius: scaleSize(8),
    overflow: 'hidden',
    ...LINE,
  },
  column: { flex: 1, alignItems: 'center' },
  middle: { flex: 1, borderLeftWidth: pixelRatio(1), borderRightWidth: pixelRatio(1), ...LINE },
  caption: {
    marginBottom: scaleSize(8),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    lineHeight: LINE_HEIGHT,
    color: TEXT_COLOR.T_999,
  },
  value: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, lineHeight: LINE_HEIGHT, color: TEXT_COLOR.T_333 },
  status: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  statusText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
  triangle: {
    position: 'absolute',
    borderTopWidth: scaleSize(24),
    borderRightWidth: scaleSize(24),
    borderTopColor: TEXT_COLOR.TEXT_FF6010_COLOR,
    borderRightColor: 'transparent',
  },
});
