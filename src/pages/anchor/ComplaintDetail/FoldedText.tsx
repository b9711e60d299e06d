/*
 * Cuts a text of more than two lines to a box two lines high, with a button over its end that
 * opens it for as long as the component stays mounted. The text reports its height after layout,
 * and that height decides on folding; until then it is 0 and the text stands uncut.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * Both the line height of the text and the divisor of its measured height, so the two have to
 * change together.
 */
const LINE = scaleSize(50);
const LINES = 2;

/** A long text shows its beginning until the rest is asked for. */
export function FoldedText({ text = '' }: { text?: string }) {
  // The first height above 0 stays and later layouts do not replace it. A height of 3.02 lines
  // counts as 3 and folds, one of 2.04 counts as 2 and does not.
  const [height, setHeight] = useState(0);
  const [isOpen, setOpen] = useState(false);
  // Phones round the height of a line.
  const isFolded = Math.round(height / LINE) > LINES && !isOpen;
  return (
    <View style={isFolded && styles.folded}>
      <Text
        style={styles.text}
        onLayout={({ nativeEvent }) => setHeight((known) => known || nativeEvent.layout.height)}
      >
        {text}
      </Text>
      {isFolded && (
        <Pressable style={styles.more} onPress={() => setOpen(true)} accessibilityRole="button">
          <LinearGradient
            colors={['rgba(255,255,255,0.58)', '#FFFFFF']}
            start={{ x: 0, y: 0 }}
            end={{ x: 0.4, y: 0 }}
            style={StyleSheet.absoluteFill}
          />
          <Text style={styles.moreText}>更多</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  folded: { height: LINES * LINE, overflow: 'hidden' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: LINE, color: TEXT_COLOR.TITLE },
  more: { position: 'absolute', right: 0, bottom: 0, paddingLeft: scaleSize(60) },
  moreText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: LINE, color: TEXT_COLOR.THEME },
});
