import Trash2 from 'lucide-react-native/icons/trash-2';
import X from 'lucide-react-native/icons/x';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent/Toast';
import { PageHeader } from '@/component/shared/page/PageHeader';
import { type UploadApi, type UploadedPhoto, uploadBatch } from '@/component/shared/photos/uploadBatch';
import { useBusy } from '@/core/hooks/useBusy';
import { useScreen } from '@/core/hooks/useScreen';
import { useWholeScreen } from '@/core/hooks/useWholeScreen';
import type { ScreenProps } from '@/core/routes';
import { surroundings } from '@/core/surroundings';
import type { CameraHandle } from '@/device/cameraTypes';
import { type AlbumOptions, launchCamera, type Photo, pickPhotos, toPhoto } from '@/device/photos';
import { CameraArea } from './CameraArea';
import { Controls } from './Controls';
import { limitOf, partBySize, type SelectRule, selectionAfterDelete } from './rules';
import { type Stamps, setWatermark } from './setWatermark';
import { Thumbnails } from './Thumbnails';
import { permissionsTips, useCameraPermission } from './useCameraPermission';

interface Params extends Omit<Stamps, 'width'> {
  pageTitle?: string;
  /** 9 when absent, and at most. */
  maxLength?: number;
  hasAlbum?: boolean;
  /** Stamps each photo with `textOption` and `imageOption`. */
  hasWatermark?: boolean;
  pictureOptions?: { quality?: number; width?: number };
  openPickerOptions?: AlbumOptions & { selectRule?: SelectRule };
  uploadApi?: UploadApi;
  extraParams?: object;
  /** Gets the photos once all are uploaded. */
  goBack?: (photos: UploadedPhoto[]) => void;
}

/** The largest photo that the album hands over. */
const ALBUM_SIZE = { width: 1920, height: 1080 };

/** Takes a few photos, stamps them when asked, uploads them and hands them back. */
export default function CommonUploadImage({ params }: ScreenProps<Params>) {
  const { pageTitle, hasAlbum = true, hasWatermark = false, textOption, imageOption } = params;
  const limit = limitOf(params.maxLength);
  const pictureOptions = { quality: 1, width: 1920, ...params.pictureOptions };

  const { closeScreen } = useScreen();
  useWholeScreen();
  const isOpen = useIsOpen();
  const { isPermissions, isAlbumPermitted, checkAlbum } = useCameraPermission();
  const camera = useRef<CameraHandle>(null);
  const [isMissing, setMissing] = useState(false);
  const [photoList, setPhotoList] = useState<Photo[]>([]);
  /** The photo looked at; none while the camera is live. */
  const [previewImageIndex, setPreviewImageIndex] = useState<number>();
  const [, film] = useBusy();
  const [, upload] = useBusy();

  const stamped = (taken: Photo[]) =>
    hasWatermark ? setWatermark(taken, { textOption, imageOption, width: pictureOptions.width }) : taken;

  const shoot = async () => {
    if (!isMissing) return camera.current?.takePicture(pictureOptions);
    const taken = await launchCamera();
    return taken && toPhoto(taken, { width: pictureOptions.width, height: Number.POSITIVE_INFINITY });
  };

  const takePicture = async () => {
    if (photoList.length >= limit) return void Toast.show(`最多只能拍${limit}张哦！`);
    if (previewImageIndex !== undefined) return setPreviewImageIndex(undefined);
    const photo = await shoot();
    if (!photo) return;
    const taken = await stamped([photo]);
    setPhotoList((held) => [...held, ...taken]);
    if (photoList.length + 1 === limit) setPreviewImageIndex(0);
  };

  const pickFromAlbum = async () => {
    const { selectRule, ...albumOptions } = params.openPickerOptions ?? {};
    setPreviewImageIndex(0);
    const endLoading = surroundings.showLoading('处理中，请稍后...');
    try {
      const picked = await pickPhotos({ limit: limit - photoList.length, quality: 1, ...albumOptions });
      const chosen = await Promise.all(picked.map((asset) => toPhoto(asset, ALBUM_SIZE)));
      const { accepted, refused } = partBySize(chosen, selectRule);
      const added = await stamped(accepted);
      endLoading();
      if (!picked.length || !(photoList.length + added.length)) setPreviewImageIndex(undefined);
      if (refused.length && isOpen()) Toast.show(`第${refused.join(',')}张图片尺寸不符，请重新选择`);
      setPhotoList((held) => [...held, ...added]);
    } catch {
      endLoading();
      setPreviewImageIndex(undefined);
    }
  };

  const openAlbum = () => {
    if (!isAlbumPermitted) return permissionsTips();
    if (photoList.length >= limit) return Toast.show(`最多上传${limit}张`);
    checkAlbum(() => film(pickFromAlbum));
  };

  const clearPhotoList = () => {
    setPhotoList([]);
    setPreviewImageIndex(undefined);
  };

  const delPhotoList = (index: number) => {
    const remaining = photoList.filter((_, place) => place !== index);
    if (!remaining.length) return clearPhotoList();
    setPhotoList(remaining);
    setPreviewImageIndex((selected) => selected && selectionAfterDelete(selected, index, remaining.length));
  };

  const uploadPhoto = async () => {
    if (photoList.length > limit) return void Toast.show(`最多上传${limit}张图片`);
    const { uploadApi, extraParams } = params;
    const uploaded = await uploadBatch({ photos: photoList, uploadApi, extraParams, isWanted: isOpen });
    if (!uploaded) return;
    params.goBack?.(uploaded);
    closeScreen();
  };

  return (
    <View style={styles.screen}>
      <PageHeader
        title={pageTitle}
        LeftIcon={X}
        backClick={closeScreen}
        rightIcon={photoList.length ? Trash2 : undefined}
        rightIconLabel="全部删除"
        rightClick={clearPhotoList}
      />
      <CameraArea
        camera={camera}
        isPermitted={isPermissions}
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
        onConfirm={() => upload(uploadPhoto)}
      />
    </View>
  );
}

function useIsOpen() {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => {
      isOpen.current = false;
    };
  }, []);
  return () => isOpen.current;
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: '#FFFFFF' } });
