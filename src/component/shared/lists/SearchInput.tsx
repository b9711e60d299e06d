/*
 * Shows a text whose value the caller holds, with a cross to empty it while it is not empty. The
 * search key first asks `onSubmit`, and unless that returns exactly false, `FilterSubmitted` is
 * emitted for the lists. Without an `onSubmit` the event is emitted too.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import Search from 'lucide-react-native/icons/search';
import type { Ref } from 'react';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { events } from '@/core/events';
import { scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  ref?: Ref<TextInput>;
  value: string;
  /**
   * Must store the text, since the field shows `value`; the cross calls it as well, with ''.
   */
  onChangeText: (text: string) => void;
  /** The keyboard's search key; the lists on show load anew, also for the same text. False refuses the text. */
  onSubmit?: () => unknown;
  onFocus?: () => void;
  /** The cross has emptied the field. */
  onClear?: () => void;
  placeholder: string;
  style?: StyleProp<ViewStyle>;
}

/** The rounded search field at the head of a screen. */
export const SearchInput = ({ ref, value, onChangeText, onSubmit, onFocus, onClear, placeholder, style }: Props) => (
  <View style={[searchField, styles.field, style]}>
    <Search size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
    <TextInput
      ref={ref}
      style={styles.input}
      value={value}
      onChangeText={onChangeText}
      onSubmitEditing={() => onSubmit?.() !== false && events.emit('FilterSubmitted')}
      onFocus={onFocus}
      placeholder={placeholder}
      placeholderTextColor={TEXT_COLOR.T_999}
      returnKeyType="search"
    />
    {value !== '' && (
      <IconButton
        icon={CircleX}
        label="清空"
        size={32}
        color={TEXT_COLOR.TEXT_X_COLOR}
        onPress={() => {
          // The empty text is reported before `onClear`, so a search ended there comes after the
          // change. No `FilterSubmitted` is sent on this way.
          onChangeText('');
          onClear?.();
        }}
      />
    )}
  </View>
);

/**
 * The radius of 34 is half the height of 68, which makes the ends round; change both together.
 */
export const searchField: ViewStyle = {
  flexDirection: 'row',
  alignItems: 'center',
  gap: scaleSize(12),
  height: scaleSize(68),
  paddingHorizontal: scaleSize(24),
  borderRadius: scaleSize(34),
  backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
};

/**
 * `minWidth: 0` lets the input shrink in its row in a browser, where it would otherwise keep its
 * own width and push out the cross.
 */
const styles = StyleSheet.create({
  field: { flex: 1 },
  input: { flex: 1, minWidth: 0, height: '100%', padding: 0, fontSize: setSpText(26), color: TEXT_COLOR.TITLE },
});
