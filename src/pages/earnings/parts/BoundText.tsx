import { StyleSheet, Text } from 'react-native';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** Whether there is an account that earnings go to; nothing until that is known. */
export const BoundText = ({ isBound }: { isBound?: boolean }) =>
  isBound !== undefined && <Text style={[styles.text, isBound && styles.bound]}>{isBound ? '已绑定' : '去绑定'}</Text>;

const styles = StyleSheet.create({
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_333 },
  bound: { color: TEXT_COLOR.T_999 },
});
