/*
 * Lists three houses as rows with an edit and a delete action, where deleting only shortens the
 * local list.
 */
import { useState } from 'react';
import { StyleSheet, Text } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { DELETE_COLOR, SwipeRow } from '@/component/shared/lists/SwipeRow';
import { useOpenRow } from '@/component/shared/lists/useOpenRow';
import { scaleSize } from '@/core/metrics';

export function SwipeRowDemo() {
  // The name is both the React key and what deletion compares, so names must be unique.
  const [houses, setHouses] = useState(['湖滨四季花园', '星湖国际', '水巷邻里']);
  // One object shared by all the rows, not one per row.
  const openRow = useOpenRow();
  return houses.map((house) => (
    <SwipeRow
      key={house}
      openRow={openRow}
      onPress={() => Toast.show(house)}
      actions={[
        { text: '编辑', onPress: () => Toast.show('编辑') },
        { text: '删除', color: DELETE_COLOR, onPress: () => setHouses(houses.filter((other) => other !== house)) },
      ]}
    >
      <Text style={styles.row}>{house}</Text>
    </SwipeRow>
  ));
}

const styles = StyleSheet.create({ row: { padding: scaleSize(32), backgroundColor: '#FFFFFF' } });
