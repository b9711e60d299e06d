/*
 * Opens the upload page for one photo and turns its answer into a form photo with a place. The
 * spot is looked up beforehand, while the hook is in use, so the function returned here can start
 * at once or ask for the position. The same address goes into the watermark and into the record.
 */
import dayjs from 'dayjs';
import { askForPosition, useSpot } from '@/component/shared/map/useSpot';
import { AppStorage } from '@/core/AppStorage';
import { useLoad } from '@/core/hooks/useLoad';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { accountService } from '@/services/accountService';
import type { SpotPhoto } from './takeLookForm';

/** Takes the photo that proves a take-look: from the camera alone, stamped with agent, time and place. */
export function useSpotPhoto(isNeeded: boolean, onPhoto: (photo: SpotPhoto | undefined) => void) {
  const spot = useSpot(isNeeded);
  // Needed for the brand logo in the watermark alone, so it waits when no photo is asked for.
  const { data: profile } = useLoad(() => accountService.getUserInfo(), [], { isWaiting: !isNeeded });

  return () => {
    // Without a spot there is nothing to stamp or record, so the camera page is not opened.
    if (!spot) return askForPosition();
    const { longitude, latitude, address } = spot;
    const agent = [AppStorage.get('GroupName'), AppStorage.get('Name')].join('-');
    NavigationService.goPage(
      {
        pageTitle: '上传带看图',
        maxLength: 1,
        hasAlbum: false,
        hasWatermark: true,
        openPickerOptions: { selectRule: { minHeight: 1080 } },
        textOption: {
          text: [agent, dayjs().format('YYYY-MM-DD HH:mm:ss'), address].join('\n'),
          position: 'bottomLeft',
          color: '#FFFFFF',
          fontSize: TEXT_FONTSIZE.TEXT_42_SIZE,
          shadowStyle: { dx: 5, dy: 5, radius: 25, color: '#333333' },
        },
        imageOption: { markerSrc: profile?.brandLogo, position: 'bottomRight', markerScale: 0.2 },
        // Coordinates and address are those from when the page was opened, even if the spot
        // changes meanwhile. Coming back without an uploaded photo reports undefined, which clears
        // the one held.
        goBack: ([photo]) =>
          onPhoto(
            photo?.httpPath
              ? { takeLookImg: photo.httpPath, longitude, latitude, takeLookImgAddress: address }
              : undefined,
          ),
      },
      'CommonUploadImage',
    );
  };
}
