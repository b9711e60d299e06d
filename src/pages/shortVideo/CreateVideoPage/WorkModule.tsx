/*
 * Shows the user's works as a card of rows, with a link to the full list once there are two or
 * more. The load goes whole to LoadedCard, which hands the rows back. Each row gets the same
 * load's reload, to call when its work is outdated, while deleting is passed up to the caller
 * together with the work status.
 */
import { StyleSheet, View } from 'react-native';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import { MoreLink } from '@/component/shared/details/MoreLink';
import type { Load } from '@/core/hooks/useLoad';
import { pixelRatio, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { LINE_COLOR } from '@/core/ThemeTokens';
import { type UserVideo, VIDEO_STATUS, type VideoStatus } from '@/services/shortVideoRecords';
import { WorkRow } from '../parts/WorkRow';

interface Props {
  works: Load<UserVideo[]>;
  onDelete: (video: UserVideo, status: VideoStatus) => void;
}

/** The latest works; without any it is not there. */
export function WorkModule({ works, onDelete }: Props) {
  const count = works.data?.length ?? 0;
  // A load that has failed without data keeps its card. Loaded but empty, or still loading with
  // nothing yet, gives no card at all.
  if (!count && (works.data || works.status === 'loading')) return null;
  const openAll = () => NavigationService.goPage({}, 'MyWorks');
  return (
    <LoadedCard load={works} title="视频作品" beside={count >= 2 && <MoreLink onPress={openAll} />} style={styles.card}>
      {(rows) =>
        rows.map((work, place) => (
          <View key={work.id} style={place > 0 && styles.parted}>
            <WorkRow work={work} onDelete={() => onDelete(work, VIDEO_STATUS.work)} onOutdated={works.reload} />
          </View>
        ))
      }
    </LoadedCard>
  );
}

const styles = StyleSheet.create({
  card: { borderRadius: scaleSize(20), paddingHorizontal: scaleSize(24) },
  parted: { paddingTop: scaleSize(20), borderTopWidth: pixelRatio(1), borderColor: LINE_COLOR.LINE_EEEEEE },
});
