/*
 * Lays out a page around one text field: a gradient on top, the box drawn over its foot, two
 * buttons of equal width, and below them what the caller adds. The text stays with the caller,
 * which passes value and onChangeText through input, while the page fixes how the field behaves.
 * The header is rendered last, transparent and positioned absolutely, so it lies over the content
 * and takes no room in it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Keyboard, ScrollView, StyleSheet, TextInput, type TextInputProps, View } from 'react-native';
import { Button, type ButtonProps } from '@/component/PQComponent/Button';
import { Header } from '@/component/PQComponent/Header';
import { useRoomBelow } from '@/component/shared/page/PageFooter';
import { useScreen } from '@/core/hooks/useScreen';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { AboveKeyboard } from '@/device/keyboard';

/**
 * Only text and press are left to the caller; the page sets type and style, so that the pair looks
 * alike in every tool.
 */
type ToolButton = Pick<ButtonProps, 'text' | 'onPress'>;

interface Props {
  title: string;
  rightTitle?: string;
  rightClick?: () => void;
  /**
   * Spread first on the TextInput, so the page's own props after it win. The title doubles as the
   * field's spoken label.
   */
  input: Pick<TextInputProps, 'value' | 'onChangeText' | 'placeholder' | 'maxLength'>;
  /** Within the box, at its foot. */
  inBox?: ReactNode;
  /** Below the box: beside it stands the main one. */
  sideButton: ToolButton;
  mainButton: ToolButton;
  /** With something below the buttons the page scrolls. */
  scroll?: boolean;
  children?: ReactNode;
}

/** A tool for one text, in a box that lies over the foot of a picture. */
export function TextToolPage({ title, rightTitle, rightClick, input, scroll = false, children, ...props }: Props) {
  const { closeScreen } = useScreen();
  const paddingBottom = useRoomBelow({}, scroll);
  // The ScrollView is there even when scroll is false and only stops moving. With taps "handled",
  // a button reacts to the first tap while the keyboard is open, where otherwise that tap would
  // just close the keyboard.
  return (
    <AboveKeyboard style={styles.page}>
      <ScrollView
        scrollEnabled={scroll}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={{ paddingBottom }}
        showsVerticalScrollIndicator={false}
      >
        <LinearGradient colors={GROUND} style={styles.picture} />
        <View style={styles.box}>
          <TextInput
            {...input}
            multiline
            blurOnSubmit
            // Without it a browser starts a new line as well.
            onSubmitEditing={Keyboard.dismiss}
            placeholderTextColor={TEXT_COLOR.T_999}
            underlineColorAndroid="transparent"
            accessibilityLabel={title}
            style={styles.input}
          />
          {props.inBox}
        </View>
        <View style={styles.buttons}>
          <Button type="primary" line {...props.sideButton} style={styles.button} />
          <Button type="primary" {...props.mainButton} style={styles.button} />
        </View>
        {children}
      </ScrollView>
      <Header
        title={title}
        backClick={closeScreen}
        rightTitle={rightTitle}
        rightClick={rightClick}
        hideUnderLine
        LeftViewStyle={styles.side}
        RightViewStyle={styles.side}
        statusBarContainStyle={styles.clear}
        containStyle={styles.clear}
        style={styles.header}
      />
    </AboveKeyboard>
  );
}

/**
 * Ends in the page's background colour, so the picture runs into the page without a visible edge.
 */
const GROUND = ['#BDD7F9', '#DDEAFC', BACKGROUND_COLOR.BACKGROUND_VI_COLOR] as const;

/**
 * The picture keeps a ratio of 750 to 350, so a width of 375 gives a height of 175. The negative
 * top margin pulls the box up over it. In the button width, 72 is the padding on both sides plus
 * the gap, three times 24; changing one of those means changing this sum, or the pair no longer
 * fills the row.
 */
const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR },
  header: { position: 'absolute', top: 0, left: 0, right: 0 },
  clear: { backgroundColor: 'transparent' },
  side: { width: scaleSize(128), marginRight: 0 },
  picture: { height: deviceWidth / (750 / 350) },
  box: {
    height: scaleSize(320),
    marginTop: -scaleSize(150),
    marginHorizontal: scaleSize(24),
    padding: scaleSize(24),
    borderRadius: scaleSize(20),
    backgroundColor: '#FFFFFF',
  },
  input: {
    flex: 1,
    padding: 0,
    fontSize: TEXT_FONTSIZE.TEXT_15_SIZE,
    lineHeight: TEXT_FONTSIZE.TEXT_15_SIZE * 1.6,
    color: TEXT_COLOR.TITLE,
    textAlignVertical: 'top',
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
  buttons: { flexDirection: 'row', gap: scaleSize(24), padding: scaleSize(24) },
  button: { width: (deviceWidth - scaleSize(72)) / 2 },
});
