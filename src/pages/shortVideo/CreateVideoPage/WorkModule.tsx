import { StyleSheet, View } from 'react-native';
import { MoreLink } from '@/component/shared/details/MoreLink';
import { TitledCard } from '@/component/shared/details/TitledCard';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { LINE_COLOR } from '@/core/ThemeTokens';
import { type UserVideo, VIDEO_STATUS, type VideoStatus } from '@/services/shortVideoRecords';
import { WorkRow } from '../parts/WorkRow';

interface Props {
  works?: UserVideo[];
  onDelete: (video: UserVideo, status: VideoStatus) => void;
  /** A work may have come out since it was loaded. */
  onOutdated: () => unknown;
}

/** The latest works; without any it is not there. */
export function WorkModule({ works = [], onDelete, onOutdated }: Props) {
  if (!works.length) return null;
  const openAll = () => NavigationService.goPage({}, 'MyWorks');
  return (
    <TitledCard title="视频作品" beside={works.length >= 2 && <MoreLink onPress={openAll} />} style={styles.card}>
      {works.map((work, place) => (
        <View key={work.id} style={place > 0 && styles.parted}>
          <WorkRow work={work} onDelete={() => onDelete(work, VIDEO_STATUS.work)} onOutdated={onOutdated} />
        </View>
      ))}
    </TitledCard>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: scaleSize(20), paddingHorizontal: scaleSize(24) },
  parted: { paddingTop: scaleSize(20), borderTopWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
});
