import { createSlice, isAnyOf, type PayloadAction } from '@reduxjs/toolkit';
import { deregisterAction, type Holding, logoutAction } from '@/core';

/** How many use cases of a type are under way; a type without any is absent. */
type Marks = Partial<Record<string, number>>;

/** Which use cases are under way, by type. What they carry is nobody's business here. */
type LoadingState = {
  fetchingActions: Marks;
  /** An answer to a question of an earlier session comes too late. */
  sessionsEnded: number;
};

const initialState: LoadingState = { fetchingActions: {}, sessionsEnded: 0 };

function add(marks: Marks, type: string) {
  marks[type] = (marks[type] ?? 0) + 1;
}
function remove(marks: Marks, type: string) {
  const left = (marks[type] ?? 1) - 1;
  if (left) marks[type] = left;
  else delete marks[type];
}

const slice = createSlice({
  name: 'loadingReducer',
  initialState,
  reducers: {
    onFetching: (state, { payload }: PayloadAction<string>) => add(state.fetchingActions, payload),
    nonFetching: (state, { payload }: PayloadAction<string>) =>
      remove(state.fetchingActions, payload),
  },
  extraReducers: (builder) =>
    builder.addMatcher(isAnyOf(logoutAction, deregisterAction), ({ sessionsEnded }) => ({
      ...initialState,
      sessionsEnded: sessionsEnded + 1,
    })),
});

export const loadingSlice = { ...slice, survivesSignOut: true };
export const LoadingActions = slice.actions;

type Root = Holding<typeof slice>;
export const getFetchingActionsState = (root: Root) => root.loadingReducer.fetchingActions;
export const getSessionsEnded = (root: Root) => root.loadingReducer.sessionsEnded;
