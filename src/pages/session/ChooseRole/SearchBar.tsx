/*
 * Shows a rounded search field with a magnifier in front of the input. It holds no text of its
 * own: each edit goes out through onChangeText and must come back as value, and onSearch runs when
 * the keyboard submits.
 */
import Search from 'lucide-react-native/icons/search';
import { StyleSheet, View } from 'react-native';
import { FieldInput } from '@/component/PQComponent/FieldInput';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  value: string;
  onChangeText: (text: string) => void;
  onSearch: () => void;
}

export const SearchBar = ({ value, onChangeText, onSearch }: Props) => (
  <View style={styles.bar}>
    <View style={styles.box}>
      <Search size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
      <FieldInput
        value={value}
        onChangeText={onChangeText}
        placeholder="搜索"
        returnKeyType="search"
        onSubmitEditing={onSearch}
        height={scaleSize(72)}
      />
    </View>
  </View>
);

/**
 * The radius of 36 is half the height of 72, which makes the ends of the box fully round; change
 * the two together.
 */
const styles = StyleSheet.create({
  bar: {
    paddingHorizontal: scaleSize(32),
    paddingBottom: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    height: scaleSize(72),
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(36),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
});
