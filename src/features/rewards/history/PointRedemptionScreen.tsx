import { PointHistoryScreen } from './PointHistoryScreen';

export default function PointRedemptionScreen() {
  return <PointHistoryScreen shows="spent" />;
}
