import { useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { CameraView } from 'expo-camera';
import { Directory, File, Paths } from 'expo-file-system';
import { ImageManipulator, SaveFormat } from 'expo-image-manipulator';
import { os } from '../os';
import { phoneCamera } from '../phoneCamera';
import { jpegQuality, type DocumentCameraProps, type DocumentPictures } from './types';

export type { Cut, DocumentCameraHandle, Photo } from './types';

/** Shows what the back camera sees, and photographs it. */
export function DocumentCamera({
  ref,
  isActive,
  hasFlash,
  onReady,
  onError,
  style,
}: DocumentCameraProps) {
  const camera = useRef<CameraView>(null);
  const giveUp = useRef<(reason: Error) => void>(undefined);
  // A photo that was under way when the camera goes to rest may never come, and nothing says so.
  useEffect(() => () => giveUp.current?.(new Error('The camera has gone to rest.')), [isActive]);
  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const photo = await Promise.race([
        camera.current?.takePictureAsync({ quality: 1, shutterSound: true }),
        new Promise<never>((_, reject) => (giveUp.current = reject)),
      ]);
      if (!photo) throw new Error('The camera gave no photo.');
      const { uri: address, width, height } = photo;
      // The screen stays upright when the phone is held sideways; its photos don't.
      return { address, width, height, isTurned: width > height };
    },
  }));
  // Android's camera runs for as long as its view is there.
  if (!isActive && os() === 'android') return <View style={style} />;
  return (
    <CameraView
      {...phoneCamera(onError)}
      ref={camera}
      active={isActive}
      flash={hasFlash ? 'on' : 'off'}
      onCameraReady={onReady}
      style={style}
    />
  );
}

const folderOf = (name: string) => new Directory(Paths.cache, name);
const kept = 'identity-documents';
/** Where the camera and the scissors put what they give, until it is kept. */
const passedThrough = ['Camera', 'ImageManipulator'];

async function remove(address: string) {
  const file = new File(address);
  if (file.exists) file.delete();
}

/** Writes what is kept of a photo into a file of its own. */
async function cutOut(...[photo, { cut, longestSide }]: Parameters<DocumentPictures['keep']>) {
  const { x: originX, y: originY, width, height } = cut ?? { x: 0, y: 0, ...photo };
  const work = ImageManipulator.manipulate(photo.address);
  work.crop({ originX, originY, width, height });
  if (Math.max(width, height) > longestSide)
    work.resize(width > height ? { width: longestSide } : { height: longestSide });
  const image = await work.renderAsync();
  const { uri } = await image.saveAsync({ compress: jpegQuality, format: SaveFormat.JPEG });
  // They hold the whole photo in memory.
  work.release();
  image.release();
  return new File(uri);
}

export const documentPictures: DocumentPictures = {
  canPick: false,
  hasFlash: true,
  pick: async () => undefined,
  async keep(photo, options) {
    try {
      const picture = await cutOut(photo, options);
      const place = folderOf(kept);
      place.create({ intermediates: true, idempotent: true });
      await picture.move(place);
      return picture.uri;
    } finally {
      await remove(photo.address);
    }
  },
  remove,
  async removeAll() {
    for (const place of [kept, ...passedThrough].map(folderOf)) if (place.exists) place.delete();
  },
};
