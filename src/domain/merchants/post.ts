import type { story } from '@/api/registries/records/content';
import type { Selected } from '@/api/registry';
import { uniqueBy } from '@/core';

/** What a merchant has posted: a text with a photo or a video. */
export type Post = Partial<Selected<typeof story>>;

/** What a post shows. Whatever is no video is a photo. */
export const MediaType = { photo: 3, video: 1, unknown: -1 } as const;

/** A post that moved on while pages were read comes again: it is shown once. */
export const withoutDoubles = (posts: readonly Post[]) => uniqueBy(posts, ({ idNews }) => idNews);
