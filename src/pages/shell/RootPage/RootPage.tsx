import { Pressable, StyleSheet, Text, View } from 'react-native';
import { NavigationService } from '@/core/NavigationService';
import { sessionFlagStore } from '@/core/sessionFlagStore';

export default function RootPage() {
  sessionFlagStore.setItem('inRoot', true);
  return (
    <View style={styles.page}>
      <Text>已登录</Text>
      <Pressable onPress={() => NavigationService.resetToLoginPage()} accessibilityRole="button">
        <Text>退出登录</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, backgroundColor: '#FFFFFF' },
});
