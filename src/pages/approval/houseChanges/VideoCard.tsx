/*
 * Shows the cover of a submitted video and opens the player when it is tapped. The card hands the
 * entire record to a helper, which checks whether the video is ready before it navigates.
 */
import CirclePlay from 'lucide-react-native/icons/circle-play';
import { Pressable, StyleSheet, View } from 'react-native';
import { Toast } from '@/component/PQComponent';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { BACKGROUND_COLOR } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import { photoAddress, watermark } from '@/core/watermark';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { HouseVideoRecord } from '@/services/approvalRecords';

type Video = HouseVideoRecord['videoAuditPageOutVO'];

/**
 * Status 0 means that the video is still being processed: a toast says so and the return keeps the
 * player from opening. Any other status opens VideoWatch, with empty strings for missing
 * addresses.
 */
function play({ status, videoUrl, videoThumbUrl }: Video) {
  if (isCode(status, 0)) return Toast.show('视频正在压制');
  NavigationService.goPage({ video: { url: videoUrl ?? '', thumb: videoThumbUrl ?? '' } }, 'VideoWatch');
}

/** The cover of a video, which a tap plays; without a cover there is nothing to tap. */
export const VideoCard = ({ video }: { video: Video }) => (
  <TitledCard title="视频">
    <View style={styles.area}>
      {Boolean(video.videoThumbUrl) && (
        <Pressable
          style={styles.cover}
          onPress={() => play(video)}
          accessibilityRole="button"
          accessibilityLabel="播放视频"
        >
          <NetworkPicture
            uri={photoAddress(video.videoThumbUrl, watermark.default.m)}
            style={StyleSheet.absoluteFill}
          />
          <View>
            <CirclePlay size={scaleSize(88)} color="#FFFFFF" strokeWidth={1.5} />
          </View>
        </Pressable>
      )}
    </View>
  </TitledCard>
);

/**
 * The fixed height keeps the card's size even without a cover, and overflow cuts the picture to
 * the rounded corners. The cover fills the area and centres the play icon, which is drawn after
 * the picture and so lies on top of it.
 */
const styles = StyleSheet.create({
  area: {
    height: scaleSize(386),
    borderRadius: scaleSize(12),
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  cover: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
