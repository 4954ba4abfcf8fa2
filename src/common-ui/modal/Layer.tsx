import {
  createContext,
  use,
  useId,
  useLayoutEffect,
  useRef,
  useState,
  type ReactNode,
} from 'react';
import { StyleSheet, View } from 'react-native';
import { setAside } from '@/platform/focus';
import { noteTouch } from '../hooks/useTakesPresses';

type Host = { draw(id: string, node: ReactNode): void; remove(id: string): void };

const NearestHost = createContext<Host | undefined>(undefined);

/** Draws its children above every screen of the nearest `LayerHost`, wherever it stands itself. */
export function Layer({ children }: { children: ReactNode }) {
  const host = use(NearestHost);
  const id = useId();
  useLayoutEffect(() => host?.draw(id, children));
  useLayoutEffect(() => () => host?.remove(id), [host, id]);
  return host ? null : children;
}

/** The ground that layers are laid on. While there are some, only the topmost can be reached. */
export function LayerHost({ children }: { children?: ReactNode }) {
  const [layers, setLayers] = useState<{ id: string; node: ReactNode }[]>([]);
  const [host] = useState<Host>(() => ({
    draw: (id, node) =>
      setLayers((known) => {
        const old = known.find((layer) => layer.id === id);
        if (old?.node === node) return known;
        if (!old) return [...known, { id, node }];
        return known.map((layer) => (layer === old ? { id, node } : layer));
      }),
    remove: (id) => setLayers((known) => known.filter((layer) => layer.id !== id)),
  }));
  return (
    <NearestHost value={host}>
      <Ground isCovered={layers.length > 0}>{children}</Ground>
      {layers.map(({ id, node }, index) => (
        <Ground key={id} isLayer isCovered={index < layers.length - 1}>
          {node}
        </Ground>
      ))}
    </NearestHost>
  );
}

type GroundProps = { isLayer?: boolean; isCovered: boolean; children?: ReactNode };

function Ground({ isLayer, isCovered, children }: GroundProps) {
  const ground = useRef<View>(null);
  useLayoutEffect(() => setAside(ground.current, isCovered), [isCovered]);
  return (
    <View
      ref={ground}
      aria-hidden={isCovered}
      onStartShouldSetResponderCapture={noteTouch}
      style={isLayer ? StyleSheet.absoluteFill : fill}
    >
      {children}
    </View>
  );
}

const fill = { flex: 1 };
