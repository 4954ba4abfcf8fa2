jest.mock('expo-crypto', () => ({ randomUUID: () => 'made by the phone' }));

it("numbers the library's requests with what phones have, for want of a browser", async () => {
  const ofBrowsers = Object.getOwnPropertyDescriptor(globalThis, 'crypto')!;
  Object.defineProperty(globalThis, 'crypto', { value: undefined, writable: true });
  await import('./index');
  expect(crypto.randomUUID()).toBe('made by the phone');
  Object.defineProperty(globalThis, 'crypto', ofBrowsers);
});
