/*
 * Shows note templates as a wrapping row of chips, one of which can be marked as chosen. The chips
 * are measured after layout, and when they turn out too tall the block folds itself and offers an
 * arrow. The caller holds the choice and is told of it by place, while folding is kept here.
 */
import ChevronDown from 'lucide-react-native/icons/chevron-down';
import ChevronUp from 'lucide-react-native/icons/chevron-up';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { FollowUpTemplate } from '@/services/houseRecords';

interface Props {
  templates: FollowUpTemplate[];
  /** Its place among them. */
  chosen?: number;
  onChoose: (place: number) => void;
  /**
   * Called after a press on the arrow, for folding and unfolding alike, but not when the block
   * folds by itself.
   */
  onFold?: () => void;
}

/**
 * Up to this height the chips stay open and there is no arrow.
 */
const TALL = scaleSize(212);
/**
 * Less than TALL, so folding always hides a part of what was too tall.
 */
const FOLDED = scaleSize(166);

/** The templates of a note by name; many of them fold away. */
export function TemplateChips({ templates, chosen, onChoose, onFold }: Props) {
  // The greatest height measured so far; 0 before the first layout.
  const [tallest, setTallest] = useState(0);
  const [isFolded, setFolded] = useState(false);
  if (!templates.length) return null;

  // Measures the inner view, which keeps its full height while the outer one clips it. With
  // scaleSize left aside, chips of 300 exceed 212, so the block folds to min(166, 300) = 166 and
  // the arrow appears.
  const measure = (height: number) => {
    // Only growth counts. A layout pass at a known height must not fold the block again after the
    // user has opened it.
    if (height <= tallest) return;
    setTallest(height);
    if (height > TALL) setFolded(true);
  };
  const fold = () => {
    setFolded(!isFolded);
    onFold?.();
  };
  // Points to what a press will do: down to unfold, up to fold.
  const Arrow = isFolded ? ChevronDown : ChevronUp;

  return (
    <View>
      <View style={isFolded && { height: Math.min(FOLDED, tallest), overflow: 'hidden' }}>
        <View style={styles.chips} onLayout={({ nativeEvent }) => measure(nativeEvent.layout.height)}>
          {templates.map(({ name }, place) => (
            <Pressable
              key={place}
              style={[styles.chip, place === chosen && styles.chosen]}
              onPress={() => onChoose(place)}
              accessibilityRole="button"
              aria-selected={place === chosen}
            >
              <Text style={[styles.text, place === chosen && styles.chosenText]}>{name}</Text>
            </Pressable>
          ))}
        </View>
      </View>
      {tallest > TALL && (
        <Pressable
          style={styles.fold}
          onPress={fold}
          accessibilityRole="button"
          accessibilityLabel={isFolded ? '展开' : '收起'}
        >
          <Arrow size={scaleSize(36)} color={TEXT_COLOR.T_999} />
        </Pressable>
      )}
    </View>
  );
}

/**
 * The place in the list is key and choice at once, so two templates may share a name. When nothing
 * is chosen, undefined equals no place and every chip keeps the plain look.
 */
const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(20), paddingVertical: scaleSize(12) },
  chip: {
    height: scaleSize(60),
    justifyContent: 'center',
    paddingHorizontal: scaleSize(24),
    borderWidth: pixelRatio(2),
    borderRadius: scaleSize(8),
    borderColor: '#DDDDDD',
    backgroundColor: '#FFFFFF',
  },
  chosen: { borderColor: '#337DE0', backgroundColor: '#E4F1FF' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  chosenText: { color: TEXT_COLOR.THEME },
  fold: { alignItems: 'center', paddingVertical: scaleSize(8) },
});
