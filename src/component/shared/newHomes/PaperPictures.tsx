/*
 * Shows a title with the photos below it. `emptyText` follows the title's colon only when `photos`
 * is empty; `PhotoBlock` is rendered in both cases and gets the empty list too.
 */
import { StyleSheet, Text, View } from 'react-native';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  title: string;
  photos: readonly string[];
  /** Stands there without photos. */
  emptyText?: string;
}

/** A photographed paper, to look at. */
export const PaperPictures = ({ title, photos, emptyText = '' }: Props) => (
  <View style={styles.paper}>
    <Text style={styles.title}>
      {title}：{photos.length === 0 && <Text style={styles.empty}>{emptyText}</Text>}
    </Text>
    <PhotoBlock photos={photos} />
  </View>
);

/**
 * `empty` sets just a colour: as a text nested in the title it inherits size and line height.
 */
const styles = StyleSheet.create({
  paper: { gap: scaleSize(20), marginTop: scaleSize(24) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, lineHeight: scaleSize(40), color: TEXT_COLOR.T_999 },
  empty: { color: TEXT_COLOR.T_333 },
});
