/*
 * Shows further actions as a grid of icons in a sheet, and runs the one pressed. An ordinary
 * action starts at once while the sheet closes. One that opens a modal is remembered in a ref and
 * started by closed, when the sheet reports that it has gone.
 */
import { useRef } from 'react';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import type { PictureSource } from '@/component/PQComponent/Picture';
import { SoftIcon, type Tone } from '@/component/shared/details/SoftIcon';
import { TitledSheet } from '@/component/shared/overlays/TitledSheet';
import { deviceWidth, scaleSize, windowSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';

export interface MoreEntry {
  /**
   * Also the key in the grid, so no two entries may share a name.
   */
  name: string;
  icon: PictureSource;
  tone: Tone;
  isDisabled?: boolean;
  /** Whoever fails in it has told so. */
  onPress: () => unknown;
  /** Opens something above the page, which waits until the panel has gone. */
  opensModal?: boolean;
}

interface Props {
  isOpen: boolean;
  entries: MoreEntry[];
  onClose: () => void;
}

/**
 * Being async, it turns an error thrown directly by onPress into a rejection too, so the catch at
 * its callers covers both kinds.
 */
const start = async ({ onPress }: MoreEntry) => {
  await onPress();
};

/** What else can be done with a house. */
export function HouseMoreModal({ isOpen, entries, onClose }: Props) {
  // A ref, because nothing drawn depends on it and closed must read the value just set without
  // waiting for a render.
  const deferred = useRef<MoreEntry>(undefined);

  // The entry must be stored before onClose, since closed looks for it afterwards.
  const press = (entry: MoreEntry) => {
    if (entry.opensModal) deferred.current = entry;
    else start(entry).catch(() => undefined);
    onClose();
  };
  // Tells the owner again, which matters if the sheet closed without a press; onClose must
  // therefore bear repeated calls. The ref is emptied last, so the same action doesn't start again
  // at the next closing.
  const closed = () => {
    onClose();
    if (deferred.current) start(deferred.current).catch(() => undefined);
    deferred.current = undefined;
  };

  return (
    <TitledSheet isOpen={isOpen} title="更多" onClose={onClose} onClosed={closed}>
      <ScrollView style={{ maxHeight: windowSize().height * 0.75 }} contentContainerStyle={styles.grid} bounces={false}>
        {entries.map((entry) => (
          <Pressable
            key={entry.name}
            style={({ pressed }) => [styles.entry, pressed && styles.pressed]}
            disabled={entry.isDisabled}
            onPress={() => press(entry)}
            accessibilityRole="button"
          >
            <SoftIcon icon={entry.icon} tone={entry.isDisabled ? 'grey' : entry.tone} size={100} />
            <Text style={[styles.name, entry.isDisabled && styles.greyName]} numberOfLines={1}>
              {entry.name}
            </Text>
          </Pressable>
        ))}
      </ScrollView>
    </TitledSheet>
  );
}

const ENTRY = scaleSize(180);
/**
 * Four entries in a row leave five equal gaps: with a width of 750 and entries of 180, (750 - 720)
 * / 5 = 6. The grid pads only its left side, as the fifth gap is what remains on the right.
 */
const GAP = (deviceWidth - 4 * ENTRY) / 5;

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: GAP, rowGap: scaleSize(32), paddingLeft: GAP },
  entry: { width: ENTRY, alignItems: 'center', gap: scaleSize(24) },
  pressed: { opacity: 0.6 },
  name: { fontSize: TEXT_FONTSIZE.TEXT_12_SIZE, color: TEXT_COLOR.TITLE },
  greyName: { color: '#CCCCCC' },
});
