/*
 * Creates the redux store with the thunk middleware, so that functions can be dispatched as well
 * as plain actions. The two hooks are typed to this store, which spares components from naming the
 * state and dispatch types themselves.
 */
import { useDispatch, useSelector } from 'react-redux';
import { type Action, applyMiddleware, createStore } from 'redux';
import { type ThunkAction, type ThunkDispatch, thunk } from 'redux-thunk';
import { type RootState, rootReducer } from './rootReducer';

export type AppDispatch = ThunkDispatch<RootState, undefined, Action<string>>;
/** An action function that the store calls with `dispatch` and `getState`. */
export type AsyncAction<R = Promise<void>> = ThunkAction<R, RootState, undefined, Action<string>>;

export const appStore = createStore(rootReducer, applyMiddleware<AppDispatch>(thunk));

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<AppDispatch>();
