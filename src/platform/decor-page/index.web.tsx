import { useEffect, useEffectEvent, useRef, type CSSProperties } from 'react';
import { isWebAddress } from '../web-page/addresses';
import { type DecorPageProps, saysItIsOver } from './types';

/**
 * A page that plays above the screens. It has an origin of its own, gets no press, opens nothing and
 * leads nowhere.
 */
export function DecorPage({ uri, onOver }: DecorPageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  const onPosted = useEffectEvent(({ source, data }: MessageEvent) => {
    if (source && source === frame.current?.contentWindow && saysItIsOver(data)) onOver();
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => onPosted(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);
  return isWebAddress(uri) ? (
    <iframe
      ref={frame}
      aria-hidden
      tabIndex={-1}
      sandbox="allow-scripts"
      allow="autoplay"
      referrerPolicy="no-referrer"
      src={uri}
      style={whole}
    />
  ) : null;
}

const whole: CSSProperties = { width: '100%', height: '100%', border: 0, pointerEvents: 'none' };
