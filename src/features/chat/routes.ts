import type { Routes } from '@/core';

declare module '@/core' {
  interface RouteParams {
    /** An existing conversation, or the one with somebody, who may never have been written to. */
    chatConversationMessagesListScreen: {
      conversationId?: string;
      users?: { id: string; name?: string | null; avatarUrl?: string | null }[];
      conversationType?: string;
    };
  }
}

export const chatRoutes: Routes = {
  MessageTab: {
    tab: 'messages',
    load: () => import('./list/ConversationsScreen'),
    leadsTo: ['chatConversationMessagesListScreen'],
  },
  chatConversationMessagesListScreen: {
    load: () => import('./thread/ConversationScreen'),
    recordOf: ({ conversationId, users }) => conversationId ?? users?.[0]?.id,
  },
};
