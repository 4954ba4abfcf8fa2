import type { ReactElement } from 'react';
import { ErrorBoundary } from '@/common-ui';
import { doubtRecord } from '../persistence/record';

type Layout = { children: ReactElement; navigation: { goBack: () => void } };

/** One that can't be drawn leaves the tabs in their place, and with them the way to sign out. */
export const tabLayout = ({ children }: Layout) => (
  <ErrorBoundary onFault={doubtRecord}>{children}</ErrorBoundary>
);

/** One that can't be drawn can be left. */
export const screenLayout = ({ children, navigation }: Layout) => (
  <ErrorBoundary onFault={doubtRecord} onBack={navigation.goBack}>
    {children}
  </ErrorBoundary>
);
