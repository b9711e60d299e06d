/*
 * Draws one bound account as a card with a mark, its type, its nickname and a label in the corner.
 * The card has a fixed size, and its full height is exported for the list that lays it out.
 */
import { StyleSheet, Text, View } from 'react-native';
import { AlipayMark } from '@/component/shared/details/AlipayMark';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { BoundAccount } from '@/services/personalCenterService';

const ALIPAY = 1;
/**
 * The space above a card. It goes into both the exported height and the margin in the styles, so
 * changing it here keeps them in step.
 */
const GAP = 24;

/**
 * Card and gap together, 160 + 24 = 184 before scaling. If the style's height changes without this
 * sum, the positions the list reckons with no longer match the rows.
 */
export const ACCOUNT_ROW_HEIGHT = scaleSize(160 + GAP);

/** An account that is bound. */
export const AccountRow = ({ account: { type, nickName } }: { account: BoundAccount }) => (
  <View style={styles.row}>
    <AlipayMark size={scaleSize(80)} />
    <View style={styles.texts}>
      <Text style={styles.title}>{Number(type) === ALIPAY ? '支付宝' : ''}</Text>
      <Text style={styles.name} numberOfLines={1}>
        账户: {nickName || '-'}
      </Text>
    </View>
    <ColorLabel text="已绑定" tone="green" style={styles.mark} />
  </View>
);

/**
 * The label sits absolutely in the top right corner. Only its lower left corner is rounded by
 * itself, and overflow 'hidden' on the row trims it to the curve of the card.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(24),
    height: scaleSize(160),
    marginTop: scaleSize(GAP),
    marginHorizontal: scaleSize(24),
    paddingHorizontal: scaleSize(28),
    borderRadius: scaleSize(20),
    backgroundColor: '#FFFFFF',
    overflow: 'hidden',
  },
  texts: { flex: 1, gap: scaleSize(8) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  name: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  mark: { position: 'absolute', top: 0, right: 0, borderRadius: 0, borderBottomLeftRadius: scaleSize(16) },
});
