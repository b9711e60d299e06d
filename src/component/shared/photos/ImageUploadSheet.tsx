import { Keyboard, Pressable, StyleSheet, Text } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { overlaySlot } from '@/component/PQComponent/overlay/overlays';
import { SlidingPanel } from '@/component/PQComponent/overlay/SlidingPanel';
import { events } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { DividerLine } from '../details/DividerLine';
import { launchCamera, launchImageLibrary, type SourceOptions } from './photoSources';
import type { UploadedPicture } from './uploadPhotos';

interface SheetButton {
  text: string;
  onPress: (options: ImageUploadOptions) => void;
}

interface SheetOptions extends Omit<SourceOptions, 'imageArray' | 'isBackImageId' | 'callBackFun'> {
  /** Any other text than "uploadImage" leaves the sheet without buttons of its own. */
  type?: string;
  /** In place of "拍照" and "相册". */
  modalBtnArr?: SheetButton[];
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

const launched = (launch: typeof launchCamera) => (options: ImageUploadOptions) =>
  launch(options as SourceOptions, ImageUploadSheet.hide);

const uploadButtons: SheetButton[] = [
  { text: '拍照', onPress: launched(launchCamera) },
  { text: '相册', onPress: launched(launchImageLibrary) },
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
