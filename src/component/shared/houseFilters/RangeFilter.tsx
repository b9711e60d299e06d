/*
 * Draws number inputs for one or both bounds of a section and, where its list has any, presets
 * that write the same fields. Both ways of entry go through `onPick`, so the inputs and the ticked
 * preset are worked out anew from `picks`. The upper bound is drawn and written only for the type
 * `range`, which `hasEnd` tells.
 */
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import { boundsOf, inOrder, presetPosition } from '@/core/houseFilters/picks';
import type { AtLeastSection, FilterFields, FilterLists, RangeSection } from '@/core/houseFilters/sections';
import { scaleSize, setSpText } from '@/core/metrics';
import { BACKGROUND_COLOR, FONT_WEIGHT, TEXT_COLOR } from '@/core/ThemeTokens';

interface Props {
  section: RangeSection | AtLeastSection;
  title: string;
  lists: FilterLists;
  picks: FilterFields;
  onPick: (field: string, value: unknown) => void;
}

/** One or two typed bounds, and presets that fill them in. */
export function RangeFilter({ section, title, lists, picks, onPick }: Props) {
  const { start, end, presetStart, presetEnd } = boundsOf(section);
  const presets = section.list ? (lists[section.list]?.value ?? []) : [];

  const hasEnd = section.type === 'range';

  // A range makes two calls in a row, so the owner of `picks` must merge each field into its
  // newest state; building both from the same old object would lose the first.
  const pickBoth = (from: unknown, to: unknown) => {
    onPick(start, from);
    if (hasEnd) onPick(end, to);
  };
  // Runs when the upper input loses focus, not while typing, as a half-typed 1 of 150 could
  // otherwise trade places with a lower bound of 100. Bounds that keep their start are not written
  // again.
  const sortBounds = () => {
    const [from, to] = inOrder(picks[start], picks[end]);
    if (from !== picks[start]) pickBoth(from, to);
  };
  // What is typed is stored as text, digits only and cut to `section.digits`: with two digits
  // allowed, "1a20" becomes "120" and then "12". A field not yet set shows as empty.
  const bound = (field: string, placeholder: string, onBlur?: () => void) => (
    <TextInput
      style={styles.input}
      value={String(picks[field] ?? '')}
      onChangeText={(text) => onPick(field, text.replace(/\D/g, '').slice(0, section.digits))}
      onBlur={onBlur}
      placeholder={placeholder}
      placeholderTextColor={TEXT_COLOR.TEXT_X_COLOR}
      keyboardType="number-pad"
      accessibilityLabel={`${title}${placeholder}`}
    />
  );

  // A preset that is unticked comes back without a position, and its bounds are emptied.
  return (
    <View style={styles.section}>
      <Text style={styles.title}>{title}</Text>
      <View style={styles.bounds}>
        {bound(start, '最小')}
        {hasEnd && <View style={styles.dash} />}
        {hasEnd && bound(end, '最大', sortBounds)}
        <Text style={styles.unit}>{section.unit}</Text>
      </View>
      {presets.length > 0 && (
        <CheckBox
          hasControlled
          listData={presets.map((preset) => ({ ...preset, name: preset.name ?? '-' }))}
          fieldNames={{ text: 'name', valueName: 'name' }}
          keyValue={presetPosition(section, lists, picks[start], picks[end])}
          handleChange={(position, preset) =>
            position === undefined
              ? pickBoth('', '')
              : pickBoth(preset[presetStart as keyof typeof preset], preset[presetEnd as keyof typeof preset])
          }
          style={styles.presets}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: scaleSize(36) },
  title: {
    fontSize: setSpText(28),
    fontWeight: FONT_WEIGHT,
    color: TEXT_COLOR.TITLE,
  },
  bounds: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: scaleSize(16),
    marginTop: scaleSize(24),
  },
  input: {
    flex: 1,
    minWidth: 0,
    height: scaleSize(72),
    borderRadius: scaleSize(8),
    textAlign: 'center',
    fontSize: setSpText(26),
    color: TEXT_COLOR.TITLE,
    backgroundColor: BACKGROUND_COLOR.BACKGROUND_GRAY_COLOR,
  },
  dash: { width: scaleSize(24), height: 1, backgroundColor: TEXT_COLOR.T_CCC },
  unit: { width: scaleSize(44), fontSize: setSpText(26), color: TEXT_COLOR.T_666 },
  presets: { paddingTop: 0 },
});
