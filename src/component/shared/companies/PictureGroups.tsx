import { StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { FONT_WEIGHT, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { DividerLine } from '../details/DividerLine';
import { PhotoBlock } from '../photos/PhotoBlock';
import type { PictureGroup } from './picturesByKind';

interface Props {
  groups: PictureGroup[];
  /** The preview goes on from one group to the next. */
  isOneAlbum?: boolean;
  /** A long press in the preview offers to save the picture. */
  canSave?: boolean;
  /** Shows a picture in place of the preview. */
  onOpen?: (address: string) => void;
}

/** The papers and photos of a company or store, by kind. */
export function PictureGroups({ groups, isOneAlbum = false, canSave, onOpen }: Props) {
  const album = isOneAlbum ? groups.flatMap(({ photos }) => photos) : undefined;
  return (
    <View style={styles.groups}>
      {groups.map(({ title, photos }, index) => (
        <View key={title} style={styles.group}>
          {index > 0 && <DividerLine />}
          <Text style={styles.title}>{title}</Text>
          <PhotoBlock photos={photos} album={album} canSave={canSave} onOpen={onOpen} />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  groups: {
    gap: scaleSize(32),
    paddingHorizontal: scaleSize(32),
    paddingVertical: scaleSize(28),
    backgroundColor: '#FFFFFF',
  },
  group: { gap: scaleSize(20) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, fontWeight: FONT_WEIGHT, color: TEXT_COLOR.TITLE },
});
