import { Asset } from 'expo-asset';
import { useEffect, useEffectEvent, useRef, type CSSProperties } from 'react';
import { isWebAddress, originOf } from './addresses';
import { asGuest } from './guest';
import { links, rightsOf } from './rights';
import type { WebPageProps, WebPageSource } from './types';

export type { WebPageProps, WebPageSource } from './types';

function frameOf(source: WebPageSource) {
  if ('html' in source) return { sandbox: links, srcDoc: asGuest(source.html) };
  if ('file' in source) return { sandbox: links, src: Asset.fromModule(source.file).uri };
  const { uri } = source;
  if (!isWebAddress(uri)) return undefined;
  return { sandbox: rightsOf(uri), src: uri };
}

/** Draws a web page in a box. */
export function WebPage({
  source,
  title,
  onLoadStart,
  onLoadEnd,
  onError,
  onMessage,
}: WebPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const shown = frameOf(source);
  const address = 'uri' in source ? source.uri : undefined;

  const onStart = useEffectEvent(() => {
    onLoadStart?.();
    if (!shown) onError?.(new Error('This is no address of a web page.'));
  });
  useEffect(() => onStart(), [shown?.src, shown?.srcDoc]);

  const onPosted = useEffectEvent(({ source: from, origin, data }: MessageEvent) => {
    const isFromFrame = !!from && from === frame.current?.contentWindow;
    const isFromPage = isFromFrame && !!address && origin === originOf(address);
    if (isFromPage && typeof data === 'string') onMessage?.(data);
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => onPosted(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  // A frame that is led on while it still loads can stay on its first page, so each has its own.
  const page = shown?.src ?? shown?.srcDoc;
  return shown ? (
    <iframe key={page} ref={frame} title={title} {...shown} onLoad={onLoadEnd} style={whole} />
  ) : null;
}

const whole: CSSProperties = { width: '100%', height: '100%', border: 0 };
