/*
 * Shows the address of one house under a small label. The record is loaded by its id and put
 * together as a single line of text, with a dash standing in as long as there is no data.
 */
import MapPin from 'lucide-react-native/icons/map-pin';
import { StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { HousePropertyAddress } from '@/services/onlineSignRecords';
import { rentOnlineSignApi } from '@/services/onlineSignService';

/**
 * Joins the parts with dashes behind the name. Building 3, cell 2, floor 5 and door 501 read
 * "3-2-5-501"; without a floor it is "3-2-501". Only the floor is dropped when empty, so no double
 * dash appears in its place.
 */
const addressText = (house: HousePropertyAddress) => {
  const { locationBuildingNumber, locationBuildingCell, locationFloor, locationDoorplate } = house;
  const place = [locationBuildingNumber, locationBuildingCell, ...(locationFloor ? [locationFloor] : [])];
  return [house.name, [...place, locationDoorplate].join('-')].join(' ');
};

/** Which house the contract is about. */
export function PropertyAddress({ houseId }: { houseId: string }) {
  // The id is a dependency, so a different house is looked up anew.
  const { data } = useLoad(() => rentOnlineSignApi.getHousePropertyAddress(houseId), [houseId]);
  return (
    <View style={styles.house}>
      <View style={styles.line}>
        <MapPin size={scaleSize(32)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
        <Text style={styles.label}>物业地址</Text>
      </View>
      <Text style={styles.address}>{data ? addressText(data) : '-'}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  house: {
    gap: scaleSize(12),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(24),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  line: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_999 },
  address: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: '600', color: TEXT_COLOR.TITLE },
});
