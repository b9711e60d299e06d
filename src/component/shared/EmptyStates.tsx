import CloudOff from 'lucide-react-native/icons/cloud-off';
import Inbox from 'lucide-react-native/icons/inbox';
import SearchX from 'lucide-react-native/icons/search-x';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Device, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

const kinds = {
  emptyData: { Icon: Inbox, text: '空空如也，暂无数据' },
  searchEmptyData: { Icon: SearchX, text: '抱歉，没有找到相关信息' },
  loadingFailed: { Icon: CloudOff, text: '加载失败，暂无获取相关数据' },
};

interface Props {
  Type: keyof typeof kinds;
  /** Stands in the place of the kind's own text. */
  StatesText?: ReactNode;
  /** Takes the free space of its parent instead of a height of its own. */
  _Flex?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Fills a place that has nothing to show. */
export function EmptyStates({ Type, StatesText, _Flex = false, style }: Props) {
  const { Icon, text } = kinds[Type];
  return (
    <View style={[styles.area, style, _Flex ? styles.flex : styles.tall]}>
      <Icon size={scaleSize(120)} color={TEXT_COLOR.T_CCC} strokeWidth={1} />
      <Text style={styles.text}>{StatesText ?? text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center', gap: scaleSize(32) },
  flex: { flex: 1 },
  tall: { width: '100%', height: Device.height - scaleSize(88 + 84 + 200) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TEXT_VVIII_COLOR },
});
