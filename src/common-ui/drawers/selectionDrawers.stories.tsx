import { useState } from 'react';
import { samplePicture } from '../helpers/samplePicture';
import { LightTheme } from '../theme';
import { playable } from '../helpers/playable';
import { Drawer, type DrawerItem } from '.';
import { OpenDrawer } from './OpenDrawer';

export default { title: 'Drawers/SelectionDrawers' };

const SingleSelectWithoutSearch = playable(Drawer.SingleSelectWithoutSearch, {
  controls: {
    title: '',
    isLoading: false,
    fixedFullHeight: false,
    itemVariant: ['outline', 'outline-only-bottom'],
  },
});
const MultipleSelectWithoutSearch = playable(Drawer.MultipleSelectWithoutSearch, {
  controls: { title: '', fixedFullHeight: false },
});
const SingleSelect = playable(Drawer.SingleSelect<Island>, {
  controls: {
    title: '',
    isLoading: false,
    fixedFullHeight: false,
    itemVariant: ['outline', 'outline-only-bottom'],
    isMultiLine: false,
  },
});
const CashbackReward = playable(Drawer.CashbackReward, { controls: { title: '', currency: '' } });
const SingleSelectService = playable(Drawer.SingleSelectService, { controls: { title: '' } });

const { images } = LightTheme;

const kinds: DrawerItem[] = [
  { title: 'Cash Card', subTitle: 'Pay in every store', image: { source: images.cash_card_bg } },
  { title: 'Credit Card', image: { source: images.credit_card_ic_add } },
  { title: 'Bank Account', image: { source: images.bank_account_ic_add } },
];
const islands = Array.from({ length: 300 }, (_, id) => ({ id, title: `Island ${id + 1}` }));

export function SingleChoice() {
  const [chosen, setChosen] = useState(kinds[0]);
  return (
    <OpenDrawer>
      {(shown) => (
        <SingleSelectWithoutSearch
          {...shown}
          title="Add a card"
          data={kinds}
          itemSelected={chosen}
          onSelect={setChosen}
        />
      )}
    </OpenDrawer>
  );
}

export function SingleChoiceWithLines() {
  const [chosen, setChosen] = useState(kinds[0]);
  return (
    <OpenDrawer>
      {(shown) => (
        <SingleSelectWithoutSearch
          {...shown}
          title="Add a card"
          itemVariant="outline-only-bottom"
          data={kinds}
          itemSelected={chosen}
          onSelect={setChosen}
        />
      )}
    </OpenDrawer>
  );
}

export const Loading = () => (
  <OpenDrawer>
    {(shown) => <SingleSelectWithoutSearch {...shown} title="Add a card" isLoading />}
  </OpenDrawer>
);

export const Empty = () => (
  <OpenDrawer>{(shown) => <SingleSelectWithoutSearch {...shown} title="Cards" />}</OpenDrawer>
);

export function SeveralChoices() {
  const [chosen, setChosen] = useState<DrawerItem[]>([]);
  return (
    <OpenDrawer>
      {(shown) => (
        <MultipleSelectWithoutSearch
          {...shown}
          title="Notify me of"
          data={['Payments', 'Offers', 'Messages', 'Connections'].map((title) => ({ title }))}
          selectedList={chosen}
          onConfirm={setChosen}
        />
      )}
    </OpenDrawer>
  );
}

type Island = (typeof islands)[number];

export function Searched() {
  const [keyword, setKeyword] = useState('');
  const [chosen, setChosen] = useState<Island>();
  const data = islands.filter(({ title }) => title.toLowerCase().includes(keyword.toLowerCase()));
  return (
    <OpenDrawer>
      {({ visible, onDismiss }) => (
        <SingleSelect
          visible={visible}
          title="Island"
          itemVariant="outline-only-bottom"
          data={data}
          uniqueIdField="id"
          itemSelected={chosen}
          onSelect={setChosen}
          searchBar={<Drawer.Search editable value={keyword} onChangeText={setKeyword} />}
          onDismiss={() => {
            onDismiss();
            setKeyword('');
          }}
        />
      )}
    </OpenDrawer>
  );
}

export const Cashback = () => (
  <OpenDrawer>
    {(shown) => (
      <CashbackReward
        {...shown}
        title="Cashback Reward"
        currency="BSD"
        data={[
          { amount: 10, cashbackAmount: 1 },
          { amount: 50, cashbackAmount: 100 },
          { amount: 500, cashbackAmount: 1500 },
        ]}
      />
    )}
  </OpenDrawer>
);

const services = Object.entries({
  'Top Up': '#455A9C',
  'Gift Cards': '#6F4B2C',
  'Pay Bills': '#8A6437',
  Shopping: '#C9502C',
  Tickets: '#B9853A',
  'Invite Friends': '#2E7D5B',
}).map(([name, colour]) => ({ provider: name, name, urlPhoto: samplePicture(colour) }));

export const Services = () => (
  <OpenDrawer>
    {(shown) => <SingleSelectService {...shown} title="All services" data={services} />}
  </OpenDrawer>
);
