/*
 * Draws the bar in which a message is typed and sent, with a picture or emoji panel under it. The
 * parent holds which panel was asked for, and this component shows it only while the keyboard is
 * closed. The typed text is read from the store when it is sent, together with the connection
 * state and the session. Focusing the input clears the asked panel, so focus and panel calls have
 * to keep their order.
 */
import CirclePlus from 'lucide-react-native/icons/circle-plus';
import Keyboard from 'lucide-react-native/icons/keyboard';
import Smile from 'lucide-react-native/icons/smile';
import { Platform, Pressable, StyleSheet, Text, TextInput, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { growing } from '@/component/PQComponent/TextArea';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { useKeyboardOpen } from '@/device/keyboard';
import { useBackKey } from '@/device/useBackKey';
import { imActions } from '@/im/imActions';
import type { SessionInfo } from '@/im/imReducer';
import { TEXT_TYPE } from '@/im/messageTypes';
import { appStore, useAppDispatch, useAppSelector } from '@/store/appStore';
import { EmojiPanel } from '../emoji/EmojiPanel';
import { PicturePanel } from './PicturePanel';
import { NOT_SIGNED_IN, TEXT_LIMIT } from './rules';
import { useMessageText } from './useMessageText';

export type ComposerPanel = 'pictures' | 'emoji';

interface Props {
  /** What was asked for; it opens once the keyboard is gone. */
  panel?: ComposerPanel;
  /**
   * Called without a value to close the panel.
   */
  onPanel: (panel?: ComposerPanel) => void;
  scrollToNewest: () => void;
}

/** Where a message is written; pictures and emoji open under it, in place of the keyboard. */
export function Composer({ panel: asked, onPanel, scrollToNewest }: Props) {
  const dispatch = useAppDispatch();
  // While this is false, a transparent button covers the whole bar, so that a tap on it shows the
  // notice instead of reaching the input or the keys.
  const isConnected = useAppSelector(({ im }) => im.imIsConnected);
  const { text, insert, removeLast, input, inputProps } = useMessageText();
  // `asked` may already be set while the keyboard is still open; holding it back until then keeps
  // the two from taking up space together.
  const panel = useKeyboardOpen() ? undefined : asked;

  // Pressing the key of the open panel closes it, and pressing the other key switches: with
  // 'emoji' asked and the input not focused, 'emoji' gives undefined and 'pictures' gives
  // 'pictures'.
  const toggle = (wanted: ComposerPanel) => {
    scrollToNewest();
    // Has to be read before the blur below, which would make it false. Someone who was writing
    // wants the panel opened, even if the same one is still asked for.
    const isWriting = input.current?.isFocused();
    input.current?.blur();
    onPanel(isWriting || asked !== wanted ? wanted : undefined);
  };
  // Tells whether the key was used up: true when a panel was there to close, false otherwise.
  useBackKey(() => {
    if (panel) onPanel(undefined);
    return Boolean(panel);
  });

  const send = () => {
    // Taken from the store at the time of the press; the `text` of this render only colours the
    // button.
    const { inputText, imIsConnected, sessionInfo } = appStore.getState().im;
    // A message of nothing but white space is dropped without a notice. Other text is sent as
    // typed, with its outer spaces.
    if (!inputText.trim()) return;
    // A text of exactly TEXT_LIMIT passes. The length counts UTF-16 units, so many emoji count as
    // two or more.
    if (inputText.length > TEXT_LIMIT) return Toast.show('发送失败，消息长度不能超过200个字符！');
    if (!imIsConnected) return Toast.show(NOT_SIGNED_IN);
    dispatch(imActions.sendMsg({ msgType: TEXT_TYPE, msg: inputText }, sessionInfo as SessionInfo));
    scrollToNewest();
    // With a panel open the focus is left alone, since onFocus would close the panel and an emoji
    // writer would lose it after each message.
    if (!panel) input.current?.focus();
  };

  return (
    <View>
      <View style={styles.bar}>
        <Key label="更多" icon={CirclePlus} onPress={() => toggle('pictures')} />
        {panel === 'emoji' ? (
          <Key label="键盘" icon={Keyboard} onPress={() => input.current?.focus()} />
        ) : (
          <Key label="表情" icon={Smile} onPress={() => toggle('emoji')} />
        )}
        <TextInput
          ref={input}
          {...inputProps}
          onFocus={() => onPanel(undefined)}
          multiline
          numberOfLines={Platform.OS === 'web' ? 1 : undefined}
          maxLength={TEXT_LIMIT}
          placeholder="发送消息给TA"
          placeholderTextColor={TEXT_COLOR.T_999}
          underlineColorAndroid="transparent"
          style={[styles.input, growing]}
        />
        <Pressable
          {...keepsFocus}
          onPress={send}
          style={({ pressed }) => [styles.send, text.trim() !== '' && styles.ready, pressed && styles.pressed]}
          accessibilityRole="button"
        >
          <Text style={styles.sendText}>发送</Text>
        </Pressable>
        {!isConnected && (
          <Pressable
            style={StyleSheet.absoluteFill}
            onPress={() => Toast.show(NOT_SIGNED_IN)}
            accessibilityRole="button"
            accessibilityLabel={NOT_SIGNED_IN}
          />
        )}
      </View>
      {panel && <View style={styles.line} />}
      {panel === 'pictures' && <PicturePanel onSent={scrollToNewest} />}
      {panel === 'emoji' && <EmojiPanel pressEmoji={({ data }) => insert(data)} pressDelete={removeLast} />}
    </View>
  );
}

/**
 * Only the icon is drawn, so the label is all that a screen reader has to name the key by.
 */
function Key({ label, icon, onPress }: { label: string; icon: PictureSource; onPress: () => void }) {
  return (
    <Pressable
      onPress={onPress}
      style={({ pressed }) => pressed && styles.pressed}
      accessibilityRole="button"
      accessibilityLabel={label}
    >
      <Picture source={icon} style={styles.key} color={TEXT_COLOR.T_333} />
    </Pressable>
  );
}

/**
 * Height of the keys, of the send button and of an input with one line, which keeps them level in
 * the bar.
 */
const ROW = scaleSize(72);
/**
 * Before scaling, the padding is (72 - 40) / 2 = 16 above and below, which centres a single line.
 * The input grows to 72 + 3 * 40 = 192, four lines, and scrolls beyond that.
 */
const LINE = scaleSize(40);

/** A browser takes the focus away from the input before the tap arrives, and its keyboard would close and open. */
const keepsFocus = Platform.OS === 'web' && { onMouseDown: (event: Event) => event.preventDefault() };

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    minHeight: scaleSize(104),
    paddingHorizontal: scaleSize(16),
    paddingVertical: scaleSize(16),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  key: { width: ROW, height: ROW, padding: scaleSize(10) },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: ROW,
    maxHeight: ROW + 3 * LINE,
    marginLeft: scaleSize(8),
    paddingHorizontal: scaleSize(20),
    paddingTop: (ROW - LINE) / 2,
    paddingBottom: (ROW - LINE) / 2,
    borderRadius: scaleSize(16),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: LINE,
    color: TEXT_COLOR.TITLE,
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  send: {
    height: ROW,
    justifyContent: 'center',
    marginLeft: scaleSize(16),
    paddingHorizontal: scaleSize(24),
    borderRadius: scaleSize(16),
    backgroundColor: TEXT_COLOR.T_CCC,
  },
  ready: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_COLOR },
  sendText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_FFF },
  pressed: { opacity: 0.7 },
  line: { height: pixelRatio(1), backgroundColor: LINE_COLOR.LINE_EEEEEE },
});
