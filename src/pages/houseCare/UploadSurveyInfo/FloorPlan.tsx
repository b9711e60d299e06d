/*
 * Shows the floor plan of a house, or an upload tile while there is none. The address belongs to
 * the parent: uploading, replacing and removing all end in onChange, and the new picture shows
 * once the parent passes it back. Only the question before a removal is kept here.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { ImageUploadSheet } from '@/component/shared/photos/ImageUploadSheet';
import { PhotoBlock } from '@/component/shared/photos/PhotoBlock';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { UploadTile } from './UploadTile';

interface Props {
  /** Empty when there is none. */
  address: string;
  /** One that was reviewed can be neither replaced nor taken out here. */
  isFixed: boolean;
  /**
   * Gets the new address, or an empty string once a removal is confirmed.
   */
  onChange: (address: string) => void;
}

export function FloorPlan({ address, isFixed, onChange }: Props) {
  const [isRemoving, setRemoving] = useState(false);
  // Serves the first upload and the replacement alike. One picture is expected, so only the first
  // of the list is read.
  const upload = () => ImageUploadSheet.show({ isBackImageId: true, callBackFun: ([{ path }]) => onChange(path) });

  // Comes before the look at isFixed, so without a plan one can be uploaded in either case.
  if (!address) return <UploadTile text="上传户型图" onPress={upload} />;
  return (
    <View style={styles.plan}>
      <PhotoBlock photos={[address]} column={2} onRemove={isFixed ? undefined : () => setRemoving(true)} />
      <View style={styles.line}>
        <Text style={styles.text}>户型图</Text>
        {!isFixed && (
          <Pressable onPress={upload} hitSlop={8} accessibilityRole="button">
            <Text style={[styles.text, styles.link]}>编辑图片</Text>
          </Pressable>
        )}
      </View>
      <ConfirmModal
        modalVisible={isRemoving}
        type="confirm"
        content="确认删除该户型图吗？"
        onClose={() => setRemoving(false)}
        rightBtnClick={() => onChange('')}
      />
    </View>
  );
}

/**
 * The link style follows the text style in its array and overrides only the colour.
 */
const styles = StyleSheet.create({
  plan: { gap: scaleSize(16), paddingVertical: scaleSize(20) },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  link: { color: TEXT_COLOR.THEME },
});
