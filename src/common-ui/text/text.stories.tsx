import { Box } from '../box';
import { playable } from '../helpers/playable';
import { Text as PlainText, TextVariants, type TextVariant } from '.';

export default { title: 'Kit/Text' };

const Text = playable(PlainText, {
  controls: {
    children: '',
    variants: [
      'body',
      'bodyBold',
      'bodyLarge',
      'bodyLargeBold',
      'caption',
      'h1',
      'h2',
      'h3',
      'h4',
      'h5',
      'h6',
    ],
    fontScale: ['default', 'small', 'large', 'xLarge', 'xxLarge'],
    color: '',
    numberOfLines: 1,
    required: false,
    textHighLight: '',
  },
});

const variants = Object.keys(TextVariants) as TextVariant[];

export const Variants = () => (
  <Box gap={12}>
    {variants.map((variant) => (
      <Text key={variant} variants={variant}>
        {variant}: $1,250.00 today
      </Text>
    ))}
  </Box>
);

export const LongText = () => (
  <Box gap={16}>
    {(['h4', 'bodyLarge', 'body', 'caption'] as const).map((variant) => (
      <Text key={variant} variants={variant}>
        Your payment to Bahama Breeze Grocers could not be confirmed yet. Your balance and your
        transactions are being fetched anew.
      </Text>
    ))}
    <Text variants="body" numberOfLines={1}>
      One line, however much there is to say about this payment and its merchant, and no more
    </Text>
  </Box>
);

export const Marked = () => (
  <Box gap={16}>
    <Text variants="bodyLarge" textHighLight="cafe">
      Café del Mar, Nassau
    </Text>
    <Text variants="bodyLarge" required>
      E-mail
    </Text>
  </Box>
);
