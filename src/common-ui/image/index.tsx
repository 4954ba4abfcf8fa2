import { BoxFactory } from '../box/BoxFactory';
import { ImageCore, type ImageCoreProps } from './ImageCore';

export { ImageRatios } from './ImageCore';

/** Every picture that comes from somewhere else. It also takes the properties of a box. */
export const Image = BoxFactory(ImageCore);

/** The same to the very edge, without a frame: a backdrop, a banner, a logo on its own ground. */
export const ImageBase = BoxFactory((props: ImageCoreProps) => (
  <ImageCore {...props} isFramed={false} />
));
