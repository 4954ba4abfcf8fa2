import { useState } from 'react';
import { Box, playable } from '@/common-ui';
import {
  TicketsItemToBuy as PlainTicketsItemToBuy,
  TicketsItemToBuySkeleton,
} from './choosing/TicketsItemToBuy';
import type { Ticket } from './order';

export default { title: 'Shopping/Tickets' };

const TicketsItemToBuy = playable(PlainTicketsItemToBuy, {});

const night = {
  id: 1,
  title: 'Junkanoo Night',
  imageUrl: '/pictures/event/Junkanoo%20Night.svg',
  price: 25,
  startDate: '2026-12-26T19:00:00',
  endDate: '2026-12-27T01:00:00',
  ticketLocation: { location: '12 Bay Street, Nassau' },
  description:
    'Drums, cowbells and costumes on Bay Street, from sunset until the last group has passed the square. The food stalls open at five.',
  termAndCondition: '<p>One person for each ticket.</p>',
} as Ticket;
const plain = { ...night, endDate: null, description: 'All day.', termAndCondition: '<p> </p>' };

function Tickets({ item }: { item: Ticket }) {
  const [quantity, setQuantity] = useState(2);
  return (
    <TicketsItemToBuy
      item={item}
      quantity={quantity}
      onChangeQuantity={(_, wanted) => setQuantity(wanted)}
      onRead={() => undefined}
      testID="ticket"
    />
  );
}

export const ForSale = () => (
  <Box gap={16}>
    <Tickets item={night} />
    <Tickets item={plain} />
    <TicketsItemToBuySkeleton />
  </Box>
);
