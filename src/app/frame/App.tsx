import { lazy, Suspense } from 'react';
import { GestureRoot } from '@/platform/gesture-root';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { AppConfig } from '@/core';
import { ErrorBoundary, Loading } from '@/common-ui';
import { doubtStart } from '../persistence/record';
import { startAnew } from '../startup/startAnew';
import { useAppStartup } from '../startup/useAppStartup';
import { appStore } from '../store';
import { useLinking } from '../navigation/useLinking';
import { Frame } from './Frame';
import { Navigation } from './Navigation';

const fill = { flex: 1 };

/** Shown in place of the screens in a build for looking at the components. */
const Catalogue = lazy(() => import('@/catalogue'));
const Screens = AppConfig.COMPONENT_CATALOGUE_ENABLED ? Catalogue : Navigation;

/** Draws the application in stages, as the start goes on. */
function AppStartup() {
  const status = useAppStartup();
  useLinking();
  if (status !== 'LOAD_UI_DONE' && status !== 'READY') return null;
  return <Frame>{status === 'READY' && <Screens />}</Frame>;
}

export function App() {
  return (
    <GestureRoot style={fill}>
      <ErrorBoundary onFault={doubtStart} onTryAgain={() => startAnew()}>
        <Provider store={appStore}>
          <SafeAreaProvider initialMetrics={initialWindowMetrics}>
            <Suspense fallback={<Loading />}>
              <AppStartup />
            </Suspense>
          </SafeAreaProvider>
        </Provider>
      </ErrorBoundary>
    </GestureRoot>
  );
}
