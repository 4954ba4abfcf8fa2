import { useGroups } from '@/domain/connections/useGroups';
import type { ConnectionGroup } from '@/domain/connections/groupCases';

/** A group as it now is, from the record that its screen was opened with. */
export function useGroup(opened: ConnectionGroup): ConnectionGroup {
  const { items } = useGroups();
  return items.find(({ tagsId }) => tagsId === opened.tagsId) ?? opened;
}
