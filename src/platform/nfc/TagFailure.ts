/** Why there is no tag: the member, or the time, has ended the wait. */
export class TagFailure extends Error {
  constructor(readonly reason: 'cancelled' | 'timeout') {
    super(`No tag: ${reason}`);
  }
}
