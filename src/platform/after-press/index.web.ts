const { document: page } = globalThis;

/** In milliseconds. By then, a finger that has gone up has also clicked, unless it never will. */
const latestClick = 300;

let isPressing = false;
let waiting: (() => void)[] = [];

function end() {
  isPressing = false;
  const steps = waiting;
  waiting = [];
  steps.forEach((step) => step());
}
const endSoon = (delay?: number) => void setTimeout(end, delay);

page?.addEventListener('pointerdown', () => (isPressing = true), true);
page?.addEventListener('pointerup', () => endSoon(latestClick), true);
page?.addEventListener('pointercancel', end, true);
page?.addEventListener('click', () => endSoon(), true);

/**
 * For what moves the page: a browser has a press hit whatever lies under the finger after it has gone up, and
 * a mouse hits only what it went down on.
 */
export function afterPress(step: () => void) {
  if (isPressing) waiting.push(step);
  else step();
}
