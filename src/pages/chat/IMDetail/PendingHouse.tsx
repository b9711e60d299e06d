/*
 * Shows a bar with a house's picture, name and price, and a button that sends it into the chat as
 * a card. Sending needs a connection; without one a notice appears and the bar stays. Sending and
 * closing both hide the bar through the same local state, but only sending calls back to the
 * parent.
 */
import X from 'lucide-react-native/icons/x';
import { useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { IconButton } from '@/component/PQComponent/IconButton';
import { VrBadge } from '@/component/shared/houseCards/VrBadge';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { HouseShareInfo } from '@/im/actions/opening';
import { imActions } from '@/im/imActions';
import { appStore, useAppDispatch } from '@/store/appStore';
import { houseCardOf, NOT_SIGNED_IN, priceParts } from './rules';

interface Props {
  house: HouseShareInfo;
  /**
   * Called right after the card is dispatched, without waiting for a result; closing the bar does
   * not call it.
   */
  onSent: () => void;
}

/** Offers the house that the chat was opened from; once sent or closed it does not come back. */
export function PendingHouse({ house, onSent }: Props) {
  // Lives as long as this instance does, so mounting the component anew, for example under another
  // key, shows the offer again.
  const [isShown, setIsShown] = useState(true);
  const dispatch = useAppDispatch();
  // Has to stay below the hooks, which React needs to be called in the same order on every render.
  if (!isShown) return null;

  const send = () => {
    // Checked before anything changes, and read from the store at the press, so the offer is still
    // there to be sent once the connection is back.
    if (!appStore.getState().im.imIsConnected) return Toast.show(NOT_SIGNED_IN);
    // Hidden before the dispatch, which takes the button away from a second tap. A send that fails
    // later does not bring the bar back.
    setIsShown(false);
    dispatch(imActions.sendHouseMsg(houseCardOf(house)));
    onSent();
  };
  // Split so that the unit can be drawn smaller, nested in the price's own Text; both then share
  // one line and are cut off together.
  const { price, unit } = priceParts(house.housePrice);
  return (
    <View style={styles.bar}>
      <View style={styles.picture}>
        {house.houseImage ? (
          <Image source={{ uri: house.houseImage }} style={StyleSheet.absoluteFill} resizeMode="cover" />
        ) : (
          <Image source={require('@/images/logo.png')} style={styles.logo} resizeMode="contain" />
        )}
        {house.houseIsVR && <VrBadge style={styles.vr} />}
      </View>
      <View style={styles.facts}>
        <View style={styles.line}>
          <Text style={styles.name} numberOfLines={1}>
            {house.houseName}
          </Text>
          <IconButton icon={X} label="关闭" size={32} onPress={() => setIsShown(false)} />
        </View>
        <View style={styles.line}>
          <Text style={styles.price} numberOfLines={1}>
            {price}
            <Text style={styles.unit}>{unit}</Text>
          </Text>
          <Pressable
            onPress={send}
            hitSlop={scaleSize(14)}
            style={({ pressed }) => [styles.send, pressed && styles.pressed]}
            accessibilityRole="button"
          >
            <Text style={styles.sendText}>发送链接</Text>
          </Pressable>
        </View>
      </View>
    </View>
  );
}

/**
 * Side of the square picture; the logo that stands in for a missing image takes half of it, 48
 * before scaling.
 */
const PICTURE = scaleSize(96);
/**
 * The badge sits in the middle of the picture: (96 - 48) / 2 = 24 from the left and from the top,
 * with a radius of 24 that makes it round.
 */
const VR = scaleSize(48);

/**
 * The name and the price have `flex: 1`, so they take the width left by the button beside them and
 * shorten when it runs out. The send button is 48 high, and its hitSlop of 14 on each side makes
 * 76 of height touchable, before scaling.
 */
const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    gap: scaleSize(20),
    paddingHorizontal: scaleSize(24),
    paddingVertical: scaleSize(20),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  picture: {
    width: PICTURE,
    height: PICTURE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(8),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
    overflow: 'hidden',
  },
  logo: { width: PICTURE / 2, height: PICTURE / 2, opacity: 0.5 },
  vr: { left: (PICTURE - VR) / 2, top: (PICTURE - VR) / 2, width: VR, height: VR, borderRadius: VR / 2 },
  facts: { flex: 1, justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(20) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  price: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.T_FF3B30 },
  unit: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE },
  send: {
    height: scaleSize(48),
    justifyContent: 'center',
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_COLOR,
  },
  pressed: { opacity: 0.7 },
  sendText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_FFF },
});
