/*
 * Lets the user send pictures from the camera or the photo library into the open chat. Each button
 * goes through open, which has the permissions checked and then runs sendFrom with its own way of
 * picking. Both ways give the same list of local pictures, so one path serves for building the
 * upload forms, looking at the chat again and dispatching the messages. onSent is called once,
 * after the last dispatch.
 */
import Camera from 'lucide-react-native/icons/camera';
import Image from 'lucide-react-native/icons/image';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { Picture, type PictureSource } from '@/component/PQComponent/Picture';
import { takePhoto } from '@/component/shared/photos/takePhoto';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { askForSettings, checkMultiplePermission, permissions } from '@/device/permissions';
import { pickPhotos } from '@/device/photos';
import { imActions } from '@/im/imActions';
import { uploadForm } from '@/services/baseService';
import { appStore, useAppDispatch } from '@/store/appStore';
import { NOT_SIGNED_IN } from './rules';

/** At most so many are chosen at once. */
const CHOICE_LIMIT = 9;

interface LocalPicture {
  uri: string;
  width: number;
  height: number;
}

async function takePicture(): Promise<LocalPicture[]> {
  const photo = await takePhoto();
  // The camera's url is handed on as uri, the name that sendFrom reads. No photo gives an empty
  // list, which ends there without a message.
  return photo ? [{ ...photo, uri: photo.url }] : [];
}

const choosePictures = (): Promise<LocalPicture[]> => pickPhotos({ limit: CHOICE_LIMIT });

export function PicturePanel({ onSent }: { onSent: () => void }) {
  const dispatch = useAppDispatch();

  /** Each picture is a message of its own, in the chat that is open while it is picked. */
  const sendFrom = async (pick: () => Promise<LocalPicture[]>) => {
    // Read before picking starts, to be compared with the store once the pictures are there.
    const { opening } = appStore.getState().im.sessionInfo;
    // A pick that fails counts as one that chose nothing.
    const pictures = await pick().catch(() => []);
    // Promise.all keeps the order, so forms[i] belongs to pictures[i]; the loop below relies on
    // that.
    const forms = await Promise.all(pictures.map(({ uri }) => uploadForm(uri, 'image')));
    // The store is read afresh, as both values may have changed during the waits above.
    const { sessionInfo, imIsConnected } = appStore.getState().im;
    // If another opening has taken the place of the one noted, the pictures are dropped silently,
    // so that they do not land in a chat they were not picked for.
    if (!pictures.length || sessionInfo.opening !== opening) return;
    if (!imIsConnected) return Toast.show(NOT_SIGNED_IN);
    for (const [index, form] of forms.entries()) dispatch(imActions.uploadImageFile(form, pictures[index]));
    onSent();
  };

  const open = (set: (typeof permissions)['useCamera' | 'savePhotos'], refusal: string, pick: typeof takePicture) => {
    // One function stands in both the second and the last place of the check, so whichever of them
    // is called, the user reads the same text.
    const refuse = () => askForSettings(refusal);
    checkMultiplePermission(set, refuse, () => sendFrom(pick), refuse);
  };

  return (
    <View style={styles.panel}>
      <Source
        icon={Camera}
        text="拍照"
        onPress={() => open(permissions.useCamera, '请前往设置中打开相机和照片权限', takePicture)}
      />
      <Source
        icon={Image}
        text="图片"
        onPress={() => open(permissions.savePhotos, '请前往设置中打开照片权限', choosePictures)}
      />
    </View>
  );
}

function Source({ icon, text, onPress }: { icon: PictureSource; text: string; onPress: () => void }) {
  return (
    <Pressable
      onPress={onPress}
      style={({ pressed }) => [styles.source, pressed && styles.pressed]}
      accessibilityRole="button"
    >
      <View style={styles.box}>
        <Picture source={icon} style={styles.icon} color={TEXT_COLOR.T_333} />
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
