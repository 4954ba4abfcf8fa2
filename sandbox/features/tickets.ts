import { answerMembers } from '../operations';
import { listPage } from '../pages';
import { pictureAddress } from '../pictures';

answerMembers({
  loadTicketList({ input, world }) {
    const tickets = ['Junkanoo Night', 'Harbour Regatta', 'Reef Concert'].map((title, index) => ({
      id: index + 1,
      title,
      imageUrl: pictureAddress(world, title, 'event'),
      eventTime: 'Sat, 7:00 PM',
    }));
    return listPage(tickets, input);
  },
});
