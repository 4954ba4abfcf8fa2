import type { RefreshControlProps } from 'react-native';
import { answers } from '@/api';
import { PullControl } from './PullControl';

/**
 * For the `refreshControl` of any scroll area: pulling it down at its top calls `onRefresh`, whose questions
 * the server then answers anew.
 */
export const RefreshControl = ({ onRefresh, ...rest }: RefreshControlProps) => (
  <PullControl
    {...rest}
    onRefresh={() => {
      answers.outdate();
      onRefresh?.();
    }}
  />
);
