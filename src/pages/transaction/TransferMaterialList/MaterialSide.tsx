/*
 * Draws a card with the list of materials for one side: a head with label, person and copy button,
 * then the text, then a counter. The text is either a field or plain text, depending on
 * `isEditable`. The card keeps no state: the parent holds the text, and each change must come back
 * through `text` to be seen.
 */
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { CopyButton } from '@/component/shared/contact/CopyButton';
import { scaleSize, setSpText, windowSize } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { phoneNumberAnonymous } from '@/core/utils/text';

interface Props {
  label: string;
  /**
   * Without a person the head shows only the label and the copy button.
   */
  person?: { name: string; phone: string };
  text: string;
  /**
   * When false, an empty text is replaced by a grey 请输入 for display only; the counter and the copy
   * button still get the empty text.
   */
  isEditable: boolean;
  /**
   * Receives the whole new text, not just what was added.
   */
  onChange: (text: string) => void;
  /** The keyboard opens for it. */
  hasFocus?: boolean;
}

/**
 * Limits what can be typed and is the second number of the counter, as in 12/500. A stored text
 * that is longer is not cut when it is only displayed.
 */
const LONGEST = 500;
const LONGEST_NAME = 4;

/**
 * A name of four characters stays whole; one of five, such as ABCDE, becomes ABCD... and so leaves
 * room for the phone number.
 */
const shortName = (name: string) => (name.length > LONGEST_NAME ? `${name.slice(0, LONGEST_NAME)}...` : name);

/** What one side must bring. */
export const MaterialSide = ({ label, person, text, isEditable, onChange, hasFocus }: Props) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <Text style={styles.label}>{label}</Text>
      {person && (
        <Text style={styles.person}>{`${shortName(person.name)}  ${phoneNumberAnonymous(person.phone)}`}</Text>
      )}
      <CopyButton text={text} name={`${label}材料清单`} />
    </View>
    {isEditable ? (
      <TextInput
        autoFocus={hasFocus}
        value={text}
        onChangeText={onChange}
        placeholder="请输入"
        placeholderTextColor={TEXT_COLOR.T_999}
        accessibilityLabel={`${label}材料清单`}
        multiline
        maxLength={LONGEST}
        returnKeyType="done"
        submitBehavior="blurAndSubmit"
        style={[styles.text, styles.field]}
      />
    ) : (
      <Text style={[styles.text, !text && styles.missing]}>{text || '请输入'}</Text>
    )}
    <Text style={styles.counter}>
      <Text style={text.length > 0 && styles.typed}>{text.length}</Text>
      {`/${LONGEST}`}
    </Text>
  </View>
);

/**
 * The sheet is built once, when the module loads, so the height of the field is a fifth of the
 * window height measured then.
 */
const styles = StyleSheet.create({
  card: {
    gap: scaleSize(20),
    marginTop: scaleSize(16),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(20) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  person: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  text: { fontSize: setSpText(28), lineHeight: scaleSize(44), color: TEXT_COLOR.TITLE },
  field: {
    height: windowSize().height / 5,
    padding: scaleSize(20),
    borderRadius: scaleSize(12),
    textAlignVertical: 'top',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  missing: { color: TEXT_COLOR.T_999 },
  counter: { textAlign: 'right', fontSize: setSpText(24), color: TEXT_COLOR.T_999 },
  typed: { color: TEXT_COLOR.THEME },
});
