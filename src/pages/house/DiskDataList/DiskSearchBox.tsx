/*
 * Lets the user type a search text in a box that slides in from the top, and hands it to onSearch
 * when it closes. The typed text stays local until then, so the list does not react to single
 * letters.
 */
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, type TextInput, View } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { scaleSize, setSpText, windowSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  isOpen: boolean;
  text: string;
  /** However the box closes, the list searches for what stands in it. */
  onSearch: (text: string) => void;
}

export function DiskSearchBox({ isOpen, text, onSearch }: Props) {
  const input = useRef<TextInput>(null);
  const [typed, setTyped] = useState(text);
  const [wasOpen, setWasOpen] = useState(isOpen);
  // Compares with the last render to catch the moment of opening. The field then starts with the
  // text that applies, not with what an earlier visit left in it.
  if (wasOpen !== isOpen) {
    setWasOpen(isOpen);
    if (isOpen) setTyped(text);
  }
  // Submitting and "取消" both end here. Spaces at the ends are cut, so "  abc " searches for "abc".
  const search = () => onSearch(typed.trim());

  // When the box closes by itself, isOpen is still true and onClosed has to search. After a search
  // that made the parent close it, isOpen is false and no second search follows.
  return (
    <PQModalBox
      isOpen={isOpen}
      onOpened={() => input.current?.focus()}
      onClosed={() => isOpen && search()}
      position="top"
      entry="top"
      coverScreen
      style={{ height: windowSize().height }}
      contentView={
        <>
          <StatusBarSpacer />
          <View style={styles.bar}>
            <SearchInput
              ref={input}
              value={typed}
              onChangeText={setTyped}
              onSubmit={search}
              placeholder="请输入楼盘名称、房源编号"
            />
            <Pressable style={styles.cancel} onPress={search} accessibilityRole="button">
              <Text style={styles.cancelText}>取消</Text>
            </Pressable>
          </View>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: scaleSize(88), paddingLeft: scaleSize(24) },
  cancel: { height: '100%', justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  cancelText: { fontSize: setSpText(28), color: TEXT_COLOR.TITLE },
});
