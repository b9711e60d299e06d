/*
 * Draws a filter panel as one section after another, choosing the control by each section's type:
 * typed bounds for ranges, check boxes for the rest. Nothing picked is held here: values come in
 * through `picks`, and each change goes out through `onPick` under the field name that the section
 * gives. Choices come from `lists`, which may still lack some groups.
 */
import { StyleSheet, View } from 'react-native';
import { CheckBox } from '@/component/PQComponent/CheckBox';
import type { FilterFields, FilterLists, FilterOption, FilterSection } from '@/core/houseFilters/sections';
import { scaleSize } from '@/core/metrics';
import { RangeFilter } from './RangeFilter';

interface Props {
  sections: FilterSection[];
  lists: FilterLists;
  /** What the panel holds now, by the names the sections use. */
  picks: FilterFields;
  onPick: (field: string, value: unknown) => void;
}

/** The body of a filter panel; a section whose choices have not arrived is left out. */
export const FilterSections = ({ sections, ...panel }: Props) => (
  <View style={styles.body}>
    {sections.map((section) => (
      <Section key={'of' in section ? section.of : section.pick} section={section} {...panel} />
    ))}
  </View>
);

function Section({ section, lists, picks, onPick }: Omit<Props, 'sections'> & { section: FilterSection }) {
  const group = section.list ? lists[section.list] : undefined;
  const options = group?.value ?? [];
  // An empty title in the section falls through to the list's Chinese name, and then to a dash.
  const title = ('title' in section && section.title) || group?.nameCN || '-';
  // A section that names no list goes on, since a range can stand on its typed bounds alone; one
  // whose list is absent or empty draws nothing, its typed bounds included.
  if (section.list && !options.length) return null;

  switch (section.type) {
    case 'range':
    case 'atLeast':
      return <RangeFilter section={section} title={title} lists={lists} picks={picks} onPick={onPick} />;
    case 'tags':
      return (
        <CheckBox
          style={styles.section}
          title={title}
          multiple
          hasControlled
          listData={options}
          fieldNames={{ text: 'name', valueName: section.by ?? 'tag' }}
          value={(picks[section.pick] as number[] | undefined) ?? []}
          handleChange={(tags) => onPick(section.pick, tags)}
        />
      );
    // An undefined level is passed on as null, whereas the default case below turns an undefined
    // position into -1: whoever reads the picks must know both marks.
    case 'level':
      return (
        <CheckBox
          style={styles.section}
          title={title}
          hasControlled
          listData={options}
          fieldNames={{ text: 'newHouseLevel', valueName: 'newHouseLevelId' }}
          value={picks[section.pick] as number | null | undefined}
          handleChange={(level) => onPick(section.pick, level ?? null)}
        />
      );
    default:
      return (
        <CheckBox<FilterOption, number>
          style={styles.section}
          title={title}
          hasControlled
          listData={options}
          fieldNames={{ text: 'name', valueName: 'name' }}
          keyValue={picks[section.pick] as number | null | undefined}
          handleChange={(position) => onPick(section.pick, position ?? -1)}
        />
      );
  }
}

const styles = StyleSheet.create({
  body: { paddingHorizontal: scaleSize(32), paddingBottom: scaleSize(24) },
  section: { paddingTop: scaleSize(36) },
});
