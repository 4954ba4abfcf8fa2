import { translatorOf } from '@/core';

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
      pay: 'Pay at Store',
      photo: 'Photo',
      video: 'Video',
      sending: 'Sending',
      sent: 'Sent',
      notSent: 'Not sent. Tap to try again.',
      today: 'Today',
    },
    errorMessage: {
      mediaMaxSize: 'Please upload maximum {{maxSize}} file.',
      mediaUnreadable: 'This file could not be read. Please use another one.',
      cameraDenied: 'Camera Access Denied',
      cameraNeeded: 'Please grant permission to access the camera for photos and videos.',
    },
    notification: { sentAnImage: 'sent an image.', sentAVideo: 'sent a video.' },
  },
});
