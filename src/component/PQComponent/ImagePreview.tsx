/*
 * Puts a picture gallery on a black layer above the screens and keeps its handle in one shared
 * object, so that there is one preview at a time. `show` removes the former preview and mounts
 * `Preview`; the close button, taps, the back handler and signing out all end in `clear`, which
 * destroys the overlay. A long press opens the action sheet, whose choice saves the picture at the
 * index the gallery last reported.
 */
import X from 'lucide-react-native/icons/x';
import { lazy, Suspense, useRef, useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { events } from '@/core/events';
import { useBackKey } from '@/device/useBackKey';
import { ActionSheet, type ActionSheetHandle } from './ActionSheet';
import { type OverlayHandle, showOverlay } from './overlay/overlays';
import { Picture, type PictureSource } from './Picture';
import type { GalleryOptions } from './PictureGallery';
import { PicturePosition } from './PicturePosition';
import { savePicture } from './savePicture';

/**
 * Loaded when a preview is first drawn; until then `Suspense` shows the spinner. The import of
 * `GalleryOptions` is for the type alone and does not pull the module in earlier.
 */
const PictureGallery = lazy(() => import('./PictureGallery'));

interface ImagePreviewOptions extends GalleryOptions {
  /** Addresses of the pictures. */
  images?: readonly string[];
  /** The one shown first. */
  index?: number;
  showIndicator?: boolean;
  /** A tap on the picture closes the preview. */
  closeOnClick?: boolean;
  /** So does one beside it, without telling `onClose`; unless it says otherwise, where nothing can be saved. */
  closeOnClickOverlay?: boolean;
  /** Shows a close button. */
  closeable?: boolean;
  closeIcon?: PictureSource;
  closeIconPosition?: keyof typeof corners;
  /** A long press offers to save the picture, unless this is false. */
  canSave?: boolean;
  onClose?: () => void;
  onChange?: () => void;
}

/** Pictures above every screen, one at a time; a long press offers to save the one in sight. */
export const ImagePreview = {
  imagePreviewSibling: false as OverlayHandle | false,
  /** Of the picture in sight. */
  imageIndex: 0,
  /** The sheet that offers to save. */
  ActionSheet: null as ActionSheetHandle | null,

  // The former preview has to go first: once its handle is overwritten, `clear` could no longer
  // reach it.
  show(options: ImagePreviewOptions = {}) {
    ImagePreview.clear();
    ImagePreview.imageIndex = options.index ?? 0;
    ImagePreview.imagePreviewSibling = showOverlay(<Preview {...options} />);
    return ImagePreview.imagePreviewSibling;
  },

  // Calling it again does nothing, since the handle is set to `false` after the first time.
  clear() {
    if (ImagePreview.imagePreviewSibling) ImagePreview.imagePreviewSibling.destroy();
    ImagePreview.imagePreviewSibling = false;
  },

  // `true` reports the press as handled. `onClose` is not told on this way out.
  onBackPress() {
    ImagePreview.clear();
    return true;
  },
};

// Passed on without its object, which works because `clear` names `ImagePreview` instead of using
// `this`.
events.on('SignedOut', ImagePreview.clear);

/**
 * `closeOnClickOverlay` takes its default from `canSave` and so must come after it in this list.
 * With `canSave` false and nothing else given, a tap beside the picture closes the preview.
 */
function Preview({
  images = [],
  index = 0,
  showIndicator = true,
  closeOnClick = true,
  closeable = false,
  closeIcon = X,
  closeIconPosition = 'top_right',
  canSave = true,
  closeOnClickOverlay = !canSave,
  onClose,
  onChange,
  ...gallery
}: ImagePreviewOptions) {
  // Drives the position mark and the choice of the picture to save; `index` only sets its start.
  // When it points at no picture, the first one is saved.
  const [shown, setShown] = useState(index);
  const saving = useRef<ActionSheetHandle>(null);
  useBackKey(ImagePreview.onBackPress);

  // `onClose` comes last, so that it may open another preview without having that one cleared at
  // once.
  const close = () => {
    ImagePreview.clear();
    onClose?.();
  };
  const press = (isOnPicture: boolean) => {
    if (isOnPicture && closeOnClick) close();
    else if (!isOnPicture && closeOnClickOverlay) ImagePreview.clear();
  };

  return (
    <View role="dialog" aria-modal style={styles.layer}>
      <Suspense fallback={<ActivityIndicator color="#FFFFFF" style={styles.layer} />}>
        <PictureGallery
          {...gallery}
          images={images}
          index={index}
          onTap={press}
          onLongPress={canSave ? () => saving.current?.show() : undefined}
          onChange={(next) => {
            // The shared index is set before `onChange`, which gets no argument and can read the
            // new position there.
            ImagePreview.imageIndex = next;
            setShown(next);
            onChange?.();
          }}
        />
      </Suspense>
      {showIndicator && <PicturePosition index={shown} count={images.length} />}
      {closeable && (
        <Pressable
          onPress={close}
          hitSlop={8}
          accessibilityRole="button"
          accessibilityLabel="关闭"
          style={[styles.close, corners[closeIconPosition] ?? corners.top_right]}
        >
          <Picture source={closeIcon} style={styles.closeIcon} color="#FFFFFF" />
        </Pressable>
      )}
      <ActionSheet
        ref={(sheet) => {
          // React calls this with `null` when the sheet goes away, which empties both references.
          saving.current = sheet;
          ImagePreview.ActionSheet = sheet;
        }}
        data={['保存到本地']}
        backdropPressToClose={false}
        onSelect={() => savePicture(images[shown] ?? images[0])}
      />
    </View>
  );
}

const SIDE = 24;
const EDGE = 68;

/**
 * The bottom corners lie 68 + 24 = 92 from their edge, the top ones 68.
 */
const corners = {
  top_left: { top: EDGE, left: SIDE },
  top_right: { top: EDGE, right: SIDE },
  bottom_left: { bottom: EDGE + SIDE, left: SIDE },
  bottom_right: { bottom: EDGE + SIDE, right: SIDE },
};

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFillObject, backgroundColor: '#000000' },
  close: { position: 'absolute', zIndex: 12, borderRadius: 4, backgroundColor: 'rgba(255,255,255,0.1)' },
  closeIcon: { width: 32, height: 32, padding: 4 },
});
