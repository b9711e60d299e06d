/*
 * Turns a record of texts and handlers into a column of buttons in the record's order; each text
 * is also the React key, which a record keeps unique.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent';
import { scaleSize } from '@/core/metrics';

/** Buttons one below the other, by their texts. */
export const Buttons = ({ actions }: { actions: Record<string, () => void> }) => (
  <View style={styles.buttons}>
    {Object.entries(actions).map(([text, onPress]) => (
      <Button key={text} text={text} onPress={onPress} style={styles.wide} />
    ))}
  </View>
);

const styles = StyleSheet.create({ buttons: { gap: scaleSize(24), padding: scaleSize(24) }, wide: { width: 'auto' } });
