import type { Role } from 'react-native';
import { os } from '@/platform/os';

/** What a screen reader says in place of a drawing. An iPhone's passes over a name alone. */
export const spokenAs = (name: string, role: Role = 'img') => ({
  role,
  'aria-label': name,
  ...(os() === 'ios' && { accessible: true }),
});
