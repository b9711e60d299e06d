/*
 * Shows the title of a required paper, how many photos it has, and the block to view and add them.
 * The caller owns the photo state: it calls usePhotos, for instance with paperPhotos, and passes
 * the result in. The limit in those options and the one in the texts are the same constant, so
 * another limit given to usePhotos would contradict the hint. With three photos the hint ends in
 * 3/8; the add button carries a count only while there are none.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import type { usePhotos } from '@/component/shared/photos/usePhotos';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

/** The most photos of one paper. */
export const MOST_PHOTOS = 8;

/** For `usePhotos` of a paper that must be there. */
export const paperPhotos = { limit: MOST_PHOTOS, sheet: { asksForBoth: true, tellsLeftOut: true, takesSeveral: true } };

/** The photographed pages of a paper. */
export const PhotoField = ({ title, photos }: { title: string; photos: ReturnType<typeof usePhotos> }) => (
  <View style={styles.field}>
    <View style={styles.head}>
      <Text style={styles.title}>
        {title}
        <Text style={styles.star}> *</Text>
      </Text>
      <Text style={styles.hint}>
        最多上传{MOST_PHOTOS}张 {photos.paths.length}/{MOST_PHOTOS}
      </Text>
    </View>
    <PhotoBlock {...photos.block} addText={photos.paths.length ? '上传照片' : `上传照片0/${MOST_PHOTOS}`} />
  </View>
);

const styles = StyleSheet.create({
  field: { gap: scaleSize(24), paddingTop: scaleSize(28), paddingBottom: scaleSize(32) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  star: { color: TEXT_COLOR.TEXT_E64340_COLOR },
  hint: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
