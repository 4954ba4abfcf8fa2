import { Provider } from 'react-redux';
import { configureStore } from '@reduxjs/toolkit';
import { playable } from '@/common-ui';
import { dataServices } from '@/domain/samples';
import { homeSlice, type HomeState } from '../homeSlice';
import { HomeServices as PlainServices } from './HomeServices';

export default { title: 'Home/Services' };

const Services = playable(PlainServices, { controls: { isLoading: false, isRefreshing: false } });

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
