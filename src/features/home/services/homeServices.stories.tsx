import { Provider } from 'react-redux';
import { configureStore } from '@reduxjs/toolkit';
import { samplePicture } from '@/common-ui';
import { homeSlice, type HomeState, type ServiceRecord } from '../homeSlice';
import { HomeServices as Services } from './HomeServices';

export default { title: 'Home/Services' };

const drawn = (color: string, thing: string) =>
  samplePicture(
    '#fff',
    `<circle cx="4.5" cy="4.5" r="4.5" fill="${color}"/><path fill="#fff" d="${thing}"/>`,
  );

const dataServices: ServiceRecord[] = [
  {
    name: 'Shopping',
    provider: 'shopping',
    urlPhoto: drawn('#C9502C', 'M2.5 4h4l-.5 3H3zM3.5 4V3h2v1z'),
  },
  {
    name: 'Food',
    provider: 'food',
    urlPhoto: drawn('#2E7D5B', 'M2 5h5q0 2-2.5 2T2 5zM4 2h1v2H4z'),
  },
  { name: 'Ride', provider: 'ride', urlPhoto: drawn('#177F90', 'M2 5l1-2h3l1 2v1.5H2z') },
  { name: 'Linqo Zub', provider: 'linqo-zub', urlPhoto: drawn('#6B4BA3', 'M2.5 2.5h4v4h-4z') },
  { name: 'Pay Bills', provider: 'pay-bills', urlPhoto: drawn('#8A6437', 'M3 2h3v5H3z') },
  { name: 'Ticket', provider: 'ticket', urlPhoto: drawn('#B9853A', 'M2 3.5h5v2H2z') },
  { name: 'Quorra', provider: 'quorra', urlPhoto: drawn('#4A90A8', 'M4.5 2l2.5 5H2z') },
  {
    name: 'Best Deals',
    provider: 'best-deals',
    urlPhoto: drawn('#C2185B', 'M2 4.5L4.5 2 7 4.5 4.5 7z'),
  },
  { name: 'Top Up', provider: 'topup', urlPhoto: drawn('#455A9C', 'M3.5 2h2v5h-2z') },
  { name: 'Gift Card', provider: 'gift-card', urlPhoto: drawn('#6F4B2C', 'M2 3h5v3H2z') },
];

const home = (state: Partial<HomeState>, isLoading = false) => {
  const store = configureStore({
    reducer: { [homeSlice.reducerPath]: homeSlice.reducer },
    preloadedState: { homeTab: { defaultMerchant: {}, ...state } },
  });
  return (
    <Provider store={store}>
      <Services layout={{ key: 'services' }} isLoading={isLoading} isRefreshing={false} />
    </Provider>
  );
};

export const HomeServices = () => home({ homeServices: dataServices });
export const Few = () => home({ homeServices: dataServices.slice(0, 3) });
export const Loading = () => home({}, true);
