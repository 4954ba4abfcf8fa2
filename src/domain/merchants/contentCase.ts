import { defineCase, invoke } from '@/api';
import type { Given } from '@/api/inputFields';
import type { wantedContent } from '@/api/registries/records/content';
import type { Entry } from '@/api/registry';
import { type AuthRoot, authSelectors, store } from '@/core';

/** The group of a tile, and a page of it. */
export type ContentAsked = Given<typeof wantedContent>;
type Contents<Item> = Entry<{ readonly result?: readonly Item[] | null }, ContentAsked>;

/** The content that a merchant's tile leads to. Guests are told of it by another operation. */
export const contentCase = <Item>(
  type: string,
  forMembers: Contents<Item>,
  forGuests: Contents<Item>,
) =>
  defineCase(type, async (asked: ContentAsked): Promise<readonly Item[]> => {
    const isMember = authSelectors.isLoggedIn(store.getState<AuthRoot>());
    return (await invoke(isMember ? forMembers : forGuests, asked)).result ?? [];
  });
