import type { Action } from 'redux';

/** Whether an action carries nothing but fields of the slice. */
type OnlyFields<S, A> = [keyof A] extends [keyof S | 'type']
  ? Omit<A, 'type'> extends Partial<S>
    ? 'fields'
    : never
  : never;

/** For each action type of a slice the fields it replaces: those that it carries, all of them, or what follows from it. */
type SliceCases<S, A extends Action<string>> = {
  [T in A['type']]:
    | OnlyFields<S, Extract<A, { type: T }>>
    | 'initial'
    | ((slice: S, action: Extract<A, { type: T }>) => Partial<S>);
};

/** A reducer that copies its slice, replaces the named fields, and keeps the very same record for any other action. */
export function sliceReducer<S extends object, A extends Action<string>>(initial: S, cases: SliceCases<S, A>) {
  return (slice: S = { ...initial }, action: Action<string>): S => {
    const change = cases[action.type as A['type']] as
      | 'fields'
      | 'initial'
      | ((slice: S, action: Action<string>) => Partial<S>)
      | undefined;
    if (!change) return slice;
    if (change === 'initial') return { ...initial };
    const { type: _type, ...fields } = action;
    return { ...slice, ...(change === 'fields' ? fields : change(slice, action)) };
  };
}
