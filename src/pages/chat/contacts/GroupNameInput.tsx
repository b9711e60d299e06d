/*
 * Applies the two length limits of a group name at different times: the field refuses text that is
 * too long while it is typed, and checkedGroupName refuses a name that is too short when it is
 * submitted. The text itself is held by the parent, so a refused change simply leaves the old
 * value showing.
 */
import CircleX from 'lucide-react-native/icons/circle-x';
import { type StyleProp, StyleSheet, TextInput, View, type ViewStyle } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { IconButton } from '@/component/PQComponent/IconButton';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { LONGEST_GROUP_NAME, SHORTEST_GROUP_NAME } from '@/im/groupName';

/** The name as it is saved; nothing, and the user is told, when it is too short. */
export function checkedGroupName(text: string) {
  // Trimming comes before measuring, so outer spaces cannot fill up a short name: "  ab  " counts
  // as 2.
  const name = text.trim();
  if (name.length >= SHORTEST_GROUP_NAME) return name;
  // The function ends here without a value, so callers must stop on undefined.
  Toast.show('群名不低于4个字符');
}

interface Props {
  value: string;
  onChangeText: (text: string) => void;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Text over the limit is dropped whole and not cut, so pasting too much changes nothing. The
 * length is that of the untrimmed text in UTF-16 units, in which many emoji count as 2.
 */
export const GroupNameInput = ({ value, onChangeText, autoFocus, style }: Props) => (
  <View style={[styles.row, style]}>
    <TextInput
      style={[styles.input, value !== '' && styles.entered]}
      value={value}
      onChangeText={(text) => text.length <= LONGEST_GROUP_NAME && onChangeText(text)}
      placeholder="请输入4-20个字符"
      placeholderTextColor={TEXT_COLOR.T_999}
      returnKeyType="done"
      autoFocus={autoFocus}
    />
    {value !== '' && (
      <IconButton
        icon={CircleX}
        label="清空"
        size={36}
        color={TEXT_COLOR.TEXT_X_COLOR}
        onPress={() => onChangeText('')}
      />
    )}
  </View>
);

/**
 * With minWidth 0 the input can shrink, which leaves room for the clear button beside long text.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16) },
  input: {
    flex: 1,
    minWidth: 0,
    height: '100%',
    padding: 0,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    color: TEXT_COLOR.T_333,
  },
  entered: { fontWeight: FONT_WEIGHT },
});
