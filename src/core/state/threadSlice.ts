import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { Holding } from '../store/store';

/** Small pieces of state that screens share by name, or that outlive their screen. */
type ThreadState = { threads: Record<string, unknown> };

const initialState: ThreadState = { threads: {} };

export const threadSlice = createSlice({
  name: 'thread',
  reducerPath: 'threadState',
  initialState,
  reducers: {
    setStateThread(state, { payload }: PayloadAction<{ threadId: string; state: unknown }>) {
      state.threads[payload.threadId] = payload.state;
    },
  },
});

export const threadActions = threadSlice.actions;
export const threadSelectors = {
  selectStateThread: (root: Holding<typeof threadSlice>, threadId: string) =>
    root.threadState.threads[threadId],
};
