/*
 * Draws the title of a paper with its photos below. In an editable form the photo block gets
 * everything that the caller's `block` holds, with a text for adding that counts the photos
 * against their limit. Otherwise just the photos are passed on, without the handlers that could
 * change them. The red star marks photos that are editable and required, but it is a mere sign:
 * nothing here checks that there are any.
 */
import CircleAlert from 'lucide-react-native/icons/circle-alert';
import type { ComponentProps } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { PhotoBlock } from '../photos/PhotoBlock';

interface Props {
  title: string;
  /** Of `usePhotos`. */
  block: ComponentProps<typeof PhotoBlock>;
  /**
   * Has no effect on the link to the examples, which stays in a form that is only read unless
   * `hasNoExample` is set.
   */
  isEditable: boolean;
  /**
   * Stands before the count: with 3 photos and a limit of 9, the default gives "上传3/9".
   */
  addText?: string;
  /** The form can be sent without them. */
  isOptional?: boolean;
  /** Hides the way to the examples of good photos. */
  hasNoExample?: boolean;
}

/** The photographed pages of a paper. */
export const PaperPhotos = ({
  title,
  block,
  isEditable,
  addText = '上传',
  isOptional = false,
  hasNoExample = false,
}: Props) => (
  <View style={styles.photos}>
    <View style={styles.line}>
      <Text style={styles.title}>
        {title}
        {isEditable && !isOptional && <Text style={styles.mark}> *</Text>}
      </Text>
      {!hasNoExample && (
        <Pressable
          style={styles.example}
          hitSlop={10}
          onPress={() => NavigationService.goPage({}, 'PhotoExample')}
          accessibilityRole="button"
        >
          <CircleAlert size={scaleSize(26)} color={TEXT_COLOR.THEME} />
          <Text style={styles.exampleText}>查看合格证件图片样例</Text>
        </Pressable>
      )}
    </View>
    {isEditable ? (
      <PhotoBlock {...block} addText={`${addText}${block.photos.length}/${block.limit}`} />
    ) : (
      <PhotoBlock photos={block.photos} />
    )}
  </View>
);

const styles = StyleSheet.create({
  photos: { gap: scaleSize(24), paddingVertical: scaleSize(24) },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  mark: { color: TEXT_COLOR.TEXT_RED_VI_COLOR },
  example: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  exampleText: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.THEME },
});
