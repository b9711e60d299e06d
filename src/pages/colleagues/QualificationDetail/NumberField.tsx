/*
 * Shows the licence number, either as a field to type in or as fixed text. The presence of
 * onChange decides everything that differs: the star, the clear button, the look of the frame and
 * whether the input accepts typing. The number itself is held by the caller.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * Enforced by the input through maxLength. The hint and the placeholder spell out the 20 in words,
 * so they must be changed along with it.
 */
const LONGEST = 20;

interface Props {
  /**
   * The input is controlled: what is typed shows once the caller passes it back in here. Clearing
   * sends an empty string by the same way, and the clear button then disappears.
   */
  code: string;
  /** Without it the number is only shown. */
  onChange?: (code: string) => void;
}

/** The number of the licence. */
export const NumberField = ({ code, onChange }: Props) => (
  <View style={styles.card}>
    <Text style={styles.title}>
      从业编号{onChange && <Text style={styles.star}> *</Text>}
      <Text style={styles.hint}>（编号限制20位）</Text>
    </Text>
    <View style={[styles.field, !onChange && styles.fixed]}>
      <TextInput
        style={styles.input}
        value={code}
        onChangeText={onChange}
        editable={Boolean(onChange)}
        maxLength={LONGEST}
        placeholder="请输入从业编号（编号限制20位）"
        placeholderTextColor={TEXT_COLOR.T_999}
        accessibilityLabel="从业编号"
      />
      {onChange && code !== '' && (
        <IconButton
          icon={CircleX}
          label="清空"
          size={32}
          color={TEXT_COLOR.TEXT_X_COLOR}
          onPress={() => onChange('')}
        />
      )}
    </View>
  </View>
);

/**
 * fixed follows field in the style array, so its border colour wins. The zero padding of input
 * removes the one Android adds, which would crowd the text in a frame of fixed height.
 */
const styles = StyleSheet.create({
  card: { gap: scaleSize(20), padding: scaleSize(32), backgroundColor: '#FFFFFF' },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  star: { color: TEXT_COLOR.TEXT_E64340_COLOR },
  hint: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, fontWeight: '400', color: TEXT_COLOR.T_999 },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    height: scaleSize(80),
    paddingHorizontal: scaleSize(24),
    borderWidth: pixelRatio(2),
    borderColor: LINE_COLOR.LINE_DDDDDD,
    borderRadius: scaleSize(12),
  },
  fixed: { borderColor: LINE_COLOR.LINE_EEEEEE, backgroundColor: BACKGROUND_COLOR.BACKGROUND_IV_COLOR },
  input: { flex: 1, height: '100%', padding: 0, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});
