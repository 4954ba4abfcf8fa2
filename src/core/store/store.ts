import type { Action, Store, UnknownAction } from '@reduxjs/toolkit';

/** The application says here which slices its table has. */
// eslint-disable-next-line @typescript-eslint/no-empty-object-type -- the application fills it
export interface SliceTable {}
type SliceKey = SliceTable extends { key: infer Key extends string } ? Key : never;

/** A slice, and what it outlives. Unless it says so, its state goes with the member. */
export type AppSlice<Key = string> = {
  reducerPath: Key;
  reducer(state: object | undefined, action: UnknownAction): object;
  survivesRestart?: boolean;
  /** No server could tell it again. */
  isOnlyHere?: boolean;
  /** Is the device's own, or clears by itself what is the member's. */
  survivesSignOut?: boolean;
};

/**
 * The part of the root state that holds one slice. Selectors ask for no more than they read. A slice
 * that is missing in the application's table doesn't compile here.
 */
export type Holding<Slice extends AppSlice<SliceKey>> = {
  [Key in Slice['reducerPath']]: ReturnType<Slice['reducer']>;
};

let current: Store | undefined;

/** Called once, by what creates the store. */
export function setStore(created: Store) {
  current = created;
}

/**
 * The one store, for code outside screens. It is handed over at start, so that what needs the store
 * and what makes up the store never import each other.
 */
export const store = {
  exists: () => current !== undefined,
  getState<State>(): State {
    if (!current) throw new Error('The store does not exist yet.');
    return current.getState() as State;
  },
  dispatch<A extends Action>(action: A): A {
    if (!current) throw new Error('The store does not exist yet.');
    return current.dispatch(action);
  },
  subscribe(listener: () => void): () => void {
    if (!current) throw new Error('The store does not exist yet.');
    return current.subscribe(listener);
  },
};
