/*
 * Shows the divider in several looks, each under its caption, from a table of props.
 */
import type { ComponentProps } from 'react';
import { ScrollView, View } from 'react-native';
import { Divider } from '@/component/PQComponent';
import { Caption } from '../DemoPage';

/**
 * Typed by the component's own props, so a misspelt prop fails to compile. The empty object shows
 * the defaults.
 */
const dividers: Record<string, ComponentProps<typeof Divider>> = {
  基础用法: {},
  展示文本: { text: '展示文本', color: 'blue' },
  设置颜色: { color: 'blue' },
  设置长度: { color: 'orange', width: '50%' },
  设置展示文本: { text: '文本', borderWidth: 1, width: '50%', color: 'blue', textColor: 'blue' },
};

export const DividerDemo = () => (
  <ScrollView>
    {Object.entries(dividers).map(([title, look]) => (
      <View key={title}>
        <Caption title={title} lines={[]} />
        <Divider {...look} />
      </View>
    ))}
  </ScrollView>
);
