/*
 * Shows an album's groups as picture grids and decides what a tap on a picture means. While
 * pictures are being chosen, a tap toggles one for download; otherwise it leads to the viewer,
 * either by going back to the one that opened this page or by opening a new one. The groups are
 * copied into state so that a deleted video disappears here and from what the viewer receives.
 * Saving passes through `withAlbum` first, and its progress appears in `DownloadDialog`.
 */
import Images from 'lucide-react-native/icons/images';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { ConfirmModal } from '@/component/shared/overlays/ConfirmModal';
import { firstOfGroup } from '@/component/shared/photos/albumGroups';
import { useAlbumAccess } from '@/component/shared/photos/useAlbumAccess';
import { DateUtils } from '@/core/DateUtils';
import { useLoad } from '@/core/hooks/useLoad';
import { useScreen } from '@/core/hooks/useScreen';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { watermark } from '@/core/watermark';
import { baseApi } from '@/services/baseService';
import type { ProjectVideo } from '@/services/newHomeRecords';
import { DeleteVideoButton } from '../gallery/HouseTypeVideoButton';
import { PictureGrid } from '../gallery/PictureGrid';
import { COMPRESSING, withoutVideo } from '../projectAlbum';
import { DownloadDialog } from './DownloadDialog';
import { GroupedPage } from './GroupedPage';
import type { Album } from './ImageDetailView';
import { SelectionMark } from './SelectionMark';
import { usePictureDownload } from './usePictureDownload';

/**
 * Limit used when the settings give no `maxDownloadNum`, which includes the time before they have
 * loaded.
 */
const MOST_PICTURES = 20;

/** All pictures and videos of an album; those of a project can be saved, many at once. */
export function AlbumPage({ title, sparetitle, data = [], clickImageCallback }: Album) {
  // `data` is just the starting value; later changes come from `withoutVideo` after a deletion.
  const [groups, setGroups] = useState(data);
  const { closeScreen } = useScreen();
  // The download settings matter for the title "楼盘相册" alone; for any other title `isWaiting` is
  // true.
  const { data: settings } = useLoad(() => baseApi.getConfigByKeys(['new_house_picture_download']), [], {
    isWaiting: title !== '楼盘相册',
  });
  // The `{}` leaves `available` undefined while there are no settings, so the download button
  // stays hidden until they allow it.
  const { available, maxDownloadNum = MOST_PICTURES, isWatermark } = settings?.new_house_picture_download ?? {};
  // `selectedImages` has three meanings: undefined is normal browsing, an empty array is choosing
  // with nothing picked yet, and a filled one holds picture addresses. Test it for undefined
  // rather than for its length to tell whether choosing is on.
  const { selectedImages, setSelectedImages, toggle, download, onDownload, closeDownload } =
    usePictureDownload(maxDownloadNum);
  // `question` has to be spread into the `ConfirmModal` below, which is where this hook's dialog
  // is rendered.
  const { withAlbum, question } = useAlbumAccess();
  const size = isWatermark ? watermark.pqzf.l : watermark.default.l;

  // The order of the checks matters: an empty address is turned away first, then choosing takes
  // the tap, and only after that does it navigate.
  const onImgPress = (group: number, place: number) => {
    const { imageList, video } = groups[group];
    if (!imageList[place]) return Toast.show(COMPRESSING);
    // A picture in a group with videos ignores the tap while choosing. Others are toggled by
    // address, so the same address in two places is marked in both.
    if (selectedImages) return video ? undefined : toggle(imageList[place]);
    // Turns a place within the group into a position over all groups, from 0. If the first group
    // holds 3 pictures, place 2 of the second is 3 + 2 = 5.
    const indexII = firstOfGroup(groups, group) + place;
    if (clickImageCallback) {
      // The callback counts from 1, so position 5 is passed as 6. It also gets the current groups,
      // without the videos deleted here, before this page closes.
      clickImageCallback(group, indexII + 1, groups);
      return closeScreen();
    }
    NavigationService.goPage(
      { detailKind: 3, data: groups, indexI: group, indexII, title, intoType: 'more' },
      'ImageWatch',
    );
  };

  return (
    <>
      <GroupedPage
        title={sparetitle ?? title}
        groups={groups}
        rightTitle={available ? (selectedImages ? '取消' : '下载图片') : undefined}
        rightClick={() => setSelectedImages(selectedImages ? undefined : [])}
        footer={
          selectedImages && (
            <View style={styles.chosen}>
              <Images size={scaleSize(32)} color={TEXT_COLOR.T_666} strokeWidth={1.75} />
              <Text style={styles.chosenText}>{`已选择${selectedImages.length}/${maxDownloadNum}张图`}</Text>
            </View>
          )
        }
        mainButton={
          selectedImages && {
            text: `保存${isWatermark ? '水印图' : ''}到相册`,
            disabled: !selectedImages.length,
            // The download starts inside the callback, so it waits until `withAlbum` runs it.
            onPress: () => withAlbum(() => void onDownload(size)),
          }
        }
        renderGroup={({ imageList, video }, group) => (
          <PictureGrid
            pictures={imageList}
            size={watermark.default.s}
            hasVideo={Boolean(video)}
            onPress={(place) => onImgPress(group, place)}
            mark={(place) =>
              selectedImages && !video && <SelectionMark isSelected={selectedImages.includes(imageList[place])} />
            }
            below={(place) =>
              video?.[place] && (
                <VideoFacts video={video[place]} onDeleted={(id) => setGroups((left) => withoutVideo(left, id))} />
              )
            }
          />
        )}
      />
      <DownloadDialog download={download} onClose={closeDownload} />
      <ConfirmModal {...question} />
    </>
  );
}

/**
 * Uploader, date and delete button under a video. It doesn't remove anything from the list itself;
 * `onDeleted` passes the id up to the page, which filters its groups.
 */
const VideoFacts = ({ video, onDeleted }: { video: ProjectVideo; onDeleted: (id: string) => void }) => (
  <>
    <Text style={styles.fact} numberOfLines={1}>{`上传人：${video.userName ?? ''}`}</Text>
    <View style={styles.line}>
      <Text style={styles.fact}>{DateUtils._format(video.createTime, 'YYYY-MM-DD')}</Text>
      <DeleteVideoButton video={video} onDeleted={onDeleted} />
    </View>
  </>
);

const styles = StyleSheet.create({
  chosen: { flexDirection: 'row', alignItems: 'center', gap: scaleSize(10) },
  chosenText: { fontSize: TEXT_FONTSIZE.TEXT_13_SIZE, color: TEXT_COLOR.T_666 },
  fact: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_666 },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
});
