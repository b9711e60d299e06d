/*
 * Shows one portrait and lets the user replace it or save it to the album. The picture on show
 * lives in state as an address and a file id, and the cropper swaps both after an upload. On
 * leaving, the caller is told exactly once what is shown, whether the user goes by the header, the
 * back key or a swipe. Nothing else is handed over before that, so an upload reaches the caller
 * only when the page goes.
 */
import UserRound from 'lucide-react-native/icons/user-round';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button, Toast } from '@/component/PQComponent';
import { savePicture } from '@/component/PQComponent/savePicture';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { Page } from '@/component/shared/page/Page';
import { PictureCropper, type PictureCropperHandle } from '@/component/shared/photos/PictureCropper';
import { useAlbumAccess } from '@/component/shared/photos/useAlbumAccess';
import { useBusy } from '@/core/hooks/useBusy';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import type { ScreenProps } from '@/core/routes';
import { NetworkPicture } from '@/device/NetworkPicture';
import { useBackKey } from '@/device/useBackKey';
import { type AvatarKind, avatarKinds, uploadedText } from '../avatarKinds';

interface Params {
  /** Shown at first. */
  imgUrl?: string;
  /**
   * Decides the cropping size and the proportions of the frame, and is handed back to the caller
   * unchanged.
   */
  avatarType: AvatarKind;
  /** Whether it may be replaced. */
  avatarEdit?: boolean;
  /** Is told on leaving what is shown; the file's id is empty unless there is a new one. */
  getImageCallback: (url: string, fileId: string, kind: AvatarKind) => void;
}

/** One portrait, large. */
export default function PersonalAvatar({ params }: ScreenProps<Params>) {
  const { imgUrl = '', avatarType, avatarEdit = false, getImageCallback } = params;
  // The id starts empty even if a picture is shown, so leaving without an upload reports the first
  // address with no id.
  const [picture, setPicture] = useState({ id: '', httpPath: imgUrl });
  const cropper = useRef<PictureCropperHandle>(null);
  const { closeScreen } = useScreen();
  const { withAlbum, question } = useAlbumAccess();
  const [, run] = useBusy();
  const { width, height } = avatarKinds[avatarType];

  // Leaving by a button hands over first, and the cleanup on unmounting then calls `handOver`
  // again. This flag turns the second call into nothing. It is a ref because it must count at once
  // and needs no new render.
  const isHandedOver = useRef(false);
  const handOver = () => {
    if (isHandedOver.current) return;
    isHandedOver.current = true;
    getImageCallback(picture.httpPath, picture.id, avatarType);
  };
  const leave = () => {
    handOver();
    closeScreen();
  };
  // Who swipes the page away comes by no button.
  const newest = useRef(handOver);
  // Renewed on each render because the effect below runs once and would otherwise keep the first
  // `handOver`. After an upload followed by a swipe, that one would still report the picture from
  // before the upload.
  newest.current = handOver;
  // The cleanup reads `current` only on unmounting, so it gets the latest function. Its empty
  // dependency list keeps it from running after each upload.
  useEffect(() => () => newest.current(), []);
  // The key takes the same way as the header button, so the picture is handed over before the
  // screen closes.
  useBackKey(() => {
    leave();
    return true;
  });

  return (
    <Page title="个人头像" scroll backClick={leave}>
      <View style={[styles.frame, { aspectRatio: width / height }]}>
        {picture.httpPath ? (
          <NetworkPicture uri={picture.httpPath} style={StyleSheet.absoluteFill} />
        ) : (
          <UserRound size={scaleSize(280)} color="#B8BDC6" strokeWidth={1} />
        )}
      </View>
      <PictureCropper
        ref={cropper}
        croppingWidth={width}
        croppingHeight={height}
        isPictureClipping
        successCallBack={(uploaded) => {
          // The id and the address are replaced together, so what is handed over later always
          // belongs to one file.
          Toast.show(uploadedText(avatarType));
          setPicture(uploaded);
        }}
      />
      <View style={styles.buttons}>
        {avatarEdit && (
          <>
            <Button isWide type="primary" text="拍照" onPress={() => cropper.current?._launchCamera()} />
            <Button
              isWide
              line
              type="primary"
              text="从相册上传"
              onPress={() => cropper.current?._launchImageLibrary()}
            />
          </>
        )}
        <Button
          isWide
          line
          text="保存到相册"
          disabled={!picture.httpPath}
          onPress={() => withAlbum(() => run(() => savePicture(picture.httpPath)))}
        />
      </View>
      <ConfirmModal {...question} />
    </Page>
  );
}

const styles = StyleSheet.create({
  frame: { width: '100%', alignItems: 'center', justifyContent: 'center', backgroundColor: '#E4E6EA' },
  buttons: { gap: scaleSize(20), padding: scaleSize(32) },
});
