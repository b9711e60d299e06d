/*
 * Shows the kit's CheckBox as list and grid, with single and multiple choice, over one set of
 * options. The single-choice grids share one state and the multiple-choice boxes another, so a tap
 * in one box shows up in its partner. The first list stands apart and is driven from outside.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { CheckBox } from '@/component/PQComponent';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { Caption, DemoPage } from '../DemoPage';

/**
 * The values run against the order of display, so what the states hold is a value, never a
 * position: 2 is 学区房, the fifth entry.
 */
const listData = [
  { label: '不限购不限购不限购不限购', value: 6 },
  { label: '唯一', value: 5 },
  { label: '满五', value: 4 },
  { label: '满二', value: 3 },
  { label: '学区房', value: 2 },
  { label: '新上房源', value: 1 },
];

export default function PqCheckBox() {
  // Shared by the plain grid and the two-column grid with the 当前角色 tag. The type admits undefined,
  // which stands for no choice.
  const [value, setValue] = useState<number | undefined>(2);
  // Feeds keyValue of the first list, which gets no handleChange. Pressing the caption sets it to
  // 4, so the choice handed to the list moves from 学区房 to 满五 without a tap on the list.
  const [listValue, setListValue] = useState(2);
  // Shared by the multiple-choice list and grid; both start empty.
  const [multipleValue, setMultipleValue] = useState<number[]>([]);

  return (
    <DemoPage title="CheckBox">
      <Pressable onPress={() => setListValue(4)}>
        <Caption
          title="类型"
          lines={[
            '类型支持 list、grid两种类型，默认为 grid。',
            '使用 multiple 控制是否多选，默认为 false。',
            '更多参数请看代码',
          ]}
        />
      </Pressable>
      <View style={styles.block}>
        <CheckBox title="列表 List" type="list" listData={listData} keyValue={listValue} />
      </View>
      <View style={styles.block}>
        <CheckBox title="网格 grid" listData={listData} value={value} handleChange={setValue} />
      </View>
      <View style={styles.block}>
        <CheckBox
          title="itemChildrenComponent"
          column={2}
          listData={listData}
          itemStyle={styles.highTile}
          itemActiveComponent={<Text style={styles.tag}>当前角色</Text>}
          value={value}
          handleChange={setValue}
        />
      </View>
      <View style={styles.block}>
        <CheckBox
          title="多选列表"
          type="list"
          multiple
          listData={listData}
          value={multipleValue}
          handleChange={setMultipleValue}
        />
      </View>
      <View style={styles.block}>
        <CheckBox title="多选网格" multiple listData={listData} value={multipleValue} handleChange={setMultipleValue} />
      </View>
    </DemoPage>
  );
}

/**
 * The tag is positioned absolutely in the tile's top right corner, so it takes no room from the
 * label.
 */
const styles = StyleSheet.create({
  block: {
    width: deviceWidth,
    padding: scaleSize(24),
    marginVertical: scaleSize(10),
    backgroundColor: '#FFFFFF',
  },
  highTile: { height: scaleSize(144) },
  tag: {
    position: 'absolute',
    top: scaleSize(8),
    right: scaleSize(8),
    padding: scaleSize(4),
    fontSize: TEXT_FONTSIZE.TEXT_12_SIZE,
    color: '#FF6010',
    backgroundColor: '#FEEFDE',
  },
});
