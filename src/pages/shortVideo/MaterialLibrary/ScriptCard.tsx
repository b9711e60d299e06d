/*
 * Draws a script as a card with its title, views and tags, and tells the list how high its row is.
 * Both the drawing and the list take the height from the same function, so they cannot drift
 * apart.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { unitConversion } from '@/core/utils/money';
import type { ScriptRow } from '@/services/videoToolRecords';
import { ScriptTags } from '../parts/ScriptTags';
import { isLongTitle, scriptTitle } from '../parts/scriptTitle';

interface Props {
  script: ScriptRow;
  onPress: () => void;
}

export const ScriptCard = ({ script, onPress }: Props) => (
  <PressableCard
    style={({ pressed }) => [styles.card, { height: cardHeight(script) }, pressed && styles.pressed]}
    onPress={onPress}
  >
    <Text style={styles.title} numberOfLines={2}>
      {scriptTitle(script.scriptTitle)}
    </Text>
    <View style={styles.foot}>
      <Text style={styles.views}>{`浏览量: ${unitConversion(script.viewNumber)}`}</Text>
      <ScriptTags tagList={script.tagList} />
    </View>
  </PressableCard>
);

const GAP = scaleSize(16);

/**
 * The difference of 43 is the title's line height: a long title gets a second line. Without the
 * padding of 2 × 14 and the title, both heights leave 53 for the foot: 124 - 28 - 43 and 167 - 28
 * - 86.
 */
const cardHeight = ({ scriptTitle: title }: ScriptRow) => scaleSize(isLongTitle(title) ? 167 : 124);

/** With the space above it. */
export const scriptRowHeight = (script: ScriptRow) => cardHeight(script) + GAP;

/**
 * Reads GAP while the module loads, so GAP has to be declared above.
 */
const styles = StyleSheet.create({
  card: {
    justifyContent: 'space-between',
    marginTop: GAP,
    marginHorizontal: GAP,
    paddingVertical: scaleSize(14),
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(12),
    backgroundColor: '#FFFFFF',
  },
  pressed: { opacity: 0.7 },
  title: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, lineHeight: scaleSize(43), color: TEXT_COLOR.TITLE },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  views: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
