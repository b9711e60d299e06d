/*
 * Holds the film chosen for a house and takes it through upload and saving. A film from the album
 * has a file and is uploaded only when the user saves; one from Douyin brings its id along and
 * skips that step. Film, cloud id and upload state change together in show and delVideo, and the
 * id decides whether an upload is still needed. After each wait the code asks isOpen before it
 * goes on, since the user may have left meanwhile.
 */
import axios, { type CancelTokenSource } from 'axios';
import { useEffect, useRef, useState } from 'react';
import { Toast } from '@/component/PQComponent/Toast';
import { events } from '@/core/events';
import { useIsOpen } from '@/core/hooks/useIsOpen';
import { useScreen } from '@/core/hooks/useScreen';
import { NavigationService } from '@/core/NavigationService';
import { surroundings } from '@/core/surroundings';
import { askForSettings, checkMultiplePermission, permissions } from '@/device/permissions';
import { type Film, pickFilm } from '@/device/photos';
import { TXCloudSDKManager } from '@/device/TXCloudSDKManager';
import { baseApi } from '@/services/baseService';
import { entrustApi } from '@/services/entrustService';
import type { DyLibraryVideo } from '@/services/personalCenterService';
import { hasFittingLength, houseTypeCode, LIMITS } from './filmRules';

export interface FilmOfHouse {
  houseId?: string;
  /** "preOwned", "rent" or "new". */
  houseType?: string;
  /** The house type of a new project. */
  houseModelId?: string;
}

/**
 * What the player gets, whichever source it came from; a present file marks an album film and
 * later picks the upload and the service for saving.
 */
interface ShownFilm {
  url: string;
  thumb?: string;
  /** Still on this device; what comes from Douyin is in the cloud already. */
  file?: Film;
}

/**
 * "ready" means that nothing is running and a film is shown, not that it is in the cloud: an album
 * film is ready with an empty id.
 */
const UPLOAD = { none: 0, running: 1, ready: 2 } as const;
const READING = 2000;

/** The film that is picked for a house, brought to the cloud and put to the house. */
export function useHouseFilm({ houseId = '', houseType = '', houseModelId }: FilmOfHouse) {
  const [film, setFilm] = useState<ShownFilm>();
  const [videoFileId, setVideoFileId] = useState('');
  const [uploadState, setUploadState] = useState<0 | 1 | 2>(UPLOAD.none);
  const [isSaved, setSaved] = useState(false);
  const source = useRef<CancelTokenSource>(undefined);
  const isOpen = useIsOpen();
  const { closeScreen, leaveAfter } = useScreen();
  const isNewHome = houseType === 'new';

  // Leaving the screen cancels an upload under way; before one has begun there is no source, and
  // nothing happens.
  useEffect(() => () => source.current?.cancel(), []);

  // The id is always set, if only to empty. Otherwise an album film chosen after a Douyin one
  // would be saved under the other film's id.
  const show = (chosen: ShownFilm, id = '') => {
    setFilm(chosen);
    setVideoFileId(id);
    setUploadState(UPLOAD.ready);
  };
  const delVideo = () => {
    setFilm(undefined);
    setVideoFileId('');
    setUploadState(UPLOAD.none);
  };

  const openPicker = async () => {
    const file = await pickFilm({ tooLarge: LIMITS, preparing: '视频处理中...' });
    if (!file) return;
    // Length is tested before the address, and a film that fails either test leaves the one shown
    // before untouched.
    if (!hasFittingLength(file.duration)) return Toast.show(LIMITS);
    if (!file.url) return Toast.show('文件不可用');
    show({ url: file.url, thumb: file.still, file });
  };
  const openAlbum = () =>
    checkMultiplePermission(permissions.useCamera, '请您开启相册权限', openPicker, () =>
      askForSettings('请前往设置中打开相册权限'),
    );

  const onSelectDyVideoCallback = (video: DyLibraryVideo) =>
    show(
      { url: video.m3u8Url || video.videoUrl || '', thumb: video.thumb || video.videoThumbUrl || video.videoThumb },
      video.id || video.attachId,
    );

  /** Gives the film's id in the cloud; nothing when it has failed, which has been told, or when the user has left. */
  async function sliceUploadFile({ url, name, still, duration }: Film) {
    // Set before the signature is fetched, so that the waiting layer covers this step too.
    setUploadState(UPLOAD.running);
    const signature = await baseApi.getTencentSign().catch(() => undefined);
    if (!isOpen()) return;
    if (!signature) {
      Toast.fail('上传失败,请重试');
      // Without a signature the film is taken off the screen and must be picked again; when the
      // upload itself fails, it stays and can be saved once more.
      return delVideo();
    }
    source.current = axios.CancelToken.source();
    const facts = { cover: still, duration, source: source.current };
    try {
      const { videoId } = await TXCloudSDKManager.upload(signature, url.replace(/^file:\/\//, ''), name, facts);
      if (!isOpen()) return;
      // Kept in state as well as returned: the running save uses the returned value, while a later
      // attempt finds the id in state and does not upload again.
      setVideoFileId(videoId);
      return videoId;
    } catch (error) {
      if (isOpen()) Toast.fail((error as Error).message);
    } finally {
      // Runs after success and failure alike, so the spinner cannot stay behind; a closed screen
      // is left alone.
      if (isOpen()) setUploadState(UPLOAD.ready);
    }
  }

  async function saveHouseVideo() {
    if (!film || isSaved) return;
    // A known id wins, then a file to upload. With neither, videoId is empty and nothing is sent.
    const videoId = videoFileId || (film.file && (await sliceUploadFile(film.file)));
    if (!videoId || !isOpen()) return;
    // houseModelId goes along only for a new project; for other houses the spread adds no key at
    // all.
    const request = { houseId, houseType: houseTypeCode(houseType), videoId, ...(isNewHome && { houseModelId }) };
    const endLoading = surroundings.showLoading('提交数据');
    const save = film.file ? entrustApi.uploadHouseVideo : entrustApi.uploadDyHouseVideo;
    // Failure is turned into false so that endLoading below runs either way. Film and id are kept,
    // and the user can save again.
    const isDone = await save(request).then(
      () => true,
      () => false,
    );
    endLoading();
    if (!isDone || !isOpen()) return;
    // Ends isUnfinished before the screen closes, so the way out is no longer held, and makes a
    // further press on save do nothing.
    setSaved(true);
    if (!isNewHome) {
      events.emit('refreshCertificateDetail', {});
      return closeScreen();
    }
    Toast.show('上传成功');
    leaveAfter(READING, () => {
      events.emit('changeHouseBelongShop');
      NavigationService.goPage({ id: houseId }, 'NewHouseDetail');
    });
  }

  return {
    film,
    isUploading: uploadState === UPLOAD.running,
    /** Would be lost: it is on its way, or waits for being saved. */
    isUnfinished: !isSaved && (uploadState === UPLOAD.running || videoFileId !== ''),
    delVideo,
    openAlbum,
    onSelectDyVideoCallback,
    saveHouseVideo,
  };
}
