import type {
  AtLeastSection,
  FilterFields,
  FilterGroup,
  FilterLists,
  FilterOption,
  FilterSection,
  RangeSection,
} from './sections';

const isGiven = (value: unknown) => value !== undefined && value !== null && value !== '';

/** A typed 100 is the preset's 100, be it a text or a number there. */
const sameBound = (one: unknown, other: unknown) =>
  (isGiven(one) ? String(one) : '') === (isGiven(other) ? String(other) : '');

/** The names of a range's two ends: `Price` has `PriceStart` and `PriceEnd`, its presets `priceStart` and `priceEnd`. */
export const boundsOf = ({ of }: Pick<RangeSection | AtLeastSection, 'of'>) => {
  const preset = of[0].toLowerCase() + of.slice(1);
  return { start: `${of}Start`, end: `${of}End`, presetStart: `${preset}Start`, presetEnd: `${preset}End` };
};

/** The preset whose ends are these, -1 when the range is one of its own. */
export function presetPosition(
  section: RangeSection | AtLeastSection,
  lists: FilterLists,
  start: unknown,
  end: unknown,
) {
  const { presetStart, presetEnd } = boundsOf(section);
  const presets = section.list ? (lists[section.list]?.value ?? []) : [];
  return presets.findIndex((preset) => sameBound(preset[presetStart], start) && sameBound(preset[presetEnd], end));
}

/** Smaller bound first, but only when both are there: an open end stays open. */
export function inOrder(start: unknown, end: unknown): [unknown, unknown] {
  return isGiven(start) && isGiven(end) && Number(start) > Number(end) ? [end, start] : [start, end];
}

const optionAt = (group: FilterGroup | undefined, pick: unknown): FilterOption | undefined =>
  typeof pick === 'number' ? group?.value?.[pick] : undefined;

/** What an opened panel shows: the choices that the list uses now. */
export function picksOf(sections: FilterSection[], fields: FilterFields, lists: FilterLists): Record<string, unknown> {
  const picks: Record<string, unknown> = {};
  for (const section of sections) {
    if (section.type === 'range') {
      const { start, end } = boundsOf(section);
      picks[start] = fields[`${start}Filter`];
      picks[end] = fields[`${end}Filter`];
    } else if (section.type === 'atLeast') {
      picks[boundsOf(section).start] = fields[section.applied] ?? '';
    } else if (section.type === 'tags') {
      picks[section.pick] = [...((fields[section.applied] as unknown[] | undefined) ?? [])];
    } else if (section.type === 'level') {
      picks[section.pick] = fields[section.applied];
    } else if (section.type === 'rooms') {
      picks[section.pick] = lists[section.list]?.value?.findIndex(
        ({ roomStart, roomEnd }) => roomStart === fields.RoomStart && roomEnd === fields.RoomEnd,
      );
    } else {
      // "全部" has no value, which is absent in a reply and null where nothing was chosen.
      const applied = fields[section.applied] ?? null;
      picks[section.pick] = lists[section.list]?.value?.findIndex((option) => (option[section.by] ?? null) === applied);
    }
  }
  return picks;
}

/** An emptied panel. */
export function nothingPicked(sections: FilterSection[]): Record<string, unknown> {
  return Object.assign(
    {},
    ...sections.map((section) => {
      if (section.type === 'range') return { [boundsOf(section).start]: '', [boundsOf(section).end]: '' };
      if (section.type === 'atLeast') return { [boundsOf(section).start]: '' };
      if (section.type === 'tags') return { [section.pick]: [] };
      return { [section.pick]: section.type === 'level' ? null : -1 };
    }),
  );
}

/** What "确定" makes of a panel: the values that the requests read. */
export function appliedOf(sections: FilterSection[], picks: FilterFields, lists: FilterLists): Record<string, unknown> {
  const applied: Record<string, unknown> = {};
  for (const section of sections) {
    if (section.type === 'range') {
      const { start, end } = boundsOf(section);
      [applied[`${start}Filter`], applied[`${end}Filter`]] = inOrder(picks[start] ?? '', picks[end] ?? '');
    } else if (section.type === 'atLeast') {
      const least = picks[boundsOf(section).start];
      applied[section.applied] = isGiven(least) ? least : null;
    } else if (section.type === 'tags') {
      applied[section.applied] = [...((picks[section.pick] as unknown[] | undefined) ?? [])];
    } else if (section.type === 'level') {
      const level = picks[section.pick];
      applied[section.applied] = isGiven(level) && level !== -1 ? level : null;
    } else {
      const option = optionAt(lists[section.list], picks[section.pick]);
      if (section.type === 'rooms') {
        applied.RoomStart = option?.roomStart;
        applied.RoomEnd = option?.roomEnd;
      } else applied[section.applied] = option ? option[section.by] : section.neutral;
    }
  }
  return applied;
}
