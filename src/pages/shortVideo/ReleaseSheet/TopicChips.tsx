/*
 * Offers topics as chips under the title: a fixed one for a topic of the user's own, then up to
 * ten that are loaded once. A tap reports the topic's text, or no text for the fixed chip.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useLoad } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { shortVideoApi } from '@/services/shortVideoService';

/**
 * A missing answer or one without data becomes an empty list.
 */
const getTopics = async () => (await shortVideoApi.getShortVideoTagList({ text: '', size: 10, page: 1 }))?.data ?? [];

/** Topics that others look for; without one the user writes his own. */
export function TopicChips({ onPress }: { onPress: (content?: string) => void }) {
  const { data: labelList = [] } = useLoad(getTopics, []);
  // The handlers are wrapped so that the press event isn't passed on as the content; the fixed
  // chip must call onPress with nothing.
  return (
    <View style={styles.chips}>
      <TopicChip text="自定义标签" onPress={() => onPress()} />
      {labelList.map(({ content }) => (
        <TopicChip key={content} text={content} onPress={() => onPress(content)} />
      ))}
    </View>
  );
}

/**
 * The "#" is only drawn here; the reported content comes without it.
 */
const TopicChip = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Pressable
    style={({ pressed }) => [styles.chip, pressed && styles.pressed]}
    onPress={onPress}
    accessibilityRole="button"
  >
    <Text style={styles.text}>#{text}</Text>
  </Pressable>
);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(16), marginTop: scaleSize(20) },
  chip: {
    paddingHorizontal: scaleSize(20),
    paddingVertical: scaleSize(12),
    borderRadius: scaleSize(10),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  pressed: { opacity: 0.6 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
});
