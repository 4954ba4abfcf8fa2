import type { ImageRequireSource } from 'react-native';
import { drawn, own, tinted } from './files';

// An entry only names its file: the pixels are fetched when the picture is first drawn.
const named = {
  ...drawn,
  ...tinted,
  ...own,
};

export type ImageName = keyof typeof named;

export const pictures: Readonly<Record<ImageName, ImageRequireSource>> = named;

const packed = new Set<unknown>(Object.values(named));
/** Whether a picture came with the application, so that nothing has to stand in for it. */
export const isOwn = (source: unknown) => packed.has(source);

const tints = new Set<unknown>(Object.values(tinted));
/** Whether a picture's colour is for whoever shows it to choose. */
export const isTinted = (source: unknown) => tints.has(source);
