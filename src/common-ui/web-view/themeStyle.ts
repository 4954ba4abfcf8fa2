import { LightTheme } from '../theme';
import { faceFiles } from '../theme/faces';

const { colors, fontSizes, fontWeights, lineHeights } = LightTheme;
const weights = {
  Regular: fontWeights.normal,
  SemiBold: fontWeights.semibold,
  Bold: fontWeights.bold,
};

const faces = Object.entries(faceFiles).map(
  ([name, file]) =>
    `@font-face { font-family: Figtree; font-weight: ${weights[name as keyof typeof weights]};
      src: url("${new URL(file, location.href)}") }`,
);
const type = (size: keyof typeof fontSizes) =>
  `font-size: ${fontSizes[size]}px; line-height: ${lineHeights[size]}px`;

/** Gives a text from a server the type and the colours of the application, where it has none of its own. */
export const themeStyle = `<style>
  ${faces.join('\n')}
  body { ${type('body2')}; font-family: Figtree, system-ui, sans-serif; color: ${colors.black87} }
  h1, h2, h3, h4, h5, h6 { margin: 24px 0 8px; font-weight: ${fontWeights.semibold} }
  h1 { ${type('h4')} } h2 { ${type('h5')} } h3, h4, h5, h6 { ${type('h6')} }
  :is(h1, h2, h3):first-child { margin-top: 0 }
  a { color: ${colors.link} } img, table { max-width: 100% }
</style>`;
