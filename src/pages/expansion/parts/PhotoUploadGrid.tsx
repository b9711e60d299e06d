/*
 * Shows the pictures of one document under a heading with a hint, and lets the user add or remove
 * them. The list belongs to the caller: both changes hand a whole new array to onChange, and the
 * grid shows it once it comes back as pictures. Adding goes through ImageUploadSheet, which
 * answers later by callback.
 */
import { StyleSheet, Text, View } from 'react-native';
import { ImageUploadSheet } from '@/component/shared/photos/ImageUploadSheet';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import type { UploadedPicture } from '@/component/shared/photos/uploadPhotos';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

interface Props {
  title: string;
  /** How the paper has to be. */
  tipStr: string;
  /**
   * Governs just the star beside the title; whether there are enough pictures is not checked here.
   */
  isRequire?: boolean;
  pictures: UploadedPicture[];
  /**
   * The total for this document, also shown in the counter: 2 pictures with a limit of 6 read 2/6.
   */
  limitCount: number;
  onChange: (pictures: UploadedPicture[]) => void;
}

/**
 * A cap for one round of adding, apart from the total in limitCount.
 */
const MOST_AT_ONCE = 5;

/** The pictures of one paper. */
export function PhotoUploadGrid({ title, tipStr, isRequire = true, pictures, limitCount, onChange }: Props) {
  const isOpen = useIsOpen();
  const add = () =>
    ImageUploadSheet.show({
      asksForBoth: true,
      takesAllOrNone: true,
      takesSeveral: true,
      mostAtOnce: MOST_AT_ONCE,
      maxMegabytes: Number.POSITIVE_INFINITY,
      limitNum: limitCount,
      imageArray: pictures,
      isBackImageId: true,
      // isOpen is asked when the sheet answers, not when it is shown, so a late answer is dropped
      // if the screen is no longer open.
      callBackFun: (uploaded) => isOpen() && onChange(uploaded),
    });
  // Removal goes by position, so of two pictures with the same path only the chosen one goes.
  return (
    <View style={styles.grid}>
      <View style={styles.head}>
        <Text style={styles.title}>
          {title}
          {isRequire && <Text style={styles.star}> *</Text>}
        </Text>
        <Text style={styles.tip}>{tipStr}</Text>
      </View>
      <PhotoBlock
        photos={pictures.map(({ path }) => path)}
        limit={limitCount}
        addText={`上传照片${pictures.length}/${limitCount}`}
        onAdd={add}
        onRemove={(removed) => onChange(pictures.filter((_, index) => index !== removed))}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  grid: { gap: scaleSize(24), paddingVertical: scaleSize(24) },
  head: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: scaleSize(16) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  star: { color: TEXT_COLOR.TEXT_E64340_COLOR },
  tip: { flexShrink: 1, textAlign: 'right', fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TEXT_E64340_COLOR },
});
