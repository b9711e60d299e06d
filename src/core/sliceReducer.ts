import type { Action } from 'redux';

/** For each action type of a slice: the fields it replaces. */
type SliceCases<S, A extends Action<string>> = {
  [T in A['type']]: (slice: S, action: Extract<A, { type: T }>) => Partial<S>;
};

/** A reducer that copies its slice, replaces the named fields, and keeps the very same record for any other action. */
export function sliceReducer<S extends object, A extends Action<string>>(initial: S, cases: SliceCases<S, A>) {
  return (slice: S = { ...initial }, action: Action<string>): S => {
    const change = cases[action.type as A['type']] as ((slice: S, action: Action<string>) => Partial<S>) | undefined;
    return change ? { ...slice, ...change(slice, action) } : slice;
  };
}
