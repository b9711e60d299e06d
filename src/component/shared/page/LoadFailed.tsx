import { Pressable, StyleSheet } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { EmptyStates } from '../lists/EmptyStates';

/** In place of a record that did not come. It stands below the header, so that the way back is free. */
export const LoadFailed = ({ onRetry }: { onRetry: () => unknown }) => (
  <Pressable style={styles.page} onPress={() => void onRetry()} accessibilityRole="button">
    <EmptyStates Type="loadingFailed" StatesText="加载失败，点击重新加载" _Flex />
  </Pressable>
);

/** In a page that scrolls there is no room to fill. */
const styles = StyleSheet.create({ page: { flex: 1, minHeight: scaleSize(800) } });
