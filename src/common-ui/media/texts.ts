import { type KeyOf, translatorOf } from '@/core';

export const translate = translatorOf({
  media: {
    play: 'Play',
    pause: 'Pause',
    replay: 'Back to the start',
    mute: 'Turn the sound off',
    unmute: 'Turn the sound on',
    volume: 'Volume',
    position: 'Position',
    fullScreen: 'Full screen',
    controls: 'Show or hide the controls',
    pictures: 'Pictures and videos',
    unableToLoad: 'Unable to Load Video',
    notFound: 'The requested URL was not found on this server.',
  },
});

export type TextKey = KeyOf<typeof translate>;
