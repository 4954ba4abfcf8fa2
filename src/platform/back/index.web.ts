import type { BackButton } from './types';

export type { BackButton };

type Handler = () => boolean;

let handlers: Handler[] = [];
let goBack: Handler | undefined;
let isLeaving = false;

export function pressBack() {
  if (![...handlers].reverse().some((handler) => handler())) isLeaving = !goBack?.();
}

const page = globalThis.document && globalThis;

// A browser has no back button that is the page's own: the Escape key plays it. A field lets no key of
// its own pass, so the page listens first.
page?.addEventListener(
  'keydown',
  (event) => {
    if (event.key === 'Escape' && !event.isComposing) pressBack();
  },
  true,
);

const isAhead = () => history.state?.isAhead === true;

/**
 * The browser's own way back is that button too. The page stands one entry ahead of the one that it was
 * opened with: stepping back onto that is a press, after which the page steps ahead again or is left.
 */
function takeBrowsersBack() {
  // The browser passes over entries that no touch of the member led to.
  const stepAhead = () => isAhead() || history.pushState({ isAhead: true }, '');
  page?.addEventListener('pointerdown', stepAhead, true);
  page?.addEventListener('keydown', stepAhead, true);
  page?.addEventListener('popstate', () => {
    if (isAhead()) return;
    isLeaving = false;
    pressBack();
    if (isLeaving) history.back();
    else history.forward();
  });
}

export const backButton: BackButton = {
  subscribe(handler) {
    const entry: Handler = () => handler();
    handlers.push(entry);
    return () => void (handlers = handlers.filter((other) => other !== entry));
  },
  setDefault(action) {
    if (!goBack) takeBrowsersBack();
    goBack = action;
  },
  // A page can't close a tab that it didn't open, but the way back can lead out of it.
  leave: () => void (isLeaving = true),
};
