/*
 * Shows the films that advertise a house as tiles under a title, with their common state beside
 * it. A tile has a thumbnail or a note that the film is being processed, a band for some statuses,
 * and the name of the uploader. Whether a film can be added is decided by the caller: the tile for
 * it appears only with onAdd. With neither films nor onAdd, just the title and the state are left.
 */
import Plus from 'lucide-react-native/icons/plus';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { filmsState } from '@/component/shared/papers/uploadRules';
import { config } from '@/core/config';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, LINE_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { NetworkPicture } from '@/device/NetworkPicture';
import type { HouseVideoInfo } from '@/services/entrustRecords';

/**
 * A film in this status shows a text in place of its thumbnail, even when it already has an
 * address for one.
 */
const PROCESSING = 0;
/** By the status of a film; one that has passed shows its picture alone. */
const bands: Record<number, string | undefined> = { 1: '视频审核中', 3: '审核未通过' };

interface Props {
  videos: HouseVideoInfo[];
  /** Absent: no video can be added. */
  onAdd?: () => void;
}

/** The films that advertise the house. */
export function PromotionVideos({ videos, onAdd }: Props) {
  // This text speaks for the films as a whole; the status of a single film shows on its own tile.
  const { isUploaded, text } = filmsState(videos);
  return (
    <View style={styles.row}>
      <View style={styles.line}>
        <Text style={styles.title}>房源推广视频</Text>
        <Text style={[styles.status, isUploaded && styles.there]}>{text}</Text>
      </View>
      {(videos.length > 0 || onAdd) && (
        <View style={styles.tiles}>
          {videos.map((video, index) => (
            <Video key={index} video={video} />
          ))}
          {onAdd && (
            <Pressable style={[styles.tile, styles.picture, styles.add]} onPress={onAdd} accessibilityRole="button">
              <Plus size={scaleSize(44)} color={TEXT_COLOR.T_999} strokeWidth={1.5} />
              <Text style={styles.by}>上传视频</Text>
            </Pressable>
          )}
        </View>
      )}
    </View>
  );
}

/**
 * Status 1 puts 视频审核中 over the thumbnail and 3 puts 审核未通过 there, while 2 has no entry in bands and
 * gets no band. Boolean() matters for an empty address: a bare empty string would otherwise be a
 * child of the View, where React Native accepts text only inside Text. The list keys the tiles by
 * index, so after a reload a tile redraws with whichever film now has its place.
 */
const Video = ({ video: { status, videoThumbUrl, userName } }: { video: HouseVideoInfo }) => (
  <View style={styles.tile}>
    <View style={styles.picture}>
      {status === PROCESSING ? (
        <Text style={[styles.by, styles.processing]}>视频处理中</Text>
      ) : (
        Boolean(videoThumbUrl) && (
          <NetworkPicture uri={`${videoThumbUrl}${config.IMAGE_SMALL}`} style={StyleSheet.absoluteFill} />
        )
      )}
      {bands[status] && <Text style={styles.band}>{bands[status]}</Text>}
    </View>
    <Text style={styles.by} numberOfLines={2}>{`上传人：${userName ?? '暂无数据'}`}</Text>
  </View>
);

/**
 * The picture hides its overflow so that the thumbnail and the band, both placed absolutely, are
 * cut to its rounded corners.
 */
const styles = StyleSheet.create({
  row: {
    gap: scaleSize(20),
    paddingVertical: scaleSize(28),
    borderTopWidth: pixelRatio(1),
    borderColor: LINE_COLOR.LINE_EEEEEE,
  },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TEXT_VVI_COLOR },
  status: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
  there: { color: TEXT_COLOR.THEME },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: scaleSize(20) },
  /** Three stand side by side. */
  tile: { width: scaleSize(190), gap: scaleSize(8) },
  picture: {
    height: scaleSize(150),
    borderRadius: scaleSize(12),
    overflow: 'hidden',
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  add: { alignItems: 'center', justifyContent: 'center' },
  processing: { margin: 'auto' },
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    paddingVertical: scaleSize(6),
    textAlign: 'center',
    fontSize: TEXT_FONTSIZE.TEXT_11_SIZE,
    color: TEXT_COLOR.T_FFF,
    backgroundColor: 'rgba(0,0,0,0.55)',
  },
  by: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
});
