/*
 * Draws the same floors twice, side by side: their labels in a fixed column, their doors in a
 * horizontal ScrollView. Both columns go through floorListData in its given order, so the order of
 * the floors is the caller's. The text and colours of a door come from doorLook.
 */
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { SalesControlFloor } from '@/services/communityRecords';
import { doorLook } from './doorStates';

/** The doors of a unit, floor by floor; the floors stay in sight while the doors are moved sideways. */
export const DoorGrid = ({ floorListData }: { floorListData: SalesControlFloor[] }) => (
  <View style={styles.grid}>
    <View>
      {floorListData.map(({ floor }, index) => (
        <View key={index} style={[styles.cell, styles.floor]}>
          <Text style={styles.floorText}>{`${floor}F`}</Text>
        </View>
      ))}
    </View>
    <ScrollView horizontal bounces={false} contentContainerStyle={styles.doors}>
      <View style={styles.rows}>
        {floorListData.map(({ houseList = [] }, index) => (
          <View key={index} style={styles.row}>
            {houseList.map((door, place) => {
              // A door without a known state has no background colour of its own, so the white of
              // the grid shows through.
              const { text, color, backgroundColor } = doorLook(door);
              return (
                <View key={place} style={[styles.cell, styles.door, { backgroundColor }]}>
                  <Text style={[styles.text, { color }]} numberOfLines={1}>
                    {text}
                  </Text>
                </View>
              );
            })}
          </View>
        ))}
      </View>
    </ScrollView>
  </View>
);

/**
 * Labels and doors share the height in cell; changing it for only one of them would shift the
 * floors against their doors. Doors divide the width of their row evenly but keep at least 160
 * each, so a floor of 6 doors needs 960 beside the 96 of its label, and what does not fit is
 * reached by scrolling.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', marginHorizontal: scaleSize(24), backgroundColor: '#FFFFFF' },
  cell: {
    height: scaleSize(96),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  floor: { width: scaleSize(96), backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  floorText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  doors: { flexGrow: 1 },
  rows: { flex: 1 },
  row: { flexDirection: 'row' },
  door: { flex: 1, minWidth: scaleSize(160), paddingHorizontal: scaleSize(8) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE },
});
