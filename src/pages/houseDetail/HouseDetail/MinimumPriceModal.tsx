import X from 'lucide-react-native/icons/x';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PQModalBox } from '@/component/PQComponent';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  isOpen: boolean;
  minimumPrice?: number | string;
  /** For sale. */
  houseType: boolean;
  onClose: () => void;
}

/** What the owner would take at least. */
export function MinimumPriceModal({ isOpen, minimumPrice, houseType, onClose }: Props) {
  const { bottom } = useSafeAreaInsets();
  const isSet = Number(minimumPrice) > 0;
  return (
    <PQModalBox
      isOpen={isOpen}
      onClosed={onClose}
      position="bottom"
      entry="bottom"
      coverScreen
      style={[styles.sheet, { height: scaleSize(180) + Math.max(bottom, scaleSize(20)) }]}
      contentView={
        <>
          <Text style={styles.title}>查看房源底价</Text>
          <Pressable
            style={styles.close}
            onPress={onClose}
            hitSlop={12}
            accessibilityRole="button"
            accessibilityLabel="关闭"
          >
            <X size={scaleSize(40)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
          </Pressable>
          <View style={styles.row}>
            <Text style={styles.label}>房源底价：</Text>
            <Text style={styles.value}>
              {isSet ? `${minimumPrice}${houseType ? '万' : '元/月'}` : '该房源未设置底价'}
            </Text>
          </View>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: scaleSize(20), borderTopRightRadius: scaleSize(20), overflow: 'hidden' },
  title: {
    lineHeight: scaleSize(96),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  close: { position: 'absolute', top: scaleSize(28), right: scaleSize(32) },
  row: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: scaleSize(32) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.T_999 },
  value: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_PRICE_COLOR },
});
