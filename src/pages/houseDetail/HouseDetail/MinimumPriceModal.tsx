/*
 * Shows a house's lowest price in a small sheet, with the unit that fits a sale or a rent, or a
 * sentence saying that none is set.
 */
import { StyleSheet, Text } from 'react-native';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  isOpen: boolean;
  /**
   * Goes through Number before the test, so undefined, an empty text and 0 all count as not set.
   * 350 reads 350万 for a sale, and 2500 reads 2500元/月 for a rent.
   */
  minimumPrice?: number | string;
  /** For sale. */
  houseType: boolean;
  onClose: () => void;
}

/** What the owner would take at least. */
export const MinimumPriceModal = ({ isOpen, minimumPrice, houseType, onClose }: Props) => (
  <TitledSheet isOpen={isOpen} title="查看房源底价" onClose={onClose} style={styles.row}>
    <Text style={styles.label}>房源底价：</Text>
    <Text style={styles.value}>
      {Number(minimumPrice) > 0 ? `${minimumPrice}${houseType ? '万' : '元/月'}` : '该房源未设置底价'}
    </Text>
  </TitledSheet>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: scaleSize(82), paddingHorizontal: scaleSize(32) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.T_999 },
  value: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TEXT_PRICE_COLOR },
});
