import { Pressable, StyleSheet } from 'react-native';
import { EmptyStates } from '../lists/EmptyStates';

/** In place of a record that did not come. It stands below the header, so that the way back is free. */
export const LoadFailed = ({ onRetry }: { onRetry: () => unknown }) => (
  <Pressable style={styles.page} onPress={() => void onRetry()} accessibilityRole="button">
    <EmptyStates Type="loadingFailed" StatesText="加载失败，点击重新加载" _Flex />
  </Pressable>
);

const styles = StyleSheet.create({ page: { flex: 1 } });
