// What fingers enlarge and push along comes in one script. The library behind it is heavy, and what several
// scripts need would come with the first screen of all.
const load = () => import('./enlarged');

export const loadImageFullScreen = async () => ({ default: (await load()).ImageFullScreen });
export const loadMediaCarousel = async () => ({ default: (await load()).MediaCarousel });
