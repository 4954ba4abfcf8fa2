const { document: page } = globalThis;

/** In milliseconds. By then, a finger that has gone up has also clicked, unless it never will. */
const latestClick = 300;

let isPressing = false;
let waiting: (() => void)[] = [];
let ending: ReturnType<typeof setTimeout> | undefined;

function begin() {
  // That of the press before, which could end this one under the finger.
  clearTimeout(ending);
  isPressing = true;
}

function end() {
  isPressing = false;
  const steps = waiting;
  waiting = [];
  steps.forEach((step) => step());
}
function endSoon(delay?: number) {
  clearTimeout(ending);
  ending = setTimeout(end, delay);
}

// On a busy phone, the mouse that a browser makes of a touch can come long after the finger has gone up.
for (const kind of ['pointerdown', 'mousedown']) page?.addEventListener(kind, begin, true);
for (const kind of ['pointerup', 'mouseup'])
  page?.addEventListener(kind, () => endSoon(latestClick), true);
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
