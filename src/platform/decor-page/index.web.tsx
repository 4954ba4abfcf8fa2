import { useEffect, useEffectEvent, useRef, useState, type CSSProperties } from 'react';
import { isWebAddress } from '../web-page/addresses';
import { type DecorPageProps, saysItIsOver } from './types';

/** A frame doesn't tell that its page failed, and would cover the screens with the browser's words for it. */
async function isThere(uri: string, signal: AbortSignal): Promise<boolean> {
  if (!isWebAddress(uri)) return false;
  const ask = (mode: RequestMode) => fetch(uri, { mode, signal, credentials: 'same-origin' });
  // A server that lets nobody read its answer still gives one.
  const { ok, type } = await ask('cors').catch(() => ask('no-cors'));
  return ok || type === 'opaque';
}

/** Read from its text, a page would look for what belongs to it at the application's address. */
const atHome = (text: string, uri: string) =>
  text.replace(/^\s*(<!doctype[^>]*>)?/i, (start) => `${start}<base href="${new URL(uri).href}">`);

/**
 * A page that plays above the screens. It has an origin of its own, gets no press, opens nothing and
 * leads nowhere.
 */
export function DecorPage({ uri, text, onOver, testID }: DecorPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const [shown, setShown] = useState<string>();
  const onPosted = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source && source === frame.current?.contentWindow && saysItIsOver(data)) onOver();
  });
  // Nothing keeps a page from taking the focus, and with it a PIN that is typed. One that does is over.
  const onFocusLeft = useEffectEvent(() => {
    if (document.activeElement === frame.current) onOver();
  });
  const onAnswer = useEffectEvent((isGood: boolean) => (isGood ? setShown(uri) : onOver()));
  useEffect(() => {
    const leaving = new AbortController();
    const { signal } = leaving;
    window.addEventListener('message', (event) => onPosted(event), { signal });
    window.addEventListener('blur', () => onFocusLeft(), { signal });
    (text ? Promise.resolve(true) : isThere(uri, signal))
      .catch(() => false)
      .then((isGood) => signal.aborted || onAnswer(isGood));
    return () => leaving.abort();
  }, [uri, text]);
  return shown ? (
    <iframe
      ref={frame}
      aria-hidden
      data-testid={testID}
      tabIndex={-1}
      sandbox="allow-scripts"
      allow="autoplay"
      referrerPolicy="no-referrer"
      {...(text ? { srcDoc: atHome(text, shown) } : { src: shown })}
      style={whole}
    />
  ) : null;
}

const whole: CSSProperties = { width: '100%', height: '100%', border: 0, pointerEvents: 'none' };
