/*
 * Two small buttons of equal size, for writing a follow-up and for calling, which leave both
 * actions to the row that shows them.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { scaleSize, setSpText } from '@/core/metrics';

interface Props {
  onWrite: () => void;
  onCall: () => void;
}

/** What an agent does with a customer without opening him. */
export const RowButtons = ({ onWrite, onCall }: Props) => (
  <View style={styles.buttons}>
    <Button text="写跟进" line size="small" style={styles.button} textStyle={styles.text} onPress={onWrite} />
    <Button
      text="打电话"
      type="primary"
      line
      size="small"
      style={styles.button}
      textStyle={styles.text}
      onPress={onCall}
    />
  </View>
);

/**
 * The fixed width keeps both buttons alike, whatever their labels; longer labels would need a
 * wider value.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', gap: scaleSize(16) },
  button: { width: scaleSize(132) },
  text: { fontSize: setSpText(26) },
});
