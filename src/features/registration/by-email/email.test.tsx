import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { pressBack } from '@/platform/back/index.web';
import { openRoute, renderScreen } from '../../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../../tests/sandbox';
import { connect, setUpStore } from '../../../../tests/store';
import { emailProof } from './emailProof';

let mockPage = '';
jest.mock('@/platform/web-page', () => ({
  WebPage({ source }: { source: { html: string } }) {
    mockPage = source.html;
    return null;
  },
}));

runSandbox();

it.each([
  [
    'the build’s, where the server fails',
    () => answerTerms({ statusCode: 'no' }),
    /These terms are/,
  ],
  ['the build’s, without a connection', async () => connect(false), /These terms are/],
  ['the server’s', async () => {}, /Money that you load is yours/],
])('the terms to read are %s', async (_case, given, text) => {
  mockPage = '';
  setUpStore();
  await renderScreen('getStartedScreen');
  await given();
  fireEvent.press(await screen.findByTestId('text_terms_conditions'));
  await waitFor(() => expect(mockPage).toMatch(text));
  expect(screen.queryByText('Try Again')).toBeNull();
});

const answerTerms = (answer: Record<string, unknown>) =>
  sandbox.change({ operation: 'getMarketplaceTermCondition', answer });

it('goes back to where it is told to, and forgets the address', async () => {
  setUpStore();
  await renderScreen('getStartedScreen', { previousScreen: 'signInScreen' });
  await screen.findByTestId('text_terms_conditions');
  emailProof.of('nora@example.com');
  act(() => pressBack());
  expect(openRoute()).toBe('signInScreen');
  expect(emailProof.get().email).toBe('');
});
