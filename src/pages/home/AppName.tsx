import { StyleSheet, Text } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** Six Chinese letters would touch the names beside them. */
export const isLongName = (name: string) => /[\u4E00-\u9FFF]{6}/.test(name);

/** Below an application's icon; a long one has a second line. */
export const AppName = ({ name }: { name: string }) => (
  <Text style={[styles.name, isLongName(name) && styles.long]} numberOfLines={2}>
    {name}
  </Text>
);

const styles = StyleSheet.create({
  name: {
    marginTop: scaleSize(8),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: TEXT_COLOR.T_333,
  },
  /** Four letters to a line, as in most names. */
  long: { width: 4.5 * TEXT_FONTSIZE.TEXT_12_SIZE },
});
