import { PointHistoryScreen } from './PointHistoryScreen';

export default function MyRewardsScreen() {
  return <PointHistoryScreen shows="received" />;
}
