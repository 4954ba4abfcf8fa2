/** How far a sound is, in seconds. */
export type Progress = {
  position: number;
  /** 0 while it isn't known. */
  length: number;
  isPlaying: boolean;
  hasEnded: boolean;
  hasFailed: boolean;
};

export type Sound = {
  /** From where it was, or anew once it has ended. */
  play(): void;
  pause(): void;
  close(): void;
};

/** Ends with the address of what was recorded. */
export type Recording = { stop(): Promise<string> };

/** Nothing here asks the member for the microphone: `permissions.request('microphone')` does. */
export type AudioFacility = {
  open(address: string, tell: (progress: Progress) => void): Promise<Sound>;
  /**
   * Tells how many seconds there are. Every recording takes the place of the one before, unless it gets a
   * file of its own.
   */
  record(tell: (seconds: number) => void, place?: string): Promise<Recording>;
};
