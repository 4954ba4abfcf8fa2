/** The names that the typeface's files are embedded under (see assets/fonts/embed.json). */
export const faces = {
  regular: 'Figtree-Regular',
  semibold: 'Figtree-SemiBold',
  bold: 'Figtree-Bold',
};

/** Where a page that stands in a frame of its own finds the typeface. A phone's pages know it by name. */
export const faceFiles: Partial<Record<'Regular' | 'SemiBold' | 'Bold', string>> = {};
