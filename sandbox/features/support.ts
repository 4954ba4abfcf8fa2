import { answerAnyone } from '../operations';

const questions = [
  [
    'How do I add money to my wallet?',
    'Open the Wallet tab, choose Load, and pick the card or bank account that the money comes from.',
  ],
  [
    'I have forgotten my wallet PIN. What now?',
    'Open More, then Security, then Forgot PIN. We send you an e-mail with a link to a new one.',
  ],
  [
    'Why should I verify my identity?',
    'A verified account can hold more money, and send and receive more of it each month.',
  ],
];

const videos = [
  ['Pay a shop by scanning its code', 'https://videos.example/pay-a-shop'],
  ['Send money to a friend', 'https://videos.example/send-money'],
];

answerAnyone({
  getSupportInfo({ input }) {
    const content = input.category === '1' ? videos : questions;
    return {
      content: content.map(([key, value], id) => ({
        id,
        key,
        value,
        category: input.category,
        type: 'text',
      })),
    };
  },
  getContactInformation: () => ({
    email: 'help@example.com',
    phoneInfo: [
      { label: 'Nassau', phoneNumber: '+1 242 555 0100' },
      { label: 'Freeport', phoneNumber: '+1 242 555 0101' },
    ],
  }),
});
