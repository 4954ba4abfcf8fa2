import {
  type Dispatch,
  type ReactNode,
  type SetStateAction,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Animated, Easing } from 'react-native';
import {
  GlobalPopupID,
  popupIsOpen,
  PopupManager,
  type PopupHost,
  type PopupOptions,
} from '@/core';
import { AboveAll } from '@/platform/above-all';
import { backButton } from '@/platform/back';
import { useNativeDriver } from '../helpers/nativeDriver';
import { useLatest } from '../hooks/useLatest';
import { AlertStatic } from '../toast/AlertStatic';
import { ConfirmPopup, type Leavable } from './ConfirmPopup';
import { ToastPopup } from './ToastPopup';

/**
 * The number tells popups apart, so that each starts afresh: unticked, its buttons free. How far it has come
 * up is its own, too: a value stops moving when whoever drew it goes.
 */
type Shown = { number: number; options: PopupOptions; progress: Animated.Value };

const toastDuration = 1000;

/**
 * Draws one popup at a time for whoever asks: a new one takes the place of the one that is open, or waits
 * for one that is to be read. Its buttons, its time, the program and, where it has a way out, the back
 * button close it.
 */
function createHost(draw: Dispatch<SetStateAction<Shown | undefined>>) {
  let open: Shown | undefined;
  let waiting: PopupOptions | undefined;
  let count = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;

  const fade = ({ progress }: Shown, toValue: number, duration: number, onEnd?: () => void) =>
    Animated.timing(progress, {
      toValue,
      duration,
      easing: Easing.linear,
      useNativeDriver,
    }).start(onEnd);

  function replaceBy(next: Shown | undefined) {
    const gone = open;
    clearTimeout(timer);
    open = next;
    popupIsOpen.set(!!next);
    return () => gone?.options.onGone?.();
  }

  function put(options: PopupOptions) {
    // In the place of an open one it is there at once.
    const progress = new Animated.Value(open ? 1 : 0);
    const popup = { number: ++count, options, progress };
    const tellGone = replaceBy(popup);
    draw(popup);
    fade(popup, 1, 150);
    if (options.mode === 'toast') timer = setTimeout(() => close(popup), toastDuration);
    tellGone();
  }

  /** The newest of those that wait is the one that is shown. */
  function wait(next: PopupOptions | undefined) {
    const before = waiting;
    waiting = next;
    return before;
  }

  /** Closes this popup, and no other that has taken its place meanwhile. */
  function close(popup: Shown | undefined) {
    if (!popup || popup !== open) return;
    const next = wait(undefined);
    if (next) return put(next);
    const tellGone = replaceBy(undefined);
    fade(popup, 0, 200, () => draw((now) => (now === popup ? undefined : now)));
    tellGone();
  }

  const host: PopupHost = {
    show(options) {
      if (options.mode === 'alert') AlertStatic.show(options.message ?? '', { type: 'danger' });
      else if (open?.options.isToBeRead) wait(options)?.onGone?.();
      else put(options);
      return true;
    },
    hide: () => (waiting ? wait(undefined)?.onGone?.() : close(open)),
    leaveQuestion() {
      if (open?.options.cancelButton && !open.options.isToBeRead) close(open);
    },
    clear() {
      wait(undefined)?.onGone?.();
      close(open);
    },
  };
  return { ...host, close, isOpen: (popup: Shown) => popup === open };
}

type PopupProviderProps = { popupId: string; children?: ReactNode };

export function PopupProvider({ popupId, children }: PopupProviderProps) {
  const [shown, draw] = useState<Shown>();
  const [host] = useState(() => createHost(draw));

  // Before the first effects of the screens: one of them may already have something to say.
  useLayoutEffect(() => {
    if (popupId === GlobalPopupID) PopupManager.instance = host;
    else PopupManager.instances[popupId] = host;
    return () => {
      if (PopupManager.instance === host) PopupManager.instance = undefined;
      if (PopupManager.instances[popupId] === host) delete PopupManager.instances[popupId];
      host.clear();
    };
  }, [popupId, host]);

  const isShown = !!shown;
  const popup = useRef<Leavable>(null);
  // A press right after it has gone, before its effect has ended, is for the screen.
  const takeBack = useLatest(() => {
    popup.current?.leave();
    return isShown;
  });
  useEffect(() => (isShown ? backButton.subscribe(takeBack) : undefined), [isShown, takeBack]);

  return (
    <>
      {children}
      <AboveAll
        isShown={isShown}
        label={shown?.options.title ?? shown?.options.message}
        onBack={() => popup.current?.leave()}
      >
        {shown &&
          (shown.options.mode === 'toast' ? (
            <ToastPopup message={shown.options.message} progress={shown.progress} />
          ) : (
            <ConfirmPopup
              ref={popup}
              key={shown.number}
              options={shown.options}
              progress={shown.progress}
              isOpen={() => host.isOpen(shown)}
              close={() => host.close(shown)}
            />
          ))}
      </AboveAll>
    </>
  );
}
