import Camera from 'lucide-react-native/icons/camera';
import Image from 'lucide-react-native/icons/image';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { choosePictures, type LocalPicture, takePicture } from '@/device/picturePicker';
import { imActions } from '@/im/imActions';
import { appStore, useAppDispatch } from '@/store/appStore';
import { NOT_SIGNED_IN } from './rules';

export function PicturePanel({ onSent }: { onSent: () => void }) {
  const dispatch = useAppDispatch();

  const sendFrom = async (pick: () => Promise<LocalPicture[]>) => {
    const { opening } = appStore.getState().im.sessionInfo;
    const pictures = await pick();
    const { sessionInfo, imIsConnected } = appStore.getState().im;
    if (!pictures.length || sessionInfo.opening !== opening) return;
    if (!imIsConnected) return Toast.show(NOT_SIGNED_IN);
    for (const picture of pictures) dispatch(imActions.uploadImageFile(formOf(picture), picture));
    onSent();
  };

  return (
    <View style={styles.panel}>
      <Source icon={Camera} text="拍照" onPress={() => sendFrom(takePicture)} />
      <Source icon={Image} text="图片" onPress={() => sendFrom(choosePictures)} />
    </View>
  );
}

function formOf({ uri, file }: LocalPicture) {
  const name = 'image.png';
  const form = new FormData();
  if (file) form.append('image', file, name);
  else form.append('image', { uri, type: 'multipart/form-data', name } as unknown as Blob);
  return form;
}

function Source({ icon, text, onPress }: { icon: PictureSource; text: string; onPress: () => void }) {
  return (
    <Pressable
      onPress={onPress}
      style={({ pressed }) => [styles.source, pressed && styles.pressed]}
      accessibilityRole="button"
    >
      <View style={styles.box}>
        <Picture source={icon} style={styles.icon} color={TEXT_COLOR.TEXT_VVII_COLOR} />
      </View>
      <Text style={styles.text}>{text}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  panel: {
    flexDirection: 'row',
    height: scaleSize(212),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_WHITE_COLOR,
  },
  source: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: scaleSize(14) },
  pressed: { opacity: 0.6 },
  box: {
    width: scaleSize(104),
    height: scaleSize(104),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: scaleSize(24),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
  },
  icon: { width: scaleSize(52), height: scaleSize(52) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
});
