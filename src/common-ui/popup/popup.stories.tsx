import { useState } from 'react';
import { Animated } from 'react-native';
import { PopupManager, type PopupOptions } from '@/core';
import { Box } from '../box';
import { Button } from '../button';
import { playable } from '../helpers/playable';
import { ConfirmPopup } from './ConfirmPopup';
import { PopupProvider } from './PopupProvider';
import { ToastPopup as PlainToastPopup } from './ToastPopup';

export default { title: 'Messages/Popup', isScreen: true };

const ToastPopup = playable(PlainToastPopup, { controls: { message: '' } });

const message = 'You won’t be able to use this card for payments any more.';

function OpenPopup(options: PopupOptions) {
  const [progress] = useState(() => new Animated.Value(1));
  return (
    <ConfirmPopup options={options} progress={progress} isOpen={() => true} close={() => {}} />
  );
}
const Open = playable(OpenPopup, {
  controls: { title: '', message: '', messageHighlight: '', showButtonReminder: false },
});

export const Message = () => <Open title="Payment sent" message="Bahama Breeze has been paid." />;

export const Question = () => (
  <Open
    title="Remove card?"
    message={message}
    messageHighlight="won’t"
    confirmButton={{ text: 'Remove', mode: 'error' }}
    cancelButton={{ text: 'Keep it' }}
  />
);

export const Reminder = () => (
  <Open title="Verify your identity" message="It raises your limits." showButtonReminder />
);

export const LongText = () => (
  <Open
    title="The payment to Bahama Breeze Grocers & Sons could not be confirmed"
    message={Array(30).fill(message).join(' ')}
    confirmButton={{ text: 'Look at my transactions' }}
    cancelButton={{ text: 'Try once more later' }}
  />
);

export const Done = () => {
  const [progress] = useState(() => new Animated.Value(1));
  return <ToastPopup message="Card removed" progress={progress} />;
};

const hostId = 'popup-story';
const ask = () =>
  PopupManager.instances[hostId]?.show({
    title: 'Remove card?',
    message,
    confirmButton: { text: 'Remove', mode: 'error' },
    cancelButton: {},
  });

export const Live = () => (
  <PopupProvider popupId={hostId}>
    <Box flex={1} justifyCenter padding="4">
      <Button text="Open the popup" onPress={ask} />
    </Box>
  </PopupProvider>
);
