import { type ReactNode, useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { BaseToastMessages } from './BaseToastMessages';
import { Entrance } from './Entrance';
import { useInsets } from '../helpers/insets';
import { useLatest } from '../hooks/useLatest';
import { NearestToasts } from './nearest';
import {
  Toast,
  ToastDurations,
  ToastOffset,
  type ToastHost,
  type ToastOptions,
  type ToastSettings,
} from './types';

type Entry = { id: string; message: string; options: ToastOptions; isLeaving: boolean };

let lastId = 0;

function createHost(draw: (entries: Entry[]) => void, usualDuration: () => number) {
  let entries: Entry[] = [];
  const timers = new Map<string, ReturnType<typeof setTimeout>>();

  function set(next: Entry[]) {
    entries = next;
    draw(next);
  }
  const isOpen = (id: string) => entries.some((entry) => entry.id === id && !entry.isLeaving);

  function hide(id: string) {
    clearTimeout(timers.get(id));
    timers.delete(id);
    if (isOpen(id))
      set(entries.map((entry) => (entry.id === id ? { ...entry, isLeaving: true } : entry)));
  }
  function hideLater(id: string, duration = usualDuration()) {
    clearTimeout(timers.get(id));
    timers.set(
      id,
      setTimeout(() => hide(id), duration),
    );
  }

  const host: ToastHost = {
    show(message, options = {}) {
      const id = `toast-${++lastId}`;
      set([...entries, { id, message, options, isLeaving: false }]);
      hideLater(id, options.duration);
      return id;
    },
    update(id, message, changes) {
      if (!isOpen(id)) return;
      const options = { ...entries.find((entry) => entry.id === id)?.options, ...changes };
      set(entries.map((entry) => (entry.id === id ? { ...entry, message, options } : entry)));
      hideLater(id, options.duration);
    },
    hide,
    hideAll: () => entries.forEach(({ id }) => hide(id)),
    isOpen,
  };
  const remove = (id: string) => set(entries.filter((entry) => entry.id !== id));
  const stop = () => timers.forEach((timer) => clearTimeout(timer));
  return { host, remove, stop };
}

function useOwnToasts({
  placement = 'top',
  offset: ownOffset,
  duration = ToastDurations.short,
  animationType,
  animationDuration,
  renderToast = (toast) => <BaseToastMessages {...toast} />,
}: ToastSettings) {
  // Not as they were at the start: an iPhone that starts the program unseen doesn't know them then.
  const insets = useInsets();
  const offset = ownOffset ?? insets[placement] + ToastOffset[placement];
  const [entries, draw] = useState<Entry[]>([]);
  const usualDuration = useLatest(() => duration);
  const [{ host, remove, stop }] = useState(() => createHost(draw, usualDuration));
  useEffect(() => stop, [stop]);
  const toasts = (
    <View style={[styles.stack, { [placement]: offset }]} pointerEvents="box-none">
      {entries.map(({ id, message, options, isLeaving }) => (
        <Entrance
          key={id}
          isLeaving={isLeaving}
          animationType={options.animationType ?? animationType}
          {...{ animationDuration, placement }}
          onGone={() => remove(id)}
        >
          {renderToast({ ...options, id, message })}
        </Entrance>
      ))}
    </View>
  );
  return { host, toasts };
}

/** Where toasts appear. A modal window that shows some over itself has one of its own. */
export function ToastMessagesContainer({
  useModal = false,
  ...settings
}: ToastSettings & { useModal?: boolean }) {
  const { host, toasts } = useOwnToasts(settings);
  useLayoutEffect(() => {
    const slot = useModal ? 'toastRef' : 'globalToast';
    Toast[slot] = host;
    return () => {
      if (Toast[slot] === host) Toast[slot] = null;
    };
  }, [useModal, host]);
  return <NearestToasts value={host}>{toasts}</NearestToasts>;
}

/** Gives what stands within toasts of its own, over itself, which `useToasts` shows. */
export function ToastMessagesProvider({
  children,
  ...settings
}: ToastSettings & { children: ReactNode }) {
  const { host, toasts } = useOwnToasts(settings);
  return (
    <NearestToasts value={host}>
      {children}
      {toasts}
    </NearestToasts>
  );
}

const styles = StyleSheet.create({
  stack: {
    position: 'absolute',
    left: 0,
    right: 0,
    alignItems: 'center',
    zIndex: 9999,
  },
});
