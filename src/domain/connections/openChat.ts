import { NavigationService } from '@/core';
import type { Person } from './person';

/** Opens the member's conversation with a person or a merchant. */
export const openChat = ({ fkUser, plimName, imageMedium }: Person) =>
  NavigationService.navigate('chatConversationMessagesListScreen', {
    users: [{ id: String(fkUser), name: plimName, avatarUrl: imageMedium }],
    conversationType: 'p2p',
  });
