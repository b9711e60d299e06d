import { Pressable, StyleSheet } from 'react-native';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { useRowEdge } from './rowEdge';

/** The icon at the right end of a form row; without an action of its own it belongs to the row. */
export function FormRowIcon({ icon, onPress }: { icon: PictureSource; onPress?: () => void }) {
  const marginRight = useRowEdge();
  const picture = <Picture source={icon} style={[styles.icon, { marginRight }]} color={TEXT_COLOR.T_999} />;
  if (!onPress) return picture;
  return (
    <Pressable onPress={() => onPress()} hitSlop={scaleSize(16)} accessibilityRole="button">
      {picture}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  icon: { width: scaleSize(48), height: scaleSize(48), padding: scaleSize(6) },
});
