/*
 * Drives the filter panels of three screens, for three kinds of houses each, through the real
 * store and checks what they ask the back end for. A `Panel` hides which actions and which part of
 * the state a screen uses, so that one test body serves all nine cases. The request for the list
 * is mocked, and its last argument is what a filter has to change. `beforeEach` fills the store
 * with the options, from which `choicesOf` makes the picks. Most findings are gathered and
 * reported together at the end.
 */
import { getFilterRequestPara } from '@/core/houseFilters/listQuery';
import {
  type FilterFields,
  type FilterLists,
  type FilterSection,
  houseTabFilters,
  mapFilters,
  searchFilters,
} from '@/core/houseFilters/sections';
import { fieldsUnder, paraAt, resAt } from '@/core/houseKinds';
import { houseApi } from '@/services/houseService';
import { houseListActions, houseTabLists } from '@/store/actions/houseListActions';
import { houseMapActions, mapLists } from '@/store/actions/houseMapActions';
import { searchHouseActions, searchLists } from '@/store/actions/searchHouseActions';
import { appStore } from '@/store/appStore';
import { houseListFilterEnum, houseRoles } from './world/houseFilters';
import { projectLevels, projectTags } from './world/projects';

const { dispatch, getState } = appStore;

/** A filter panel, as its screen uses it. */
interface Panel {
  sections: FilterSection[];
  /**
   * A function, like `fields`: the panels are built while the tests are being collected, before
   * `beforeEach` has put any options into the store.
   */
  lists: () => FilterLists;
  fields: () => FilterFields;
  open: () => void;
  pick: (field: string, value: unknown) => void;
  /** "重置" and "确定". */
  empty: () => void;
  confirm: () => void;
  /** Asks for the list. */
  refresh: () => Promise<unknown>;
  /** What else is asked for; knows every filter but `without`. */
  others?: { query: () => object; without: string };
}

const houseTab = (kind: number): Panel => ({
  sections: houseTabFilters[kind],
  lists: () => houseTabLists(getState()),
  fields: () => fieldsUnder(paraAt(kind), getState().houseList),
  open: () => dispatch(houseListActions.proofFilterIndex(kind)),
  pick: (field, value) => dispatch(houseListActions.houseListChangeFilter(field, value, kind)),
  empty: () => dispatch(houseListActions.houseListResetFilter(kind)),
  confirm: () => dispatch(houseListActions.applyHouseListFilter(kind)),
  // The refresh is told the kind by what `resAt` gives for it, whereas the other actions of this
  // screen take the number itself.
  refresh: () => dispatch(houseListActions.refreshHouseList(resAt(kind))),
});

/**
 * The actions of the search count the kinds from 1, the tables of sections and fields from 0: new
 * homes are 2 in `searchFilters` and 3 in each action here.
 */
const search = (kind: number): Panel => ({
  sections: searchFilters[kind],
  lists: () => searchLists(getState().searchHouse, getState().app),
  fields: () => fieldsUnder(paraAt(kind), getState().searchHouse),
  open: () => dispatch(searchHouseActions.rectifySearchHouseFilterIndex(kind + 1)),
  pick: (field, value) => dispatch(searchHouseActions.searchHouseChangeFilter(field, value, kind + 1)),
  empty: () => dispatch(searchHouseActions.searchHouseResetFilter(kind + 1)),
  confirm: () => dispatch(searchHouseActions.applySearchHouseFilter(kind + 1)),
  refresh: () => dispatch(searchHouseActions.refreshSearchHouseList(kind + 1)),
});

/**
 * The map has a second query beside its list, built from the same fields. `SourceIndex` is the one
 * filter that is not expected to change it.
 */
const map = (kind: number): Panel => {
  const fields = () => fieldsUnder(paraAt(kind), getState().houseMap);
  return {
    sections: mapFilters[kind],
    lists: () => mapLists(getState()),
    fields,
    open: () => dispatch(houseMapActions.houseMapProofFilterIndex(kind)),
    pick: (field, value) => dispatch(houseMapActions.houseMapChangeFilter(field, value, kind)),
    empty: () => dispatch(houseMapActions.houseMapResetFilter(kind)),
    confirm: () => dispatch(houseMapActions.applyHouseMapFilter(kind)),
    refresh: () => dispatch(houseMapActions.houseMapRefreshList(kind)),
    others: { query: () => getFilterRequestPara(kind, fields()), without: 'SourceIndex' },
  };
};

/** The picks of each choice that a section offers. */
function choicesOf(section: FilterSection, lists: FilterLists): Record<string, unknown>[] {
  // A range has a single choice and needs no options: for an `of` of "X" it is `{ XStart: '1',
  // XEnd: '2' }`.
  if (section.type === 'range') return [{ [`${section.of}Start`]: '1', [`${section.of}End`]: '2' }];
  // A list that the store does not hold gives no options. A section that depends on it then has no
  // choices, and the test reports that none reaches the list.
  const options = lists[section.list]?.value ?? [];
  if (section.type === 'atLeast') return [{ [`${section.of}Start`]: '1' }];
  // Tags are picked as an array, here of one value, which is read from the option under `by`, or
  // under `tag` where the section names nothing else.
  if (section.type === 'tags') return options.map((option) => ({ [section.pick]: [option[section.by ?? 'tag']] }));
  if (section.type === 'level') return options.map(({ newHouseLevelId }) => ({ [section.pick]: newHouseLevelId }));
  // Any other section stores the place of the option in its list, not its value: the third option
  // is picked as 2.
  return options.map((_, place) => ({ [section.pick]: place }));
}

const nameOf = (section: FilterSection) => ('pick' in section ? section.pick : section.of);
/**
 * Compares as JSON: the order of keys counts, and a key whose value is undefined is the same as a
 * missing one.
 */
const isSame = (one: object, other: object) => JSON.stringify(one) === JSON.stringify(other);

/**
 * Keeps the list from going to the network; the query is read from the arguments of the last call.
 */
const asked = jest.spyOn(houseApi, 'getESHouseList').mockResolvedValue({ data: [], totalRecords: 0 });

beforeEach(async () => {
  dispatch({ type: 'USER_LOGOUT' });
  dispatch({ type: 'GET_HOUSE_LIST_FILTER_ENUM', HouseFilterEnum: houseListFilterEnum });
  dispatch({
    type: 'GET_HOUSE_ROLE_LIST',
    preOwnedHouseRoleList: houseRoles.trade.map(({ roleType, roleName }) => ({ name: roleName, value: roleType })),
    rentHouseRoleList: houseRoles.rent.map(({ roleType, roleName }) => ({ name: roleName, value: roleType })),
  });
  // Has to be mocked before the action below asks for it.
  jest.spyOn(houseApi, 'getHouseUnionStatus').mockResolvedValue(true);
  await dispatch(houseListActions.getHouseUnionStatus());
  dispatch(houseListActions.getFilterContent('SourceLabelData', { value: projectTags }, 2));
  dispatch(houseListActions.getFilterContent('EstateLevel', { value: projectLevels }, 2));
  // The search gets the same tags and levels under names of its own, and for new homes as 3, where
  // the house tab says 2.
  dispatch(searchHouseActions.searchHouseChangeFilter('_LabelData', { value: projectTags }, 3));
  dispatch(searchHouseActions.searchHouseChangeFilter('EstateLevelList', { value: projectLevels }, 3));
});

const panels = [
  ['the house tab', houseTab],
  ['the keyword search', search],
  ['the map', map],
] as const;
const kinds = ['houses for sale', 'houses to let', 'new homes'];

test.each(panels.flatMap(([place, of]) => kinds.map((kind, number) => [place, kind, of(number)] as const)))(
  'each filter of %s counts for %s, and can be taken off',
  async (_place, _kind, panel) => {
    const { sections, lists, fields, open, pick, empty, confirm, refresh, others } = panel;
    // Refreshes first, so that the last call belongs to the filters that apply now.
    const queries = async () => {
      await refresh();
      return { list: asked.mock.lastCall?.[0] ?? {}, others: others?.query() ?? {} };
    };
    // What is asked for without any filter; every later query is measured against it.
    const first = await queries();
    const faults: string[] = [];

    for (const section of sections) {
      const name = nameOf(section);
      // The second query counts as reached from the start where a panel has none, or where this is
      // the filter it leaves out.
      const seen = { list: false, others: !others || others.without === name };
      for (const picks of choicesOf(section, lists())) {
        open();
        for (const [field, value] of Object.entries(picks)) pick(field, value);
        confirm();
        const now = await queries();
        // One choice that changes the query is enough, since a section may also offer one that
        // asks for nothing in particular.
        seen.list ||= !isSame(now.list, first.list);
        seen.others ||= !isSame(now.others, first.others);

        // Emptied but not confirmed: opening the panel again has to bring back the picks that
        // apply, and must leave the query as it was.
        empty();
        open();
        const shown = fields();
        // Wrapped in arrays, a missing field becomes `[null]` and so differs from a pick such as
        // `['1']`.
        const isShown = Object.entries(picks).every(([field, value]) => isSame([shown[field]], [value]));
        if (!isShown) faults.push(`${name}: an opened panel does not show what applies`);
        if (!isSame(await queries(), now)) faults.push(`${name}: opening the panel changes what is asked for`);

        empty();
        confirm();
        // Ends the test at once, unlike the gathered faults: if a filter stayed on, the
        // comparisons of all later choices with `first` would mean nothing.
        expect(await queries()).toEqual(first);
      }
      if (!seen.list) faults.push(`${name}: no choice reaches the list`);
      if (!seen.others) faults.push(`${name}: no choice reaches the markers`);
    }
    // Several choices of a section can fail with the same sentence, which is shown once.
    expect([...new Set(faults)]).toEqual([]);
  },
);
