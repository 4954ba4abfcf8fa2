import {
  use,
  useEffectEvent,
  useLayoutEffect,
  useState,
  type ComponentType,
  type ReactNode,
} from 'react';
import { NavigationContext } from '@react-navigation/native';
import { fetchCode } from './fetchCode';

type Code<Props> = { default: ComponentType<Props> };

/**
 * A component whose code is evaluated when it is first drawn. While that can't be fetched, only its own
 * place waits. Code that was fetched `ahead` is drawn at once.
 */
export function later<Props extends object>(
  load: () => Promise<Code<Props>>,
  meanwhile?: (props: Props) => ReactNode,
) {
  const loaded: { Drawn?: ComponentType<Props>; isDone?: boolean } = {};

  function Later(props: Props) {
    const [Drawn, setDrawn] = useState(() => loaded.Drawn);
    const navigation = use(NavigationContext);
    const isMissed = useEffectEvent(() => !Drawn && navigation?.isFocused() !== false);
    useLayoutEffect(() => {
      if (loaded.isDone) return;
      return fetchCode(
        load,
        (code) => {
          loaded.Drawn = code.default;
          loaded.isDone = true;
          setDrawn(() => code.default);
        },
        () => isMissed(),
      );
    }, []);
    return Drawn ? <Drawn {...props} /> : meanwhile?.(props);
  }
  return Object.assign(Later, {
    ahead: (code: Code<Props>) => void (loaded.Drawn = code.default),
  });
}
