export type MotionOptions = {
  isOpen: boolean;
  canPullHeader: boolean;
  canPullContent: boolean;
  /** False when something in the content scrolls by itself. */
  scrolls: boolean;
  /** It is in its place, or gone. */
  onArrived: () => void;
  /** The member has pulled it down far enough, or thrown it. */
  onPulledAway: () => void;
};
