import { playable, VStack } from '@/common-ui';
import { SkeletonTicketItem, TicketItem as PlainTicketItem } from './TicketItem';

export default { title: 'Wallet/Tickets' };

const TicketItem = playable(PlainTicketItem, {});

const nothing = () => undefined;
const night = {
  id: 1,
  title: 'Junkanoo Night',
  imageUrl: '/pictures/event/Junkanoo%20Night.svg',
  eventTime: 'Sat, 7:00 PM',
};

export const States = () => (
  <VStack spacing="4">
    <TicketItem ticket={night} onPress={nothing} />
    <TicketItem
      ticket={{
        ...night,
        title: 'The Great Harbour Regatta, with fireworks over the bay and music until late',
        eventTime: 'Saturday, December 26, 2026, from 7:00 PM to Sunday, December 27, 2:00 AM',
      }}
      onPress={nothing}
    />
    <SkeletonTicketItem />
  </VStack>
);
