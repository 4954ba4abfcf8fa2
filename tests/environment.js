const PhoneEnvironment = require('@react-native/jest-preset/jest/react-native-env.js');

const timeZone = process.env.TZ;

module.exports = class extends PhoneEnvironment {
  constructor(...options) {
    super(...options);
    Object.assign(this.global, {
      // Requests of tests really travel, to the sandbox: the toolkit's own fetch needs a phone.
      fetchOnNode: fetch,
      AbortController,
      AbortSignal,
      // Clocks don't read the copy of `process` that tests have.
      liveIn: (otherZone) => void (process.env.TZ = otherZone),
    });
  }

  async teardown() {
    if (timeZone) process.env.TZ = timeZone;
    else delete process.env.TZ;
    await super.teardown();
  }
};
