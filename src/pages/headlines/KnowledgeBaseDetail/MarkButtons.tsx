/*
 * Shows two round thumbs with their counts and sends the user's vote. No vote is kept here: the
 * lit button and both counts are read from the entry, so a vote becomes visible only when the
 * parent hands down a fresh one. The numbers sent as type are the same ones that come back in
 * myComment: 1 for helpful, 2 for not helpful.
 */
import type { LucideIcon } from 'lucide-react-native';
import ThumbsDown from 'lucide-react-native/icons/thumbs-down';
import ThumbsUp from 'lucide-react-native/icons/thumbs-up';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { useBusy } from '@/core/hooks/useBusy';
import { scaleSize } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import { helpApi, type KnowledgeEntry } from '@/services/helpService';

interface Props {
  entry: Partial<KnowledgeEntry>;
  /** Brings the new counts. */
  onMarked: () => Promise<void>;
}

/** Says whether an answer has helped, and what the others have said. */
export function MarkButtons({ entry, onMarked }: Props) {
  const { id = '', myComment, favourableCommentStr, negativeCommentStr } = entry;
  const [, run] = useBusy();
  // mark(1) doesn't vote yet; it returns the handler that votes when the button is pressed.
  const mark = (type: 1 | 2) => () =>
    run(async () => {
      // The vote must be through before the reload starts, or the entry could come back with the
      // old counts. If the vote fails, the reload is skipped. The catch at the end keeps a failure
      // of either from becoming an unhandled rejection.
      await helpApi.knowledgeBasePraise({ id, type }, true);
      await onMarked();
    }).catch(() => undefined);

  return (
    <View style={styles.buttons}>
      <Mark icon={ThumbsUp} name="有帮助" count={favourableCommentStr} isMine={myComment === 1} onPress={mark(1)} />
      <Mark icon={ThumbsDown} name="没有帮助" count={negativeCommentStr} isMine={myComment === 2} onPress={mark(2)} />
    </View>
  );
}

interface MarkProps {
  icon: LucideIcon;
  name: string;
  /**
   * Comes as text; a missing or empty one is shown and read out as 0.
   */
  count?: string;
  isMine: boolean;
  onPress: () => void;
}

/**
 * The icon is renamed with a capital letter because JSX takes a lower-case tag for a built-in
 * element. Colour, fill and background follow isMine, while the opacity follows the finger.
 */
const Mark = ({ icon: Icon, name, count, isMine, onPress }: MarkProps) => (
  <View style={styles.column}>
    <Pressable
      style={({ pressed }) => [styles.round, isMine && styles.mine, pressed && styles.pressed]}
      onPress={onPress}
      accessibilityRole="button"
      accessibilityLabel={`${name}，${count || 0}`}
      aria-pressed={isMine}
    >
      <Icon
        size={scaleSize(44)}
        color={isMine ? TEXT_COLOR.THEME : TEXT_COLOR.T_666}
        fill={isMine ? TEXT_COLOR.THEME : 'none'}
        strokeWidth={1.5}
      />
    </Pressable>
    <Text style={[styles.count, isMine && styles.myCount]}>{count || '0'}</Text>
  </View>
);

/**
 * Half of it serves as the corner radius, which turns the square button into a circle.
 */
const ROUND = scaleSize(96);

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: scaleSize(100) },
  column: { alignItems: 'center', gap: scaleSize(12) },
  round: {
    width: ROUND,
    height: ROUND,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: ROUND / 2,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_VI_COLOR,
  },
  mine: { backgroundColor: '#EAF2FD' },
  pressed: { opacity: 0.6 },
  count: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.T_999 },
  myCount: { color: TEXT_COLOR.THEME },
});
