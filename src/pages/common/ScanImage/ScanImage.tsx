import ChevronLeft from 'lucide-react-native/icons/chevron-left';
import { useRef, useState } from 'react';
import { Image, Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { IconButton } from '@/component/PQComponent/IconButton';
import { StatusBarSpacer } from '@/component/shared/page/StatusBarSpacer';
import { useCameraPermission } from '@/component/shared/photos/camera/useCameraPermission';
import { useBusy } from '@/core/hooks/useBusy';
import { useScreen } from '@/core/hooks/useScreen';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { scaleSize, setSpText } from '@/core/metrics';
import { Camera } from '@/device/camera';
import { readCode } from '@/device/codeReader';
import { pickPhotos } from '@/device/photos';
import { openCode } from './openCode';

/** Reads a QR code with the camera or from a picture of the album, and opens what it stands for. */
export default function ScanImage() {
  const { closeScreen } = useScreen();
  useWholeScreen();
  const { isPermissions, checkAlbum } = useCameraPermission();
  const [isMissing, setMissing] = useState(false);
  const [picture, setPicture] = useState<string>();
  const [, run] = useBusy();
  /** The camera tells of a code for as long as it sees it. */
  const lastRead = useRef('');

  const readLive = (text: string) => {
    if (text === lastRead.current) return;
    lastRead.current = text;
    openCode(text, closeScreen);
  };

  const readPicture = async () => {
    const [chosen] = await pickPhotos({ quality: 0.8 });
    if (!chosen) return;
    setPicture(chosen.uri);
    const text = await readCode(chosen.uri).catch(() => undefined);
    if (text) openCode(text, closeScreen);
    else Toast.show('未识别到二维码，请重新选择图片');
    setPicture(undefined);
  };

  return (
    <View style={styles.screen}>
      {isPermissions && !isMissing ? (
        <Camera onCode={readLive} isPaused={picture !== undefined} onMissing={() => setMissing(true)} />
      ) : (
        <Text style={styles.missing}>未打开相机权限</Text>
      )}
      <View style={styles.finderRoom}>
        <View style={styles.finder} />
        <Text style={styles.hint}>将二维码放入框内，即可自动扫描</Text>
      </View>
      {picture !== undefined && <Image source={{ uri: picture }} resizeMode="contain" style={styles.picture} />}
      <StatusBarSpacer />
      <View style={styles.bar}>
        <IconButton
          icon={ChevronLeft}
          label="返回"
          size={48}
          color="#FFFFFF"
          style={styles.button}
          onPress={closeScreen}
        />
        <Text style={styles.title} accessibilityRole="header">
          扫一扫
        </Text>
        <Pressable
          style={[styles.button, styles.album]}
          onPress={() => checkAlbum(() => run(readPicture))}
          accessibilityRole="button"
        >
          <Text style={styles.albumText}>相册</Text>
        </Pressable>
      </View>
    </View>
  );
}

const FINDER = scaleSize(510);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000', overflow: 'hidden' },
  missing: { position: 'absolute', top: '15%', alignSelf: 'center', fontSize: setSpText(28), color: '#FFFFFF' },
  finderRoom: {
    ...StyleSheet.absoluteFillObject,
    alignItems: 'center',
    paddingTop: scaleSize(360),
    pointerEvents: 'none',
  },
  finder: {
    width: FINDER,
    height: FINDER,
    borderWidth: scaleSize(4),
    borderColor: '#FFFFFF',
    borderRadius: scaleSize(16),
    boxShadow: '0 0 0 2000px rgba(0,0,0,0.5)',
  },
  hint: { marginTop: scaleSize(40), fontSize: setSpText(26), color: '#FFFFFF' },
  picture: { ...StyleSheet.absoluteFillObject, backgroundColor: '#333333' },
  bar: { flexDirection: 'row', alignItems: 'center', height: scaleSize(88) },
  button: { width: scaleSize(144), height: '100%', justifyContent: 'center', paddingHorizontal: scaleSize(24) },
  title: { flex: 1, textAlign: 'center', fontSize: setSpText(34), color: '#FFFFFF' },
  album: { alignItems: 'flex-end' },
  albumText: { fontSize: setSpText(28), color: '#FFFFFF' },
});
