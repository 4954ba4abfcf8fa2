import type { story } from '@/api/registries/records/content';
import type { Selected } from '@/api/registry';

/** What a merchant has posted: a text with a photo or a video. */
export type Post = Partial<Selected<typeof story>>;

/** What a post shows. Whatever is no video is a photo. */
export const MediaType = { photo: 3, video: 1, unknown: -1 } as const;
