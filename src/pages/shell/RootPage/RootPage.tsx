/*
 * Shows a plain landing page after sign-in, with ways to sign out and to change the role. In the
 * test environment it also links to two demo pages.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { config } from '@/core/config';
import { NavigationService } from '@/core/NavigationService';
import { sessionFlagStore } from '@/core/sessionFlagStore';

export default function RootPage() {
  // Set in the render itself, so the flag stands before any effect of this page or its children
  // runs.
  sessionFlagStore.setItem('inRoot', true);
  return (
    <View style={styles.page}>
      <Text>已登录</Text>
      <Pressable onPress={() => NavigationService.resetToLoginPage()} accessibilityRole="button">
        <Text>退出登录</Text>
      </Pressable>
      <Pressable onPress={() => NavigationService.goPage({}, 'ChooseRole')} accessibilityRole="button">
        <Text>切换角色</Text>
      </Pressable>
      {config.APP_ENV === 'test' && <DemoLinks />}
    </View>
  );
}

/** The kit's demo pages, until the settings screen leads to them. */
function DemoLinks() {
  // Each string is key, label and route name at once, so it must match a registered route.
  return ['PqButton', 'PqCheckBox'].map((name) => (
    <Pressable key={name} onPress={() => NavigationService.pushPage({}, name)} accessibilityRole="button">
      <Text>{name}</Text>
    </Pressable>
  ));
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 20, backgroundColor: '#FFFFFF' },
});
