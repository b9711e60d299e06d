/*
 * Draws one published work as a card that opens its statistics, with a delete button laid over the
 * corner. A press takes one of two ways, decided by whether the work has a `videoUrl` yet. Nothing
 * is deleted or reloaded here: both are handed to the parent through `onDelete` and `onOutdated`.
 * The card's height is exported, and the square cover is sized by the same number.
 */
import Trash from 'lucide-react-native/icons/trash-2';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/component/PQComponent/IconButton';
import { PressableCard } from '@/component/PQComponent/PressableCard';
import { Toast } from '@/component/PQComponent/Toast';
import { ColorLabel } from '@/component/shared/details/ColorLabel';
import { platforms } from '@/component/shared/media/videoPlatforms';
import { scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { codesOf } from '@/core/utils/labels';
import { numberFormat } from '@/core/utils/money';
import type { UserVideo, VideoPlatform } from '@/services/shortVideoRecords';
import { useAppSelector } from '@/store/appStore';
import { VideoCover } from './VideoCover';

interface Props {
  work: UserVideo;
  icon?: ComponentProps<typeof IconButton>['icon'];
  onDelete: () => void;
  /** It was still being published when it was loaded, and the user wants to see it. */
  onOutdated: () => unknown;
}

/**
 * Labels follow this order whatever order the work's own list has. A platform missing here gets no
 * label, even if the work was published there.
 */
const order: VideoPlatform[] = [1, 2, 3];

/** A published video with what it has brought. */
export function WorkRow({ work, icon = Trash, onDelete, onOutdated }: Props) {
  const { title, thumb, duration, thirdPlatformList, shareNum, zanNum, commentNum, playNum } = work;
  // These codes are compared as strings, hence the `String(platform)` further down: the number 2
  // would not be found among them.
  const usedPlatforms = codesOf(thirdPlatformList);
  const isCare = useAppSelector(({ app }) => app.appTheme === 'elderly');

  // Without a `videoUrl` the statistics page stays shut; the user gets a message, and the parent
  // is told that its copy of the work is old.
  const open = () => {
    if (work.videoUrl) return NavigationService.goPage({ videoDetail: work }, 'VideoStatisticsData');
    Toast.show('视频发布中，赞不支持预览');
    onOutdated();
  };
  // Names and values stay paired here so that one loop draws them. A count that is 0, null or
  // undefined shows as '0', and at half the width each, the four make two lines of two.
  const figures = [
    ['分享: ', shareNum],
    ['点赞: ', zanNum],
    ['评论: ', commentNum],
    ['播放: ', playNum],
  ] as const;

  return (
    <View>
      <PressableCard style={({ pressed }) => [styles.row, pressed && styles.pressed]} onPress={open}>
        <VideoCover thumb={thumb} duration={duration} style={styles.cover} />
        <View style={styles.facts}>
          <Text style={[styles.title, isCare && styles.largeTitle]} numberOfLines={1}>
            {title || '-'}
          </Text>
          <View style={styles.labels}>
            {order
              .filter((platform) => usedPlatforms.includes(String(platform)))
              .map((platform) => (
                <ColorLabel key={platform} text={platforms[platform].name} tone={platforms[platform].label} />
              ))}
          </View>
          <View style={styles.figures}>
            {figures.map(([name, value]) => (
              <Text key={name} style={styles.name}>
                {name}
                <Text style={styles.value}>{value ? numberFormat(value) : '0'}</Text>
              </Text>
            ))}
          </View>
        </View>
      </PressableCard>
      <IconButton icon={icon} label="删除" size={32} onPress={onDelete} style={styles.delete} />
    </View>
  );
}

/**
 * Height of a row and side of its cover. It is already scaled, so whoever uses it must not scale
 * it again.
 */
export const WORK_ROW = scaleSize(212);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: WORK_ROW, borderRadius: scaleSize(12), backgroundColor: '#FFFFFF' },
  pressed: { opacity: 0.8 },
  cover: { width: WORK_ROW, height: WORK_ROW, borderRadius: scaleSize(12) },
  facts: { flex: 1, justifyContent: 'center', gap: scaleSize(12), paddingHorizontal: scaleSize(24) },
  title: { fontSize: TEXT_FONTSIZE.TEXT_15_SIZE, color: TEXT_COLOR.TITLE },
  largeTitle: { fontSize: TEXT_FONTSIZE.TEXT_18_SIZE },
  labels: { flexDirection: 'row', gap: scaleSize(12), minHeight: scaleSize(32) },
  figures: { flexDirection: 'row', flexWrap: 'wrap', rowGap: scaleSize(6), paddingRight: scaleSize(56) },
  name: { width: '50%', fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  value: { color: TEXT_COLOR.TITLE },
  delete: { position: 'absolute', right: scaleSize(8), bottom: scaleSize(8), padding: scaleSize(8) },
});
