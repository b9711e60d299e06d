/*
 * Shows the newest drafts side by side, or a hint with a button to make a first video when there
 * are none. Rows come from the page's load, and LoadedPart calls the render function with them. A
 * press on a draft plays it through watchVideo; a deletion is passed up with the draft status, so
 * the page can ask first.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Button } from '@/component/PQComponent/Button';
import { LoadedPart } from '@/component/shared/details/LoadedCard';
import { MoreLink } from '@/component/shared/details/MoreLink';
import { TitledCard } from '@/component/shared/details/TitledCard';
import type { Load } from '@/core/hooks/useLoad';
import { deviceWidth, scaleSize } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { type UserVideo, VIDEO_STATUS, type VideoStatus } from '@/services/shortVideoRecords';
import { DraftCell } from '../parts/DraftCell';
import { makeVideo } from '../parts/makeVideo';
import { watchVideo } from '../parts/watchVideo';

interface Props {
  /**
   * Its length also decides on the link to all drafts. While data is undefined it counts as 0, so
   * no link shows before the rows are there; with two drafts there is none either, since the card
   * already shows both.
   */
  drafts: Load<UserVideo[]>;
  /** Nothing stands between it and the buttons. */
  isTall: boolean;
  /**
   * The status goes along because the page uses one handler for drafts and works; from here it is
   * always the draft one.
   */
  onDelete: (video: UserVideo, status: VideoStatus) => void;
}

/** The latest drafts. */
export function DraftModule({ drafts, isTall, onDelete }: Props) {
  const openAll = () => NavigationService.goPage({}, 'MyDrafts');
  return (
    <TitledCard
      title="草稿箱"
      beside={(drafts.data?.length ?? 0) >= 3 && <MoreLink text="全部草稿" onPress={openAll} />}
      style={styles.card}
    >
      <LoadedPart load={drafts}>
        {(rows) =>
          rows.length ? (
            <View style={styles.drafts}>
              {rows.map((draft) => (
                <DraftCell
                  key={draft.id}
                  draft={draft}
                  size={CELL}
                  onPress={() => watchVideo(draft)}
                  onDelete={() => onDelete(draft, VIDEO_STATUS.draft)}
                />
              ))}
            </View>
          ) : (
            <View style={[styles.none, isTall && styles.tall]}>
              <Text style={styles.text}>草稿保存后，在这里查看</Text>
              <Button type="primary" size="small" text="试一试" onPress={makeVideo} />
            </View>
          )
        }
      </LoadedPart>
    </TitledCard>
  );
}

/** Three stand in the card. */
const CELL = (deviceWidth - scaleSize(128)) / 3;

/**
 * CELL depends on these numbers: two side paddings of 24 and two gaps of 16 make 80 of its 128,
 * and the other 48 are not set in these styles. Change a padding or gap here and CELL must change
 * with it.
 */
const styles = StyleSheet.create({
  card: { borderRadius: scaleSize(20), paddingHorizontal: scaleSize(24) },
  drafts: { flexDirection: 'row', gap: scaleSize(16) },
  none: { alignItems: 'center', justifyContent: 'center', gap: scaleSize(28), paddingVertical: scaleSize(32) },
  tall: { height: scaleSize(410) },
  text: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.T_999 },
});
