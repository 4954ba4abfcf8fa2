import {
  isValidElement,
  useImperativeHandle,
  useRef,
  useState,
  type ComponentType,
  type ReactElement,
} from 'react';
import { inWindow } from '@/core';
import type { SheetHandle } from '../sheet';
import { ActionSheet, type ShownActions } from './ActionSheet';

type Host = { show(shown: ShownActions): void };

/** The component with a sheet beside it that anybody can fill. */
export function withActionSheet<Props extends object>(
  Component: ComponentType<Props> | ReactElement,
  fixed?: Props,
) {
  const host: { current: Host | null } = { current: null };
  const keepHost = inWindow(host);
  ActionSheet.show = (shown) => host.current?.show(shown);

  return function WithActionSheet() {
    const sheet = useRef<SheetHandle>(null);
    const [{ sheetProps, ...shown }, setShown] = useState<ShownActions>({});
    useImperativeHandle(keepHost, () => ({
      show(next) {
        setShown(next);
        sheet.current?.open();
      },
    }));
    return (
      <>
        {isValidElement(Component) ? Component : <Component {...(fixed as Props)} />}
        <ActionSheet
          {...sheetProps}
          {...shown}
          ref={sheet}
          onClosed={() => {
            setShown({});
            sheetProps?.onClosed?.();
          }}
        />
      </>
    );
  };
}
