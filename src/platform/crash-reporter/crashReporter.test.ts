import { crashReporter, type CrashReport } from '.';

const send = jest.fn<void, [CrashReport]>();
const thrownBy = (run: () => unknown) => {
  try {
    return run();
  } catch (error) {
    return error;
  }
};
const reported = (error: unknown) => {
  send.mockClear();
  crashReporter.recordError(error);
  return send.mock.calls[0]?.[0];
};

const toldSystem = jest.fn<void, [Error, boolean]>();
let onUncaught: typeof toldSystem | undefined;
Object.assign(globalThis, {
  ErrorUtils: {
    getGlobalHandler: () => toldSystem,
    setGlobalHandler: (handler: typeof toldSystem) => (onUncaught = handler),
  },
});
const enablePromiseRejectionTracker = jest.fn();
Object.assign(globalThis, { HermesInternal: { enablePromiseRejectionTracker } });

it('tells nobody before it is switched on, nor after it is switched off', () => {
  expect(() => crashReporter.recordError(new Error('early'))).not.toThrow();
  crashReporter.sendTo(send);
  expect(reported(new Error('still off'))).toBeUndefined();
  crashReporter.setCollectionEnabled(true);
  expect(reported(new Error('on'))).toMatchObject({ name: 'Error', isFatal: false });
  crashReporter.setCollectionEnabled(false);
  expect(reported(new Error('off again'))).toBeUndefined();
});

describe('switched on', () => {
  beforeAll(() => {
    crashReporter.sendTo(send);
    crashReporter.setCollectionEnabled(true);
  });

  it('says where and to whom it happened, until the member is forgotten', () => {
    crashReporter.setAttribute('environment', 'staging');
    crashReporter.setUserId('42');
    expect(reported(new TypeError('x is not a function'))).toMatchObject({
      message: 'x is not a function',
      stack: expect.stringMatching(/^\s+at .*crashReporter\.test/),
      userId: '42',
      attributes: { environment: 'staging' },
    });
    crashReporter.setUserId('');
    expect(reported(new Error())?.userId).toBeUndefined();
  });

  it.each([
    ['a refusal', { statusCode: 'invalid_pin', message: 'PIN 9876', result: { card: '9876' } }],
    ['a failed request', { graphQLError: true, error: new Error('$input got {"pin":"9876"}') }],
    ['a broken answer', new SyntaxError('Unexpected token in\n    at {"token":"9876"}')],
    ['a text', 'token 9876'],
    ['a value of the wrong kind', thrownBy(() => 'code' in ('9876' as never))],
    ['a broken address', thrownBy(() => new URL('ondalo//callback?code=9876'))],
  ])('tells nothing of what %s holds', (_what, failure) => {
    const report = reported(failure);
    expect(report).toBeDefined();
    expect(JSON.stringify({ ...report, time: 0, stack: report?.stack ?? '' })).not.toContain(
      '9876',
    );
  });

  it('keeps the code of a refusal', () => {
    expect(reported({ __typename: 'Answer', statusCode: 'invalid_pin' })).toMatchObject({
      name: 'Answer',
      code: 'invalid_pin',
    });
  });

  it('hears from a phone of promises that nobody has caught', () => {
    send.mockClear();
    enablePromiseRejectionTracker.mock.calls[0]?.[0].onUnhandled(1, new Error('lost'));
    expect(send).toHaveBeenCalledWith(expect.objectContaining({ name: 'Error', isFatal: true }));
  });

  it('lets the system, which reports the end of the program, say no more than it does', () => {
    const lost = new Error('PIN 9876');
    onUncaught?.(lost, true);
    expect(send).toHaveBeenLastCalledWith(expect.objectContaining({ isFatal: true }));
    const [told] = toldSystem.mock.calls[0]!;
    expect(`${told} ${told.stack}`).not.toContain('9876');
    expect(told.stack).toMatch(/crashReporter\.test/);
  });

  it('lets no failing sender disturb the application', () => {
    crashReporter.sendTo(() => {
      throw new Error('no road');
    });
    expect(() => crashReporter.recordError(new Error())).not.toThrow();
  });
});
