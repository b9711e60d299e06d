/*
 * Lets the user pick one ready-made selection, drawn as a side-scrolling row of chips, or as one
 * wide button when the list has a single entry. Both forms take their look from a comparison with
 * `chosen` and report presses through `onChoose`. The choice itself lives with the caller, so the
 * marking moves only when a new `chosen` comes back.
 */
import Check from 'lucide-react-native/icons/check';
import Flame from 'lucide-react-native/icons/flame';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { DividerLine } from '@/component/shared/details/DividerLine';
import { SideScroller } from '@/component/shared/lists/SideScroller';
import { scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, TEXT_COLOR } from '@/core/ThemeTokens';
import { isSameId } from '@/core/utils/isSameId';
import type { FeatureLabel } from '@/services/houseService';

interface Props {
  labels: FeatureLabel[];
  /**
   * Null while nothing is chosen; its id is then read as undefined.
   */
  chosen: FeatureLabel | null;
  /**
   * Also called for the label that is already chosen. The wide button then reads as a cancel, so
   * the caller has to take a repeated press as clearing the choice.
   */
  onChoose: (label: FeatureLabel) => void;
}

/** Ready-made selections above the rows. */
export function FeatureLabels({ labels, chosen, onChoose }: Props) {
  // Leaves out the divider too, so an empty list takes no room.
  if (!labels.length) return null;
  // Compares ids, not objects, so a choice still matches after the list is replaced with new
  // objects.
  const isChosen = ({ id }: FeatureLabel) => isSameId(id, chosen?.id);
  return (
    <View style={styles.row}>
      {labels.length === 1 ? (
        <OnlyLabel label={labels[0]} isChosen={isChosen(labels[0])} onChoose={onChoose} />
      ) : (
        <SideScroller contentContainerStyle={styles.chips}>
          {labels.map((label, position) => (
            <Pressable
              key={label.id}
              style={[styles.chip, isChosen(label) && styles.chosenChip]}
              onPress={() => onChoose(label)}
              accessibilityRole="radio"
              aria-checked={isChosen(label)}
            >
              {position === 0 && <Flame size={scaleSize(26)} color={TEXT_COLOR.TEXT_ORANGE_COLOR} />}
              <Text style={[styles.text, isChosen(label) && styles.chosenText]}>{label.title}</Text>
            </Pressable>
          ))}
        </SideScroller>
      )}
      <DividerLine />
    </View>
  );
}

/**
 * The text tells what a press does: `点击筛选` before the choice, `取消` after it, while the flame gives
 * way to a check.
 */
function OnlyLabel({
  label,
  isChosen,
  onChoose,
}: {
  label: FeatureLabel;
  isChosen: boolean;
  onChoose: Props['onChoose'];
}) {
  const Icon = isChosen ? Check : Flame;
  return (
    <Pressable
      style={[styles.wide, isChosen && styles.chosenChip]}
      onPress={() => onChoose(label)}
      accessibilityRole="button"
    >
      <Icon size={scaleSize(28)} color={isChosen ? TEXT_COLOR.THEME : TEXT_COLOR.TEXT_ORANGE_COLOR} />
      <Text style={[styles.text, isChosen && styles.chosenText]}>
        {isChosen ? `以下是${label.title}房源  取消` : `点击筛选${label.title}房源`}
      </Text>
    </Pressable>
  );
}

/**
 * `chosenChip` sets just the background and comes after `chip` or `wide` in the style arrays, so
 * it replaces the grey or orange ground and leaves the shape alone.
 */
const styles = StyleSheet.create({
  row: { backgroundColor: '#FFFFFF' },
  chips: { gap: scaleSize(16), paddingHorizontal: scaleSize(32), paddingVertical: scaleSize(16) },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(6),
    height: scaleSize(52),
    paddingHorizontal: scaleSize(20),
    borderRadius: scaleSize(26),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
  },
  chosenChip: { backgroundColor: BACKGROUND_COLOR.BACKGROUND_BLUE_I_COLOR },
  wide: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: scaleSize(10),
    height: scaleSize(64),
    marginHorizontal: scaleSize(32),
    marginVertical: scaleSize(16),
    borderRadius: scaleSize(32),
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_ORANGE_V_COLOR,
  },
  text: { fontSize: setSpText(24), color: TEXT_COLOR.T_666 },
  chosenText: { color: TEXT_COLOR.THEME },
});
