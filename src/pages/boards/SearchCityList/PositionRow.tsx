/*
 * Shows a city name and lets the user choose that city or locate the phone again. On mounting it
 * asks for the permission; once that is given, locate reads the position, has the service find the
 * city and puts its name in the state. A press on the name looks it up among the given cities and
 * hands the match to onChoose.
 */
import LocateFixed from 'lucide-react-native/icons/locate-fixed';
import MapPin from 'lucide-react-native/icons/map-pin';
import { useEffect, useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { askForPosition } from '@/component/shared/map/useSpot';
import { AppStorage } from '@/core/AppStorage';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { checkMultiplePermission, permissions } from '@/device/permissions';
import { currentPlace } from '@/device/position';
import { dataScreenApi, type ScreenCity } from '@/services/dataScreenService';

interface Props {
  /** Undefined until they are known. */
  cities?: ScreenCity[];
  onChoose: (city: ScreenCity) => void;
}

/** The city that the phone is in; the user's own until that is known. */
export function PositionRow({ cities, onChoose }: Props) {
  // The function form reads the storage at the first render only, not at each one.
  const [cityName, setCityName] = useState(() => AppStorage.get('regionString') ?? '');
  const [, run] = useBusy();

  // An error and an empty position both end in askForPosition. A failed search for the city stays
  // silent and leaves the name as it was.
  const locate = async () => {
    const place = await currentPlace().catch(() => undefined);
    if (!place) return askForPosition();
    const found = await dataScreenApi.getCityInfoByLocation(place).catch(() => undefined);
    // Keeps what stands before the first 市, so 上海市 becomes 上海. The name is later compared exactly,
    // so the listed cities have to be written in this short form to be found.
    if (found?.cityName) setCityName(found.cityName.split('市')[0]);
  };
  // Serves both the first visit and the button. The callback starts locate without returning its
  // promise, so run isn't handed the end of the locating.
  const ask = () =>
    run(() =>
      checkMultiplePermission(permissions.locationInUse, '请开启定位权限', () => void locate(), askForPosition),
    );
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each visit
  useEffect(() => void ask(), []);

  const choose = () => {
    // Before the cities are known a press does nothing, since the message below would wrongly say
    // that the city isn't offered.
    if (!cities) return;
    const city = cities.find((one) => one.cityName === cityName);
    if (city) onChoose(city);
    else Toast.show('该城市尚未开通');
  };
  return (
    <View style={styles.row}>
      <Pressable style={styles.place} onPress={choose} accessibilityRole="button">
        <MapPin size={scaleSize(32)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
        <Text style={styles.name}>{cityName}</Text>
        <Text style={styles.note}>GPS定位</Text>
      </Pressable>
      <Pressable style={styles.again} onPress={ask} hitSlop={10} accessibilityRole="button">
        <LocateFixed size={scaleSize(28)} color={TEXT_COLOR.THEME} strokeWidth={1.75} />
        <Text style={styles.againText}>重新定位</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: scaleSize(96),
    paddingHorizontal: scaleSize(32),
    backgroundColor: '#FFFFFF',
  },
  place: { flex: 1, height: '100%', flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  note: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  again: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  againText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.THEME },
});
