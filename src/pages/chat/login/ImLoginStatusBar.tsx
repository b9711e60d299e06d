import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { useAppSelector } from '@/store/appStore';
import { useReLogin } from './useReLogin';

interface Props {
  /** Lies over the top of a page without rows, so that it moves nothing. */
  isOverPage?: boolean;
}

/** Says that the chat is disconnected, for as long as it is, and offers to sign in again. */
export function ImLoginStatusBar({ isOverPage = false }: Props) {
  const isConnected = useAppSelector(({ im }) => im.imIsConnected);
  const isKicked = useAppSelector(({ im }) => im.isKicked);
  const { reLogin } = useReLogin();
  if (isConnected) return null;

  return (
    <View style={[styles.bar, isOverPage && styles.overPage]}>
      <Text style={styles.text}>
        {isKicked ? '您的聊天账号已在其他设备登录' : '您当前处于未登录状态，登录后可进行信息查询'}
      </Text>
      <Pressable onPress={reLogin} accessibilityRole="button" style={styles.signIn}>
        <Text style={[styles.text, styles.signInText]}>立即登录</Text>
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignItems: 'center', width: '100%', height: scaleSize(160), paddingTop: scaleSize(48) },
  overPage: { position: 'absolute', top: 0, left: 0, zIndex: 1 },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(40), color: TEXT_COLOR.T_666 },
  signIn: { padding: scaleSize(24), marginTop: -scaleSize(12) },
  signInText: { color: TEXT_COLOR.THEME },
});
