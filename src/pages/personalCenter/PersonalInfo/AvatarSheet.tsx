/*
 * Lets the user choose one of two portrait slots, then fill it from the album or the camera, or
 * empty it. The sheet holds no portraits and no choice of its own: taps and uploads go to the
 * parent through callbacks, and the new values return as props. The chosen kind sets the cropping
 * size and names the slot that the upload goes into. A choice therefore has to come before a
 * photo, and the two upload buttons stay disabled until then.
 */
import X from 'lucide-react-native/icons/x';
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Button, Toast } from '@/component/PQComponent';
import { IconButton } from '@/component/PQComponent/IconButton';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { PictureCropper, type PictureCropperHandle } from '@/component/shared/photos/PictureCropper';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type AvatarKind, avatarKinds, uploadedText } from '../avatarKinds';
import { PortraitPicture } from './PortraitPicture';
import type { Portrait, Portraits } from './ProfileEditor';

interface Props {
  isOpen: boolean;
  /**
   * Owned by `ProfileEditor`. A change made here shows there at once, but goes to the server only
   * when the whole form is saved.
   */
  portraits: Portraits;
  /** The one that is uploaded next. */
  kind?: AvatarKind;
  /**
   * Called without a kind to clear the choice.
   */
  onChoose: (kind?: AvatarKind) => void;
  /**
   * Gets the new file after an upload, or a portrait with empty id and address after a deletion.
   */
  onChange: (kind: AvatarKind, portrait: Portrait) => void;
  onClose: () => void;
}

/**
 * Also the order of the slots from left to right. The list is written out because the keys of a
 * record would come back as strings, not as `AvatarKind`.
 */
const kinds: AvatarKind[] = [1, 2];

/** Both portraits: a tap chooses the one that a new photo is for. */
export function AvatarSheet({ isOpen, portraits, kind, onChoose, onChange, onClose }: Props) {
  const cropper = useRef<PictureCropperHandle>(null);
  // The cropper needs some size even before a choice, so kind 1 stands in. No upload starts with
  // it by mistake, as both buttons are disabled while `kind` is undefined.
  const shape = avatarKinds[kind ?? 1];
  // The cropper stands beside the sheet, not inside it, so it is rendered whether the sheet is
  // open or not and its ref does not depend on the sheet's content.
  return (
    <>
      <PictureCropper
        ref={cropper}
        croppingWidth={shape.width}
        croppingHeight={shape.height}
        isPictureClipping
        successCallBack={({ id, httpPath }) => {
          // Without a kind there is no slot to fill, so the picture is dropped. Otherwise the
          // choice is cleared after the change, which disables the buttons again: the second
          // portrait needs its own tap first.
          if (!kind) return;
          Toast.show(uploadedText(kind));
          onChange(kind, { id, url: httpPath });
          onChoose(undefined);
        }}
      />
      <TitledSheet isOpen={isOpen} title="上传头像" onClose={onClose} style={styles.sheet}>
        <Text style={styles.warning}>请上传本人近期清晰的正面照片，两种尺寸都需要上传</Text>
        <View style={styles.slots}>
          {kinds.map((one) => (
            <View key={one} style={styles.slot}>
              <Pressable
                style={[styles.frame, one === kind && styles.chosen]}
                onPress={() => onChoose(one)}
                role="radio"
                aria-checked={one === kind}
                aria-label={`${avatarKinds[one].name}头像`}
              >
                <PortraitPicture kind={one} url={portraits[one].url} width={scaleSize(200)} />
              </Pressable>
              {portraits[one].url !== '' && (
                <IconButton
                  icon={X}
                  label={`删除${avatarKinds[one].name}头像`}
                  size={24}
                  color="#FFFFFF"
                  strokeWidth={2.5}
                  style={styles.cross}
                  onPress={() => onChange(one, { id: '', url: '' })}
                />
              )}
              <Text style={styles.name}>{avatarKinds[one].name}头像</Text>
              <Text style={styles.hint}>{`${avatarKinds[one].width}×${avatarKinds[one].height}像素`}</Text>
            </View>
          ))}
        </View>
        <View style={styles.buttons}>
          <Button
            line
            type="primary"
            text="从相册上传"
            disabled={!kind}
            style={styles.button}
            onPress={() => cropper.current?._launchImageLibrary()}
          />
          <Button
            type="primary"
            text="拍照"
            disabled={!kind}
            style={styles.button}
            onPress={() => cropper.current?._launchCamera()}
          />
        </View>
      </TitledSheet>
    </>
  );
}

/**
 * `frame` has a transparent border as wide as the visible one, so choosing a slot changes only the
 * colour and nothing moves.
 */
const styles = StyleSheet.create({
  sheet: { paddingHorizontal: scaleSize(32), gap: scaleSize(32) },
  warning: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.TEXT_ORANGE_COLOR, textAlign: 'center' },
  slots: { flexDirection: 'row', justifyContent: 'space-evenly', alignItems: 'flex-end' },
  slot: { alignItems: 'center', gap: scaleSize(8) },
  frame: { padding: scaleSize(6), borderWidth: 2, borderColor: 'transparent', borderRadius: scaleSize(14) },
  chosen: { borderColor: TEXT_COLOR.THEME },
  cross: {
    position: 'absolute',
    top: 0,
    right: 0,
    padding: scaleSize(6),
    borderRadius: scaleSize(18),
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  name: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  hint: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  buttons: { flexDirection: 'row', gap: scaleSize(24) },
  button: { flex: 1 },
});
