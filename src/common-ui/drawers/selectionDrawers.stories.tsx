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
    isAlwaysOpen: false,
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

const services = [
  ['Top Up', '#455A9C', 'M3.5 2h2v5h-2z'],
  ['Gift Cards', '#6F4B2C', 'M2 3h5v3H2z'],
  ['Pay Bills', '#8A6437', 'M3 2h3v5H3z'],
  ['Shopping', '#C9502C', 'M2.5 4h4l-.5 3H3zM3.5 4V3h2v1z'],
  ['Tickets', '#B9853A', 'M2 3.5h5v2H2z'],
  ['Best Deals', '#2E7D5B', 'M2 4.5L4.5 2 7 4.5 4.5 7z'],
].map(([name = '', colour = '', thing]) => ({
  provider: name,
  name,
  urlPhoto: samplePicture(colour, `<path fill="#fff" d="${thing}"/>`),
}));

export const Services = () => (
  <OpenDrawer>
    {(shown) => <SingleSelectService {...shown} title="All services" data={services} />}
  </OpenDrawer>
);
