/*
 * Reads codes in two ways that both end in openCode: live from the camera, or from a picture
 * picked in the album. While a picture is on the screen the camera is paused and the viewfinder
 * gives way to that picture. Permission and camera state together decide whether the plain header,
 * the scanning view or the notice about the missing permission is shown.
 */
import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { IconButton } from '@/component/PQComponent/IconButton';
import { PageHeader } from '@/component/shared/page/PageHeader';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { permissionsTips, useCameraPermission } from '@/component/shared/photos/camera/useCameraPermission';
import { useBusy } from '@/core/hooks/useBusy';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useIsShown } from '@/core/hooks/useIsShown';
import { useScreen } from '@/core/hooks/useScreen';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { scaleSize, setSpText } from '@/core/metrics';
import { surroundings } from '@/core/surroundings';
import { Camera } from '@/device/camera';
import { readCode } from '@/device/codeReader';
import { checkMultiplePermission, permissions } from '@/device/permissions';
import { pickPhotos } from '@/device/photos';
import { openCode } from './openCode';
import { Viewfinder } from './Viewfinder';

/** How long the user sees which picture he has chosen, and then that it holds no code. */
const PICTURE_SHOWN = 1500;

/**
 * Used twice for a picture without a code: once before reading it, and once after the toast so
 * that the message can be seen with the picture.
 */
const pause = () => new Promise((resolve) => setTimeout(resolve, PICTURE_SHOWN));

/** Reads a QR code with the camera or from a picture of the album, and opens what it stands for. */
export default function ScanImage() {
  const { closeScreen } = useScreen();
  useWholeScreen();
  const isOpen = useIsOpen();
  const isShown = useIsShown();
  const { isPermissions } = useCameraPermission('scanCodes');
  // Set by the camera's own callbacks. It stays 'starting' while permission is pending, because
  // the camera is not mounted until then.
  const [camera, setCamera] = useState<'starting' | 'ready' | 'missing'>('starting');
  const [picture, setPicture] = useState<string>();
  const [, run] = useBusy();
  /** The camera tells of a code for as long as it sees it, and of the next one when it is held to that. */
  const hasRead = useRef(false);

  // The flag must be set before openCode, or the next report of the same code would open it again.
  // It is not set back, so one visit opens one live code at most.
  const readLive = (text: string) => {
    if (hasRead.current) return;
    hasRead.current = true;
    openCode(text, closeScreen);
  };

  // The picture is set first, which pauses the camera, and cleared last, which lets it run again.
  // Cancelling the picker gives no `chosen` and leaves everything as it was.
  const readPicture = async () => {
    const [chosen] = await pickPhotos({ quality: 0.8 });
    if (!chosen) return;
    setPicture(chosen.uri);
    const endLoading = surroundings.showLoading('正在识别二维码');
    await pause();
    // A failed read becomes undefined and is treated like a picture without a code.
    const text = await readCode(chosen.uri).catch(() => undefined);
    endLoading();
    // The user may have left during the pause or the reading. This check comes after endLoading,
    // so the loading notice goes away in that case too.
    if (!isOpen()) return;
    if (text === undefined) {
      Toast.show('未识别到二维码，请重新选择图片');
      await pause();
    } else {
      // Stops the camera from opening a second code once the picture is cleared below.
      hasRead.current = true;
      openCode(text, closeScreen);
    }
    setPicture(undefined);
  };
  const openAlbum = () =>
    checkMultiplePermission(permissions.savePhotos, '请您开启相机和相册权限', () => run(readPicture), permissionsTips);

  const hasCamera = isPermissions && camera !== 'missing';
  // `isPermissions` is undefined until the answer is known, and that counts as starting. Otherwise
  // the viewfinder would briefly claim that permission is missing. Once it is false, or the camera
  // is 'missing', neither flag holds and the viewfinder is blind.
  const isStarting = isPermissions === undefined || (isPermissions && camera === 'starting');
  return (
    <View style={styles.screen}>
      {hasCamera && (
        <Camera
          onCode={readLive}
          isPaused={picture !== undefined || !isShown}
          onReady={() => setCamera('ready')}
          onMissing={() => setCamera('missing')}
        />
      )}
      {picture === undefined ? (
        <Viewfinder isBlind={!hasCamera && !isStarting} />
      ) : (
        <Image source={{ uri: picture }} resizeMode="center" style={styles.picture} />
      )}
      {isStarting && picture === undefined ? (
        <PageHeader title="扫描二维码" backClick={closeScreen} />
      ) : (
        <Bar onBack={closeScreen} onOpenAlbum={openAlbum} />
      )}
    </View>
  );
}

/**
 * The back and album buttons share one width, which keeps the title in the middle of the screen.
 */
const Bar = ({ onBack, onOpenAlbum }: { onBack: () => void; onOpenAlbum: () => void }) => (
  <>
    <StatusBarSpacer />
    <View style={styles.bar}>
      <IconButton icon={ChevronLeft} label="返回" size={48} color="#FFFFFF" style={styles.button} onPress={onBack} />
      <Text style={styles.title} accessibilityRole="header">
        扫一扫
      </Text>
      <Pressable style={[styles.button, styles.album]} onPress={onOpenAlbum} accessibilityRole="button">
        <Text style={styles.albumText}>相册</Text>
      </Pressable>
    </View>
  </>
);

/**
 * `overflow: 'hidden'` on the screen clips the viewfinder's shadow, which spreads 2000px beyond
 * its frame.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000', overflow: 'hidden' },
  picture: { ...StyleSheet.absoluteFillObject, backgroundColor: '#333333' },
  bar: { flexDirection: 'row', alignItems: 'center', height: scaleSize(88) },
  button: { width: scaleSize(144), height: '100%', justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  title: { flex: 1, textAlign: 'center', fontSize: setSpText(34), color: '#FFFFFF' },
  album: { alignItems: 'flex-end' },
  albumText: { fontSize: setSpText(28), color: '#FFFFFF' },
});
