/*
 * Shows a single place in a panel at the bottom of the page, with a close button, the place's row
 * and a note on the data's source. It holds no state: HouseAroundMap mounts it while a place is
 * chosen, and both the button and the back key call onClose, which clears that choice.
 */
import X from 'lucide-react-native/icons/x';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { PlaceRow } from '@/component/shared/houseCards/PlaceRow';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { useBackKey } from '@/device/useBackKey';
import type { PlaceNearby } from '@/services/houseEstateService';

/**
 * Stands under the list in PlacesSheet too, so the note reads the same in both.
 */
export const Source = () => <Text style={styles.source}>以上数据来源于第三方</Text>;

/** The one place that was chosen on the map or in the list. */
export function PlacePanel({
  place,
  typeCode,
  onClose,
}: {
  place: PlaceNearby;
  typeCode: string;
  onClose: () => void;
}) {
  const roomBelow = useRoomBelow({}, false);
  useBackKey(() => {
    onClose();
    // Tells that the press is dealt with, so that back closes the panel and does not leave the
    // page as well.
    return true;
  });
  return (
    <View style={[styles.panel, { paddingBottom: scaleSize(28) + roomBelow }]}>
      <IconButton icon={X} label="关闭" style={styles.close} onPress={onClose} />
      <PlaceRow place={place} typeCode={typeCode} />
      <Source />
    </View>
  );
}

/**
 * Absolute, so the panel lies over the map and leaves its size alone.
 */
const styles = StyleSheet.create({
  panel: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    gap: scaleSize(20),
    paddingTop: scaleSize(24),
    paddingHorizontal: scaleSize(32),
    borderTopLeftRadius: scaleSize(16),
    borderTopRightRadius: scaleSize(16),
    backgroundColor: '#FFFFFF',
    boxShadow: '0 -2px 12px rgba(0, 0, 0, 0.1)',
  },
  close: { alignSelf: 'flex-end' },
  source: { textAlign: 'center', fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_CCC },
});
