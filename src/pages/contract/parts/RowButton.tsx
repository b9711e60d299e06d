/*
 * Draws the small outlined button that a contract row uses for its action.
 */
import { StyleSheet } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { scaleSize, setSpText } from '@/core/metrics';

/** What can be done with a contract, on its row. */
export const RowButton = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Button type="primary" line size="mini" text={text} onPress={onPress} style={styles.button} textStyle={styles.text} />
);

/**
 * The height is fixed while the width follows the label plus padding, so texts of different length
 * fit without a width of their own.
 */
const styles = StyleSheet.create({
  button: { height: scaleSize(52), width: 'auto', paddingHorizontal: scaleSize(16) },
  text: { fontSize: setSpText(24) },
});
