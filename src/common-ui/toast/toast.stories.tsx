import { Box } from '../box';
import { Button } from '../button';
import { playable } from '../helpers/playable';
import {
  AlertStatic,
  BaseToastMessages as PlainBaseToastMessages,
  Toast,
  ToastMessagesProvider as PlainProvider,
  type ToastOptions,
  ToastType,
  useToasts,
} from '.';

export default { title: 'Messages/Toast' };

const BaseToastMessages = playable(PlainBaseToastMessages, {
  controls: {
    message: '',
    type: ['normal', 'success', 'warning', 'danger'],
    mode: ['toast', 'alert'],
  },
  actions: ['onPress'],
});

const ToastMessagesProvider = playable(PlainProvider, {
  controls: {
    placement: ['top', 'bottom'],
    animationType: ['slide-in', 'zoom-in'],
    duration: 2000,
  },
});

const types = Object.values(ToastType);
const all = (options: ToastOptions, message = 'Your card has been added.') => (
  <Box alignCenter>
    {types.map((type) => (
      <BaseToastMessages key={type} id={type} type={type} message={message} {...options} />
    ))}
  </Box>
);

export const Toasts = () => all({});
export const Alerts = () => all({ mode: 'alert', textVariants: 'body' });
export const Titled = () => all({ data: { title: 'New card' } });
export const LongText = () =>
  all(
    { data: { title: 'Your payment to Bahama Breeze Grocers & Sons could not be confirmed yet' } },
    'Your balance and your transactions are being fetched anew. Look at them before you pay a second time, so that nothing is paid twice.',
  );

export const Live = () => (
  <Box gap={16}>
    <Button
      text="Toast"
      onPress={() => Toast.globalToast?.show('Card added', { type: 'success' })}
    />
    <Button
      type="secondary"
      text="Alert"
      onPress={() => AlertStatic.show('No connection', { type: 'danger' })}
    />
  </Box>
);

const Shower = () => {
  const toasts = useToasts();
  return <Button text="Toast" onPress={() => toasts?.show('Only here', { type: 'normal' })} />;
};
export const OfItsOwn = () => (
  <ToastMessagesProvider>
    <Shower />
  </ToastMessagesProvider>
);
