import { playable } from '@/common-ui';
import { FilterWidget as PlainFilterWidget } from './FilterWidget';

export default { title: 'Notifications/FilterWidget', isScreen: true };

const FilterWidget = playable(PlainFilterWidget, { actions: ['onAll'] });

export const Categories = () => <FilterWidget />;
