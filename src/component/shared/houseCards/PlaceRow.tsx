/*
 * Shows one nearby place as a row: an icon for its type, the name, the address if there is one,
 * and the distance. The type code comes from the caller, as one list holds places of a single
 * type.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { PlaceNearby } from '@/services/houseEstateService';
import { SoftIcon } from '../details/SoftIcon';
import { distanceText, placePictures } from './placePictures';

interface Props {
  place: PlaceNearby;
  typeCode: string;
  /**
   * Without a handler the row is disabled, so it serves as plain text too.
   */
  onPress?: () => void;
}

/** A place around a house, and how far it is. */
export function PlaceRow({ place: { name, address, distance }, typeCode, onPress }: Props) {
  // A type code without a picture gives undefined, and the row then starts with the name. An
  // address of blanks alone is left out as well.
  const picture = placePictures[typeCode];
  return (
    <PressableCard style={styles.row} onPress={onPress} disabled={!onPress}>
      {picture && <SoftIcon {...picture} size={56} />}
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {name}
        </Text>
        {Boolean(address?.trim()) && (
          <Text style={styles.address} numberOfLines={1}>
            {address}
          </Text>
        )}
      </View>
      <Text style={styles.distance}>{distanceText(distance)}</Text>
    </PressableCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  texts: { flex: 1, gap: scaleSize(4) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  address: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  distance: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
});
