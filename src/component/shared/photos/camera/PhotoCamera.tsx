/*
 * Fills the whole screen with a camera, its album button and a strip of the photos held so far.
 * Two values steer everything: the photo list and the index of the previewed photo, where
 * undefined stands for the live camera. Photos from the shutter and the album both pass through
 * `stamp` before they join the list. Confirming sends the list to `uploadBatch`, and only a
 * complete batch reaches `onUploaded` and closes the screen.
 */
import Trash2 from 'lucide-react-native/icons/trash-2';
import X from 'lucide-react-native/icons/x';
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { useBusy } from '@/core/hooks/useBusy';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useScreen } from '@/core/hooks/useScreen';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import { surroundings } from '@/core/surroundings';
import type { CameraHandle } from '@/device/cameraTypes';
import { type AlbumOptions, launchCamera, type Photo, pickPhotos, toPhoto } from '@/device/photos';
import { PageHeader } from '../../page/PageHeader';
import { type UploadedPhoto, uploadBatch } from '../uploadBatch';
import { CameraArea } from './CameraArea';
import { Controls } from './Controls';
import { limitOf, partBySize, type SelectRule, selectionAfterDelete } from './rules';
import { Thumbnails } from './Thumbnails';
import { permissionsTips, useCameraPermission } from './useCameraPermission';

interface Props<Reply> {
  title?: string;
  /** 9 when absent, and at most. */
  maxLength?: number;
  hasAlbum?: boolean;
  pictureOptions: { quality: number; width: number };
  /**
   * `selectRule` is taken out before the rest goes to the picker; it is applied here to the photos
   * that come back.
   */
  albumOptions?: AlbumOptions & { selectRule?: SelectRule };
  /** The largest photo that the album hands over. */
  albumSize: { width: number; height: number };
  /** Changes photos before they are shown. */
  stamp?: (photos: Photo[]) => Promise<Photo[]>;
  /**
   * Called for one photo at a time; a rejection ends the batch.
   */
  upload: (photo: Photo) => Promise<Reply>;
  /** Gets the photos once all are uploaded; then the screen closes. */
  onUploaded?: (photos: UploadedPhoto<Reply>[]) => void;
}

/** A whole screen that takes a few photos, lets the user look through them, and uploads them. */
export function PhotoCamera<Reply extends object>(props: Props<Reply>) {
  const { title, hasAlbum = true, pictureOptions, albumOptions, albumSize, upload, onUploaded } = props;
  const { stamp = async (photos) => photos } = props;
  // Zero or a negative number counts as absent, and 12 is cut to 9.
  const limit = limitOf(props.maxLength);

  const { closeScreen } = useScreen();
  useWholeScreen();
  const isOpen = useIsOpen();
  const { isPermissions, isAlbumPermitted, checkAlbum } = useCameraPermission();
  const camera = useRef<CameraHandle>(null);
  // Set once `CameraArea` reports that there is no camera, and not reset here; from then on the
  // shutter opens the system's camera instead.
  const [isMissing, setMissing] = useState(false);
  const [photoList, setPhotoList] = useState<Photo[]>([]);
  /** The photo looked at; none while the camera is live. */
  const [previewImageIndex, setPreviewImageIndex] = useState<number>();
  // Shooting and picking share this runner, while uploading has its own.
  const [, film] = useBusy();
  const [, confirm] = useBusy();

  const shoot = async () => {
    if (!isMissing) return camera.current?.takePicture(pictureOptions);
    const taken = await launchCamera();
    // The infinite height leaves the width as the only bound on the size.
    return taken && toPhoto(taken, { width: pictureOptions.width, height: Number.POSITIVE_INFINITY });
  };

  const takePicture = async () => {
    // Checked before the preview, so with a full list the shutter shows this message instead of
    // going back to the live camera.
    if (photoList.length >= limit) return void Toast.show(`最多只能拍${limit}张哦！`);
    // During a preview the first tap only brings the live camera back; the next one shoots.
    if (previewImageIndex !== undefined) return setPreviewImageIndex(undefined);
    const photo = await shoot();
    if (!photo) return;
    const taken = await stamp([photo]);
    // Appends to the current list, as `photoList` still dates from the render in which the shutter
    // was tapped.
    setPhotoList((held) => [...held, ...taken]);
    // `photoList` lacks the new photo, hence the 1: with a limit of 3 and 2 held, this shot fills
    // the list and the preview opens at the first.
    if (photoList.length + 1 === limit) setPreviewImageIndex(0);
  };

  const pickFromAlbum = async () => {
    const { selectRule, ...options } = albumOptions ?? {};
    // Leaves the live camera while the album is in use; each outcome that leaves nothing to look
    // at has to undo this.
    setPreviewImageIndex(0);
    const endLoading = surroundings.showLoading('处理中，请稍后...');
    try {
      // The limit is the room left, 5 when 4 of 9 are held; `options` comes last, so its values
      // win over those before it.
      const picked = await pickPhotos({ limit: limit - photoList.length, quality: 1, ...options });
      const chosen = await Promise.all(picked.map((asset) => toPhoto(asset, albumSize, 1)));
      const { accepted, refused } = partBySize(chosen, selectRule);
      const added = await stamp(accepted);
      endLoading();
      // Back to the live camera when nothing was picked, or when all were refused and none was
      // held before.
      if (!picked.length || !(photoList.length + added.length)) setPreviewImageIndex(undefined);
      if (refused.length && isOpen()) Toast.show(`第${refused.join(',')}张图片尺寸不符，请重新选择`);
      setPhotoList((held) => [...held, ...added]);
    } catch {
      endLoading();
      setPreviewImageIndex(undefined);
    }
  };

  const openAlbum = () => {
    // Also taken while the permission is still undefined, that is, not yet known.
    if (!isAlbumPermitted) return permissionsTips();
    if (photoList.length >= limit) return Toast.show(`最多上传${limit}张`);
    checkAlbum(() => film(pickFromAlbum));
  };

  // Both are reset together, since an index into an empty list would point at nothing.
  const clearPhotoList = () => {
    setPhotoList([]);
    setPreviewImageIndex(undefined);
  };

  const delPhotoList = (index: number) => {
    const remaining = photoList.filter((_, place) => place !== index);
    if (!remaining.length) return clearPhotoList();
    setPhotoList(remaining);
    // Undefined passes through, so deleting from the strip keeps the camera live. With 3 selected
    // of four photos, deleting 1 selects 2, the same photo as before.
    setPreviewImageIndex((selected) => selected && selectionAfterDelete(selected, index, remaining.length));
  };

  const uploadPhoto = async () => {
    if (photoList.length > limit) return void Toast.show(`最多上传${limit}张图片`);
    const uploaded = await uploadBatch({ photos: photoList, upload, isWanted: isOpen });
    // After a failure the photos stay in the list, so the user can confirm again.
    if (!uploaded) return;
    onUploaded?.(uploaded);
    closeScreen();
  };

  return (
    <View style={styles.screen}>
      <PageHeader
        title={title}
        LeftIcon={X}
        backClick={closeScreen}
        rightIcon={photoList.length ? Trash2 : undefined}
        rightIconLabel="全部删除"
        rightClick={clearPhotoList}
      />
      <CameraArea
        camera={camera}
        isPermitted={isPermissions === true}
        isMissing={isMissing}
        onMissing={() => setMissing(true)}
        photos={photoList}
        previewed={previewImageIndex}
        onPreview={setPreviewImageIndex}
      />
      <Thumbnails
        photos={photoList}
        selected={previewImageIndex}
        onSelect={setPreviewImageIndex}
        onDelete={delPhotoList}
      />
      <Controls
        onAlbum={hasAlbum ? openAlbum : undefined}
        isPreviewing={previewImageIndex !== undefined}
        onShoot={() => film(() => takePicture().catch(() => undefined))}
        count={photoList.length}
        limit={limit}
        onConfirm={() => confirm(uploadPhoto)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#FFFFFF' } });
