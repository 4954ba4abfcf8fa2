import { hosted } from './hosted';

// The library itself, as it runs without Node.
jest.mock('@twilio/conversations', () =>
  jest.requireActual('@twilio/conversations/builds/browser.js'),
);

const listener = {
  onMessage: jest.fn(),
  onRead: jest.fn(),
  onJoined: jest.fn(),
  onMembers: jest.fn(),
  onConnected: jest.fn(),
  onFailure: jest.fn(),
  onTokenEnding: jest.fn(),
};

it('finds the connection again before what is written gives up, however long it was gone', async () => {
  jest.useFakeTimers();
  const tries: number[] = [];
  class DeadSocket {
    onclose?: (event: object) => void;
    constructor() {
      tries.push(Date.now());
      setTimeout(() => this.onclose?.({}));
    }
    close() {}
  }
  Object.assign(globalThis, { WebSocket: DeadSocket });
  await hosted.open('token', listener);
  await jest.advanceTimersByTimeAsync(600_000);
  const pauses = tries.slice(1).map((time, index) => time - (tries[index] ?? 0));
  expect(pauses.length).toBeGreaterThan(5);
  expect(Math.max(...pauses)).toBeLessThan(20_000);
});
