/*
 * Lists the selling points of a project one below the other, each with an icon, a label and, where
 * there are any, a text and groups of pictures. The points arrive ready made through the route
 * params, so the page loads nothing itself. A tap on a picture leads to the `ImageWatch` page,
 * which receives all picture groups of that point and not just the tapped one.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Picture } from '@/component/PQComponent/Picture';
import { Page } from '@/component/shared/page/Page';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import type { ScreenProps } from '@/core/routes';
import { LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import { PictureGrid } from '../gallery/PictureGrid';
import type { SellingPointItem } from '../sellingPoints';

interface Params {
  /**
   * May be left out; the page then shows its title and no points.
   */
  estateSellings?: SellingPointItem[];
  issale?: boolean;
}

/** All that speaks for a project. */
export default function RealeSellingPoint({ params: { estateSellings = [] } }: ScreenProps<Params>) {
  // `item.string` is both the label and the React key, so two points must not share a label, and
  // the picture groups within one point need distinct names for the same reason. `index > 0` draws
  // the dividing line above each point but the first.
  return (
    <Page title="楼盘卖点" scroll style={styles.page}>
      {estateSellings.map((item, index) => (
        <View key={item.string} style={[styles.point, index > 0 && styles.next]}>
          <View style={styles.top}>
            <Picture source={item.icon} color={TEXT_COLOR.THEME} style={styles.icon} />
            <Text style={styles.label}>{item.string}</Text>
          </View>
          {item.content && <Text style={styles.text}>{item.content}</Text>}
          {item.array?.map(({ name, imageList }) => (
            <PictureGrid
              key={name}
              pictures={imageList}
              size={watermark.ruze.m}
              onPress={() =>
                NavigationService.goPage(
                  { detailKind: 3, data: item.array, indexI: 0, indexII: 0, title: '楼盘卖点' },
                  'ImageWatch',
                )
              }
            />
          ))}
        </View>
      ))}
    </Page>
  );
}

/**
 * `next` holds only the line, while the spacing sits in `point`, so the first point keeps the same
 * distances as the others.
 */
const styles = StyleSheet.create({
  page: { paddingHorizontal: scaleSize(32), backgroundColor: '#FFFFFF' },
  point: { gap: scaleSize(24), paddingTop: scaleSize(40), paddingBottom: scaleSize(28) },
  next: { borderTopWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
  top: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(12) },
  icon: { width: scaleSize(48), height: scaleSize(48) },
  label: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: '500', color: TEXT_COLOR.THEME },
  text: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, lineHeight: scaleSize(46), color: TEXT_COLOR.T_333 },
});
