/*
 * Draws one visitor at a fixed height: the person with a call button on top, facts and actions
 * below. It does nothing by itself, as each press goes to a callback. Which actions and facts
 * appear depends on the optional callbacks, not on a field of the visitor. A missing or empty name
 * or phone shows as a dash, and a missing call count as 0.
 */
import Phone from 'lucide-react-native/icons/phone';
import { StyleSheet, Text, View } from 'react-native';
import { Button, type ButtonProps } from '@/component/PQComponent/Button';
import { IconButton } from '@/component/PQComponent/IconButton';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Avatar } from '@/component/shared/contact/Avatar';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { HouseTypeLabel } from '@/component/shared/houseCards/HouseTypeLabel';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { ShopVisitor } from '@/services/onlineShopService';
import { visitorLabels } from '../parts/visitorLabels';

interface Props {
  visitor: ShopVisitor;
  /**
   * Reached in two ways, by pressing the card and by the button for seeing more.
   */
  onPress: () => void;
  onCall: () => void;
  /** Both missing for somebody who is a customer by now. */
  onRemove?: () => void;
  /**
   * Also chooses the facts: with it the row shows how often the visitor was called, without it the
   * labels from `visitorLabels`.
   */
  onEnter?: () => void;
}

/** Somebody who has come to the shop, and what can be done with him. */
export const VisitorRow = ({ visitor, onPress, onCall, onRemove, onEnter }: Props) => (
  <PressableCard style={styles.row} onPress={onPress} holdsButton>
    <View style={styles.person}>
      <Avatar onePhotoId={visitor.nickphoto} style={styles.photo} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {visitor.nickname || '-'}
        </Text>
        <Text style={styles.phone}>{visitor.phone || '-'}</Text>
      </View>
      <IconButton icon={Phone} label={`拨打${visitor.nickname ?? ''}`} color={TEXT_COLOR.THEME} onPress={onCall} />
    </View>
    <View style={styles.strip}>
      <View style={styles.facts}>
        {onEnter ? (
          <>
            <ColorLabel text="拨打" tone="blue" />
            <Text style={styles.calls}>{visitor.callNum ?? 0}次</Text>
          </>
        ) : (
          <HouseTypeLabel {...visitorLabels(visitor)} />
        )}
      </View>
      {onRemove && <Small text="删除访客" onPress={onRemove} />}
      <Small text="查看更多" onPress={onPress} />
      {onEnter && <Small text="录入客源" type="primary" line={false} onPress={onEnter} />}
    </View>
  </PressableCard>
);

/**
 * The order of the props matters. `line` and `size` stand before the spread, so a caller can
 * override them, as the enter button does with `line={false}`. The styles stand after it, so the
 * buttons keep one size whatever is passed.
 */
const Small = (button: ButtonProps) => (
  <Button line size="small" {...button} style={styles.button} textStyle={styles.buttonText} />
);

/**
 * Used twice, as the height in the row's style and as the `rowHeight` that `ShopVisitorsTab` gives
 * its list, so both stay equal when it changes. Before scaling, 249 less the padding of 2 × 28
 * leaves 193 for both lines and the border; a photo of 88 and buttons of 54 take 142 of it. Larger
 * contents have to fit into the rest, because the row does not grow.
 */
export const VISITOR_ROW_HEIGHT = scaleSize(249);
/**
 * Half of it is the corner radius, which makes the square photo a circle.
 */
const PHOTO = scaleSize(88);

/**
 * `facts` takes the width that the buttons leave and cuts off what does not fit, so long labels
 * cannot push the buttons out of the row.
 */
const styles = StyleSheet.create({
  row: {
    height: VISITOR_ROW_HEIGHT,
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    borderBottomWidth: pixelRatio(2),
    borderBottomColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: '#FFFFFF',
  },
  person: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1, gap: scaleSize(6) },
  name: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TITLE },
  phone: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  strip: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  facts: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(8), overflow: 'hidden' },
  calls: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
  button: { width: scaleSize(136), height: scaleSize(54) },
  buttonText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
});
