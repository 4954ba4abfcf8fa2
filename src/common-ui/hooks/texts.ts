import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  hooks: { pressBackAgain: 'Press back again to exit' },
  cardInformation: {
    titleState: 'State',
    plState: 'Select State',
    titleIsland: 'Island',
    plIsland: 'Select Island',
    titleRegion: 'Region',
    plRegion: 'Region',
  },
});

export type TextKey = KeyOf<typeof translate>;
