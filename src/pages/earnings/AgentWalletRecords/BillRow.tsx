/*
 * Draws one bill as a row: a picture, the name over the time, and the amount with a plus sign. The
 * amount is left out when it is undefined, while an amount of 0 is still drawn. The picture comes
 * from the bill itself or, failing that, from the category with the same code.
 */
import { Image, StyleSheet, Text, View } from 'react-native';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { formatAmountThousand } from '@/core/utils/money';
import { watermark } from '@/core/watermark';
import type { BillRow as Bill } from '@/services/earningsService';
import { billCategories } from './billCategories';

/** One amount that the user was paid, and what for. */
export const BillRow = ({ bill }: { bill: Bill }) => (
  <View style={styles.row}>
    <BillIcon bill={bill} />
    <View style={styles.texts}>
      <Text style={styles.name} numberOfLines={2}>
        {bill.operateName}
      </Text>
      <Text style={styles.time}>{bill.billTime}</Text>
    </View>
    {bill.ledgerAmount !== undefined && (
      <Text style={styles.amount}>+{formatAmountThousand(bill.ledgerAmount, true)}</Text>
    )}
  </View>
);

function BillIcon({ bill: { operateIcon, operateCode } }: { bill: Bill }) {
  // The bill's own picture wins over the icon of its category. The watermark suffix is joined
  // straight to the address, with nothing put between them.
  if (operateIcon) return <Image source={{ uri: operateIcon + watermark.default.s }} style={styles.picture} />;
  // Code 106 finds the violet clapperboard. A code that is not in the list falls back to an empty
  // object, so icon and tone are undefined and nothing is drawn in their place.
  const { icon, tone } = billCategories.find(({ code }) => code === operateCode) ?? {};
  return icon && tone && <SoftIcon icon={icon} tone={tone} size={80} />;
}

const PICTURE = scaleSize(80);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(20),
    minHeight: scaleSize(136),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(20),
    borderBottomWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 4.5, backgroundColor: LINE_COLOR.LINE_EEEEEE },
  texts: { flex: 1, gap: scaleSize(6) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  time: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  amount: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
