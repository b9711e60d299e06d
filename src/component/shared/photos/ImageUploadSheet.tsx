import { Keyboard, Pressable, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { overlaySlot } from '@/component/PQComponent/overlay/overlays';
import { SlidingPanel } from '@/component/PQComponent/overlay/SlidingPanel';
import { Toast } from '@/component/PQComponent/Toast';
import { DeviceInfo } from '@/core/DeviceInfo';
import { events } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { surroundings } from '@/core/surroundings';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { askForSettings, checkMultiplePermission, permissions } from '@/device/permissions';
import { pickPhotos, toPhoto } from '@/device/photos';
import { DividerLine } from '../details/DividerLine';
import { cropPicture } from './cropPicture';
import { takePhoto } from './takePhoto';
import { photoUploads, type UploadedPicture, type UploadOptions, type UploadTarget } from './uploadPhotos';

interface SheetButton {
  text: string;
  onPress: (options: ImageUploadOptions) => void;
}

interface SheetOptions extends UploadOptions {
  /** Any other text than "uploadImage" leaves the sheet without buttons of its own. */
  type?: string;
  /** In place of "拍照" and "相册". */
  modalBtnArr?: SheetButton[];
  /** The most pictures that the list may hold; 1 when absent. */
  limitNum?: number;
  /** Lets the user cut each picture to this many points; then one at a time. */
  isPictureClipping?: boolean;
  croppingWidth?: number;
  croppingHeight?: number;
  /** Asks for camera and album in one question, whichever is opened. */
  asksForBoth?: boolean;
}

interface AddressList {
  isBackImageId?: false;
  /** The addresses held so far. It stays as it is: `callBackFun` gets a new list for each picture added. */
  imageArray?: readonly string[];
  callBackFun?: (list: string[]) => void;
}

interface PictureList {
  /** Entries carry the file's id beside the address. */
  isBackImageId: true;
  imageArray?: readonly UploadedPicture[];
  /** `isTaken`: the newest is from the camera. */
  callBackFun?: (list: UploadedPicture[], isTaken: boolean) => void;
}

export type ImageUploadOptions = SheetOptions & (AddressList | PictureList);

const slot = overlaySlot();
let shown: ImageUploadOptions = {};

/** Asks for the camera or the album, and uploads what it gives into the caller's list of pictures. */
export const ImageUploadSheet = {
  show(options: ImageUploadOptions = {}) {
    Keyboard.dismiss();
    shown = options;
    slot.show(<UploadSheet options={options} isOpen />);
  },
  hide: () => slot.update(<UploadSheet options={shown} isOpen={false} />),
};

events.on('SignedOut', slot.clear);

async function _openCamera(options: ImageUploadOptions) {
  const photo = await takePhoto().catch(() => undefined);
  if (!photo) return;
  const uploads = photoUploads(options as UploadTarget);
  if (!options.isPictureClipping) return uploads.addTaken(photo);
  const cropped = await cropPicture(photo, cropSize(options));
  if (cropped) await uploads.addCropped(cropped);
}

async function _openPicker(options: ImageUploadOptions) {
  const uploads = photoUploads(options as UploadTarget);
  const { limitNum = 1, isPictureClipping = false, tellsLeftOut = false } = options;
  const isMultiple = DeviceInfo.brand !== 'HUAWEI' && limitNum !== 1 && !isPictureClipping;
  const picked = await pickPhotos({
    limit: isMultiple ? Math.max(tellsLeftOut ? limitNum : uploads.freePlaces(), 1) : 1,
  }).catch(() => []);
  if (!picked.length) return;

  const endLoading = surroundings.showLoading('处理中，请稍后...');
  const photos = await Promise.all(picked.map((asset) => toPhoto(asset))).finally(endLoading);
  if (!isPictureClipping) return uploads.addPicked(photos);
  const cropped = await cropPicture(photos[0], cropSize(options));
  if (cropped) await uploads.addCropped(cropped);
}

const cropSize = ({ croppingWidth = 400, croppingHeight = 300 }: ImageUploadOptions) => ({
  width: croppingWidth,
  height: croppingHeight,
});

const questionOf = (name: '相机' | '相册', { asksForBoth }: ImageUploadOptions) =>
  asksForBoth
    ? { name: '相机和相册', set: permissions.useCamera }
    : { name, set: name === '相机' ? permissions.useCameraSplit : permissions.savePhotos };

const permitted =
  (device: '相机' | '相册', next: (options: ImageUploadOptions) => Promise<void>) => (options: ImageUploadOptions) => {
    const { name, set } = questionOf(device, options);
    return checkMultiplePermission(
      set,
      `请您开启${name}权限`,
      () => {
        ImageUploadSheet.hide();
        next(options).catch(() => Toast.show('图片无法读取，请重新选择'));
      },
      () => {
        ImageUploadSheet.hide();
        setTimeout(() => askForSettings(`请前往设置中打开${name}权限`), 300);
      },
    );
  };

const _launchCamera = permitted('相机', _openCamera);
const _launchImageLibrary = permitted('相册', _openPicker);

const uploadButtons: SheetButton[] = [
  { text: '拍照', onPress: _launchCamera },
  { text: '相册', onPress: _launchImageLibrary },
];

function UploadSheet({ options, isOpen }: { options: ImageUploadOptions; isOpen: boolean }) {
  const { bottom } = useSafeAreaInsets();
  const { type = 'uploadImage', modalBtnArr = type === 'uploadImage' ? uploadButtons : [] } = options;
  return (
    <SlidingPanel
      isOpen={isOpen}
      onClosed={slot.clear}
      position="bottom"
      entry="bottom"
      animationDuration={200}
      style={[styles.sheet, { paddingBottom: bottom }]}
    >
      {modalBtnArr.map(({ text, onPress }) => (
        <Row key={text} text={text} onPress={() => onPress(options)} />
      ))}
      <DividerLine style={styles.gap} />
      <Row text="取消" onPress={ImageUploadSheet.hide} isLast />
    </SlidingPanel>
  );
}

const Row = ({ text, onPress, isLast }: { text: string; onPress: () => void; isLast?: boolean }) => (
  <>
    <Pressable
      accessibilityRole="button"
      onPress={onPress}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <Text style={styles.text}>{text}</Text>
    </Pressable>
    {!isLast && <DividerLine type={1} />}
  </>
);

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: scaleSize(16), borderTopRightRadius: scaleSize(16), overflow: 'hidden' },
  row: { height: scaleSize(96), alignItems: 'center', justifyContent: 'center' },
  pressed: { backgroundColor: '#FAFAFA' },
  text: { fontSize: TEXT_FONTSIZE.TEXT_16_SIZE, fontWeight: '400', color: TEXT_COLOR.TEXT_VVI_COLOR },
  gap: { height: scaleSize(8), backgroundColor: '#F5F5F5' },
});
