/*
 * Offers the switch that puts the user's WeChat code on his card, and the upload of that code. A
 * press on the empty box or on the link below the picture opens a sheet with camera and album; the
 * cropper takes over from there and its result goes to `replace`. Nothing is stored here: `isShow`
 * and `weChatUrl` come from `useWeChatCode`, and the view follows when they change.
 */
import MessageCircle from 'lucide-react-native/icons/message-circle';
import Plus from 'lucide-react-native/icons/plus';
import { useRef } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { SwitchRow } from '@/component/shared/menus/MenuRow';
import { ImageUploadSheet } from '@/component/shared/photos/ImageUploadSheet';
import { PictureCropper, type PictureCropperHandle } from '@/component/shared/photos/PictureCropper';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { useWeChatCode } from './useWeChatCode';

/**
 * Width and height given to the cropper are equal, so the result is square like the box that shows
 * it.
 */
const EDGE = 750;

/** Whether the card shows the code by which others add the user in WeChat, and that code. */
export function WeChatCodeRows({ isShow, weChatUrl, toggle, replace }: ReturnType<typeof useWeChatCode>) {
  // The cropper stays mounted all the time, even with the code switched off, so the sheet can
  // reach it by this ref.
  const cropper = useRef<PictureCropperHandle>(null);
  const choosePicture = () => {
    // Makes one entry of the sheet; `launch` is the name of the cropper's method, checked by the
    // type, so both entries share the same steps.
    const button = (text: string, launch: keyof PictureCropperHandle) => ({
      text,
      // Hides the sheet first, then starts the camera or the album.
      onPress() {
        ImageUploadSheet.hide();
        cropper.current?.[launch]();
      },
    });
    // Used for the first upload and for a replacement alike, as `replace` overwrites the address
    // in either case.
    ImageUploadSheet.show({
      modalBtnArr: [button('拍照', '_launchCamera'), button('从相册上传', '_launchImageLibrary')],
    });
  };

  // Three states: switched off, only the switch and the hint remain; switched on without an
  // address, the dashed box invites an upload; with an address, the picture and the link to upload
  // again appear. The comparison `isShow === 1` matters, since a bare `isShow &&` would hand the
  // number 0 to a `View`, which cannot render it outside a `Text`.
  return (
    <View style={styles.card}>
      <PictureCropper
        ref={cropper}
        croppingWidth={EDGE}
        croppingHeight={EDGE}
        isPictureClipping
        successCallBack={({ httpPath }) => replace(httpPath)}
      />
      <SwitchRow title="显示微信个人二维码" isOn={isShow === 1} onPress={toggle} />
      <View style={styles.content}>
        {isShow === 1 &&
          (weChatUrl ? (
            <NetworkPicture uri={weChatUrl} style={styles.code} isWhole />
          ) : (
            <Pressable
              style={({ pressed }) => [styles.code, styles.empty, pressed && styles.pressed]}
              onPress={choosePicture}
              accessibilityRole="button"
            >
              <Plus size={scaleSize(56)} color={TEXT_COLOR.T_999} strokeWidth={1.5} />
              <Text style={styles.hint}>上传微信个人二维码</Text>
            </Pressable>
          ))}
        <View style={styles.promise}>
          <MessageCircle size={scaleSize(32)} color={TEXT_COLOR.T_3CB298} strokeWidth={1.75} />
          <Text style={styles.hint}>支持微信扫码添加好友</Text>
        </View>
        {isShow === 1 && weChatUrl !== '' && (
          <Pressable onPress={choosePicture} hitSlop={scaleSize(16)} accessibilityRole="button">
            <Text style={styles.again}>重新上传</Text>
          </Pressable>
        )}
      </View>
    </View>
  );
}

/**
 * Shared by the picture and the empty box, so the rows below do not move when an upload fills it.
 */
const CODE = scaleSize(280);

const styles = StyleSheet.create({
  card: { borderRadius: scaleSize(16), overflow: 'hidden', backgroundColor: '#FFFFFF' },
  content: { alignItems: 'center', gap: scaleSize(24), padding: scaleSize(32) },
  code: { width: CODE, height: CODE, borderRadius: scaleSize(12) },
  empty: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(12),
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: TEXT_COLOR.T_CCC,
    backgroundColor: '#FAFBFC',
  },
  pressed: { opacity: 0.6 },
  promise: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(8) },
  hint: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  again: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.THEME },
});
