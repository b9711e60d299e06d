import CircleAlert from 'lucide-react-native/icons/circle-alert';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * An empty string counts as no level, just like null. It is made a Boolean before the button is
 * chosen, because React Native can't render a bare string outside a Text.
 */
interface Props {
  level?: string | null;
  onExplain: () => void;
}

/** The level of a project, with the offer to explain it. */
export const LevelText = ({ level, onExplain }: Props) => (
  <View style={styles.level}>
    <Text style={[styles.text, level && styles.known]} numberOfLines={1}>
      {level || '暂无数据'}
    </Text>
    {Boolean(level) && (
      <Pressable onPress={onExplain} hitSlop={12} accessibilityRole="button" accessibilityLabel="等级说明">
        <CircleAlert size={scaleSize(28)} color={TEXT_COLOR.T_999} strokeWidth={1.75} />
      </Pressable>
    )}
  </View>
);

/**
 * Text and container may shrink, so a long level is cut to one line and leaves room for the
 * button.
 */
const styles = StyleSheet.create({
  level: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  text: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_333 },
  known: { color: TEXT_COLOR.THEME },
});
