import { useEffect, type ReactNode, type RefObject } from 'react';
import {
  Sheet,
  SheetHeader,
  type SheetHandle,
  type SheetHeaderProps,
  type SheetProps,
} from '../sheet';

/** What every drawer takes. Its caller decides when it is shown. */
export type DrawerProps = Pick<SheetProps, 'isAlwaysOpen'> & {
  visible?: boolean;
  /** It has closed, whatever closed it: the caller clears `visible` here. */
  onDismiss?: () => void;
  title?: string;
  /** Draws it where it stands, for a caller that itself lies above the screens. */
  nestModal?: boolean;
  /** True: the back button does nothing while the drawer is open. */
  dismissibleBackButton?: boolean;
  /** What tests find the sheet itself by. */
  sheetID?: string;
};

type DrawerSheetProps = DrawerProps &
  Pick<SheetProps, 'height' | 'scrolls' | 'footer' | 'style' | 'testID' | 'children'> & {
    sheet: RefObject<SheetHandle | null>;
    /** Under the title, where it stays while the content scrolls. */
    underTitle?: ReactNode;
    testIDs?: SheetHeaderProps['testIDs'];
  };

/** The sheet of a drawer: it follows `visible`, and starts with a close button and a title. */
export function DrawerSheet({
  sheet,
  visible = false,
  onDismiss,
  title,
  underTitle,
  testIDs,
  nestModal,
  dismissibleBackButton = false,
  sheetID,
  ...rest
}: DrawerSheetProps) {
  useEffect(() => {
    if (visible) sheet.current?.open();
    else sheet.current?.close();
  }, [visible, sheet]);

  return (
    <Sheet
      testID={sheetID}
      {...rest}
      ref={sheet}
      label={title}
      isInPlace={nestModal}
      closesOnBack={!dismissibleBackButton}
      onClosed={onDismiss}
      header={
        <>
          <SheetHeader
            hasIconClose
            title={title}
            onClose={() => sheet.current?.close()}
            testIDs={testIDs}
          />
          {underTitle}
        </>
      }
    />
  );
}
