import { useRef } from 'react';
import { Pressable, StyleSheet, Text, type TextInput, View } from 'react-native';
import { PQModalBox } from '@/component/PQComponent/PQModalBox';
import { usePending } from '@/core/hooks/usePending';
import { scaleSize, setSpText } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { StatusBarSpacer } from '../page/StatusBarSpacer';
import { SearchInput } from './SearchInput';

interface Props {
  isOpen: boolean;
  placeholder: string;
  /** What the field opens with. */
  text: string;
  /** The search key; the list closes the layer. */
  onSearch: (text: string) => void;
  /** The cross in the field, where it ends the search at once; the layer stays open. */
  onClear?: () => void;
  /** "取消", the back key or a tap beside the field. Whether the list keeps what was typed is its own affair. */
  onCancel: (typed: string) => void;
  /** The back key or a tap beside the field, where they do something else than "取消". */
  onDismiss?: () => void;
}

/** The search field over a list. */
export function SearchLayer({ isOpen, placeholder, text, onSearch, onClear, onCancel, onDismiss }: Props) {
  const input = useRef<TextInput>(null);
  const [typed, setTyped] = usePending(isOpen, text);
  const cancel = () => onCancel(typed.trim());
  const dismiss = onDismiss ?? cancel;

  return (
    <PQModalBox
      isOpen={isOpen}
      onOpened={() => input.current?.focus()}
      onClosed={() => isOpen && dismiss()}
      position="top"
      entry="top"
      coverScreen
      animationDuration={200}
      contentView={
        <>
          <StatusBarSpacer />
          <View style={styles.bar}>
            <SearchInput
              ref={input}
              value={typed}
              onChangeText={setTyped}
              onSubmit={() => onSearch(typed.trim())}
              onClear={onClear}
              placeholder={placeholder}
            />
            <Pressable style={styles.cancel} onPress={cancel} accessibilityRole="button">
              <Text style={styles.cancelText}>取消</Text>
            </Pressable>
          </View>
        </>
      }
    />
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: scaleSize(104), paddingLeft: scaleSize(24) },
  cancel: { height: '100%', justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  cancelText: { fontSize: setSpText(28), color: TEXT_COLOR.TITLE },
});
