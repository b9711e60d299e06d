/*
 * Previews the newest entries of the follow-up list it is given, as far as that list puts them
 * first, or offers a link to write one. The owner holds the load and both actions; LoadedCard
 * calls the inner function with the loaded list. Whether there is a way to more notes or to a new
 * one hangs on isShowButton.
 */
import SquarePen from 'lucide-react-native/icons/square-pen';
import { Pressable, StyleSheet, Text } from 'react-native';
import { LoadedCard } from '@/component/shared/details/LoadedCard';
import type { Load } from '@/core/hooks/useLoad';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { FollowUpEntry } from '@/services/houseRecords';
import { NotePreview } from './NotePreview';
import { followUpMarks } from './noteMarks';

interface Props {
  load: Load<FollowUpEntry[]>;
  /**
   * Without it there is neither the way to all notes nor the link to add one, and an empty list
   * draws nothing in the card.
   */
  isShowButton: boolean;
  /** The house was opened from the visitors of a web shop: nothing is written there. */
  isReadOnly: boolean;
  onMore: () => void;
  onAdd: () => void;
}

/**
 * Used for the cut and for the card's height alike, so both change together.
 */
const SHOWN = 2;

/** The first notes on a house. */
export function FollowUpSection({ load, isShowButton, isReadOnly, onMore, onAdd }: Props) {
  // One note gives 1 < 2 and the fixed height; two let the content decide. Data that isn't there
  // yet counts as no notes, so the card has the fixed height from the start.
  const isShort = isShowButton && (load.data ?? []).length < SHOWN;
  return (
    <LoadedCard title="跟进" load={load} onMore={isShowButton ? onMore : undefined} style={isShort && styles.short}>
      {(followUps) =>
        followUps.length || !isShowButton ? (
          followUps
            .slice(0, SHOWN)
            .map((entry, index) => (
              <NotePreview
                key={entry.id}
                isFirst={index === 0}
                photo={entry.authorPhotoId}
                name={entry.author}
                time={entry.createTime}
                marks={followUpMarks(entry)}
                text={entry.content}
              />
            ))
        ) : (
          <AddLink isDisabled={isReadOnly} onPress={onAdd} />
        )
      }
    </LoadedCard>
  );
}

/**
 * A disabled link stays visible in another colour, and Pressable ignores its presses.
 */
function AddLink({ isDisabled, onPress }: { isDisabled: boolean; onPress: () => void }) {
  const color = isDisabled ? TEXT_COLOR.TEXT_X_COLOR : TEXT_COLOR.TEXT_BLUE_VV_COLOR;
  return (
    <Pressable style={styles.add} disabled={isDisabled} onPress={onPress} accessibilityRole="button">
      <SquarePen size={scaleSize(32)} color={color} strokeWidth={1.75} />
      <Text style={[styles.addText, { color }]}>添加跟进信息</Text>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  short: { height: scaleSize(406) },
  add: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: scaleSize(10) },
  addText: { fontSize: TEXT_FONTSIZE.TEXT_14_SIZE },
});
