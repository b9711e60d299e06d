/*
 * Offers the three reactions to an announcement and shows their counts. Liking and collecting go
 * to the server as an action and are then followed by `onChanged`; commenting only opens another
 * page. No count or chosen state is kept here: what is drawn comes from `data`, so a tap shows its
 * effect once the owner passes in fresh data.
 */
import MessageSquareText from 'lucide-react-native/icons/message-square-text';
import Star from 'lucide-react-native/icons/star';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { ANNOUNCEMENT_ACTION } from '@/core/announcementActions';
import { events } from '@/core/events';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize, setSpText } from '@/core/metrics';
import { NavigationService } from '@/core/NavigationService';
import { TEXT_COLOR } from '@/core/ThemeTokens';
import { isCode } from '@/core/utils/isCode';
import { type AnnouncementDetail, announcementApi } from '@/services/announcementService';
import { COLLECTED } from './categories';

const { like, unlike, collect, uncollect } = ANNOUNCEMENT_ACTION;

interface Props {
  id: string;
  data: AnnouncementDetail;
  /** The announcement has changed on the platform. */
  onChanged: () => Promise<void>;
}

/** Like, keep and comment, each with how many have done so. */
export function ReactionBar({ id, data, onChanged }: Props) {
  // Counts and comments may be absent from the answer; they then read as zero.
  const { likeCount = 0, collectCount = 0, comments = [] } = data;
  const isLiked = isCode(data.isLike, 1);
  const isCollected = isCode(data.isCollect, 1);

  // The caller picks the action from the current state, so the same button both sets and takes
  // back a reaction.
  const act = async (action: typeof like | typeof unlike | typeof collect | typeof uncollect) => {
    try {
      await announcementApi.postCommentAction({ action, noticeId: id });
    } catch {
      // After a failed request nothing has changed, so neither the event nor the reload is due.
      return;
    }
    // Likes do not alter which announcements are in the collected list, so only these two actions
    // ask for it to be renewed. `AnnouncementList` finds that list by the key sent here.
    if (action === collect || action === uncollect) events.emit('refreshAnnouncementListListen', COLLECTED);
    // Awaited so that the button stays busy until the owner has finished, not merely until the
    // request is done.
    await onChanged();
  };

  return (
    <View style={styles.bar}>
      <Reaction
        icon={ThumbsUp}
        label="点赞"
        count={likeCount}
        isChosen={isLiked}
        onPress={() => act(isLiked ? unlike : like)}
      />
      <Reaction
        icon={Star}
        label="收藏"
        count={collectCount}
        isChosen={isCollected}
        onPress={() => act(isCollected ? uncollect : collect)}
      />
      <Reaction
        icon={MessageSquareText}
        label="评论"
        count={comments.length}
        onPress={async () => NavigationService.goPage({ noticeId: id }, 'AnnouncementComment')}
      />
    </View>
  );
}

interface ReactionProps {
  icon: typeof Star;
  label: string;
  count: number;
  /**
   * Left out for comments, which have no on and off state; the button then reports no pressed
   * state either.
   */
  isChosen?: boolean;
  /** Further taps are ignored until it has ended. */
  onPress: () => Promise<unknown>;
}

function Reaction({ icon: Icon, label, count, isChosen, onPress }: ReactionProps) {
  // Each reaction has its own busy state, so a like under way does not hold up a collect.
  const [, run] = useBusy();
  // Also fills the icon when chosen. In place of a count of 0 the label is shown, since `count ||
  // label` falls through.
  const color = isChosen ? TEXT_COLOR.THEME : TEXT_COLOR.T_666;
  return (
    <Pressable
      style={({ pressed }) => [styles.reaction, pressed && styles.pressed]}
      onPress={() => run(onPress)}
      accessibilityRole="button"
      accessibilityLabel={`${label} ${count}`}
      aria-pressed={isChosen}
    >
      <Icon size={scaleSize(40)} color={color} fill={isChosen ? color : 'none'} strokeWidth={1.75} />
      <Text style={[styles.text, { color }]}>{count || label}</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: { flex: 1, flexDirection: 'row' },
  reaction: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(12),
    height: scaleSize(80),
  },
  pressed: { opacity: 0.6 },
  text: { fontSize: setSpText(28) },
});
