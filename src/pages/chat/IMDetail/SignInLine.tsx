/*
 * Shows a line with a sign-in button while the store says that the chat is not connected. Pressing
 * it runs reLogin; the line follows imIsConnected alone, so it leaves when that turns true and not
 * when the button is pressed.
 */
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { useAppSelector } from '@/store/appStore';
import { useReLogin } from '../login/useReLogin';

/** Stands under the messages while the chat is disconnected. */
export function SignInLine() {
  const isConnected = useAppSelector(({ im }) => im.imIsConnected);
  const { reLogin } = useReLogin();
  // Stands after both hooks, since React needs the same hooks to run on each render.
  if (isConnected) return null;
  return (
    <View style={styles.line}>
      <Text style={styles.text}>您当前处于未登录状态，</Text>
      <Pressable onPress={reLogin} hitSlop={scaleSize(24)} accessibilityRole="button">
        <Text style={[styles.text, styles.signIn]}>登录</Text>
      </Pressable>
      <Text style={styles.text}>后可进行信息查询</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'center',
    height: scaleSize(72),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
  signIn: { color: TEXT_COLOR.THEME },
});
