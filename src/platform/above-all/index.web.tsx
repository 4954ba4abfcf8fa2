import { Modal } from 'react-native';
import type { AboveAllProps } from './types';

/** Lies above every screen. The back button is heard there as everywhere. */
export const AboveAll = ({ isShown, label, children }: AboveAllProps) => (
  <Modal visible={isShown} transparent aria-label={label}>
    {children}
  </Modal>
);
