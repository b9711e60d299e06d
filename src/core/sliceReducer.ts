import type { Action } from 'redux';

/** For each action type of a slice: the fields it replaces, or that the slice starts anew. */
type SliceCases<S, A extends Action<string>> = {
  [T in A['type']]: 'initial' | ((slice: S, action: Extract<A, { type: T }>) => Partial<S>);
};

/** A reducer that copies its slice, replaces the named fields, and keeps the very same record for any other action. */
export function sliceReducer<S extends object, A extends Action<string>>(initial: S, cases: SliceCases<S, A>) {
  return (slice: S = { ...initial }, action: Action<string>): S => {
    const change = cases[action.type as A['type']] as
      | 'initial'
      | ((slice: S, action: Action<string>) => Partial<S>)
      | undefined;
    if (!change) return slice;
    return change === 'initial' ? { ...initial } : { ...slice, ...change(slice, action) };
  };
}
