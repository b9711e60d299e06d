/*
 * Renders one record of the detail list, an agent's or a store's, as an icon with a name above six
 * small figures. Both kinds share the layout and differ in the icon, the name and the first
 * figure. Position flags join neighbouring rows into one white sheet.
 */
import Store from 'lucide-react-native/icons/store';
import UserRound from 'lucide-react-native/icons/user-round';
import { StyleSheet, Text, View } from 'react-native';
import { SoftIcon } from '@/component/shared/details/SoftIcon';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { AgentVideos, StoreVideos } from '@/services/videoFigureRecords';
import { TitledFigures } from '../parts/TitledFigures';

interface Props {
  /**
   * Must be of the kind that isAgent states, since nothing in the record itself is checked.
   */
  row: AgentVideos | StoreVideos;
  /** Else it is a store's. */
  isAgent: boolean;
  isFirst: boolean;
  /**
   * Rounds the lower corners. A single row is both first and last: no line above it, but a rounded
   * foot.
   */
  isLast: boolean;
}

/** What an agent, or everybody in a store, has done with short videos. */
export function VideoTotalsRow({ row, isAgent, isFirst, isLast }: Props) {
  // Widened to the fields of both kinds, each optional, so they can be read without narrowing;
  // those the other kind lacks are undefined.
  const { storeName, videoNum, fansNum, zanNum, dyNum, ksNum, username, userNum }: Partial<AgentVideos & StoreVideos> =
    row;
  // The fallbacks use ||, so they replace 0 and empty text too: a store with 0 agents shows '暂无',
  // while the other counts show 0.
  return (
    <View style={[styles.row, !isFirst && styles.parted, isLast && styles.last]}>
      <View style={styles.head}>
        <SoftIcon icon={isAgent ? UserRound : Store} tone={isAgent ? 'blue' : 'orange'} size={52} />
        <Text style={styles.name} numberOfLines={1}>
          {(isAgent ? username : storeName) || '暂无'}
        </Text>
      </View>
      <TitledFigures
        isSmall
        figures={[
          isAgent ? { title: '门店', value: storeName || '暂无' } : { title: '经纪人数', value: userNum || '暂无' },
          { title: '视频总数', value: videoNum || 0 },
          { title: '粉丝总数', value: fansNum || 0 },
          { title: '获赞总数', value: zanNum || 0 },
          { title: '抖音账号', value: dyNum || 0 },
          { title: '快手账号', value: ksNum || 0 },
        ]}
      />
    </View>
  );
}

/**
 * The height is fixed, so a row measures the same whether or not it has the dividing line.
 */
const styles = StyleSheet.create({
  row: {
    height: scaleSize(220),
    justifyContent: 'center',
    gap: scaleSize(28),
    marginHorizontal: scaleSize(24),
    paddingHorizontal: scaleSize(4),
    backgroundColor: '#FFFFFF',
  },
  parted: { borderTopWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  last: { borderBottomLeftRadius: scaleSize(20), borderBottomRightRadius: scaleSize(20) },
  head: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(16), paddingHorizontal: scaleSize(20) },
  name: { flex: 1, fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
