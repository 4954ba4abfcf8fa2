import { useEffect } from 'react';
import { Keyboard, Modal } from 'react-native';
import { FullWindowOverlay } from 'react-native-screens';
import { os } from '../os';
import type { AboveAllProps } from './types';

/** The keyboard lies above even that. */
function WithoutKeyboard() {
  useEffect(() => Keyboard.dismiss(), []);
  return null;
}

/**
 * Lies above every screen and the system's own pages. An iPhone's `Modal` can't: it never comes up while a
 * picker or a full-screen page is open, and takes one along that was opened from it.
 */
export const AboveAll = ({ isShown, label, onBack, children }: AboveAllProps) =>
  os() === 'ios' ? (
    isShown && (
      <FullWindowOverlay>
        <WithoutKeyboard />
        {children}
      </FullWindowOverlay>
    )
  ) : (
    <Modal
      visible={isShown}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={onBack}
      aria-label={label}
    >
      {children}
    </Modal>
  );
