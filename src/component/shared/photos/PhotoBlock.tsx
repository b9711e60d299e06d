import Plus from 'lucide-react-native/icons/plus';
import X from 'lucide-react-native/icons/x';
import { Pressable, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { ImagePreview } from '@/component/PQComponent/ImagePreview';
import { config } from '@/core/config';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';

interface Props {
  /** Addresses of uploaded photos. */
  photos: readonly string[];
  /** With this many photos there is no tile to add one. */
  limit?: number;
  addText?: string;
  /** Photos in a row; four when absent. */
  column?: number;
  /** `usePhotos` gives it and the other three. Absent: no photo can be added. */
  onAdd?: () => void;
  /** Absent: no photo can be taken out. */
  onRemove?: (index: number) => void;
  /** This one cannot. */
  isFixed?: (index: number) => boolean;
  /** Stands below a photo. */
  noteOf?: (index: number) => string;
  /** What the preview leafs through, when that is more than these. */
  album?: readonly string[];
  /** A long press in the preview offers to save the photo. */
  canSave?: boolean;
  /** Shows a photo in place of the preview. */
  onOpen?: (address: string) => void;
  style?: StyleProp<ViewStyle>;
}

/** The photos of a form; a tap shows them in full. */
export function PhotoBlock({
  photos,
  limit = 9,
  addText = '上传照片',
  column = 4,
  onAdd,
  onRemove,
  isFixed,
  noteOf,
  album = photos,
  canSave = false,
  onOpen = (address) => ImagePreview.show({ images: album, index: album.indexOf(address), canSave }),
  style,
}: Props) {
  const place = [styles.place, { width: `${100 / column}%` as const }];
  return (
    <View style={[styles.block, style]}>
      {photos.map((address, index) => (
        <View key={address} style={place}>
          <Pressable
            onPress={() => onOpen(address)}
            accessibilityRole="button"
            accessibilityLabel={`查看第${index + 1}张`}
          >
            <NetworkPicture uri={address + config.IMAGE_SMALL} style={styles.tile} />
          </Pressable>
          {noteOf && <Text style={styles.note}>{noteOf(index)}</Text>}
          {onRemove && !isFixed?.(index) && (
            <IconButton
              icon={X}
              label={`删除第${index + 1}张`}
              size={24}
              color={TEXT_COLOR.T_FFF}
              strokeWidth={2.5}
              style={styles.cross}
              onPress={() => onRemove(index)}
            />
          )}
        </View>
      ))}
      {onAdd && photos.length < limit && (
        <View style={place}>
          <Pressable
            onPress={onAdd}
            accessibilityRole="button"
            style={({ pressed }) => [styles.tile, styles.add, pressed && styles.pressed]}
          >
            <Plus size={scaleSize(48)} color={TEXT_COLOR.T_999} strokeWidth={1.5} />
            <Text numberOfLines={2} style={styles.addText}>
              {addText}
            </Text>
          </Pressable>
        </View>
      )}
    </View>
  );
}

const GAP = scaleSize(20);

const styles = StyleSheet.create({
  block: { flexDirection: 'row', flexWrap: 'wrap', rowGap: GAP, marginHorizontal: -GAP / 2 },
  place: { paddingHorizontal: GAP / 2 },
  tile: {
    width: '100%',
    aspectRatio: 1,
    borderRadius: scaleSize(12),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  note: { marginTop: scaleSize(4), textAlign: 'center', fontSize: TEXT_FONTSIZE.TEXT_11_SIZE, color: TEXT_COLOR.T_999 },
  add: { alignItems: 'center', justifyContent: 'center', gap: scaleSize(8), paddingHorizontal: scaleSize(8) },
  pressed: { opacity: 0.6 },
  addText: { textAlign: 'center', fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  cross: {
    position: 'absolute',
    top: -scaleSize(12),
    right: GAP / 2 - scaleSize(12),
    width: scaleSize(36),
    height: scaleSize(36),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(18),
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
});
