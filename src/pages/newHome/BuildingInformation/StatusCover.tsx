/*
 * Shows the project's cover picture, or a building icon when there is none, with a row of status
 * tabs laid over its lower edge. The component holds no state: the parent owns the selected group,
 * and a tap reports the index of the new one through `onChange`.
 */
import Building2 from 'lucide-react-native/icons/building-2';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { returnBuildstatus } from '@/core/utils/newHomeDictionaries';
import { watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { NewHouseDetailRecord } from '@/services/newHomeRecords';
import { coverOf } from '../projectAlbum';
import type { BuildingGroup } from './buildingInfo';

interface Props {
  detailData: NewHouseDetailRecord;
  /**
   * One tab is drawn for each group, in the order given. `categroyName` is undefined for the group
   * of buildings without a status, and is passed to `returnBuildstatus` like that.
   */
  groups: BuildingGroup[];
  /**
   * Index into `groups`, not a status code; `onChange` reports the same kind of index.
   */
  current: number;
  onChange: (group: number) => void;
}

/** The project's picture, and over it the states its buildings are in. */
export function StatusCover({ detailData, groups, current, onChange }: Props) {
  // Tested before the watermark suffix is added, because the joined string would be non-empty even
  // without a cover.
  const cover = coverOf(detailData);
  return (
    <View style={styles.cover}>
      {cover ? (
        <NetworkPicture uri={cover + watermark.ruze.m} style={StyleSheet.absoluteFill} />
      ) : (
        <Building2 size={scaleSize(160)} color="#C4C8CE" strokeWidth={1} />
      )}
      <View style={styles.tabs} accessibilityRole="tablist">
        {groups.map(({ categroyName }, index) => (
          <Pressable
            key={index}
            style={[styles.tab, index === current && styles.currentTab]}
            onPress={() => onChange(index)}
            accessibilityRole="tab"
            aria-selected={index === current}
          >
            <Text style={[styles.text, index === current && styles.currentText]}>
              {returnBuildstatus(categroyName)}
            </Text>
          </Pressable>
        ))}
      </View>
    </View>
  );
}

/**
 * Height of a tab; half of it is the corner radius of both the row and the tabs, which gives them
 * fully round ends.
 */
const TAB = scaleSize(48);

const styles = StyleSheet.create({
  cover: { height: deviceWidth * 0.75, alignItems: 'center', justifyContent: 'center', backgroundColor: '#F1F2F4' },
  tabs: {
    position: 'absolute',
    bottom: scaleSize(24),
    flexDirection: 'row',
    borderRadius: TAB / 2,
    overflow: 'hidden',
    backgroundColor: 'rgba(255,255,255,0.8)',
  },
  tab: { height: TAB, justifyContent: 'center', paddingHorizontal: scaleSize(24), borderRadius: TAB / 2 },
  currentTab: { backgroundColor: TEXT_COLOR.THEME },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
  currentText: { color: '#FFFFFF' },
});
