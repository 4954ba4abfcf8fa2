import { fireEvent, screen } from '@testing-library/react-native';
import { answers } from '@/api';
import { defaultModuleConfiguration } from '@/core';
import { getCardList } from '@/domain/cards/cardCases';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import WalletScreen from './WalletScreen';

runSandbox();
beforeEach(() => void setUpStore());

const layout = defaultModuleConfiguration.navBars.find(({ key }) => key === 'wallet')!.layouts;
const open = () => renderScreen(() => <WalletScreen layoutConfig={layout} asTabLayout />);
const press = (text: string) => fireEvent.press(screen.getByText(text));
const refusal = { status: 500, statusCode: 'broken' };

describe('the cards', () => {
  it('known from before stand at once, and stay when the server fails, which says so', async () => {
    await sandbox.signIn();
    await getCardList();
    answers.outdate();
    await sandbox.change({ operation: 'getWalletCards', answer: refusal });
    await open();
    screen.getByText('BSD 2,450.75');
    await screen.findByText('OK');
    press('OK');
    screen.getByText('BSD 2,450.75');
  });

  it('are never said to be none before the server says so', async () => {
    await sandbox.signIn();
    await sandbox.change({ operation: 'getWalletCards', answer: refusal });
    await open();
    await screen.findByText('Try Again');
    expect(screen.queryByText('No card found')).toBeNull();
    await sandbox.change({ operation: 'getWalletCards', answer: { accounts: [] } });
    press('Try Again');
    await screen.findByText('No card found');
  });
});
