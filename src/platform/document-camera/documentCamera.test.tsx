import { createRef } from 'react';
import { render, screen } from '@testing-library/react-native';
import { CameraView } from 'expo-camera';
import { DocumentCamera, type DocumentCameraHandle } from '.';

jest.mock('expo-camera', () => {
  const { Component } = jest.requireActual<typeof import('react')>('react');
  return {
    CameraView: class extends Component {
      takePictureAsync = () => new Promise(() => undefined);
      override render = () => null;
    },
  };
});
jest.mock('expo-image-manipulator', () => ({}));

it('waits for no photo of a camera that went to rest', async () => {
  const camera = createRef<DocumentCameraHandle>();
  const { rerender } = render(<DocumentCamera ref={camera} isActive />);
  const photo = camera.current?.takePhoto();
  rerender(<DocumentCamera ref={camera} isActive={false} />);
  await expect(photo).rejects.toThrow('rest');
});

it('tells of no failure when the system has started the camera anew', () => {
  const onError = jest.fn();
  render(<DocumentCamera isActive onError={onError} />);
  const { onMountError } = screen.UNSAFE_getByType(CameraView).props;
  onMountError?.({ message: 'Camera session was reset' });
  expect(onError).not.toHaveBeenCalled();
  onMountError?.({ message: 'Camera could not be started' });
  expect(onError).toHaveBeenCalledTimes(1);
});
