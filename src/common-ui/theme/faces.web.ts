// In a browser the bundler gives a file's address.
export const faceFiles: Record<'Regular' | 'SemiBold' | 'Bold', string> = {
  Regular: require('../../../assets/fonts/Figtree-Regular.ttf'),
  SemiBold: require('../../../assets/fonts/Figtree-SemiBold.ttf'),
  Bold: require('../../../assets/fonts/Figtree-Bold.ttf'),
};

// As on phones, a bolder weight asked of a face takes the typeface's own bolder face.
const weights: [face: string, weight: string, file: keyof typeof faceFiles][] = [
  ['Figtree-Regular', '1 500', 'Regular'],
  ['Figtree-Regular', '501 600', 'SemiBold'],
  ['Figtree-Regular', '601 1000', 'Bold'],
  ['Figtree-SemiBold', '1 600', 'SemiBold'],
  ['Figtree-SemiBold', '601 1000', 'Bold'],
  ['Figtree-Bold', '1 1000', 'Bold'],
];

// The browser fetches a file once a text needs it, and shows the text in its own face until then.
if (typeof FontFace !== 'undefined')
  for (const [face, weight, file] of weights) {
    document.fonts.add(new FontFace(face, `url(${faceFiles[file]})`, { weight, display: 'swap' }));
  }

const orSystem = (face: string) => `${face}, system-ui, -apple-system, "Segoe UI", sans-serif`;

export const faces = {
  regular: orSystem('Figtree-Regular'),
  semibold: orSystem('Figtree-SemiBold'),
  bold: orSystem('Figtree-Bold'),
};
