/*
 * Shows the reasons for giving up an order as radio buttons. It keeps the chosen one itself, to
 * draw the mark, and reports each press to the parent through `onChange`.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ChosenMark } from '@/component/shared/forms/ChosenMark';
import { scaleSize } from '@/core/metrics';
import { GIVE_UP, type GiveUpType } from '@/core/surveyStatus';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { showGiveUpReason } from '@/core/utils/houseDictionaries';

/**
 * The order on the screen. The first entry is also the one marked at the start, so reordering
 * changes the default.
 */
const reasons = [GIVE_UP.ownerAway, GIVE_UP.ownerSilent, GIVE_UP.sold, GIVE_UP.other];

/** Why an order is given up; the first reason is chosen. */
export function GiveUpReasons({ onChange }: { onChange: (reason: GiveUpType) => void }) {
  // `onChange` is not called for this first value. A parent that needs a reason before any press
  // must start with the same one, `GIVE_UP.ownerAway`.
  const [chosen, choose] = useState<GiveUpType>(reasons[0]);
  return (
    <View style={styles.box} accessibilityRole="radiogroup">
      <Text style={styles.title}>请选择退单原因</Text>
      {reasons.map((reason) => (
        <Pressable
          key={reason}
          style={styles.row}
          onPress={() => {
            choose(reason);
            onChange(reason);
          }}
          accessibilityRole="radio"
          aria-checked={reason === chosen}
        >
          <Text style={styles.text}>{showGiveUpReason(reason)}</Text>
          <ChosenMark isChosen={reason === chosen} />
        </Pressable>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { paddingHorizontal: scaleSize(40), paddingTop: scaleSize(40), paddingBottom: scaleSize(20) },
  title: {
    marginBottom: scaleSize(12),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_16_SIZE,
    fontWeight: '600',
    color: TEXT_COLOR.TITLE,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: scaleSize(88) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
});
