import type { CameraMountError } from 'expo-camera';
import { os } from './os';

/** What holds for the camera of a phone, whatever it is used for. */
export const phoneCamera = (onError?: (error: Error) => void) => ({
  // Newer iPhones see nothing sharp within 20 to 24 cm. At nearly twice the size, what is to fill a frame is
  // held farther away than that. One that changes its lens by itself heeds no zoom. Android has another scale,
  // and no need.
  zoom: os() === 'ios' ? 0.13 : 0,
  onMountError({ message }: CameraMountError) {
    // Told of an iPhone's camera that runs again, after the system had to start it anew.
    if (message !== 'Camera session was reset') onError?.(new Error(message));
  },
});
