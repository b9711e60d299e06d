/*
 * Draws one search result as a row to tap: the store's name with the order's number beside it, or,
 * for a search by address, with the address below and the keyword marked in it. Whether `address`
 * is passed decides between the two forms.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { HighlightedText } from '@/component/shared/details/HighlightedText';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { WarrantInfo } from '@/services/warrantRecords';

interface Props {
  /**
   * The row reads the store's name, the number and the address from it.
   */
  order: WarrantInfo;
  /** Was found by its address, which shows why. */
  address?: { keyword: string };
  /**
   * The row knows nothing of where a tap leads; the list that draws it decides.
   */
  onPress: () => void;
}

/**
 * The order's own address is renamed `text`, because the prop `address` carries the keyword and
 * not an address. With `{ keyword: '路' }` the number is left out and the address line appears.
 */
export const FoundOrder = ({ order: { storeName, warrantNo, address: text }, address, onPress }: Props) => (
  <PressableCard onPress={onPress} style={({ pressed }) => [styles.row, pressed && styles.pressed]}>
    <View style={styles.line}>
      <Text style={styles.store} numberOfLines={1}>
        {storeName}
      </Text>
      {!address && <Text style={styles.number}>{`编号：${warrantNo}`}</Text>}
    </View>
    {address && <HighlightedText text={text} keyword={address.keyword} style={styles.address} />}
  </PressableCard>
);

/**
 * `minHeight` lets a row grow when the address takes more lines. Beside a long store name the
 * number keeps its width and the name is cut off, as just the name may shrink.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: scaleSize(96),
    justifyContent: 'center',
    gap: scaleSize(8),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(20),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  pressed: { opacity: 0.8 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(20) },
  store: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  number: { flexShrink: 0, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  address: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
});
