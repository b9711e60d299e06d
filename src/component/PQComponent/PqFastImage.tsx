import { StyleSheet, Text, View } from 'react-native';

/** Holds the place of a picture. */
export const PqFastImage = () => (
  <View style={styles.place}>
    <Text>index</Text>
  </View>
);

const styles = StyleSheet.create({ place: { flex: 1, alignItems: 'center', justifyContent: 'center' } });
