/** The picture that a whole-screen picture grows out of. */
export const ImageSharedTransitionTag = 'image-full-screen-tag';
