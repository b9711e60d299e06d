/*
 * Lets the user type a text, choose which of four kinds it belongs to, and hands both back through
 * params.searchContent before the screen closes. The keyboard's search key starts the search, and
 * so does the field losing focus, unless something beside the field was touched. Cancelling closes
 * the screen and hands nothing back. Two refs steer this: isTouched marks a blur that is to be
 * ignored, and isClosed makes the first way out the only one that counts.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import Search from 'lucide-react-native/icons/search';
import { useRef, useState } from 'react';
import { Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { headerH, StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { useScreen } from '@/core/hooks/useScreen';
import { pixelRatio, scaleSize, setSpText } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { BACKGROUND_COLOR, FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

export type SearchType = '门店' | '商圈' | '大区' | '品牌';

/**
 * Shown in this order under the box. A member added to SearchType has to be added here by hand, as
 * the compiler does not ask for it.
 */
const types: SearchType[] = ['门店', '商圈', '大区', '品牌'];

interface Params {
  /** Hears what is searched for, also when that is nothing. */
  searchContent: (text: string, type: SearchType) => void;
  searchContentText: string | null;
  typeName: SearchType | null;
}

/** What the tables of the data screen are searched by, and for. */
export default function SearchDataScreen({ params }: ScreenProps<Params>) {
  const { closeScreen, isOnTop } = useScreen();
  // The params only give the starting values, with 门店 for a null type. Later changes stay here
  // until search hands them over.
  const [typeName, setTypeName] = useState(params.typeName ?? '门店');
  const [searchContentText, setSearchContentText] = useState(params.searchContentText ?? '');
  const [isShowTypeModal, setShowTypeModal] = useState(false);
  const field = useRef<TextInput>(null);
  /** A browser ends the editing when something beside the field is touched. That means no search. */
  const isTouched = useRef(false);
  // A ref rather than state, because two events can arrive before the next render and the second
  // must already see it set.
  const isClosed = useRef(false);

  const close = () => {
    if (isClosed.current) return;
    isClosed.current = true;
    closeScreen();
  };
  // The search key can be followed by a blur, which leads here again through endEditing; the check
  // keeps searchContent from hearing the same search twice. Blanks alone are handed over as an
  // empty text.
  const search = () => {
    if (isClosed.current) return;
    params.searchContent(searchContentText.trim(), typeName);
    close();
  };
  const endEditing = () => {
    // Leaving the page by a swipe or the back key ends it, too.
    if (!isTouched.current && isOnTop()) search();
  };
  const noteTouch = () => {
    isTouched.current = true;
  };
  // Both events come before the blur, so the flag is set by the time endEditing reads it. A press
  // handler would come too late, as it runs when the finger is lifted.
  const beside = { onTouchStart: noteTouch, onPointerDown: noteTouch };
  const chooseType = (type: SearchType) => {
    setShowTypeModal(false);
    setTypeName(type);
    field.current?.focus();
    // Where the touch has left the field focused, focus() raises no onFocus. Without this line the
    // flag would stay set and the next real blur would not search.
    isTouched.current = false;
  };

  return (
    <View style={styles.page}>
      <StatusBarSpacer />
      <View style={styles.bar}>
        <View style={styles.box}>
          <View {...beside}>
            <Pressable
              style={styles.type}
              onPress={() => setShowTypeModal(!isShowTypeModal)}
              accessibilityRole="button"
              aria-expanded={isShowTypeModal}
            >
              <Text style={styles.typeText} numberOfLines={1}>
                {typeName}
              </Text>
              <ChevronDown size={scaleSize(28)} color={TEXT_COLOR.T_666} />
            </Pressable>
          </View>
          <View style={styles.line} />
          <Search size={scaleSize(32)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
          <TextInput
            ref={field}
            autoFocus
            style={styles.input}
            value={searchContentText}
            onChangeText={setSearchContentText}
            onFocus={() => {
              isTouched.current = false;
            }}
            onSubmitEditing={search}
            onBlur={endEditing}
            placeholder="搜索"
            placeholderTextColor="#999999"
            returnKeyType="search"
          />
        </View>
        <View {...beside}>
          <Pressable style={styles.cancel} onPress={close} accessibilityRole="button">
            <Text style={styles.cancelText}>取消</Text>
          </Pressable>
        </View>
      </View>
      {isShowTypeModal && (
        <View {...beside} style={styles.types}>
          {types.map((type) => (
            <Pressable key={type} style={styles.option} onPress={() => chooseType(type)} accessibilityRole="button">
              <Text style={[styles.optionText, type === typeName && styles.chosen]}>{type}</Text>
            </Pressable>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * The list of types hangs just under the box as long as headerH is the height of the spacer: a box
 * of 64 centred in a bar of 88 ends at 76, and the list starts at 78.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: scaleSize(24),
    height: scaleSize(88),
    backgroundColor: '#FFFFFF',
  },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(12),
    height: scaleSize(64),
    paddingRight: scaleSize(16),
    borderRadius: scaleSize(12),
    borderWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_DDDDDD,
  },
  type: { height: '100%', flexDirection: 'row', alignItems: 'center', gap: scaleSize(6), paddingLeft: scaleSize(20) },
  typeText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  line: { width: pixelRatio(1), height: scaleSize(28), backgroundColor: LINE_COLOR.LINE_DDDDDD },
  input: { flex: 1, minWidth: 0, height: '100%', padding: 0, fontSize: setSpText(28), color: TEXT_COLOR.TITLE },
  cancel: { paddingHorizontal: scaleSize(24), paddingVertical: scaleSize(12) },
  cancelText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  types: {
    position: 'absolute',
    top: headerH + scaleSize(78),
    left: scaleSize(24),
    width: scaleSize(180),
    borderRadius: scaleSize(12),
    backgroundColor: '#FFFFFF',
    boxShadow: '0 4px 16px rgba(0, 0, 0, 0.12)',
  },
  option: { height: scaleSize(80), justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  optionText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  chosen: { color: TEXT_COLOR.THEME, fontWeight: FONT_WEIGHT },
});
