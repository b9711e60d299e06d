/*
 * Draws the fixed instruction for a meeting: a pill as heading and three numbered steps below it.
 * It takes no props and holds no state, so the wording changes only with the code.
 */
import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/**
 * Nested inside a step's Text, it runs on within the sentence, wraps with it and takes over its
 * size and line height; only the colour differs.
 */
const Mark = ({ children }: { children: string }) => <Text style={styles.mark}>{children}</Text>;

/** What agent and owner do. */
export const InterviewSteps = () => (
  <View style={styles.steps}>
    <Text style={styles.pill}>面访步骤</Text>
    <Text style={styles.step}>
      1、引导业主打开“<Mark>Pelqo找房</Mark>”APP；
    </Text>
    <Text style={styles.step}>
      2、确保业主登录手机号和房源基础信息维护的手机号为<Mark>同一号码</Mark>；
    </Text>
    <Text style={styles.step}>
      3、打开<Mark>APP-扫一扫</Mark>，完成面访；
    </Text>
  </View>
);

/**
 * Read only when a component renders, so it may stand below the components that use it.
 */
const styles = StyleSheet.create({
  steps: { alignSelf: 'stretch', gap: scaleSize(12) },
  pill: {
    alignSelf: 'center',
    marginBottom: scaleSize(8),
    paddingHorizontal: scaleSize(28),
    borderRadius: scaleSize(28),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    lineHeight: scaleSize(56),
    color: TEXT_COLOR.THEME,
    backgroundColor: '#EAF2FD',
  },
  step: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(44), color: TEXT_COLOR.T_666 },
  mark: { color: TEXT_COLOR.TEXT_FF6010_COLOR },
});
