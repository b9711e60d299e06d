import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, Text, View } from 'react-native';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  onSearch: (text: string) => void;
}

/** Finds houses by their community, and projects by name. "取消" shows all of them again. */
export function ShopSearch({ onSearch }: Props) {
  const [text, setText] = useState('');
  const [isFocused, setFocused] = useState(false);
  const cancel = () => {
    setText('');
    setFocused(false);
    Keyboard.dismiss();
    onSearch('');
  };
  return (
    <View style={styles.bar}>
      <SearchInput
        value={text}
        onChangeText={setText}
        onFocus={() => setFocused(true)}
        onSubmit={() => onSearch(text.trim())}
        onClear={() => onSearch('')}
        placeholder="楼盘名称"
      />
      {(isFocused || text !== '') && (
        <Pressable style={styles.cancel} onPress={cancel} accessibilityRole="button">
          <Text style={styles.text}>取消</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(16),
    backgroundColor: '#FFFFFF',
  },
  cancel: { paddingLeft: scaleSize(24), paddingVertical: scaleSize(12) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
});
