const page = new EventTarget();
const tell = (...kinds: string[]) => kinds.forEach((kind) => page.dispatchEvent(new Event(kind)));

it.each([
  ['soon after another one', ['pointerdown']],
  ['whose mouse a busy phone tells late', ['pointerdown', 'pointerup', 'late', 'mousedown']],
])('moves nothing during a press %s', (_, kinds) => {
  jest.useFakeTimers();
  Object.assign(globalThis, { document: page });
  const { afterPress } = jest.requireActual<typeof import('./index.web')>('./index.web');
  const step = jest.fn();
  tell('pointerdown', 'pointerup');
  jest.advanceTimersByTime(200);
  kinds.forEach((kind) => (kind === 'late' ? jest.advanceTimersByTime(500) : tell(kind)));
  afterPress(step);
  jest.advanceTimersByTime(200);
  expect(step).not.toHaveBeenCalled();
  tell('pointerup', 'mouseup', 'click');
  jest.advanceTimersByTime(0);
  expect(step).toHaveBeenCalled();
});
