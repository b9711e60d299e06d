/*
 * Shows the kit's Button in its types, sizes, outlined, disabled and icon forms. The page is
 * driven by data: each block becomes a caption followed by a wrapping row of buttons, and each
 * button entry is spread onto Button as its props. Adding a sample therefore means adding an
 * entry, not markup.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import Plus from 'lucide-react-native/icons/plus';
import X from 'lucide-react-native/icons/x';
import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/component/PQComponent';
import { scaleSize } from '@/core/metrics';
import { Caption, DemoPage } from '../DemoPage';

/**
 * One section of the page. The title doubles as the React key, so no two blocks may share one.
 */
interface Block {
  title: string;
  lines: string[];
  /**
   * Taken from Button itself, so a sample with a prop or value that Button doesn't accept fails to
   * compile. Each text is a key within its row and must be unique there, though 默认 may return in
   * another block.
   */
  buttons: ComponentProps<typeof Button>[];
}

/**
 * Disabling appears in two forms: as the type 'disabled' in the first block, and as the disabled
 * flag in the fourth, where the button keeps its own type and colour settings.
 */
const blocks: Block[] = [
  {
    title: '按钮类型',
    lines: ['按钮支持 default、primary、info、warning、danger 五种类型，默认为 default。'],
    buttons: [
      { text: '默认', type: 'default' },
      { text: '主要', type: 'primary' },
      { text: '危险', type: 'danger' },
      { text: '警告', type: 'warning' },
      { text: 'success', type: 'success' },
      { text: '禁用', type: 'disabled' },
    ],
  },
  {
    title: '按钮尺寸',
    lines: [
      '支持 large、normal、small、mini 四种尺寸，默认为 normal。可自定义尺寸',
      '宽度默认：100% 需要自定义按钮宽度',
    ],
    buttons: [
      { text: '大号按钮', type: 'default', size: 'large' },
      { text: '普通', type: 'primary', size: 'normal' },
      { text: '中型', type: 'danger', size: 'small' },
      { text: '迷你', type: 'warning', size: 'mini' },
    ],
  },
  {
    title: '线条类型',
    lines: ['通过 line 属性将按钮设置为线条类型按钮，按钮的文字为按钮颜色，背景为白色。'],
    buttons: [
      { text: '默认', type: 'default', line: true },
      { text: '主要', type: 'primary', size: 'normal', line: true },
      { text: '危险', type: 'danger', size: 'small', line: true },
      { text: '警告', type: 'warning', size: 'mini', line: true },
    ],
  },
  {
    title: '禁用状态',
    lines: ['通过 disabled 属性来禁用按钮，禁用状态下按钮不可点击。'],
    buttons: [
      { text: '默认', type: 'default', line: true, disabled: true },
      { text: '主要', type: 'primary', size: 'normal', disabled: true },
      { text: '危险', type: 'danger', size: 'small', line: true, disabled: true },
      { text: '警告', type: 'warning', size: 'mini', line: true, disabled: true },
    ],
  },
  {
    title: '按钮图标',
    lines: ['通过 icon 属性设置按钮图标，支持 Icon 组件里的所有图标，也可以传入图标 URL。'],
    buttons: [
      { text: '新增', type: 'primary', icon: Plus },
      { text: '删除', type: 'danger', size: 'small', icon: X, style: { width: scaleSize(160) } },
      { text: '警告', type: 'warning', size: 'mini', icon: CircleAlert, style: { width: scaleSize(110) } },
    ],
  },
];

/**
 * The style prop comes after the spread, so it replaces the entry's style and has to merge it back
 * in. The entry's style stands last in the array and wins: 删除 keeps the shared margins and adds
 * its width of scaleSize(160).
 */
export default function PqButton() {
  return (
    <DemoPage title="Button">
      {blocks.map(({ title, lines, buttons }) => (
        <View key={title}>
          <Caption title={title} lines={lines} />
          <View style={styles.row}>
            {buttons.map((button) => (
              <Button key={button.text} {...button} style={[styles.button, button.style]} />
            ))}
          </View>
        </View>
      ))}
    </DemoPage>
  );
}

/**
 * Buttons of different heights line up along their bottom edges, and those that don't fit wrap to
 * the next line.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-end',
    marginHorizontal: scaleSize(24),
    marginVertical: scaleSize(10),
  },
  button: { marginTop: scaleSize(20), marginRight: scaleSize(15) },
});
