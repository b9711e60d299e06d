/*
 * Draws a question over a veil and runs the handler of the answer that is tapped. The box does not
 * close itself: its caller removes it from onPress or onPressOutside. Each tap on an answer first
 * puts up a clear overlay of its own for a moment, which outlives the box because it lives in the
 * overlay store.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import {
  Animated,
  Platform,
  Pressable,
  ScrollView,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { scaleSize } from '@/core/metrics';
import { PublicStyles } from '@/core/ThemeTokens';
import { AboveKeyboard } from '@/device/keyboard';
import { showOverlay } from './overlays';

interface Answer {
  text: string;
  textStyle?: StyleProp<TextStyle>;
  onPress: () => void;
}

interface Props {
  veil: string;
  /**
   * Without it a tap beside the box does nothing, yet it still does not reach the screen below.
   */
  onPressOutside?: () => void;
  style: StyleProp<ViewStyle>;
  answers: Answer[];
  answerHeight: number;
  /**
   * Read at the first drawing only; a later change has no effect.
   */
  fades?: boolean;
  /** A picture that rises above the box. */
  crest?: ReactNode;
  children: ReactNode;
}

const SECOND_TAP_WITHIN = 300;

/** Takes the second of two quick taps on an answer, which would reach what lay under the question. */
function takeSecondTap() {
  // A plain View over the whole screen is enough to stop a touch. It is destroyed by its own id,
  // so overlays opened meanwhile stay.
  const shield = showOverlay(<View style={styles.layer} />);
  setTimeout(shield.destroy, SECOND_TAP_WITHIN);
}

/** A white box in the middle of the screen, its answers side by side below the question. */
export function QuestionBox(props: Props) {
  const { veil, onPressOutside, style, answers, answerHeight, fades = false, crest, children } = props;
  // Without fading it starts at 1, and the animation below runs from 1 to 1 with nothing to see.
  const shown = useRef(new Animated.Value(fades ? 0 : 1)).current;
  useEffect(() => {
    Animated.timing(shown, { toValue: 1, duration: 150, useNativeDriver: Platform.OS !== 'web' }).start();
  }, [shown]);

  // The pressable comes first and so lies behind the box. The room around the box lets touches
  // through to it, and it is kept out of the tab order and away from screen readers.
  return (
    <Animated.View style={[styles.layer, { backgroundColor: veil, opacity: shown }]}>
      <Pressable style={styles.layer} tabIndex={-1} accessible={false} onPress={onPressOutside} />
      <AboveKeyboard style={styles.room}>
        {crest && <View style={styles.crest}>{crest}</View>}
        <View role="alertdialog" aria-modal style={[styles.box, style]}>
          <ScrollView style={styles.question} bounces={false} keyboardShouldPersistTaps="handled">
            {children}
          </ScrollView>
          <View style={PublicStyles.rowSeparator} />
          <View style={[styles.answers, { height: answerHeight }]}>
            {answers.map(({ text, textStyle, onPress }, index) => (
              <Pressable
                key={index}
                accessibilityRole="button"
                onPress={() => {
                  // The shield goes up before the handler runs, so whatever the handler opens gets
                  // a later id and lies above it, ready to be tapped.
                  takeSecondTap();
                  onPress();
                }}
                style={({ pressed }) => [styles.answer, index > 0 && styles.next, pressed && styles.pressed]}
              >
                <Text numberOfLines={1} style={textStyle}>
                  {text}
                </Text>
              </Pressable>
            ))}
          </View>
        </View>
      </AboveKeyboard>
    </Animated.View>
  );
}

/**
 * The negative margin of the crest pulls the box up under the picture, and its zIndex keeps the
 * picture in front. Answers share the width equally, with a line before each but the first.
 */
const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFillObject,
  room: { flex: 1, alignItems: 'center', justifyContent: 'center', pointerEvents: 'box-none' },
  crest: { zIndex: 1, marginBottom: scaleSize(-32) },
  box: { maxWidth: '90%', maxHeight: '90%', backgroundColor: '#FFFFFF', overflow: 'hidden' },
  // A long question scrolls, so that its answers stay in sight.
  question: { flexGrow: 0, flexShrink: 1 },
  answers: { flexDirection: 'row' },
  answer: { flex: 1, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 8 },
  next: {
    borderLeftWidth: PublicStyles.columnSeparator.width,
    borderColor: PublicStyles.columnSeparator.backgroundColor,
  },
  pressed: { backgroundColor: '#F8F9FB' },
});
