/*
 * Turns a sheet of answers into a promise. A call puts a `Choice` in the module's one slot;
 * pressing an answer records its place and starts the closing. Only when the sheet reports that it
 * has closed is the slot cleared and the promise resolved. Closing without an answer takes the
 * same path with nothing recorded.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text } from 'react-native';
import { overlaySlot } from '@/component/PQComponent/overlay/overlays';
import { useEvent } from '@/core/events';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { TitledSheet } from './TitledSheet';

const slot = overlaySlot();

/** Asks for one of a few answers; gives its place, or nothing when the sheet was closed in any other way. */
export const choose = (title: string, answers: readonly string[]) =>
  new Promise<number | undefined>((resolve) => {
    slot.show(
      <Choice
        title={title}
        answers={answers}
        onGone={(chosen) => {
          slot.clear();
          resolve(chosen);
        }}
      />,
    );
  });

interface Props {
  title: string;
  answers: readonly string[];
  onGone: (chosen?: number) => void;
}

function Choice({ title, answers, onGone }: Props) {
  const [isOpen, setOpen] = useState(true);
  // Undefined must be kept apart from 0, which is the first answer, so test the result against
  // `undefined` and not for truth.
  const [chosen, setChosen] = useState<number>();
  // The next user must not answer for this one.
  useEvent('SignedOut', () => onGone());
  return (
    <TitledSheet isOpen={isOpen} title={title} onClose={() => setOpen(false)} onClosed={() => onGone(chosen)}>
      {answers.map((answer, place) => (
        <Pressable
          key={answer}
          style={({ pressed }) => [styles.answer, pressed && styles.pressed]}
          onPress={() => {
            // Both updates land in one render, so the sheet starts to close with an `onClosed`
            // that already carries this place.
            setChosen(place);
            setOpen(false);
          }}
          accessibilityRole="button"
        >
          <Text style={styles.text}>{answer}</Text>
        </Pressable>
      ))}
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  answer: {
    alignItems: 'center',
    paddingVertical: scaleSize(30),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  pressed: { opacity: 0.6 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, color: TEXT_COLOR.TITLE },
});
