/*
 * Asks for a price in a dialog above the screen. Each keystroke is tested before it enters the
 * field, and the whole text is tested again on confirming, because a half-typed price may pass the
 * first test and not the second. The accepted text goes to the caller's commit, which does the
 * saving. Closing is the caller's task too, so the dialog stays until isOpen turns false.
 */
import { useState } from 'react';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { OverlayPortal } from '@/component/PQComponent/overlay/OverlayPortal';
import { QuestionBox } from '@/component/PQComponent/overlay/QuestionBox';
import { useBusy } from '@/core/hooks/useBusy';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { useBackKey } from '@/device/useBackKey';
import { isPrice, isPriceText } from './priceInput';

/**
 * The price stays text all the way through, from the default to commit, and is not converted to a
 * number here.
 */
interface BoxProps {
  title?: string;
  unit?: string;
  /** Stands in the field when the box opens. */
  defaultValue?: string;
  /** Prices reach up to here. */
  limit?: number;
  /** Gets the price as it was typed; the screen closes the box once it is saved. */
  commit: (price: string) => Promise<unknown>;
  onClose: () => void;
}

/** Asks for a price. */
export const PriceInputModal = ({ isOpen, ...box }: BoxProps & { isOpen: boolean }) =>
  isOpen && (
    <OverlayPortal>
      <PriceBox {...box} />
    </OverlayPortal>
  );

/**
 * Mounted only while the dialog is open, and that is what resets it.
 */
function PriceBox({ title = '提示', unit = '万', defaultValue = '', limit, commit, onClose }: BoxProps) {
  // The default is read on mounting alone. Closing discards what was typed, and the next opening
  // starts from the default again; a default that changes while the box is open has no effect.
  const [price, setPrice] = useState(defaultValue);
  const [, run] = useBusy();
  // The back key does the same as 取消: it closes without saving.
  useBackKey(() => {
    onClose();
    return true;
  });

  // A text that is no full price brings up a toast and never reaches commit. When commit rejects,
  // the empty catch keeps that from surfacing as an unhandled rejection; the typed price remains,
  // so the user can try again.
  const confirm = () => {
    if (!isPrice(price)) return void Toast.show('请填写价格');
    run(() => commit(price)).catch(() => undefined);
  };

  // The field is controlled, so a text that fails isPriceText is dropped and the previous one
  // stays in place. The limit is applied here, while typing, and is not passed to the test on
  // confirming.
  return (
    <QuestionBox
      veil="rgba(0,0,0,0.6)"
      style={styles.box}
      answerHeight={scaleSize(96)}
      answers={[
        { text: '取消', textStyle: styles.cancel, onPress: onClose },
        { text: '确定', textStyle: styles.confirm, onPress: confirm },
      ]}
    >
      <Text style={styles.title}>{title}</Text>
      <View style={styles.row}>
        <Text style={styles.text}>价格：</Text>
        <TextInput
          value={price}
          onChangeText={(text) => isPriceText(text, limit) && setPrice(text)}
          keyboardType="numeric"
          placeholder="请输入价格"
          placeholderTextColor={TEXT_COLOR.T_999}
          accessibilityLabel="价格"
          style={styles.input}
        />
        <Text style={styles.text}>{unit}</Text>
      </View>
    </QuestionBox>
  );
}

const styles = StyleSheet.create({
  box: { width: scaleSize(560), borderRadius: scaleSize(16) },
  title: {
    paddingTop: scaleSize(40),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_18_SIZE,
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(12),
    paddingVertical: scaleSize(48),
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  input: {
    width: scaleSize(297),
    height: scaleSize(72),
    padding: 0,
    borderWidth: pixelRatio(2),
    borderColor: '#DDDDDD',
    borderRadius: scaleSize(8),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    color: TEXT_COLOR.TITLE,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  cancel: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.T_666 },
  confirm: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.THEME },
});
