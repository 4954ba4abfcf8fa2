import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { NavigationService, useRouteParams, type Routes } from '@/core';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';

function Conversation() {
  const { conversationId } = useRouteParams<'chatConversationMessagesListScreen'>();
  const [draft, setDraft] = useState('');
  return <TextInput placeholder={conversationId} value={draft} onChangeText={setDraft} />;
}

const mockScreen = Conversation;

jest.mock('../tables/routes', () => ({
  __esModule: true,
  ...jest.requireActual<object>('../tables/routes'),
  chatRoutes: {
    chatConversationMessagesListScreen: {
      load: async () => ({ default: mockScreen }),
      recordOf: ({ conversationId }) => conversationId,
    },
  } satisfies Routes,
}));

const open = (conversationId: string) =>
  act(async () =>
    NavigationService.navigate('chatConversationMessagesListScreen', { conversationId }),
  );

runSandbox();

it('a screen opened for another record starts afresh, and is found again as it was', async () => {
  setUpStore();
  await sandbox.signIn();
  await renderScreen('chatConversationMessagesListScreen', { conversationId: 'Ben' });
  fireEvent.changeText(screen.getByPlaceholderText('Ben'), 'Hi Ben');
  await open('Cleo');
  expect(screen.getByPlaceholderText('Cleo').props.value).toBe('');
  await open('Ben');
  expect(screen.getByPlaceholderText('Ben').props.value).toBe('Hi Ben');
  expect(screen.queryByPlaceholderText('Cleo')).toBeNull();
});
