/** The three kinds of houses, by their number on the house tab and on the map. */
export const HOUSE_KINDS = ['preOwned', 'rent', 'new'] as const;

export type HouseKind = (typeof HOUSE_KINDS)[number];
export type ParaPrefix = `${HouseKind}Para`;
export type ResPrefix = `${HouseKind}Res`;

/** Any number but 0 and 1 means new homes. */
export const kindAt = (tabIndex: number): HouseKind => HOUSE_KINDS[tabIndex] ?? 'new';
export const paraAt = (tabIndex: number): ParaPrefix => `${kindAt(tabIndex)}Para`;
export const resAt = (tabIndex: number): ResPrefix => `${kindAt(tabIndex)}Res`;

/** The parameters that belong to a list of results. */
export const paraOf = (res: ResPrefix) => res.replace('Res', 'Para') as ParaPrefix;

/** The keys of a record that serves several lists: a prefix and a field's name, joined. */
export type Prefixed<Prefix extends string, Fields> = {
  [Field in keyof Fields & string as `${Prefix}${Field}`]: Fields[Field];
};

export function prefixed<Prefix extends string, Fields extends object>(prefix: Prefix, fields: Fields) {
  const entries = Object.entries(fields).map(([field, value]) => [prefix + field, value]);
  return Object.fromEntries(entries) as Prefixed<Prefix, Fields>;
}

/** The same record's fields of one list, without their prefix. */
export function fieldsUnder<Prefix extends string, State extends object>(prefix: Prefix, state: State) {
  const entries = Object.entries(state).filter(([key]) => key.startsWith(prefix));
  return Object.fromEntries(entries.map(([key, value]) => [key.slice(prefix.length), value])) as {
    [Key in keyof State as Key extends `${Prefix}${infer Field}` ? Field : never]: State[Key];
  };
}
