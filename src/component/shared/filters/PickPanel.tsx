/*
 * Shows options as rows in a modal box and applies a choice at the tap, with no confirm step and
 * no pending state. The caller holds the value: a row hands its own value to onPick, the event
 * 'FilterSubmitted' follows, and then the panel asks to be closed.
 */
import Check from 'lucide-react-native/icons/check';
import { Pressable, ScrollView, StyleSheet, Text } from 'react-native';
import { PQModalBox, type PQModalBoxProps } from '@/component/PQComponent/PQModalBox';
import { events } from '@/core/events';
import { scaleSize } from '@/core/metrics';
import { TEXT_COLOR, TEXT_FONTSIZE } from '@/core/ThemeTokens';
import type { FilterPanelProps } from './FilterBar';

/**
 * The box is as tall as its visible rows: ten options with mostRows at 6 and the default rowHeight
 * give six times scaleSize(90), and the other four are scrolled to.
 */
export interface PickPanelProps<K> extends FilterPanelProps, Pick<PQModalBoxProps, 'animationDuration'> {
  /** The `mark` of the option that applies stands in place of a tick. */
  options: readonly { label: string; value: K; mark?: string }[];
  value: K | undefined;
  /** The option that applies can be picked again. */
  onPick: (value: K) => void;
  /** Design units. */
  rowHeight?: number;
  /** More of them scroll. */
  mostRows?: number;
}

/** Several options below each other, one of which applies at a tap; the list under them loads anew. */
export const PickPanel = <K,>({
  options,
  value: picked,
  onPick,
  rowHeight = 90,
  mostRows = options.length,
  onClose,
  ...panel
}: PickPanelProps<K>) => (
  <PQModalBox
    {...panel}
    onClosed={onClose}
    style={{ height: scaleSize(rowHeight) * Math.min(options.length, mostRows) }}
    contentView={
      <ScrollView bounces={false}>
        {options.map(({ label, value, mark }, position) => {
          // Compared by identity, so an object as value must be the very one in the options;
          // options with equal values are all marked.
          const isPicked = value === picked;
          return (
            <Pressable
              key={position}
              style={({ pressed }) => [styles.row, { height: scaleSize(rowHeight) }, pressed && styles.pressed]}
              onPress={() => {
                // The new value goes out before the event, so that a reload the event sets off
                // starts after the caller was told of the pick.
                onPick(value);
                events.emit('FilterSubmitted');
                // Serves as onClosed too, so the caller may get it again once the box has shut and
                // must bear a repeat.
                onClose();
              }}
              accessibilityRole="radio"
              aria-checked={isPicked}
            >
              <Text style={[styles.text, isPicked && styles.picked]} numberOfLines={1}>
                {label}
              </Text>
              {isPicked &&
                (mark === undefined ? (
                  <Check size={scaleSize(36)} color={TEXT_COLOR.THEME} strokeWidth={2} />
                ) : (
                  <Text style={[styles.text, styles.picked]}>{mark}</Text>
                ))}
            </Pressable>
          );
        })}
      </ScrollView>
    }
  />
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: scaleSize(32),
  },
  pressed: { opacity: 0.6 },
  text: { flexShrink: 1, fontSize: TEXT_FONTSIZE.TEXT_14_SIZE, color: TEXT_COLOR.TITLE },
  picked: { color: TEXT_COLOR.THEME },
});
