/*
 * Draws a circle whose tick depends on isChosen alone; it handles no taps, so the row around it
 * must.
 */
import Check from 'lucide-react-native/icons/check';
import { StyleSheet, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  isChosen: boolean;
  /** The choice cannot be changed. */
  isFixed?: boolean;
}

/** The round mark of a row that can be chosen. */
export const ChosenMark = ({ isChosen, isFixed = false }: Props) => (
  <View style={[styles.mark, isChosen && styles.chosen, isFixed && styles.fixed]}>
    {isChosen && <Check size={scaleSize(28)} color={TEXT_COLOR.T_FFF} strokeWidth={3} />}
  </View>
);

/**
 * Later entries win in the style array: a fixed mark takes the fixed colours whether chosen or
 * not, and only the tick still tells the two apart. With its margin the mark takes up 40 + 2 × 4 =
 * 48 units each way.
 */
const styles = StyleSheet.create({
  mark: {
    width: scaleSize(40),
    height: scaleSize(40),
    margin: scaleSize(4),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(20),
    borderWidth: scaleSize(3),
    borderColor: TEXT_COLOR.T_CCC,
  },
  chosen: { borderColor: TEXT_COLOR.THEME, backgroundColor: TEXT_COLOR.THEME },
  fixed: { borderColor: TEXT_COLOR.TEXT_X_COLOR, backgroundColor: TEXT_COLOR.TEXT_X_COLOR },
});
