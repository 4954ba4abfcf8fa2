import { later } from '@/common-ui';
import type { Person } from './person';

const GroupDrawer = later(() => import('./GroupDrawer'));

export type GroupingProps = { person?: Person; onDismiss: () => void };

/** Where whoever is just connected is put into groups. Most members never open it. */
export const Grouping = ({ person, onDismiss }: GroupingProps) =>
  person ? <GroupDrawer person={person} onDismiss={onDismiss} /> : null;
