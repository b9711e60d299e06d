import { type ReactNode, useState } from 'react';
import { Image, StatusBar, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { FONT_FAMILY } from '@/component/PQComponent/KitThemeConstants';
import { Device, scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

const kinds = {
  contentDeleted: {
    picture: require('@/images/common/EmptyStates/content_deleted.png'),
    text: '该内容已被删除',
  },
  emptyData: {
    picture: require('@/images/common/EmptyStates/empty_data.png'),
    text: '空空如也，暂无数据',
  },
  loadingFailed: {
    picture: require('@/images/common/EmptyStates/loading_failed.png'),
    text: '加载失败，暂无获取相关数据',
  },
  networkAbnormal: {
    picture: require('@/images/common/EmptyStates/network_abnormal.png'),
    text: '暂无网络，请稍后重试',
  },
  noAuthority: {
    picture: require('@/images/common/EmptyStates/no_authority.png'),
    text: '暂无权限访问该页面',
  },
  noFollowHouse: {
    picture: require('@/images/common/EmptyStates/no_follow_house.png'),
    text: '暂无关注房源',
  },
  noNews: {
    picture: require('@/images/common/EmptyStates/no_news.png'),
    text: '暂无收到消息通知',
  },
  noSubscribe: {
    picture: require('@/images/common/EmptyStates/no_subscribe.png'),
    text: '暂无预约',
  },
  noUpload: {
    picture: require('@/images/common/EmptyStates/no_upload.png'),
    text: '暂无实勘上传信息',
  },
  searchEmptyData: {
    picture: require('@/images/common/EmptyStates/search_empty_data.png'),
    text: '抱歉，没有找到相关信息',
  },
  sysAbnormal: {
    picture: require('@/images/common/EmptyStates/sys_abnormal.png'),
    text: '系统异常，页面暂时无法访问',
  },
  underDevelopment: {
    picture: require('@/images/common/EmptyStates/under_development.png'),
    text: '功能正在开发中，敬请期待…',
  },
  hiddenHouseDetail: {
    picture: require('../../../../assets/img/im/im_househidden.png'),
    text: '此房源暂不支持查看详情',
  },
};

/** Height to width of all these pictures. */
const PICTURE_SHAPE = 536 / 700;

const iosStatusBar = Device.isiOSX_pro ? 44 : 20;
const statusBar = Device.isiOS ? iosStatusBar : (StatusBar.currentHeight ?? 0);
const contentHeight = Device.height - statusBar - scaleSize(88) - scaleSize(84);

interface Look {
  Type: keyof typeof kinds;
  /** Takes the free space of its parent instead of a height of its own. */
  _Flex?: boolean;
  /** Its height, before the two that follow are taken off. */
  _Height?: number;
  /** Stands above the bottom tab bar. */
  TabBar?: boolean;
  /** Design units. */
  reduceHeight?: number;
  style?: StyleProp<ViewStyle>;
}

interface Props extends Look {
  /** Stands in the place of the kind's own text. */
  StatesText?: ReactNode;
  /** Of the text, which is cut at its end where it is longer. */
  numberOfLines?: number;
}

/** Fills a place that has nothing to show. All but its text is settled when it appears. */
export function EmptyStates({ StatesText, numberOfLines, ...look }: Props) {
  const [{ Type, _Flex, _Height = contentHeight, TabBar, reduceHeight = 200, style }] = useState<Look>(look);
  const [width, setWidth] = useState(0);
  const { picture, text } = kinds[Type];
  const height = _Height - (TabBar ? scaleSize(66) : 0) - scaleSize(reduceHeight);

  return (
    <View
      style={[styles.area, style, _Flex ? styles.flex : { width: '100%', height }]}
      onLayout={({ nativeEvent }) => setWidth(Math.round(nativeEvent.layout.width / 2))}
    >
      <Image source={picture} resizeMode="contain" style={{ width, height: Math.floor(width * PICTURE_SHAPE) }} />
      <Text style={styles.text} numberOfLines={numberOfLines}>
        {StatesText ?? text}
      </Text>
      {Type === 'loadingFailed' && <View style={styles.toast} />}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { alignItems: 'center', justifyContent: 'center' },
  /** The toast that tells of the failure stands in the middle of the screen: there the text would be covered. */
  toast: { flexShrink: 1, height: scaleSize(680) },
  flex: { flex: 1 },
  text: {
    marginTop: scaleSize(32),
    paddingHorizontal: scaleSize(32),
    fontFamily: FONT_FAMILY.REGULAR,
    fontSize: TEXT_FONTSIZE.TEXT_14_SIZE,
    fontWeight: '400',
    color: TEXT_COLOR.TEXT_VVIII_COLOR,
  },
});
