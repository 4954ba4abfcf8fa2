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
  // Nothing keeps a page from taking the focus, and with it a PIN that is typed. One that does is over.
  const onFocusLeft = useEffectEvent(() => {
    if (document.activeElement === frame.current) onOver();
  });
  useEffect(() => {
    const listen = (event: MessageEvent) => onPosted(event);
    const guard = () => onFocusLeft();
    window.addEventListener('message', listen);
    window.addEventListener('blur', guard);
    return () => {
      window.removeEventListener('message', listen);
      window.removeEventListener('blur', guard);
    };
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
