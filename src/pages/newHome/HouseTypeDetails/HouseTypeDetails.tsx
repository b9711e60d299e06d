/*
 * Shows one house type: a carousel of its video, tour and pictures on top, its name, labels, price
 * and figures below. The record arrives complete in the route params, so nothing is loaded here.
 * `slidesOf` builds the carousel groups, and a tap on a slide goes through `open`, which picks the
 * screen by the group's type. A tap on a group goes through `onGroup`, which pauses the automatic
 * turning and restarts it after a rest.
 */
import House from 'lucide-react-native/icons/house';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Page } from '@/component/shared/page/Page';
import { AlbumCarousel } from '@/component/shared/photos/AlbumCarousel';
import type { AlbumGroup } from '@/component/shared/photos/albumGroups';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { FONT_WEIGHT, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { houseLabelColor } from '@/core/utils/houseTags';
import type { HouseTypeItem } from '@/services/newHomeRecords';
import { SaleStatus } from '../gallery/HouseTypeCard';
import { priceRange, roomLayout } from '../houseTypeTexts';
import { roomAlbumOf, slidesOf, tourOf } from './slides';

/** After a tap on a group its pictures are left alone for a while; then they turn by themselves. */
const REST = 3000;
/**
 * Milliseconds between two pictures, handed to the carousel while `isTurning` is true; otherwise
 * the interval is undefined.
 */
const TURN = 2500;

/** One house type of a project, with its pictures and its tour. */
export default function HouseTypeDetails({
  params: { houseTypeItem: item },
}: ScreenProps<{ houseTypeItem: HouseTypeItem; houseId?: string }>) {
  // Starts false and is set to true solely by the timer in `onGroup`, so no interval is passed
  // until a group has been tapped and the rest is over.
  const [isTurning, setTurning] = useState(false);
  // Kept in a ref so that the handle survives renders and a later tap or the unmount can cancel
  // it.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Cancels a pending rest when the page goes away, so that the timer doesn't set state on an
  // unmounted page.
  useEffect(() => () => clearTimeout(timer.current), []);
  // An empty string without a tour; that also hides the "VR房" label.
  const vrUrl = tourOf(item);
  // A missing or zero end price skips `priceRange`, and the page shows "价格待定".
  const price = item.modelSalePriceEnd && priceRange(item);

  // Clearing the old timer makes the rest count from the latest tap: with taps at 0 and 2000 ms,
  // turning resumes at 5000 ms, not at 3000.
  const onGroup = () => {
    setTurning(false);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setTurning(true), REST);
  };

  // Tour and video slides leave early for their own screens. Anything else, including a video
  // slide without a video record, goes on to the picture viewer.
  const open = ({ type }: AlbumGroup) => {
    const { houseDetailVideoInfoVO: video } = item;
    if (type === 'vr') return NavigationService.goPage({ vrUrl }, 'VrLink');
    if (type === 'video' && video) {
      return NavigationService.goPage(
        { houseVideoList: [video], currentIndex: 0, houseType: 'new' },
        'HouseVideoWatch',
      );
    }
    // The viewer opens at its first picture whichever slide was tapped. `roomAlbumOf` groups the
    // pictures by room, so a position in the carousel would not match one in that album.
    const places = { indexI: 0, indexII: 0 };
    NavigationService.goPage(
      { detailKind: 3, data: roomAlbumOf(item), issale: true, ...places, sparetitle: '户型相册' },
      'ImageWatch',
    );
  };

  return (
    <Page title="户型详情" scroll>
      <AlbumCarousel
        groups={slidesOf(item)}
        onPress={open}
        onGroup={onGroup}
        interval={isTurning ? TURN : undefined}
        empty={
          <View style={styles.empty}>
            <House size={scaleSize(140)} color="#C4C8CE" strokeWidth={1} />
          </View>
        }
      />
      <View style={styles.block}>
        <Text style={styles.name}>{item.newModelName}</Text>
        <View style={styles.labels}>
          <SaleStatus saleStatus={item.saleStatus} />
          {Boolean(vrUrl) && (
            <Text
              style={[styles.label, { color: houseLabelColor('VR房'), backgroundColor: houseLabelColor('VR房', true) }]}
            >
              VR房
            </Text>
          )}
        </View>
        <Text style={styles.price}>{price ? `约${price}` : '价格待定'}</Text>
        <View style={styles.figures}>
          <Figure value={roomLayout(item)} label="户型" />
          <View style={styles.stroke} />
          <Figure value={item.orientation} label="朝向" />
          <View style={styles.stroke} />
          <Figure value={item.area && `${item.area}m²`} label="面积(m²)" />
        </View>
      </View>
    </Page>
  );
}

/**
 * One value over its caption; an undefined value leaves the upper line blank while the caption
 * stays.
 */
const Figure = ({ value, label }: { value?: string | number; label: string }) => (
  <View style={styles.figure}>
    <Text style={styles.value} numberOfLines={1}>
      {value}
    </Text>
    <Text style={styles.caption}>{label}</Text>
  </View>
);

const styles = StyleSheet.create({
  empty: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  block: { gap: scaleSize(20), padding: scaleSize(32), backgroundColor: '#FFFFFF' },
  name: { fontSize: TEXT_FONTSIZE.TEXT_20_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  labels: { flexDirection: 'row', gap: scaleSize(12) },
  label: {
    paddingHorizontal: scaleSize(8),
    paddingVertical: scaleSize(2),
    borderRadius: scaleSize(6),
    overflow: 'hidden',
    fontSize: TEXT_FONTSIZE.TEXT_10_SIZE,
  },
  price: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TEXT_RED_VI_COLOR },
  figures: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: scaleSize(28),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  figure: { flex: 1, alignItems: 'center', gap: scaleSize(8) },
  value: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
  caption: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  stroke: { width: pixelRatio(2), height: scaleSize(60), backgroundColor: LINE_COLOR.LINE_EEEEEE },
});
