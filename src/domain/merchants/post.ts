import type { story } from '@/api/registries/records/content';
import type { Selected } from '@/api/registry';

/** What a merchant has posted: a text with a photo or a video. */
export type Post = Partial<Selected<typeof story>>;

/** What a post shows. Whatever is no video is a photo. */
export const MediaType = { photo: 3, video: 1, unknown: -1 } as const;

/** A post that moved on while pages were read comes again: it is shown once. */
export const withoutDoubles = (posts: readonly Post[]) => {
  const ids = posts.map(({ idNews }) => idNews);
  return posts.filter(({ idNews }, index) => idNews == null || ids.indexOf(idNews) === index);
};
