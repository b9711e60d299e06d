/*
 * Searches the messages by typed words or by a chosen message type. The typed text and the settled
 * keyword are kept apart: the text drives the input, the keyword drives the results. While either
 * is empty the message types are listed instead, and choosing one fills in both. The exact switch
 * is handed to the results, which load again when it changes.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import Circle from 'lucide-react-native/icons/circle';
import CircleCheck from 'lucide-react-native/icons/circle-check';
import { useEffect, useRef, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, type TextInput, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { SearchInput } from '@/component/shared/lists/SearchInput';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { WatermarkContainer } from '@/component/shared/page/WatermarkContainer';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { useSettled } from '@/core/hooks/useSettled';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { baseApi } from '@/services/baseService';
import { FoundMessages } from './FoundMessages';

/**
 * Milliseconds between mounting and focusing the input.
 */
const KEYBOARD_AFTER = 300;

/** Finds system messages of every category by words. */
export default function MessageSearch() {
  const { closeScreen } = useScreen();
  const input = useRef<TextInput>(null);
  const [text, setText] = useState('');
  const [isExact, setIsExact] = useState(false);
  // The keyword follows the trimmed text through `useSettled`, so spaces around the words make no
  // new search. `searchFor` passes a word on directly, for a submit or a chosen type.
  const [keyword, searchFor] = useSettled(text.trim());

  useEffect(() => {
    const timer = setTimeout(() => input.current?.focus(), KEYBOARD_AFTER);
    // Leaving within the 300 ms cancels the focus on an input that is gone.
    return () => clearTimeout(timer);
  }, []);

  // Both calls are needed: the results show only while the input has text, so setting the keyword
  // alone would leave the list of types on screen.
  const searchType = (name: string) => {
    setText(name);
    searchFor(name);
  };

  // The results are shown only when the text and the keyword are both non-empty. Checking the text
  // as well brings the types back as soon as the input is cleared, even while the keyword still
  // holds the last word. Input of spaces only counts as empty, because it is trimmed first.
  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <View style={styles.header}>
        <IconButton
          icon={ChevronLeft}
          label="返回"
          size={48}
          color={TEXT_COLOR.TEXT_VVI_COLOR}
          style={styles.back}
          onPress={closeScreen}
        />
        <SearchInput
          ref={input}
          style={styles.search}
          value={text}
          onChangeText={setText}
          onSubmit={() => searchFor(text.trim())}
          placeholder="搜索消息标题、内容或房源编号"
        />
      </View>
      <Pressable
        style={styles.row}
        onPress={() => setIsExact(!isExact)}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: isExact }}
        aria-checked={isExact}
      >
        <ExactMark isExact={isExact} />
        <Text style={styles.text}>精确匹配</Text>
        <Text style={styles.hint}>仅查找完整的标题或房源编号</Text>
      </Pressable>
      <DividerLine />
      <WatermarkContainer>
        {text.trim() && keyword ? (
          <FoundMessages keyword={keyword} isExact={isExact} />
        ) : (
          <MessageTypes onChoose={searchType} />
        )}
      </WatermarkContainer>
    </View>
  );
}

/**
 * Only a picture of the state: the row around it takes the press and carries the checkbox role and
 * the checked value.
 */
const ExactMark = ({ isExact }: { isExact: boolean }) => {
  const Icon = isExact ? CircleCheck : Circle;
  return (
    <View style={styles.mark}>
      <Icon size={scaleSize(36)} color={isExact ? TEXT_COLOR.THEME : TEXT_COLOR.TEXT_X_COLOR} strokeWidth={1.75} />
    </View>
  );
};

/** What messages are sent about, for those who need not type it. */
function MessageTypes({ onChoose }: { onChoose: (name: string) => void }) {
  // Nothing is listed until the types have loaded, and the area stays blank meanwhile.
  const { data: types = [] } = useLoad(() => baseApi.getSystemEnum({ type: 'messageType' }), []);
  // `handled` lets a row take the tap while the keyboard is up; by default the first tap would
  // only close the keyboard. The names serve as keys, so they have to differ from one another.
  return (
    <ScrollView keyboardShouldPersistTaps="handled">
      {types.map(({ name }) => (
        <View key={name}>
          <Pressable
            style={({ pressed }) => [styles.row, pressed && styles.pressed]}
            onPress={() => onChoose(name)}
            accessibilityRole="button"
          >
            <Text style={styles.text}>{name}</Text>
          </Pressable>
          <DividerLine type={1} />
        </View>
      ))}
    </ScrollView>
  );
}

const EDGE = scaleSize(24);

/**
 * `row` is shared by the exact switch and the message types, so a change of its height moves both.
 * The pressed background applies to the types only.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR },
  header: { flexDirection: 'row', alignItems: 'center', height: scaleSize(88), paddingRight: EDGE },
  back: { height: '100%', justifyContent: 'center', paddingHorizontal: EDGE },
  search: { height: scaleSize(72), backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  row: { flexDirection: 'row', alignItems: 'center', height: scaleSize(96), paddingHorizontal: EDGE },
  pressed: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  mark: { width: scaleSize(48), height: scaleSize(48), justifyContent: 'center' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  hint: { marginLeft: scaleSize(16), fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
