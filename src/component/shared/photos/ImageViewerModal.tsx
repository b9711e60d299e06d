/*
 * Shows a list of pictures over the screen, opened and closed through a ref handle. The outer
 * component holds only whether it is open and renders nothing while closed; all other state lives
 * in `Viewer`, which is mounted anew at each opening. The gallery reports swipes into `index`,
 * which feeds both the position indicator and the choice of the picture to save. A long press
 * opens the save sheet, and its answer goes through `withAlbum` before `savePicture` runs;
 * `question` from the same hook drives the confirm dialog.
 */
import { lazy, type Ref, Suspense, useImperativeHandle, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { OverlayPortal } from '@/component/PQComponent/overlay/OverlayPortal';
import { PicturePosition } from '@/component/PQComponent/PicturePosition';
import { savePicture } from '@/component/PQComponent/savePicture';
import { config } from '@/core/config';
import { useBackKey } from '@/device/useBackKey';
import { ConfirmModal } from '../overlays/ConfirmModal';
import { SaveImageSheet } from './SaveImageSheet';
import { useAlbumAccess } from './useAlbumAccess';

/**
 * Loaded when a viewer with pictures is first rendered; until then the `Suspense` spinner stands
 * in its place.
 */
const PictureGallery = lazy(() => import('@/component/PQComponent/PictureGallery'));

export interface ImageViewerHandle {
  open(): void;
  close(): void;
}

interface Props {
  /** Full addresses or photo ids, as `urlKind` says. */
  selectImage?: readonly string[];
  /** The one shown first. */
  initindex?: number;
  /** "AllUrl": the entries are full addresses. */
  urlKind?: string;
  /** A long press offers to save the picture. */
  saveToLocalByLongPress?: boolean;
  /** Over the whole app instead of the view that it stands in. */
  coverScreen?: boolean;
  isHiddenIndicator?: boolean;
  onClose?: () => void;
  ref?: Ref<ImageViewerHandle>;
}

/** The pictures of a screen in full. The screen sets them and then calls `open`; a tap closes. */
export function ImageViewerModal({ coverScreen = false, onClose, ref, ...viewer }: Props) {
  const [isOpen, setOpen] = useState(false);
  // The one way out for taps, the back key and the handle, so `onClose` is told of each of them.
  const close = () => {
    setOpen(false);
    onClose?.();
  };
  // No dependency list: the handle is renewed with each render, so its `close` calls the latest
  // `onClose`.
  useImperativeHandle(ref, () => ({ open: () => setOpen(true), close }));

  if (!isOpen) return null;
  const shown = <Viewer {...viewer} close={close} />;
  return coverScreen ? <OverlayPortal>{shown}</OverlayPortal> : shown;
}

interface ViewerProps extends Omit<Props, 'ref' | 'coverScreen' | 'onClose'> {
  close: () => void;
}

function Viewer({ selectImage = [], initindex = 0, urlKind, isHiddenIndicator, close, ...props }: ViewerProps) {
  // Also decides what a tap does: when saving is offered, only a tap on the picture itself closes,
  // and one beside it does nothing.
  const canSave = props.saveToLocalByLongPress ?? false;
  // `initindex` counts only at mounting. A change while the viewer is open does not move `index`;
  // the next opening starts from it.
  const [index, setIndex] = useState(initindex);
  const [isShowSavePhotoView, setShowSavePhotoView] = useState(false);
  const { withAlbum, question } = useAlbumAccess();
  useBackKey(() => {
    close();
    return true;
  });

  // Put before each entry. It is empty for full addresses and also when no domain is known, so
  // that "undefined" never gets into an address.
  const base = urlKind === 'AllUrl' ? '' : (config.getDomain()?.IMG ?? '');
  const images = selectImage.map((entry) => base + entry);

  const save = () => {
    // The sheet goes first, so that it no longer covers the picture when `withAlbum` has something
    // to ask.
    setShowSavePhotoView(false);
    withAlbum(() => savePicture(images[index]));
  };

  return (
    <View role="dialog" aria-modal style={styles.layer}>
      {images.length > 0 && (
        <Suspense fallback={<ActivityIndicator color="#FFFFFF" style={StyleSheet.absoluteFill} />}>
          <PictureGallery
            images={images}
            index={initindex}
            onChange={setIndex}
            onTap={(isOnPicture) => (isOnPicture || !canSave) && close()}
            onLongPress={() => canSave && setShowSavePhotoView(true)}
          />
        </Suspense>
      )}
      {images.length > 0 && !isHiddenIndicator && !isShowSavePhotoView && (
        <PicturePosition index={index} count={images.length} />
      )}
      <SaveImageSheet
        modalVisible={isShowSavePhotoView}
        saveBtnClick={save}
        cancelBtnClick={() => setShowSavePhotoView(false)}
      />
      <ConfirmModal {...question} />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFillObject, zIndex: 99, backgroundColor: 'rgba(0,0,0,0.6)' },
});
