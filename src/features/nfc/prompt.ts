import { observable } from '@/platform/observable';

/** What "Ready to Scan" is shown for. */
export type Prompt = {
  stage: 'waiting' | 'working' | 'closing';
  /** The member gives it up. */
  onCancel: () => void;
};

/** The newest one, until its sheet has gone. */
export const prompt = observable<Prompt | undefined>(undefined);

/**
 * Shows it, and gives what moves it on. Neither does anything to a newer one. What it was shown for before
 * is given up: the member couldn't any more.
 */
export function showPrompt(onCancel: () => void) {
  prompt.get()?.onCancel();
  const move = (stage: Prompt['stage']) => () => {
    if (prompt.get()?.onCancel === onCancel) prompt.set({ stage, onCancel });
  };
  prompt.set({ stage: 'waiting', onCancel });
  return { work: move('working'), close: move('closing') };
}
