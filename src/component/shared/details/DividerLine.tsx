import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { pixelRatio, scaleSize } from '@/core/metrics';

interface Props {
  /** 0: full width; 1: clear at both ends; 2: shorter still at the right. */
  type?: number;
  style?: StyleProp<ViewStyle>;
}

/** The hairline between rows. */
export const DividerLine = ({ type = 0, style }: Props) => (
  <View style={styles.ground}>
    <View style={[styles.line, type === 1 && styles.inset, type === 2 && styles.shorter, style]} />
  </View>
);

const styles = StyleSheet.create({
  ground: { alignSelf: 'stretch', backgroundColor: '#FFFFFF' },
  line: { height: pixelRatio(1), backgroundColor: '#EEEEEE' },
  inset: { marginLeft: scaleSize(24), marginRight: scaleSize(24) },
  shorter: { marginLeft: scaleSize(24), marginRight: scaleSize(72) },
});
