/** A picture for stories, drawn on a ground of 9 by 9: what they show is there without a server. */
export const samplePicture = (ground: string, thing = '') =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 9"><path fill="${ground}" d="M0 0h9v9H0z"/>${thing}</svg>`,
  )}`;
