export type Program = {
  /**
   * Whether the host has another one by now, whole, with parts of other names. Not said where the page was
   * loaded again a moment ago: what stands between may go on giving the old one.
   */
  isReplaced(): Promise<boolean>;
};
