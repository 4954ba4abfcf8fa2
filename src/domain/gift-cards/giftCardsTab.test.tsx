import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../../tests/renderScreen';
import { runSandbox, sandbox } from '../../../tests/sandbox';
import { setUpStore } from '../../../tests/store';
import { GiftCardsTab } from './GiftCardsTab';

runSandbox();

const field = () => screen.getByTestId('searchBar/input');
const asked = async () =>
  (await sandbox.requests('getListGiftCard')).map(({ variables }) => variables);

it('searches on submit, and an edit that is given up leaves the search in force', async () => {
  const onPersistQuery = jest.fn();
  setUpStore();
  await sandbox.signIn();
  await renderScreen(() => <GiftCardsTab onPersistQuery={onPersistQuery} />);
  await screen.findAllByText('Harbour Coffee Gift Card');

  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), 'palm');
  fireEvent(field(), 'submitEditing');
  await screen.findAllByText('Palm Grocers Gift Card');
  expect(screen.queryByText('Harbour Coffee Gift Card')).toBeNull();
  expect(onPersistQuery).toHaveBeenLastCalledWith('palm');

  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), 'something else');
  fireEvent(field(), 'blur');
  expect(field()).toHaveProp('value', 'palm');
  const common = { categoryId: '-1', pageSize: 20, pageIndex: 1 };
  expect(await asked()).toMatchObject([
    { input: { ...common, keyword: '' } },
    { input: { ...common, keyword: 'palm' } },
  ]);
});
