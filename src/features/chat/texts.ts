import { translatorOf } from '@/core';
import type { MediaKind } from './vocabulary';

export const translate = translatorOf({
  chat: {
    conversationsList: {
      emptyList: 'No conversation found',
      aPhoto: 'a photo',
      aVideo: 'a video',
      anAudio: 'a audio',
      youSent: 'You: {{message}}',
      youSentMedia: 'You: Sent {{message}}',
      sentMedia: 'Sent {{message}}',
      unread: '{{count}} unread',
    },
    newChat: {
      title: 'New Chat',
      placeHolderSearchModal: 'Start searching to find your contact',
    },
    messagesList: {
      uploadMedia: 'Upload media from',
      imageFromCamera: 'Take a Photo',
      videoFromCamera: 'Record Video',
      mediaFromLibrary: 'Select from Gallery',
      addMedia: 'Send a photo or a video',
      message: 'Message',
      send: 'Send',
      sendMoney: 'Send money',
      callsSelf: '{{user}} “{{name}}”',
      pay: 'Pay at Store',
      messages: 'Messages',
      you: 'You',
      said: '{{name}}: {{message}}',
      photo: 'Photo',
      video: 'Video',
      audio: 'Audio',
      play: 'Play',
      pause: 'Pause',
      sending: 'Sending',
      sent: 'Sent',
      notSent: 'Not sent. Tap to try again.',
      today: 'Today',
    },
    errorMessage: {
      mediaMaxSize: 'Please upload maximum {{maxSize}} file.',
      mediaUnreadable: 'This file could not be read. Please use another one.',
      audioUnplayable: 'This audio can’t be played.',
      cameraDenied: 'Camera Access Denied',
      cameraNeeded: 'Please grant permission to access the camera for photos and videos.',
    },
    notification: {
      sentAnImage: 'sent an image.',
      sentAVideo: 'sent a video.',
      sentASticker: 'sent a sticker.',
      newMessage: 'New message',
    },
  },
});

export const mediaWords: Record<MediaKind, string> = {
  image: translate('chat.conversationsList.aPhoto'),
  video: translate('chat.conversationsList.aVideo'),
  audio: translate('chat.conversationsList.anAudio'),
};
