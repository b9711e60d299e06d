/*
 * The row below the camera: album at the left, shutter in the middle, confirm button at the right.
 * It holds no state and passes each press to its parent. Both sides take equal shares of the width
 * even when empty, so the shutter stays centred while the buttons beside it come and go.
 */
import Images from 'lucide-react-native/icons/images';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Button } from '@/component/PQComponent/Button';
import { IconButton } from '@/component/PQComponent/IconButton';
import { ShutterButton } from '@/component/shared/photos/ShutterButton';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  /** Absent: only the camera gives photos. */
  onAlbum?: () => void;
  /**
   * Greys the shutter and shows the hint, but does not disable it: a press still calls `onShoot`,
   * and the parent decides what that means.
   */
  isPreviewing: boolean;
  onShoot: () => void;
  /**
   * At 0 there is no confirm button; 2 with a limit of 9 reads "确定(2/9)".
   */
  count: number;
  /**
   * Only shown. The shutter and the album stay usable when `count` reaches it, so keeping to the
   * limit is up to the parent.
   */
  limit: number;
  onConfirm: () => void;
}

export function Controls({ onAlbum, isPreviewing, onShoot, count, limit, onConfirm }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.row, { marginBottom: bottom }]}>
      <View style={styles.side}>
        {onAlbum && (
          <IconButton
            icon={Images}
            label="相册"
            size={52}
            color={TEXT_COLOR.TITLE}
            style={styles.album}
            onPress={onAlbum}
          />
        )}
      </View>
      <View>
        {isPreviewing && (
          <View style={styles.hint}>
            <Text style={styles.hintText}>点击继续拍照</Text>
          </View>
        )}
        <ShutterButton onPress={onShoot} color={isPreviewing ? '#B8BDC6' : TEXT_COLOR.THEME} />
      </View>
      <View style={[styles.side, styles.right]}>
        {count > 0 && (
          <Button
            type="primary"
            size="small"
            text={`确定(${count}/${limit})`}
            onPress={onConfirm}
            style={styles.confirm}
          />
        )}
      </View>
    </View>
  );
}

/** The hint is wider than the shutter. */
const SPREAD = scaleSize(60);

/**
 * The negative `left` and `right` of `hint` let it reach past the shutter on both sides: before
 * scaling, 132 + 2 × 60 = 252 wide. Being absolute, it moves nothing else in the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', height: scaleSize(236), paddingHorizontal: scaleSize(32) },
  side: { flex: 1, alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  album: { width: scaleSize(96), height: scaleSize(96), alignItems: 'center', justifyContent: 'center' },
  hint: { position: 'absolute', top: -scaleSize(42), left: -SPREAD, right: -SPREAD, alignItems: 'center' },
  hintText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  confirm: { width: 'auto', paddingHorizontal: scaleSize(24) },
});
