/*
 * Draws one store of the target list as a pressable row with its photo, or an icon when it has
 * none, its name and, if asked for, whether its targets are entered. The row keeps no state: the
 * list passes in the store and decides what a press does.
 */
import ChevronRight from 'lucide-react-native/icons/chevron-right';
import Store from 'lucide-react-native/icons/store';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { photoAddress } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { StoreTargetRow } from '@/services/targetManageService';

interface Props {
  store: StoreTargetRow;
  /** Whether its targets have been entered. */
  showsState: boolean;
  onPress: () => void;
}

/**
 * An empty or absent goalDate counts as not entered and brings up the red mark. With showsState
 * false neither of the two texts appears.
 */
export const StoreRow = ({ store: { storeName, photo, goalDate }, showsState, onPress }: Props) => (
  <View style={styles.place}>
    <Pressable style={styles.row} onPress={onPress} accessibilityRole="button">
      {photo ? (
        <NetworkPicture uri={photoAddress(photo)} style={styles.picture} />
      ) : (
        <SoftIcon icon={Store} tone="blue" size={PICTURE} />
      )}
      <Text style={styles.name} numberOfLines={1}>
        {storeName}
      </Text>
      {showsState && (goalDate ? <Text style={styles.state}>已编辑</Text> : <Missing />)}
      <ChevronRight size={scaleSize(32)} color={TEXT_COLOR.TEXT_X_COLOR} />
    </Pressable>
  </View>
);

const Missing = () => (
  <View style={styles.missing}>
    <View style={styles.dot} />
    <Text style={[styles.state, styles.alarming]}>未编辑</Text>
  </View>
);

/** Design units. */
const PICTURE = 64;

/**
 * PICTURE has to stand above this call, which reads it as the module loads. The height of place
 * includes the gap of 12 above the white row, so 100 remain for the row itself; TargetManage gives
 * its list the same 112 as row height, and the two must change together.
 */
const styles = StyleSheet.create({
  place: { height: scaleSize(112), paddingTop: scaleSize(12) },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    backgroundColor: '#FFFFFF',
  },
  picture: { width: scaleSize(PICTURE), height: scaleSize(PICTURE), borderRadius: scaleSize(14) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  state: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.SUBTITLE },
  missing: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  dot: {
    width: scaleSize(12),
    height: scaleSize(12),
    borderRadius: scaleSize(6),
    backgroundColor: TEXT_COLOR.TEXT_E64340_COLOR,
  },
  alarming: { color: TEXT_COLOR.TEXT_E64340_COLOR },
});
